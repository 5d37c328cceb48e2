import { integer, orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** The entries of the setlists. Key, transposition and notes hold for this entry only. */
export const setlistSongs = defineSyncedTable('setlist_songs', 'band', {
  setlistId: text,
  songId: text,
  position: integer,
  keyOverride: orNull(text),
  transposeSteps: orNull(integer),
  notes: orNull(text),
  dmxCueRef: orNull(text),
})

export interface SetlistSong extends RowOf<typeof setlistSongs> {}
