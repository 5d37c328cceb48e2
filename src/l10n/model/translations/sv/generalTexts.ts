/*
 * Supplies the Swedish wording for texts shared across the app, as a plain object that maps an
 * English source text to its translation. The object holds data only, so its default export is all
 * a consumer receives. The import is type-only and vanishes at run time, leaving the module with
 * no runtime dependencies.
 */
import type { Translations } from '../../messages.ts'

/**
 * A key must match the English text character for character, including the single-character
 * ellipsis in 'Reconnecting…'. The part after a bar, as in 'Dismiss|general', separates uses of
 * one English word and does not appear in the Swedish value. `satisfies` checks the object against
 * Translations while keeping its own inferred type.
 */
export default {
  Apply: 'Använd',
  Assign: 'Tilldela',
  Cancel: 'Avbryt',
  Close: 'Stäng',
  Continue: 'Fortsätt',
  Copied: 'Kopierat',
  Custom: 'Egna',
  Customised: 'Anpassad',
  'Decide later': 'Bestäm senare',
  'Default (100%)': 'Standard (100 %)',
  'Delete|general': 'Radera',
  'Dismiss|general': 'Stäng',
  'General|heading': 'Allmänt',
  Layouts: 'Layouter',
  'Loading chord library…': 'Laddar ackord…',
  Name: 'Namn',
  'None|general': 'Ingen',
  Notifications: 'Meddelanden',
  'Pin to sidebar': 'Fäst i sidofältet',
  'Reconnecting…': 'Ansluter igen…',
  'Reset|general': 'Återställ',
  Save: 'Spara',
  Show: 'Visa',
  Skip: 'Hoppa över',
  'Something went wrong. Please try again.': 'Något gick fel. Försök igen.',
  'System default|general': 'Systemets standard',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Fönstret når inte Versaloom längre. Öppna Versaloom igen för att fortsätta.',
  '(unnamed)': '(utan namn)',
  'Unpin sidebar': 'Lossa sidofältet',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom avslutades inte som det skulle förra gången. Kontrollerar dina låtar…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom avbröts. Kontrollera om det blev gjort, och försök annars igen.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom har stängts. Fönstret fortsätter när du öppnar det igen.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Ditt bibliotek används av ett annat program, så inget har ändrats. Försök igen om en stund.',
} satisfies Translations
