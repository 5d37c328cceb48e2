import type { BlobPlace } from './blobPlace.ts'
import type { Divergences } from './divergences.ts'
import { type DownloadFailure, type DownloadNeeds, downloadBlob } from './downloadBlob.ts'
import type { FileDigests } from './fileDigests.ts'
import type { LocalBlobs } from './localBlobs.ts'
import type { LanSyncItem } from './planLanSync.ts'
import type { SongMediaReader } from './songMedia.ts'
import type { SyncedAudio } from './syncedAudio.ts'

export interface ReceiveNeeds extends DownloadNeeds {
  readonly localBlobs: Pick<LocalBlobs, 'judge' | 'hold'>
  readonly songMedia: SongMediaReader
  readonly digests: Pick<FileDigests, 'find' | 'note'>
  readonly syncedAudio: Pick<SyncedAudio, 'placeOf' | 'add' | 'save' | 'checkRoot'>
  readonly divergences: Pick<Divergences, 'quarantinePath' | 'add'>
  /** A screen that shows the song opens its sheet anew. */
  readonly tellSheetArrived: (songId: string) => void
}

export type ReceivedBlob =
  | 'stored'
  /** It waits for a decision. */
  | 'differs'
  /** It came by another way, or the song names another file by now. */
  | 'unneeded'
  | DownloadFailure

/** Fetches a file and puts it where it belongs. What is here is never replaced by something that only differs. */
export async function receiveBlob(needs: ReceiveNeeds, item: LanSyncItem): Promise<ReceivedBlob> {
  const verdict = await needs.localBlobs.judge(item.blob)
  if (verdict !== 'fetch' && verdict !== 'ask') return 'unneeded'
  const receive =
    verdict === 'ask' ? quarantine : item.blob.kind === 'sheet' ? receiveSheet : receiveRecording
  try {
    return await receive(needs, item)
  } catch (error) {
    needs.log.logEventUngated('lan_sync', 'file not stored', error)
    return 'storage'
  }
}

async function receiveRecording(needs: ReceiveNeeds, item: LanSyncItem): Promise<ReceivedBlob> {
  const { digests, files, syncedAudio } = needs
  const { songId, hash, filename, size } = item.blob
  const place = syncedAudio.placeOf(hash, filename)
  // Another song may have the same one, and a run that ended in the middle leaves files that no song has yet.
  if ((await digests.find(place))?.hash !== hash) {
    const outcome = await downloadBlob(needs, item, place)
    if (typeof outcome === 'string') return outcome
    await files[place.root].rename(outcome.arrived, place.path)
    await digests.note(place, hash)
  }
  syncedAudio.add(songId, hash, filename, size)
  return 'stored'
}

async function receiveSheet(needs: ReceiveNeeds, item: LanSyncItem): Promise<ReceivedBlob> {
  const { files, digests, localBlobs, songMedia, tellSheetArrived } = needs
  const { songId, hash } = item.blob
  const place = songMedia.read().get(songId)!.sheet!.place
  const outcome = await downloadBlob(needs, item, place)
  if (typeof outcome === 'string') return outcome
  const { blocking } = files[place.root]
  // The musician may have put another sheet here meanwhile, or deleted the song.
  const isWanted = (await localBlobs.judge(item.blob)) === 'fetch'
  if (!isWanted || songMedia.read().get(songId)?.sheet?.hash !== hash) {
    blocking.remove(outcome.arrived)
    return 'unneeded'
  }
  blocking.rename(outcome.arrived, place.path)
  await digests.note(place, hash)
  tellSheetArrived(songId)
  return 'stored'
}

async function quarantine(needs: ReceiveNeeds, item: LanSyncItem): Promise<ReceivedBlob> {
  const { files, divergences, localBlobs, log } = needs
  const held = await localBlobs.hold(item.blob)
  if (!held) return 'unneeded'
  const place: BlobPlace = { root: 'documents', path: divergences.quarantinePath(item.blob) }
  const outcome = await downloadBlob(needs, item, place)
  if (typeof outcome === 'string') return outcome
  await files.documents.rename(outcome.arrived, place.path)
  await divergences.add(item.blob, {
    localHash: held.digest.hash,
    localPath: files[held.place.root].locate(held.place.path),
    peerName: item.peers[0]!.name,
  })
  log.logAdvanced('lan_sync', 'divergence quarantined', { kind: item.blob.kind })
  return 'differs'
}
