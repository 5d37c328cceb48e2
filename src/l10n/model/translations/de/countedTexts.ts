import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} Akkord', other: '{count} Akkorde' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 Duplikat gelöscht.',
    other: '{count} Duplikate gelöscht.',
  },
  '{count} files': { one: '1 Datei', other: '{count} Dateien' },
  '{count} files could not be imported': {
    one: '1 Datei konnte nicht importiert werden',
    other: '{count} Dateien konnten nicht importiert werden',
  },
  '{count} files skipped ({reason})': {
    one: '{count} Datei übersprungen ({reason})',
    other: '{count} Dateien übersprungen ({reason})',
  },
  '{count} fingerings': { one: '{count} Griffbild', other: '{count} Griffbilder' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 in diesem Song verwendete Schrift ist noch nicht geladen.',
    other: '{count} in diesem Song verwendete Schriften sind noch nicht geladen.',
  },
  '{count} songs rated': { one: '1 Song bewertet', other: '{count} Songs bewertet' },
  '{count} songs|incoming shares': { one: '1 Song', other: '{count} Songs' },
  '{count} songs|layout': { one: '1 Song', other: '{count} Songs' },
  '{failed} files failed.': { one: '1 Datei fehlgeschlagen.', other: '{failed} Dateien fehlgeschlagen.' },
  'Import {count} files': { one: '1 Datei importieren', other: '{count} Dateien importieren' },
  'Imported {count} chord fingerings successfully.': {
    one: '1 Akkordgriff erfolgreich importiert.',
    other: '{count} Akkordgriffe erfolgreich importiert.',
  },
  'Imported {count} songs.': { one: '1 Song importiert.', other: '{count} Songs importiert.' },
  'Include {count} deleted songs': {
    one: '1 gelöschten Song einschließen',
    other: '{count} gelöschte Songs einschließen',
  },
  'Include {count} deleted songs from the backup': {
    one: '1 gelöschten Song aus der Sicherung einschließen',
    other: '{count} gelöschte Songs aus der Sicherung einschließen',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrument auf 1 Song angewendet.',
    other: 'Instrument auf {count} Songs angewendet.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Layout „{name}“ auf 1 Song angewendet',
    other: 'Layout „{name}“ auf {count} Songs angewendet',
  },
} satisfies Translations
