/*
 * Supplies the Norwegian Bokmål wording for labels and messages shared across the app, such as
 * buttons, loading states and recovery notices. The default export is one plain object that maps
 * an English source text to its translation, so the English text itself is the lookup key and
 * there is no separate id. It has no state and runs no logic. The import is type-only and vanishes
 * when compiled, so the module loads nothing at run time. Changing a key, even a single dot or an
 * ellipsis, makes it a different message.
 */
import type { Translations } from '../../messages.ts'

/**
 * The part after a bar belongs to the key and tells apart uses of one English word; it must not
 * appear in the value. 'Dismiss|general' gives 'Lukk', the same as Close, yet both keys have to
 * stay because each is looked up by its own text. 'Custom' becomes the plural 'Egne', which suits
 * a group of items but not a single neuter or common noun. Norwegian puts a space before the
 * percent sign, hence '100 %'. The interruption notice leaves open whether the work was done,
 * while the busy-library notice states that nothing changed; keep that difference when rewording.
 */
export default {
  Apply: 'Bruk',
  Assign: 'Tilordne',
  Cancel: 'Avbryt',
  Close: 'Lukk',
  Continue: 'Fortsett',
  Copied: 'Kopiert',
  Custom: 'Egne',
  Customised: 'Tilpasset',
  'Decide later': 'Bestem senere',
  'Default (100%)': 'Standard (100 %)',
  'Delete|general': 'Slett',
  'Dismiss|general': 'Lukk',
  'General|heading': 'Generelt',
  Layouts: 'Oppsett',
  'Loading chord library…': 'Laster inn akkorder…',
  Name: 'Navn',
  'None|general': 'Ingen',
  Notifications: 'Varsler',
  'Pin to sidebar': 'Fest i sidepanelet',
  'Reconnecting…': 'Kobler til igjen…',
  'Reset|general': 'Nullstill',
  Save: 'Lagre',
  Show: 'Vis',
  Skip: 'Hopp over',
  'Something went wrong. Please try again.': 'Noe gikk galt. Prøv igjen.',
  'System default|general': 'Systemets standard',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Vinduet når ikke Versaloom lenger. Åpne Versaloom igjen for å fortsette.',
  '(unnamed)': '(uten navn)',
  'Unpin sidebar': 'Løsne sidepanelet',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom ble ikke avsluttet ordentlig sist. Sjekker sangene dine…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom ble avbrutt. Sjekk om det ble gjort, og prøv ellers igjen.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom er lukket. Vinduet fortsetter når du åpner den igjen.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Biblioteket brukes av et annet program, så ingenting er endret. Prøv igjen om litt.',
} satisfies Translations
