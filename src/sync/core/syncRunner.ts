import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { AccountState } from '../../account/model/accountState.ts'
import { updateOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SyncFailure, SyncPhase, SyncStatus } from '../model/syncStatus.ts'
import { failureOf } from './failureOf.ts'
import type { SyncNeeds } from './syncCycle.ts'
import type { SyncServer } from './syncServer.ts'
import type { SyncSettings } from './syncSettings.ts'

export interface RunnerNeeds extends SyncNeeds, Pick<Lifetime, 'onClose'> {
  readonly settings: SyncSettings
  readonly account: {
    readonly offered: { readonly state: ReadonlySignal<AccountState> }
    /** Without the key the songs are locked. Rejects when the server does not answer. */
    readonly confirmKeyring: () => Promise<E2eeKeyring | undefined>
    readonly signedInUserId: ReadonlySignal<string | undefined>
  }
  /** Once the signal is aborted, no call goes out any more. */
  readonly openServer: (signal: AbortSignal) => Promise<SyncServer>
  /** Files of sheets travel beside the cycle, which does not wait for them. */
  readonly exchangeSheets: () => Promise<unknown>
}

const heartbeat = 15_000

/** Ten minutes in which nothing moved. A machine that sleeps has no heartbeats. */
const mostIdleBeats = 40

/** What a cycle leaves to send (a text that it has merged, a copy that it has kept) goes out with the next one. */
const mostCyclesInARow = 3

/** Runs one sync at a time. Whoever asks meanwhile gets one more that follows, with everybody else who asked. */
export function createSyncRunner(needs: RunnerNeeds) {
  const { account, clock, db, log, settings, onClose } = needs
  const phase = signal<SyncPhase | null>(null)
  const progress = signal<SyncStatus['progress']>(null)
  const failure = signal<SyncFailure | null>(null)
  let running: Promise<SyncFailure | null> | undefined
  let following: Promise<SyncFailure | null> | undefined

  // What one account has under way must not go on with the next.
  let ofAccount = new AbortController()
  onClose(
    effect(() => {
      void account.signedInUserId.value
      const mine = new AbortController()
      ofAccount = mine
      failure.value = null
      return () => mine.abort()
    }),
  )

  const runCycles = async (userId: string): Promise<SyncFailure | null> => {
    if (account.offered.state.peek().isDeviceRemoved) return 'deviceRemoved'
    updateOutboxOwnersLedger(db, userId)

    const stuck = new AbortController()
    const signal = AbortSignal.any([ofAccount.signal, stuck.signal])
    let idleBeats = 0
    const stopWatch = clock.every(heartbeat, () => {
      if (++idleBeats >= mostIdleBeats) stuck.abort()
    })
    const report = (next: SyncPhase, done: number, total?: number): void => {
      idleBeats = 0
      phase.value = next
      progress.value = { done, total: total ?? null }
    }
    try {
      const [{ runSyncCycle }, server, keyring] = await Promise.all([
        import('./runSyncCycle.ts'),
        needs.openServer(signal),
        account.confirmKeyring(),
      ])
      for (let round = 1; ; round++) {
        const result = await runSyncCycle(needs, { userId, server, signal, keyring, report })
        log.logBasic('sync', 'cycle done', { ...result, errors: result.problems.length })
        if (result.failure) return result.failure
        if (!keyring) return 'locked'
        const isLeft = result.sent + result.changed > 0 && hasNewEntries()
        if (isLeft && round < mostCyclesInARow) continue
        settings.noteSuccess(clock.now())
        return null
      }
    } catch (error) {
      if (stuck.signal.aborted) return 'stuck'
      throw error
    } finally {
      stopWatch()
    }
  }

  const hasNewEntries = () =>
    db.get('SELECT 1 FROM sync_change_logs WHERE synced_at IS NULL AND attempts = 0 LIMIT 1') !== undefined

  const run = async (): Promise<SyncFailure | null> => {
    const userId = account.signedInUserId.peek()
    if (!userId) return null
    const { signal: ended } = ofAccount
    phase.value = 'checking'
    try {
      const result = await runCycles(userId)
      if (!ended.aborted) failure.value = result
      if (!result)
        void needs.exchangeSheets().catch((error) => log.logBasic('sync', 'sheets', errorLogFields(error)))
      return result
    } catch (error) {
      if (ended.aborted) return null
      const reason = failureOf(error)
      log.logEvent('sync', 'Sync cycle failed', reason === 'failed' ? error : undefined, { failure: reason })
      failure.value = reason
      return reason
    } finally {
      phase.value = null
      progress.value = null
    }
  }

  const start = (): Promise<SyncFailure | null> => {
    running = run().finally(() => {
      running = undefined
    })
    return running
  }

  return {
    phase: phase as ReadonlySignal<SyncPhase | null>,
    progress: progress as ReadonlySignal<SyncStatus['progress']>,
    failure: failure as ReadonlySignal<SyncFailure | null>,

    /** Answers with what kept it from success. */
    sync: (): Promise<SyncFailure | null> => {
      if (!running) return start()
      following ??= running.then((result) => {
        following = undefined
        // The way to the server is closed for her who follows, too.
        return result === 'offline' ? result : start()
      })
      return following
    },
  }
}
