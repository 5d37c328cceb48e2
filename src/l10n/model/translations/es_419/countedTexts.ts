/*
 * Holds Spanish messages whose wording depends on a number, so each value is a pair of forms,
 * «one» and «other», instead of a single string.
 */
import type { Translations } from '../../messages.ts'

/**
 * Only words that agree with the count change. In the setlist message «canción» becomes
 * «canciones», while «agregado» stays singular because it describes the setlist. The last entry
 * writes 1 directly in its «one» form, so that form suits a count of exactly one.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{count} canción de {sender} agregada.',
    other: '{count} canciones de {sender} agregadas.',
  },
  'Added {count} songs to {title}': {
    one: '{count} canción agregada a {title}',
    other: '{count} canciones agregadas a {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setlist «{setlistName}» con {count} canción de {sender} agregado.',
    other: 'Setlist «{setlistName}» con {count} canciones de {sender} agregado.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '{count} más procede de un respaldo del {backupDate}.',
    other: '{count} más proceden de un respaldo del {backupDate}.',
  },
  '“{name}” added to {count} songs': {
    one: '«{name}» agregada a {count} canción',
    other: '«{name}» agregada a {count} canciones',
  },
  'Include {count} deleted songs from the backup': {
    one: 'Incluir 1 canción eliminada del respaldo',
    other: 'Incluir {count} canciones eliminadas del respaldo',
  },
} satisfies Translations
