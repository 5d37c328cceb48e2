/*
 * Pairs English messages about song audio with Spanish ones, covering linked files, muting, and
 * playback or recording on a computer that cannot produce sound. The entries are plain strings
 * without placeholders, so no values have to be supplied.
 */
import type { Translations } from '../../messages.ts'

/**
 * Keys count character by character: the straight apostrophe in "isn't" and the curly quotes
 * around “Choose file” belong to them. Inside the values such quotes become «». «Elegir archivo»
 * names a control, so it has to read like that control's own Spanish label.
 */
export default {
  'Add audio…': 'Agregar audio…',
  'Add region': 'Agregar tramo',
  'Mute audio (long-press to edit)': 'Silenciar el audio (mantén presionado para editar)',
  "This audio isn't on this device yet. Sync it from your paired desktop over Wi-Fi.":
    'Este audio aún no está en este dispositivo. Sincronízalo por Wi-Fi desde tu computadora.',
  'This computer has no loudspeaker or headphones: the recording goes on in silence.':
    'Esta computadora no tiene altavoz ni auriculares: la grabación sigue en silencio.',
  'This computer has nothing yet that plays recordings. Install "libmpv", then open the song again. The song scrolls without its sound until then.':
    'Esta computadora aún no tiene con qué reproducir grabaciones. Instala «libmpv» y vuelve a abrir la canción. Mientras tanto avanza sin sonido.',
  "This file isn't shared publicly. In your cloud storage, set the file's sharing to “Anyone with the link”, or open it in your browser to download it, then add it with “Choose file”.":
    'Este archivo no es público. En tu nube, compártelo con «Cualquier persona que tenga el enlace», o ábrelo en el navegador para descargarlo y agrégalo con «Elegir archivo».',
  'Unmute audio (long-press to edit)': 'Activar el audio (mantén presionado para editar)',
} satisfies Translations
