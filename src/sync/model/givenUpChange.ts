/**
 * Why the server did not take a change. "otherAccount": it was made while another account was signed in here, or that
 * one has a record of the same name. "unreadable": this device cannot read the record itself.
 */
export type GivenUpCause = 'otherAccount' | 'unreadable' | 'refused'

/** A change that the server did not take, as the musician sees it. */
export interface GivenUpChange {
  readonly id: number
  /** Of the song or setlist, where it still has one here. */
  readonly title: string | null
  readonly table: string
  readonly cause: GivenUpCause
  /** Milliseconds since 1970. */
  readonly movedAt: number
}
