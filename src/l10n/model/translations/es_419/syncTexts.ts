/*
 * Supplies Spanish texts for syncing between devices, covering audio transfer over local Wi-Fi and
 * the safety copy kept when one side's data is replaced. The messages follow that path: a warning
 * beforehand, a notice if no copy could be made, and directions for getting it back.
 */
import type { Translations } from '../../messages.ts'

/**
 * «Respaldo» serves for both a safety copy and an ordinary backup, which lets one message point to
 * «Respaldo / restauración», the label defined with the backup texts. «Sincronizar ahora» likewise
 * has to match its button.
 */
export default {
  'Searching for a paired desktop on this Wi-Fi…': 'Buscando una computadora tuya en esta red Wi-Fi…',
  'When this is enabled, your desktop offers its linked audio files to other devices on the same Wi-Fi. Both devices must be on the same network and must have this option enabled. Files are copied directly — nothing leaves your local network.':
    'Activado, tu computadora ofrece sus audios a tus otros dispositivos de la misma red Wi-Fi. Los dos deben estar en ella y tener esta opción. Los archivos pasan directamente de uno a otro: nada sale de tu red.',
  'To keep them, cancel and sync this device first. If you go on, it keeps a safety copy of them.':
    'Para conservarlos, cancela y sincroniza antes este dispositivo. Si sigues, guarda un respaldo de ellos.',
  'No safety copy could be made, so nothing was changed. Is there enough free space?':
    'No se pudo hacer un respaldo, así que no se cambió nada. ¿Queda espacio suficiente?',
  'Safety copies': 'Respaldos',
  'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.':
    'Tus otros dispositivos preguntarán si la toman en su próxima sincronización. Hay un respaldo en «Respaldo / restauración».',
  'The safety copy is back. With the next sync you decide what your other devices get of it.':
    'El respaldo ha vuelto. En la próxima sincronización decides qué reciben de él tus otros dispositivos.',
  'Your other devices get your changes when you press “Sync now”.':
    'Tus otros dispositivos reciben tus cambios cuando tocas «Sincronizar ahora».',
} satisfies Translations
