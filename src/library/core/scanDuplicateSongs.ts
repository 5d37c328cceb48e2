import type { Db } from '../../db/core/db.ts'
import { readRows } from '../../db/core/readRows.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
import { type Song, songs } from '../../db/model/tables/songs.ts'
import type { Clock } from '../../platform/clock.ts'
import { type DuplicateScanResult, sortOutDuplicates } from '../model/duplicateSongs.ts'

const selectSameNames = `
  SELECT json_group_array(id) AS ids FROM songs WHERE deleted_at IS NULL AND archived_at IS NULL
  GROUP BY title, artist HAVING count(*) > 1`

/** Looks for songs that the library holds more than once, while others are served. Archive and trash don't count. */
export async function scanDuplicateSongs(needs: {
  readonly db: Db
  readonly clock: Pick<Clock, 'steady' | 'after'>
}): Promise<DuplicateScanResult> {
  const { db, clock } = needs
  const found: DuplicateScanResult[] = []
  // Only songs of one name can be the same, so few texts have to be read.
  for await (const { ids } of inTurns(clock, db.all<{ ids: string }>(selectSameNames))) {
    const sameNames = readRows(db, songs, 'WHERE id IN (SELECT value FROM json_each(?))', ids)
    const withText = sameNames.filter(({ chordproText }) => chordproText)
    const byText = Map.groupBy(withText, ({ chordproText }: Song) => chordproText)
    for (const sameText of byText.values()) found.push(sortOutDuplicates(sameText))
  }
  return {
    sameSettings: found.flatMap(({ sameSettings }) => sameSettings),
    differentSettings: found.flatMap(({ differentSettings }) => differentSettings),
  }
}
