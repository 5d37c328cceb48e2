/*
 * Checks that closing a window silences the sound only if that window has the turn. A subscription
 * stands for an open window, and ending it for the closing.
 */
import { expect, test, vi } from 'vitest'
import { createSoundTurns } from './soundTurns.ts'

test('the window that sounds is silent once it has closed, and others may close meanwhile', () => {
  const silence = vi.fn()
  const { soundingWindow, takeSoundTurn } = createSoundTurns({ silence })
  // `subscribe` returns the function that ends the subscription, which is what makes the signal
  // unwatched.
  const open = (window: string) => soundingWindow.of(window).subscribe(() => {})
  const [closeStage, closeDesk] = [open('stage'), open('desk')]
  takeSoundTurn('stage')
  closeDesk()
  expect(silence).not.toHaveBeenCalled()
  closeStage()
  expect(silence).toHaveBeenCalledOnce()
  expect(soundingWindow.of('desk').value).toBeNull()
})
