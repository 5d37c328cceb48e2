import type { SupabaseClient } from '@supabase/supabase-js'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import { importReceivedShare, type ReceivedShareImport } from '../../transfer/core/importReceivedShare.ts'
import { NotASetlistFileError } from '../../transfer/model/setlistFile.ts'
import { mostUnpackedBytes } from '../../transfer/model/zipEntries.ts'
import { type Fields, isObject } from '../model/fields.ts'
import { shareLimits } from '../model/shareLimits.ts'
import { SharingError } from '../model/sharingError.ts'
import { callFunction } from './callFunction.ts'
import { createImportedShares, type TakenShare } from './importedShares.ts'

type Needs = Parameters<typeof importReceivedShare>[0] &
  Pick<Platform, 'web'> & {
    readonly clock: Pick<Clock, 'now'>
    readonly log: Pick<Log, 'logBasic'>
    readonly client: () => Promise<SupabaseClient>
  }

export interface ReceivedShare extends TakenShare {
  /** Absent when the songs came earlier and only the server had not heard of it. */
  readonly lastSongId?: string
  readonly setlistId?: string
}

const downloadPatience = 10 * 60_000

/** Takes what other musicians have sent into the library. */
export function createShareReceipt(needs: Needs) {
  const { log, client } = needs
  const imported = createImportedShares(needs)
  const underway = new Map<string, Promise<ReceivedShare>>()

  const ask = async (action: string, id: string) =>
    callFunction(await client(), 'share-transfer', { action, id })

  /** The songs are here already: that the share is gone meanwhile, as after a block, is no fault. */
  const confirm = async (id: string): Promise<void> => {
    try {
      await ask('confirm', id)
    } catch (error) {
      if (!(error instanceof SharingError) || error.code !== 'share_not_found') throw error
    }
    imported.remove(id)
  }

  const receive = async (id: string): Promise<ReceivedShare> => {
    const known = imported.find(id)
    if (known) {
      await confirm(id)
      log.logBasic('share_receive', 'confirm_only_retry', { share: id })
      return known
    }
    const { sender_name, kind, payload, downloads } = await ask('accept', id)
    const sender = typeof sender_name === 'string' ? sender_name : ''
    const content = {
      // What the server says of it counts: the payload is the sender's.
      payload: { ...(isObject(payload) ? payload : {}), kind },
      files: await downloadSheets(needs, downloads),
    }
    if (songsIn(content.payload) > shareLimits.songs) throw new SharingError('damaged_share')
    const summarize = ({ songIds, setlist }: ReceivedShareImport): TakenShare => ({
      songs: songIds.length,
      sender,
      ...(setlist && { setlist: setlist.title }),
    })
    const taken = await importReceivedShare(needs, content, {
      // With the songs or not at all: a crash in between would bring them twice.
      alsoWrite: (songs) => imported.add(id, summarize(songs)),
    }).catch((error) => {
      throw error instanceof NotASetlistFileError ? new SharingError('damaged_share') : error
    })
    await confirm(id)
    return { ...summarize(taken), lastSongId: taken.songIds.at(-1), setlistId: taken.setlist?.id }
  }

  return {
    /** May be called again until it has worked: the songs come once. */
    receiveShare: (id: string): Promise<ReceivedShare> => {
      const running = underway.get(id) ?? receive(id).finally(() => underway.delete(id))
      underway.set(id, running)
      return running
    },

    declineShare: async (id: string): Promise<void> => {
      await ask('decline', id)
    },
  }
}

/** All sheets together have the room of an unpacked archive, whatever their sender has said of their size. */
async function downloadSheets({ web }: Needs, downloads: unknown): Promise<ReadonlyMap<number, Uint8Array>> {
  const files = new Map<number, Uint8Array>()
  let room = mostUnpackedBytes
  for (const download of Array.isArray(downloads) ? downloads : []) {
    const { index, signed_url: address } = isObject(download) ? download : {}
    if (!Number.isInteger(index) || typeof address !== 'string') throw new SharingError('damaged_share')
    const bytes = Math.min(room, shareLimits.sheetBytes)
    const { status, body } = await web.get(address, {}, { bytes, milliseconds: downloadPatience })
    if (status < 200 || status > 299) throw new SharingError('storage_download_failed', `HTTP ${status}`)
    room -= body.length
    files.set(index as number, body)
  }
  return files
}

function songsIn({ setlist }: Fields): number {
  const entries = isObject(setlist) ? setlist.entries : undefined
  return Array.isArray(entries) ? entries.length : 1
}
