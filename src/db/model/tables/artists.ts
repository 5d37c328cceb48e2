import { encrypted, orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** The user's connections: accounts of other musicians, not the artists of songs. */
export const artists = defineSyncedTable(
  'artists',
  'account',
  {
    name: encrypted(text),
    userId: text,
    email: orNull(text),
  },
  { isNeverOffered: true },
)

export interface Artist extends RowOf<typeof artists> {}
