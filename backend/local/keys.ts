import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'

/** Made once for each installation. Only its owner can read them: whoever has one of them reaches the server. */
export interface Keys {
  readonly publicKey: string
  /** Passes all row rules. */
  readonly serviceKey: string
  /** Signs tokens, links and addresses of files. */
  readonly secret: string
}

export function keepKeys(path: string): Keys {
  try {
    return JSON.parse(readFileSync(path, 'utf8')) as Keys
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error
    const keys = {
      publicKey: `sb_publishable_${newSecret()}`,
      serviceKey: `sb_secret_${newSecret()}`,
      secret: newSecret(),
    }
    writeFileSync(path, JSON.stringify(keys), { mode: 0o600, flag: 'wx' })
    return keys
  }
}

export const newSecret = () => randomBytes(32).toString('base64url')

export const sign = (text: string, secret: string): string =>
  createHmac('sha256', secret).update(text).digest('base64url')

export function isSame(a: string, b: string): boolean {
  const [left, right] = [Buffer.from(a), Buffer.from(b)]
  return left.length === right.length && timingSafeEqual(left, right)
}
