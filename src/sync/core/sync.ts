import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import type { SyncDirection } from '../../account/model/syncDirection.ts'
import { CoreEvent } from '../../bridge/core/event.ts'
import { ownEntriesCondition } from '../../db/core/outboxOwners.ts'
import type { SafetyCopies } from '../../db/core/safetyCopies.ts'
import type { System } from '../../platform/system.ts'
import type { SyncFailure, SyncNotice, SyncStatus } from '../model/syncStatus.ts'
import { createFailureNotices } from './createFailureNotices.ts'
import { createCyclePlans } from './cyclePlans.ts'
import { createGivenUpChanges } from './givenUpChanges.ts'
import { createLibraryCare } from './libraryCare.ts'
import type { SyncDirections } from './syncDirection.ts'
import { createSyncRunner, type RunnerNeeds } from './syncRunner.ts'
import { createSyncScheduler } from './syncScheduler.ts'
import { createSyncSettings } from './syncSettings.ts'
import { watchLocalWrites } from './watchLocalWrites.ts'

interface Needs extends Omit<RunnerNeeds, 'settings' | 'tell' | 'openServer' | 'planCycle'> {
  readonly directions: SyncDirections
  readonly safetyCopies: SafetyCopies
  readonly system: Pick<System, 'platform'>
  readonly account: Pick<Account, 'ensureBackendClient' | 'readDevices'> &
    RunnerNeeds['account'] & { readonly offered: Pick<Account['offered'], 'registerThisDevice'> }
}

/** Of the account that writes now: what another one has left waits for that one. */
const selectWaiting = (ownEntries: string) => `
  WITH own AS (SELECT * FROM sync_change_logs WHERE synced_at IS NULL AND origin = 'user' AND ${ownEntries})
  SELECT count(*) AS count FROM (
    SELECT table_name, record_id FROM own WHERE record_id <> '__bulk__'
    UNION SELECT table_name, each.value
    FROM own, json_each(CASE WHEN json_valid(payload) THEN payload ELSE '{}' END, '$.ids') AS each
    WHERE record_id = '__bulk__'
  )`

// Each says whether it is a deleted one: that one nobody misses.
const selectUnreadable = `
  SELECT count(*) AS count
  FROM app_meta AS meta, json_each(CASE WHEN json_valid(meta.value) THEN meta.value ELSE '{}' END) AS each
  WHERE meta.key GLOB 'sync_withheld:user:' || ? || ':*' AND each.value = 0`

/**
 * Brings what a musician changes to her other devices, and theirs here. Without an account nothing of it runs, and what
 * speaks to the server is not loaded.
 */
