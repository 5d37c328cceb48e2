/*
 * Checks that the room above the keyboard stops at zero, and is compact at 280 pixels but not at
 * 460.
 */
import { expect, test } from 'vitest'
import { keyboardFit } from './keyboardFit.ts'

test.for([
  [460, 0, { availableHeight: 460, compact: false }],
  [600, 320, { availableHeight: 280, compact: true }],
  [300, 320, { availableHeight: 0, compact: true }],
] as const)('%i px with a keyboard of %i px', ([height, keyboard, fit]) => {
  expect(keyboardFit(height, keyboard)).toEqual(fit)
})
