/*
 * Maps English interface strings to German ones, covering common buttons, states such as loading
 * or reconnecting, and messages about an interrupted or closed app. The English text itself is the
 * key, so a lookup needs exactly the same characters, including case, punctuation and the
 * single-character ellipsis. The type-only import disappears on compilation, which leaves a plain
 * data object as the default export. That object is checked against the shared type, but it holds
 * no logic or state and its entries depend on no order.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key may end in a bar and a context word, as in 'Delete|general', and the suffix belongs to the
 * key but stays out of the German value. Context lets one English word have several entries:
 * 'Dismiss|general' stands here, while the help texts have their own 'Dismiss|checklist'.
 * Rewording an English key creates a different key, so the wording used at the call site has to
 * change with it. German typography differs on purpose in places: 'Default (100%)' becomes
 * 'Standard (100 %)' with a space before the sign, and the ellipsis follows a space after a whole
 * word. Messages address the user informally, with "du".
 */
export default {
  Apply: 'Anwenden',
  Assign: 'Zuweisen',
  Cancel: 'Abbrechen',
  Close: 'Schließen',
  Continue: 'Weiter',
  Copied: 'Kopiert',
  Custom: 'Eigene',
  Customised: 'Angepasst',
  'Decide later': 'Später entscheiden',
  'Default (100%)': 'Standard (100 %)',
  'Delete|general': 'Löschen',
  'Dismiss|general': 'Schließen',
  'General|heading': 'Allgemein',
  Layouts: 'Layouts',
  'Loading chord library…': 'Akkorde werden geladen …',
  Name: 'Name',
  'None|general': 'Keine',
  Notifications: 'Meldungen',
  'Pin to sidebar': 'In der Seitenleiste behalten',
  'Reconnecting…': 'Verbindung wird wiederhergestellt …',
  'Reset|general': 'Zurücksetzen',
  Save: 'Speichern',
  Show: 'Zeigen',
  Skip: 'Überspringen',
  'Something went wrong. Please try again.': 'Da ist etwas schiefgegangen. Versuche es noch einmal.',
  'System default|general': 'Wie im System',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Dieses Fenster erreicht Versaloom nicht mehr. Öffne Versaloom neu, dann geht es weiter.',
  '(unnamed)': '(ohne Namen)',
  'Unpin sidebar': 'Aus der Seitenleiste nehmen',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom wurde letztes Mal nicht richtig beendet. Deine Songs werden geprüft …',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom wurde unterbrochen. Sieh nach, ob es geklappt hat, und versuche es sonst noch einmal.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom wurde beendet. Dieses Fenster macht weiter, sobald du es wieder öffnest.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Ein anderes Programm benutzt gerade deine Bibliothek, deshalb wurde nichts geändert. Versuche es gleich noch einmal.',
} satisfies Translations
