import { isSame, sign } from './keys.ts'

/** Both sides prove that they know the secret: another user's program may have taken the port, or asked for it. */
export const leaseProof = (side: 'app' | 'server', challenge: string, secret: string): string =>
  sign(`lease of ${side} ${challenge}`, secret)

interface Needs {
  readonly secret: string
  /** For how long, in milliseconds, the server waits for somebody. */
  readonly patience: number
  readonly whenAlone: () => void
  /** The app has been updated while this server ran: a new one takes over. */
  readonly isOutdated: () => boolean
}

/** Whoever needs the server holds an answer of it open. When nobody has for a while, it may end. */
export function createLeases({ secret, patience, whenAlone, isOutdated }: Needs) {
  const encoder = new TextEncoder()
  let held = 0
  let waiting = setTimeout(whenAlone, patience)

  const take = () => {
    held++
    clearTimeout(waiting)
  }
  const leave = () => {
    held--
    if (!held) waiting = setTimeout(whenAlone, patience)
  }

  return {
    answer: (query: URLSearchParams): Response => {
      const challenge = query.get('challenge') ?? ''
      if (!isSame(query.get('proof') ?? '', leaseProof('app', challenge, secret)))
        return new Response(null, { status: 403 })
      if (isOutdated()) {
        whenAlone()
        return new Response(null, { status: 503 })
      }
      const body = new ReadableStream({
        start: (controller) => {
          take()
          controller.enqueue(encoder.encode(leaseProof('server', challenge, secret)))
        },
        cancel: leave,
      })
      return new Response(body)
    },
    close: () => clearTimeout(waiting),
  }
}
