import { expect, test } from 'vitest'
import { estimateKeyFromChords } from './estimateKeyFromChords.ts'

test.each([
  ['Am', 'Am'],
  ['C F G C', 'C'],
  ['Am Dm E Am', 'Am'],
  ['C Am', 'Am'],
  ['C Dm G7 CΔ7', 'C'],
  ['Gmaj7 Em7 D/F# G', 'G'],
  ['(Bb) Eb Fsus4 Bb/D Bb', 'Bb'],
  ['Ebm Abm Bb7 Ebm', 'Ebm'],
  ['D#m G#m A#7 D#m', 'D#m'],
  // Many repeats do not drown the rest: the song begins and ends in G.
  ['G C C C C C C C C C D G', 'G'],
  ['Chorus Am Bridge', 'Am'],
  ['Above D#m G#m A#7 D#m', 'D#m'],
  ['Above F# B F#', 'F#'],
  ['*Slow N.C. x', undefined],
])('%s is in %s', (chords, key) => {
  expect(estimateKeyFromChords(chords.split(' '))).toBe(key)
})