export function createSync(given: Needs) {
  const { account, db, directions, onClose } = given
  const { signedInUserId, offered } = account
  const settings = createSyncSettings({ db })
  const notices = new CoreEvent<SyncNotice>()
  const openServer = async (signal: AbortSignal) => {
    const [{ createSupabaseSyncServer }, client] = await Promise.all([
      import('./supabaseSyncServer.ts'),
      account.ensureBackendClient(),
    ])
    return createSupabaseSyncServer(client, signal)
  }
  const newerVersionSeen = signal(false)
  const tell = (notice: SyncNotice) => {
    if (notice.kind === 'newerVersion') newerVersionSeen.value = true
    notices.emit(notice)
  }
  const common = { ...given, settings, signedInUserId, openServer, tell }
  const needs = { ...common, planCycle: createCyclePlans({ ...common, readDevices: account.readDevices }) }
  const runner = createSyncRunner(needs)
  const { work, phase, progress, failure } = runner
  const { registerThisDevice } = account.offered
  const care = createLibraryCare({ ...needs, runner, registerThisDevice, sync: () => sync() })
  const sync = async (): Promise<SyncFailure | null> => {
    const result = await runner.sync()
    // Whoever asked for it by hand has the question with its end.
    await care.noteSync()
    return result
  }
  const noteCycleEnd = createFailureNotices(needs)
  const { givenUpChanges, requeueGivenUp, discardGivenUp } = createGivenUpChanges({
    db,
    signedInUserId,
  })

  const count = (tables: readonly string[], sql: () => readonly [string, ...string[]]) =>
    db.live(tables, () => db.get<{ count: number }>(...sql())!.count)
  const waiting = count(['sync_change_logs', 'app_meta'], () => [selectWaiting(ownEntriesCondition(db))])
  const givenUp = count(['sync_dead_letter'], () => ['SELECT count(*) AS count FROM sync_dead_letter'])
  const unreadable = count(['app_meta'], () => [selectUnreadable, signedInUserId.value ?? ''])
  const nothing = { waiting: 0, givenUp: 0, unreadable: 0 }
  let counted = nothing
  const counts = computed(() => {
    // Without an account all that was ever written waits, and each change would count it anew.
    if (!signedInUserId.value) counted = nothing
    // So would each answer of the server while a sync runs.
    else if (phase.value === null)
      counted = { waiting: waiting.value, givenUp: givenUp.value, unreadable: unreadable.value }
    return counted
  })
  const status = computed<SyncStatus>(() => ({
    ...counts.value,
    phase: phase.value,
    work: work.value,
    progress: progress.value,
    lastSuccessAt: settings.lastSuccessAt.value,
    failure: failure.value,
    interval: settings.interval.value,
    direction: directions.direction.value,
    receivesOnly: directions.receivesOnly.value,
  }))

  const scheduler = createSyncScheduler({
    ...needs,
    runSync: async () => noteCycleEnd({ failure: await sync(), isAnythingWaiting: () => waiting.peek() > 0 }),
  })
  const syncNow = (): Promise<SyncFailure | null> => {
    scheduler.forgetRequests()
    return sync()
  }

  /** For who only receives: what was changed here is as on the server again, and changed texts are kept. */
  const resetLocalChanges = async (): Promise<SyncFailure | null> => {
    const [{ beginCycle }, { resetLocalChanges: reset }] = await Promise.all([
      import('./beginCycle.ts'),
      import('./resetLocalChanges.ts'),
    ])
    const result = await runner.alone('sync', async (start) => ({
      count: await reset(needs, await beginCycle(needs, start)),
    }))
    if (typeof result !== 'object') return result ?? 'signedOut'
    if (result.count) tell({ kind: 'changesReset', count: result.count })
    return null
  }

  const userAtStart = signedInUserId.peek()
  let openedFor: string | undefined
  let wasKeptOut = false
  onClose(
    effect(() => {
      const { user, keyAccess, isDeviceRemoved } = offered.state.value
      wasKeptOut ||= isDeviceRemoved || keyAccess === 'locked' || keyAccess === 'elsewhere'
      if (isDeviceRemoved || keyAccess !== 'open' || (openedFor === user?.id && !wasKeptOut)) return
      openedFor = user?.id
      scheduler.requestSync(openedFor === userAtStart && !wasKeptOut ? 'start' : 'unlocked')
      wasKeptOut = false
    }),
  )
  onClose(
    effect(() => {
      if (!signedInUserId.value) return
      return watchLocalWrites(needs, () => {
        // A sync that runs takes them along.
        if (phase.peek() === null) scheduler.requestSync('localChanges')
      })
    }),
  )

  return {
    tell,
    offered: {
      status: status as ReadonlySignal<SyncStatus>,
      notices,
      /** A later version of the app has written what this one does not know. */
      newerVersionSeen: newerVersionSeen as ReadonlySignal<boolean>,
      givenUpChanges,
      permissionAsked: scheduler.permissionAsked,
      answerPermission: scheduler.answerPermission,
      syncNow,
      changeInterval: settings.changeInterval,
      /** Brings all that the server has of a band, whatever was read before. */
      refreshBand: async (bandId: string): Promise<SyncFailure | null> => {
        const [{ beginCycle }, { pullBand }] = await Promise.all([
          import('./beginCycle.ts'),
          import('./pullBand.ts'),
        ])
        const result = await runner.alone('sync', async (start) => ({
          changed: await pullBand(needs, await beginCycle(needs, start), bandId),
        }))
        return typeof result === 'object' ? null : (result ?? 'signedOut')
      },
      ...care.offered,
      /** Who leaves the direction "receive only" can drop what she has changed here meanwhile. With a failure all stays. */
      changeDirection: async (
        next: SyncDirection,
        unsent: 'send' | 'discard' = 'send',
      ): Promise<SyncFailure | null> => {
        const wasReceivingOnly = directions.receivesOnly.peek()
        const failed = wasReceivingOnly && unsent === 'discard' ? await resetLocalChanges() : null
        if (failed) return failed
        directions.setDirection(next)
        if (signedInUserId.peek()) {
          void registerThisDevice().catch(() => {})
          // Who only receives begins with sending what is left.
          if (wasReceivingOnly || next === 'receiveOnly') void sync()
        }
        return null
      },
      resetLocalChanges,
      /** One of them, or all. Returns how many changes are tried again. */
      retryGivenUp: async (id?: number): Promise<number> => {
        const retried = requeueGivenUp(id)
        await syncNow()
        return retried
      },
      discardGivenUp,
      connectionIsBack: (): void => scheduler.requestSync('backOnline'),
    },
  }
}
