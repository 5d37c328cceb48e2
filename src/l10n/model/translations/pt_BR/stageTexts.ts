/*
 * Maps English interface sentences to Brazilian Portuguese wording for MIDI, OSC and foot pedal
 * control, along with a few labels for the metronome, the setlist and the theater mode. The
 * English sentence itself is the key and the Portuguese sentence is the value, so the table holds
 * plain data with no logic, no state and no order between entries. The type import is erased when
 * the code is compiled, so it adds no runtime dependency on the messages module; it serves the
 * check at the end of the object.
 */
import type { Translations } from '../../messages.ts'

/**
 * Each key is matched as an exact string, so its dashes, “…” and curly quotes belong to it: typing
 * three dots in 'Waiting for MIDI…' would make a different key. Values may be reworded freely,
 * except for what has to match something outside the sentence: the address /vellario/panic, the
 * MIDI message names and the mode name HID Keyboard stay untranslated. Button names quoted in
 * hints must agree with each other, as “+Adicionar” and “Aprender” do in the three hints for empty
 * lists. `satisfies` checks the object against Translations at compile time while the export keeps
 * its own inferred type.
 */
export default {
  'First argument that fires this row. Tap to switch between any argument and 1.':
    'Primeiro argumento que dispara esta linha. Toque para alternar entre qualquer argumento e 1.',
  host: 'host',
  'Inbound — MIDI triggers app actions': 'Entrada: o MIDI dispara ações',
  'Inbound — OSC triggers app actions': 'Entrada: o OSC dispara ações',
  "Map keyboard-style foot pedals to app actions for hands-free control. Opt-in — most users don't use a pedal.":
    'Atribui ações a pedais que funcionam como teclado, para você ficar com as mãos livres. Opcional: só para quem usa pedal.',
  'Metronome off': 'Desligar o metrônomo',
  'Metronome on': 'Ligar o metrônomo',
  'Metronome on / off': 'Ligar / desligar o metrônomo',
  'MIDI channel, 1–16. Start, Continue and Stop ignore it.':
    'Canal MIDI, 1–16. Start, Continue e Stop não usam canal.',
  'MIDI control': 'Controle MIDI',
  'Next setlist entry': 'Setlist: próxima',
  'Next song': 'Próxima música',
  'No footswitch mappings yet. Press +Add, then use Learn on the row to capture a key.':
    'Nenhuma ação de pedal ainda. Toque em +Adicionar e depois em Aprender na linha para captar uma tecla.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture a message.':
    'Nenhuma atribuição ainda. Toque em +Adicionar e depois em Aprender na linha para captar uma mensagem.',
  'No inbound mappings yet. Press +Add, then use Learn on the row to capture an incoming OSC message.':
    'Nenhuma atribuição ainda. Toque em +Adicionar e depois em Aprender na linha para captar uma mensagem OSC.',
  'No match found.': 'Nada encontrado.',
  'No outbound mappings yet.': 'Nada é enviado ainda.',
  'No ports detected': 'Nenhuma porta detectada',
  'Opens the system MIDI session so the ports you tick can receive and send. While off, nothing is scanned, received or sent.':
    'Abre o MIDI do sistema para que as portas marcadas possam receber e enviar. Desativado, nada é buscado, recebido nem enviado.',
  'OSC address this row reacts to, e.g. /transport/play.':
    'O endereço OSC a que esta linha reage, ex.: /transport/play.',
  'OSC address to send, e.g. /song/select.': 'O endereço OSC a enviar, ex.: /song/select.',
  'OSC control': 'Controle OSC',
  'OSC Settings': 'Configurações de OSC',
  'Outbound — app events emit MIDI': 'Saída: o app envia MIDI',
  'Outbound — app events emit OSC': 'Saída: o app envia OSC',
  Owner: 'Dono',
  'Pair your footswitch as a Bluetooth keyboard (or plug in USB). AirTurn: use HID Keyboard mode. MIDI footswitches go through the MIDI sub-tab.':
    'Pareie o pedal como teclado Bluetooth (ou conecte por USB). AirTurn: modo HID Keyboard. Os pedais MIDI ficam na aba MIDI.',
  Panic: 'Pânico',
  '— press Learn —': '— toque em Aprender —',
  'Rescan available MIDI input and output ports': 'Buscar de novo entradas e saídas MIDI',
  'Reset to defaults': 'Voltar ao padrão',
  'Sends a /vellario/panic message to every enabled target — many hosts bind it to “stop everything”.':
    'Envia uma mensagem /vellario/panic para todos os destinos ativos. Muitos programas entendem como “parar tudo”.',
  'Sends All Notes Off and All Sound Off on every channel to every enabled output — for when a note hangs.':
    'Envia All Notes Off e All Sound Off em todos os canais para as saídas ativas, para quando uma nota fica presa.',
  'Theater: next page': 'Palco: próxima página',
  'Toggle Theater mode': 'Ligar / desligar o modo palco',
  "Trigger app actions from inbound MIDI and emit MIDI on app events. Opt-in — most users don't connect a MIDI controller.":
    'Dispara ações do app com mensagens MIDI e envia MIDI quando algo acontece. Opcional: só para quem usa um controlador MIDI.',
  'Turns presses on your pedal into the actions you mapped for them. While off, the pedal triggers no mapped action.':
    'Transforma os toques no pedal nas ações que você atribuiu. Desativado, o pedal não faz nada.',
  'Velocity or controller value that fires this row. Tap to switch between any value and 127.':
    'Velocidade ou valor do controlador que dispara esta linha. Toque para alternar entre qualquer valor e 127.',
  'Waiting for key…': 'Esperando uma tecla…',
  'Waiting for MIDI…': 'Esperando MIDI…',
  'Waiting for OSC…': 'Esperando OSC…',
  'The browser does not let Versaloom use MIDI devices. Allow them in its settings for this page, beside the address, and try again.':
    'O navegador não deixa o Versaloom usar dispositivos MIDI. Permita nas configurações dele para esta página, ao lado do endereço, e tente de novo.',
  'No MIDI was found on this computer, or this browser does not know it.':
    'Nenhum MIDI encontrado neste computador, ou este navegador não tem suporte.',
  'Another program uses this port. Close it, or choose another port below.':
    'Outro programa está usando esta porta. Feche o programa ou escolha outra porta abaixo.',
  'Your browser now asks whether Versaloom may control your MIDI devices. Please allow it: otherwise no pedal, keyboard or pad reaches the app. Versaloom changes no settings on your devices.':
    'O navegador vai perguntar agora se o Versaloom pode controlar seus dispositivos MIDI. Permita: senão nenhum pedal, teclado ou pad chega ao app. O Versaloom não muda nenhuma configuração dos dispositivos.',
  'MIDI control is on, but the browser has to allow it again.':
    'O controle MIDI está ligado, mas o navegador precisa permitir de novo.',
} satisfies Translations
