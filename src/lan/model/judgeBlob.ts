import type { LanBlobDescriptor } from './lanManifest.ts'

/** A recording as this device knows it. */
export interface LocalRecording {
  /** The file's name on the device that attached it: the song's link names it. */
  readonly linkedName: string
  /** It lies at the very place that the link names. */
  readonly isOwn: boolean
  /** What came from another device, with its name there. */
  readonly received: { readonly hash: string; readonly name: string } | undefined
}

export interface LocalSheet {
  /** What the song says that its sheet is. */
  readonly namedHash: string
  /** What lies here. */
  readonly own: string | undefined
  /** The song named this file once, and has another one now. */
  readonly isOutdated: boolean
}

export type BlobVerdict =
  | 'present'
  | 'fetch'
  /** Both devices have what the song could mean, and the files differ: the musician decides. */
  | 'ask'
  /** It is not, or no longer, what the song names. */
  | 'unwanted'

type Offered = Pick<LanBlobDescriptor, 'hash' | 'filename'>

export function judgeRecording(local: LocalRecording | undefined, offered: Offered): BlobVerdict {
  if (!local) return 'unwanted'
  const { linkedName, isOwn, received } = local
  if (isOwn) return 'present'
  const isLinked = offered.filename === linkedName
  // The same recording was attached once more: it is known by its new name from now on.
  if (received?.hash === offered.hash) return isLinked && received.name !== linkedName ? 'fetch' : 'present'
  if (!isLinked) return 'unwanted'
  return received?.name === linkedName ? 'ask' : 'fetch'
}

export function judgeSheet(local: LocalSheet | undefined, offered: Offered): BlobVerdict {
  if (local?.namedHash !== offered.hash) return 'unwanted'
  if (local.own === offered.hash) return 'present'
  return local.own && !local.isOutdated ? 'ask' : 'fetch'
}
