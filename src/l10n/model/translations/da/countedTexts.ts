import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} akkord', other: '{count} akkorder' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 dublet slettet.',
    other: '{count} dubletter slettet.',
  },
  '{count} files': { one: '1 fil', other: '{count} filer' },
  '{count} files could not be imported': {
    one: '1 fil kunne ikke importeres',
    other: '{count} filer kunne ikke importeres',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fil sprunget over ({reason})',
    other: '{count} filer sprunget over ({reason})',
  },
  '{count} fingerings': { one: '{count} greb', other: '{count} greb' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 skrift, denne sang bruger, er ikke downloadet endnu.',
    other: '{count} skrifter, denne sang bruger, er ikke downloadet endnu.',
  },
  '{count} songs rated': { one: '1 sang bedømt', other: '{count} sange bedømt' },
  '{count} songs|incoming shares': { one: '1 sang', other: '{count} sange' },
  '{count} songs|layout': { one: '1 sang', other: '{count} sange' },
  '{failed} files failed.': { one: '1 fil fejlede.', other: '{failed} filer fejlede.' },
  'Import {count} files': { one: 'Importér 1 fil', other: 'Importér {count} filer' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importerede 1 akkordgreb.',
    other: 'Importerede {count} akkordgreb.',
  },
  'Imported {count} songs.': { one: 'Importerede 1 sang.', other: 'Importerede {count} sange.' },
  'Include {count} deleted songs': {
    one: 'Inkludér 1 slettet sang',
    other: 'Inkludér {count} slettede sange',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inkludér 1 slettet sang fra sikkerhedskopien',
    other: 'Inkludér {count} slettede sange fra sikkerhedskopien',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument anvendt på 1 sang.',
    other: 'Instrument anvendt på {count} sange.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layoutet “{name}” anvendt på 1 sang',
    other: 'Layoutet “{name}” anvendt på {count} sange',
  },
} satisfies Translations
