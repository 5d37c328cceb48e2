/*
 * Checks that chord shapes are looked up only when they will be printed. A small chord library
 * notes each chord it is asked for, and the same style runs through different texts and diagram
 * positions.
 */
import { signal } from '@preact/signals-core'
import { expect, test } from 'vitest'
import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import {
  type chordDiagramPositions,
  copyPrintExportOptions,
  defaultPrintOptions,
} from '../model/printExportOptions.ts'
import { rememberCandidates, selectSongVoicings } from './songVoicings.ts'

test('shapes are looked up, and chords carry their numbers, only where diagrams are printed', () => {
  const shape = (id: string, positions: number[]) =>
    ({ id, positions, baseFret: 1, fingers: [], instrument: 'guitar', tuningId: 'guitar_standard' }) as never
  const shapes: ChordFingering[] = [shape('low', [0, 2, 2, 0, 0, 0]), shape('high', [-1, -1, 2, 4, 5, 3])]
  const lookedUp: string[] = []
  const chords = {
    fingeringCandidates: (chord: string) => {
      lookedUp.push(chord)
      return shapes
    },
    fingerings: { fingeringById: (id: string) => shapes.find((shape) => shape.id === id) },
    offered: { customChordTunings: signal([]) },
  }
  const numbers = (
    chordDiagramPosition: (typeof chordDiagramPositions)[number],
    text = '[Em]One [Em]two',
  ) => {
    // Gives one place of Em the second shape, so that the song plays Em in two ways.
    const style = copySongDisplayStyle(defaultSongDisplayStyle, {
      chordFingeringAssignments: new Map([['occ:Em:1', 'high']]),
    })
    const options = copyPrintExportOptions(defaultPrintOptions, { chordDiagramPosition })
    const song = { text, style, steps: 0, showSubscripts: true, options }
    return [...selectSongVoicings(rememberCandidates(chords), song).subscripts.values()]
  }
  // Only the place with the second shape gets a number; the first shape goes without.
  expect(numbers('topOfSong')).toEqual([2])
  // Clears what the call above looked up, or the next checks would count it.
  lookedUp.length = 0
  // This G brings its own frets, so nothing has to be looked up.
  expect(numbers('off', '{chord: G frets 3 2 0 0 0 3}\n[Em]One [Em]two')).toEqual([])
  expect(lookedUp).toEqual([])
  // Em is named without frets: it is looked up once though it is played twice, and C not at all.
  expect(numbers('off', '{chord: Em}\n[Em]One [Em]two [C]three')).toEqual([])
  expect(lookedUp).toEqual(['Em'])
})
