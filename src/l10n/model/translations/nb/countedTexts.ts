import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} akkord', other: '{count} akkorder' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplikat slettet.',
    other: '{count} duplikater slettet.',
  },
  '{count} files': { one: '1 fil', other: '{count} filer' },
  '{count} files could not be imported': {
    one: '1 fil kunne ikke importeres',
    other: '{count} filer kunne ikke importeres',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fil hoppet over ({reason})',
    other: '{count} filer hoppet over ({reason})',
  },
  '{count} fingerings': { one: '{count} grep', other: '{count} grep' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 skrift som denne sangen bruker, er ikke lastet ned ennå.',
    other: '{count} skrifter som denne sangen bruker, er ikke lastet ned ennå.',
  },
  '{count} songs rated': { one: '1 sang vurdert', other: '{count} sanger vurdert' },
  '{count} songs|incoming shares': { one: '1 sang', other: '{count} sanger' },
  '{count} songs|layout': { one: '1 sang', other: '{count} sanger' },
  '{failed} files failed.': { one: '1 fil feilet.', other: '{failed} filer feilet.' },
  'Import {count} files': { one: 'Importer 1 fil', other: 'Importer {count} filer' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importerte 1 akkordgrep.',
    other: 'Importerte {count} akkordgrep.',
  },
  'Imported {count} songs.': { one: 'Importerte 1 sang.', other: 'Importerte {count} sanger.' },
  'Include {count} deleted songs': {
    one: 'Inkluder 1 slettet sang',
    other: 'Inkluder {count} slettede sanger',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inkluder 1 slettet sang fra sikkerhetskopien',
    other: 'Inkluder {count} slettede sanger fra sikkerhetskopien',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumentet er brukt på 1 sang.',
    other: 'Instrumentet er brukt på {count} sanger.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Oppsett «{name}» brukt på 1 sang',
    other: 'Oppsett «{name}» brukt på {count} sanger',
  },
} satisfies Translations
