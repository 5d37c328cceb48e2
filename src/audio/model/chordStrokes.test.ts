/*
 * Checks the timing, sound and note range of struck chords.
 */
import { expect, test } from 'vitest'
import { strikeChord } from './chordStrokes.ts'

test('strings sound one after the other, the keys of a piano together', () => {
  // A fixed 0.5 makes each gap 80 + floor(0.5 * 20) = 90 milliseconds; note 140 is clamped to 127.
  const strum = strikeChord([40, 47, 140], 'mandolin', () => 0.5)
  expect(strum).toMatchObject({ sound: { program: 25, bank: 16 }, strokes: [{}, {}, { note: 127 }] })
  expect(strum.strokes.map(({ at }) => Math.round(1000 * at))).toEqual([0, 90, 180])
  expect(strikeChord([48, 52], 'piano').strokes.map(({ at }) => at)).toEqual([0, 0])
})
