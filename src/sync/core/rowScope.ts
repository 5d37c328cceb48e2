/*
 * Picks from a list of ids the rows that an account owns alone, or those that it may see. Both
 * questions turn the ownership of the table into an SQL condition and hand it to the same select,
 * which looks in the database given: the one of the device or a fetched copy.
 */
import type { Db } from '../../db/core/db.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import { bandVisibilityCondition } from '../../db/model/rowConditions.ts'
import type { SqlValue } from '../../platform/sqlite.ts'

type Condition = readonly [sql: string, ...values: SqlValue[]]

/**
 * A row without an owner, null or empty, counts as the account's own.
 */
const isOwn = (userId: string): Condition => ["(owner_id IS NULL OR owner_id IN ('', ?))", userId]

const isOfSetlist = (condition: string) => `setlist_id IN (SELECT id FROM setlists WHERE ${condition})`

/** Which of the rows belong to the account alone, and to no band: with these a musician can do what she likes. */
export function ownRows(
  db: Db,
  table: SyncedTableName,
  ids: readonly string[],
  userId: string,
): readonly string[] {
  const { ownership } = syncedTable(table)!
  // Chords belong to nobody.
  if (ownership === 'band' || table === 'chords') return []
  const [own, owner] = isOwn(userId) as readonly [string, string]
  if (table === 'setlists') return select(db, table, ids, [`band_id IS NULL AND ${own}`, owner])
  // These rows have no say of their own: the setlist they belong to decides.
  if (ownership === 'either')
    return select(db, table, ids, [isOfSetlist(`band_id IS NULL AND ${own}`), owner])
  return select(db, table, ids, [own, owner])
}

/** Which of the rows the account sees: its own, and those of its bands, also of former ones. */
export function visibleRows(
  db: Db,
  table: SyncedTableName,
  ids: readonly string[],
  userId: string,
): readonly string[] {
  const { ownership } = syncedTable(table)!
  if (table === 'chords') return []
  const [own, owner] = isOwn(userId) as readonly [string, string]
  // The own part takes the user id once and the band part twice, hence three times owner below.
  const isSeen = `(${own} OR ${bandVisibilityCondition})`
  if (table === 'setlists') return select(db, table, ids, [isSeen, owner, owner, owner])
  if (ownership === 'either') return select(db, table, ids, [isOfSetlist(isSeen), owner, owner, owner])
  if (ownership === 'band')
    return select(db, table, ids, [
      `${table === 'bands' ? 'id' : 'band_id'} IN (SELECT band_id FROM band_account_memberships WHERE user_id = ?)`,
      owner,
    ])
  return select(db, table, ids, [own, owner])
}

/**
 * The ids travel as one JSON value, so their number does not change the statement. An empty list
 * needs no query.
 */
const select = (
  db: Db,
  table: SyncedTableName,
  ids: readonly string[],
  [sql, ...values]: Condition,
): readonly string[] =>
  ids.length
    ? db
        .all<{ id: string }>(
          `SELECT id FROM "${table}" WHERE id IN (SELECT value FROM json_each(?)) AND ${sql}`,
          JSON.stringify(ids),
          ...values,
        )
        .map(({ id }) => id)
    : []
