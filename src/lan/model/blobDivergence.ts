import { blobKey, blobKind } from './blobKind.ts'
import { integer, optional, sha256Text, strictRecord, text, timeText } from './strictRecord.ts'
import { fileEnding } from './syncedAudio.ts'

const readRecord = strictRecord({
  songId: text,
  kind: blobKind,
  localHash: sha256Text,
  localPath: text,
  peerHash: sha256Text,
  /** As the device is announced; people see `lanPeerDisplayName`. */
  peerName: text,
  /** In bytes. */
  peerSize: integer,
  /** The name of the other device's copy in the folder of those that wait. */
  quarantineRelPath: text,
  filename: optional(text),
  detectedAt: timeText,
})

/**
 * A file that another device has for a song, where this one has a different file. It waits for a decision. There is one
 * for each song and kind, the latest.
 */
export type BlobDivergence = ReturnType<typeof readRecord>

/** The index can come from anywhere: one that names any other file than its own throws. */
export function readBlobDivergence(value: unknown): BlobDivergence {
  const divergence = readRecord(value)
  if (
    !/^[\w.-]+$/.test(divergence.quarantineRelPath) ||
    !divergence.quarantineRelPath.includes(divergence.peerHash)
  )
    throw new TypeError('Not the name of a copy that waits')
  return divergence
}

export const quarantineFileName = ({
  filename = '',
  ...blob
}: Pick<BlobDivergence, 'songId' | 'kind' | 'peerHash' | 'filename'>): string =>
  `${blobKey(blob).replace(/[^A-Za-z0-9._-]+/g, '_')}-${blob.peerHash}${fileEnding(filename)}`

/** What a screen shows of a difference. */
export interface ShownDivergence
  extends Pick<BlobDivergence, 'songId' | 'kind' | 'peerName' | 'peerSize' | 'filename'> {
  readonly key: string
  /** Null for a song that is no longer there. */
  readonly songTitle: string | null
  /** In bytes; null when the file of this device has gone. */
  readonly localSize: number | null
  /** Milliseconds since 1970. */
  readonly detectedAt: number
}

export type TakenCopy =
  | 'taken'
  /** The song does not say where its sheet belongs: the copy stays, and so does the question. */
  | 'songUnreadable'
  /** Somebody else has decided, or the copy is no longer there. */
  | 'gone'
