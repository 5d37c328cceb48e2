/*
 * Holds the Dutch wording of short, general interface texts such as button labels, headings and
 * notices about the state of the program. It is a flat table from English message to one Dutch
 * string, with no variants by count and no names in braces to fill in. The default export is plain
 * data, checked against the shared type while compiling.
 */
import type { Translations } from '../../messages.ts'

/**
 * `satisfies` checks the entries against `Translations` yet keeps the exact keys in the inferred
 * type, which an annotation would widen. An ending such as `|general` is part of the key and keeps
 * this wording apart from the same English word used elsewhere: 'Dismiss|general' can change
 * without touching 'Dismiss|checklist' in the help texts. Two keys may share a Dutch word, as
 * Close and 'Dismiss|general' both give "Sluiten".
 */
export default {
  Apply: 'Toepassen',
  Assign: 'Toewijzen',
  Cancel: 'Annuleren',
  Close: 'Sluiten',
  Continue: 'Doorgaan',
  Copied: 'Gekopieerd',
  Custom: 'Eigen',
  Customised: 'Aangepast',
  'Decide later': 'Later beslissen',
  'Default (100%)': 'Standaard (100%)',
  'Delete|general': 'Verwijderen',
  'Dismiss|general': 'Sluiten',
  'General|heading': 'Algemeen',
  Layouts: 'Lay-outs',
  'Loading chord library…': 'Akkoorden laden…',
  Name: 'Naam',
  'None|general': 'Geen',
  Notifications: 'Meldingen',
  'Pin to sidebar': 'Vastzetten in zijbalk',
  'Reconnecting…': 'Opnieuw verbinden…',
  'Reset|general': 'Terugzetten',
  Save: 'Opslaan',
  Show: 'Tonen',
  Skip: 'Overslaan',
  'Something went wrong. Please try again.': 'Er ging iets mis. Probeer het opnieuw.',
  'System default|general': 'Zoals het systeem',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Dit venster kan Versaloom niet meer bereiken. Open Versaloom opnieuw om door te gaan.',
  '(unnamed)': '(zonder naam)',
  'Unpin sidebar': 'Losmaken van zijbalk',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom is de vorige keer niet goed afgesloten. Je nummers worden nagekeken…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom werd onderbroken. Kijk of dit is gelukt en probeer het anders opnieuw.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom is gesloten. Dit venster gaat verder als je het weer opent.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Een ander programma gebruikt je bibliotheek, dus er is niets gewijzigd. Probeer het zo nog eens.',
} satisfies Translations
