import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import type { RevisionList } from './syncServer.ts'

// How far this device has read the server, for each account that was signed in here.

/** 0 when nothing was read. */
export const readCursor = (db: Db, userId: string, list: RevisionList): number =>
  Number.parseInt(readAppMeta(db, `cursor_rev:user:${userId}:${list}`) ?? '0', 10) || 0

/** Belongs into the transaction that writes the rows up to there. */
export const writeCursor = (db: Db, userId: string, list: RevisionList, revision: number): void =>
  writeAppMeta(db, `cursor_rev:user:${userId}:${list}`, String(revision))

/** Rows that a pull left alone, each with the revision up to which it had been read. */
export type PassedRows = Readonly<Record<string, number>>

export const readPassedRows = (db: Db, userId: string, table: SyncedTableName): PassedRows =>
  JSON.parse(readAppMeta(db, `sync_passed:user:${userId}:${table}`) ?? '{}')

export const writePassedRows = (db: Db, userId: string, table: SyncedTableName, rows: PassedRows): void =>
  writeAppMeta(db, `sync_passed:user:${userId}:${table}`, JSON.stringify(rows))

/** Who deletes a row for good must have read what others have written into it: this is how far. */
export const lastReadRevision = (db: Db, userId: string, table: SyncedTableName, id: string): number =>
  readPassedRows(db, userId, table)[id] ?? readCursor(db, userId, table)
