/*
 * Maps short English texts used across the app, such as basic actions, connection states and
 * restart notices, to one Brazilian Portuguese string each.
 */
import type { Translations } from '../../messages.ts'

/**
 * The |general ending on Delete, Reset and 'System default' is part of the key and must stay
 * there, but out of the translation. satisfies checks the object against Translations while
 * keeping its own narrower type.
 */
export default {
  'Default (100%)': 'Padrão (100%)',
  'Delete|general': 'Excluir',
  Layouts: 'Layouts',
  'Loading chord library…': 'Carregando os acordes…',
  Notifications: 'Notificações',
  'Reconnecting…': 'Reconectando…',
  'Reset|general': 'Redefinir',
  Save: 'Salvar',
  Skip: 'Pular',
  'Something went wrong. Please try again.': 'Algo deu errado. Tente de novo.',
  'System default|general': 'Padrão do sistema',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Esta janela perdeu o contato com o Versaloom. Abra o Versaloom de novo para continuar.',
  'Versaloom did not end properly last time. Checking your songs…':
    'O Versaloom não fechou direito da última vez. Verificando suas músicas…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'O Versaloom foi interrompido. Veja se isso chegou a ser feito e, se não, tente de novo.',
  'Versaloom was closed. This window goes on when you open it again.':
    'O Versaloom foi fechado. Esta janela continua quando você abrir de novo.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Outro programa está usando sua biblioteca, por isso nada mudou. Tente de novo daqui a pouco.',
} satisfies Translations
