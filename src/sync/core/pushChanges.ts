/*
 * Puts the outbox in order, then takes each table with unsent entries through the steps of a push,
 * which share one Push that gathers the count and the problems for the answer.
 */
import type { Db } from '../../db/core/db.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import { tidyOutbox } from '../../db/core/tidyOutbox.ts'
import { syncedTables } from '../../db/model/allTables.ts'
import { createPush } from './push.ts'
import { pushEdits } from './pushEdits.ts'
import { pushPurges } from './pushPurges.ts'
import { pushRows } from './pushRows.ts'
import { pushTexts } from './pushTexts.ts'
import { requeueStrandedRows } from './requeueStrandedRows.ts'
import type { PushChanges } from './syncCycle.ts'

/** Sends what this library holds and the server lacks, table by table: what others refer to comes first. */
export const pushChanges: PushChanges = async (needs, cycle) => {
  await requeueStrandedRows(needs, cycle)
  await tidyOutbox(needs)
  await serveOthers(needs.clock)
  const push = createPush(needs, cycle)
  // Read once, after the steps above, which may still change the outbox. A table that gets its
  // first entry while the loop runs is left for the next push.
  const waiting = tablesWithChanges(needs.db)
  for (const table of syncedTables()) {
    if (!waiting.has(table.name) || cycle.skippedTables.has(table.name)) continue
    await pushRows(push, table)
    await serveOthers(needs.clock)
    if (table.name === 'songs') await pushTexts(push)
    await pushEdits(push, table)
    await pushPurges(push, table)
  }
  return { sent: push.sent(), problems: push.problems }
}

const tablesWithChanges = (db: Db): ReadonlySet<string> =>
  new Set(
    db
      .all<{ name: string }>(
        'SELECT DISTINCT table_name AS name FROM sync_change_logs WHERE synced_at IS NULL',
      )
      .map(({ name }) => name),
  )
