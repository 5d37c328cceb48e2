/*
 * Keeps one account's deviations apart from `bandSongs`, whose payload belongs to the whole band.
 * The optional columns may be null, so a transposition of 0 can be told from none chosen.
 */
import { boolean, integer, orNull, text, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

/** A member's own settings for a band's song. */
export const bandSongPrefs = defineSyncedTable(
  'band_song_prefs',
  'account',
  {
    bandId: text,
    songId: text,
    transposeSteps: orNull(integer),
    displaySettings: orNull(text),
    playbackSettings: orNull(text),
    notes: orNull(text),
    keyOverride: orNull(text),
    rating: orNull(integer),
    hidden: withDefault(boolean, false),
  },
  { isNeverOffered: true },
)

export interface BandSongPref extends RowOf<typeof bandSongPrefs> {}
