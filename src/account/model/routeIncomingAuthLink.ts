/**
 * Sorts a link by its scheme, path and parameters into a route, and brings along the code or error
 * it carries. Query and fragment are first merged into one map. Then the order of checks decides:
 * a link with another scheme or without a known purpose is ignored, a code wins over an error, an
 * error over tokens, and what has none of them is codelessBare.
 */
export type AuthLinkRoute = 'exchangeCode' | 'implicitSession' | 'codelessBare' | 'codelessError' | 'ignore'

/** What a link of one of the account's mails is for, and what it brings along. */
export interface AuthLinkDecision {
  readonly route: AuthLinkRoute
  readonly isRecovery: boolean
  readonly isSignup: boolean
  readonly code?: string
  readonly error?: string
}

/** What stands behind "#" comes later than what stands behind "?", and wins. */
function readParameters({ search, hash }: URL): ReadonlyMap<string, string> {
  const pairs = [search, hash].flatMap((part) =>
    part
      .replace(/^[?#]\??/, '')
      .split('&')
      .filter(Boolean)
      .map((pair): [string, string] => {
        // A value may hold "=" itself: "code=ab==" is split into four parts and joined again to
        // "ab==".
        const [name = '', ...value] = pair.split('=')
        return [decode(name), decode(value.join('='))]
      }),
  )
  return new Map(pairs)
}

function decode(text: string): string {
  try {
    // Plus signs turn into blanks before decoding, so that an encoded one, %2B, stays a plus.
    return decodeURIComponent(text.replaceAll('+', ' '))
  } catch {
    // A broken escape such as "%zz" makes decoding throw; the raw text is kept.
    return text
  }
}

export function routeIncomingAuthLink(link: string): AuthLinkDecision {
  const nothing = { route: 'ignore', isRecovery: false, isSignup: false } as const
  if (!URL.canParse(link.trim())) return nothing
  const url = new URL(link.trim())
  if (url.protocol !== 'versaloom-direct:') return nothing
  const parameters = readParameters(url)
  const type = parameters.get('type')?.toLowerCase() ?? ''
  const path = `${url.host}${url.pathname}`.toLowerCase()
  const isRecovery = /recovery|update-password/.test(path) || type === 'recovery'
  const isSignup = /signup|confirm/.test(path) || type === 'signup'
  if (!isRecovery && !isSignup && !['magiclink', 'invite', 'email_change'].includes(type)) return nothing

  const code = parameters.get('code')?.trim()
  if (code) return { route: 'exchangeCode', isRecovery, isSignup, code }
  const error = ['error_description', 'error_code', 'error'].map((name) => parameters.get(name)).find(Boolean)
  if (error) return { route: 'codelessError', isRecovery, isSignup, error }
  const hasTokens = parameters.get('access_token') || parameters.get('refresh_token')
  return { route: hasTokens ? 'implicitSession' : 'codelessBare', isRecovery, isSignup }
}
