/*
 * Copies files from the devices nearby, in one run at a time, and publishes its progress as a
 * signal. `run` joins a run that is already going or starts `sync`, which waits for devices
 * through `findPeers` and hands them to `runLanSync`. Automatic and manual runs take the same
 * path, but only automatic ones report failures through `notice`, since nobody waits for their
 * result. `fetchSongFile` gets a single file outside of all this: it neither waits for a run nor
 * changes `state`.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { type BlobKind, blobKey } from '../model/blobKind.ts'
import type { LanPeer } from '../model/lanPeer.ts'
import {
  emptyResult,
  type FetchedSongFile,
  type LanSyncNotice,
  type LanSyncResult,
  type LanSyncRunState,
} from '../model/lanSyncRun.ts'
import type { LanSession } from './lanSession.ts'
import { planLanSync } from './planLanSync.ts'
import { receiveBlob } from './receiveBlob.ts'
import { runLanSync } from './runLanSync.ts'

interface Needs {
  readonly clock: Pick<Clock, 'after'>
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  /** Undefined while this device takes no part. */
  readonly session: ReadonlySignal<LanSession | undefined>
}

/** In milliseconds: how long a device that was not known yet may take to show up. */
const patience = 3000

/** One run at a time, which every window follows. */
export function createLanRuns({ clock, log, session }: Needs) {
  const state = signal<LanSyncRunState>({ phase: 'idle' })
  const notice = new CoreEvent<LanSyncNotice>()
  // Kinds already reported. It is never emptied, so each kind is reported once as long as this
  // object lives.
  const noticed = new Set<LanSyncNotice['kind']>()
  let running: Promise<LanSyncResult> | undefined
  // Set when an automatic run is asked for during another one. However many ask, one more run
  // follows.
  let isAskedAgain = false

  const peers = computed(() => session.value?.peers.value ?? [])
  // Answers at once if a device is known. Otherwise the first device or the end of `longest` ends
  // the wait: with 3000, a device that shows up after 400 ms is returned then, and without one the
  // list is empty after 3000 ms.
  const findPeers = async (longest: number): Promise<readonly LanPeer[]> => {
    if (peers.peek().length > 0) return peers.peek()
    session.peek()?.askAgain()
    const found = Promise.withResolvers<void>()
    const stopWaiting = clock.after(longest, found.resolve)
    // `subscribe` calls back at once with the current list, so a device that `askAgain` has
    // already brought in is not missed.
    const stopLooking = peers.subscribe((list) => {
      if (list.length > 0) found.resolve()
    })
    await found.promise
    // Both are stopped whichever came first, or the timer or the subscription would outlive the
    // wait.
    stopWaiting()
    stopLooking()
    return peers.peek()
  }

  const tellFailures = ({ storageFailures, transportFailures }: LanSyncResult) => {
    const counts = { storage: storageFailures, transport: transportFailures }
    for (const kind of ['storage', 'transport'] as const) {
      if (counts[kind] === 0 || noticed.has(kind)) continue
      noticed.add(kind)
      notice.emit({ kind, count: counts[kind] })
    }
  }

  const sync = async (isAutomatic: boolean): Promise<LanSyncResult> => {
    const found = session.peek() ? await findPeers(patience) : []
    // Read again after the wait, because the session may have closed or been replaced meanwhile.
    const open = session.peek()
    if (!open || found.length === 0) {
      // Tells a device that is there but cannot be talked to from no device at all, so that the
      // musician can be told to update.
      const isOutdated = open?.phase.peek() === 'outdatedPeerOnly'
      return { ...emptyResult, failure: isOutdated ? 'protocolMismatch' : 'noPeer' }
    }
    const result = await runLanSync(open.runNeeds, found, isAutomatic, (progress) => {
      state.value = { phase: 'running', progress }
    })
    if (isAutomatic) tellFailures(result)
    return result
  }

  const run = ({ isAutomatic }: { readonly isAutomatic: boolean }): Promise<LanSyncResult> => {
    // Whoever comes during a run gets the result of that run. A manual request is content with it;
    // only an automatic one leads to another run afterwards.
    if (running) {
      // What another device has told since it began may not be on its list.
      isAskedAgain ||= isAutomatic
      return running
    }
    // Set before anything is awaited, so followers see the run at once. The progress stays null
    // until `runLanSync` first reports, which includes the time spent looking for devices.
    state.value = { phase: 'running', progress: null }
    running = sync(isAutomatic).then(
      (result) => {
        // `running` is still set at this moment. A follower that reacts to the state by asking for
        // an automatic run therefore joins this one, and the repeat below takes care of it.
        state.value = { phase: 'done', result }
        return result
      },
      (error) => {
        log.logEventUngated('lan_sync', 'sync broke off', error)
        state.value = { phase: 'idle' }
        // Thrown on so that whoever waits learns of it; the state only goes back to idle.
        throw error
      },
    )
    return running.finally(() => {
      // Cleared before `runAlone`, which would otherwise join the run that has just ended and
      // start nothing.
      running = undefined
      if (!isAskedAgain) return
      isAskedAgain = false
      runAlone()
    })
  }
  /** Nobody waits for it. */
  const runAlone = () => void run({ isAutomatic: true }).catch(() => {})

  return {
    state: state as ReadonlySignal<LanSyncRunState>,
    notice,
    run,
    runAlone,
    findPeers,

    // May wait up to `longest` for a device to show up, and answers with a word instead of an
    // error when there is nothing to fetch.
    fetchSongFile: async (songId: string, kind: BlobKind, longest: number): Promise<FetchedSongFile> => {
      const found = await findPeers(longest)
      const open = session.peek()
      if (!open || found.length === 0) return 'noPeer'
      // The key narrows the plan to this one file, so the first item is the only one of interest.
      const { items, skipped, failure } = await planLanSync(open.runNeeds, found, blobKey({ songId, kind }))
      const item = items[0]
      // Nothing to fetch has three meanings: a failed plan counts as no device, a skipped file is
      // already here, and otherwise no device offers it.
      if (!item) return failure ? 'noPeer' : skipped > 0 ? 'present' : 'notOffered'
      // `receiveBlob` expects the callbacks of a whole run. For a single file no device has been
      // given up yet and nobody follows the bytes, so two of them do nothing.
      const progress = { onLost: open.runNeeds.recheck, isLost: () => false, onBytes: () => {} }
      const outcome = await receiveBlob({ ...open.runNeeds, ...progress }, item)
      // Saved whatever the outcome was, before the answer is given.
      await open.runNeeds.syncedAudio.save()
      return fetched[outcome]
    },
  }
}

/**
 * Translates what `receiveBlob` answers into what the caller is told. A rejected file, a broken
 * transfer and a storage error all become `failed`, while `differs` stays apart because the
 * musician can choose between the copies.
 */
const fetched = {
  stored: 'fetched',
  unneeded: 'present',
  differs: 'differs',
  rejected: 'failed',
  transport: 'failed',
  storage: 'failed',
} as const satisfies Record<string, FetchedSongFile>

export type LanRuns = ReturnType<typeof createLanRuns>
