import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} ackord', other: '{count} ackord' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 dubblett borttagen.',
    other: '{count} dubbletter borttagna.',
  },
  '{count} files': { one: '1 fil', other: '{count} filer' },
  '{count} files could not be imported': {
    one: '1 fil kunde inte importeras',
    other: '{count} filer kunde inte importeras',
  },
  '{count} files skipped ({reason})': {
    one: '{count} fil hoppades över ({reason})',
    other: '{count} filer hoppades över ({reason})',
  },
  '{count} fingerings': { one: '{count} grepp', other: '{count} grepp' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 teckensnitt som den här låten använder är inte nedladdat ännu.',
    other: '{count} teckensnitt som den här låten använder är inte nedladdade ännu.',
  },
  '{count} songs rated': { one: '1 låt betygsatt', other: '{count} låtar betygsatta' },
  '{count} songs|incoming shares': { one: '1 låt', other: '{count} låtar' },
  '{count} songs|layout': { one: '1 låt', other: '{count} låtar' },
  '{failed} files failed.': { one: '1 fil misslyckades.', other: '{failed} filer misslyckades.' },
  'Import {count} files': { one: 'Importera 1 fil', other: 'Importera {count} filer' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Importerade 1 ackordfingersättning.',
    other: 'Importerade {count} ackordfingersättningar.',
  },
  'Imported {count} songs.': { one: 'Importerade 1 låt.', other: 'Importerade {count} låtar.' },
  'Include {count} deleted songs': {
    one: 'Inkludera 1 raderad låt',
    other: 'Inkludera {count} raderade låtar',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Inkludera 1 raderad låt från säkerhetskopian',
    other: 'Inkludera {count} raderade låtar från säkerhetskopian',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumentet tillämpat på 1 låt.',
    other: 'Instrumentet tillämpat på {count} låtar.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layouten “{name}” tillämpad på 1 låt',
    other: 'Layouten “{name}” tillämpad på {count} låtar',
  },
} satisfies Translations
