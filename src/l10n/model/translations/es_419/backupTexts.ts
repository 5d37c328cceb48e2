/*
 * Gives the Spanish wording for creating and restoring library backups and for recovering from a
 * damaged database, from short labels to long notices. The English sentence is the key and the
 * Spanish text its value, so source wording leads straight to its translation. Placeholders such
 * as {saved} and {backupDate} stay in the text as written and get their values outside this
 * module.
 */
import type { Translations } from '../../messages.ts'

/**
 * Placeholder names must stay the same in key and value, because the name is what ties a value to
 * its slot. With {saved} at 12, the damage notice reads «Se pudieron leer 12 de sus canciones.»
 * {backupDate} follows «del», so the inserted date has to read well after that word. The reset
 * notice sends the user to Preferencias → Mantenimiento, which must match the Spanish menu labels.
 * A sync message quotes «Respaldo / restauración», so renaming that entry means changing both
 * texts.
 */
export default {
  'Parts of the backup were damaged': 'Parte del respaldo estaba dañada',
  'This backup is damaged. {saved} of its songs could be read.':
    'Este respaldo está dañado. Se pudieron leer {saved} de sus canciones.',
  'A backup is created automatically each time you update to a new version.':
    'Cada vez que pasas a una versión nueva se crea un respaldo.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Los audios de tus canciones se guardan fuera de la biblioteca y solo viajan con el respaldo si los incluyes aquí. El archivo será mucho mayor. Desmarca si solo te importan las canciones: los audios se quedan en este dispositivo.',
  'Backup / restore': 'Respaldo / restauración',
  'Backup exported.': 'Respaldo guardado.',
  'Create backup': 'Crear respaldo',
  'Create backup?': '¿Crear un respaldo?',
  'Creating backup': 'Creando el respaldo',
  'Leave the live session first, then try again.': 'Sal primero de la sesión en vivo e inténtalo de nuevo.',
  'Library restored from backup': 'Biblioteca restaurada desde un respaldo',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Recupera tu biblioteca desde un archivo de respaldo. También puedes recuperar los ajustes que contiene.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'No es un respaldo de Versaloom. Elige el archivo .vlbk que guardaste en otro dispositivo.',
  'Restore from backup': 'Restaurar un respaldo',
  'Restore this backup?': '¿Restaurar este respaldo?',
  'Restoring backup': 'Restaurando el respaldo',
  'Saving safety backup…': 'Guardando respaldo…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom no pudo abrir tu biblioteca: el archivo estaba dañado y no había ningún respaldo utilizable, así que hubo que empezar de cero. Si tienes un archivo de respaldo, restáuralo en Preferencias → Mantenimiento.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom no pudo abrir tu biblioteca: el archivo estaba dañado. Se ha restaurado desde un respaldo del {backupDate}. Puede faltar lo que cambiaste después.',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Tu biblioteca contiene canciones que has eliminado. Se guarda su rastro para que tus otros dispositivos también las eliminen. Desmarca para dejarlas fuera de este respaldo.',
} satisfies Translations
