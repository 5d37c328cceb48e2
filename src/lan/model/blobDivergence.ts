import type { BlobKind } from './blobKind.ts'

/** A file that another device has for a song, where this one has a different file. It waits for a decision. */
export interface BlobDivergence {
  readonly songId: string
  readonly kind: BlobKind
  readonly localHash: string
  readonly peerHash: string
  /** As the device is announced; people see `lanPeerDisplayName`. */
  readonly peerName: string
  /** In bytes. */
  readonly peerSize: number
  readonly filename: string | null
  /** Milliseconds since 1970. */
  readonly detectedAt: number
}

/** There is one for each song and kind, the latest. */
export const divergenceKey = ({ songId, kind }: Pick<BlobDivergence, 'songId' | 'kind'>): string =>
  `${songId}|${kind}`

/** What a screen shows of a difference, oldest first. */
export interface ShownDivergence extends BlobDivergence {
  readonly key: string
  /** Null for a song that is no longer there. */
  readonly songTitle: string | null
  /** In bytes; null when the file of this device has gone. */
  readonly localSize: number | null
}

export type TakenCopy =
  | 'taken'
  /** The song does not say where its sheet belongs: the copy stays, and so does the question. */
  | 'songUnreadable'
  /** Somebody else has decided, or the copy is no longer there. */
  | 'gone'
