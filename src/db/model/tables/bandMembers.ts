import { integer, orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const bandMembers = defineSyncedTable('band_members', 'band', {
  bandId: text,
  name: withDefault(text, ''),
  artistId: orNull(text),
  userId: orNull(text),
  /** The account's role, "owner" for who made the band; `role` is what the member plays. */
  accountRole: orNull(text),
  role: orNull(text),
  position: withDefault(integer, 0),
})

export interface BandMember extends RowOf<typeof bandMembers> {}
