/*
 * Translates library actions on songs and tags, along with the explanations shown for bulk
 * changes.
 */
import type { Translations } from '../../messages.ts'

/**
 * The duplicate warning must keep its condition: title, artist and content match while settings
 * differ, and the most recently edited version survives. For a {title} of Gira, the add label
 * becomes «Agregar a «Gira»», with the inner quotes coming from the value itself.
 */
export default {
  'Add songs': 'Agregar canciones',
  'Add tag…': 'Agregar etiqueta…',
  'Add to "{title}"': 'Agregar a «{title}»',
  'Every song looks as your default says. Capo, instrument and chosen chord shapes stay.':
    'Todas las canciones toman tu aspecto predeterminado. El capo, el instrumento y las digitaciones elegidas se quedan.',
  'Tap a tag to add it to all selected songs; tap again to remove it from all.':
    'Toca una etiqueta para agregarla a todas las canciones elegidas; otra vez, para quitarla de todas.',
  'This deletes every duplicate that shares title, artist and content but has different song settings (key, capo, transpose, layout, …). The most recently edited version is kept. Continue?':
    'Elimina cada duplicado con el mismo título, artista y texto, pero otros ajustes (tonalidad, capo, transposición, diseño…). Se conserva la versión cambiada más tarde. ¿Continuar?',
} satisfies Translations
