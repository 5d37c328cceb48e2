/** A change that the server did not take, as the musician sees it. */
export interface GivenUpChange {
  readonly id: number
  /** Of the song or setlist, where it still has one here. */
  readonly title: string | null
  readonly table: string
  /** Milliseconds since 1970. */
  readonly movedAt: number
}
