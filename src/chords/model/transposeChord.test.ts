/*
 * Checks how chord names, keys and capo shapes move by semitones and which spelling they get. The
 * table pairs whole chord lines, but each chord is transposed on its own.
 */
import { expect, test } from 'vitest'
import { enharmonicSpellings, transposeNoteDown } from './noteSpelling.ts'
import {
  isMinorKeySuffix,
  keyTransposeSteps,
  spellingContextForKey,
  transposeChordName,
  transposeChordSymbol,
} from './transposeChord.ts'

// From C up 3, the key lands on Eb and each root moves two letters, so A becomes C and F# becomes
// A. Without a key, the direction picks sharps or flats, though a root with its own accidental
// keeps that kind. Only the part after the first slash has its root moved, hence C#/F/G.
test.each([
  // The key moves to Eb major.
  ['C', 3, 'A F#m Bb7 G# C/E (Dm)', 'C Am Db7 B Eb/G (Fm)'],
  // The letter rule would write Cb in Db major.
  ['C', 1, 'B Bb', 'C B'],
  ['Am', 3, 'Am F G', 'Cm Ab Bb'],
  ['CM', 8, 'C F', 'Ab Db'],
  ['C#M', 7, 'C# F#', 'Ab Db'],
  [undefined, 1, 'C Bb C/E/G N.C. (C)', 'C# B C#/F/G N.C. (C#)'],
  [undefined, -1, 'C D#', 'B D'],
  ['C', 0, 'Cb E#', 'Cb E#'],
])('in the key %s by %i steps, %s becomes %s', (key, steps, chords, expected) => {
  const transposed = chords.split(' ').map((chord) => transposeChordName(chord, steps, key))
  expect(transposed.join(' ')).toBe(expected)
})

test('text that does not begin with a root stays', () => {
  const context = spellingContextForKey('C', 2)
  expect([' C', 'x', '/', 'x/D', '()'].map((text) => transposeChordSymbol(text, 2, context))).toEqual([
    ' C',
    'x',
    '/',
    'x/E',
    '()',
  ])
})

test('a capital M is major, every other m is minor', () => {
  expect(['m', ' min', 'Minor', 'MIN', 'm7'].every(isMinorKeySuffix)).toBe(true)
  expect(['', 'M', ' M ', 'M7', 'maj', 'Major', '7'].some(isMinorKeySuffix)).toBe(false)
})

// The shorter way round is taken: G lies 7 above C but gives -5, while F# stays at 6. X is no
// root, so it gives 0.
test.each([
  ['C', 'F#', 6],
  ['C', 'G', -5],
  ['A', 'Am', 0],
  ['D', 'X', 0],
  ['Dm', 'Hm', -3],
  ['D', 'B♭', -4],
])('from %s to %s are %i steps', (from, to, steps) => {
  expect(keyTransposeSteps(from, to)).toBe(steps)
})

test('a capo names its shapes in the spelling of the library', () => {
  const shapes = [
    ['C', 1],
    ['F', 1],
    ['A#', 0],
    ['D', 1],
    ['Eb', 2],
    ['Ab', 12],
    ['H', 3],
  ] as const
  expect(shapes.map(([note, capo]) => transposeNoteDown(note, capo)).join(' ')).toBe('B E Bb C# C# Ab H')
})

test('both names of a black key, the name in the library first', () => {
  expect(enharmonicSpellings('Gb')).toEqual(['F#', 'Gb'])
  expect(enharmonicSpellings('G#')).toEqual(['Ab', 'G#'])
  expect(enharmonicSpellings('E')).toEqual(['E'])
})
