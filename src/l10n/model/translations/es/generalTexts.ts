/*
 * Supplies Spanish wording for general interface texts as one constant object, keyed by the
 * English text. The type import is used only by the compile-time check at the end and leaves
 * nothing at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A suffix after the bar, as in 'Delete|general', is part of the key but stays out of the Spanish
 * value. Keys must keep their exact characters, including the single-character ellipsis in
 * 'Reconnecting…', because an object lookup matches character by character. Dismiss and Close both
 * read 'Cerrar', so a Spanish value cannot be traced back to one key.
 */
export default {
  Apply: 'Aplicar',
  Assign: 'Asignar',
  Cancel: 'Cancelar',
  Close: 'Cerrar',
  Continue: 'Continuar',
  Copied: 'Copiado',
  Custom: 'Propio',
  Customised: 'Personalizado',
  'Decide later': 'Decidir después',
  'Default (100%)': 'Predeterminado (100 %)',
  'Delete|general': 'Eliminar',
  'Dismiss|general': 'Cerrar',
  'General|heading': 'General',
  Layouts: 'Diseños',
  'Loading chord library…': 'Cargando los acordes…',
  Name: 'Nombre',
  'None|general': 'Ninguno',
  Notifications: 'Avisos',
  'Pin to sidebar': 'Fijar en la barra lateral',
  'Reconnecting…': 'Conectando de nuevo…',
  'Reset|general': 'Restablecer',
  Save: 'Guardar',
  Show: 'Mostrar',
  Skip: 'Omitir',
  'Something went wrong. Please try again.': 'Algo ha fallado. Inténtalo de nuevo.',
  'System default|general': 'Según el sistema',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Esta ventana ya no llega a Versaloom. Vuelve a abrir Versaloom para seguir.',
  '(unnamed)': '(sin nombre)',
  'Unpin sidebar': 'Soltar de la barra lateral',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom no se cerró bien la última vez. Revisando tus canciones…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom se interrumpió. Mira si esto llegó a hacerse y, si no, inténtalo de nuevo.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom se ha cerrado. Esta ventana sigue cuando lo vuelvas a abrir.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Otro programa usa tu biblioteca, así que no se cambió nada. Inténtalo dentro de un momento.',
} satisfies Translations
