/*
 * Ties notes to a song; their other columns are shared with `setlistStickyNotes`, so a change in
 * `stickyNoteColumns` alters both tables.
 */
import { text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'
import { stickyNoteColumns } from '../stickyNoteColumns.ts'

export const songStickyNotes = defineSyncedTable('song_sticky_notes', 'account', {
  songId: text,
  ...stickyNoteColumns,
})

export interface SongStickyNote extends RowOf<typeof songStickyNotes> {}
