import { tidyOutbox } from '../../db/core/tidyOutbox.ts'
import { type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import { createPush } from './push.ts'
import { pushEdits } from './pushEdits.ts'
import { pushPurges } from './pushPurges.ts'
import { pushRows } from './pushRows.ts'
import { pushTexts } from './pushTexts.ts'
import type { PushChanges } from './syncCycle.ts'

/** Sends what this library holds and the server lacks, table by table: what others refer to comes first. */
export const pushChanges: PushChanges = async (needs, cycle) => {
  await tidyOutbox(needs)
  const push = createPush(needs, cycle)
  for (const table of syncedTables()) {
    if (cycle.skippedTables.has(table.name as SyncedTableName)) continue
    await pushRows(push, table)
    if (table.name === 'songs') await pushTexts(push)
    await pushEdits(push, table)
    await pushPurges(push, table)
  }
  return { sent: push.sent(), problems: push.problems }
}
