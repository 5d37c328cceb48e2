interface Situation {
  /** `unknown`: it is not settled yet whether somebody is still signed in. */
  readonly session: 'none' | 'unknown' | 'active'
  /** A server of the makers takes reports, and nobody has to be asked. */
  readonly maySend: boolean
  readonly isSerious: boolean
}

/**
 * What becomes of an incident at the start of the next run:
 * - `keep`: the next start decides.
 * - `send`: support gets it without a question.
 * - `ask`: the musician decides.
 * - `forget`: it was small, and there is nobody who could have chosen to be asked.
 */
export function routeIncident({
  session,
  maySend,
  isSerious,
}: Situation): 'keep' | 'send' | 'ask' | 'forget' {
  if (session === 'unknown') return 'keep'
  if (session === 'none') return isSerious ? 'ask' : 'forget'
  return maySend ? 'send' : 'ask'
}
