import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import type { SupabaseClient } from '@supabase/supabase-js'
import { CoreEvent } from '../../bridge/core/event.ts'
import type { SyncFailure, SyncNotice, SyncStatus } from '../model/syncStatus.ts'
import { createFailureNotices } from './createFailureNotices.ts'
import { createGivenUpChanges } from './givenUpChanges.ts'
import { createSyncRunner, type RunnerNeeds } from './syncRunner.ts'
import { createSyncScheduler } from './syncScheduler.ts'
import { createSyncSettings } from './syncSettings.ts'
import { watchLocalWrites } from './watchLocalWrites.ts'

interface Needs extends Omit<RunnerNeeds, 'settings' | 'tell' | 'openServer'> {
  readonly account: RunnerNeeds['account'] & { readonly ensureBackendClient: () => Promise<SupabaseClient> }
}

const selectWaiting = `
  SELECT count(*) AS count FROM (
    SELECT table_name, record_id FROM sync_change_logs
    WHERE synced_at IS NULL AND origin = 'user' AND record_id <> '__bulk__'
    UNION SELECT table_name, each.value
    FROM sync_change_logs, json_each(CASE WHEN json_valid(payload) THEN payload ELSE '{}' END, '$.ids') AS each
    WHERE synced_at IS NULL AND origin = 'user' AND record_id = '__bulk__'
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
  const { account, db, onClose } = given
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
  const tell = (notice: SyncNotice) => notices.emit(notice)
  const needs = { ...given, settings, signedInUserId, openServer, tell }
  const { phase, progress, failure, sync } = createSyncRunner(needs)
  const noteCycleEnd = createFailureNotices(needs)
  const { givenUpChanges, requeueGivenUp } = createGivenUpChanges({ db })

  const count = (tables: readonly string[], sql: () => readonly [string, ...string[]]) =>
    db.live(tables, () => db.get<{ count: number }>(...sql())!.count)
  const waiting = count(['sync_change_logs'], () => [selectWaiting])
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
    progress: progress.value,
    lastSuccessAt: settings.lastSuccessAt.value,
    failure: failure.value,
    interval: settings.interval.value,
    direction: settings.direction,
  }))

  const scheduler = createSyncScheduler({
    ...needs,
    runSync: async () => noteCycleEnd({ failure: await sync(), waiting: waiting.peek() }),
  })
  const syncNow = (): Promise<SyncFailure | null> => {
    scheduler.forgetRequests()
    return sync()
  }

  const userAtStart = signedInUserId.peek()
  let openedFor: string | undefined
  onClose(
    effect(() => {
      const { user, keyAccess } = offered.state.value
      if (keyAccess !== 'open' || openedFor === user?.id) return
      openedFor = user?.id
      scheduler.requestSync(openedFor === userAtStart ? 'signedIn' : 'unlocked')
    }),
  )
  onClose(
    effect(() => {
      if (signedInUserId.value) return watchLocalWrites(needs, () => scheduler.requestSync('localChanges'))
    }),
  )

  return {
    offered: {
      status: status as ReadonlySignal<SyncStatus>,
      notices,
      givenUpChanges,
      permissionAsked: scheduler.permissionAsked,
      answerPermission: scheduler.answerPermission,
      syncNow,
      changeInterval: settings.changeInterval,
      /** Returns how many changes are tried again. */
      retryGivenUp: async (): Promise<number> => {
        const retried = requeueGivenUp()
        await syncNow()
        return retried
      },
      connectionIsBack: (): void => scheduler.requestSync('backOnline'),
    },
  }
}
