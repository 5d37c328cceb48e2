import type { ServerRow } from '../../db/model/serverRow.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { bandCopyFields, songFromRowMap } from './songColumns.ts'

/** What bands and members share of a song. All else is each musician's own. */
export type SharedFields = Pick<Song, (typeof bandCopyFields)[keyof typeof bandCopyFields]>

export const sharedFieldNames = Object.values(bandCopyFields)

/** By the names and in the order in which it is sent. */
export const bandSongContent = (song: SharedFields): ServerRow =>
  Object.fromEntries(Object.entries(bandCopyFields).map(([column, field]) => [column, song[field]]))

export function sharedFieldsOf(content: ServerRow): SharedFields {
  const { title, artist, album, chordproText, tempo, songKey, capo } = songFromRowMap('', content, 0)
  return { title, artist, album, chordproText, tempo, songKey, capo }
}

/** No capo is as good as one on fret 0, and no artist as good as an empty one. */
export const isSameBandSong = (one: ServerRow, other: ServerRow): boolean =>
  Object.keys(bandCopyFields).every((column) => (one[column] || null) === (other[column] || null))
