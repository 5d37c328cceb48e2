import type { AuthError, Session, SupabaseClient } from '@supabase/supabase-js'
import type { Backend } from '../../platform/backend.ts'
import { AuthFailure } from '../model/authFailure.ts'
import type { AuthLinkOutcome } from '../model/authLinkOutcome.ts'
import { type AuthLinkDecision, routeIncomingAuthLink } from '../model/routeIncomingAuthLink.ts'

interface Needs {
  readonly backend: Pick<Backend, 'find'>
  readonly keepingMailLink: <Answer extends { readonly error: AuthError | null }>(
    run: (auth: SupabaseClient['auth']) => Promise<Answer>,
  ) => Promise<Answer>
  readonly isSignedIn: () => boolean
  /** The link has proven who she is. */
  readonly welcome: (session: Session) => void
}

/** Only the device that asked for a mail can use the code to which its link leads. */
const foreignCodes = new Set<unknown>(['pkce_code_verifier_not_found', 'bad_code_verifier'])
const usedUpCodes = new Set<unknown>(['flow_state_not_found', 'flow_state_expired', 'otp_expired'])

/** Follows the links in the account's mails. */
export function createAuthLinks({ backend, keepingMailLink, isSignedIn, welcome }: Needs) {
  const answeredCodes = new Set<string>()
  /** Each mail's own address works once, and the code behind it may have to be sent again. */
  const followed = new Map<string, string>()

  /** Other addresses are not called: a mail can come from anybody. */
  const followMailLink = async (address: string): Promise<string | undefined> => {
    const server = await backend.find()
    const verify = new URL(`${server.url.replace(/\/$/, '')}/auth/v1/verify`)
    const { origin, pathname } = new URL(address)
    if (origin !== verify.origin || pathname !== verify.pathname) return undefined
    const known = followed.get(address)
    if (known) return known
    const response = await server.fetch(address, { redirect: 'manual' })
    const target = response.headers.get('location')
    if (response.status >= 500) throw new AuthFailure('network')
    if (!target) throw new AuthFailure(response.status === 429 ? 'rateLimited' : 'resetLinkInvalid')
    followed.set(address, target)
    return target
  }

  const exchange = async (
    code: string,
    { isRecovery, isSignup }: AuthLinkDecision,
  ): Promise<AuthLinkOutcome> => {
    if (answeredCodes.has(code)) return 'repeated'
    answeredCodes.add(code)
    const { data, error } = await keepingMailLink((auth) => auth.exchangeCodeForSession(code)).catch(
      (error) => {
        answeredCodes.delete(code)
        throw error
      },
    )
    if (foreignCodes.has(error?.code)) return isRecovery ? 'otherDevicePassword' : 'otherDevice'
    if (usedUpCodes.has(error?.code)) return 'expired'
    if (error || !data.session) {
      // It was not answered: the same link may be tried again.
      answeredCodes.delete(code)
      throw error
    }
    welcome(data.session)
    if (isRecovery) return 'newPassword'
    return isSignup ? 'signedIn' : 'done'
  }

  return {
    /** Takes a link, or a text that holds one: of this app, or the address that stands in a mail. */
    openAuthLink: async (text: string): Promise<AuthLinkOutcome> => {
      const [address] = /(?:versaloom-direct|https?):\/\/[^\s<>"]+/i.exec(text) ?? []
      if (!address || !URL.canParse(address)) return 'notALink'
      const link = /^http/i.test(address) ? await followMailLink(address) : address
      const decision = routeIncomingAuthLink(link ?? '')
      const { route, isRecovery, code } = decision
      if (route === 'ignore') return 'notALink'
      if (route === 'exchangeCode') return exchange(code!, decision)
      // Without a code there is no session here. Tokens that a link brings along would let anybody sign her in anywhere.
      if (isRecovery) return 'expired'
      if (isSignedIn()) return 'done'
      return route === 'codelessError' ? 'expired' : 'confirmed'
    },
  }
}
