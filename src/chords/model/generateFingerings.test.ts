/*
 * Checks the generator against a slow search that applies the same rules by brute force, for
 * several tunings and chord sizes. Both sides are reduced to strings of rows and base fret and
 * compared in order, so the ranking is tested along with the set of shapes. A change to the
 * scoring or to the rules for a shape has to be made on both sides.
 */
import { expect, test } from 'vitest'
import type { ChordFingering } from './chordFingering.ts'
import { chordPitchClasses, composeChordId } from './chordRecord.ts'
import { chordTuningById } from './chordTunings.ts'
import { generateFingerings } from './generateFingerings.ts'
import { notePitchClass } from './noteSpelling.ts'

function fingeringsOf(root: string, quality: string, tuningId: string, limit?: number) {
  const tuning = chordTuningById(tuningId)
  const pitchClasses = chordPitchClasses(root, quality)
  const chordId = composeChordId(root, quality)
  return generateFingerings({ chordId, pitchClasses, root, tuning, limit })
}

/** The rules without any short cut: try everything in every window, then sort. */
function searchEverything(root: string, quality: string, tuningId: string, limit: number): string[] {
  const { openNotes } = chordTuningById(tuningId)
  const chord = chordPitchClasses(root, quality)
  const seen = new Set<string>()
  const found: { shape: string; playability: number }[] = []
  for (let first = 1; first <= 12; first++) {
    let candidates: number[][] = [[]]
    for (const [string, note] of openNotes.entries()) {
      // Each window spans five frets. The open string is allowed in every window, except on the
      // first string of a tuning with more than five.
      const frets = [0, first, first + 1, first + 2, first + 3, first + 4].filter(
        (fret) => chord.includes((note + fret) % 12) && !(fret === 0 && string === 0 && openNotes.length > 5),
      )
      // Every string may also be muted, so the list multiplies with each string.
      candidates = candidates.flatMap((candidate) => [-1, ...frets].map((fret) => [...candidate, fret]))
    }
    for (const frets of candidates) {
      const fretted = frets.filter((fret) => fret > 0)
      const base = fretted.length > 0 ? Math.min(...fretted) : 1
      const positions = frets.map((fret) => (fret > 0 ? fret - base + 1 : fret))
      const sounded = frets.flatMap((fret, string) => (fret < 0 ? [] : [(openNotes[string]! + fret) % 12]))
      // The key is the rows without the base fret. A shape met again in the next window, or the
      // same rows further up the neck, counts once, at its lowest place.
      if (sounded.length < 3 || seen.has(`${positions}`)) continue
      seen.add(`${positions}`)
      // A fret used on two strings is refused if a string between them sounds lower: 3,2,0,0,0,3
      // fails because of the 2 and the open strings. Muted strings between do no harm.
      const blocked = frets.some((fret, string) => {
        const upTo = frets.lastIndexOf(fret)
        return fret > 0 && frets.slice(string, upTo).some((between) => between >= 0 && between < fret)
      })
      if (blocked || new Set(sounded).size < 3 || !sounded.includes(notePitchClass(root))) continue
      const rows = positions.filter((position) => position > 0)
      const mean = rows.length > 0 ? Math.round(rows.reduce((sum, row) => sum + row, 0) / rows.length) : 0
      const open = positions.filter((position) => position === 0).length
      const muted = positions.filter((position) => position < 0).length
      // For 1,3,3,2,1,1 at base 1 the mean row 11 / 6 rounds to 2, which gives -3 * 2 - 5 * 1 =
      // -11.
      found.push({ shape: `${positions}@${base}`, playability: 10 * open - 2 * muted - 3 * mean - 5 * base })
    }
  }
  // The sort is stable: equal scores stay in the order found, and the generator must match that
  // too.
  found.sort((a, b) => b.playability - a.playability)
  return found.slice(0, limit).map(({ shape }) => shape)
}

const shapeOf = ({ positions, baseFret }: ChordFingering) => `${positions}@${baseFret}`

test.each([
  ['C', 'major', 'guitar_standard'],
  ['F#', 'minor', 'guitar_standard'],
  ['Eb', 'dim7', 'guitar_dadgad'],
  ['G', '9', 'banjo_open_g'],
  ['A', 'min7', 'ukulele_standard'],
  ['Bb', '13', 'mandolin_standard'],
])('the search for %s %s (%s) finds what trying everything finds', (root, quality, tuningId) => {
  // A limit of 12 can fill up and end the generator's search early; 200 makes it look further
  // before it may stop.
  for (const limit of [12, 200]) {
    expect(fingeringsOf(root, quality, tuningId, limit).map(shapeOf)).toEqual(
      searchEverything(root, quality, tuningId, limit),
    )
  }
})

test('a barre chord gets its fingers and its barre', () => {
  // The high limit keeps this shape from being cut off by easier ones.
  const barre = fingeringsOf('F', 'major', 'guitar_standard', 200).find(
    (fingering) => shapeOf(fingering) === '1,3,3,2,1,1@1',
  )
  expect(barre).toMatchObject({ fingers: [1, 3, 3, 2, 1, 1], barreStrings: [0, 4, 5], barreFret: 1 })
})

test('two notes are no chord to the search, nor is a root that nobody knows', () => {
  // A fifth chord has two pitch classes, and a shape must sound three different ones.
  expect(fingeringsOf('C', '5', 'guitar_standard')).toEqual([])
  expect(fingeringsOf('H', 'major', 'guitar_standard')).toEqual([])
})
