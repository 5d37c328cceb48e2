/**
 * Why the server did not do what it was asked for: its own word for it, or "timeout", "unreached", "http_500". Told apart
 * by its name: `log/model/userFacingErrorText.ts` has the words.
 */
export class SharingError extends Error {
  override readonly name = 'SharingError'
  readonly code: string
  /** Of the account that it is about. */
  readonly userId: string | undefined

  constructor(code: string, message = code, userId?: string) {
    super(message)
    this.code = code
    this.userId = userId
  }
}

const passing = /^(unreached|unknown|timeout|rate_limited|http_(403|404|408|429|502|503|504))$/i

/** It may be over in a moment, so what is known already stays. */
export const isPassing = (error: unknown): boolean =>
  error instanceof SharingError &&
  (passing.test(error.code) || /401|unauthenticated|unauthorized/i.test(`${error.code} ${error.message}`))
