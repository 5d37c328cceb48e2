/*
 * Holds the Spanish texts for saving and restoring backups, repairing a damaged or diverged
 * library, resetting it and managing the list of synced devices, plus a few labels for the sidebar
 * and layouts. Like the account texts it is one constant object from English source text to
 * Spanish, with nothing to call and no state to share. Values known only at run time, such as
 * {size}, {lastSeen} or {backupDate}, stay as named gaps in both languages. The type import
 * disappears on compiling and exists for the check at the end of the object.
 */
import type { Translations } from '../../messages.ts'

export default {
  'Before a repair': 'Antes de una reparación',
  'So is one before the library of another device takes the place of this one.':
    'También antes de que la biblioteca de otro dispositivo sustituya a esta.',
  'Removed by a repair': 'Retirado por una reparación',
  'A backup or restore is running already. Please wait until it is done.':
    'Ya hay una copia o una restauración en marcha. Espera a que termine.',
  'BEFORE A RESTORE': 'ANTES DE RESTAURAR',
  'Copying audio files…': 'Copiando los audios…',
  'Everything else is restored. The sheets or recordings of these are missing. An older backup may still have them:':
    'Todo lo demás se ha restaurado. Faltan las partituras o los audios de estas canciones. Puede que una copia más antigua aún los tenga:',
  'Go back': 'Volver',
  'Go back to the library from before the restore?': '¿Volver a la biblioteca de antes de la restauración?',
  'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.':
    'Ocupa su antiguo lugar, con sus partituras. A cambio se guarda la de ahora, para que puedas volver.',
  'To make room, the library from before the restore of {date} is deleted.':
    'Para hacer sitio se elimina la biblioteca de antes de la restauración del {date}.',
  'Parts of the backup were damaged': 'Parte de la copia de seguridad estaba dañada',
  'The library from before the restore is back.': 'Ha vuelto la biblioteca de antes de la restauración.',
  'The restore could not be finished. Your library is as it was.':
    'La restauración no se pudo terminar. Tu biblioteca sigue como estaba.',
  'This backup is damaged. {saved} of its songs could be read.':
    'Esta copia de seguridad está dañada. Se pudieron leer {saved} de sus canciones.',
  'This device will use the backup as its library. You can go back to the present one afterwards.':
    'Este dispositivo tomará la copia como biblioteca. Después podrás volver a la actual.',
  'What a restore has replaced is kept here, with its sheets. You can go back to it.':
    'Lo que una restauración ha sustituido se guarda aquí, con sus partituras. Puedes volver a ello.',
  'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.':
    'Tu biblioteca se sustituirá por su copia del {date}. Después podrás volver a la actual.',
  'This file is damaged or incomplete, so nothing was changed. Copy it from its source once more, or take an older one.':
    'Este archivo está dañado o incompleto, así que no se cambió nada. Cópialo otra vez desde su origen o usa uno más antiguo.',
  'A backup is created automatically each time you update to a new version.':
    'Cada vez que pasas a una versión nueva se crea una copia de seguridad.',
  "A newer version of Versaloom has written data that this version doesn't know yet. Please update this app.":
    'Una versión más nueva de Versaloom ha escrito datos que esta aún no conoce. Actualiza la aplicación.',
  'All archived songs have been deleted.': 'Se han eliminado todas las canciones archivadas.',
  'All your devices are up to date.': 'Todos tus dispositivos están al día.',
  'Also restore app preferences': 'Restaurar también las preferencias',
  "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.":
    'Aplica los ajustes de aspecto y comportamiento de esta copia (notación de acordes, colores, diseño…). Desmarca para conservar los de este dispositivo.',
  'Audio linked to your songs is stored outside the database, so it only travels with a backup if you include it here. Leaving it in makes the backup file much larger; uncheck it if you only need your songs, and the audio will stay on this device.':
    'Los audios de tus canciones se guardan fuera de la biblioteca y solo viajan con la copia de seguridad si los incluyes aquí. El archivo será mucho mayor. Desmarca si solo te importan las canciones: los audios se quedan en este dispositivo.',
  'AUTOMATIC BACKUPS': 'COPIAS AUTOMÁTICAS',
  Backup: 'Guardar copia',
  'Backup / restore': 'Copia de seguridad / restauración',
  'Backup contains': 'La copia contiene',
  'Backup exported.': 'Copia de seguridad guardada.',
  'Copy DB path': 'Copiar la ruta del archivo',
  'Create backup': 'Crear copia de seguridad',
  'Create backup?': '¿Crear una copia de seguridad?',
  'Creating backup': 'Creando la copia de seguridad',
  'Database restored to v{version}.': 'Biblioteca restaurada a la v{version}.',
  'Default layout reset to factory settings.': 'El diseño predeterminado ha vuelto a los ajustes de fábrica.',
  'Deleted songs (tombstones)': 'Canciones eliminadas (rastros)',
  'Deletes ALL local data. Cannot be undone.':
    'Elimina TODO lo que hay en este dispositivo. No se puede deshacer.',
  'Library repaired': 'Biblioteca reparada',
  'The damaged file is kept here:': 'El archivo dañado se guarda aquí:',
  'The file of your library ({size})': 'El archivo de tu biblioteca ({size})',
  'The file of your library was damaged. What could be read is now in a new one.':
    'El archivo de tu biblioteca estaba dañado. Lo que se pudo leer está ahora en uno nuevo.',
  '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.':
    '«{deviceName}» desaparecerá de tu lista. Si sigue instalado y con la sesión iniciada, volverá la próxima vez que se sincronice.',
  Devices: 'Dispositivos',
  'Display settings have been reset to default for all songs.':
    'El aspecto de todas las canciones ha vuelto a los ajustes predeterminados.',
  'Drag to resize the sidebar': 'Arrastra para cambiar el ancho de la barra lateral',
  'Duplicate|general': 'Duplicar',
  Favorites: 'Favoritos',
  'Hide sidebar': 'Ocultar la barra lateral',
  ID: 'ID',
  'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.':
    'Si la copia guarda el rastro de canciones ya eliminadas en el dispositivo de origen, la restauración también lo trae. Desmarca para descartarlo.',
  'Include audio files ({size})': 'Incluir archivos de audio ({size})',
  'Last seen {lastSeen} — will catch up when next online':
    'Visto {lastSeen}; se pondrá al día cuando se conecte',
  'Layout applied to all songs.': 'Diseño aplicado a todas las canciones.',
  'Leave the live session first, then try again.':
    'Sal primero de la sesión en directo e inténtalo de nuevo.',
  'Library contents': 'Contenido de la biblioteca',
  'Library restored from backup': 'Biblioteca restaurada desde una copia de seguridad',
  'Library was reset': 'Biblioteca reiniciada',
  'Load your library back from a backup file. You can also choose to bring back the app settings it contains.':
    'Recupera tu biblioteca desde un archivo de copia de seguridad. También puedes recuperar los ajustes que contiene.',
  'Local database has been wiped.': 'La biblioteca local se ha borrado.',
  'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.':
    'Se ha restaurado la biblioteca de este dispositivo. La nube no se ha tocado: usa «Reparar la biblioteca en todos los dispositivos» (Mantenimiento) si quieres que el servidor la tome.',
  'Make this device the source of truth. Your other devices will replace their local library with this one on their next sync.':
    'Este dispositivo manda: en su próxima sincronización, los demás sustituirán su biblioteca por esta.',
  'Not a valid Versaloom backup. Choose the .vlbk file you saved from Backup on another device.':
    'No es una copia de seguridad de Versaloom. Elige el archivo .vlbk que guardaste en otro dispositivo.',
  'Not now|library repair': 'Ahora no',
  'Remove this device?': '¿Quitar este dispositivo?',
  'Remove|device': 'Quitar',
  'Repair…': 'Reparar…',
  'Repair complete': 'Reparación terminada',
  'Repair failed': 'La reparación ha fallado',
  'Repair library across devices': 'Reparar la biblioteca en todos los dispositivos',
  'Repair library across devices?': '¿Reparar la biblioteca en todos los dispositivos?',
  Restore: 'Restaurar',
  'Restore from auto-backup?': '¿Restaurar esta copia automática?',
  'Restore from backup': 'Restaurar una copia de seguridad',
  'Restore the font, size and style to the values from when the popup was opened':
    'Volver a la fuente, el tamaño y el estilo de antes de abrir esta ventana',
  'Restore this backup?': '¿Restaurar esta copia de seguridad?',
  'Restoring backup': 'Restaurando la copia de seguridad',
  'Save your whole library — songs and your app settings — to one portable file you can keep safe or move to another device.':
    'Guarda toda tu biblioteca, canciones y ajustes, en un solo archivo que puedes poner a salvo o llevar a otro dispositivo.',
  'Saving database…': 'Guardando la biblioteca…',
  'Saving safety backup…': 'Guardando copia de seguridad…',
  '“Songs” and “Sheet songs” include your archived songs — the library list shows only active ones.':
    '«Canciones» y «Partituras» cuentan también las archivadas; la lista de la biblioteca solo muestra las activas.',
  'Start repair': 'Empezar la reparación',
  'This device': 'Este dispositivo',
  "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?":
    'Este dispositivo tomará la copia como biblioteca. Solo cambia este: tus canciones y setlists de la nube siguen igual, y tus otros dispositivos conservan la versión de la nube. Para que después la nube y los demás se igualen a esta copia, usa «Reparar la biblioteca en todos los dispositivos» en Mantenimiento. Lo que comparten otros miembros de tus bandas no cambia. ¿Continuar?',
  "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.":
    'La biblioteca de este dispositivo se rehízo a partir de tu dispositivo principal. Aquí se guarda una copia de la anterior.',
  "Update this device's library?": '¿Actualizar la biblioteca de este dispositivo?',
  'Updating your library': 'Actualizando tu biblioteca',
  'Uploading your library to the cloud…': 'Subiendo tu biblioteca a la nube…',
  'Verifying server state…': 'Comprobando el servidor…',
  "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.":
    'Versaloom no pudo abrir tu biblioteca: el archivo estaba dañado y no había ninguna copia de seguridad utilizable, así que hubo que empezar de cero. Si tienes un archivo de copia de seguridad, restáuralo en Preferencias → Mantenimiento.',
  "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.":
    'Versaloom no pudo abrir tu biblioteca: el archivo estaba dañado. Se ha restaurado desde una copia de seguridad del {backupDate}. Puede faltar lo que cambiaste después.',
  'Waiting — last seen {lastSeen}': 'En espera, visto {lastSeen}',
  'Wipe local database': 'Borrar la biblioteca local',
  "Your library contains songs you've deleted. They're kept as tombstones so other signed-in devices know to drop them too. Uncheck to leave them out of this backup file.":
    'Tu biblioteca contiene canciones que has eliminado. Se guarda su rastro para que tus otros dispositivos también las eliminen. Desmarca para dejarlas fuera de esta copia de seguridad.',
} satisfies Translations
