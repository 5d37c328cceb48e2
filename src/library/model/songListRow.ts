/** Where a song is kept. An archived song that goes to the trash comes back archived. */
export type SongShelf = 'library' | 'archive' | 'trash'

/** What a list shows of a song. */
export interface SongListRow {
  readonly id: string
  /**
   * Under which the library's file knows the song: shorter than its id, and the same until the file is rewritten. Below 0
   * stand those that only a band has.
   */
  readonly number: number
  readonly title: string
  readonly artist: string
  readonly album: string
  /** As it sounds, transposed; worked out from the chords where the song names none. */
  readonly key: string
  /** 0 for none. */
  readonly rating: number
  readonly workflowStatus: number
  readonly isSheet: boolean
  readonly shelf: SongShelf
  /** A band that has the song; of several, the one that heard of it last. */
  readonly bandId: string | null
}

/** The song is a band's, and not in the library. */
export const isCopyOfBand = ({ number }: Pick<SongListRow, 'number'>): boolean => number < 0
