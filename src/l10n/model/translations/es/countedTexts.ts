/*
 * Supplies the Spanish wording for messages whose text changes with a value, nearly always a
 * count. The default export is one constant object that maps an English message, placeholders
 * included, to a small set of Spanish forms such as one and other. It holds data only: choosing a
 * form and filling in the placeholders is left to whatever reads the table. The imported type is
 * used purely for checking, so the import vanishes at compile time and adds no runtime dependency.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys are lookup strings, so changing even their punctuation or a suffix like "|layout" makes a
 * different entry; the suffix keeps "{count} songs|layout" apart from "{count} songs|incoming
 * shares". Every entry has an other form; the workflow status entry selects by red, yellow or
 * green instead of one. Placeholders keep the key's spelling but may move or drop out: for
 * "{count} files", one reads "1 archivo", while other with 3 reads "3 archivos". A form with a
 * literal 1 is right only for exactly 1. Agreement goes beyond the noun, as in "Restáurala" and
 * "Restáuralas". satisfies checks the shape while keeping the literal keys in the inferred type.
 */
export default {
  'Added {count} songs from {sender}.': {
    one: '{count} canción de {sender} añadida.',
    other: '{count} canciones de {sender} añadidas.',
  },
  'Added {count} songs to {title}': {
    one: '{count} canción añadida a {title}',
    other: '{count} canciones añadidas a {title}',
  },
  'Added setlist "{setlistName}" with {count} songs from {sender}.': {
    one: 'Setlist «{setlistName}» con {count} canción de {sender} añadido.',
    other: 'Setlist «{setlistName}» con {count} canciones de {sender} añadido.',
  },
  'At least {count} stars': { one: 'Al menos {count} estrella', other: 'Al menos {count} estrellas' },
  "{count} band songs haven't synced to this device and won't be printed — sync, or ask a bandmate to open the app.":
    {
      one: '{count} canción de la banda aún no ha llegado a este dispositivo y no se imprimirá. Sincroniza o pide a otro miembro que abra la aplicación.',
      other:
        '{count} canciones de la banda aún no han llegado a este dispositivo y no se imprimirán. Sincroniza o pide a otro miembro que abra la aplicación.',
    },
  '{count} beats': { one: '{count} tiempo', other: '{count} tiempos' },
  '{count} changes are waiting to be synced. They stay on this device only until you sync.': {
    one: '{count} cambio espera a sincronizarse. Hasta entonces está solo en este dispositivo.',
    other: '{count} cambios esperan a sincronizarse. Hasta entonces están solo en este dispositivo.',
  },
  '{count} changes could not be uploaded.': {
    one: '{count} cambio no se pudo subir.',
    other: '{count} cambios no se pudieron subir.',
  },
  '{count} more came from a backup made on {backupDate}.': {
    one: '{count} más procede de una copia de seguridad del {backupDate}.',
    other: '{count} más proceden de una copia de seguridad del {backupDate}.',
  },
  '{count} of {total} songs were saved.': {
    one: 'Se ha salvado {count} de {total} canciones.',
    other: 'Se han salvado {count} de {total} canciones.',
  },
  '{count} songs were saved.': {
    one: 'Se ha salvado {count} canción.',
    other: 'Se han salvado {count} canciones.',
  },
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
  '{count} files differ between your devices': {
    one: '{count} archivo es distinto en tus dispositivos',
    other: '{count} archivos son distintos en tus dispositivos',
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
  '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.':
    {
      one: '{count} elemento es ahora de tu cuenta, pero este dispositivo solo recibe: no se subió nada. Cambia el sentido en los ajustes de sincronización.',
      other:
        '{count} elementos son ahora de tu cuenta, pero este dispositivo solo recibe: no se subió nada. Cambia el sentido en los ajustes de sincronización.',
    },
  "{count} items on this device aren't on the server.": {
    one: '{count} elemento de este dispositivo no está en el servidor.',
    other: '{count} elementos de este dispositivo no están en el servidor.',
  },
  '{count} items on this device belong to a different account than the one you just signed in to. What should happen with them?':
    {
      one: '{count} elemento de este dispositivo es de otra cuenta, no de la que acabas de abrir. ¿Qué hacemos con él?',
      other:
        '{count} elementos de este dispositivo son de otra cuenta, no de la que acabas de abrir. ¿Qué hacemos con ellos?',
    },
  '{count} items on this device came back from a device backup and were never synced. Upload them to the account you just signed in to?':
    {
      one: '{count} elemento volvió con una copia del dispositivo y nunca se sincronizó. ¿Subirlo a la cuenta que acabas de abrir?',
      other:
        '{count} elementos volvieron con una copia del dispositivo y nunca se sincronizaron. ¿Subirlos a la cuenta que acabas de abrir?',
    },
  '{count} items re-queued for the next sync.': {
    one: '{count} elemento vuelve a salir en la próxima sincronización.',
    other: '{count} elementos vuelven a salir en la próxima sincronización.',
  },
  '{count} library items cannot be opened on this device': {
    one: '{count} elemento de la biblioteca no se puede abrir en este dispositivo',
    other: '{count} elementos de la biblioteca no se pueden abrir en este dispositivo',
  },
  '{count} deleted songs are back: another device had changed them.': {
    one: '{count} canción eliminada ha vuelto: otro dispositivo la había cambiado.',
    other: '{count} canciones eliminadas han vuelto: otro dispositivo las había cambiado.',
  },
  '{count} of 5 stars': { one: '{count} estrella de 5', other: '{count} estrellas de 5' },
  '{count} sheets are not on this device and stayed behind.': {
    one: '{count} partitura no está en este dispositivo y no se envió.',
    other: '{count} partituras no están en este dispositivo y no se enviaron.',
  },
  '{count} songs archived': { one: '{count} canción archivada', other: '{count} canciones archivadas' },
  "{count} songs are in the trash and won't be printed — restore them to include them.": {
    one: '{count} canción está en la papelera y no se imprimirá. Restáurala para incluirla.',
    other: '{count} canciones están en la papelera y no se imprimirán. Restáuralas para incluirlas.',
  },
  '{count} songs deleted': { one: '{count} canción eliminada', other: '{count} canciones eliminadas' },
  '{count} songs have unsaved changes. What would you like to do?': {
    one: '{count} canción tiene cambios sin guardar. ¿Qué quieres hacer?',
    other: '{count} canciones tienen cambios sin guardar. ¿Qué quieres hacer?',
  },
  '{count} songs cannot be played here and were passed over.': {
    one: '{count} canción no se puede tocar aquí y se ha saltado.',
    other: '{count} canciones no se pueden tocar aquí y se han saltado.',
  },
  '{count} songs rated': { one: '1 canción valorada', other: '{count} canciones valoradas' },
  '{count} songs restored': { one: '{count} canción restaurada', other: '{count} canciones restauradas' },
  '{count} songs unarchived': {
    one: '{count} canción fuera del archivo',
    other: '{count} canciones fuera del archivo',
  },
  '{count} songs were changed elsewhere in the meantime. Those versions stay; yours are kept as new songs marked as conflict copies.':
    {
      one: '{count} canción cambió en otro sitio mientras tanto. Se queda esa versión; la tuya se guarda como canción nueva, marcada como copia en conflicto.',
      other:
        '{count} canciones cambiaron en otro sitio mientras tanto. Se quedan esas versiones; las tuyas se guardan como canciones nuevas, marcadas como copias en conflicto.',
    },
  '{count} songs will be affected': { one: 'Afecta a {count} canción', other: 'Afecta a {count} canciones' },
  'Status of {count} songs changed': {
    one: 'Estado de {count} canción cambiado',
    other: 'Estado de {count} canciones cambiado',
  },
  '“{name}” added to {count} songs': {
    one: '«{name}» añadida a {count} canción',
    other: '«{name}» añadida a {count} canciones',
  },
  '“{name}” removed from {count} songs': {
    one: '«{name}» quitada de {count} canción',
    other: '«{name}» quitada de {count} canciones',
  },
  '{count} songs|incoming shares': { one: '1 canción', other: '{count} canciones' },
  '{count} songs|layout': { one: '1 canción', other: '{count} canciones' },
  "{count} temporary changes were reset to the server's state.": {
    one: '{count} cambio temporal ha vuelto al estado del servidor.',
    other: '{count} cambios temporales han vuelto al estado del servidor.',
  },
  'Delete {count} items on this device? This cannot be undone.': {
    one: '¿Eliminar {count} elemento de este dispositivo? No se puede deshacer.',
    other: '¿Eliminar {count} elementos de este dispositivo? No se puede deshacer.',
  },
  'Deleted {count} items on this device.': {
    one: '{count} elemento eliminado de este dispositivo.',
    other: '{count} elementos eliminados de este dispositivo.',
  },
  '{deviceName} is on this Wi-Fi with {count} files for this device — copy them over?': {
    one: 'El dispositivo {deviceName} está en esta red Wi-Fi con {count} archivo para este. ¿Copiarlo?',
    other: 'El dispositivo {deviceName} está en esta red Wi-Fi con {count} archivos para este. ¿Copiarlos?',
  },
  '{failed} files failed.': { one: '1 archivo falló.', other: '{failed} archivos fallaron.' },
  'Import {count} files': { one: 'Importar 1 archivo', other: 'Importar {count} archivos' },
  'Imported {count} chord fingerings successfully.': {
    one: 'Se importó 1 digitación de acorde correctamente.',
    other: 'Se importaron {count} digitaciones de acordes correctamente.',
  },
  'Imported {count} songs.': { one: 'Se importó 1 canción.', other: 'Se importaron {count} canciones.' },
  'Imported setlist "{name}" with {count} songs.': {
    one: 'Setlist «{name}» importado con {count} canción.',
    other: 'Setlist «{name}» importado con {count} canciones.',
  },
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
  "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.":
    {
      one: 'Hace tiempo que no sincronizas: {count} cambio sigue solo en este dispositivo. Sincroniza para ponerlo a salvo.',
      other:
        'Hace tiempo que no sincronizas: {count} cambios siguen solo en este dispositivo. Sincroniza para ponerlos a salvo.',
    },
  'Layout “{name}” applied to {count} songs': {
    one: 'Diseño «{name}» aplicado a 1 canción',
    other: 'Diseño «{name}» aplicado a {count} canciones',
  },
  'Please wait {count} more seconds before asking for another email.': {
    one: 'Espera {count} segundo más antes de pedir otro correo.',
    other: 'Espera {count} segundos más antes de pedir otro correo.',
  },
  'Report sent — {count} attachments could not be uploaded.': {
    one: 'Informe enviado, pero {count} adjunto no se pudo subir.',
    other: 'Informe enviado, pero {count} adjuntos no se pudieron subir.',
  },
  '{seconds} seconds': { one: '{seconds} segundo', other: '{seconds} segundos' },
  'Sent to {count} musicians.': { one: 'Enviado a {count} persona.', other: 'Enviado a {count} personas.' },
  'Synced audio: {count} files ({size})': {
    zero: 'Audios recibidos: ninguno ({size})',
    one: 'Audios recibidos: {count} archivo ({size})',
    other: 'Audios recibidos: {count} archivos ({size})',
  },
  'These {count} items exist on this device but not on the server. What should happen with them?': {
    one: '{count} elemento está en este dispositivo, pero no en el servidor. ¿Qué hacemos con él?',
    other: '{count} elementos están en este dispositivo, pero no en el servidor. ¿Qué hacemos con ellos?',
  },
  'Tag {count} songs': { one: 'Etiquetar {count} canción', other: 'Etiquetar {count} canciones' },
  'Uploaded {count} items to the server.': {
    one: '{count} elemento subido al servidor.',
    other: '{count} elementos subidos al servidor.',
  },
  '{upToDate} of {total} devices up to date': {
    one: '{upToDate} de {total} dispositivos al día',
    other: '{upToDate} de {total} dispositivos al día',
  },
  'Wi-Fi sync could not save {count} files on this device. Check that there is enough free space and that Versaloom is allowed to write to its documents folder.':
    {
      one: 'No se pudo guardar {count} archivo recibido por Wi-Fi. Mira si queda espacio y si Versaloom puede escribir en su carpeta.',
      other:
        'No se pudieron guardar {count} archivos recibidos por Wi-Fi. Mira si queda espacio y si Versaloom puede escribir en su carpeta.',
    },
  'Wi-Fi sync lost the connection to the other device while copying {count} files. Keep both devices on the same Wi-Fi with Versaloom open on the other one, then try again.':
    {
      one: 'Se perdió la conexión con el otro dispositivo al copiar {count} archivo. Deja los dos en la misma red Wi-Fi con Versaloom abierto en el otro e inténtalo de nuevo.',
      other:
        'Se perdió la conexión con el otro dispositivo al copiar {count} archivos. Deja los dos en la misma red Wi-Fi con Versaloom abierto en el otro e inténtalo de nuevo.',
    },
  'Workflow status: {status}': {
    red: 'Estado: rojo',
    yellow: 'Estado: amarillo',
    green: 'Estado: verde',
    other: 'Estado: ninguno',
  },
  'All your devices get the library of this one, with {count} songs.': {
    one: 'Todos tus dispositivos reciben la biblioteca de este, con {count} canción.',
    other: 'Todos tus dispositivos reciben la biblioteca de este, con {count} canciones.',
  },
  'and {count} more': { one: 'y {count} más', other: 'y {count} más' },
  '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.':
    {
      one: '{count} cambio está solo en este dispositivo. La próxima sincronización lo deshace; las canciones nuevas y los textos cambiados se quedan aquí.',
      other:
        '{count} cambios están solo en este dispositivo. La próxima sincronización los deshace; las canciones nuevas y los textos cambiados se quedan aquí.',
    },
  '{count} songs are as on your other devices again. Your versions are kept as new songs.': {
    one: '{count} canción está otra vez como en tus otros dispositivos. Tu versión se guarda como canción nueva.',
    other:
      '{count} canciones están otra vez como en tus otros dispositivos. Tus versiones se guardan como canciones nuevas.',
  },
  '{count} changes that this device has not sent yet are taken back.': {
    one: 'Se deshace {count} cambio que este dispositivo aún no ha enviado.',
    other: 'Se deshacen {count} cambios que este dispositivo aún no ha enviado.',
  },
  '{count} changes were made here while this device only received.': {
    one: 'Aquí se hizo {count} cambio mientras este dispositivo solo recibía.',
    other: 'Aquí se hicieron {count} cambios mientras este dispositivo solo recibía.',
  },
  '{count} songs are missing here and will be gone from your other devices too:': {
    one: '{count} canción falta aquí y desaparecerá también de tus otros dispositivos:',
    other: '{count} canciones faltan aquí y desaparecerán también de tus otros dispositivos:',
  },
  '{count} songs are only on this device and will be gone from it:': {
    one: '{count} canción está solo en este dispositivo y desaparecerá de él:',
    other: '{count} canciones están solo en este dispositivo y desaparecerán de él:',
  },
  '{count} without a name': { one: '{count} sin nombre', other: '{count} sin nombre' },
  '{count} files were skipped: {reasons}': {
    one: 'Se omitió {count} archivo: {reasons}',
    other: 'Se omitieron {count} archivos: {reasons}',
  },
} satisfies Translations
