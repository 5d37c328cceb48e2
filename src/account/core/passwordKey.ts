/*
 * Turns e-mail address and password into a keyring that closes and opens the account's data key.
 * Both sides must derive it from the same address and password, or unwrapping yields `undefined`.
 */
import type { Random } from '../../platform/random.ts'
import { createE2eeKeyring, type E2eeKeyring, fromBase64 } from './e2eeKeyring.ts'

interface Needs {
  readonly random: Pick<Random, 'bytes'>
}

/** The password is taken as it was typed; an address is the same in capital letters. */
export async function deriveKeyEncryptionKey(
  email: string,
  password: string,
  needs: Needs,
): Promise<E2eeKeyring> {
  const encode = (text: string) => new TextEncoder().encode(text)
  const typed = await crypto.subtle.importKey('raw', encode(password), 'PBKDF2', false, ['deriveBits'])
  // The address is the salt, so a changed address gives another key even with the same password.
  const salt = encode(email.toLowerCase().trim())
  const algorithm = { name: 'PBKDF2', hash: 'SHA-256', salt, iterations: 100_000 }
  return createE2eeKeyring(new Uint8Array(await crypto.subtle.deriveBits(algorithm, typed, 256)), needs)
}

export const wrapDataKey = async (passwordKey: E2eeKeyring, key: E2eeKeyring): Promise<string> =>
  (await passwordKey.encryptBytes(key.bytes)).toBase64()

/** `undefined` when another password has closed it. */
export async function unwrapDataKey(
  passwordKey: E2eeKeyring,
  wrap: string | null,
  needs: Needs,
): Promise<E2eeKeyring | undefined> {
  const box = fromBase64(wrap ?? '')
  const bytes = box && (await passwordKey.decryptBytes(box))
  // The length is checked first because `createE2eeKeyring` throws for anything but 32 bytes.
  return bytes?.length === 32 ? createE2eeKeyring(bytes, needs) : undefined
}
