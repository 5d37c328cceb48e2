import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} akord', few: '{count} akordy', other: '{count} akordů' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplicita smazána.',
    few: '{count} duplicity smazány.',
    other: '{count} duplicit smazáno.',
  },
  '{count} files': { one: '1 soubor', few: '{count} soubory', other: '{count} souborů' },
  '{count} files could not be imported': {
    one: '1 soubor nebylo možné importovat',
    few: '{count} soubory nebylo možné importovat',
    many: '{count} souborů nebylo možné importovat',
    other: '{count} souborů nebylo možné importovat',
  },
  '{count} files skipped ({reason})': {
    one: '{count} soubor přeskočen ({reason})',
    few: '{count} soubory přeskočeny ({reason})',
    other: '{count} souborů přeskočeno ({reason})',
  },
  '{count} fingerings': { one: '{count} hmat', few: '{count} hmaty', other: '{count} hmatů' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 písmo, které tato skladba používá, ještě není staženo.',
    few: '{count} písem, která tato skladba používá, ještě není staženo.',
    other: '{count} písem, která tato skladba používá, ještě není staženo.',
  },
  '{count} songs rated': {
    one: '1 skladba ohodnocena',
    few: '{count} skladby ohodnoceny',
    other: '{count} skladeb ohodnoceno',
  },
  '{count} songs|incoming shares': { one: '1 skladba', few: '{count} skladby', other: '{count} skladeb' },
  '{count} songs|layout': {
    one: '1 píseň',
    few: '{count} písně',
    many: '{count} písní',
    other: '{count} písní',
  },
  '{failed} files failed.': {
    one: '1 soubor selhal.',
    few: '{failed} soubory selhaly.',
    many: '{failed} souborů selhalo.',
    other: '{failed} souborů selhalo.',
  },
  'Import {count} files': {
    one: 'Importovat 1 soubor',
    few: 'Importovat {count} soubory',
    other: 'Importovat {count} souborů',
  },
  'Imported {count} chord fingerings successfully.': {
    one: 'Úspěšně importován 1 prstoklad akordu.',
    few: 'Úspěšně importovány {count} prstoklady akordu.',
    many: 'Úspěšně importováno {count} prstokladů akordu.',
    other: 'Úspěšně importováno {count} prstokladů akordu.',
  },
  'Imported {count} songs.': {
    one: 'Importována 1 píseň.',
    few: 'Importovány {count} písně.',
    many: 'Importováno {count} písní.',
    other: 'Importováno {count} písní.',
  },
  'Include {count} deleted songs': {
    one: 'Zahrnout 1 smazanou skladbu',
    few: 'Zahrnout {count} smazané skladby',
    other: 'Zahrnout {count} smazaných skladeb',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Zahrnout 1 smazanou skladbu ze zálohy',
    few: 'Zahrnout {count} smazané skladby ze zálohy',
    other: 'Zahrnout {count} smazaných skladeb ze zálohy',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Nástroj použit na 1 skladbu.',
    few: 'Nástroj použit na {count} skladby.',
    other: 'Nástroj použit na {count} skladeb.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Rozvržení „{name}“ použito na 1 skladbu',
    few: 'Rozvržení „{name}“ použito na {count} skladby',
    other: 'Rozvržení „{name}“ použito na {count} skladeb',
  },
} satisfies Translations
