import type { SyncedTableName } from '../../db/model/allTables.ts'
import type { ServerRow, ServerValue } from '../../db/model/serverRow.ts'

/** A row as it lies on the server: encrypted columns stay closed, and each write raises the revision. */
export type RemoteRow = ServerRow & { readonly id: string; readonly sync_rev: number }

/** Rows that were deleted for good have a list of their own, which is read like a table. */
export type RevisionList = SyncedTableName | 'sync_purges'

export type LastRevisions = Readonly<Partial<Record<RevisionList, number>>>

export interface PurgeMarker {
  readonly table: string
  readonly id: string
  readonly revision: number
}

/** All of it as of one moment. */
export interface News {
  /** Milliseconds since 1970, by the server's clock. */
  readonly now: number
  /** Raised when one device makes its library that of the account. */
  readonly generation: number
  /** In the order asked for; what has nothing new is missing. */
  readonly tables: readonly { readonly table: SyncedTableName; readonly rows: readonly RemoteRow[] }[]
  readonly purges: readonly PurgeMarker[]
  /** Otherwise there is more: ask again from the last revisions. */
  readonly isComplete: boolean
}

/** Columns of one row that changed on this device. */
export interface RowChange {
  readonly id: string
  readonly fields: ServerRow
  /** By the server's clock. The newest change of each column wins. */
  readonly changedAt: number
  /** With it the fields are written while the row has this revision, whatever the times say, and not otherwise. */
  readonly expectedRevision?: number
}

/** The server's answer about one row of many: the others are written all the same. */
export interface WriteOutcome {
  readonly id: string
  /**
   * Of an insert: "inserted", "present" (and left as it is), "purged" (deleted for good by a marker that this device
   * has not read). Of a change: "written", "newer" (nothing of it won), "missing" (there is no such row to change).
   * Of both: "taken" (another account has the id), "refused" (a rule of the database, named by code and constraint).
   */
  readonly outcome: 'inserted' | 'present' | 'purged' | 'written' | 'newer' | 'missing' | 'taken' | 'refused'
  /** Which one the row has now, where there is one. */
  readonly revision?: number
  /**
   * Which one it had before a change: whoever has read that one knows the whole row. Of an inserted row, the highest one
   * that the table had.
   */
  readonly previous?: number
  /** Of PostgreSQL: 23503 a missing parent, 23505 a repeated key, 42501 no right to write it. */
  readonly code?: string
  readonly constraint?: string
}

/**
 * What the sync asks of the server, for one account. Each call rejects with a `SyncServerError`, and may have done its
 * work all the same: the answer can get lost. So each can be repeated without harm.
 */
export interface SyncServer {
  /**
   * What lies above the revisions in the lists that are named, by revision. The markers of "sync_purges" belong at the
   * end: all rows that they speak of have come by then. Chords have no revision to ask for: they come with their shapes.
   */
  readNews(read: LastRevisions): Promise<News>
  /** How much all answers together will hold. */
  countNews(read: LastRevisions): Promise<number>
  /** The rows whose column holds one of the values, at most 100 of them: by "id", or children by their parent's. */
  readRows(table: SyncedTableName, column: string, values: readonly string[]): Promise<readonly RemoteRow[]>

  /** The ids of the rows that this account sees, after the given one, in their order; at most 1000. */
  readIds(
    table: SyncedTableName,
    after: string,
    options?: { readonly withDeleted?: boolean },
  ): Promise<readonly string[]>

  /** Inserts what is not there. `readPurges` is the revision up to which this device has read the markers. */
  insertRows(
    table: SyncedTableName,
    rows: readonly ServerRow[],
    readPurges: number,
  ): Promise<readonly WriteOutcome[]>
  /** A change that loses raises the revision too, so that this device reads what won. */
  changeRows(table: SyncedTableName, changes: readonly RowChange[]): Promise<readonly WriteOutcome[]>
  /** Deletes the row for good, unless it has changed since the revision. Tells whether it is gone. */
  purgeRow(table: SyncedTableName, id: string, lastRevision: number): Promise<boolean>

  /**
   * Raises the generation of the library by one, unless another repair has done so since the given one. Returns the one
   * that this repair has made, also when it asks again; `undefined` when another one was first.
   */
  raiseGeneration(from: number, repair: string): Promise<number | undefined>

  /** Removes a file of the account; none is as good. The path begins in the account's own folder. */
  removeFile(bucket: string, path: readonly string[]): Promise<void>
}

/**
 * Why a call failed: "offline" no way to the server, "busy" it has no time (time-outs, 429, 5xx), "signedOut" the
 * session has ended. All of them pass, and say nothing about what was sent. "refused" is the server's no.
 */
type ServerFailure = 'offline' | 'busy' | 'signedOut' | 'refused'

export class SyncServerError extends Error {
  override name = 'SyncServerError'
  readonly failure: ServerFailure
  readonly code: string | undefined

  /** The server's own words can quote a song, so they stay out of it. */
  constructor(failure: ServerFailure, code?: string) {
    super(code ? `${failure} (${code})` : failure)
    this.failure = failure
    this.code = code
  }
}

export type { ServerRow, ServerValue }
