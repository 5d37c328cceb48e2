/*
 * Checks that a live value may read the tables it names, and that reading another throws an error
 * with that table's name.
 */
import { expect, onTestFinished, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openTestLibrary } from './openTestLibrary.ts'

// `live` is checked while its query runs, `liveRows` already when it is made, from its `select`.
test('a live value that reads more tables than it names fails', () => {
  const { db, close } = openTestLibrary(createMemoryPlatform())
  onTestFinished(close)
  const sql = 'SELECT count(*) AS count FROM songs WHERE id IN (SELECT song_id FROM song_tags)'
  const read = () => db.get(sql)
  expect(db.live(['songs', 'song_tags'], read).value).toEqual({ count: 0 })
  expect(() => db.live(['songs'], read).value).toThrow('song_tags')

  const select = 'SELECT songs.id, tag_id FROM songs JOIN song_tags ON song_id = songs.id'
  const rows = (...also: string[]) => db.liveRows({ table: 'songs', select, also })
  expect(rows('song_tags').value).toEqual([])
  expect(() => rows()).toThrow('song_tags')
})
