/*
 * Brings the file of a song's sheet from the server to its path on this device. The stored box is
 * fetched, opened and compared with the digest in the song before anything is written here.
 * Failures with a known cause are recorded for the song and returned as outcomes. Where the
 * server's reference proves useless it is taken away, and where only its details lag behind it is
 * corrected, both through changeServerSheet.
 */
import { keyFingerprint } from '../../../account/model/keyFingerprint.ts'
import { sha256Hex } from '../../../sheet/core/sha256Hex.ts'
import type { AttachmentDownloadOutcome } from '../../../sheet/model/attachmentOutcomes.ts'
import { copyAttachmentInfoWith } from '../../../song/model/attachmentDescriptor.ts'
import { remoteAttachmentObjectPath } from '../../../song/model/attachmentPath.ts'
import type { EncryptedBlobRef } from '../../../song/model/encryptedBlobRef.ts'
import { changeServerSheet } from './changeServerSheet.ts'
import { clearDownloadFailure, recordDownloadFailure } from './downloadState.ts'
import { type DescribedSheet, describedSheet, type SheetNeeds, type SheetSession } from './sheetSession.ts'
import { isStoredSheetGone, readStoredSheet } from './storedSheets.ts'

/** Fetches the file that a song names, unless it lies here. Rejects without an answer of the server. */
export async function downloadSheet(
  needs: SheetNeeds,
  session: SheetSession,
  songId: string,
  { sheet, path }: DescribedSheet,
): Promise<AttachmentDownloadOutcome> {
  const { db, log } = needs
  const { support } = needs.files
  const { remote, sha256 } = sheet
  const present = await support.read(path)
  // A file at the path is not enough: a replaced sheet can lie under the same path, and only the
  // digest tells them apart.
  if (present && (await sha256Hex(present)) === sha256) {
    clearDownloadFailure(needs, songId)
    return 'skipped'
  }
  // Until its device has sent it.
  if (!remote || remote.object !== remoteAttachmentObjectPath(session.userId, songId)) return 'skipped'
  // Taken before the first request, to notice at the end whether the file here has changed during
  // the download.
  const before = support.blocking.modified(path)

  /** Whoever has the right file sends it again once the song points to none. */
  const forgetReference = () =>
    changeServerSheet(db, session, songId, (current) =>
      current.sha256 === sha256 && isSameCopy(current.remote, remote)
        ? copyAttachmentInfoWith(current, { remote: null })
        : undefined,
    )
  const fail = (outcome: AttachmentDownloadOutcome, event: string, message: string) => {
    log.logEventUngated('attachment', event)
    recordDownloadFailure(needs, songId, message)
    return outcome
  }

  const box = await readStoredSheet(session, remote.object)
  if (!box) {
    // No box can also mean that the server does not show it to this session. The reference stays
    // until the file is known to be gone.
    if (!(await isStoredSheetGone(session, remote.object)))
      return fail('failed', 'sheet not shown by the server', 'The server does not show the sheet file')
    await forgetReference()
    const message = 'The sheet file is no longer stored in the cloud'
    return fail('notFoundOnServer', 'sheet reference resolves to nothing', message)
  }
  // Here the reference stays too, because the box may be fine for a device with the other key.
  const content = await session.keyring.decryptBytes(box)
  if (!content) {
    const message = 'Encrypted with a different key (wrong-key MAC failure)'
    return fail('wrongKey', 'blob is under a foreign key', message)
  }
  if ((await sha256Hex(content)) !== sha256) {
    await forgetReference()
    const message = 'The cloud copy of this sheet does not match this song'
    return fail('stalePointer', 'sheet reference names another file', message)
  }

  session.signal.throwIfAborted()
  // Written beside the target first, so that the path never holds half a file.
  const arrived = `${path}.arrived`
  await support.write(arrived, content)
  // The musician may have put another sheet here meanwhile, or deleted the song.
  const isWanted = describedSheet(needs, songId)?.sheet.sha256 === sha256
  // From the look at the song to the rename nothing is awaited, so no other code can put a sheet
  // here in between.
  if (!isWanted || support.blocking.modified(path) !== before) {
    await support.remove(arrived)
    return 'skipped'
  }
  support.blocking.rename(arrived, path)
  clearDownloadFailure(needs, songId)

  // The content was right, so a differing digest of the box means that only the description is out
  // of date.
  const encSha256 = await sha256Hex(box)
  if (encSha256 !== remote.encSha256) {
    log.logEventUngated('attachment', 'sheet pointer was behind the bucket')
    const found = { encSha256, encBytes: box.length, keyFingerprint: keyFingerprint(session.keyring.bytes) }
    await changeServerSheet(db, session, songId, (current) =>
      isSameCopy(current.remote, remote)
        ? copyAttachmentInfoWith(current, { remote: { ...remote, ...found } })
        : undefined,
    )
  }
  return 'downloaded'
}

/**
 * If the song meanwhile describes another copy, or none, this is false and the server's
 * description is left alone.
 */
const isSameCopy = (one: EncryptedBlobRef | null, other: EncryptedBlobRef) =>
  one?.object === other.object && one.encSha256 === other.encSha256
