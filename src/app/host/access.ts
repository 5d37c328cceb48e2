import { randomBytes, timingSafeEqual } from 'node:crypto'
import type { IncomingMessage } from 'node:http'

/**
 * Decides who may talk to the core: only a page that it served itself. A start makes a new secret, which a page gets
 * as a cookie in exchange for a ticket; a ticket works once. A page that was open while the core started anew shows
 * the secret of the run before and gets the new one.
 */
export function createAccess({ port, earlierSecrets }: { port: number; earlierSecrets: readonly string[] }) {
  const secret = newSecret()
  const cookieName = `versaloom-${port}`
  const tickets = new Set<string>()
  const hosts = new Set([`127.0.0.1:${port}`, `localhost:${port}`])

  const shownSecret = (request: IncomingMessage): string | undefined =>
    request.headers.cookie
      ?.split('; ')
      .find((pair) => pair.startsWith(`${cookieName}=`))
      ?.slice(cookieName.length + 1)

  return {
    secret,

    /** The header that hands the secret over: scripts cannot read it, other sites cannot make a browser send it. */
    cookie: `${cookieName}=${secret}; Path=/; HttpOnly; SameSite=Strict; Max-Age=31536000`,

    newTicket: (): string => {
      const ticket = newSecret()
      tickets.add(ticket)
      return ticket
    },

    redeemTicket: (ticket: string): boolean => tickets.delete(ticket),

    /** A foreign Host is another site that had its name point here; a foreign Origin is another site's page. */
    comesFromOurPage: (request: IncomingMessage): boolean => {
      const { host, origin } = request.headers
      if (!host || !hosts.has(host)) return false
      return origin === undefined
        ? request.method === 'GET' && !request.headers.upgrade
        : origin === `http://${host}`
    },

    knows: (request: IncomingMessage): boolean => {
      const shown = shownSecret(request)
      return shown !== undefined && [secret, ...earlierSecrets].some((known) => sameSecret(known, shown))
    },
  }
}

const newSecret = () => randomBytes(32).toString('base64url')

export function sameSecret(a: string, b: string): boolean {
  const [left, right] = [Buffer.from(a), Buffer.from(b)]
  return left.length === right.length && timingSafeEqual(left, right)
}
