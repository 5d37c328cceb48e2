/*
 * Plays the core against the page's preferences. `open` hands over a signal for what the core
 * holds and records each change sent, with a promise that the test settles by hand. So a test
 * decides in which order confirmations, refusals and fresh values arrive, and checks what shows
 * between those steps.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { defaultUiPreferences, type PreferenceChange, type UiPreferences } from '../model/uiPreferences.ts'
import { createPagePreferences } from './pagePreferences.ts'

function open() {
  const arrived = signal<UiPreferences | undefined>(undefined)
  const sent: { change: PreferenceChange; answer: PromiseWithResolvers<void> }[] = []
  const page = createPagePreferences({
    arrived,
    onClose: onTestFinished,
    // The actions pass through unwrapped, so a test awaits the very promise of
    // `changePreferences`.
    asActions: (actions) => actions as never,
    send: (change) => {
      const answer = Promise.withResolvers<void>()
      sent.push({ change, answer })
      return answer.promise
    },
  })
  return { ...page, arrived, sent }
}

test('a choice shows at once in its proper form, and what another window chose meanwhile stays', async () => {
  const { uiPreferences, changePreferences, arrived, sent } = open()
  arrived.value = { ...defaultUiPreferences(), themeMode: 'dark' }
  const first = changePreferences({ sidebarWidth: 1000 })
  const second = changePreferences({ sidebarWidth: 300 })
  expect(uiPreferences.value).toMatchObject({ sidebarWidth: 300, themeMode: 'dark' })

  // The first answer comes while the second choice is still open: 300 stays laid over the 390 that
  // arrived, and the theme follows the core.
  arrived.value = { ...defaultUiPreferences(), sidebarWidth: 390, themeMode: 'light' }
  sent[0]!.answer.resolve()
  await first
  expect(uiPreferences.value).toMatchObject({ sidebarWidth: 300, themeMode: 'light' })

  // The core now holds the same 300, so confirming the second choice must not yield a new object,
  // or screens would draw again for nothing.
  const shown = uiPreferences.value
  arrived.value = { ...arrived.value, sidebarWidth: 300 }
  sent[1]!.answer.resolve()
  await second
  expect(uiPreferences.value).toBe(shown)
})

test('a choice that met a core going away is sent again, and one that is refused is taken back', async () => {
  const { uiPreferences, changePreferences, arrived, sent } = open()
  arrived.value = defaultUiPreferences()
  const choice = changePreferences({ themeMode: 'dark' })
  // The code 'interrupted' makes the page send anew; an error without it, such as the full disk
  // below, ends the tries and reaches the caller.
  sent[0]!.answer.reject(Object.assign(new Error('The connection broke off'), { code: 'interrupted' }))
  await expect.poll(() => sent.length).toBe(2)
  expect([sent[1]!.change, uiPreferences.value.themeMode]).toEqual([{ themeMode: 'dark' }, 'dark'])
  sent[1]!.answer.reject(new Error('The disk is full'))
  await expect(choice).rejects.toThrow('The disk is full')
  expect(uiPreferences.value.themeMode).toBe('system')
})
