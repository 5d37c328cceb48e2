/*
 * Checks the piano picture by counting its key boxes and reading the fills of pressed ones, with
 * small numbers as colours.
 */
import { expect, test } from 'vitest'
import { paintPianoKeyboard } from './paintPianoKeyboard.ts'

const colors = { bass: 1, root: 2, dot: 3, whiteKey: 4, blackKey: 5, outline: 6 }
const options = { width: 140, height: 50, rootPitchClass: 10, emphasizeRootAndBass: true, colors }

const marked = (notes: number[], changes = {}) => {
  const keys = paintPianoKeyboard(notes, { ...options, ...changes }).filter((step) => step.kind === 'box')
  // Fills 1 to 3 belong to chord notes, 4 and 5 to untouched keys.
  const pressed = keys.filter((key) => key.fill! < 4)
  return { keys: keys.length, pressed: pressed.map((key) => [key.fill, key.height < 50 ? 'black' : 'white']) }
}

test('the chord lies on at least two octaves, with its root and bass in their colours', () => {
  // White keys are painted first, so D, 62, comes before the lower A#, 58.
  expect(marked([53, 58, 62])).toEqual({
    keys: 24,
    pressed: [
      [1, 'white'],
      [3, 'white'],
      [2, 'black'],
    ],
  })
  expect(marked([53, 58, 62], { emphasizeRootAndBass: false }).pressed.map(([fill]) => fill)).toEqual([
    3, 3, 3,
  ])
  expect(marked([60]).keys).toBe(24)
  // The upper C opens a third octave.
  expect(marked([48, 72]).keys).toBe(36)
  expect(marked([]).keys).toBe(0)
})
