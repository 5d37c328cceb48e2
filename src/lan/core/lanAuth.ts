import type { Clock } from '../../platform/clock.ts'
import type { Random } from '../../platform/random.ts'
import { type LanIdentity, toBase64Url } from './lanIdentity.ts'

export const lanAuthHeader = 'x-vlm-lan-auth'

/** In seconds. The clocks of two devices may differ by so much. */
const allowedSkew = 300

const mostNonces = 4096

export type LanSyncAuthVerdict = 'missing' | 'malformed' | 'badMac' | 'stale' | 'replayed' | 'ok'

interface Request {
  readonly method: string
  readonly path: string
}

interface Needs {
  readonly identity: Pick<LanIdentity, 'signRequest'>
  readonly clock: Pick<Clock, 'now'>
}

const secondsOf = (clock: Needs['clock']) => Math.floor(clock.now() / 1000)

/** Shows that a request comes from a device of the account. It holds for this request, now, and once. */
export function makeLanAuthToken(
  { identity, clock, random }: Needs & { readonly random: Pick<Random, 'bytes'> },
  { method, path }: Request,
): string {
  const [seconds, nonce] = [String(secondsOf(clock)), toBase64Url(random.bytes(16))]
  return `v1.${seconds}.${nonce}.${identity.signRequest(method.toUpperCase(), path, seconds, nonce)}`
}

/** Judges tokens, and remembers each that was good for as long as it could be sent again. */
export function createLanAuthVerifier({ identity, clock }: Needs) {
  const nonces = new Map<string, number>()

  const remember = (nonce: string): boolean => {
    const now = clock.now()
    // They stand in the order of their times.
    for (const [old, time] of nonces) {
      if (time >= now - 2 * allowedSkew * 1000) break
      nonces.delete(old)
    }
    if (nonces.has(nonce)) return false
    if (nonces.size >= mostNonces) nonces.delete(nonces.keys().next().value!)
    nonces.set(nonce, now)
    return true
  }

  return ({ method, path }: Request, token: string | undefined): LanSyncAuthVerdict => {
    if (!token) return 'missing'
    const [, seconds, nonce, tag] = /^v1\.(\d{1,15})\.([\w-]{22})\.([\w-]{43})$/.exec(token) ?? []
    if (!seconds || !nonce || !tag) return 'malformed'
    if (!isSame(identity.signRequest(method.toUpperCase(), path, String(Number(seconds)), nonce), tag))
      return 'badMac'
    if (Math.abs(secondsOf(clock) - Number(seconds)) > allowedSkew) return 'stale'
    return remember(nonce) ? 'ok' : 'replayed'
  }
}

/** Takes equally long wherever they differ. */
function isSame(one: string, other: string): boolean {
  let difference = one.length ^ other.length
  for (let index = 0; index < one.length; index++)
    difference |= one.charCodeAt(index) ^ other.charCodeAt(index)
  return difference === 0
}
