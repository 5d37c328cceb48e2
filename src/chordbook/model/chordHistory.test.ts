/*
 * Checks the lookup history by visiting chords in a row and by setting the index back by hand, as
 * going back would.
 */
import { expect, test } from 'vitest'
import { type ChordBrowserHistory, type LookedUpChord, visitChord } from './chordHistory.ts'

const chord = (root: string, bass: string | null = null): LookedUpChord => ({ root, quality: 'major', bass })
/**
 * With index -1 no chord shows, so the first visit lands at index 0.
 */
const visitAll = (chords: LookedUpChord[], history: ChordBrowserHistory = { entries: [], index: -1 }) =>
  chords.reduce(visitChord, history)

test('a chord that is chosen after going back takes the place of those ahead', () => {
  const history = visitAll([chord('C'), chord('D'), chord('E')])
  const wentBack = { ...history, index: 0 }
  expect(visitChord(wentBack, chord('C'))).toBe(wentBack)
  expect(visitChord(wentBack, chord('G')).entries).toEqual([chord('C'), chord('G')])
  expect(visitChord(wentBack, chord('C', 'E')).index).toBe(1)
})

test('a hundred chords are kept', () => {
  // Neighbours must differ, because a visit to the chord that shows adds no entry.
  const many = Array.from({ length: 120 }, (_, index) => chord(index % 2 ? 'C' : 'D'))
  expect(visitAll(many)).toMatchObject({ entries: { length: 100 }, index: 99 })
})
