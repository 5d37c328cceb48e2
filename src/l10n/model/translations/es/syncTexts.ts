/*
 * Supplies the Spanish wording for the sync side of the app: cloud sync state, sync direction,
 * Wi-Fi file copying, safety copies and library repair. It is one plain object with no logic, in
 * which the English text is the key and the Spanish text is the value. Some keys carry a suffix
 * after a vertical bar that sets apart uses of the same English words, and the values leave that
 * suffix out. Names in braces are slots that appear unchanged on both sides. The type import
 * serves only the check at the end of the object and leaves nothing behind at run time.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys must match the English text character for character, including curly quotes, long dashes
 * and the single-character ellipsis, since a changed key is a different entry. "Discard|failed
 * items" and "Discard|temporary changes" both give "Descartar" but stay separate, so one can be
 * reworded alone. Slot names are not translated: "{hours}h ago" becomes "hace {hours} h", where
 * only the surrounding words move. Some messages quote other labels, so rewording "Sincronizar
 * ahora", "Enviar y recibir" or "Solo recibir" means changing the sentences that name them too.
 * The name "synced_audio" stays as it is because the user has to find it on disk.
 */
export default {
  'Always sync': 'Sincronizar siempre',
  'Another of your devices repaired your shared library. This device waits until it has taken that over.':
    'Otro de tus dispositivos reparó tu biblioteca. Este espera hasta haberla tomado.',
  'Ask when files are waiting': 'Preguntar cuando haya archivos',
  'Auto-sync|full': 'Sincronización automática',
  Bidirectional: 'Enviar y recibir',
  'Broadcasting on this network': 'Visible en esta red',
  Check: 'Comparar',
  'Check library against server': 'Comparar la biblioteca con el servidor',
  'Checking…': 'Comparando…',
  'Cloud sync needed': 'Hace falta sincronizar',
  '{copied} of {total} files — {copiedSize} / {totalSize}':
    '{copied} de {total} archivos · {copiedSize} / {totalSize}',
  'Could not reach the other device. Check that both devices are on the same Wi-Fi network and that Versaloom is open on the other one.':
    'No se llega al otro dispositivo. Comprueba que los dos están en la misma red Wi-Fi y que Versaloom está abierto en el otro.',
  'Could not reach the server to discard the changes — the device stays receive only. Try again when online.':
    'No se pudo llegar al servidor para descartar los cambios; el dispositivo sigue solo recibiendo. Inténtalo cuando estés en línea.',
  'Counting synced audio…': 'Contando los audios recibidos…',
  'Custom chords': 'Acordes propios',
  'Data from another account': 'Datos de otra cuenta',
  'Delete on this device': 'Eliminar de este dispositivo',
  'Delete permanently on your sending device — this device mirrors the server and would get the song back. Or switch this device to bidirectional.':
    'Elimínala para siempre en tu dispositivo que envía: este sigue al servidor y la recuperaría. O ponlo en enviar y recibir.',
  'Delete synced audio?': '¿Eliminar los audios recibidos?',
  Details: 'Detalles',
  Device: 'Dispositivo',
  'Discard failed sync?': '¿Descartar lo que no se pudo enviar?',
  'Discard|failed items': 'Descartar',
  'Discard|temporary changes': 'Descartar',
  'Display layouts': 'Diseños de pantalla',
  'Done — {copied} copied, {upToDate} already up to date, {failed} failed':
    'Listo: {copied} copiados, {upToDate} ya al día, {failed} con error',
  'Every 5 min': 'Cada 5 min',
  'Every audio file copied from your desktop will be removed from this device. You can run "Sync now" again to bring them back.':
    'Todos los audios copiados de tus otros dispositivos saldrán de este. Con «Sincronizar ahora» vuelven.',
  'Every hour': 'Cada hora',
  'Everything on this device is on the server.': 'Todo lo que hay en este dispositivo está en el servidor.',
  'From {deviceName}': 'Viene de {deviceName}',
  '{hours}h ago': 'hace {hours} h',
  Idle: 'Inactivo',
  'Items not on the server': 'Falta en el servidor',
  'just now': 'ahora mismo',
  'Keep and send': 'Conservar y enviar',
  'Keep mine': 'Quedarme con el mío',
  'Last sync: {time}': 'Última sincronización: {time}',
  'Library from a device backup': 'Biblioteca de una copia del dispositivo',
  'Manual — ask for sync': 'Manual, preguntando',
  'Manual — never ask': 'Manual, sin preguntar',
  '{minutes}m ago': 'hace {minutes} min',
  'Never ask': 'No preguntar nunca',
  'No devices reported yet.': 'Aún no hay dispositivos.',
  "No network connection — sync will catch up as soon as you're back online.":
    'Sin red: la sincronización sigue en cuanto vuelvas a estar en línea.',
  'No other device answered on this Wi-Fi network. Open Versaloom on the device that has the file, and make sure both devices are on the same network.':
    'Ningún otro dispositivo respondió en esta red Wi-Fi. Abre Versaloom en el que tiene el archivo y comprueba que los dos están en la misma red.',
  'Not now|sync': 'Ahora no',
  'Not synced to this device yet — tap the sync button, or ask a bandmate to open the app.':
    'Aún no está en este dispositivo: toca el botón de sincronizar o pide a otro miembro que abra la aplicación.',
  'Not synced yet': 'Aún sin sincronizar',
  'Nothing to review.': 'No hay nada que revisar.',
  'Once a day': 'Una vez al día',
  'Once a month': 'Una vez al mes',
  'Once a week': 'Una vez a la semana',
  'Other data': 'Otros datos',
  'Preparing…': 'Preparando…',
  'Receive only': 'Solo recibir',
  'Receive only — a mirror of your library': 'Solo recibir: un espejo de tu biblioteca',
  'Receive only is paused: no other device of this account sends changes. Until one does, this device sends and receives.':
    '«Solo recibir» está en pausa: ningún otro dispositivo de esta cuenta envía cambios. Hasta entonces, este envía y recibe.',
  'Remove & sync now': 'Quitar y sincronizar',
  Retry: 'Reintentar',
  'Retry all': 'Reintentar todo',
  'Review differences': 'Ver diferencias',
  'Review|differing files': 'Revisar',
  'Review|library check': 'Revisar',
  'Searching for a paired desktop on this Wi-Fi…': 'Buscando un ordenador tuyo en esta red Wi-Fi…',
  '{seconds}s ago': 'hace {seconds} s',
  'Send only': 'Solo enviar',
  'Setlist entries|kind of data': 'Canciones de setlists',
  'Show a banner when a device on this Wi-Fi has files this device is missing. Turn off to keep Wi-Fi sync manual and never be asked.':
    'Muestra un aviso cuando un dispositivo de esta red Wi-Fi tiene archivos que faltan en este. Desactívalo para hacerlo todo a mano y sin preguntas.',
  'Song tags': 'Etiquetas de canciones',
  'Starting local server…': 'Abriendo el servidor local…',
  'Switch to bidirectional': 'Enviar y recibir',
  Sync: 'Sincronización',
  'Sync automatically': 'Sincronizar automáticamente',
  'Sync direction|full': 'Sentido',
  'Sync is disabled — please update the app.': 'La sincronización está desactivada: actualiza la aplicación.',
  'Sync is set to manual only. The app needs to sync with the cloud. Sync now?':
    'La sincronización es manual. La aplicación necesita la nube. ¿Sincronizar ahora?',
  'Sync is set to manual only. This action needs a sync with the cloud first. Sync now?':
    'La sincronización es manual. Esta acción necesita antes la nube. ¿Sincronizar ahora?',
  'Sync is set to manual only. Unlocking encryption requires a sync with the cloud. Sync now?':
    'La sincronización es manual. Para abrir los datos cifrados hace falta sincronizar. ¿Sincronizar ahora?',
  'Sync is set to manual only. You are back online and have pending changes. Sync now?':
    'La sincronización es manual. Vuelves a estar en línea y hay cambios pendientes. ¿Sincronizar ahora?',
  'Sync is set to manual only. You have local changes ready to upload. Sync now?':
    'La sincronización es manual. Tienes cambios listos para subir. ¿Sincronizar ahora?',
  'Sync now': 'Sincronizar ahora',
  'Sync over Wi-Fi now': 'Sincronizar por Wi-Fi',
  'Sync service is currently unavailable. Please try again later.':
    'La sincronización no está disponible ahora. Inténtalo más tarde.',
  'Sync settings': 'Ajustes de sincronización',
  'Syncing… {done} of {total}': 'Sincronizando… {done} de {total}',
  'Syncing…|general': 'Sincronizando…',
  'Take theirs': 'Tomar el otro',
  "Temporary change — this device is set to receive only and follows the server. The next sync restores the server's state.":
    'Cambio temporal: este dispositivo solo recibe y sigue al servidor. La próxima sincronización recupera lo que hay en el servidor.',
  'Temporary changes on this device': 'Cambios temporales en este dispositivo',
  'The last sync came to a halt. The next one goes on from there.':
    'La última sincronización se quedó a medias. La próxima sigue desde ahí.',
  'The last sync failed. Nothing is lost: the next one goes on from there.':
    'La última sincronización falló. No se ha perdido nada: la próxima sigue desde ahí.',
  'The other device could not be verified as one of yours. Check that the date and time are set correctly on both devices, then try again.':
    'No se pudo comprobar que el otro dispositivo es tuyo. Mira que la fecha y la hora estén bien en los dos e inténtalo de nuevo.',
  'The other device is signed in to a different account. Sign both devices in to the same account and try again.':
    'El otro dispositivo usa otra cuenta. Entra en los dos con la misma e inténtalo de nuevo.',
  'The other device runs a different version of Versaloom. Update both devices to the same version and try again.':
    'El otro dispositivo tiene otra versión de Versaloom. Pon los dos en la misma versión e inténtalo de nuevo.',
  'The server did not take some changes. They are kept and sent again.':
    'El servidor no tomó algunos cambios. Se conservan y se volverán a enviar.',
  'These files differ between your devices. Choose which copy to keep — the other is discarded on this device.':
    'Estos archivos son distintos en tus dispositivos. Elige cuál conservar; el otro desaparece de este dispositivo.',
  'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.':
    'Están cifrados con una clave que este dispositivo no tiene, así que no aparecen aquí, ni en la biblioteca ni en la papelera. No se ha eliminado nada: siguen en el servidor tal como están. Si otro de tus dispositivos aún los muestra, abre allí Versaloom y sincroniza. Un dispositivo que pueda leerlos los sube otra vez, y entonces aparecen también aquí.',
  'This device is set to receive only — it mirrors the server. Switch it to bidirectional to make this change.':
    'Este dispositivo solo recibe y sigue al servidor. Ponlo en enviar y recibir para hacer este cambio.',
  "This device was set to receive only — it downloads your library but won't upload changes, so it can't overwrite your other devices. You can change this in Sync settings.":
    'Este dispositivo está ahora en solo recibir: descarga tu biblioteca, pero no sube cambios, así que no puede pisar lo de los demás. Puedes cambiarlo en los ajustes de sincronización.',
  '"{title}" is back: another device had changed it.':
    '«{title}» ha vuelto: otro dispositivo la había cambiado.',
  'Upload to server': 'Subir al servidor',
  'Versaloom can\'t use its folder for synced audio — a file of that name is in its place. Rename or remove "synced_audio" in the app\'s documents folder, then restart Versaloom.':
    'Versaloom no puede usar su carpeta de audios recibidos: en su lugar hay un archivo con ese nombre. Cambia el nombre de «synced_audio» en la carpeta de la aplicación, o elimínalo, y reinicia Versaloom.',
  "When a device with your library is found on this Wi-Fi, copy new files automatically — don't ask each time.":
    'Cuando un dispositivo con tu biblioteca esté en esta red Wi-Fi, copiar los archivos nuevos sin preguntar.',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Activado, tu ordenador ofrece sus audios a tus otros dispositivos de la misma red Wi-Fi. Los dos deben estar en ella y tener esta opción. Los archivos pasan directamente de uno a otro: nada sale de tu red.',
  'Wi-Fi sync is paused until its synced-audio folder is usable again (see above). Versaloom checks again every couple of minutes.':
    'La sincronización Wi-Fi está en pausa hasta que su carpeta se pueda usar (ver arriba). Versaloom lo comprueba cada dos minutos.',
  "Wi-Fi sync isn't available on this device right now. If this keeps happening, send a support report from Preferences → About.":
    'La sincronización Wi-Fi no está disponible ahora en este dispositivo. Si sigue así, envía un informe desde Preferencias → Info.',
  'Wi-Fi sync settings': 'Sincronización Wi-Fi',
  'Wi-Fi sync stays manual. You can switch the offers back on under Preferences → Maintenance → WLAN sync.':
    'La sincronización Wi-Fi sigue siendo manual. Puedes volver a activar los avisos en Preferencias → Mantenimiento → Sincronización Wi-Fi.',
  'WLAN sync': 'Sincronización Wi-Fi',
  'Your copy': 'Tu copia',
  'Your session has ended. Sign in again to go on syncing.':
    'Tu sesión ha terminado. Vuelve a entrar para seguir sincronizando.',
  'Your songs are not synced yet: this device cannot open them.':
    'Tus canciones aún no se sincronizan: este dispositivo no puede abrirlas.',
  'Your sync is set to manual, so this removal only reaches your bandmates after you synchronise.':
    'Tu sincronización es manual: los demás miembros no lo verán hasta que sincronices.',
  'A safety copy of the library as it is now stays on this device. You can go back to it.':
    'En este dispositivo queda una copia de la biblioteca actual. Puedes volver a ella.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Para conservarlos, cancela y sincroniza antes este dispositivo. Si sigues, guarda una copia de seguridad de ellos.',
  'Another of your devices was faster: it has repaired the library. Nothing was changed from here.':
    'Otro de tus dispositivos fue más rápido y reparó la biblioteca. Desde aquí no se cambió nada.',
  'Fetching your library from the server…': 'Trayendo tu biblioteca del servidor…',
  'Finds what is on this device and missing on the server, and so on your other devices. Nothing is changed before you decide.':
    'Encuentra lo que está en este dispositivo y falta en el servidor, y por tanto en los demás. No se cambia nada hasta que decidas.',
  'It belongs to another account that was signed in here.': 'Es de otra cuenta que estuvo abierta aquí.',
  'Keep them…': 'Conservarlos…',
  'Leave them here': 'Dejarlos aquí',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'No se pudo hacer una copia de seguridad, así que no se cambió nada. ¿Queda espacio suficiente?',
  'Nothing is lost. You can go on playing meanwhile.':
    'No se pierde nada. Mientras tanto puedes seguir tocando.',
  'Once you are signed in, the devices of your account stand here.':
    'Cuando inicies sesión, aquí verás los dispositivos de tu cuenta.',
  'Receive only begins with the next sync, once what was changed here has been sent.':
    '«Solo recibir» empieza en la próxima sincronización, cuando se haya enviado lo que cambió aquí.',
  'Repairing your library': 'Reparando tu biblioteca',
  'Safety copies': 'Copias de seguridad',
  'Take back now': 'Deshacer ahora',
  'The server did not take it.': 'El servidor no lo tomó.',
  'They are gone from this device for good.': 'Desaparecen de este dispositivo para siempre.',
  'They are safe on this device, and missing on your other ones.':
    'Están a salvo en este dispositivo, pero faltan en los demás.',
  'They come to all your devices.': 'Llegan a todos tus dispositivos.',
  'They reach your other devices.': 'Llegan a tus otros dispositivos.',
  'They stay on this device only.': 'Se quedan solo en este dispositivo.',
  'This device cannot read it.': 'Este dispositivo no puede leerlo.',
  'This device follows your other devices and never changes them. What you change here is taken back with the next sync.':
    'Este dispositivo sigue a los demás y nunca los cambia. Lo que cambies aquí se deshace en la próxima sincronización.',
  'This device gets the library of your other devices. Texts you changed stay here as songs of their own.':
    'Este dispositivo recibe la biblioteca de los demás. Los textos que cambiaste se quedan aquí como canciones aparte.',
  'Update now': 'Actualizar ahora',
  'What this device cannot read stays here: nobody could ever open it.':
    'Lo que este dispositivo no puede leer se queda aquí: nadie podría volver a abrirlo.',
  'What you change here reaches your other devices. What you change there does not come here.':
    'Lo que cambias aquí llega a tus otros dispositivos. Lo que cambias allí no viene aquí.',
  'What you change on one of your devices reaches all of them.':
    'Lo que cambias en un dispositivo llega a todos los demás.',
  'What your other devices have not sent yet will be missing too: sync them first.':
    'También faltará lo que tus otros dispositivos aún no han enviado: sincronízalos antes.',
  'You find them under “Maintenance”, “Devices”.': 'Los encuentras en «Mantenimiento», «Dispositivos».',
  'You repaired your library on another device. This one syncs again as soon as it has taken that library over.':
    'Reparaste tu biblioteca en otro dispositivo. Este volverá a sincronizarse en cuanto la haya tomado.',
  'Your account gets a copy, on all your devices. The other account keeps what it has.':
    'Tu cuenta recibe una copia, en todos tus dispositivos. La otra cuenta conserva lo que tiene.',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Tus otros dispositivos preguntarán si la toman en su próxima sincronización. Hay una copia de seguridad en «Copia de seguridad / restauración».',
  '“{title}” stays on this device as it is. Your other devices will not get this change.':
    '«{title}» se queda en este dispositivo tal como está. Tus otros dispositivos no recibirán este cambio.',
  'None of your devices on this Wi-Fi has this file. Open Versaloom on the one that has it, then try again.':
    'Ninguno de tus dispositivos de esta red Wi-Fi tiene este archivo. Abre Versaloom en el que lo tiene e inténtalo de nuevo.',
  'This song does not say where its sheet belongs, so the copy stays aside. Import the sheet into the song again, then decide.':
    'Esta canción no dice cuál es el sitio de su partitura, así que la copia queda aparte. Vuelve a importar la partitura en la canción y decide después.',
  'Your devices know each other by your account: sign in on each of them.':
    'Tus dispositivos se reconocen por tu cuenta: inicia sesión en cada uno.',
  'Your devices on this Wi-Fi': 'Tus dispositivos en esta red Wi-Fi',
  'This device does not sync until you update its library. “Sync now” asks you again.':
    'Este dispositivo no se sincroniza hasta que actualices su biblioteca. «Sincronizar ahora» te lo vuelve a preguntar.',
  '"{title}" is as on your other devices again. Your version is kept as a new song, "{copy}".':
    '«{title}» está otra vez como en tus otros dispositivos. Tu versión se guarda como canción nueva, «{copy}».',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'La copia de seguridad ha vuelto. En la próxima sincronización decides qué reciben de ella tus otros dispositivos.',
  'They leave this device. What the other account has on the server stays there.':
    'Salen de este dispositivo. Lo que la otra cuenta tiene en el servidor se queda allí.',
  'They stay on this device. Your account does not get them.':
    'Se quedan en este dispositivo. Tu cuenta no los recibe.',
  'You are asked before your changes go to your other devices.':
    'Se te pregunta antes de que tus cambios vayan a tus otros dispositivos.',
  'Your other devices get your changes when you press “Sync now”.':
    'Tus otros dispositivos reciben tus cambios cuando pulsas «Sincronizar ahora».',
  'Your other devices get your changes within this time.':
    'Tus otros dispositivos reciben tus cambios en ese tiempo.',
  'Another of your devices repaired your library. This one only sends and cannot take it over: choose “Bidirectional”, or repair the library from here.':
    'Otro de tus dispositivos reparó tu biblioteca. Este solo envía y no puede tomarla: elige «Enviar y recibir» o repara la biblioteca desde aquí.',
} satisfies Translations
