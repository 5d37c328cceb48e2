/*
 * Defines the bands to which other tables point by `bandId`; the description may be missing.
 */
import { orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const bands = defineSyncedTable('bands', 'band', { name: text, description: orNull(text) })

export interface Band extends RowOf<typeof bands> {}
