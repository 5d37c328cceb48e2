/*
 * Holds the Italian for short, widely usable labels and for a few whole-app notices, as a plain
 * lookup from English message to one finished string. No entry has plural variants or
 * placeholders.
 */
import type { Translations } from '../../messages.ts'

/**
 * A suffix such as "|general" belongs to the key alone: 'Reset|general' gives "Azzera". Different
 * keys may share a translation, as Close and 'Dismiss|general' both give "Chiudi", so merging them
 * by value would lose a key. The satisfies check compares the object with Translations yet keeps
 * its own inferred type.
 */
export default {
  Apply: 'Applica',
  Assign: 'Assegna',
  Cancel: 'Annulla',
  Close: 'Chiudi',
  Continue: 'Continua',
  Copied: 'Copiato',
  Custom: 'Personale',
  Customised: 'Personalizzato',
  'Decide later': 'Decidi dopo',
  'Default (100%)': 'Predefinito (100%)',
  'Delete|general': 'Elimina',
  'Dismiss|general': 'Chiudi',
  'General|heading': 'Generale',
  Layouts: 'Layout',
  'Loading chord library…': 'Caricamento degli accordi…',
  Name: 'Nome',
  'None|general': 'Nessuno',
  Notifications: 'Avvisi',
  'Pin to sidebar': 'Fissa alla barra laterale',
  'Reconnecting…': 'Nuovo collegamento…',
  'Reset|general': 'Azzera',
  Save: 'Salva',
  Show: 'Mostra',
  Skip: 'Salta',
  'Something went wrong. Please try again.': 'Qualcosa è andato storto. Riprova.',
  'System default|general': 'Come il sistema',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Questa finestra non raggiunge più Versaloom. Riaprilo per continuare.',
  '(unnamed)': '(senza nome)',
  'Unpin sidebar': 'Stacca dalla barra laterale',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'L’ultima volta Versaloom non si è chiuso bene. Controllo dei tuoi brani…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom è stato interrotto. Controlla se questo è stato fatto, altrimenti riprova.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom è stato chiuso. Questa finestra riprende quando lo riapri.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'La tua libreria è usata da un altro programma, quindi non è cambiato nulla. Riprova tra un momento.',
} satisfies Translations
