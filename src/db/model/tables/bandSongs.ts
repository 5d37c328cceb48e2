import { orNull, text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** A band's copy of a song; its payload is encrypted with the band's key. */
export const bandSongs = defineSyncedTable('band_songs', 'band', {
  bandId: text,
  songId: text,
  payload: text,
  payloadHash: orNull(text),
})

export interface BandSong extends RowOf<typeof bandSongs> {}
