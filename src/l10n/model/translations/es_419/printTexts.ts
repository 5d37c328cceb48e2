/*
 * Translates three print options; «Estrofa» and «Coro» should match the section names used in the
 * song view.
 */
import type { Translations } from '../../messages.ts'

export default {
  'Browse Google Fonts and fonts from your computer to add more typefaces':
    'Buscar más fuentes en Google Fonts y en tu computadora',
  'Print section labels such as Verse and Chorus.':
    'Imprimir los nombres de las partes, como Estrofa y Coro.',
  "Print the song's key and capo setting.": 'Imprimir la tonalidad y el capo.',
} satisfies Translations
