/*
 * Checks how stored fingerings are read and changed, with one store that mixes tunings and
 * transpositions. Reading strips a key down to what holds now; writing puts the current choices
 * back under the guitar prefix, so expected results name full keys.
 */
import { expect, test } from 'vitest'
import { copySongDisplayStyle, defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import {
  assignFingeringToAllOccurrences,
  chooseFingering,
  fingeringAssignmentsForSong,
} from './fingeringAssignments.ts'

const styleWith = (choices: Record<string, string>) =>
  copySongDisplayStyle(defaultSongDisplayStyle, {
    chordFingeringAssignments: new Map(Object.entries(choices)),
  })
const choicesOf = (style: typeof defaultSongDisplayStyle) =>
  Object.fromEntries(style.chordFingeringAssignments)

const guitar = 'tu/guitar/guitar_standard/::'
const stored = {
  Am: 'any tuning',
  't2::Am': 'any tuning, two up',
  [`${guitar}occ:Am:1`]: 'guitar',
  [`${guitar}t-3::Am`]: 'guitar, three down',
  'tu/ukulele/ukulele_standard/::Am': 'ukulele',
}
const place = (occurrence: number) => ({ chord: 'Am', occurrence })

// At 0 steps the guitar choice for one occurrence joins the unscoped `Am`; at -3 only keys with
// `t-3::` count, so plain `Am` drops out.
test.each([
  [0, { Am: 'any tuning', 'occ:Am:1': 'guitar' }],
  [2, { Am: 'any tuning, two up' }],
  [-3, { Am: 'guitar, three down' }],
])('shown %i steps up, a song has the choices %j', (steps, expected) => {
  expect(Object.fromEntries(fingeringAssignmentsForSong(styleWith(stored), steps))).toEqual(expected)
})

test('a choice is made for one place, for all that looked the same, or for the whole song', () => {
  const one = chooseFingering(styleWith(stored), 0, place(2), 'new')
  // Writing copies `Am` into the guitar scope, while the unscoped key stays for other tunings.
  expect(choicesOf(one)).toEqual({ ...stored, [`${guitar}Am`]: 'any tuning', [`${guitar}occ:Am:2`]: 'new' })

  const alike = [place(0), place(1), place(2)]
  const same = chooseFingering(styleWith(stored), 0, place(2), 'new', alike)
  // Occurrence 1 has its own shape, which differs from the one at place 2, so it is kept.
  expect(choicesOf(same)).toEqual({ ...stored, [`${guitar}Am`]: 'new' })
  // Clearing must remove the unscoped `Am` too, or it would show again.
  const { Am, ...withoutAm } = stored
  expect(choicesOf(chooseFingering(same, 0, place(0), undefined, alike))).toEqual(withoutAm)
  expect(choicesOf(chooseFingering(styleWith({}), 2, place(0), 'first', alike))).toEqual({
    [`${guitar}t2::Am`]: 'first',
  })

  const { [`${guitar}occ:Am:1`]: _, ...others } = stored
  const everywhere = assignFingeringToAllOccurrences(styleWith(stored), 0, 'Am', 'new')
  expect(choicesOf(everywhere)).toEqual({ ...others, [`${guitar}Am`]: 'new' })
})
