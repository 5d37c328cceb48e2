import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} akkoord', other: '{count} akkoorden' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplicaat verwijderd.',
    other: '{count} duplicaten verwijderd.',
  },
  '{count} files': { one: '1 bestand', other: '{count} bestanden' },
  '{count} files could not be imported': {
    one: '1 bestand kon niet worden geïmporteerd',
    other: '{count} bestanden konden niet worden geïmporteerd',
  },
  '{count} files skipped ({reason})': {
    one: '{count} bestand overgeslagen ({reason})',
    other: '{count} bestanden overgeslagen ({reason})',
  },
  '{count} fingerings': { one: '{count} greep', other: '{count} grepen' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 lettertype dat dit nummer gebruikt is nog niet gedownload.',
    other: '{count} lettertypen die dit nummer gebruikt zijn nog niet gedownload.',
  },
  '{count} songs rated': { one: '1 nummer beoordeeld', other: '{count} nummers beoordeeld' },
  '{count} songs|incoming shares': { one: '1 nummer', other: '{count} nummers' },
  '{count} songs|layout': { one: '1 nummer', other: '{count} nummers' },
  '{failed} files failed.': { one: '1 bestand mislukt.', other: '{failed} bestanden mislukt.' },
  'Import {count} files': { one: '1 bestand importeren', other: '{count} bestanden importeren' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 akkoordgreep succesvol geïmporteerd.',
    other: '{count} akkoordgrepen succesvol geïmporteerd.',
  },
  'Imported {count} songs.': { one: '1 nummer geïmporteerd.', other: '{count} nummers geïmporteerd.' },
  'Include {count} deleted songs': {
    one: '1 verwijderd nummer opnemen',
    other: '{count} verwijderde nummers opnemen',
  },
  'Include {count} deleted songs from the backup': {
    one: '1 verwijderd nummer uit de back-up opnemen',
    other: '{count} verwijderde nummers uit de back-up opnemen',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument toegepast op 1 nummer.',
    other: 'Instrument toegepast op {count} nummers.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Lay-out “{name}” toegepast op 1 nummer',
    other: 'Lay-out “{name}” toegepast op {count} nummers',
  },
} satisfies Translations
