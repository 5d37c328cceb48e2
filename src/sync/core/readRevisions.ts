import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import type { MetaKey } from '../../db/model/metaKey.ts'
import type { SyncCycle } from './syncCycle.ts'
import type { RevisionList, WriteOutcome } from './syncServer.ts'

// How far this device has read the server, for each account that was signed in here.

/** 0 when nothing was read. */
export const readCursor = (db: Db, userId: string, list: RevisionList): number =>
  Number.parseInt(readAppMeta(db, `cursor_rev:user:${userId}:${list}`) ?? '0', 10) || 0

/** Belongs into the transaction that writes the rows up to there. */
export const writeCursor = (db: Db, userId: string, list: RevisionList, revision: number): void =>
  writeAppMeta(db, `cursor_rev:user:${userId}:${list}`, String(revision))

/** Rows that the cursor has passed although they were not written here. It is stored when it has changed. */
export interface RowLedger<Value> {
  readonly rows: ReadonlyMap<string, Value>
  set(id: string, value: Value): void
  forget(id: string): void
  /** Belongs to the end of the transaction that changes it. */
  store(): void
}

/** They hold something that waits for the server. Each has the revision up to which it had been read before. */
export const openPassedRows = (db: Db, userId: string, table: SyncedTableName): RowLedger<number> =>
  openLedger(db, `sync_passed:user:${userId}:${table}`)

/** Another key has closed them. Each says whether it is a deleted one. */
export const openUnreadableRows = (db: Db, userId: string, table: SyncedTableName): RowLedger<boolean> =>
  openLedger(db, `sync_withheld:user:${userId}:${table}`)

/** Who deletes a row for good must have read what others have written into it: this is how far. */
export const lastReadRevision = (
  db: Db,
  { userId, known }: Pick<SyncCycle, 'userId' | 'known'>,
  table: SyncedTableName,
  id: string,
): number =>
  known.get(`${table} ${id}`) ??
  (openUnreadableRows(db, userId, table).rows.has(id)
    ? 0
    : (openPassedRows(db, userId, table).rows.get(id) ?? readCursor(db, userId, table)))

/** Belongs after a write of this device: what the server has then is known here if what it had before was. */
export function noteOwnRevision(
  db: Db,
  cycle: Pick<SyncCycle, 'userId' | 'known'>,
  table: SyncedTableName,
  { id, outcome, revision, previous = 0 }: WriteOutcome,
): void {
  const isKnown = outcome === 'inserted' || previous <= lastReadRevision(db, cycle, table, id)
  if (revision !== undefined && isKnown) cycle.known.set(`${table} ${id}`, revision)
}

/**
 * Belongs into the transaction that settles inserted rows. Where nobody else has written the table since this device read
 * it, the cursor passes them, or a new library would come back song by song.
 */
export function passInserted(
  db: Db,
  userId: string,
  table: SyncedTableName,
  inserted: readonly WriteOutcome[],
): void {
  const cursor = readCursor(db, userId, table)
  if (!inserted.length || inserted.some(({ previous }) => previous === undefined || previous > cursor)) return
  writeCursor(db, userId, table, Math.max(...inserted.map(({ revision }) => revision!)))
}

function openLedger<Value>(db: Db, key: MetaKey): RowLedger<Value> {
  const rows = new Map<string, Value>(Object.entries(parseObject(readAppMeta(db, key))))
  let isChanged = false
  return {
    rows,
    set: (id, value) => {
      isChanged ||= rows.get(id) !== value
      rows.set(id, value)
    },
    forget: (id) => {
      isChanged = rows.delete(id) || isChanged
    },
    store: () => {
      if (isChanged) writeAppMeta(db, key, rows.size ? JSON.stringify(Object.fromEntries(rows)) : undefined)
    },
  }
}

/** Earlier versions could leave anything there; then it counts as empty. */
function parseObject<Value>(text: string | undefined): Record<string, Value> {
  try {
    return Object(JSON.parse(text ?? '{}'))
  } catch {
    return {}
  }
}
