/*
 * Holds the genres to which `songs` points by `genreId`; the name is marked as encrypted.
 */
import { encrypted, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const genres = defineSyncedTable('genres', 'account', { name: encrypted(text) })

export interface Genre extends RowOf<typeof genres> {}
