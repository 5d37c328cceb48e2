import { hkdf } from '@noble/hashes/hkdf.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import type { Random } from '../../platform/random.ts'
import { createE2eeKeyring, fromBase64 } from './e2eeKeyring.ts'
import { type X25519KeyPair, x25519, x25519KeyPairFromSeed } from './x25519.ts'

interface Needs {
  readonly random: Pick<Random, 'bytes'>
}

const label = utf8ToBytes('vlm-sealedbox-v1')

/** The sender's key, nonce, tag and at least one byte. */
const shortestBox = 32 + 12 + 16 + 1

const boxKeyring = (sharedSecret: Uint8Array<ArrayBuffer>, needs: Needs) =>
  createE2eeKeyring(hkdf(sha256, sharedSecret, label, undefined, 32), needs)

/** Closes a short secret for one person, of whom only the public key is known. Everybody can. */
export async function sealBox(
  plain: Uint8Array<ArrayBuffer>,
  publicKey: Uint8Array<ArrayBuffer>,
  needs: Needs,
): Promise<string> {
  if (publicKey.length !== 32) throw new Error('recipient public key must be 32 bytes')
  const once = await x25519KeyPairFromSeed(needs.random.bytes(32))
  const closed = await boxKeyring(await x25519(once.secretKey, publicKey), needs).encryptBytes(plain)
  return new Uint8Array([...once.publicKey, ...closed]).toBase64()
}

/** `undefined` for a box that was closed for somebody else, or damaged. */
export async function openSealedBox(
  { secretKey }: X25519KeyPair,
  text: string,
  needs: Needs,
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const box = fromBase64(text)
  if (!box || box.length < shortestBox) return undefined
  const sharedSecret = await x25519(secretKey, box.subarray(0, 32)).catch(() => undefined)
  return sharedSecret && boxKeyring(sharedSecret, needs).decryptBytes(box.subarray(32))
}
