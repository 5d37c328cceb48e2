/**
 * How the server keeps the key of an account: closed with the account's password, which it does not know. While a
 * password is being changed there are two, one for each.
 */
export interface DataKeyWrapState {
  readonly wrapped: string | null
  readonly pending: string | null
  readonly version: number | null
  readonly fingerprint: string | null
}

export const wrapVersion = 1

export const isWrapRecordEmpty = ({ wrapped, pending }: DataKeyWrapState): boolean =>
  !wrapped?.trim() && !pending?.trim()

/** A later version of the app has written it in a way that this one does not know. */
export const isNewerWrapFormat = (state: DataKeyWrapState): boolean =>
  !isWrapRecordEmpty(state) && (state.version ?? wrapVersion) > wrapVersion
