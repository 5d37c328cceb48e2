/*
 * Makes a fresh Ed25519 key pair for a leader, and checks what was signed with one. Both sides
 * build the signed bytes with wordsOf from the event and the payload without its signature, sorted
 * by key, so a changed field or another event fails the check.
 */
import type { LeaderEvent, Payload } from '../model/leaderMessages.ts'

/** Signs what a leader sends: the server does not tell the others who speaks. */
export async function createSigner() {
  const pair = await crypto.subtle.generateKey('Ed25519', true, ['sign', 'verify'])
  const publicKey = new Uint8Array(await crypto.subtle.exportKey('raw', pair.publicKey))
  return {
    publicKey: publicKey.toBase64(),
    sign: async (event: LeaderEvent, payload: Payload): Promise<Payload> => {
      const signature = await crypto.subtle.sign('Ed25519', pair.privateKey, wordsOf(event, payload))
      return { ...payload, signature: new Uint8Array(signature).toBase64() }
    },
  }
}

export async function isSignedWith(
  publicKey: string,
  event: LeaderEvent,
  { signature, ...payload }: Payload,
): Promise<boolean> {
  if (typeof signature !== 'string') return false
  // A key or signature that cannot be decoded or imported throws. That counts as not signed, so
  // callers get false instead of an error.
  try {
    const key = await crypto.subtle.importKey('raw', Uint8Array.fromBase64(publicKey), 'Ed25519', false, [
      'verify',
    ])
    return await crypto.subtle.verify(
      'Ed25519',
      key,
      Uint8Array.fromBase64(signature),
      wordsOf(event, payload),
    )
  } catch {
    return false
  }
}

/** Keys arrive in any order. */
const wordsOf = (event: string, payload: Payload): Uint8Array<ArrayBuffer> =>
  new TextEncoder().encode(
    JSON.stringify([event, Object.entries(payload).sort(([a], [b]) => (a < b ? -1 : 1))]),
  )
