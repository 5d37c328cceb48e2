import { expect, test } from 'vitest'
import { createDialogs } from './dialogs.ts'

/** Each dialog shows its name; the test answers for the user. */
function window() {
  const dialogs = createDialogs()
  const answers = new Map<string, (answer: string) => void>()
  const ask = (name: string) => (answer: (value: string) => void) => {
    answers.set(name, answer)
    return name
  }
  const open = () => dialogs.shown.value.filter((dialog) => dialog.open).map((dialog) => dialog.content)
  const settle = () => new Promise((resolve) => setImmediate(resolve))
  return { dialogs, ask, open, settle, answer: (name: string, value: string) => answers.get(name)?.(value) }
}

test('a dialog gives its answer, or none when it is dismissed', async () => {
  const { dialogs, ask, answer, open } = window()
  const named = dialogs.show(ask('name'))
  const asked = dialogs.show(ask('tag'))
  expect(open()).toEqual(['name', 'tag'])
  answer('name', 'Anna')
  dialogs.shown.value[1]?.dismiss()
  expect(await named).toBe('Anna')
  expect(await asked).toBeUndefined()
  expect(open()).toEqual([])
})

test('dialogs that appear by themselves wait for each other and for the gate', async () => {
  const { dialogs, ask, answer, open, settle } = window()
  const closedScreen = AbortSignal.abort()
  const operation = Promise.withResolvers<void>()
  const gated = dialogs.runUnderDialogGate(() => operation.promise)
  const first = dialogs.showQueuedDialog(ask('first'))
  const gone = dialogs.showQueuedDialog(ask('gone'), closedScreen)
  const screen = new AbortController()
  const last = dialogs.showQueuedDialog(ask('last'), screen.signal)
  await settle()
  expect(open()).toEqual([])

  operation.resolve()
  await gated
  await settle()
  expect(open()).toEqual(['first'])

  answer('first', 'yes')
  expect(await first).toBe('yes')
  expect(await gone).toBeUndefined()
  await settle()
  expect(open()).toEqual(['last'])
  screen.abort()
  expect(open()).toEqual([])
  expect(await last).toBeUndefined()
})
