/*
 * Turns what is asked of the sync into calls to the core and reports the result in a snack bar.
 * The mirrored account state decides first whether a sync by hand can start at all.
 */
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import type { SyncInterval } from '../model/syncInterval.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'snackBars' | 'asActions'> & {
  readonly unlockAccount: () => Promise<unknown>
}

export type SyncActions = ReturnType<typeof createSyncActions>

/** What a musician can ask of the sync. */
export function createSyncActions({ core, messages, snackBars, asActions, unlockAccount }: Needs) {
  const account = mirrorOf(core.account.state)
  const say = (message: string, tone: 'plain' | 'danger' = 'plain') =>
    snackBars.showAppSnackBar({ area: 'sync', message, tone, milliseconds: 7000, replace: true })

  return asActions({
    /** Whoever asks by hand hears at once what kept it from success. */
    syncNow: async (): Promise<void> => {
      if (!account.peek()?.user) return
      // A locked account is unlocked instead of synced: the action ends after that, without
      // starting a sync here.
      if (account.peek()?.keyAccess === 'locked') return void (await unlockAccount())
      // A returned value means failure, and no value means nothing is said. Being offline is told
      // in the plain tone, other failures as danger.
      const failure = await core.sync.syncNow()
      if (failure)
        say(describeSyncFailure(messages.peek(), failure), failure === 'offline' ? 'plain' : 'danger')
    },

    changeSyncInterval: (interval: SyncInterval) => core.sync.changeInterval(interval),

    retryGivenUpChanges: async (): Promise<void> => {
      const count = await core.sync.retryGivenUp()
      say(messages.peek()('{count} items re-queued for the next sync.', { count }))
    },
  })
}
