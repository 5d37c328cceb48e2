/*
 * Walks one window through the life of the tips: shown, held back, read, found by use, and asked
 * for. The steps build on each other, since tipsSeen grows along the way.
 */
import { signal } from '@preact/signals-core'
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { createTips } from './createTips.ts'

test('one tip at a time, each until it is read, and none while something else speaks', async () => {
  const appWindow = openTestWindow()
  const isTouring = signal(false)
  // Made anew with a signal of the test's own, so that a tour can be feigned without running one.
  const { shownTip, markTipSeen, showAnswer } = createTips({ ...appWindow, isTouring })
  const shown = () => shownTip.value?.id
  expect(shown()).toBeUndefined()
  await appWindow.openNewSong()
  expect(shown()).toBe('editorToggle')

  isTouring.value = true
  expect(shown()).toBeUndefined()
  isTouring.value = false
  // A popup counts as something that speaks; a layer of height "screen" would not.
  const close = appWindow.layers.show({ height: 'popup', close: () => {} })
  expect(shown()).toBeUndefined()
  close()

  await markTipSeen(shownTip.value!)
  expect(shown()).toBe('theater')
  // She finds it by herself.
  appWindow.theater.setTheaterMode(true)
  // Hidden for now because theater mode is on, and for good because its use was remembered.
  expect(shown()).toBeUndefined()
  appWindow.theater.setTheaterMode(false)
  expect(shown()).toBeUndefined()
  appWindow.shell.showTab('chords')
  expect(shown()).toBe('chords')
  await markTipSeen(shownTip.value!)
  expect(shown()).toBeUndefined()

  // What she asks for comes first, and goes once she has done it.
  appWindow.shell.showTab('songs')
  showAnswer('transpose')
  expect(shown()).toBe('transpose')
  // What transposing does in the real window: the answer is withdrawn, not marked as read.
  showAnswer(undefined)
  expect(shown()).toBeUndefined()
  // "theater" is here though its tip was never pressed, and "transpose" is not, because an answer
  // leaves no trace.
  expect(appWindow.uiPreferences.peek().tipsSeen).toEqual(['editorToggle', 'theater', 'chords'])
})
