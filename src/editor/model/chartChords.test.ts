/*
 * Checks that a chord pointed at in the chart is moved, added or removed in the text behind it.
 * Each case builds a ShownSong, gets a payload from takeChord or newChord, and passes it with a
 * segment id and a letter to dropChordOnSegment, or to removeChord without them.
 */
import { expect, test } from 'vitest'
import { dropChordOnSegment, newChord, removeChord, type ShownSong, takeChord } from './chartChords.ts'

const song = (text: string, steps = 0): ShownSong => ({ text, steps, showHashComments: false })

test('a chord moves to another syllable of its line, before or behind it', () => {
  // Letter 5 of the first lyric is offset 8; cutting out "[C]" before it shifts that to 5, and the
  // caret lands behind the chord at 8.
  const shown = song('[C]Over the [G]hill')
  expect(dropChordOnSegment(shown, takeChord(shown, 0)!, 0, 5)).toEqual({
    text: 'Over [C]the [G]hill',
    anchor: 8,
    head: 8,
  })
  expect(dropChordOnSegment(shown, takeChord(shown, 1)!, 0, 5)?.text).toBe('[C]Over [G]the hill')
  expect(dropChordOnSegment(shown, takeChord(shown, 0)!, 1, 4)?.text).toBe('Over the [G]hill[C]')
})

test('a chord that is put down where it was stays there', () => {
  const shown = song('[C]Over the [G]hill')
  expect(dropChordOnSegment(shown, takeChord(shown, 1)!, 1, 0)?.text).toBe(shown.text)
  // Letter 9 is the end of the first lyric, offset 12, where "[G]" itself begins.
  expect(dropChordOnSegment(shown, takeChord(shown, 1)!, 0, 9)?.text).toBe(shown.text)
})

test('a chord never splits another one', () => {
  const shown = song('Over [Am]hill')
  expect(dropChordOnSegment(shown, newChord(shown, 'G'), 0, 5)?.text).toBe('Over [Am][G]hill')
  expect(dropChordOnSegment(shown, newChord(shown, 'G'), 0, 1)?.text).toBe('O[G]ver [Am]hill')
})

test('what the chart shows higher is written as the text has it', () => {
  const shown = song('{key: C}\n[C]Over the hill', 2)
  // The chart is 2 semitones up, so a shown E is written as D.
  expect(dropChordOnSegment(shown, newChord(shown, 'E'), 0, 5)?.text).toBe('{key: C}\n[C]Over [D]the hill')
  expect(takeChord(shown, 0)).toMatchObject({ chord: 'D', written: '[C]' })
})

test('a chord is removed, unless the text has changed since it was taken', () => {
  const shown = song('[C]Over the [G]hill')
  const chord = takeChord(shown, 1)!
  expect(removeChord(shown, chord)?.text).toBe('[C]Over the hill')
  const changed = song('Now [C]Over the [G]hill')
  // The offsets in the payload fit only the text it was taken from.
  expect(removeChord(changed, chord)).toBeUndefined()
  expect(dropChordOnSegment(changed, chord, 0, 0)).toBeUndefined()
})
