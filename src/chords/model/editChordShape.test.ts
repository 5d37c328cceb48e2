/*
 * Drives the editor's taps and its barre gesture as plain state changes, each test feeding the
 * state that one call returns into the next.
 */
import { expect, test } from 'vitest'
import { newChordEditorState } from './chordEditorState.ts'
import { defaultChordTuning } from './chordTunings.ts'
import { applyBarre, setFretOrClear, toggleOpenMuted } from './editChordShape.ts'

const empty = newChordEditorState('F_major', 'F', defaultChordTuning('guitar'))

test('taps mute and open a string, set a finger and take it away', () => {
  const muted = toggleOpenMuted(empty, 0)
  expect(muted.positions[0]).toBe(-1)
  expect(toggleOpenMuted(muted, 0).positions[0]).toBe(0)

  // Fingers are handed out lowest free first; the fifth string finds none free and shares finger
  // 4.
  const drawn = [1, 2, 3, 4, 5].reduce((state, string) => setFretOrClear(state, string, 2), muted)
  expect(drawn).toMatchObject({ positions: [-1, 2, 2, 2, 2, 2], fingers: [0, 1, 2, 3, 4, 4] })
  expect(setFretOrClear(drawn, 1, 2)).toMatchObject({ positions: [-1, -2, 2, 2, 2, 2] })
  expect(setFretOrClear(drawn, 9, 2)).toBe(drawn)
})

test('a barre lies under what is pressed above it, and goes when a string leaves it', () => {
  // The barre is drawn backwards, from string 5 to 1, across row 2. String 3 is pressed in row 3
  // and stays; base fret 5 makes the barre's fret 2 + 5 - 1 = 6.
  const higher = setFretOrClear({ ...empty, baseFret: 5 }, 3, 3)
  const barre = applyBarre(higher, 5, 1, 2)
  expect(barre).toMatchObject({
    positions: [-2, 2, 2, 3, 2, 2],
    fingers: [0, 1, 1, 1, 1, 1],
    barreStrings: [1, 2, 3, 4, 5],
    barreFret: 6,
  })
  // Row 4 is fret 8 on the neck and no longer the barre's 6.
  expect(setFretOrClear(barre, 5, 4).barreStrings).toBeUndefined()
  expect(toggleOpenMuted(barre, 0).barreStrings).toEqual([1, 2, 3, 4, 5])
  expect(applyBarre(higher, 2, 2, 2)).toBe(higher)
})
