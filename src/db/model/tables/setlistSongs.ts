import { integer, orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** The entries of the setlists. Key, transposition and notes hold for this entry only. */
export const setlistSongs = defineSyncedTable(
  'setlist_songs',
  'either',
  {
    setlistId: text,
    songId: text,
    position: integer,
    keyOverride: orNull(text),
    transposeSteps: orNull(integer),
    notes: orNull(text),
    dmxCueRef: orNull(text),
  },
  {
    references: [
      // A song that lives here only as a band's copy is no missing one.
      { column: 'song_id', parent: 'songs', orElse: 'band_songs' },
      { column: 'setlist_id', parent: 'setlists' },
    ],
  },
)

export interface SetlistSong extends RowOf<typeof setlistSongs> {}
