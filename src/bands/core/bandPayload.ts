import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { ServerRow } from '../../db/model/serverRow.ts'

/** What the server has of a band's song. */
export interface BandPayload {
  readonly payload: string
  /** Changes with the song and with the band's key. */
  readonly payload_hash: string
}

const digest = (bytes: Uint8Array): string => Uint8Array.from(sha256(bytes)).toBase64()

export async function closePayload(keyring: E2eeKeyring, content: ServerRow): Promise<BandPayload> {
  const json = JSON.stringify(content)
  const digests = [utf8ToBytes(json), keyring.bytes].map(digest)
  return {
    payload: await keyring.encryptColumnValue(json),
    payload_hash: digest(utf8ToBytes(digests.join('|'))),
  }
}

/** Other versions of the app may know more of a song. `undefined` for what another key has closed. */
export async function openPayload(
  { decryptColumnValue }: Pick<E2eeKeyring, 'decryptColumnValue'>,
  payload: string,
): Promise<ServerRow | undefined> {
  try {
    const content: unknown = JSON.parse((await decryptColumnValue(payload)) ?? '')
    return typeof content === 'object' && content !== null && !Array.isArray(content)
      ? (content as ServerRow)
      : undefined
  } catch {
    return undefined
  }
}

/** Each payload begins with a number that is drawn once. */
export const payloadStartOf = (payload: string): string => payload.slice(0, 16)
