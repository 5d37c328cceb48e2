/*
 * Stores light sequences, one in each row: the steps as JSON text with a single step time in
 * milliseconds for all of them, looping unless told otherwise.
 */
import { boolean, encrypted, integer, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const dmxChases = defineSyncedTable('dmx_chases', 'account', {
  name: encrypted(text),
  stepTimeMs: integer,
  loop: withDefault(boolean, true),
  stepsJson: text,
  sortOrder: withDefault(integer, 0),
})

export interface DmxChaseRow extends RowOf<typeof dmxChases> {}
