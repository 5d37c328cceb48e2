/*
 * Provides one Spanish hint for tapping and long-pressing an item.
 */
import type { Translations } from '../../messages.ts'

export default {
  'Tap to use, long-press to remove': 'Toca para usarlo, mantén presionado para quitarlo',
} satisfies Translations
