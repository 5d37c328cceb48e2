/*
 * Checks on random lists that `filterSongs` gives the same places whether it starts from an
 * earlier result or goes through every song. The full pass serves as the measure for the one that
 * follows changes, so no expected places are written down.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { textOrder } from '../../l10n/model/textOrder.ts'
import { filterSongs } from './filterSongs.ts'
import type { ListedSong } from './listedSong.ts'
import type { SongQuery } from './songFilter.ts'
import { songComparison, sortSongs } from './sortSongs.ts'

test('a filter that follows changes lets through what the filter does that looks at all songs', () => {
  const ids = ['a', 'b', 'c', 'd', 'e', 'f']
  const song = fc.record({
    title: fc.constantFrom('x', 'y'),
    row: fc.record({
      shelf: fc.constantFrom('library', 'trash'),
      rating: fc.nat(2),
      workflowStatus: fc.nat(1),
    }),
  })
  // The ids of one list are distinct, but a list may have from none to six songs, so `before` and
  // `others` often differ in length.
  const songs = fc
    .tuple(fc.shuffledSubarray(ids), fc.array(song, { minLength: 6, maxLength: 6 }))
    .map(([ids, songs]) => ids.map((id, place) => ({ ...songs[place]!, id }) as unknown as ListedSong))
  const query = fc.record({
    search: fc.constant(''),
    shelf: fc.constantFrom('library', 'trash'),
    minimumRating: fc.nat(1),
    workflowStatus: fc.nat(1),
    tags: fc.constantFrom({}, { live: 'include' }, { live: 'exclude' }),
    setlistId: fc.constantFrom(null, 'friday'),
    sort: fc.record({ field: fc.constantFrom('title', 'setlistOrder'), ascending: fc.boolean() }),
  }) as fc.Arbitrary<unknown> as fc.Arbitrary<SongQuery>
  fc.assert(
    fc.property(songs, songs, fc.array(fc.boolean()), query, (before, others, isKept, query) => {
      // One object for both runs: `filterSongs` compares the facts by identity and would go
      // through all songs if they were made anew.
      const facts = {
        compareSongs: songComparison(query.sort, textOrder('en')),
        songsOfTags: new Map([['live', new Set(['a', 'b', 'c'])]]),
        // Two devices may have given the same place.
        setlistPlaces: query.setlistId
          ? new Map([...'fcda'].map((id, place) => [id, place >> 1]))
          : undefined,
      }
      // A song stays only if its id is nowhere in `others`, or one id could stand twice in `next`.
      // With a, b before, c, a as the others and both places kept, `next` is c, b.
      const stays = (place: number) => isKept[place] && others.every(({ id }) => id !== before[place]?.id)
      const next = others.map((other, place) => (stays(place) && before[place]) || other)
      const filter = (songs: readonly ListedSong[], known?: Parameters<typeof filterSongs>[4]) =>
        filterSongs(songs, sortSongs(songs, facts.compareSongs), query, facts, known)
      const known = { songs: before, facts, places: filter(before) }
      expect(filter(next, known)).toEqual(filter(next))
      // A copied list with the same songs has no changes, and then the very same array must come
      // back, not just an equal one.
      expect(filter([...before], known)).toBe(known.places)
    }),
  )
})
