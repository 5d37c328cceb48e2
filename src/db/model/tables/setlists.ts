/*
 * Holds the setlists of users and of bands alike, told apart by `bandId`. Their entries stand in
 * `setlistSongs` and point back by `setlistId`.
 */
import { orNull, text, time } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const setlists = defineSyncedTable('setlists', 'either', {
  title: text,
  /** `null` for a setlist of the user's own. */
  bandId: orNull(text),
  description: orNull(text),
  eventDate: orNull(time),
  eventLocation: orNull(text),
  archivedAt: orNull(time),
})

export interface Setlist extends RowOf<typeof setlists> {}
