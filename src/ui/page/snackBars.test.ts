import { expect, test } from 'vitest'
import { createSnackBars, type SnackBar, type SnackBarPlace } from './snackBars.ts'

function page() {
  const logged: string[] = []
  const snackBars = createSnackBars({ log: (area, message) => logged.push(`${area}: ${message}`) })
  let shown: Parameters<SnackBarPlace['add']>[0] | null = null
  // Resumes after microtasks queued earlier, so `showNext` has run by then.
  const settle = () => Promise.resolve()
  const fade = async () => {
    const gone = shown
    shown = null
    gone?.onRemove?.()
    await settle()
  }
  const say = (message: string, more: Partial<SnackBar> = {}) =>
    snackBars.showAppSnackBar({ area: 'library', message, ...more })
  const open = () =>
    snackBars.showAt({
      add: (bar) => {
        shown = bar
        return 'id'
      },
      close: () => void fade(),
    })
  return { snackBars, say, open, fade, settle, logged, shown: () => shown?.description }
}

test('messages show one after the other, and all are logged', async () => {
  const { say, open, fade, shown, logged } = page()
  // Said before there is a place, so it waits until `open`.
  say('First')
  open()
  say('Second')
  expect(shown()).toBe('First')
  await fade()
  expect(shown()).toBe('Second')
  await fade()
  expect(shown()).toBeUndefined()
  expect(logged).toEqual(['library: First', 'library: Second'])
})

test('Control+Z does what the "Undo" on the screen does, once', async () => {
  const { say, open, settle, snackBars } = page()
  let undone = 0
  open()
  say('Deleted', { isUndo: true, action: { label: 'Undo', run: () => undone++ } })
  expect(snackBars.isUndoShown()).toBe(true)
  snackBars.pressUndo()
  // The closed bar counts as shown until `showNext` runs; without this wait the second press would
  // make `undone` 2.
  await settle()
  snackBars.pressUndo()
  expect([undone, snackBars.isUndoShown()]).toEqual([1, false])
})

test('a message that replaces the others does not wait for them', async () => {
  const { say, open, settle, shown, snackBars } = page()
  open()
  say('Deleted', { action: { label: 'Undo', run: () => {} } })
  say('Waiting')
  expect(snackBars.anyActionSnackBarShown()).toBe(true)
  // Empties the queue too, so "Waiting" never shows.
  say('Deleted as well', { replace: true })
  await settle()
  expect(shown()).toBe('Deleted as well')
  expect(snackBars.anyActionSnackBarShown()).toBe(false)
})
