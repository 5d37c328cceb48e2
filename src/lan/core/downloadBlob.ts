import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Files } from '../../platform/files.ts'
import type { LanPeer } from '../model/lanPeer.ts'
import type { AskPeer } from './askPeer.ts'
import type { BlobPlace } from './blobPlace.ts'
import type { LanSyncItem } from './planLanSync.ts'

export interface DownloadNeeds {
  readonly files: Files
  readonly log: Pick<Log, 'logAdvanced' | 'logEventUngated'>
  readonly askPeer: AskPeer
  /** The device does not answer: whoever asks next leaves it out. */
  readonly onLost: (peer: LanPeer) => void
  readonly isLost: (peer: LanPeer) => boolean
  readonly onBytes: (count: number) => void
}

export type DownloadFailure =
  /** No device has this file any more, or what it sent is another one. */
  'rejected' | 'transport' | 'storage'

/** In milliseconds. How long all of it takes does not matter, as long as something comes. */
const longestSilence = 20_000

let arrivals = 0

/**
 * Brings a file beside its place, written while it comes and checked by its content. Each device that has it is asked
 * until one gives it. Returns where it lies, for whoever moves it into its place.
 */
export async function downloadBlob(
  needs: DownloadNeeds,
  { blob, peers }: LanSyncItem,
  { root, path }: BlobPlace,
): Promise<{ readonly arrived: string } | DownloadFailure> {
  const folder = needs.files[root]
  const arrived = `${path}.${++arrivals}.arrived`
  let failure: DownloadFailure = 'transport'
  for (const peer of peers) {
    if (needs.isLost(peer)) continue
    const outcome = await receive(needs, peer, blob, (body) => folder.write(arrived, body))
    if (outcome === 'received' && (await folder.digest(arrived)) === blob.hash) return { arrived }
    await folder.remove(arrived)
    failure = outcome === 'received' ? 'rejected' : outcome
    needs.log.logAdvanced('lan_sync', 'download failed', { kind: blob.kind, failure })
    // It would fail with what the next device sends, too.
    if (failure === 'storage') break
  }
  return failure
}

async function receive(
  { askPeer, onLost, onBytes, log }: DownloadNeeds,
  peer: LanPeer,
  { hash, size }: LanSyncItem['blob'],
  write: (body: AsyncIterable<Uint8Array>) => Promise<void>,
): Promise<'received' | DownloadFailure> {
  const place = { address: peer.host, port: peer.port }
  const answer = await askPeer(place, { path: `/blob/${hash}`, silence: longestSilence }).catch(
    () => undefined,
  )
  if (!answer) {
    onLost(peer)
    return 'transport'
  }
  if (answer.status !== 200) {
    answer.close()
    return 'rejected'
  }

  let received = 0
  let isBroken = false
  async function* count() {
    try {
      for await (const part of answer!.body) {
        received += part.length
        if (received > size) break
        onBytes(part.length)
        yield part
      }
    } catch (error) {
      isBroken = true
      throw error
    }
  }
  try {
    await write(count())
    return 'received'
  } catch (error) {
    answer.close()
    if (!isBroken)
      log.logEventUngated('lan_sync', 'write failed', undefined, { kind: classifyErrorKind(error) })
    return isBroken ? 'transport' : 'storage'
  }
}
