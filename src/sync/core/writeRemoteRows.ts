import type { SyncedTableName } from '../../db/model/allTables.ts'
import { noteNewerColumns } from './noteNewerColumns.ts'
import { type OpenedRow, openRemoteRow } from './openRemoteRow.ts'
import { openPassedRows, openUnreadableRows, readCursor, writeCursor } from './readRevisions.ts'
import { sendReadableCopy } from './sendReadableCopy.ts'
import { noteServerTime } from './serverTimes.ts'
import { noteArrivedSheets } from './sheets/downloadState.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { RemoteRow } from './syncServer.ts'
import { findPurgedSongs, findWaitingRows } from './waitingRows.ts'
import { writeInTurns } from './writeInTurns.ts'
import { writeRemoteRow } from './writeRemoteRow.ts'

const openedAtOnce = 50

/** They go with their song, and must not come back without it. */
const partsOfSongs: readonly string[] = ['song_tags', 'setlist_songs', 'song_sticky_notes']

interface Read {
  /** When the server had these rows, by its clock. */
  readonly now: number
  /** The rows follow one another by revision from the cursor on, which moves along. */
  readonly isNews?: true
}

/**
 * Writes rows from the server into the library, but for those of which something waits to be sent, and those that cannot
 * be read: both are noted, so that a later pull asks for them by name. Returns how many were written.
 */
export async function writeRemoteRows(
  needs: SyncNeeds,
  cycle: SyncCycle,
  table: SyncedTableName,
  rows: readonly RemoteRow[],
  { now, isNews }: Read,
): Promise<number> {
  const { db } = needs
  const { userId } = cycle
  let written = 0
  noteNewerColumns(needs, table, rows)

  const ids = rows.map(({ id }) => id)

  const begin = () => ({
    cursor: readCursor(db, userId, table),
    waiting: findWaitingRows(db, table, ids),
    purgedSongs: partsOfSongs.includes(table) ? findPurgedSongs(db) : undefined,
    passed: openPassedRows(db, userId, table),
    unreadable: openUnreadableRows(db, userId, table),
    arrived: [] as string[],
  })
  type Facts = ReturnType<typeof begin>

  const write = (opened: OpenedRow, facts: Facts) => {
    const { cursor, waiting, purgedSongs, passed, unreadable, arrived } = facts
    const { row } = opened
    const { id } = row
    const isEcho = isOwn(cycle, row)
    if (waiting.has(id) || purgedSongs?.has(String(row.song_id)))
      return passed.set(id, isKnown(cycle, table, row) ? row.sync_rev : (passed.rows.get(id) ?? cursor))
    passed.forget(id)
    if (isEcho) return
    if (opened.isUnreadable) sendReadableCopy(needs, cycle, table, row)
    if (opened.isUnreadable || !writeRemoteRow(needs, table, opened))
      return unreadable.set(id, row.deleted_at !== null)
    unreadable.forget(id)
    arrived.push(id)
  }

  await writeInTurns(needs, cycle, await openAll(cycle, table, rows), {
    begin,
    write,
    end: ({ row }, { passed, unreadable, arrived }) => {
      passed.store()
      unreadable.store()
      if (table === 'songs') noteArrivedSheets(db, arrived)
      written += arrived.length
      if (isNews) writeCursor(db, userId, table, row.sync_rev)
      noteServerTime(db, userId, now)
    },
  })
  return written
}

/** This cycle has inserted the row, and nobody has changed it since. */
const isOwn = ({ inserted }: SyncCycle, { id, sync_rev }: RemoteRow) => inserted.get(id) === sync_rev

/** This cycle has written it over what was known here. */
const isKnown = ({ known }: SyncCycle, table: string, { id, sync_rev }: RemoteRow) =>
  known.get(`${table} ${id}`) === sync_rev

async function openAll(
  cycle: SyncCycle,
  table: string,
  rows: readonly RemoteRow[],
): Promise<readonly OpenedRow[]> {
  const { keyring } = cycle
  const open = (row: RemoteRow) =>
    keyring && !isOwn(cycle, row)
      ? openRemoteRow(keyring, table, row)
      : { row, isUnreadable: false, damaged: [] }
  const opened: OpenedRow[] = []
  for (let start = 0; start < rows.length; start += openedAtOnce) {
    const some = rows.slice(start, start + openedAtOnce)
    opened.push(...(await Promise.all(some.map(open))))
  }
  return opened
}
