/*
 * Maps short English interface texts, mostly button labels and general notices, to one fixed
 * Portuguese string each. No entry has placeholders or plural forms, so a value can be shown
 * exactly as it is written. The type import serves only the check at the end of the object and
 * leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * The key is the English text itself, so changing even its punctuation, such as the single
 * character "…" to three dots, creates a different entry. A part after "|", as in
 * 'Delete|general', separates uses of the same English word and is left out of the translation.
 * Different keys may share a result: Close and 'Dismiss|general' both give "Fechar". The product
 * name maps to itself, which keeps it an ordinary entry like the others.
 */
export default {
  Apply: 'Aplicar',
  Assign: 'Atribuir',
  Cancel: 'Cancelar',
  Close: 'Fechar',
  Continue: 'Continuar',
  Copied: 'Copiado',
  Custom: 'Próprio',
  Customised: 'Personalizado',
  'Decide later': 'Decidir depois',
  'Default (100%)': 'Predefinido (100%)',
  'Delete|general': 'Eliminar',
  'Dismiss|general': 'Fechar',
  'General|heading': 'Geral',
  Layouts: 'Esquemas',
  'Loading chord library…': 'A carregar os acordes…',
  Name: 'Nome',
  'None|general': 'Nenhum',
  Notifications: 'Avisos',
  'Pin to sidebar': 'Fixar na barra lateral',
  'Reconnecting…': 'A ligar de novo…',
  'Reset|general': 'Repor',
  Save: 'Guardar',
  Show: 'Mostrar',
  Skip: 'Ignorar',
  'Something went wrong. Please try again.': 'Algo correu mal. Tente de novo.',
  'System default|general': 'Como o sistema',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Esta janela já não chega ao Versaloom. Abra-o de novo para continuar.',
  '(unnamed)': '(sem nome)',
  'Unpin sidebar': 'Soltar da barra lateral',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Da última vez o Versaloom não fechou bem. A verificar as músicas…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'O Versaloom foi interrompido. Veja se isto chegou a ser feito e, se não, tente de novo.',
  'Versaloom was closed. This window goes on when you open it again.':
    'O Versaloom foi fechado. Esta janela continua quando o voltar a abrir.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Outro programa está a usar a biblioteca, por isso nada mudou. Tente daqui a pouco.',
} satisfies Translations
