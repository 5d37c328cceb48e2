/*
 * Finds what two copies of the library do not share, table by table. Ids alone settle which rows
 * stand on one side; rows on both sides are read in parts and compared field by field, giving way
 * to other work between parts. The result keeps the order of the synced tables, on which callers
 * that write parents before their parts depend.
 */
import type { Db } from '../../db/core/db.ts'
import { readRows } from '../../db/core/readRows.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
import { type AnySyncedTable, type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import type { Clock } from '../../platform/clock.ts'

/** Rows of one table in two libraries, by their ids. */
export interface Difference {
  readonly table: SyncedTableName
  readonly differing: readonly string[]
  readonly onlyHere: readonly string[]
  readonly onlyThere: readonly string[]
}

const rowsAtOnce = 100

/** They say how a row stands with the server. */
const bookkeeping = new Set(['syncStatus', 'version', 'ownerId'])

/** Each device works it out from the stars, which have a table of their own. */
const isWorkedOut = (table: string, field: string) => table === 'chord_fingerings' && field === 'isFavorite'

/** Compares all that is sent, the parents first, while others are served. */
export async function compareLibraries(
  here: Db,
  there: Db,
  clock: Pick<Clock, 'steady' | 'after'>,
): Promise<readonly Difference[]> {
  const differences: Difference[] = []
  for (const table of syncedTables()) {
    const [mine, theirs] = [idsOf(here, table), idsOf(there, table)]
    const both = [...mine.intersection(theirs)]
    // With 250 shared ids this gives parts of 100, 100 and 50, and with none it gives no parts.
    const parts = Array.from({ length: Math.ceil(both.length / rowsAtOnce) }, (_, index) =>
      both.slice(index * rowsAtOnce, (index + 1) * rowsAtOnce),
    )
    const differing: string[] = []
    for await (const ids of inTurns(clock, parts)) differing.push(...differingOf(here, there, table, ids))
    differences.push({
      table: table.name,
      differing,
      onlyHere: [...mine.difference(theirs)],
      onlyThere: [...theirs.difference(mine)],
    })
  }
  return differences
}

/**
 * A table without a condition of its own counts with all its rows. Rows that are never sent stay
 * out, or they would look like differences.
 */
const idsOf = (db: Db, { name, sentRows = 'TRUE' }: AnySyncedTable): ReadonlySet<string> =>
  new Set(
    db.all<{ id: string }>(`SELECT id FROM "${name}" WHERE ${sentRows} ORDER BY id`).map(({ id }) => id),
  )

function differingOf(here: Db, there: Db, table: AnySyncedTable, ids: readonly string[]): string[] {
  const read = (db: Db) =>
    new Map(
      readRows(db, table, 'WHERE id IN (SELECT value FROM json_each(?))', JSON.stringify(ids)).map((row) => [
        row.id,
        row as Readonly<Record<string, unknown>>,
      ]),
    )
  const [mine, theirs] = [read(here), read(there)]
  const fields = table.columns
    .map(({ field }) => field)
    .filter((field) => !bookkeeping.has(field) && !isWorkedOut(table.name, field))
  // A row that has gone from one side since the ids were read gives undefined there, which differs
  // even from null, so it is reported.
  return ids.filter((id) => fields.some((field) => mine.get(id)?.[field] !== theirs.get(id)?.[field]))
}
