/*
 * Checks the arithmetic of moving, resizing and copying a note, on a plain screen and in a song
 * five times as high.
 */
import { expect, test } from 'vitest'
import { besideNote, movedNote, type NoteArea, resizedNote } from './notePlace.ts'

const note = { posDx: 0.8, posDy: 0.5, widthFrac: 0.1, heightFrac: 0.2 }
const screen: NoteArea = { width: 1000, height: 800, visibleHeight: 800 }
const song: NoteArea = { ...screen, height: 4000 }

test('a note moves by the whole song, and grows by what is visible of it', () => {
  // The same 400 pixels are 400 / 4000 = 0.1 of the song, but 400 / 800 = 0.5 of what is visible.
  expect(movedNote(note, song, { x: 0, y: 400 }).posDy).toBeCloseTo(0.6)
  expect(resizedNote(note, song, { x: 0, y: 400 }).heightFrac).toBeCloseTo(0.7)
})

test('it neither leaves the song nor becomes too small to be read', () => {
  // Half the smallest width stays inside: 1 - 40 / 1000 = 0.96.
  expect(movedNote(note, screen, { x: 900, y: -900 })).toEqual({ posDx: 0.96, posDy: 0 })
  expect(resizedNote(note, screen, { x: 900, y: -900 }).widthFrac).toBeCloseTo(0.2)
  expect(resizedNote(note, screen, { x: -900, y: -900 })).toEqual({ widthFrac: 0.08, heightFrac: 0.075 })
  expect(besideNote({ ...note, posDx: 0.69, widthFrac: 0.3 })).toMatchObject({ posDx: 0.7, posDy: 0.53 })
})
