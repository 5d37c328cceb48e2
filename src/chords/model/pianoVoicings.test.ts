/*
 * Compares piano voicings as MIDI numbers, listed by kind, so a kind that should be absent, such
 * as a shell of a plain triad, fails too.
 */
import { expect, test } from 'vitest'
import { createChordRecord } from './chordRecord.ts'
import { chordVoicingNotes } from './pianoVoicings.ts'

test.each([
  ['C', 'major', '', { root: [48, 60, 64, 67], drop2: [36, 55, 60, 64, 72] }],
  ['C', '7', 'E', { root: [52, 60, 64, 67, 70], shell: [52, 64, 70], drop2: [40, 55, 60, 64, 70] }],
  ['C', 'dim7', 'X', { root: [48, 60, 63, 66, 69], shell: [48, 63, 69], drop2: [36, 54, 60, 63, 69] }],
  [
    'D',
    '13',
    '',
    { root: [50, 62, 66, 69, 72, 76, 79, 83], shell: [50, 66, 60], drop2: [38, 59, 64, 66, 72] },
  ],
  ['H', 'major', '', {}],
])('%s %s over %j', (root, quality, bass, expected) => {
  const voicings = chordVoicingNotes(createChordRecord(root, quality), bass)
  expect(Object.fromEntries(voicings.map(({ kind, notes }) => [kind, notes]))).toEqual(expected)
})

test('tones that do not fit the quality are stacked as they are', () => {
  const edited = { ...createChordRecord('C', '9'), tones: ['C', 'E', 'D', 'E'] }
  // D stays at 62 beside the C instead of moving up to 74 as a ninth, and the second E adds no
  // note.
  expect(chordVoicingNotes(edited)[0]!.notes).toEqual([48, 60, 62, 64])
})
