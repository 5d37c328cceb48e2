/*
 * Encrypts and decrypts bytes and column texts with AES-GCM under one 32-byte key. The text
 * methods wrap the byte methods in UTF-8 and Base64, and the key is imported at first use and then
 * shared by all calls. Input that cannot be opened gives `undefined` rather than an error.
 */
import type { Random } from '../../platform/random.ts'

const nonceLength = 12
const tagLength = 16

/** A 32-byte key with what it opens and closes. Nothing of it leaves the core. */
export interface E2eeKeyring {
  readonly bytes: Uint8Array<ArrayBuffer>
  /** Nonce, ciphertext and tag in one. */
  encryptBytes(plain: Uint8Array<ArrayBuffer>): Promise<Uint8Array<ArrayBuffer>>
  /** `undefined` for what another key has closed, and for what was never closed. */
  decryptBytes(box: Uint8Array<ArrayBuffer>): Promise<Uint8Array<ArrayBuffer> | undefined>
  encryptColumnValue(text: string): Promise<string>
  decryptColumnValue(text: string): Promise<string | undefined>
}

export function createE2eeKeyring(
  secret: Uint8Array,
  { random }: { readonly random: Pick<Random, 'bytes'> },
): E2eeKeyring {
  if (secret.length !== 32) throw new Error('A key has 32 bytes.')
  // A copy, so that a caller who later overwrites `secret` does not change the key.
  const bytes = Uint8Array.from(secret)
  let imported: Promise<CryptoKey> | undefined
  const key = () =>
    (imported ??= crypto.subtle.importKey('raw', bytes, 'AES-GCM', false, ['encrypt', 'decrypt']))

  const encryptBytes = async (plain: Uint8Array<ArrayBuffer>): Promise<Uint8Array<ArrayBuffer>> => {
    // New for each call: AES-GCM loses its protection when a nonce is repeated under the same key.
    const nonce = random.bytes(nonceLength)
    const closed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv: nonce }, await key(), plain)
    // A plain text of 32 bytes gives a box of 12 + 32 + 16 = 60; WebCrypto has already put the tag
    // behind the ciphertext.
    const box = new Uint8Array(nonceLength + closed.byteLength)
    box.set(nonce)
    box.set(new Uint8Array(closed), nonceLength)
    return box
  }

  const decryptBytes = async (box: Uint8Array<ArrayBuffer>): Promise<Uint8Array<ArrayBuffer> | undefined> => {
    // Fewer than 28 bytes cannot hold even a nonce and a tag.
    if (box.length < nonceLength + tagLength) return undefined
    const algorithm = { name: 'AES-GCM', iv: box.subarray(0, nonceLength) }
    return crypto.subtle
      .decrypt(algorithm, await key(), box.subarray(nonceLength))
      .then((plain) => new Uint8Array(plain))
      .catch(() => undefined)
  }

  return {
    bytes,
    encryptBytes,
    decryptBytes,
    encryptColumnValue: async (text) => (await encryptBytes(new TextEncoder().encode(text))).toBase64(),
    decryptColumnValue: async (text) => {
      const box = fromBase64(text)
      const plain = box && (await decryptBytes(box))
      try {
        // `fatal` makes bytes that are no UTF-8 throw instead of being replaced, and `ignoreBOM`
        // keeps a leading byte order mark, so the text returns unchanged.
        return plain && new TextDecoder('utf-8', { fatal: true, ignoreBOM: true }).decode(plain)
      } catch {
        return undefined
      }
    },
  }
}

export function fromBase64(text: string): Uint8Array<ArrayBuffer> | undefined {
  try {
    return Uint8Array.fromBase64(text.trim())
  } catch {
    return undefined
  }
}
