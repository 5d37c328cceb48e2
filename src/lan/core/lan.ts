import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { CoreEvent } from '../../bridge/core/event.ts'
import { Family } from '../../bridge/core/family.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { ShownDivergence, TakenCopy } from '../model/blobDivergence.ts'
import type { BlobKind } from '../model/blobKind.ts'
import type { LanPeer, LanPeerSearchPhase } from '../model/lanPeer.ts'
import type { LanServerStatus } from '../model/lanServerStatus.ts'
import {
  emptyResult,
  type FetchedSongFile,
  type LanSyncNotice,
  type LanSyncOffer,
  type LanSyncResult,
  type LanSyncRunState,
} from '../model/lanSyncRun.ts'
import type { LanSyncStorageProblem, SyncedAudioStats } from '../model/syncedAudio.ts'

interface Needs {
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/**
 * The devices of one account copy recordings and sheets to each other over the network that they share. No server has a
 * part in it, and nobody else gets a byte.
 */
export function createLan({ signedInUserId, uiPreferences }: Needs) {
  const lanPeers = signal<readonly LanPeer[]>([])
  const lanPeerSearchPhase = signal<LanPeerSearchPhase>('off')
  const lanServerStatus = signal<LanServerStatus>({ state: 'idle' })
  const lanSyncRun = signal<LanSyncRunState>({ phase: 'idle' })
  const blobDivergences = signal<readonly ShownDivergence[]>([])
  const syncedAudioStats = signal<SyncedAudioStats>({ totalBytes: 0, fileCount: 0 })
  const syncedAudioProblem = signal<LanSyncStorageProblem | null>(null)
  const lanSyncOffer = signal<LanSyncOffer | null>(null)

  return {
    /** Somebody is signed in, and the switch is on. */
    lanSyncActive: computed(() => signedInUserId.value !== undefined && uiPreferences.value.lanSyncEnabled),
    lanPeers: lanPeers as ReadonlySignal<readonly LanPeer[]>,
    lanPeerSearchPhase: lanPeerSearchPhase as ReadonlySignal<LanPeerSearchPhase>,
    lanServerStatus: lanServerStatus as ReadonlySignal<LanServerStatus>,
    lanSyncRun: lanSyncRun as ReadonlySignal<LanSyncRunState>,
    /** Differences that need a decision, oldest first. */
    blobDivergences: blobDivergences as ReadonlySignal<readonly ShownDivergence[]>,
    syncedAudioStats: syncedAudioStats as ReadonlySignal<SyncedAudioStats>,
    syncedAudioProblem: syncedAudioProblem as ReadonlySignal<LanSyncStorageProblem | null>,
    /** Gone as soon as a run begins, the musician no longer wants to be asked, or `dismissLanSyncOffer` is called. */
    lanSyncOffer: lanSyncOffer as ReadonlySignal<LanSyncOffer | null>,
    lanSyncNotice: new CoreEvent<LanSyncNotice>(),
    /** The received recording of a song, as `audio.loadRecording` takes it; null without one. */
    syncedAudioPath: new Family((_songId: string) => computed<string | null>(() => null)),

    /** "Sync now". While one runs, its result is the answer. */
    runLanSyncNow: async (): Promise<LanSyncResult> => ({ ...emptyResult, failure: 'noPeer' }),
    /** For one who misses something: switches Wi-Fi sync on if need be, gives devices 8 s to show up, then syncs. */
    findPeersAndSyncNow: async (): Promise<LanSyncResult> => ({ ...emptyResult, failure: 'noPeer' }),
    /** The same for one file alone, which waits for no other. */
    fetchSongFile: async (_songId: string, _kind: BlobKind): Promise<FetchedSongFile> => 'noPeer',
    dismissLanSyncOffer: (): void => {
      lanSyncOffer.value = null
    },

    /** "Take theirs", by the `key` of the difference. */
    takePeerCopy: async (_key: string): Promise<TakenCopy> => 'gone',
    /** "Keep mine": the same copy is not offered again. */
    keepLocalCopy: async (_key: string): Promise<void> => {},
    /** Addresses at which a page can show both files of a difference for an hour; null for one that is missing. */
    openDivergentFiles: async (_key: string): Promise<{ mine: string | null; theirs: string | null }> => ({
      mine: null,
      theirs: null,
    }),
    /** Deletes all recordings that came from other devices, and returns how many bytes they had. */
    clearSyncedAudio: async (): Promise<number> => 0,
  }
}
