/*
 * Tests the making, reading, editing and writing of progressions together. Chords are typed as
 * text, put into a section and compared by their names, so a fault in the parser or in the naming
 * shows up in other tests as well. Where chance would blur the outcome, a constant takes its
 * place.
 */
import { expect, test } from 'vitest'
import { chordQualities } from '../../chords/model/chordQualities.ts'
import { appendSuggestedChords } from './appendSuggestedChords.ts'
import { buildChordProSketch } from './buildChordProSketch.ts'
import { generateProgression, withVoiceLeading } from './generateProgression.ts'
import {
  chordsOfSection,
  includeSection,
  moveProgressionChord,
  newProgression,
  type ProgressionWorkspace,
  progressionChordName,
  progressionComplexities,
  progressionGenres,
  progressionMoods,
  replaceSectionChords,
} from './progression.ts'
import { parseTypedProgression } from './typedProgression.ts'

/**
 * One counter for the whole run, so that no two chords share an id, whichever test made them.
 */
let ids = 0
const newId = () => `${++ids}`
const typed = (text: string) => parseTypedProgression(text, newId).chords
const withVerse = (text: string): ProgressionWorkspace =>
  replaceSectionChords(newProgression, 'verse', typed(text))
const names = ({ chords }: Pick<ProgressionWorkspace, 'chords'>) => chords.map(progressionChordName).join(' ')

test('every wish gives chords that can be named and played', () => {
  for (const genre of progressionGenres)
    for (const mood of progressionMoods)
      for (const complexity of progressionComplexities)
        for (const minor of [false, true]) {
          // With real chance, each run meets other draws; the expectations hold for any of them.
          const wish = { ...newProgression, genre, mood, complexity, minor, includeChorus: true }
          const made = generateProgression(wish, Math.random, newId)
          expect(chordsOfSection(made, 'chorus').length).toBeGreaterThan(1)
          expect(made.chords.every(({ quality }) => chordQualities.has(quality))).toBe(true)
          // Chords that are put in as copies of others must have got new ids.
          expect(new Set(made.chords.map(({ id }) => id)).size).toBe(made.chords.length)
        }
})

test('the key and the tempo that the musician chose stay; lowered steps are flats', () => {
  const wish: ProgressionWorkspace = {
    ...newProgression,
    genre: 'rock',
    key: 'C',
    keyFixed: true,
    tempoLocked: true,
  }
  // A constant 0 ends the weighted draw at the first template, which makes the chords predictable.
  const made = generateProgression(wish, () => 0, newId)
  expect(names(made)).toBe('C Bb F C')
  expect(made).toMatchObject({ key: 'C', tempo: 100 })
  // Without the lock the tempo is that of the genre, 120 for rock.
  expect(generateProgression({ ...wish, tempoLocked: false }, () => 0, newId).tempo).toBe(120)
})

test('typed chords are read with bars, commas and brackets; what is no chord is named', () => {
  // One pair of brackets is taken off, so [[F]] is reported as [F]. The gap between two commas is
  // neither a chord nor unknown.
  const { chords, unknown } = parseTypedProgression('C, G | [Am7] [[F]] X,,F/A', newId)
  expect([names({ chords }), unknown]).toEqual(['C G Am7 F/A', ['[F]', 'X']])
})

test('a chord moves within its section; a section that is left out loses its chords', () => {
  const both = replaceSectionChords(withVerse('C G Am'), 'chorus', typed('F G'))
  const first = both.chords[0]!.id
  // The index counts in the section after the move: C goes to place 2, behind G and Am.
  expect(names(moveProgressionChord(both, 'verse', first, 2))).toBe('G Am C F G')
  expect(names(moveProgressionChord(both, 'verse', both.chords[2]!.id, 0))).toBe('Am C G F G')
  // The id belongs to the verse, so a move in the chorus gives back the same object.
  expect(moveProgressionChord(both, 'chorus', first, 1)).toBe(both)
  expect(names(includeSection(both, 'chorus', false))).toBe('C G Am')
})

test('more chords come from the key that is there, then lead back into it', () => {
  const more = (progression: ProgressionWorkspace) =>
    names(appendSuggestedChords(progression, 'verse', newId))
  // Without chords the key of the workspace counts, and its first two triads come.
  expect(more({ ...newProgression, key: 'G' })).toBe('G Am')
  // Here the chords themselves tell G major, whose unused roots are A, B and F#; the first two are
  // taken.
  expect(more(withVerse('G D Em C'))).toBe('G D Em C Am Bm')
  // All seven roots are there, so one dominant follows: G7, which leads to C.
  expect(more(withVerse('C Dm Em F G Am Bdim'))).toBe('C Dm Em F G Am Bdim G7')
})

test('chords lie near each other', () => {
  // B lies nearer to the first C one octave down; the second C needs no shift to be near that B.
  expect(withVoiceLeading(typed('C B C')).map(({ octaveShift }) => octaveShift)).toEqual([0, -12, 0])
})

test('the sketch is a song: sections only where there are several', () => {
  const verse = withVerse('C G Am F Dm/F')
  // The fifth chord begins a new line, and the text ends with a line break.
  expect(buildChordProSketch(verse, 'T')).toBe('{title: T}\n\n[C] [G] [Am] [F]\n[Dm/F]\n')
  const both = replaceSectionChords(withVerse('C'), 'chorus', typed('F'))
  expect(buildChordProSketch(both, 'T')).toBe(
    '{title: T}\n\n{start_of_verse}\n[C]\n{end_of_verse}\n\n{start_of_chorus}\n[F]\n{end_of_chorus}\n',
  )
})
