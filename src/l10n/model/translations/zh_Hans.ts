import type { Translations } from '../messages.ts'

/** The script that a system asks for by name; it reads as zh. */
export default {} satisfies Translations
