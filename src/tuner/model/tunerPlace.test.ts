/*
 * Pins down the pure arithmetic that fits, moves and resizes the tuner, in a space of 1000 by 700.
 * The unset place centres at (1000 - 460) / 2 = 270 and (700 - 520) / 2 = 90.
 */
import { expect, test } from 'vitest'
import { firstTunerPlace, fitTuner, moveTuner, resizeTuner } from './tunerPlace.ts'

const space = { width: 1000, height: 700 }

test('the tuner begins in the middle, and never leaves the window', () => {
  const first = fitTuner(firstTunerPlace, space)
  expect(first).toEqual({ left: 270, top: 90, width: 460, height: 520 })
  expect(moveTuner(first, 900, -900, space)).toEqual({ ...first, left: 540, top: 0 })
  // The left edge stays at 270, so the width stops at 1000 - 270 = 730.
  expect(resizeTuner(first, 900, -900, space)).toEqual({ ...first, width: 730, height: 170 })
  expect(fitTuner({ left: 900, top: 600, width: 800, height: 100 }, { width: 360, height: 640 })).toEqual({
    left: 0,
    top: 470,
    width: 360,
    height: 170,
  })
  expect(fitTuner(firstTunerPlace, { width: 200, height: 100 })).toMatchObject({ width: 200, height: 100 })
})
