/*
 * Drives the watcher with a hand-moved clock to check when it calls back, when it starts its wait
 * anew and when it gives up.
 */
import { expect, test, vi } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertSyncedRow } from '../../db/core/syncedRows.ts'
import { tags } from '../../db/model/tables/tags.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { watchLocalWrites } from './watchLocalWrites.ts'

test('a burst of edits asks for one sync, two seconds after the last; none when all was sent by then', () => {
  const { clock, ...platform } = createMemoryPlatform()
  const { db, needs, close } = openTestLibrary({ ...platform, clock })
  const write = (id: string) => insertSyncedRow(needs, tags, { id, name: id })
  const onPause = vi.fn()
  write('from the last run')
  const stop = watchLocalWrites({ db, clock }, onPause)
  // Writes fall at 1500, 3000 and 4500, each before the running wait is over, so the call is due
  // at 6500.
  for (const id of ['a', 'b', 'c']) {
    clock.advance(1500)
    write(id)
  }
  // At 6499 one entry goes, but others wait and the newest is the same, so the wait runs on.
  clock.advance(1999)
  db.write({ sync_change_logs: 'any' }, "DELETE FROM sync_change_logs WHERE record_id = 'a'")
  expect(onPause).not.toHaveBeenCalled()
  clock.advance(1)
  expect(onPause).toHaveBeenCalledOnce()

  write('d')
  db.write({ sync_change_logs: 'any' }, 'DELETE FROM sync_change_logs')
  clock.advance(5000)
  write('e')
  stop()
  clock.advance(5000)
  expect(onPause).toHaveBeenCalledOnce()
  close()
})
