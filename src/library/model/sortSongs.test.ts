/*
 * Checks by random lists that an order brought up to date after changes equals one sorted from
 * nothing, and that an order nothing has changed is handed back as the same array.
 */
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { textOrder } from '../../l10n/model/textOrder.ts'
import type { ListedSong } from './listedSong.ts'
import { songComparison, sortSongs } from './sortSongs.ts'

test('an order that follows changes is the order that sorting anew gives', () => {
  // So few titles, artists and times make ties frequent, which puts the later steps of the
  // comparison to work.
  const song = fc.record({
    title: fc.constantFrom('a', 'b', 'c'),
    sortArtist: fc.constantFrom('x', 'y'),
    modifiedAt: fc.nat(2),
    id: fc.uuid(),
    row: fc.record({ workflowStatus: fc.nat(2) }),
  }) as fc.Arbitrary<unknown> as fc.Arbitrary<ListedSong>
  const songs = fc.array(song, { maxLength: 12 })
  const sort = fc.record({
    field: fc.constantFrom('title', 'artist', 'lastModified', 'workflowStatus'),
    ascending: fc.boolean(),
  })
  fc.assert(
    fc.property(songs, songs, fc.array(fc.boolean()), sort, (before, others, isKept, sort) => {
      // A place keeps its old song only where the flag is true and the old list reaches that far,
      // so the new list may be longer or shorter than the old one.
      const next = others.map((other, place) => (isKept[place] && before[place]) || other)
      const compareSongs = songComparison(sort, textOrder('en'))
      const known = { songs: before, places: sortSongs(before, compareSongs) }
      expect(sortSongs(next, compareSongs, known)).toEqual(sortSongs(next, compareSongs))
      expect(sortSongs([...before], compareSongs, known)).toBe(known.places)
    }),
  )
})
