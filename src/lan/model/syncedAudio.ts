/** The recordings that came from other devices. */
export interface SyncedAudioStats {
  readonly totalBytes: number
  readonly fileCount: number
}

/** Why none can be kept: something else lies in the place of their folder, or the disk refuses it. */
export type LanSyncStorageProblem = 'rootOccupied' | 'rootUnusable'
