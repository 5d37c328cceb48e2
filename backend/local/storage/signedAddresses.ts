/*
 * Signs and checks tokens that carry an action, a file and an expiry. Nothing is stored: `read`
 * relies on the signature made with the same secret.
 */
import { readToken, writeToken } from '../tokens.ts'
import { StorageFault } from './storageFault.ts'

type Action = 'download' | 'upload'

/** Whoever has such an address may do one thing with one file, for a while. */
export const createSignedAddresses = (secret: string) => ({
  sign: (action: Action, file: string, seconds: number, overwrites = false): string =>
    writeToken({ action, file, overwrites, exp: Math.floor(Date.now() / 1000) + seconds }, secret),

  read: (action: Action, file: string, token: string | null): { readonly overwrites: boolean } => {
    const reading = readToken(token ?? '', secret)
    if ('fault' in reading) throw new StorageFault(400, 'InvalidJWT', `The address is ${reading.fault}`)
    // A token can be genuine and unexpired yet made for another file, or for downloading instead
    // of uploading.
    if (reading.claims.action !== action || reading.claims.file !== file)
      throw new StorageFault(400, 'InvalidSignature', 'Invalid signature')
    return { overwrites: reading.claims.overwrites === true }
  },
})
