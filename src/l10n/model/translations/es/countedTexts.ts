import type { Translations } from '../../messages.ts'

export default {
  '{count} chords': { one: '{count} acorde', other: '{count} acordes' },
  '{count} duplicates deleted.|maintenance': {
    one: '1 duplicado eliminado.',
    other: '{count} duplicados eliminados.',
  },
  '{count} files': { one: '1 archivo', other: '{count} archivos' },
  '{count} files could not be imported': {
    one: 'No se pudo importar 1 archivo',
    other: 'No se pudieron importar {count} archivos',
  },
  '{count} files skipped ({reason})': {
    one: '{count} archivo omitido ({reason})',
    other: '{count} archivos omitidos ({reason})',
  },
  '{count} fingerings': { one: '{count} digitación', other: '{count} digitaciones' },
  "{count} fonts this song uses aren't downloaded yet.": {
    one: '1 fuente que usa esta canción aún no está descargada.',
    other: '{count} fuentes que usa esta canción aún no están descargadas.',
  },
  '{count} songs rated': { one: '1 canción valorada', other: '{count} canciones valoradas' },
  '{count} songs|incoming shares': { one: '1 canción', other: '{count} canciones' },
  '{count} songs|layout': { one: '1 canción', other: '{count} canciones' },
  '{failed} files failed.': { one: '1 archivo falló.', other: '{failed} archivos fallaron.' },
  'Import {count} files': { one: 'Importar 1 archivo', other: 'Importar {count} archivos' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Se importó 1 digitación de acorde correctamente.',
    other: 'Se importaron {count} digitaciones de acordes correctamente.',
  },
  'Imported {count} songs.': { one: 'Se importó 1 canción.', other: 'Se importaron {count} canciones.' },
  'Include {count} deleted songs': {
    one: 'Incluir 1 canción eliminada',
    other: 'Incluir {count} canciones eliminadas',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Incluir 1 canción eliminada de la copia de seguridad',
    other: 'Incluir {count} canciones eliminadas de la copia de seguridad',
  },
  'Instrument applied to {count} songs.|backup': {
    one: 'Instrumento aplicado a 1 canción.',
    other: 'Instrumento aplicado a {count} canciones.',
  },
  'Layout “{name}” applied to {count} songs': {
    one: 'Diseño «{name}» aplicado a 1 canción',
    other: 'Diseño «{name}» aplicado a {count} canciones',
  },
} satisfies Translations
