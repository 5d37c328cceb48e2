import { encrypted, orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const tags = defineSyncedTable('tags', 'account', {
  name: encrypted(text),
  type: withDefault(text, 'custom'),
  /** RRGGBB or AARRGGBB, with or without "#"; anything else is no colour. */
  color: orNull(text),
})

export interface Tag extends RowOf<typeof tags> {}
