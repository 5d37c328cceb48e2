import { integer, orNull, text, withDefault } from '../columns.ts'
import { defineTable, type RowOf } from '../defineTable.ts'

/** What the bands have not heard yet of their songs. Each row waits until the server has taken it. */
export const owedBandSongs = defineTable(
  'owed_band_songs',
  {
    /** The band's id and the song's. */
    id: text,
    bandId: text,
    songId: text,
    /** Who changed it: another account must not send it. */
    userId: text,
    /** "share" the song as it is by then, or "unshare" it. */
    wish: text,
    /** The song before the change, as JSON: with it, what others wrote meanwhile is merged and not overwritten. */
    base: orNull(text),
    /** What was sent last, as JSON: the answer may have got lost. */
    sent: orNull(text),
    /** Raised with each change of the song. */
    changes: withDefault(integer, 1),
    refusals: withDefault(integer, 0),
  },
  { isOfDevice: true },
)

export interface OwedBandSong extends RowOf<typeof owedBandSongs> {}
