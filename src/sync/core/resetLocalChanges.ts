/*
 * Undoes what was changed on a device that only receives. The outbox tells which rows were
 * touched, the server's versions of these are fetched, and only then does the work go table by
 * table: changed texts are put aside, the waiting entries are forgotten, rows that the server does
 * not know are dropped where their table allows it, and the server's rows are written. Changes
 * that arrive during the fetching are told apart by the newest entry id noted at the start.
 */
import type { Db } from '../../db/core/db.ts'
import { forgetChangesOf, unsyncedChangeLogs } from '../../db/core/outbox.ts'
import { updateOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import { selectSongByIdAnyState } from '../../db/core/songRows.ts'
import { type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import { rangesOf } from '../../db/model/outboxOwners.ts'
import { readPayload, textsIn } from '../../db/model/readPayload.ts'
import { orphanReferenceCondition } from '../../db/model/rowConditions.ts'
import { keepTextAside } from './keepTextAside.ts'
import { type OpenedRow, openRemoteRow } from './openRemoteRow.ts'
import { openPassedRows } from './readRevisions.ts'
import { newestEntry } from './serverTimes.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { RemoteRow } from './syncServer.ts'
import { textEditsOf } from './textEdits.ts'
import { whenWhole } from './whenWhole.ts'
import { writeRemoteRows } from './writeRemoteRows.ts'

/**
 * Values in one request: 250 ids are asked for as 100, 100 and 50.
 */
const rowsAtOnce = 100

/** Rows that were made here go again, unless they belong to a song that only this device has. Songs always stay. */
const temporaryTables = new Set<SyncedTableName>([
  'setlist_sticky_notes',
  'song_sticky_notes',
  'setlist_print_layouts',
  'setlist_songs',
  'setlists',
  'song_tags',
  'tags',
  'fingering_favorites',
  'chord_fingerings',
  'dmx_chases',
  'dmx_scenes',
  'dmx_fixtures',
  'band_song_prefs',
])

/** They were deleted with what they belong to. */
const parts: readonly (readonly [parent: SyncedTableName, part: SyncedTableName, column: string])[] = [
  ['songs', 'song_tags', 'song_id'],
  ['songs', 'setlist_songs', 'song_id'],
  ['songs', 'song_sticky_notes', 'song_id'],
  ['tags', 'song_tags', 'tag_id'],
  ['setlists', 'setlist_songs', 'setlist_id'],
  ['setlists', 'setlist_sticky_notes', 'setlist_id'],
  ['setlists', 'setlist_print_layouts', 'id'],
]

/**
 * For a device that only receives: what was changed here goes back to the state of the server. That is fetched first, so
 * without a network all stays as it is. A text that was changed becomes a song of its own on this device. Returns how many
 * records changed.
 */
export async function resetLocalChanges(needs: SyncNeeds, cycle: SyncCycle): Promise<number> {
  const { db, log } = needs
  const { touched, purged, wide, newest } = await whenWhole(needs, cycle, () => readTouched(db, cycle.userId))
  // With nothing waiting, the server is not asked at all.
  if (!touched.size) return 0

  const found = new Map<SyncedTableName, RemoteRow[]>()
  // Adds to what was already found for the table, since a table can be asked twice: by the ids
  // that were touched, and by the parent that was deleted.
  const fetch = async (table: SyncedTableName, column: string, values: readonly string[]) => {
    for (let start = 0; start < values.length; start += rowsAtOnce) {
      const rows = await cycle.server.readRows(table, column, values.slice(start, start + rowsAtOnce))
      found.set(table, [...(found.get(table) ?? []), ...rows])
    }
  }
  const tables = syncedTables().filter(({ name }) => touched.has(name) && !cycle.skippedTables.has(name))
  for (const { name } of tables) await fetch(name, 'id', [...touched.get(name)!])
  for (const [parent, part, column] of parts)
    if (!cycle.skippedTables.has(part)) await fetch(part, column, purged.get(parent) ?? [])
  const { now } = await cycle.server.readNews({})

  let reset = 0
  for (const { name } of syncedTables()) {
    const remote = found.get(name) ?? []
    const ids = touched.get(name) ?? new Set()
    if (!remote.length && !ids.size) continue
    // Opened beforehand, because the work given to whenWhole runs without awaiting anything.
    const opened = name === 'songs' ? await openTexts(cycle, remote) : new Map<string, OpenedRow>()
    await whenWhole(needs, cycle, () => {
      // What was changed since the look has a turn of its own.
      const isNewer = (id: string) =>
        db.get(
          'SELECT 1 FROM sync_change_logs WHERE table_name = ? AND record_id = ? AND id > ?',
          name,
          id,
          newest,
        ) !== undefined
      const passed = openPassedRows(db, cycle.userId, name)
      for (const { id } of remote) {
        // If newest was 40 and the song got entry 41 during the fetching, its entries stay in the
        // outbox and no text is put aside for it now.
        if (isNewer(id)) continue
        // Has to come before the changes are forgotten and the server's row is written, while the
        // device's own text can still be read.
        if (name === 'songs') keepText(needs, id, opened.get(id))
        // Parts that come back with a deleted parent were not touched themselves and do not count.
        if (ids.has(id)) reset++
        forgetChangesOf(db, name, [id])
        passed.set(id, 0)
      }
      passed.store()
      // Touched ids that the server did not return were made here: of x and y with only x
      // returned, y is dropped. A skipped table was never fetched, so all its rows would look as
      // if they were made here.
      if (temporaryTables.has(name) && !cycle.skippedTables.has(name))
        reset += dropMade(db, name, ids.difference(new Set(remote.map(({ id }) => id))))
    })
    await writeRemoteRows(needs, cycle, name, remote, { now })
  }
  // Their rows are as on the server by now.
  db.write(
    { sync_change_logs: 'any' },
    'DELETE FROM sync_change_logs WHERE id IN (SELECT value FROM json_each(?))',
    JSON.stringify(wide),
  )
  log.logEvent('sync', 'receive-only device reset its temporary changes', undefined, { removed: reset })
  return reset
}

/** The rows about which something waits, as far as they are this account's. */
function readTouched(db: Db, userId: string) {
  const touched = new Map<SyncedTableName, Set<string>>()
  const purged = new Map<SyncedTableName, string[]>()
  const wide: number[] = []
  for (const entry of unsyncedChangeLogs(db, rangesOf(updateOutboxOwnersLedger(db, userId), userId))) {
    const table = entry.targetTable as SyncedTableName
    const payload = readPayload(entry.payload)
    // One entry can speak of many rows. A reorder that lists e1 and e2 touches these two, whatever
    // record it is filed under.
    const ids =
      entry.operation === 'reorder'
        ? textsIn(payload.ordered_ids)
        : entry.recordId === '__bulk__'
          ? textsIn(payload.ids)
          : [entry.recordId]
    // Such an entry is not filed under one of its rows, so forgetting the changes row by row does
    // not cover it. It is deleted by its own id at the end.
    if (!ids.includes(entry.recordId)) wide.push(entry.id)
    touched.set(table, new Set([...(touched.get(table) ?? []), ...ids]))
    if (entry.operation === 'hard_delete') purged.set(table, [...(purged.get(table) ?? []), entry.recordId])
  }
  // Read in the same turn as the entries, so that no change can slip in between and be taken for
  // one already seen.
  return { touched, purged, wide, newest: newestEntry(db) }
}

async function openTexts({ keyring }: SyncCycle, remote: readonly RemoteRow[]) {
  const opened = await Promise.all(remote.map((row) => openRemoteRow(keyring!, 'songs', row)))
  return new Map(opened.map((each) => [each.row.id, each]))
}

function keepText(needs: SyncNeeds, id: string, remote: OpenedRow | undefined): void {
  const song = selectSongByIdAnyState(needs.db, id)
  // A song whose rating alone was changed needs no copy, and neither does one without a text.
  if (!song?.chordproText || !textEditsOf(needs.db, id).length) return
  // An unreadable row cannot be compared, so then the device's text is kept to be on the sure
  // side.
  if (remote && !remote.isUnreadable && remote.row.chordpro_text === song.chordproText) return
  keepTextAside(needs, song, song.chordproText)
}

function dropMade(db: Db, table: SyncedTableName, made: ReadonlySet<string>): number {
  // A tag on a song whose insert still waits stays with that song. The exception is a part that
  // has lost what it refers to, such as an entry whose setlist is gone.
  const isPartOfSong = parts.some(([parent, part]) => parent === 'songs' && part === table)
  const ofOwnSong = `song_id IN (
    SELECT record_id FROM sync_change_logs WHERE synced_at IS NULL AND table_name = 'songs' AND operation = 'insert')`
  const dropped = db
    .all<{ id: string }>(
      `SELECT id FROM "${table}" WHERE id IN (SELECT value FROM json_each(?))
         ${isPartOfSong ? `AND (NOT ${ofOwnSong} OR ${orphanReferenceCondition(table)})` : ''}`,
      JSON.stringify([...made]),
    )
    .map(({ id }) => id)
  // Only for the rows that really go. Those that stay with a new song keep their entries and are
  // sent along with it later.
  forgetChangesOf(db, table, dropped)
  return db.write(
    { [table]: dropped },
    `DELETE FROM "${table}" WHERE id IN (SELECT value FROM json_each(?))`,
    JSON.stringify(dropped),
  )
}
