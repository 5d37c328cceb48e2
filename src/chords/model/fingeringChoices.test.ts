/*
 * Follows a song's fingering choices from the stored assignments to what is drawn. One small song,
 * with G at four places and Am at two, is labelled first; the labels then decide the numbers
 * beside the chords and the list of diagrams. The last cases check which fingering is picked when
 * the chosen one does not fit.
 */
import { expect, test } from 'vitest'
import type { ChordFingering } from './chordFingering.ts'
import {
  distinctDiagramChords,
  fingeringAssignmentFor,
  fingeringChoiceLabels,
  pickFingering,
  voicingSubscripts,
} from './fingeringChoices.ts'

/**
 * Fingers stay empty because neither the labels nor the pick looks at them.
 */
const fingering = (id: string, positions: number[], tuningId = 'guitar_standard'): ChordFingering => ({
  id,
  positions,
  tuningId,
  chordId: 'G_major',
  instrument: 'guitar',
  fingers: [],
  baseFret: 1,
  isFavorite: false,
  isUserCreated: false,
  sortOrder: 0,
})

const open = fingering('open', [3, 2, 0, 0, 0, 3])
const barre = fingering('barre', [1, 3, 3, 2, 1, 1])
const dropped = fingering('dropped', [5, 2, 0, 0, 0, 3], 'guitar_drop_d')
const stored = (id: string) => [open, barre, dropped].find((known) => known.id === id)

// Am G G G Am G
const places = [
  ['Am', 0],
  ['G', 0],
  ['G', 1],
  ['G', 2],
  ['Am', 1],
  ['G', 3],
].map(([chord, occurrence]) => ({ chord: String(chord), occurrence: Number(occurrence) }))

/**
 * Only G has a default shape, so Am gets the label `default:Am` once any place has a choice.
 */
const labelsWith = (assignments: Record<string, string>) =>
  fingeringChoiceLabels(places, new Map(Object.entries(assignments)), stored, (chord) =>
    chord === 'G' ? open : undefined,
  )

test('a song without choices shows each chord once, without numbers', () => {
  const labels = labelsWith({ G: '' })
  // With no choice in force, Am and G share one label. That is harmless, since labels are compared
  // only among places of the same chord.
  expect(new Set(labels)).toEqual(new Set(['default']))
  expect(voicingSubscripts(places, labels).size).toBe(0)
  expect(distinctDiagramChords(places, labels)).toEqual([places[0], places[1]])
})

test('a chord with two shapes shows both diagrams side by side and numbers the second', () => {
  // G is played open, barre, open, barre: the second and fourth places carry a 2, and the third
  // returns to the first shape without a number.
  const labels = labelsWith({ 'occ:G:1': 'barre', 'occ:G:3': 'barre' })
  expect(Object.fromEntries(voicingSubscripts(places, labels))).toEqual({ 'occ:G:1': 2, 'occ:G:3': 2 })
  expect(distinctDiagramChords(places, labels)).toEqual([places[0], places[1], places[2]])
})

test('choosing the default shape by hand changes nothing; a deleted shape still counts as a choice', () => {
  // The label is made from the look of the shape, not its id, so picking `open` equals the
  // default.
  expect(voicingSubscripts(places, labelsWith({ 'occ:G:1': 'open' })).size).toBe(0)
  expect(labelsWith({ 'occ:G:1': 'deleted' })[2]).toBe('id:deleted')
})

test('a place keeps its own choice before that of its chord', () => {
  const assignments = new Map([
    ['G', 'open'],
    ['occ:G:1', 'barre'],
    ['occ:G:2', ''],
  ])
  expect(places.map((place) => fingeringAssignmentFor(assignments, place))).toEqual([
    undefined,
    'open',
    'barre',
    'open',
    undefined,
    'open',
  ])
})

test.each([
  ['nothing chosen', undefined, open],
  ['one of the candidates', 'barre', barre],
  ['a shape of another tuning', 'dropped', open],
  ['a deleted shape', 'deleted', open],
])('print draws the right shape: %s', (_, chosenId, expected) => {
  expect(pickFingering([open, barre], chosenId, open, stored)).toBe(expected)
  // With the barre missing from the candidates, it must be found through `stored`, where its
  // chord, instrument and tuning are checked.
  expect(pickFingering([open], chosenId, open, stored)).toBe(expected)
})
