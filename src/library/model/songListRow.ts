/** Where a song is kept. An archived song that goes to the trash comes back archived. */
export type SongShelf = 'library' | 'archive' | 'trash'

/** What a list shows of a song. */
export interface SongListRow {
  readonly id: string
  /** Under which the library's file knows the song: shorter than its id, and the same until the file is rewritten. */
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
}
