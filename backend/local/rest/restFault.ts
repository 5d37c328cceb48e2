/** An answer of the REST interface that says what is wrong, in the words of the hosted one: the app goes by them. */
export class RestFault extends Error {
  readonly status: number
  readonly body: { code: string; message: string; details: unknown; hint: string | null }

  constructor(
    status: number,
    code: string,
    message: string,
    { details = null, hint = null }: { details?: unknown; hint?: string | null } = {},
  ) {
    // The message goes to Error for logs and stack traces, and into the body for the client.
    super(message)
    this.status = status
    this.body = { code, details, hint, message }
  }
}

interface PostgresError {
  readonly code: string
  readonly message: string
  readonly detail?: string
  readonly hint?: string
}

/** Returns nothing for what PostgreSQL did not say. */
export function faultOfPostgres(error: unknown, isSignedIn: boolean): RestFault | undefined {
  const { code, message, detail, hint } = error as PostgresError
  // PostgreSQL's codes have five digits or capitals; a code such as "ENOENT" does not fit and is
  // left to the caller to throw on.
  if (typeof code !== 'string' || !/^[0-9A-Z]{5}$/.test(code)) return undefined
  return new RestFault(statusOf(code, isSignedIn), code, message, {
    details: detail ?? null,
    hint: hint ?? null,
  })
}

/**
 * Keys are whole codes or, with two characters, the class that a code begins with.
 */
const statuses: Record<string, number> = {
  '23503': 409,
  '23505': 409,
  '25006': 405,
  '42883': 404,
  '42P01': 404,
  '42P17': 500,
  '53400': 500,
  P0001: 400,
  '08': 503,
  '09': 500,
  '0L': 403,
  '0P': 403,
  '25': 500,
  '28': 403,
  '2D': 500,
  '38': 500,
  '39': 500,
  '3B': 500,
  '40': 500,
  '53': 503,
  '54': 500,
  '55': 500,
  '57': 500,
  '58': 500,
  F0: 500,
  HV: 500,
  P0: 500,
  XX: 500,
}

function statusOf(code: string, isSignedIn: boolean): number {
  if (code === '42501') return isSignedIn ? 403 : 401
  // A procedure can choose its status by raising such a code: PT404 answers 404.
  const stated = /^PT(\d{3})$/.exec(code)
  if (stated) return Number(stated[1])
  // The whole code goes before its class: 25006 gives 405, other codes of class 25 give 500. 23502
  // has neither entry and gives 400.
  return statuses[code] ?? statuses[code.slice(0, 2)] ?? 400
}
