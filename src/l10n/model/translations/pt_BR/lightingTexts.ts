/*
 * Holds the Brazilian Portuguese texts for DMX lighting, from fixtures, scenes, chases and their
 * steps to address errors and the Art-Net connection test. Each English key leads straight to one
 * string, and {fixtureName} is the sole placeholder. Nothing is computed here, so limits such as
 * 512 channels are wording and enforce nothing.
 */
import type { Translations } from '../../messages.ts'

/**
 * Gender follows the noun: refletor and passo take Nenhum, cena and sequência take Nenhuma, so
 * changing a term means changing the words around it. Numbers repeat those in the key (channels
 * 1–3, 1 second, 0–255) and have to change together with it. 'Preview|lighting' becomes Testar,
 * while the print texts turn 'Preview|run sheet' into Prévia; the suffix is what lets one English
 * word have both.
 */
export default {
  'Add a fixture first — scenes set channel values on the fixtures in your rig.':
    'Adicione primeiro um refletor: as cenas definem os canais dos refletores.',
  'Add a fixture, scene, or chase from the sidebar to start editing.':
    'Adicione um refletor, uma cena ou uma sequência na barra lateral para começar.',
  'Address overlaps with "{fixtureName}" on the same universe.':
    'O endereço se sobrepõe a “{fixtureName}” no mesmo universo.',
  'Both universes are full. Delete a fixture, or give one fewer channels.':
    'Os dois universos estão cheios. Exclua um refletor ou dê menos canais a um deles.',
  'Channels overflow universe (max 512).': 'Os canais passam do universo (máximo de 512).',
  "Default broadcast covers most flat LANs. Use the node's IP for unicast.":
    'A transmissão padrão serve para quase todas as redes. Use o IP do nó para enviar só para ele.',
  'Default fade': 'Fade padrão',
  'DMX: output on / off': 'DMX: ligar / desligar a saída',
  Fixture: 'Refletor',
  Fixtures: 'Refletores',
  inh: 'pad.',
  'Inherit default': 'Usar o padrão',
  Loop: 'Loop',
  '(missing cue)': '(cue não encontrado)',
  'New fixture': 'Novo refletor',
  'No chases yet — build one in the DMX tab.': 'Nenhuma sequência ainda: crie uma na aba DMX.',
  'No chases yet — tap + to add one.': 'Nenhuma sequência ainda: toque em + para adicionar uma.',
  'No fixtures yet — tap + to add one.': 'Nenhum refletor ainda: toque em + para adicionar um.',
  'No scenes yet — build one in the DMX tab.': 'Nenhuma cena ainda: crie uma na aba DMX.',
  'No scenes yet — tap + to add one.': 'Nenhuma cena ainda: toque em + para adicionar uma.',
  'No steps yet — tap "Add step" to begin.': 'Nenhum passo ainda: toque em “Adicionar passo” para começar.',
  'Preview|lighting': 'Testar',
  Run: 'Iniciar',
  '(scene missing)': '(cena não encontrada)',
  "Send DMX scenes to an Art-Net node from setlists. Opt-in — most users don't have a DMX rig.":
    'Envia cenas DMX das setlists para um nó Art-Net. Opcional: só para quem tem luzes DMX.',
  'Sending test pattern — channels 1–3 at full for 1 second.':
    'Enviando o teste: canais 1 a 3 no máximo por 1 segundo.',
  'Starting level, 0–255, this channel gets in a new scene.':
    'Nível inicial, 0–255, deste canal em uma cena nova.',
  'Test connection': 'Testar a conexão',
  'This is no IP address, such as 192.168.0.20.': 'Este não é um endereço IP, como 192.168.0.20.',
  '(unnamed fixture)': '(refletor sem nome)',
} satisfies Translations
