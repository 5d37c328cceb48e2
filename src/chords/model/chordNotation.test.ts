/*
 * Checks how chord names read in each notation, which pitch class a symbol's root has and how
 * formulas spell their intervals.
 */
import { expect, test } from 'vitest'
import { formulaText } from './chordFormula.ts'
import { chordNameInNamingSystem, chordRootPitchClass, noteNameInSystem } from './chordNotation.ts'

// Only the first slash splits a name, so the last B of C/E/B stays as it is. In C6/9 the part
// after the slash is no note and passes through.
test.each([
  ['B7', 'H7', 'Si7'],
  ['Bbm7', 'Bm7', 'Sibm7'],
  ['Ebmaj7', 'Esmaj7', 'Mibmaj7'],
  ['C#m/G#', 'Cism/Gis', 'Do#m/Sol#'],
  ['C/E/B', 'C/E/B', 'Do/Mi/B'],
  ['(Bb)', '(B)', '(Sib)'],
  ['Cb', 'Cb', 'Dob'],
  ['A69', 'A6/9', 'La6/9'],
  ['C6/9', 'C6/9', 'Do6/9'],
  ['N.C.', 'N.C.', 'N.C.'],
  ['()', '()', '()'],
  ['', '', ''],
])('%s reads %s in German and %s in Latin', (name, german, latin) => {
  expect(chordNameInNamingSystem(name, 'german')).toBe(german)
  expect(chordNameInNamingSystem(name, 'latin')).toBe(latin)
})

test('western names stay, except for six-nine chords', () => {
  const names = ['C#m/G#', 'Cb', 'C69/E', '(Am7)']
  expect(names.map((name) => chordNameInNamingSystem(name, 'western'))).toEqual([
    'C#m/G#',
    'Cb',
    'C6/9/E',
    '(Am7)',
  ])
})

test('single notes without a German name stay', () => {
  // The German table has no entry for Cb, nor for H, which is already German, so both come back as
  // given.
  expect(noteNameInSystem('Cb', 'german')).toBe('Cb')
  expect(noteNameInSystem('H', 'german')).toBe('H')
  expect(noteNameInSystem('E#', 'latin')).toBe('Mi#')
})

test('the root of a symbol', () => {
  expect(chordRootPitchClass(' F#m ')).toBe(6)
  expect(chordRootPitchClass('N.C.')).toBeUndefined()
})

test('formulas name their intervals', () => {
  expect(formulaText('halfDim7')).toBe('R · m3 · b5 · m7')
  expect(formulaText('13#9')).toBe('R · M3 · P5 · m7 · #9 · 11 · 13')
  // 'dom7' is no key of the quality table; the dominant seventh has the key '7'.
  expect(formulaText('dom7')).toBe('')
})
