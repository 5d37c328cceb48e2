export interface SignedInUser {
  readonly id: string
  readonly email: string
}

/**
 * Whether this device can read the encrypted songs of the account:
 * - `unknown`: nobody could ask the server yet. It is asked again by itself.
 * - `open`: it can.
 * - `locked`: the password is needed, as after a link that signed her in without one.
 * - `elsewhere`: the account's password opens nothing, because it was reset without the key. Once she signs in on a
 *   device that has the songs, this one opens by itself.
 * - `newerFormat`: the account needs a later version of the app.
 */
export type KeyAccess = 'unknown' | 'open' | 'locked' | 'elsewhere' | 'newerFormat'

/** What a page shows of the account. */
export interface AccountState {
  /** Known from the first moment, also without a network. */
  readonly user: SignedInUser | null
  /**
   * `unknown`: somebody was signed in last time, and it is not settled yet that she still is. `none`: nobody is signed
   * in, for sure.
   */
  readonly session: 'none' | 'unknown' | 'active'
  readonly keyAccess: KeyAccess
  /** This device could not store the key: after the next start the password is needed again. */
  readonly isKeyUnkept: boolean
  /** The account lives on this computer: no other one knows it. */
  readonly isLocal: boolean
  /** Whose session has ended without her wish. */
  readonly endedEmail: string | null
  /** Nobody has asked her yet whether she wants to sign in again. */
  readonly asksToSignInAgain: boolean
  /** `null` until it is known. */
  readonly displayName: string | null
  /** Another device has removed this one from the account. */
  readonly isDeviceRemoved: boolean
  /** When the account will be deleted, in milliseconds since 1970, if that was asked for. */
  readonly deletionTime: number | null
}
