/** Why no other device could be used. */
export type LanSyncFailureKind = 'noPeer' | 'network' | 'protocolMismatch' | 'accountMismatch' | 'notVerified'

export interface LanSyncProgress {
  /** Files that are here by now, of so many. */
  readonly copied: number
  readonly total: number
  readonly bytesDone: number
  readonly bytesTotal: number
  readonly currentFile: string | null
}

export interface LanSyncResult {
  readonly copied: number
  /** Files that were here already. */
  readonly skipped: number
  readonly failures: number
  /** Of the failures: this device could not keep the file. */
  readonly storageFailures: number
  /** Of the failures: the connection to the other device broke. */
  readonly transportFailures: number
  /** Null when at least one device answered. */
  readonly failure: LanSyncFailureKind | null
}

export type LanSyncRunState =
  | { readonly phase: 'idle' }
  | { readonly phase: 'running'; readonly progress: LanSyncProgress | null }
  | { readonly phase: 'done'; readonly result: LanSyncResult }

export const emptyResult: LanSyncResult = {
  copied: 0,
  skipped: 0,
  failures: 0,
  storageFailures: 0,
  transportFailures: 0,
  failure: null,
}

/** Of an automatic run. Each kind is told once in the life of the core. */
export interface LanSyncNotice {
  readonly kind: 'storage' | 'transport'
  readonly count: number
}

/** Files that another device has and this one lacks, for a musician who wants to be asked. */
export interface LanSyncOffer {
  /** People see `lanPeerDisplayName` of it. */
  readonly name: string
  readonly count: number
}

export type FetchedSongFile =
  | 'fetched'
  /** This device has what the song names. */
  | 'present'
  /** It differs from the file of this device, which stays until the musician has decided. */
  | 'differs'
  | 'noPeer'
  /** Devices answered, and none of them has it. */
  | 'notOffered'
  | 'failed'
