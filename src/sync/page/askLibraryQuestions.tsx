import { computed, type ReadonlySignal } from '@preact/signals-core'
import { askOpenQuestion } from '../../account/page/askOpenQuestion.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { LibraryCareActions } from './createLibraryCareActions.tsx'
import { untilQuiet } from './untilQuiet.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'browser' | 'messages' | 'dialogs' | 'snackBars' | 'perform' | 'onClose'
> & {
  readonly isReading: ReadonlySignal<boolean>
  readonly care: Pick<LibraryCareActions, 'settle' | 'catchUp'>
}

/** Whoever asked for the sync waits for its end. */
const rest = 1500

/** What a sync has found out and only she can decide. */
export function askLibraryQuestions(needs: Needs): void {
  const { core, messages, dialogs, snackBars, perform, isReading, care, onClose } = needs
  const catchUpQuestion = mirrorOf(core.sync.catchUpQuestion)
  const leftItems = mirrorOf(core.sync.leftItems)

  const askToCatchUp = async (owner: AbortSignal): Promise<void> => {
    const question = catchUpQuestion.peek()
    if (!question) return
    const { CatchUpDialog } = await import('./CatchUpDialog.tsx')
    const choice = await dialogs.showQueuedDialog<'catchUp' | 'notNow'>(
      (answer) => <CatchUpDialog question={question} onAnswer={answer} />,
      owner,
    )
    if (owner.aborted) return
    if (choice === 'catchUp') return await care.catchUp()
    await core.sync.postponeCatchUp()
    const t = messages.peek()
    snackBars.showAppSnackBar({
      area: 'library_repair',
      message: t(
        'This device does not sync until you update its library. You are asked again with the next sync.',
      ),
      milliseconds: 7000,
    })
  }

  const askWhenQuiet = (name: string, ask: (owner: AbortSignal) => Promise<void>) => (owner: AbortSignal) =>
    perform(name, async () => {
      await untilQuiet(needs, owner, rest)
      if (!owner.aborted) await ask(owner)
    })

  const askFor = (
    question: ReadonlySignal<string | undefined>,
    ask: (owner: AbortSignal) => Promise<unknown>,
  ) => onClose(askOpenQuestion({ question, isOnStage: isReading, ask: (_, owner) => ask(owner) }))
  askFor(
    computed(() => catchUpQuestion.value && `repair ${catchUpQuestion.value.generation}`) as ReadonlySignal<
      string | undefined
    >,
    askWhenQuiet('catch up', askToCatchUp),
  )
  askFor(
    computed(() => leftItems.value?.reason),
    askWhenQuiet('left items', async (owner) => {
      const left = leftItems.peek()
      if (left) await care.settle(left, owner)
    }),
  )
}
