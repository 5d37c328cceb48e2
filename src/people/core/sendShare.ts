import type { SupabaseClient } from '@supabase/supabase-js'
import type { Platform } from '../../platform/platform.ts'
import {
  buildSetlistBundle,
  buildSongSharePayload,
  type SetlistBundle,
} from '../../setlists/core/setlistBundle.ts'
import { mostUnpackedBytes } from '../../transfer/model/zipEntries.ts'
import { isObject } from '../model/fields.ts'
import { shareLimits } from '../model/shareLimits.ts'
import { SharingError } from '../model/sharingError.ts'
import { callFunction } from './callFunction.ts'

type Needs = Parameters<typeof buildSetlistBundle>[0] &
  Pick<Platform, 'web'> & { readonly client: () => Promise<SupabaseClient> }

export interface SharedThing {
  readonly kind: 'song' | 'setlist'
  readonly id: string
  /** What was written into an open song and is not saved yet. */
  readonly unsavedText?: string | undefined
}

const uploadPatience = 10 * 60_000

/** Sends a song or a setlist with its sheets to other accounts: to all of them or to none. */
export async function sendShare(
  needs: Needs,
  thing: SharedThing,
  recipientIds: readonly string[],
): Promise<void> {
  const { payload, files } = await pack(needs, thing)
  const server = await needs.client()
  const { shares } = await callFunction(server, 'share-transfer', {
    action: 'send',
    recipient_ids: recipientIds,
    kind: payload.kind,
    payload_json: payload,
    attachments: files.map(({ sha256, content }, index) => ({ index, sha256, bytes: content.length })),
  })
  const made = (Array.isArray(shares) ? shares : []).filter(isObject)
  try {
    for (const { upload_urls: addresses } of made) await upload(needs, files, addresses)
  } catch (error) {
    // Some of them may be complete: nobody shall get what its sender takes for unsent.
    const cancel = (id: unknown) => callFunction(server, 'share-transfer', { action: 'cancel', id })
    await Promise.allSettled(made.map(({ id }) => cancel(id)))
    throw new SharingError('upload_failed', String(error))
  }
}

async function pack(needs: Needs, { kind, id, unsavedText }: SharedThing): Promise<SetlistBundle> {
  const bundle = await (kind === 'song' ? buildSongSharePayload(needs, id) : buildSetlistBundle(needs, id))
  if (!bundle) throw new SharingError('not_found')
  const { payload, files } = bundle
  const isTooLarge =
    (payload.kind === 'setlist' && payload.setlist.entries.length > shareLimits.songs) ||
    JSON.stringify(payload).length > shareLimits.payloadLength ||
    files.length > shareLimits.sheets ||
    files.some(({ content }) => content.length > shareLimits.sheetBytes) ||
    files.reduce((sum, { content }) => sum + content.length, 0) > mostUnpackedBytes
  if (isTooLarge) throw new SharingError('too_large')
  if (payload.kind === 'setlist' || unsavedText === undefined) return bundle
  return { files, payload: { ...payload, song: { ...payload.song, chordproText: unsavedText } } }
}

async function upload({ web }: Needs, files: SetlistBundle['files'], addresses: unknown): Promise<void> {
  for (const { index, signed_url: address } of (Array.isArray(addresses) ? addresses : []).filter(isObject)) {
    const file = files[Number(index)]
    if (!file || typeof address !== 'string')
      throw new Error('The server asked for a sheet that there is not')
    const limits = { milliseconds: uploadPatience }
    const status = await web.put(address, file.content, file.mime, limits)
    if (status < 200 || status > 299) throw new Error(`HTTP ${status}`)
  }
}
