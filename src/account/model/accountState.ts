export interface SignedInUser {
  readonly id: string
  readonly email: string
}

/** What a page shows of the account. */
export interface AccountState {
  readonly user: SignedInUser | null
  /**
   * Whether this device can read the encrypted songs of the account; `unknown` until the server was asked or the key of
   * last time was found.
   */
  readonly keyAccess: 'unknown' | 'open' | 'locked' | 'newerFormat'
  /** The account lives on this computer: no other one knows it. */
  readonly isLocal: boolean
  /** Whose session has ended without her wish. */
  readonly endedEmail: string | null
}
