/*
 * Supplies the Danish wording for general interface texts such as button labels, short states and
 * app-wide notices. Each English text is a key with one fixed Danish string, so no number or state
 * selects between forms here. A part after `|` in a key, as in 'Delete|general', belongs to the
 * key and tells apart uses of the same English word; it does not appear in the Danish text.
 */
import type { Translations } from '../../messages.ts'

/**
 * Different keys may share a translation: `Close` and 'Dismiss|general' both give "Luk", yet stay
 * separate so that either can change alone. Danish puts a space before the percent sign, hence
 * "100 %" for "100%". `satisfies` checks the object against `Translations` at compile time while
 * keeping its own inferred type with the concrete keys.
 */
export default {
  Apply: 'Anvend',
  Assign: 'Tildel',
  Cancel: 'Annullér',
  Close: 'Luk',
  Continue: 'Fortsæt',
  Copied: 'Kopieret',
  Custom: 'Egne',
  Customised: 'Tilpasset',
  'Decide later': 'Beslut senere',
  'Default (100%)': 'Standard (100 %)',
  'Delete|general': 'Slet',
  'Dismiss|general': 'Luk',
  'General|heading': 'Generelt',
  Layouts: 'Layouts',
  'Loading chord library…': 'Indlæser akkorder…',
  Name: 'Navn',
  'None|general': 'Ingen',
  Notifications: 'Meddelelser',
  'Pin to sidebar': 'Fastgør i sidepanel',
  'Reconnecting…': 'Forbinder igen…',
  'Reset|general': 'Nulstil',
  Save: 'Gem',
  Show: 'Vis',
  Skip: 'Spring over',
  'Something went wrong. Please try again.': 'Noget gik galt. Prøv igen.',
  'System default|general': 'Systemets standard',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Vinduet kan ikke længere nå Versaloom. Åbn Versaloom igen for at fortsætte.',
  '(unnamed)': '(uden navn)',
  'Unpin sidebar': 'Frigør sidepanel',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom blev ikke afsluttet ordentligt sidst. Tjekker dine sange…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom blev afbrudt. Tjek, om det blev gjort, og prøv ellers igen.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom er lukket. Vinduet fortsætter, når du åbner den igen.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Dit bibliotek bruges af et andet program, så intet er ændret. Prøv igen om et øjeblik.',
} satisfies Translations
