/*
 * Describes lighting devices by universe, base address and number of channels, with the channel
 * map as JSON text. Names and notes are marked as encrypted, the numbers and the map are not.
 */
import { encrypted, integer, orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const dmxFixtures = defineSyncedTable('dmx_fixtures', 'account', {
  name: encrypted(text),
  manufacturer: encrypted(orNull(text)),
  model: encrypted(orNull(text)),
  universe: integer,
  baseAddress: integer,
  channelCount: integer,
  channelMapJson: text,
  notes: encrypted(orNull(text)),
  sortOrder: withDefault(integer, 0),
})

export interface DmxFixtureRow extends RowOf<typeof dmxFixtures> {}
