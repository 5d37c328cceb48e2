/*
 * Takes two changes of one song through a test library: they move from the outbox to the dead
 * letters and are requeued, then one of them is given up again and discarded. The steps build on
 * each other, since each reads the outbox and the dead letters that the one before has left.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { moveToDeadLetter } from '../../db/core/outbox.ts'
import { insertSongRow, updateSongRow } from '../../db/core/songRows.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { createGivenUpChanges } from './givenUpChanges.ts'

test('changes that were given up are named by their songs, and go out again as old as they are', () => {
  const { needs, db, outbox, close } = openTestLibrary(createMemoryPlatform())
  onTestFinished(close)
  insertSongRow(needs, { id: 'a', title: 'Amber Road' })
  updateSongRow(needs, 'a', { rating: 4 })
  const ids = db.all<{ id: number }>('SELECT id FROM sync_change_logs ORDER BY id')
  for (const { id } of ids) moveToDeadLetter(db, id, 'refused')
  // Ids 1 and 2 become 10 and 20 seconds, so the list shows 20_000 milliseconds before 10_000.
  db.write({ sync_dead_letter: 'any' }, 'UPDATE sync_dead_letter SET moved_at = id * 10')

  const { givenUpChanges, requeueGivenUp, discardGivenUp } = createGivenUpChanges({
    db,
    signedInUserId: signal('ann'),
  })
  expect(givenUpChanges.value).toMatchObject([
    { title: 'Amber Road', table: 'songs', movedAt: 20_000 },
    { title: 'Amber Road', movedAt: 10_000 },
  ])
  expect(requeueGivenUp()).toBe(2)
  expect([givenUpChanges.value, outbox()]).toEqual([[], ['insert songs a', 'update songs a']])
  const times = db.all<{ at: number }>('SELECT changed_at AS at FROM sync_change_logs ORDER BY id')
  expect(times.map(({ at }) => at)).toEqual([10, 20])

  moveToDeadLetter(
    db,
    db.get<{ id: number }>('SELECT max(id) AS id FROM sync_change_logs')!.id,
    'taken 23505',
  )
  expect(givenUpChanges.value).toMatchObject([{ cause: 'otherAccount' }])
  // The song's insert still waits in the outbox, so the discard ends after dropping the entry and
  // does not mark the row for a fresh read.
  discardGivenUp(givenUpChanges.value[0]!.id)
  expect([givenUpChanges.value, outbox()]).toEqual([[], ['insert songs a']])
})
