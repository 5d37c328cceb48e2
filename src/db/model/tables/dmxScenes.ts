/*
 * Stores lighting scenes with their values as one JSON text. `fadeInMs` may be null, which differs
 * from a fade of 0 milliseconds.
 */
import { encrypted, integer, orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const dmxScenes = defineSyncedTable('dmx_scenes', 'account', {
  name: encrypted(text),
  description: encrypted(orNull(text)),
  fadeInMs: orNull(integer),
  valuesJson: text,
  sortOrder: withDefault(integer, 0),
})

export interface DmxSceneRow extends RowOf<typeof dmxScenes> {}
