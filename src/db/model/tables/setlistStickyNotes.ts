import { orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'
import { stickyNoteColumns } from '../stickyNoteColumns.ts'

export const setlistStickyNotes = defineSyncedTable('setlist_sticky_notes', 'either', {
  setlistId: text,
  /** `null` for a note on the setlist as a whole. */
  setlistEntryId: orNull(text),
  ...stickyNoteColumns,
})

export interface SetlistStickyNote extends RowOf<typeof setlistStickyNotes> {}
