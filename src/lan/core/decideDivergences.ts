/*
 * Shows the open differences as a live list and carries out what the musician decides about each
 * one. The records come from `divergences`, where the other device's copy waits under `documents`,
 * and one `key` names the same difference in the list, in both decisions and in the preview.
 * Taking the other copy checks its content, puts it into place and only then settles the question,
 * because settling deletes the waiting copy. Keeping the local copy touches no file of the song
 * and merely settles with a refusal.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { oneHour } from '../../bridge/core/briefFiles.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Db } from '../../db/core/db.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import { findShownSong, shownSongTables } from '../../song/core/shownSongs.ts'
import { describedSheet } from '../../sync/core/sheets/sheetSession.ts'
import type { BlobDivergence, ShownDivergence, TakenCopy } from '../model/blobDivergence.ts'
import { blobKey } from '../model/blobKind.ts'
import type { BlobPlace } from './blobPlace.ts'
import type { Divergences } from './divergences.ts'
import type { SyncedAudio } from './syncedAudio.ts'

interface Needs {
  readonly db: Db
  readonly clock: Pick<Clock, 'after'>
  readonly files: Files
  readonly transfers: Pick<Transfers, 'offer' | 'withdraw'>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly syncedAudio: SyncedAudio
  readonly divergences: Divergences
  readonly tellSheetArrived: (songId: string) => void
}

/**
 * Only these endings get an address, so a difference between two PDF files yields null for both
 * sides.
 */
const imageTypes: Readonly<Record<string, string>> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  webp: 'image/webp',
  gif: 'image/gif',
  bmp: 'image/bmp',
}

/** Two devices have different files for a song, and the musician says which one this device keeps. */
export function decideDivergences(needs: Needs) {
  const { db, clock, files, transfers, syncedAudio, divergences, tellSheetArrived } = needs

  const placeHere = ({ songId, kind }: BlobDivergence): BlobPlace | undefined => {
    if (kind === 'audio') return syncedAudio.find(songId)?.place
    const path = describedSheet({ db }, songId)?.path
    return path === undefined ? undefined : { root: 'support', path }
  }
  // Null stands for no place as well as for no file there, while an empty file still gives 0.
  // `folder` exists only when `place` does, which is why the `!` holds.
  const sizeHere = (place: BlobPlace | undefined): number | null => {
    const folder = place && files[place.root].blocking
    return folder?.has(place!.path) ? folder.size(place!.path) : null
  }

  const takeSheet = async (divergence: BlobDivergence, path: string): Promise<TakenCopy> => {
    const { songId, peerHash } = divergence
    const described = describedSheet({ db }, songId)
    // Nothing has been written yet, and `takePeerCopy` leaves the question open for this result.
    if (!described) return 'songUnreadable'
    // It may have got another sheet since the question came up.
    if (described.sheet.sha256 !== peerHash) return 'gone'
    const copy = (await files.documents.open(path))!
    // The copy is closed whether the write works or fails. A failed write still rejects, so the
    // question is not settled and the waiting copy stays.
    await files.support.write(described.path, copy.parts).finally(copy.close)
    tellSheetArrived(songId)
    return 'taken'
  }
  const takeRecording = async (divergence: BlobDivergence, path: string): Promise<TakenCopy> => {
    // A device may give no file name, and the hash then serves as one.
    const { songId, peerHash, peerSize, filename = peerHash } = divergence
    await syncedAudio.load()
    // The file is moved before the song is pointed to it: if the move fails, no entry names a file
    // that never came.
    await files.documents.rename(path, syncedAudio.placeOf(peerHash, filename).path)
    syncedAudio.add(songId, peerHash, filename, peerSize)
    await syncedAudio.save()
    return 'taken'
  }

  return {
    /** Differences that need a decision, oldest first. */
    blobDivergences: db.live(shownSongTables, () =>
      [...divergences.records.value.values()]
        .map((divergence): ShownDivergence => {
          const { songId, kind, peerName, peerSize, filename, detectedAt } = divergence
          // A title or local size that cannot be found becomes null and the difference stays in
          // the list. The stored ISO text turns into milliseconds, which the sort below can
          // subtract.
          return {
            ...{ songId, kind, peerName, peerSize, filename, key: blobKey(divergence) },
            songTitle: findShownSong(needs, songId)?.title ?? null,
            localSize: sizeHere(placeHere(divergence)),
            detectedAt: Date.parse(detectedAt),
          }
        })
        .sort((a, b) => a.detectedAt - b.detectedAt),
    ),

    /** "Take theirs", by the `key` of the difference. */
    takePeerCopy: async (key: string): Promise<TakenCopy> => {
      await divergences.load()
      const divergence = divergences.records.peek().get(key)
      if (!divergence) return 'gone'
      const path = divergences.pathOf(divergence)
      // A waiting copy whose content no longer has the promised hash is not taken. The result is
      // then 'gone', and the question is settled without a refusal, so the same hash may be asked
      // about again.
      const isWhole = (await files.documents.digest(path)) === divergence.peerHash
      const take = divergence.kind === 'sheet' ? takeSheet : takeRecording
      const taken = isWhole ? await take(divergence, path) : 'gone'
      if (taken !== 'songUnreadable') await divergences.settle(key, { declines: false })
      return taken
    },

    /** "Keep mine": the same copy is not offered again. */
    keepLocalCopy: (key: string): Promise<void> => divergences.settle(key, { declines: true }),

    /**
     * Addresses at which a page can show both files of a difference for an hour; null for one that is missing or is no
     * picture.
     */
    openDivergentFiles: (key: string): { readonly mine: string | null; readonly theirs: string | null } => {
      // Nothing is loaded here, so a key not yet in memory gives null twice, like an unknown one.
      const divergence = divergences.records.peek().get(key)
      // Everything up to the last dot goes: 'Scan.01.PNG' becomes 'PNG', then 'png'. The ending of
      // the other device's file decides the type for both sides.
      const ending = divergence?.filename?.replace(/^.*\./s, '').toLowerCase() ?? ''
      const type = imageTypes[ending]
      const offer = (place: BlobPlace | undefined): string | null => {
        if (!type || sizeHere(place) === null) return null
        const address = transfers.offer({ location: files[place!.root].locate(place!.path), type })
        clock.after(oneHour, () => transfers.withdraw(address))
        return address
      }
      return {
        mine: offer(divergence && placeHere(divergence)),
        theirs: offer(divergence && { root: 'documents', path: divergences.pathOf(divergence) }),
      }
    },
  }
}
