/*
 * Checks how a step finds the next playable entry: past trashed and missing songs, around the
 * ends, and after another song was opened or the entry was taken out. Setlists are written as
 * short texts, and a result as the number of the entry found, followed by the songs passed on the
 * way. Entry ids count from 1 and indexes from 0, so the helpers convert between them.
 */
import { expect, test } from 'vitest'
import type { SetlistEntry } from './setlistEntry.ts'
import { firstPlayable, stepThroughSetlist } from './setlistWalk.ts'

/** "a b! c? a": b is in the trash, c is missing; the entries are called by their number. */
const setlist = (songs: string) =>
  songs.split(' ').map((song, index) => {
    // The state comes from the last character and the `songId` from the first alone, so a mark
    // never becomes part of the id.
    const songState = song.endsWith('!') ? 'trashed' : song.endsWith('?') ? 'missing' : 'there'
    return { id: String(index + 1), songId: song[0], songState } as SetlistEntry
  })

/** `at`: the entry that was opened last and the song that it brought; `open`: the song on the screen now. */
const step = (
  songs: string,
  delta: 1 | -1,
  at: string | undefined,
  open: string | undefined,
  loop = true,
) => {
  // '3 a' gives entry '3' with song 'a' at index 2. Without `at` the index is NaN, which does no
  // harm: a place without an `entryId` starts at 0.
  const [entryId, songId] = at?.split(' ') ?? []
  const index = Number(entryId) - 1
  const found = stepThroughSetlist(setlist(songs), { entryId, songId, index, openedAt: 0 }, open, {
    delta,
    loop,
  })
  return found && [found.entry.id, ...found.passed.map(({ songId }) => songId)].join(' ')
}

// In 'past them around the end' the step starts at index 2, where c is trashed; index 3 then wraps
// to (3 + 3) % 3 = 0, hence '1 c'. With c opened since '1 a', the open song wins: c is at index 2,
// so the step leads to entry 4. A request 'x' is in no entry, so the place left at entry 2 counts:
// forward gives 3, back gives 2 itself.
test.each<[string, string | undefined, string | undefined]>([
  ['on to the next', step('a b c', 1, '1 a', 'a'), '2'],
  ['around the end', step('a b c', 1, '3 c', 'c'), '1'],
  ['around the start', step('a b c', -1, '1 a', 'a'), '3'],
  ['no further than the end', step('a b c', 1, '3 c', 'c', false), undefined],
  ['no further than the start', step('a b c', -1, '1 a', 'a', false), undefined],
  ['past missing and deleted songs', step('a b! c? d', 1, '1 a', 'a'), '4 b c'],
  ['back past them', step('a b! c? d', -1, '4 d', 'd'), '1 c b'],
  ['past them around the end', step('a b c!', 1, '2 b', 'b'), '1 c'],
  ['not past them beyond the end', step('a b c!', 1, '2 b', 'b', false), undefined],
  ['to itself, alone among the missing', step('a! b c?', 1, '2 b', 'b'), '2 c a'],
  ['nowhere, with nothing to play', step('a! b?', 1, undefined, undefined), undefined],
  ['on from an entry that was chosen though its song is missing', step('a b? c', 1, '2 a', 'a'), '3'],
  ['on from the second of two equal songs', step('a b a c', 1, '3 a', 'a'), '4'],
  ['on from the song that was opened since', step('a b c d', 1, '1 a', 'c'), '4'],
  ['on with the evening after a request from the audience', step('a b c', 1, '2 b', 'x'), '3'],
  ['back from a request to where the evening was left', step('a b c', -1, '2 b', 'x'), '2'],
  ['to the first, from a song of elsewhere', step('a! b c', 1, undefined, 'x'), '2 a'],
])('a step leads %s', (_, found, expected) => expect(found).toBe(expected))

test('an evening starts and ends with a song that can be played', () => {
  const entries = setlist('a! b c d?')
  // Forward from index 0 passes the trashed a; backward from index 3 passes the missing d. With no
  // entries the loop does not run at all, so the remainder by a length of 0 is never taken.
  expect(firstPlayable(entries, 0, 1, false)?.entry.id).toBe('2')
  expect(firstPlayable(entries, 3, -1, false)?.entry.id).toBe('3')
  expect(firstPlayable([], 0, 1, true)).toBeUndefined()
})

test('when the entry that is played is taken out, the evening goes on with the one after it', () => {
  // Neither the entry nor the song is found, so only the index is left to go by. Forward starts at
  // index 1, entry 2; back starts at 1 - 1 = 0, entry 1.
  const place = { entryId: 'gone', songId: 'x', index: 1, openedAt: 0 }
  const from = (delta: 1 | -1) =>
    stepThroughSetlist(setlist('a b c'), place, 'x', { delta, loop: false })?.entry.id
  expect([from(1), from(-1)]).toEqual(['2', '1'])
})
