/*
 * Builds the actions that compare this device's library with the server, settle what is left over,
 * and rebuild or repair the library. An action asks the core or opens a dialog, hands the answer
 * back to the core and tells the result in a snack bar or a closing dialog. The library check
 * passes what it found to the same settling step that callers can start directly, and the catch-up
 * question leads into the rebuild. Messages are read with peek when they are needed, so nothing
 * here subscribes to them.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Settings } from '../../shell/page/useSettings.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import type { CareFailure, LeftItems, LeftOutcome } from '../model/libraryCare.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'snackBars' | 'asActions'> & Settings

export type LibraryCareActions = ReturnType<typeof createLibraryCareActions>

/** What a musician can do when the libraries of her devices differ. */
export function createLibraryCareActions(needs: Needs) {
  const { core, messages, dialogs, snackBars, asActions } = needs
  const status = mirrorOf(core.sync.status)
  const catchUpQuestion = mirrorOf(core.sync.catchUpQuestion)
  // The generation of the question last put off, undefined until that happens. Only askToCatchUp
  // writes it; callers get it typed as read-only.
  const postponedRepair = signal<number | undefined>(undefined)
  const say = (message: string, tone: 'plain' | 'danger' = 'plain') =>
    snackBars.showAppSnackBar({ area: 'reconcile', message, tone, milliseconds: 7000, replace: true })
  const sayFailure = (failure: CareFailure) => say(describeSyncFailure(messages.peek(), failure), 'danger')

  const tellOutcome = (left: LeftItems, isDeleted: boolean, { done, failure }: LeftOutcome) => {
    const t = messages.peek()
    if (isDeleted) return say(t('Deleted {count} items on this device.', { count: done }))
    if (failure) return sayFailure(failure)
    // On a receive-only device nothing goes up, so this message counts the items in `left` and not
    // `done`.
    if (status.peek()?.receivesOnly)
      return say(
        t(
          '{count} items now belong to your account, but this device is set to receive only — nothing was uploaded. Change the sync direction in Sync settings.',
          { count: left.items.length },
        ),
      )
    return say(t('Uploaded {count} items to the server.', { count: done }))
  }

  // Asks what to do with the items, has a deletion confirmed, and lets the core carry out the
  // choice under the reason that came with them.
  const settle = async (left: LeftItems, owner?: AbortSignal): Promise<void> => {
    const t = messages.peek()
    const { LeftItemsDialog } = await import('./LeftItemsDialog.tsx')
    const choice = await dialogs.show<'send' | 'delete' | 'leave'>(
      (answer) => <LeftItemsDialog left={left} onAnswer={answer} />,
      owner,
    )
    // Once the owner is aborted the missing choice is no answer. Without this check it would go on
    // to the core as 'leave'.
    if (owner?.aborted) return
    const count = left.items.length
    if (choice === 'delete') {
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Delete on this device'),
        message: t('Delete {count} items on this device? This cannot be undone.', { count }),
        confirmLabel: t('Delete', 'general'),
        destructive: true,
      })
      // Declining the warning leads back to the first dialog with the same items and owner, so the
      // other choices stay open.
      if (!isSure) return await settle(left, owner)
    }
    // A dialog closed without a choice counts as 'leave'. The core is told of that too, but no
    // snack bar follows.
    const outcome = await core.sync.settleLeftItems(left.reason, choice ?? 'leave')
    if (choice === 'send' || choice === 'delete') tellOutcome(left, choice === 'delete', outcome)
  }

  const catchUp = async (): Promise<void> => {
    const { failure } = await core.sync.catchUp()
    const t = messages.peek()
    if (failure) return sayFailure(failure)
    snackBars.showAppSnackBar({
      area: 'library_repair',
      message: t(
        "This device's library was rebuilt from your main device. A recovery copy of the previous data was saved on this device.",
      ),
      milliseconds: 10_000,
      action: { label: t('Safety copies'), run: () => needs.openSettingsPanel('backup') },
    })
  }

  const askToCatchUp = async (owner?: AbortSignal): Promise<void> => {
    // Read once, so that the dialog and the generation stored below belong to the same question
    // even if the mirror changes meanwhile.
    const question = catchUpQuestion.peek()
    if (!question) return
    const { CatchUpDialog } = await import('./CatchUpDialog.tsx')
    const choice = await dialogs.show<'catchUp' | 'notNow'>(
      (answer) => <CatchUpDialog question={question} onAnswer={answer} />,
      owner,
    )
    if (owner?.aborted) return
    if (choice === 'catchUp') return await catchUp()
    // Both 'notNow' and a dialog closed without a choice end here. The generation is set before
    // the core is awaited, so readers of the signal need not wait for the core.
    postponedRepair.value = question.generation
    await core.sync.postponeCatchUp()
    say(messages.peek()('This device does not sync until you update its library. “Sync now” asks you again.'))
  }

  return {
    /** Only a sync by hand asks again. */
    postponedRepair: postponedRepair as ReadonlySignal<number | undefined>,
    ...asActions({
      settle,
      askToCatchUp,

      checkLibrary: async (): Promise<void> => {
        const found = await core.sync.checkAgainstServer()
        if ('failure' in found) return sayFailure(found.failure)
        if (found.items.length > 0) return await settle(found)
        say(messages.peek()('Everything on this device is on the server.'))
      },

      repairLibrary: async (): Promise<void> => {
        // The others would lose the songs that they are playing from.
        if (mirrorOf(core.live.status).peek()?.sessionId)
          return say(messages.peek()('Leave the live session first, then try again.'))
        // The same question object goes to the dialog and then to repairLibrary, so both work from
        // one preparation.
        const question = await core.sync.prepareRepair()
        if ('failure' in question) return sayFailure(question.failure)
        const { RepairDialog } = await import('./RepairDialog.tsx')
        const isSure = await dialogs.show<true>((answer) => (
          <RepairDialog question={question} onAnswer={answer} />
        ))
        if (!isSure) return
        const { failure } = await core.sync.repairLibrary(question)
        const { RepairEndDialog } = await import('./RepairEndDialog.tsx')
        // Shown after success as well as failure, and not awaited: the action ends while this
        // dialog is still open.
        void dialogs.show<void>(() => <RepairEndDialog failure={failure} />)
      },
    }),
  }
}
