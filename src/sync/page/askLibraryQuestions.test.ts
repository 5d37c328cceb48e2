/*
 * Checks how questions about the library reach her, with the real actions and dialogs over a
 * pretended core and window. Each test puts a question into a signal, as the core would after a
 * sync, and waits until a message or a dialog appears. Then it answers and looks at what follows.
 * The waits are long because a question is held back until the window is quiet.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test, vi } from 'vitest'
import { pretendCore } from '../../../tests/pretendCore.ts'
import { pretendWindow } from '../../../tests/pretendWindow.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { SnackBarPlace } from '../../ui/page/snackBars.ts'
import type { CatchUpQuestion, LeftItems } from '../model/libraryCare.ts'
import { askLibraryQuestions } from './askLibraryQuestions.tsx'
import { createLibraryCareActions } from './createLibraryCareActions.tsx'
import { createSyncActions } from './createSyncActions.tsx'

/** A window at rest over a core that only knows these questions. */
function openWindow(sync: object) {
  // Signed in and unlocked, so that nothing about the account stands in the way of a question.
  const account = { state: signal({ user: { id: 'ann' }, keyAccess: 'open' }) }
  const { needs: window } = pretendWindow()
  const needs = {
    ...window,
    core: pretendCore({ sync: { status: signal({ direction: 'bidirectional' }), ...sync }, account }),
    browser: { isInFront: signal(true), isTyping: () => false, restingFor: () => 10_000 },
    isReading: signal(false),
  } as unknown as Parameters<typeof askLibraryQuestions>[0] & Parameters<typeof createSyncActions>[0]
  // The same actions go to the questions and to the sync actions below. They must be one object,
  // since it carries the memory of which repair was postponed.
  const care = createLibraryCareActions({ ...needs, openSettingsPanel: () => {} })
  askLibraryQuestions({ ...needs, care })
  // As the button does that shows how the sync stands.
  onTestFinished(mirrorOf(needs.core.account.state).subscribe(() => {}))
  // Keeps the mirrored status subscribed for the whole test, and the subscription ends with it.
  onTestFinished(mirrorOf(needs.core.sync.status).subscribe(() => {}))
  return {
    ...createSyncActions({ ...needs, ...care }),
    snackBars: window.snackBars,
    // Counts open dialogs only, as a closed one may still be in the list.
    open: () => window.dialogs.shown.value.filter((dialog) => dialog.open),
  }
}

test('what the server lacks is told in passing, and looked at when she wants to', async () => {
  // Both items have the same title and differ by id, so the expected 2 counts items and not
  // titles.
  const item = { table: 'songs', id: 'a', title: 'Amber', context: null } as const
  const left: LeftItems = { reason: 'notOnServer', items: [item, { ...item, id: 'b' }] }
  const { snackBars, open } = openWindow({
    catchUpQuestion: signal(null),
    leftItems: signal(left),
    // The review runs the check again, and here it finds the same items as before.
    checkAgainstServer: async () => left,
  })
  const add = vi.fn<SnackBarPlace['add']>(() => 'id')
  // Stands in for the place on the page where messages appear, and records what would be shown
  // there.
  snackBars.showAt({ add, close: () => {} })
  await vi.waitFor(() => expect(add).toHaveBeenCalledOnce(), 10_000)
  const { description, data } = add.mock.calls[0]![0]
  expect(description).toBe("2 items on this device aren't on the server.")
  // The message must not bring a dialog with it; one opens only after its action has been run.
  expect(open()).toEqual([])
  data!.action!.run()
  await vi.waitFor(() => expect(open()).toHaveLength(1), 10_000)
})

test('whether to take a repair over is asked once; then it waits until she syncs by hand', async () => {
  const question: CatchUpQuestion = { generation: 2, songsToGo: { count: 0, titles: [] }, unsent: 0 }
  const catchUpQuestion = signal<CatchUpQuestion | null>(question)
  // Clears the question as a postponed one is cleared, so that the test can raise it again.
  const postponeCatchUp = vi.fn(() => {
    catchUpQuestion.value = null
  })
  const { open, syncNow } = openWindow({
    catchUpQuestion,
    leftItems: signal<LeftItems | null>(null),
    postponeCatchUp,
    // A sync by hand meets the same repair once more and says so by its result.
    syncNow: () => {
      catchUpQuestion.value = question
      return 'repaired'
    },
  })

  await vi.waitFor(() => expect(open()).toHaveLength(1), 10_000)
  // Closing the dialog without a choice has to count as putting the repair off.
  open()[0]!.dismiss()
  await vi.waitFor(() => expect(postponeCatchUp).toHaveBeenCalledOnce())
  // Generation 2 again, as a later sync in the background would report it. It has been put off, so
  // no dialog may open.
  catchUpQuestion.value = question
  // That something does not happen cannot be waited for, so a fixed time passes before looking.
  await new Promise((resolve) => setTimeout(resolve, 600))
  expect(open()).toEqual([])

  // The generation is still 2, yet now the dialog is expected, because she has asked for the sync
  // herself.
  void syncNow()
  await vi.waitFor(() => expect(open()).toHaveLength(1), 10_000)
})
