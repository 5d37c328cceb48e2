/*
 * Pins the three-way merge of field directives, of whole song texts and of database rows, each
 * starting from a common base. A change made on one side is taken over. If both sides changed the
 * same field, the local value stays; if both changed the song's body differently, that is a
 * conflict.
 */
import { expect, test } from 'vitest'
import { mergeSongRowMaps } from './mergeSongRowMaps.ts'
import { decideTextMerge, mergeFieldDirectives, mergeSongTexts } from './mergeSongTexts.ts'

// After the title come base, local, remote and the expected text. The local spelling survives: the
// value of {duration: 4:00} lands in {playtime: ...}.
test.each([
  ['changed there', '{capo: 2}', '{CAPO: 2}\nla', '{capo: 3}', '{CAPO: 3}\nla'],
  ['changed on both sides', '{capo: 2}', '{capo: 4}', '{capo: 3}', '{capo: 4}'],
  ['removed there', '{capo: 2}', '{capo: 2}\nla', 'la', 'la'],
  ['emptied there', '{key: C}', '{key: C}\nla', '{key: }', 'la'],
  ['added there below the song', 'la', 'la', 'la\n{tempo: 96}', 'la\n{tempo: 96}\n'],
  ['added there above the song', 'la', 'la', '{tempo: 96}\nla', '{tempo: 96}\nla'],
  ['spelled otherwise there', '{playtime: 200}', '{playtime: 200}', '{duration: 4:00}', '{playtime: 4:00}'],
])('a field directive %s', (_, base, local, remote, merged) => {
  expect(mergeFieldDirectives(base, local, remote)).toBe(merged)
})

test('one side may change the song while the other changes its fields', () => {
  const text = '{key: D}\nnew'
  expect(mergeSongTexts(false, '{key: C}\nold', '{key: D}\nold', '{key: C}\nnew')).toEqual({
    conflict: false,
    text,
  })
  expect(mergeSongTexts(false, '{key: C}\nold', '{key: C}\nnew', '{key: D}\nold')).toEqual({
    conflict: false,
    text,
  })
  // Only the remote body changed, so the remote text is the starting point and the local removal
  // of the capo is carried into it.
  expect(mergeSongTexts(true, '{capo: 1}\nold', 'old', '{capo: 1}\nnew')).toEqual({
    conflict: false,
    text: 'new',
  })
})

// In the last row both sides changed the key but only the local one the body: E stays, the merge
// equals the local text, and a push is enough.
test.each([
  ['old', 'mine', 'old', { verdict: 'push' }],
  ['old', 'mine', 'mine', { verdict: 'push' }],
  ['old', 'mine', 'theirs', { verdict: 'conflictCopy' }],
  [null, 'mine', '{key: D}', { verdict: 'merge', text: '{key: D}\nmine' }],
  ['{key: C}\nold', '{key: E}\nmine', '{key: D}\nold', { verdict: 'push' }],
])('from %j, %j against %j', (base, local, remote, decision) => {
  expect(decideTextMerge(base, local, remote)).toEqual(decision)
})

test('columns merge one by one, but a conflict of texts takes the remote row whole', () => {
  const base = { title: 'A', tempo: 90, chordpro_text: 'old' }
  // A column missing from base counts as null there, so the remote capo is taken as a one-sided
  // change.
  expect(
    mergeSongRowMaps(
      base,
      { ...base, title: 'B', chordpro_text: 'mine' },
      { ...base, title: 'C', tempo: 100, capo: 1 },
    ),
  ).toEqual({ conflicts: ['title'], merged: { title: 'B', tempo: 100, chordpro_text: 'mine', capo: 1 } })

  const remote = { title: 'C', chordpro_text: 'theirs' }
  expect(mergeSongRowMaps(base, { ...base, chordpro_text: 'mine' }, remote)).toEqual({
    conflicts: ['chordpro_text'],
    merged: remote,
  })
})
