/** What the musician can be told about an account operation that did not work. */
export type AuthFailureKind =
  | 'network'
  | 'timeout'
  | 'secureStorage'
  | 'wrongCredentials'
  | 'emailNotConfirmed'
  | 'emailExists'
  | 'passwordTooShort'
  | 'samePassword'
  | 'weakPassword'
  | 'rateLimited'
  | 'currentPasswordIncorrect'
  | 'signupServerUnreachable'
  | 'resetLinkInvalid'
  | 'accountFromNewerVersion'
  | 'recoveryLinkMissingCode'
  | 'noSignedInEmail'
  | 'reauthenticationNeeded'
  | 'unmapped'

/** A page tells errors apart by name and code. */
export class AuthFailure extends Error {
  /**
   * A fixed text instead of the class name at runtime, so telling errors apart by name still works
   * where instanceof does not, as with a copy of the error.
   */
  override readonly name = 'AuthFailure'
  readonly code: AuthFailureKind

  constructor(code: AuthFailureKind) {
    // The kind doubles as the message, so a log or a rejected call shows it without knowing this
    // class.
    super(code)
    this.code = code
  }
}

/**
 * Several codes may share one kind: the four at the end all come out as resetLinkInvalid.
 */
const kinds: Readonly<Record<string, AuthFailureKind>> = {
  invalid_credentials: 'wrongCredentials',
  email_not_confirmed: 'emailNotConfirmed',
  user_already_exists: 'emailExists',
  email_exists: 'emailExists',
  weak_password: 'weakPassword',
  same_password: 'samePassword',
  over_request_rate_limit: 'rateLimited',
  over_email_send_rate_limit: 'rateLimited',
  current_password_invalid: 'currentPasswordIncorrect',
  current_password_required: 'currentPasswordIncorrect',
  reauthentication_needed: 'reauthenticationNeeded',
  flow_state_not_found: 'resetLinkInvalid',
  flow_state_expired: 'resetLinkInvalid',
  bad_code_verifier: 'resetLinkInvalid',
  otp_expired: 'resetLinkInvalid',
}

interface Thrown {
  readonly name?: unknown
  readonly code?: unknown
  readonly status?: unknown
  readonly message?: unknown
  readonly reasons?: unknown
}

/** Goes by the codes of the server: its texts change. No answer says nothing about a password. */
export function authFailureOf(error: unknown): AuthFailure {
  if (error instanceof AuthFailure) return error
  // Destructuring null or undefined would throw, so an empty object takes their place. A missing
  // message becomes the text "undefined", which none of the patterns below match.
  const { name, code, status, message, reasons } = (error ?? {}) as Thrown
  const text = String(message)
  // Has to come before the table, which would turn the same code into the more general
  // weakPassword.
  if (code === 'weak_password' && Array.isArray(reasons) && reasons.includes('length'))
    return new AuthFailure('passwordTooShort')
  if (code === 'unexpected_failure' && /sending .*(?:email|mail)/i.test(text))
    return new AuthFailure('signupServerUnreachable')
  // Looks at own entries only: a code such as "constructor" would otherwise find what every object
  // inherits.
  const kind = Object.hasOwn(kinds, String(code)) ? kinds[String(code)] : undefined
  if (kind) return new AuthFailure(kind)
  if (status === 429) return new AuthFailure('rateLimited')
  // Stands before the network check, so a retryable fetch error whose text says "timed out" is a
  // timeout. The name is searched too, since an AbortError may say nothing of it in its message.
  if (/timed? ?out|abort/i.test(`${name} ${text}`)) return new AuthFailure('timeout')
  if (
    name === 'AuthRetryableFetchError' ||
    status === 0 ||
    /fetch failed|server has another address/i.test(text)
  )
    return new AuthFailure('network')
  return new AuthFailure('unmapped')
}
