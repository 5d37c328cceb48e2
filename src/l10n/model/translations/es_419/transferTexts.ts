/*
 * Supplies the Latin-American Spanish wording for adding to the library, choosing a folder and
 * exporting songs as ChordPro. Each entry is looked up by its English text, and the type-only
 * import leaves nothing to load at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * The wording follows the terms chosen for this locale: a backup is "respaldo", and the user is
 * addressed as "tú", hence "haz". Names such as .zip and ChordPro stay as they are, since they
 * name formats and not words to translate.
 */
export default {
  'Add to library': 'Agregar a la biblioteca',
  'Folder on this computer': 'Carpeta de esta computadora',
  'Writes every song in your library into one .zip of ChordPro files. Sheet songs backed by a PDF or image are skipped — use a backup for those.':
    'Escribe todas tus canciones en un solo .zip de archivos ChordPro. Las partituras en PDF o imagen se omiten: para ellas, haz un respaldo.',
} satisfies Translations
