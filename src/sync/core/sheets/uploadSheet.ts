/*
 * Encrypts the local file of one song, stores it in the cloud and then names it in the song's row
 * on the server. The cheap checks come first: the reference at hand, the file's size, the server's
 * row and the hash of the content all have to pass before anything is encrypted. The stored file
 * is written before the row refers to it, so other devices are not pointed to a file that is still
 * on its way.
 */
import { compareKeyFingerprint, keyFingerprint } from '../../../account/model/keyFingerprint.ts'
import { sha256Hex } from '../../../sheet/core/sha256Hex.ts'
import type { AttachmentUploadOutcome } from '../../../sheet/model/attachmentOutcomes.ts'
import { copyAttachmentInfoWith } from '../../../song/model/attachmentDescriptor.ts'
import { remoteAttachmentObjectPath } from '../../../song/model/attachmentPath.ts'
import { createEncryptedBlobRef, type EncryptedBlobRef } from '../../../song/model/encryptedBlobRef.ts'
import { changeServerSheet, readServerSheet } from './changeServerSheet.ts'
import type { DescribedSheet, SheetNeeds, SheetSession } from './sheetSession.ts'
import { sheetBucket, writeStoredSheet } from './storedSheets.ts'

export const largestSheet = 25 * 2 ** 20

/** Whether a copy lies where it belongs, under the key that the account has now. */
export function isInCloud(
  { userId, keyring }: SheetSession,
  songId: string,
  remote: EncryptedBlobRef | null,
) {
  // A reference without a fingerprint counts as not in the cloud, so its file is sent again.
  return (
    remote?.bucket === sheetBucket &&
    remote.object === remoteAttachmentObjectPath(userId, songId) &&
    remote.keyFingerprint !== null &&
    compareKeyFingerprint(keyring.bytes, remote.keyFingerprint) !== 'mismatch'
  )
}

/** Encrypts the file that a song names and gives it to the server, for the other devices of the account. */
export async function uploadSheet(
  { db, files: { support }, clock, log }: SheetNeeds,
  session: SheetSession,
  songId: string,
  { sheet, path }: DescribedSheet,
): Promise<AttachmentUploadOutcome> {
  const object = remoteAttachmentObjectPath(session.userId, songId)
  if (!object || isInCloud(session, songId, sheet.remote)) return 'alreadyUpToDate'
  const size = (await support.entry(path))?.size
  if (size === undefined) return 'noLocalFile'
  if (size > largestSheet) return 'tooLarge'
  const known = await readServerSheet(session, songId)
  // The row on the server must name the same content as the song here. Otherwise nothing is sent,
  // and the exchange looks at this song again in its next run.
  if (known?.sha256 !== sheet.sha256) return 'skipped'
  if (isInCloud(session, songId, known.remote)) return 'alreadyUpToDate'
  const content = await support.read(path)
  // An earlier file may lie here still, while the one that the song names is on its way.
  if (!content || (await sha256Hex(content)) !== sheet.sha256) return 'noLocalFile'
  if (known.remote) log.logBasic('attachment', 're-encrypting blob under current key')

  const box = await session.keyring.encryptBytes(content as Uint8Array<ArrayBuffer>)
  // The write below does not hand the signal on, so this is the last point at which an ended
  // session can stop it.
  session.signal.throwIfAborted()
  await writeStoredSheet(session, object, box)
  const remote = createEncryptedBlobRef({
    bucket: sheetBucket,
    object,
    encSha256: await sha256Hex(box),
    encBytes: box.length,
    uploadedAt: new Date(clock.now()).toISOString(),
    keyFingerprint: keyFingerprint(session.keyring.bytes),
  })
  // The song may have got another file during the upload; the reference must not be attached to
  // that one.
  const isNamed = await changeServerSheet(db, session, songId, (current) =>
    current.sha256 === sheet.sha256 ? copyAttachmentInfoWith(current, { remote, v: 2 }) : undefined,
  )
  return isNamed ? 'uploaded' : 'skipped'
}
