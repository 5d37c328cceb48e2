import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { AccountState } from '../../account/model/accountState.ts'
import { updateOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { CheckServiceGate } from '../../news/model/serviceGate.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SyncFailure, SyncPhase, SyncStatus, SyncWork } from '../model/syncStatus.ts'
import type { CycleStart } from './beginCycle.ts'
import type { CyclePlan } from './cyclePlans.ts'
import { failureOf } from './failureOf.ts'
import type { SyncNeeds } from './syncCycle.ts'
import type { SyncServer } from './syncServer.ts'
import type { SyncSettings } from './syncSettings.ts'

export interface RunnerNeeds extends SyncNeeds, Pick<Lifetime, 'onClose'> {
  readonly checkServiceGate: CheckServiceGate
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
  readonly planCycle: (userId: string) => Promise<CyclePlan>
}

const heartbeat = 15_000

/** Ten minutes in which nothing moved. A machine that sleeps has no heartbeats. */
const mostIdleBeats = 40

/** What a cycle leaves to send (a text that it has merged, a copy that it has kept) goes out with the next one. */
const mostCyclesInARow = 3

/** Runs one sync at a time. Whoever asks meanwhile gets one more that follows, with everybody else who asked. */
export function createSyncRunner(needs: RunnerNeeds) {
  const { account, clock, db, log, settings, onClose } = needs
  const work = signal<SyncWork | null>(null)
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

  /** Opens the way to the server for a job, and ends it when it stands still. */
  const openWay = async <Result>(
    userId: string,
    job: (start: CycleStart) => Promise<Result>,
  ): Promise<Result | 'deviceRemoved' | 'outdated' | 'stuck'> => {
    if (!needs.checkServiceGate('sync').isAllowed) return 'outdated'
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
      const [server, keyring] = await Promise.all([needs.openServer(signal), account.confirmKeyring()])
      return await job({ userId, server, signal, keyring, report })
    } catch (error) {
      if (stuck.signal.aborted) return 'stuck'
      throw error
    } finally {
      stopWatch()
    }
  }

  const runCycles = async (start: CycleStart): Promise<SyncFailure | null> => {
    const [{ runSyncCycle }, plan] = await Promise.all([
      import('./runSyncCycle.ts'),
      needs.planCycle(start.userId),
    ])
    for (let round = 1; ; round++) {
      const result = await runSyncCycle(needs, start, plan.ways)
      log.logBasic('sync', 'cycle done', { ...result, errors: result.problems.length })
      if (result.reset) needs.tell({ kind: 'changesReset', count: result.reset })
      if (result.failure) return result.failure
      if (!start.keyring) return 'locked'
      const isLeft = plan.ways.sends && result.sent + result.changed > 0 && hasNewEntries()
      if (isLeft && round < mostCyclesInARow) continue
      plan.finish()
      settings.noteSuccess(clock.now())
      return null
    }
  }

  const hasNewEntries = () =>
    db.get('SELECT 1 FROM sync_change_logs WHERE synced_at IS NULL AND attempts = 0 LIMIT 1') !== undefined

  /** Answers with what the job says, or with what kept it from that. */
  const run = async <Result>(
    kind: SyncWork,
    job: (start: CycleStart) => Promise<Result>,
  ): Promise<Result | SyncFailure | undefined> => {
    const userId = account.signedInUserId.peek()
    if (!userId) return undefined
    const { signal: ended } = ofAccount
    work.value = kind
    phase.value = 'checking'
    try {
      return await openWay(userId, job)
    } catch (error) {
      if (ended.aborted) return undefined
      const reason = failureOf(error)
      log.logEvent('sync', `${kind} failed`, reason === 'failed' ? error : undefined, { failure: reason })
      return reason
    } finally {
      phase.value = null
      progress.value = null
      work.value = null
    }
  }

  const runSync = async (): Promise<SyncFailure | null> => {
    const { signal: ended } = ofAccount
    const result = (await run('sync', runCycles)) ?? null
    if (ended.aborted) return null
    failure.value = result
    if (!result && account.signedInUserId.peek())
      void needs.exchangeSheets().catch((error) => log.logBasic('sync', 'sheets', errorLogFields(error)))
    return result
  }

  const start = (): Promise<SyncFailure | null> => {
    running = runSync().finally(() => {
      running = undefined
    })
    return running
  }

  return {
    work: work as ReadonlySignal<SyncWork | null>,
    phase: phase as ReadonlySignal<SyncPhase | null>,
    progress: progress as ReadonlySignal<SyncStatus['progress']>,
    failure: failure as ReadonlySignal<SyncFailure | null>,

    /**
     * Does something with the server while no sync runs: it waits for its turn, and what is asked for meanwhile follows.
     * Answers `undefined` when nobody is signed in any more.
     */
    alone: async <Result extends object>(
      kind: SyncWork,
      job: (start: CycleStart) => Promise<Result>,
    ): Promise<Result | SyncFailure | undefined> => {
      while (running) await running
      const result = run(kind, job)
      const turn = result
        .then(() => null)
        .finally(() => {
          if (running === turn) running = undefined
        })
      running = turn
      return result
    },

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
