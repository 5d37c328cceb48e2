import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { createPreferences } from '../../state/core/preferences.ts'
import type { BlobKind } from '../model/blobKind.ts'
import type { LanPeer, LanPeerSearchPhase } from '../model/lanPeer.ts'
import type { LanServerStatus } from '../model/lanServerStatus.ts'
import type {
  FetchedSongFile,
  LanSyncNotice,
  LanSyncOffer,
  LanSyncResult,
  LanSyncRunState,
} from '../model/lanSyncRun.ts'
import { decideDivergences } from './decideDivergences.ts'
import { createDivergences } from './divergences.ts'
import type { EngineNeeds, LanEngine } from './lanEngine.ts'
import { createSyncedAudio } from './syncedAudio.ts'

interface Needs extends Omit<EngineNeeds, 'syncedAudio' | 'divergences' | 'lanSyncActive' | 'autoMode'> {
  readonly preferences: Pick<ReturnType<typeof createPreferences>, 'uiPreferences' | 'change'>
  readonly transfers: Pick<Transfers, 'offer' | 'withdraw'>
}

/** In milliseconds: how long whoever misses something waits for a device that has it. */
const patience = 8000

const idle: LanSyncRunState = { phase: 'idle' }

/**
 * The devices of one account copy recordings and sheets to each other over the network that they share. No server has a
 * part in it, and nobody else gets a byte. It goes on as long as the core runs, also without a window.
 */
export function createLan(needs: Needs) {
  const { log, preferences, signedInUserId, keyring, onClose } = needs
  const { uiPreferences } = preferences
  const syncedAudio = createSyncedAudio(needs)
  // Whoever plays a song at once asks for its recording, and does not wait for an answer.
  void syncedAudio.load()
  const divergences = createDivergences(needs)
  void divergences.load()
  const lanSyncActive = computed(
    () => signedInUserId.value !== undefined && uiPreferences.value.lanSyncEnabled,
  )
  const autoMode = computed(() => uiPreferences.value.lanSyncAutoMode)

  const engine = signal<LanEngine | undefined>()
  const notice = new CoreEvent<LanSyncNotice>()
  let loading: Promise<LanEngine> | undefined
  let isClosed = false
  onClose(() => {
    isClosed = true
  })
  /** Who is not signed in does without. The key of an account comes when the app can be used, and this after it. */
  const load = (): Promise<LanEngine> => {
    loading ??= import('./lanEngine.ts').then(({ createLanEngine }) => {
      if (isClosed) throw new Error('The app is closing')
      const loaded = createLanEngine({ ...needs, syncedAudio, divergences, lanSyncActive, autoMode })
      onClose(loaded.runs.notice.listen((value) => notice.emit(value)))
      engine.value = loaded
      return loaded
    })
    return loading
  }
  onClose(
    effect(() => {
      if (lanSyncActive.value && keyring.value)
        load().catch((error) => isClosed || log.logEventUngated('lan_sync', 'not started', error))
    }),
  )
  const session = computed(() => engine.value?.session.value)

  const switchOn = async (): Promise<LanEngine> => {
    if (!uiPreferences.peek().lanSyncEnabled) await preferences.change({ lanSyncEnabled: true })
    return load()
  }

  return {
    /** The musician has kept this device's sheet in place of the one that the song names, or is asked which. */
    keepsOwnSheet: (songId: string, hash: string): boolean =>
      divergences.isKnown({ songId, kind: 'sheet', hash }),

    /** Somebody is signed in, and the switch is on. */
    lanSyncActive: lanSyncActive as ReadonlySignal<boolean>,
    lanPeers: computed<readonly LanPeer[]>(() => session.value?.peers.value ?? []),
    lanPeerSearchPhase: computed<LanPeerSearchPhase>(() => session.value?.phase.value ?? 'off'),
    lanServerStatus: computed<LanServerStatus>(
      () => session.value?.serverStatus.value ?? { state: lanSyncActive.value ? 'starting' : 'idle' },
    ),
    lanSyncRun: computed<LanSyncRunState>(() => engine.value?.runs.state.value ?? idle),
    /** Gone as soon as a run begins, the musician no longer wants to be asked, or `dismissLanSyncOffer` is called. */
    lanSyncOffer: computed<LanSyncOffer | null>(() => engine.value?.automatic.offer.value ?? null),
    lanSyncNotice: notice,
    ...syncedAudio.offered,
    ...decideDivergences({ ...needs, syncedAudio, divergences }),

    /** "Sync now". While one runs, its result is the answer. */
    runLanSyncNow: async (): Promise<LanSyncResult> => (await load()).runs.run({ isAutomatic: false }),

    /** For one who misses something: switches Wi-Fi sync on if need be, and gives devices time to show up. */
    findPeersAndSyncNow: async (): Promise<LanSyncResult> => {
      const { runs } = await switchOn()
      await runs.findPeers(patience)
      return runs.run({ isAutomatic: false })
    },

    /** The same for one file alone, which waits for no other. */
    fetchSongFile: async (songId: string, kind: BlobKind): Promise<FetchedSongFile> =>
      (await switchOn()).runs.fetchSongFile(songId, kind, patience),

    dismissLanSyncOffer: (): void => engine.peek()?.automatic.dismissOffer(),
  }
}
