/** An answer that says what is wrong. The app goes by its code. */
export class AccountFault extends Error {
  readonly status: number
  readonly code: string
  readonly more: object

  constructor(status: number, code: string, message: string, more: object = {}) {
    super(message)
    this.status = status
    this.code = code
    this.more = more
  }
}

export const answerFault = ({ status, code, message, more }: AccountFault): Response =>
  // The client only reads `code` where the answer names this version.
  Response.json(
    { code, message, ...more },
    { status, headers: { 'x-supabase-api-version': '2024-01-01', 'x-sb-error-code': code } },
  )
