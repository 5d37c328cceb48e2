import type { SongListRow } from './songListRow.ts'

/** A song as the filter and the order of a list want it, read once. Its texts are lower-cased. */
export interface ListedSong {
  readonly id: string
  readonly row: SongListRow
  readonly title: string
  /** What is searched stands there `withoutPunctuation`. */
  readonly searchedTitle: string
  readonly artist: string
  readonly album: string
  /** The artist, or whom the text names to be sorted under. */
  readonly sortArtist: string
  /** As the text has it, and how far the song is moved from there. */
  readonly songKey: string | null
  readonly transposeSteps: number
  readonly modifiedAt: number
  readonly hasAudio: boolean
}
