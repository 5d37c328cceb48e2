import type { SongListRow } from './songListRow.ts'

/** A song as the filter and the order of a list want it, read once. What is searched is lower-cased. */
export interface ListedSong {
  readonly id: string
  readonly row: SongListRow
  readonly title: string
  readonly artist: string
  readonly album: string
  /** The artist, or whom the text names to be sorted under. */
  readonly sortArtist: string
  readonly modifiedAt: number
  readonly hasAudio: boolean
}
