/*
 * Translates setlist messages; the suffix after | separates two uses of one English text and stays
 * out of the value.
 */
import type { Translations } from '../../messages.ts'

export default {
  'Added “{title}” once more': '«{title}» agregada una vez más',
  'Add more songs from your library to this setlist': 'Agrega a este setlist canciones de tu biblioteca',
  'Add to setlist|action': 'Agregar a un setlist',
  'Add to setlist|title': 'Agregar a un setlist',
} satisfies Translations
