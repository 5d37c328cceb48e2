/*
 * Checks that new notes fill the free places column by column without covering each other, and
 * that the estimated height of a text counts.
 */
import { expect, test } from 'vitest'
import { freeNotePlace, type PlacedNote } from './freeNotePlace.ts'
import { asHighAsText } from './notePlace.ts'

const note = (place: Partial<PlacedNote>): PlacedNote => ({
  title: '',
  titleFontSize: 20,
  content: 'Slower',
  fontSize: 16,
  posDx: 0.05,
  posDy: 0.05,
  widthFrac: 0.3,
  heightFrac: asHighAsText,
  ...place,
})

test('new notes stand below each other in the upper right corner, then beside', () => {
  const notes: PlacedNote[] = [note({})]
  // Each short note takes 60 / 620, about 0.097, so the tops are about 0.02, 0.12, 0.22, 0.32 and
  // 0.42. The sixth new note starts the column at 0.36.
  for (let count = 0; count < 8; count++) notes.push(note(freeNotePlace(notes)))
  expect(notes[1]).toMatchObject({ posDx: 0.68, posDy: 0.02 })
  expect(notes[2]!.posDx).toBe(0.68)
  expect(notes[8]!.posDx).toBeLessThan(0.5)
  for (const [index, { posDx, posDy }] of notes.entries())
    for (const other of notes.slice(index + 1))
      expect(Math.abs(other.posDx - posDx) >= 0.3 || Math.abs(other.posDy - posDy) >= 60 / 740).toBe(true)
})

test('a long note pushes the next one further down', () => {
  // The long text is estimated at five lines: 5 * 22.4 + 20 = 132 pixels, about 0.21 of the
  // height. The next note begins near 0.24 instead of 0.12.
  const below = (content: string) => freeNotePlace([note({ posDx: 0.68, posDy: 0.02, content })]).posDy
  expect(below('Watch the drummer before the second chorus')).toBeGreaterThan(below('Slower') + 0.1)
})
