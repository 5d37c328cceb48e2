import { hmac } from '@noble/hashes/hmac.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** Every device must compute the same. */
const label = utf8ToBytes('vlm-key-fp-v2')

/** Names a key without telling anything of it. */
export const keyFingerprint = (key: Uint8Array): string =>
  `v2:${bytesToHex(hmac(sha256, key, label).subarray(0, 8))}`

/** What early versions published: a piece of the key itself. It is computed to compare, never stored or sent. */
const legacyKeyFingerprint = (key: Uint8Array): string => bytesToHex(key.subarray(0, 4))

type KeyFingerprintComparison = 'match' | 'mismatch' | 'unknownFormat'

export function compareKeyFingerprint(key: Uint8Array, stored: string): KeyFingerprintComparison {
  const text = stored.trim()
  if (/^v(?!2:)\d+:/.test(text)) return 'unknownFormat'
  const own = text.startsWith('v2:') ? keyFingerprint(key) : legacyKeyFingerprint(key)
  return text === own ? 'match' : 'mismatch'
}
