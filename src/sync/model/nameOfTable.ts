import type { Messages } from '../../l10n/model/messages.ts'

const names: Readonly<Record<string, (t: Messages) => string>> = {
  songs: (t) => t('Songs', 'library'),
  setlists: (t) => t('Setlists', 'general'),
  setlist_songs: (t) => t('Setlist entries', 'kind of data'),
  tags: (t) => t('Tags', 'filter'),
  song_tags: (t) => t('Song tags'),
  display_layouts: (t) => t('Display layouts'),
  print_layouts: (t) => t('Print layouts'),
  setlist_print_layouts: (t) => t('Print layouts'),
  chord_fingerings: (t) => t('Custom chords'),
}

/** The kind of data that a table holds, as a musician calls it. */
export const nameOfTable = (t: Messages, table: string): string => names[table]?.(t) ?? t('Other data')
