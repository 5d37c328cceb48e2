import { orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** A band's key, wrapped once for each member account. */
export const bandKeys = defineSyncedTable('band_keys', 'band', {
  bandId: text,
  userId: text,
  wrappedKey: text,
  wrappedBy: orNull(text),
})

export interface BandKey extends RowOf<typeof bandKeys> {}
