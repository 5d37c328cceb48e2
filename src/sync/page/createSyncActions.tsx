/*
 * Carries out what is asked of the sync by hand: syncing, changing interval or direction, and
 * dealing with changes that were reset or given up. The mirrored account and status are only
 * peeked at, at the moment of the call, to decide whether a question must come before the core is
 * called. Failures that the core returns are worded in one place and shown in a snack bar. A sync
 * that reports a repaired library leads to the catch-up question, which the caller passes in.
 */
import type { SyncDirection } from '../../account/model/syncDirection.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showChooseOneDialog } from '../../ui/page/ChooseOneDialog.tsx'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import type { GivenUpChange } from '../model/givenUpChange.ts'
import { nameOfTable } from '../model/nameOfTable.ts'
import type { SyncInterval } from '../model/syncInterval.ts'
import type { SyncFailure } from '../model/syncStatus.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'snackBars' | 'asActions'> & {
  readonly unlockAccount: () => Promise<unknown>
  readonly askToCatchUp: () => Promise<unknown>
}

export type SyncActions = ReturnType<typeof createSyncActions>

/** What a musician can ask of the sync. */
export function createSyncActions({
  core,
  messages,
  dialogs,
  snackBars,
  asActions,
  unlockAccount,
  askToCatchUp,
}: Needs) {
  const account = mirrorOf(core.account.state)
  const status = mirrorOf(core.sync.status)
  const say = (message: string, tone: 'plain' | 'danger' = 'plain') =>
    snackBars.showAppSnackBar({ area: 'sync', message, tone, milliseconds: 7000, replace: true })
  // The current direction goes into the wording, since the same failure can read differently
  // depending on it.
  const sayFailure = (failure: SyncFailure) =>
    say(
      describeSyncFailure(messages.peek(), failure, status.peek()?.direction),
      failure === 'offline' ? 'plain' : 'danger',
    )

  /** What was changed on a device that only receives would otherwise overwrite, or vanish, without a word. */
  const chooseForUnsent = (count: number) => {
    const t = messages.peek()
    return showChooseOneDialog(dialogs, {
      title: t('Temporary changes on this device'),
      description: t('{count} changes were made here while this device only received.', { count }),
      options: [
        { id: 'send', label: t('Keep and send'), help: t('They reach your other devices.') },
        {
          id: 'discard',
          label: t('Discard', 'temporary changes'),
          help: t(
            'This device gets the library of your other devices. Texts you changed stay here as songs of their own.',
          ),
        },
      ],
      selected: 'send',
      confirmLabel: t('Continue'),
    })
  }

  return asActions({
    /** Whoever asks by hand hears at once what kept it from success. */
    syncNow: async (): Promise<void> => {
      if (!account.peek()?.user) return
      // Unlocking takes the place of the sync here; the action does not go on to sync afterwards.
      if (account.peek()?.keyAccess === 'locked') return void (await unlockAccount())
      const failure = await core.sync.syncNow()
      // With 'sendOnly' the catch-up question is skipped, and 'repaired' falls through to the
      // branch below, where it is told like other failures.
      if (failure === 'repaired' && status.peek()?.direction !== 'sendOnly') await askToCatchUp()
      // For that one, the account asks for the password by itself.
      else if (failure && failure !== 'locked') sayFailure(failure)
    },

    changeSyncInterval: (interval: SyncInterval) => core.sync.changeInterval(interval),

    changeSyncDirection: async (direction: SyncDirection): Promise<void> => {
      // Before a status has arrived, receivesOnly is undefined and waiting is 0, so no question is
      // asked.
      const { receivesOnly, waiting = 0 } = status.peek() ?? {}
      // Only leaving receive only with unsent changes needs a decision. With 3 waiting, a change
      // to 'sendOnly' asks about those 3; with 0 waiting, or when 'receiveOnly' is chosen again,
      // the change goes on with 'send'.
      const isLeaving = receivesOnly && direction !== 'receiveOnly' && waiting > 0
      const unsent = isLeaving ? await chooseForUnsent(waiting) : 'send'
      // Closing the question without a choice leaves the direction as it was, because the core has
      // not been called yet.
      if (!unsent) return
      const failure = await core.sync.changeDirection(direction, unsent)
      // A failed discard gets its own message, which must come before the general one: it also
      // says that the device stays receive only.
      if (failure && unsent === 'discard')
        return say(
          messages.peek()(
            'Could not reach the server to discard the changes — the device stays receive only. Try again when online.',
          ),
          'danger',
        )
      if (failure) sayFailure(failure)
    },

    /** On a device that only receives. */
    takeBackChanges: async (): Promise<void> => {
      const failure = await core.sync.resetLocalChanges()
      if (failure) sayFailure(failure)
    },

    /** All of them, or one. */
    retryGivenUpChanges: async (id?: number): Promise<void> => {
      // Without an id the core gets undefined, which stands for all given-up changes. The number
      // told is the one the core returns.
      const count = await core.sync.retryGivenUp(id)
      say(messages.peek()('{count} items re-queued for the next sync.', { count }))
    },

    discardGivenUpChange: async ({ id, title, table }: GivenUpChange): Promise<void> => {
      const t = messages.peek()
      // The title can be missing, and then the name of the table stands in for it in the message.
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Discard failed sync?'),
        message: t('“{title}” stays on this device as it is. Your other devices will not get this change.', {
          title: title ?? nameOfTable(t, table),
        }),
        confirmLabel: t('Discard', 'failed items'),
        destructive: true,
      })
      if (isSure) await core.sync.discardGivenUp(id)
    },
  })
}
