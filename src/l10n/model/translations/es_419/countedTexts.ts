import type { Translations } from '../../messages.ts'

export default {
  'Include {count} deleted songs from the backup': {
    one: 'Incluir 1 canción eliminada del respaldo',
    other: 'Incluir {count} canciones eliminadas del respaldo',
  },
} satisfies Translations
