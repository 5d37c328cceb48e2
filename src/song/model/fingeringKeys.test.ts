/*
 * Checks how the keys of chosen fingerings are rewritten when a song is transposed or when its
 * choices still have an older form of key.
 */
import { expect, test } from 'vitest'
import { songChordOccurrences } from './chordOccurrences.ts'
import { applyTransposeToDisplayStyle, migrateSegmentKeys, scopeFingeringChoices } from './fingeringKeys.ts'
import { copySongDisplayStyle, defaultSongDisplayStyle, type SongDisplayStyle } from './songDisplayStyle.ts'

/**
 * Scoped unless told otherwise; only the test for older choices needs the other state.
 */
const styleWith = (choices: Record<string, string>, scoped = true) =>
  copySongDisplayStyle(defaultSongDisplayStyle, {
    chordFingeringAssignments: new Map(Object.entries(choices)),
    chordFingeringAssignmentsScoped: scoped,
  })

const keysOf = (style: SongDisplayStyle | undefined) => style && [...style.chordFingeringAssignments.keys()]

// Two steps up take two from the number after "t": none counts as 0 and becomes t-2, t2 becomes 0
// and loses its prefix, t1 becomes t-1. A key without a chord part, such as tu/abc, stays.
test('choices stay with their chords when the text moves', () => {
  const style = styleWith({
    'occ:G:1': 'a',
    't2::occ:G:1': 'b',
    'tu/guitar/guitar_standard/::t1::occ:D:0': 'c',
    'tu/abc': 'd',
  })
  expect(keysOf(applyTransposeToDisplayStyle(style, 2))).toEqual([
    't-2::occ:G:1',
    'occ:G:1',
    'tu/guitar/guitar_standard/::t-1::occ:D:0',
    'tu/abc',
  ])
  // Without steps the same object comes back, not an equal copy.
  expect(applyTransposeToDisplayStyle(style, 0)).toBe(style)
})

// Only the bare G gets t-3. The second call returns its input, so the steps are not added twice.
test('choices from before transpositions counted get the one of their song, once', () => {
  const scoped = scopeFingeringChoices(styleWith({ G: 'a', 't1::G': 'b', 'tu/guitar/x/::G': 'c' }, false), -3)
  expect(keysOf(scoped)).toEqual(['t-3::G', 't1::G', 'tu/guitar/x/::G'])
  expect(scopeFingeringChoices(scoped, -3)).toBe(scoped)
  const none = styleWith({}, false)
  expect(scopeFingeringChoices(none, 2)).toBe(none)
})

// seg:1 becomes the first G, occ:G:0, and goes to the end of the map. The choice f, already at
// occ:C:0, is kept, and the other segment keys vanish.
test('choices under segment numbers move to their chords', () => {
  const places = songChordOccurrences('la[G]la[G]\n[C]')
  const style = styleWith({ 'seg:1': 'a', G: 'b', 'seg:x': 'c', 'seg:9': 'd', 'seg:3': 'e', 'occ:C:0': 'f' })
  const migrated = migrateSegmentKeys(style, places)!
  expect([...migrated.chordFingeringAssignments]).toEqual([
    ['G', 'b'],
    ['occ:C:0', 'f'],
    ['occ:G:0', 'a'],
  ])
  // Undefined tells that nothing was left to move.
  expect(migrateSegmentKeys(migrated, places)).toBeUndefined()
})
