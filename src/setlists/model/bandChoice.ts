/** A living band of the musician. */
export interface BandChoice {
  readonly id: string
  readonly name: string
  /** She may give it setlists and change them. */
  readonly mayEdit: boolean
}

/** What the members of a band do not get with a setlist, although they see the song's place in it. */
export interface LeftBehind {
  readonly songId: string
  readonly title: string
  /** "sheet": its title comes along, and its pages don't. */
  readonly reason: 'otherBand' | 'sheet'
}
