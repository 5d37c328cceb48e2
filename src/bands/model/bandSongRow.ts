/** A song in the repertoire of a band. */
export interface BandSongRow {
  /** Of the song, not of its copy. */
  readonly id: string
  readonly title: string
  readonly artist: string
  /** The musician's own song behind it lies in her trash: what she writes there does not reach the band. */
  readonly isInTrash: boolean
}
