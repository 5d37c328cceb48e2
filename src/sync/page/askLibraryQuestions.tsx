/*
 * Watches two findings of the core, a repair to take over and items that were left, and asks her
 * about them once the window is quiet. Each is reduced to a short string that names the open
 * question, or undefined if there is none; askOpenQuestion gets that string and the function that
 * asks. The data itself is read from its signal, not passed along.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import { askOpenQuestion } from '../../account/page/askOpenQuestion.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { LibraryCareActions } from './createLibraryCareActions.tsx'
import { untilQuiet } from './untilQuiet.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'browser' | 'dialogs' | 'messages' | 'snackBars' | 'perform' | 'onClose'
> & {
  readonly isReading: ReadonlySignal<boolean>
  readonly care: Pick<LibraryCareActions, 'settle' | 'askToCatchUp' | 'checkLibrary' | 'postponedRepair'>
}

/** Whoever asked for the sync waits for its end. */
const rest = 1500

/** What a sync has found out and only she can decide. */
export function askLibraryQuestions(needs: Needs): void {
  const { core, messages, snackBars, perform, isReading, care, onClose } = needs
  const catchUpQuestion = mirrorOf(core.sync.catchUpQuestion)
  const leftItems = mirrorOf(core.sync.leftItems)

  /** They are safe on this device, so she decides when she likes. By then some may have arrived there. */
  const tellMissing = (count: number) => {
    // Read at the moment of telling, without subscribing to the language.
    const t = messages.peek()
    snackBars.showAppSnackBar({
      area: 'reconcile',
      message: t("{count} items on this device aren't on the server.", { count }),
      milliseconds: 8000,
      action: { label: t('Review', 'library check'), run: () => void care.checkLibrary() },
    })
  }

  // Wraps a question so that it first waits for quiet. The owner may be aborted during that wait,
  // which is why it is looked at again before anything is asked.
  const askWhenQuiet = (name: string, ask: (owner: AbortSignal) => Promise<void>) => (owner: AbortSignal) =>
    perform(name, async () => {
      await untilQuiet(needs, owner, rest)
      if (!owner.aborted) await ask(owner)
    })

  // The string serves to tell one question from another, so the function that asks does not
  // receive it.
  const askFor = (
    question: ReadonlySignal<string | undefined>,
    ask: (owner: AbortSignal) => Promise<unknown>,
  ) => onClose(askOpenQuestion({ question, isOnStage: isReading, ask: (_, owner) => ask(owner) }))
  askFor(
    computed(() => {
      // With generation 2 postponed, 2 gives undefined and stays silent, while a later repair
      // gives “repair 3” and is asked. Since postponedRepair is read as a signal, a change to it
      // can open the question again.
      const generation = catchUpQuestion.value?.generation
      const isOpen = generation !== undefined && generation !== care.postponedRepair.value
      return isOpen ? `repair ${generation}` : undefined
    }),
    askWhenQuiet('catch up', care.askToCatchUp),
  )
  // The reason alone is the question: a new list with the same reason gives the same string and
  // does not count as a new one.
  askFor(
    computed(() => leftItems.value?.reason),
    askWhenQuiet('left items', async (owner) => {
      // Read after the wait, so the count is the present one. If the items are gone by then,
      // nothing is said. Items missing on the server get a passing message; the other reasons need
      // a decision and go to settle.
      const left = leftItems.peek()
      if (left?.reason === 'notOnServer') tellMissing(left.items.length)
      else if (left) await care.settle(left, owner)
    }),
  )
}
