import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} accordo', other: '{count} accordi' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplicato eliminato.',
    other: '{count} duplicati eliminati.',
  },
  '{count} files': { one: '1 file', other: '{count} file' },
  '{count} files could not be imported': {
    one: '1 file non ha potuto essere importato',
    other: '{count} file non hanno potuto essere importati',
  },
  '{count} files skipped ({reason})': {
    one: '{count} file ignorato ({reason})',
    other: '{count} file ignorati ({reason})',
  },
  '{count} fingerings': { one: '{count} diteggiatura', other: '{count} diteggiature' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 font usato in questo brano non è ancora scaricato.',
    other: '{count} font usati in questo brano non sono ancora scaricati.',
  },
  '{count} songs rated': { one: '1 brano valutato', other: '{count} brani valutati' },
  '{count} songs|incoming shares': { one: '1 brano', other: '{count} brani' },
  '{count} songs|layout': { one: '1 brano', other: '{count} brani' },
  '{failed} files failed.': { one: '1 file non riuscito.', other: '{failed} file non riusciti.' },
  'Import {count} files': { one: 'Importa 1 file', other: 'Importa {count} file' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 diteggiatura di accordo importata con successo.',
    other: '{count} diteggiature di accordi importate con successo.',
  },
  'Imported {count} songs.': { one: '1 brano importato.', other: '{count} brani importati.' },
  'Include {count} deleted songs': {
    one: 'Includi 1 brano eliminato',
    other: 'Includi {count} brani eliminati',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Includi 1 brano eliminato dal backup',
    other: 'Includi {count} brani eliminati dal backup',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Strumento applicato a 1 brano.',
    other: 'Strumento applicato a {count} brani.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layout “{name}” applicato a 1 brano',
    other: 'Layout “{name}” applicato a {count} brani',
  },
} satisfies Translations
