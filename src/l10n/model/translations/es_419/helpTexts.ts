/*
 * Supplies the Spanish texts for first steps, feature introductions, feedback attachments and the
 * choice to share anonymous counts. Most are fixed sentences; {count}, {size} and {supportEmail}
 * mark the few values that come from outside.
 */
import type { Translations } from '../../messages.ts'

/**
 * The text on anonymous counts tells users what they agree to, so its exclusions (song content,
 * lyrics, file names, personal data) and its default of off must stay in step with the English.
 * The attachment hint repeats the separate sentence about videos, so wording changes belong in
 * both.
 */
export default {
  'Add file…': 'Agregar archivo…',
  'Add your first song': 'Agrega tu primera canción',
  'Add your first songs to get started.': 'Agrega tus primeras canciones para empezar.',
  'Added {count} demo songs to your library.': '{count} canciones de muestra agregadas a tu biblioteca.',
  'For videos, email {supportEmail}.': 'Para videos, escribe a {supportEmail}.',
  'Help improve the app by sharing anonymous counts (launches, days used, songs added/opened, which features you use) tied only to a random id. No account needed, no song content, lyrics, file names, or personal data. Off by default; change anytime.':
    'Ayuda a mejorar la aplicación con recuentos anónimos (veces que se abre, días de uso, canciones agregadas o abiertas, funciones que usas), ligados solo a un número al azar. Sin cuenta, sin canciones, letras, nombres de archivos ni datos personales. Desactivado de serie; cámbialo cuando quieras.',
  'Live sessions are disabled — please update the app.':
    'Las sesiones en vivo están desactivadas: actualiza la aplicación.',
  'Optional — attach a screenshot, photo, or PDF (up to {size} each). For videos, email {supportEmail}.':
    'Opcional: adjunta una captura, una foto o un PDF (hasta {size} cada uno). Para videos, escribe a {supportEmail}.',
  'Pin reminders to a song — a capo position, an intro count-in, a tricky bridge — that stay with it on stage.':
    'Pega recordatorios a una canción: dónde va el capo, la entrada de la intro, un puente difícil. Te acompañan en el escenario.',
  'Share songs and setlists with your bandmates, and run live sessions where everyone follows along in real time.':
    'Comparte canciones y setlists con tu banda, y haz sesiones en vivo en las que todos siguen a la vez.',
  'Show me': 'Muéstrame',
} satisfies Translations
