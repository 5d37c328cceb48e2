/*
 * Provides the Brazilian Portuguese wording for the settings screens: language names, feature
 * switches, the diagnostic log, saved layouts and the resets. It is a constant lookup object,
 * English text to Portuguese text, checked against the shared type at compile time and without
 * effect of its own.
 */
import type { Translations } from '../../messages.ts'

/**
 * Some values name another option in passing: the log note tells the user to leave the level at
 * Nenhum, so that word has to match the label of the option itself. The reset texts also state
 * what is spared, namely songs, chords and sync data; dropping that half would make a reset sound
 * like data loss. 'Delete all|general' has the same Portuguese as 'Delete all|library', but each
 * is its own key and is edited on its own.
 */
export default {
  About: 'Sobre',
  'Advanced log areas': 'Áreas do log avançado',
  'App debug log level': 'Nível do log',
  'App settings were reset to defaults.': 'As configurações padrão estão de volta.',
  'Applies app-wide to text and control density. System accessibility text size still applies on top.':
    'Vale para os textos e controles do app todo. O tamanho de letra do sistema é somado.',
  'Clean up and reset': 'Limpar e redefinir',
  'Clear log': 'Limpar log',
  'Controls (footswitch)': 'Controles (pedal)',
  Czech: 'Tcheco',
  'Delete all|general': 'Excluir tudo',
  'Diagnostic log cleared.': 'Log limpo.',
  'Look of all songs': 'Aparência de todas as músicas',
  'Saved layouts': 'Layouts salvos',
  'Technical notes for those who help when something goes wrong. They hold no lyrics and nothing else that is private. Leave it at None unless support asks for more.':
    'Notas técnicas para quem ajuda quando algo dá errado. Não têm letras nem nada particular. Deixe em Nenhum, a não ser que o suporte peça mais.',
  Dutch: 'Holandês',
  'Edit layouts': 'Editar layouts',
  Features: 'Recursos',
  'File export': 'Exportação de arquivos',
  'File import': 'Importação de arquivos',
  "Hide features you don't use to keep the interface tidy. Turning one off only hides its controls — your data is kept and nothing stops syncing.":
    'Oculte os recursos que você não usa. Só os controles somem: seus dados ficam e continuam sincronizando.',
  'Media (linked audio)': 'Mídia (áudio anexado)',
  'No saved colors yet': 'Nenhuma cor salva ainda',
  'No saved layouts found': 'Nenhum layout salvo',
  People: 'Contatos',
  Polish: 'Polonês',
  'Reset all app settings to defaults': 'Restaurar todas as configurações padrão',
  'Reset all interface preferences to defaults? Your library and cloud data will not be changed.':
    'Restaurar todas as preferências da interface? Sua biblioteca e seus dados na nuvem não mudam.',
  'Save current color to palette': 'Salvar a cor na paleta',
  Screen: 'Tela',
  'System default|theme': 'Padrão do sistema',
  'Tap to use, long-press to remove': 'Toque para usar, segure para remover',
  'Theme, language, layout, print options, and other interface preferences — not songs, chords, or sync data.':
    'Tema, idioma, layout, impressão e outras preferências da interface. Músicas, acordes e sincronização não mudam.',
  'This will permanently delete the local diagnostic log on this device. Continue?':
    'O log deste aparelho será excluído para sempre. Continuar?',
  'Unsaved changes': 'Alterações não salvas',
} satisfies Translations
