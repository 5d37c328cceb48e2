/*
 * Checks that a sample song goes together with its logged change, while an id that merely contains
 * the prefix stays.
 */
import { expect, onTestFinished, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openTestLibrary } from './openTestLibrary.ts'
import { removeSampleContent } from './removeSampleContent.ts'
import { insertSongRow } from './songRows.ts'

test('songs for the pictures of the manual go, with all that would send them', () => {
  const library = openTestLibrary(createMemoryPlatform())
  onTestFinished(library.close)
  const { db } = library
  for (const id of ['manual-shot-1', 'my manual-shot-1']) insertSongRow(library.needs, { id, title: id })
  removeSampleContent(db)
  // UNION ALL keeps duplicates: the remaining id comes once from songs and once from the change
  // log.
  const left = db.all(`SELECT id FROM songs UNION ALL SELECT record_id FROM sync_change_logs`)
  expect(left).toEqual([{ id: 'my manual-shot-1' }, { id: 'my manual-shot-1' }])
})
