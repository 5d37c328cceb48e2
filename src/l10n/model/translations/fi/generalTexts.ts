/*
 * Maps the English wording of general interface texts, from button labels to messages about lost
 * connections and interrupted work, to Finnish. The English string itself is the property name, so
 * changing even its punctuation makes a different key. The type import is erased on compilation
 * and leaves just the plain object at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * A bar in a key separates uses of one English word, as in 'Delete|general'; the Finnish value
 * leaves that suffix out. Checking with satisfies tests the object against Translations while the
 * export keeps its own exact set of keys.
 */
export default {
  Apply: 'Käytä',
  Assign: 'Aseta',
  Cancel: 'Peruuta',
  Close: 'Sulje',
  Continue: 'Jatka',
  Copied: 'Kopioitu',
  Custom: 'Omat',
  Customised: 'Muokattu',
  'Decide later': 'Päätä myöhemmin',
  'Default (100%)': 'Oletus (100 %)',
  'Delete|general': 'Poista',
  'Dismiss|general': 'Sulje',
  'General|heading': 'Yleiset',
  Layouts: 'Asettelut',
  'Loading chord library…': 'Ladataan sointuja…',
  Name: 'Nimi',
  'None|general': 'Ei mitään',
  Notifications: 'Ilmoitukset',
  'Pin to sidebar': 'Kiinnitä sivupalkkiin',
  'Reconnecting…': 'Yhdistetään uudelleen…',
  'Reset|general': 'Nollaa',
  Save: 'Tallenna',
  Show: 'Näytä',
  Skip: 'Ohita',
  'Something went wrong. Please try again.': 'Jokin meni vikaan. Yritä uudelleen.',
  'System default|general': 'Järjestelmän oletus',
  'This window can no longer reach Versaloom. Open Versaloom again to go on.':
    'Ikkuna ei enää saa yhteyttä Versaloomiin. Jatka avaamalla Versaloom uudelleen.',
  '(unnamed)': '(nimetön)',
  'Unpin sidebar': 'Irrota sivupalkki',
  Versaloom: 'Versaloom',
  'Versaloom did not end properly last time. Checking your songs…':
    'Versaloom ei viimeksi sulkeutunut kunnolla. Tarkistetaan kappaleitasi…',
  'Versaloom was interrupted. Please check whether this was done, and try again if not.':
    'Versaloom keskeytyi. Tarkista, ehtikö tämä onnistua, ja yritä tarvittaessa uudelleen.',
  'Versaloom was closed. This window goes on when you open it again.':
    'Versaloom on suljettu. Tämä ikkuna jatkaa, kun avaat sen uudelleen.',
  'Your library is in use by another program, so nothing was changed. Please try again in a moment.':
    'Kirjastosi on toisen ohjelman käytössä, joten mitään ei muutettu. Yritä hetken päästä uudelleen.',
} satisfies Translations
