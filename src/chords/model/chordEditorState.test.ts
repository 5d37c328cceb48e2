/*
 * Checks the edits of a drawn shape as pure steps from one state to the next. Comparing with toBe
 * matters here: an edit without effect must return the very same object, not an equal copy.
 */
import { expect, test } from 'vitest'
import {
  chordEditorStateFromFingering,
  clearChordShape,
  fingeringFromEditorState,
  newChordEditorState,
  selectEditorFinger,
  shiftEditorBaseFret,
} from './chordEditorState.ts'
import { defaultChordTuning } from './chordTunings.ts'

const empty = newChordEditorState('G_major', 'G', defaultChordTuning('banjo'))
/**
 * The two fret numbers agree: row 2 of a diagram that begins at fret 3 is fret 4 on the neck.
 */
const barre = { ...empty, positions: [-2, 2, 2, 2, 2], baseFret: 3, barreStrings: [1, 2, 3, 4], barreFret: 4 }

test('the whole shape moves along the neck, as far as the neck goes', () => {
  expect(shiftEditorBaseFret(barre, 2)).toMatchObject({ baseFret: 5, barreFret: 6, edited: true })
  // The base fret stops at 20, a move of 17, and the barre moves by the same 17 from 4 to 21, not
  // by the 99 asked for.
  expect(shiftEditorBaseFret(barre, 99)).toMatchObject({ baseFret: 20, barreFret: 21 })
  expect(shiftEditorBaseFret(empty, 1)).toMatchObject({ baseFret: 2, barreFret: undefined })
  expect(shiftEditorBaseFret(empty, -1)).toBe(empty)
})

test('what changes nothing does not count as an edit', () => {
  expect(clearChordShape(empty)).toBe(empty)
  expect(clearChordShape(barre)).toEqual({
    ...empty,
    baseFret: 3,
    barreStrings: undefined,
    barreFret: undefined,
    edited: true,
  })

  const second = selectEditorFinger(empty, 2)
  expect(second).toMatchObject({ selectedFinger: 2, edited: false })
  // 0 and 5 are outside the four fingers, and 2 is already selected.
  for (const finger of [0, 2, 5]) expect(selectEditorFinger(second, finger)).toBe(second)
  expect(selectEditorFinger(second, undefined).selectedFinger).toBeUndefined()
})

test('a drawn shape becomes a fingering of the user, and opens again as it was', () => {
  const fingering = fingeringFromEditorState(barre, 'preview')
  expect(fingering).toMatchObject({ id: 'preview', positions: [0, 2, 2, 2, 2], isUserCreated: true })

  // The list of fingers is shorter than the five strings; opening it fills the rest with 0.
  const reopened = chordEditorStateFromFingering({ ...fingering, fingers: [0, 1] }, 'edit', 'G')
  expect(reopened).toMatchObject({
    fingeringId: 'preview',
    fingers: [0, 1, 0, 0, 0],
    barreFret: 4,
    edited: false,
  })
})
