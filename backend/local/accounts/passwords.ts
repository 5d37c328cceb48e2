/*
 * Makes and checks salted scrypt hashes, and refuses passwords of unfit length. A hash carries its
 * own salt, so checking means hashing again with that salt and comparing the whole texts.
 */
import { randomBytes, scrypt } from 'node:crypto'
import { promisify } from 'node:util'
import { isSame } from '../keys.ts'
import { AccountFault } from './accountFault.ts'

/**
 * The function has several signatures, and the cast picks the one without options.
 */
const derive = promisify(scrypt) as (password: string, salt: string, length: number) => Promise<Buffer>

export async function hashPassword(password: string, salt = randomBytes(16).toString('base64url')) {
  return `$scrypt$${salt}$${(await derive(password, salt, 32)).toString('base64url')}`
}

export async function matchesPassword(password: string, hash: string | null): Promise<boolean> {
  // '$scrypt$salt$hash' splits into '', 'scrypt', salt and hash, so the salt is at 2.
  const salt = hash?.split('$')[2]
  // An unknown address takes as long as a wrong password.
  return isSame(await hashPassword(password, salt ?? 'nobody'), hash ?? '')
}

export function checkPassword(password: string, shortest: number): void {
  // Counts bytes, not letters: 40 times 'é' makes 80 and is refused.
  if (Buffer.byteLength(password) > 72)
    throw new AccountFault(400, 'validation_failed', 'Password cannot be longer than 72 characters')
  if (password.length < shortest)
    throw new AccountFault(422, 'weak_password', `Password should be at least ${shortest} characters.`, {
      weak_password: { reasons: ['length'] },
    })
}
