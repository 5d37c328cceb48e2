import { writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { LibraryBeside } from '../../db/core/safetyCopies.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import { readGeneration, writeGeneration } from './libraryGeneration.ts'
import { pullChanges } from './pullChanges.ts'
import { openPassedRows } from './readRevisions.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'

export interface Place {
  readonly table: SyncedTableName
  readonly id: string
}

/**
 * Fetches the whole library of the account beside the one in use, which nobody notices. Where it was cut off, the next one
 * goes on. Returns nothing when another device repairs the library meanwhile.
 */
export async function fetchLibrary(
  needs: SyncNeeds,
  cycle: SyncCycle,
  openBeside: () => LibraryBeside,
): Promise<LibraryBeside | undefined> {
  const { userId, generation } = cycle
  let beside = openBeside()
  if (readGeneration(beside.db, userId) !== generation) {
    // It is of another account, or from before a repair.
    beside.discard()
    beside = openBeside()
    writeGeneration(beside.db, userId, generation)
  }
  const { db, close } = beside
  try {
    const { files } = needs
    // The sheets are those of the library in use.
    const support = { ...files.support, remove: async () => {} }
    const { problems } = await pullChanges(
      { ...needs, db, files: { ...files, support }, tell: () => {} },
      { ...cycle, inserted: new Map(), known: new Map() },
    )
    if (problems.length === 0) return beside
    close()
    return undefined
  } catch (error) {
    close()
    throw error
  }
}

/** Where the library in use has taken over what was fetched, it has read the server as far as that. */
export function takeReadRevisions(from: Db, to: Db, userId: string): void {
  const keys =
    "key GLOB 'cursor_rev:user:' || ?1 || ':*' OR key GLOB 'sync_passed:user:' || ?1 || ':*' OR key GLOB 'sync_withheld:user:' || ?1 || ':*'"
  to.write({ app_meta: 'any' }, `DELETE FROM app_meta WHERE ${keys}`, userId)
  const read = from.all<{ key: `cursor_rev:user:${string}:${string}`; value: string }>(
    `SELECT key, value FROM app_meta WHERE ${keys}`,
    userId,
  )
  for (const { key, value } of read) writeAppMeta(to, key, value)
  // What fetching had to decide, such as which of two equal shapes stays, is decided here once more.
  const decided = from.all<{ table: SyncedTableName; id: string }>(
    'SELECT DISTINCT table_name AS "table", record_id AS id FROM sync_change_logs',
  )
  fetchAgain(to, userId, decided)
}

/** The next pull asks for these rows by name. */
export function fetchAgain(db: Db, userId: string, places: readonly Place[]): void {
  for (const [table, ofTable] of Map.groupBy(places, (place) => place.table)) {
    const passed = openPassedRows(db, userId, table)
    for (const { id } of ofTable) passed.set(id, 0)
    passed.store()
  }
}
