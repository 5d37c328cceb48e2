/*
 * Sends a song or a setlist in two stages: the payload and a list of its files go to the server,
 * which answers with shares and upload addresses, and then the file bytes go to those addresses.
 * Everything is packed and measured locally first, so a thing that is not found or too large fails
 * before the server hears of it. The position of a file in the packed list ties the two stages
 * together. An upload that fails leads to cancelling the shares just made.
 */
import type { SupabaseClient } from '@supabase/supabase-js'
import type { Platform } from '../../platform/platform.ts'
import {
  buildSetlistBundle,
  buildSongSharePayload,
  type SetlistBundle,
} from '../../setlists/core/setlistBundle.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath } from '../../song/model/attachmentPath.ts'
import { mostUnpackedBytes } from '../../transfer/model/zipEntries.ts'
import { isObject } from '../model/fields.ts'
import { shareLimits } from '../model/shareLimits.ts'
import { SharingError } from '../model/sharingError.ts'
import { callFunction } from './callFunction.ts'

export interface SheetFetcher {
  /** For a sheet that another device has made. */
  readonly fetchSheet: (songId: string) => Promise<unknown>
}

type Needs = Parameters<typeof buildSetlistBundle>[0] &
  SheetFetcher &
  Pick<Platform, 'web'> & { readonly client: () => Promise<SupabaseClient> }

export interface SharedThing {
  readonly kind: 'song' | 'setlist'
  readonly id: string
  /** What was written into an open song and is not saved yet. */
  readonly unsavedText?: string | undefined
}

/**
 * Ten minutes in milliseconds, granted to each file anew.
 */
const uploadPatience = 10 * 60_000

/**
 * Sends a song or a setlist with its sheets to other accounts: to all of them or to none. Returns how many sheets stay
 * behind, because their files could not be brought here.
 */
export async function sendShare(
  needs: Needs,
  thing: SharedThing,
  recipientIds: readonly string[],
): Promise<number> {
  const { payload, files } = await pack(needs, thing)
  const songs = payload.kind === 'song' ? [payload.song] : payload.setlist.entries.map(({ song }) => song)
  // In a setlist of 5 songs, of which 2 are sheets and one of these has no attachment, this is 1:
  // the setlist still goes, and the caller learns of the gap.
  const missing = songs.filter((song) => song.contentKind === 'sheet' && !song.attachment).length
  // Nothing would be left of it.
  if (payload.kind === 'song' && missing) throw new SharingError('sheet_missing')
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
    // `allSettled` waits for each cancellation and passes over those that fail, so one failure
    // neither stops the others nor replaces the upload error thrown below.
    await Promise.allSettled(made.map(({ id }) => cancel(id)))
    throw new SharingError('upload_failed', String(error))
  }
  return missing
}

/**
 * `?1` is compared with song ids and with setlist ids, so one query serves both kinds; entries
 * marked as deleted from a setlist do not count.
 */
const selectSheets = `
  SELECT id, attachment_json AS sheet FROM songs
  WHERE song_content_kind = 'sheet' AND attachment_json IS NOT NULL AND (id = ?1 OR id IN (
    SELECT song_id FROM setlist_songs WHERE setlist_id = ?1 AND deleted_at IS NULL
  ))`

async function fetchMissingSheets({ db, files, fetchSheet }: Needs, thingId: string): Promise<void> {
  for (const { id, sheet } of db.all<{ id: string; sheet: string }>(selectSheets, thingId)) {
    const described = parseAttachmentDescriptor(sheet)
    const path = described && safeAttachmentPath(described.localRelativePath)
    // Descriptors that do not parse or give no usable path are skipped, as are files already here.
    if (path && !(await files.support.entry(path))) await fetchSheet(id)
  }
}

async function pack(needs: Needs, { kind, id, unsavedText }: SharedThing): Promise<SetlistBundle> {
  await fetchMissingSheets(needs, id)
  const bundle = await (kind === 'song' ? buildSongSharePayload(needs, id) : buildSetlistBundle(needs, id))
  if (!bundle) throw new SharingError('not_found')
  const { payload, files } = bundle
  // The payload is measured in UTF-16 units of its JSON, the sheets in bytes, singly and as a sum;
  // a value equal to its limit passes.
  const isTooLarge =
    (payload.kind === 'setlist' && payload.setlist.entries.length > shareLimits.songs) ||
    JSON.stringify(payload).length > shareLimits.payloadLength ||
    files.length > shareLimits.sheets ||
    files.some(({ content }) => content.length > shareLimits.sheetBytes) ||
    files.reduce((sum, { content }) => sum + content.length, 0) > mostUnpackedBytes
  if (isTooLarge) throw new SharingError('too_large')
  // An empty `unsavedText` counts as text and replaces the stored one; only undefined keeps it.
  if (payload.kind === 'setlist' || unsavedText === undefined) return bundle
  return { files, payload: { ...payload, song: { ...payload.song, chordproText: unsavedText } } }
}

async function upload({ web }: Needs, files: SetlistBundle['files'], addresses: unknown): Promise<void> {
  for (const { index, signed_url: address } of (Array.isArray(addresses) ? addresses : []).filter(isObject)) {
    // `index` points into the list as it was announced, so `files` must keep its order; with 2
    // files, an index of 2 finds nothing and throws.
    const file = files[Number(index)]
    if (!file || typeof address !== 'string')
      throw new Error('The server asked for a sheet that there is not')
    const limits = { milliseconds: uploadPatience }
    const status = await web.put(address, file.content, file.mime, limits)
    if (status < 200 || status > 299) throw new Error(`HTTP ${status}`)
  }
}
