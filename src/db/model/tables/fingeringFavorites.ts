import { boolean, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** Carries the favourites from device to device, also those of built-in fingerings, which don't sync. */
export const fingeringFavorites = defineSyncedTable(
  'fingering_favorites',
  'account',
  { fingeringId: text, isFavorite: withDefault(boolean, false) },
  { uniqueKeys: [['ownerId', 'fingeringId']], isNeverOffered: true },
)

export interface FingeringFavoriteData extends RowOf<typeof fingeringFavorites> {}
