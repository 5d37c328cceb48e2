import type { Caller } from './database.ts'
import { isSame, type Keys } from './keys.ts'
import { readToken } from './tokens.ts'

export type TokenFault = 'malformed' | 'forged' | 'expired'

/**
 * Every request names one of the keys, which other users of this computer do not have, and may carry the token of an
 * account. Returns nothing without a key.
 */
export function identify(
  { publicKey, serviceKey, secret }: Keys,
  key: string | null,
  bearer: string | null,
): Caller | TokenFault | undefined {
  const known = [publicKey, serviceKey]
  if (!key || !known.some((one) => isSame(one, key))) return undefined
  const token = bearer?.replace(/^Bearer /i, '') || key
  if (isSame(token, serviceKey)) return { role: 'service_role', claims: undefined }
  // A client that is not signed in sends its key as token too.
  if (isSame(token, publicKey)) return { role: 'anon', claims: undefined }
  const reading = readToken(token, secret)
  return 'fault' in reading ? reading.fault : { role: 'authenticated', claims: reading.claims }
}
