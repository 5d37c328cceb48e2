import type { SongListRow } from './songListRow.ts'

/** A song as the filter and the order of a list want it, read once. */
export interface ListedSong {
  readonly id: string
  readonly row: SongListRow
  /** What is searched is lower-cased and without accents. */
  readonly title: string
  readonly artist: string
  readonly album: string
  /** Lower-cased, as `sortArtist` is. */
  readonly sortTitle: string
  /** The artist, or whom the text names to be sorted under. */
  readonly sortArtist: string
  readonly modifiedAt: number
  readonly hasAudio: boolean
}
