import { hkdf } from '@noble/hashes/hkdf.js'
import { hmac } from '@noble/hashes/hmac.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { ServerRow } from './syncServer.ts'

// A song on the server names the texts that it has held, the newest last. So a device whose answer got lost finds out
// which of its texts had arrived, and on which one the others went on.

const mostMarks = 20
const keys = new WeakMap<E2eeKeyring, Uint8Array>()

/** Tells two texts apart. Without the key of the account it says nothing of either. */
export function markOfText(keyring: E2eeKeyring, text: string | null): string {
  const key = keys.get(keyring) ?? hkdf(sha256, keyring.bytes, undefined, utf8ToBytes('text marks'), 32)
  keys.set(keyring, key)
  return Uint8Array.from(hmac(sha256, key, utf8ToBytes(text ?? '')).subarray(0, 9)).toBase64()
}

export const textMarksOf = ({ text_marks }: ServerRow): readonly string[] =>
  typeof text_marks === 'string' ? text_marks.split(' ') : []

/** Belongs to each text that is sent. */
export const withTextMark = (marks: readonly string[], mark: string): string =>
  [...marks, mark].slice(-mostMarks).join(' ')
