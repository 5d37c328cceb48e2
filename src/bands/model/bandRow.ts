import type { BandRole } from './bandRole.ts'

/** A band in the list of a musician. */
export interface BandRow {
  readonly id: string
  readonly name: string
  readonly description: string
  /** Its owner can restore it. */
  readonly isDeleted: boolean
  /** The musician's own; she may do nothing in a band that she only knows. */
  readonly role: BandRole | null
  /** This device only receives: nothing of the band can be changed on it. */
  readonly isLocked: boolean
  /** She manages the band, and can do it here. */
  readonly mayEdit: boolean
}

/** Somebody who plays in a band, with or without an account. */
export interface BandMemberRow {
  readonly id: string
  readonly name: string
  /** What she plays, in the band's own words. */
  readonly plays: string
  readonly userId: string | null
  readonly artistId: string | null
  /** Of the account; `null` for who has none in this band. */
  readonly role: BandRole | null
  readonly membershipId: string | null
  readonly isMe: boolean
}

/** Somebody whom a row of the roster can be linked to. */
export interface KnownArtist {
  readonly id: string
  readonly name: string
  readonly email: string
  readonly userId: string
}
