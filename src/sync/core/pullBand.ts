import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import { removeForGood } from './removeForGood.ts'
import type { SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { RemoteRow } from './syncServer.ts'
import { findWaitingRows } from './waitingRows.ts'
import { whenWhole } from './whenWhole.ts'
import { writeRemoteRows } from './writeRemoteRows.ts'

/** What a band's members see of it. */
const tablesOfBands = [
  'band_account_memberships',
  'band_members',
  'band_keys',
  'band_songs',
  'band_song_prefs',
  'setlists',
] as const

const tablesOfSetlists = ['setlist_songs', 'setlist_sticky_notes'] as const
const setlistsAtOnce = 100

const selectActive = `
  SELECT DISTINCT band_id AS id FROM band_account_memberships
  WHERE user_id = ? AND status = 'active' AND deleted_at IS NULL ORDER BY band_id`

/**
 * Fetches the bands that this musician belongs to since the last time: their setlists and songs can be older than all that
 * this device has read. Returns how many rows were written.
 */
export async function fetchNewBands(needs: SyncNeeds, cycle: SyncCycle): Promise<number> {
  const { db } = needs
  const key = `bands_read:user:${cycle.userId}` as const
  const active = db.all<{ id: string }>(selectActive, cycle.userId).map(({ id }) => id)
  const read = readBands(db, key)
  const left = read.filter((id) => !active.includes(id))
  let known = read.filter((id) => active.includes(id))
  const store = () => writeAppMeta(db, key, known.length ? JSON.stringify(known) : undefined)
  // Who comes back to a band has missed what happened there meanwhile.
  if (left.length) store()
  let changed = 0
  for (const id of active.filter((each) => !known.includes(each))) {
    changed += await pullBand(needs, cycle, id)
    known = [...known, id]
    store()
  }
  return changed
}

function readBands(db: Db, key: `bands_read:user:${string}`): readonly string[] {
  try {
    return JSON.parse(readAppMeta(db, key) ?? '[]')
  } catch {
    return []
  }
}

/**
 * Brings all that the server has of a band, whatever this device has read before, and removes what it has no more. What
 * waits to be sent stays as it is. Returns how many rows changed.
 */
export async function pullBand(needs: SyncNeeds, cycle: SyncCycle, bandId: string): Promise<number> {
  const { server } = cycle
  const { now } = await server.readNews({})
  let changed = 0
  const take = async (table: SyncedTableName, column: string, values: readonly string[]) => {
    const rows = await server.readRows(table, column, values)
    changed += await writeRemoteRows(needs, cycle, table, rows, { now })
    // Each member has settings of her own, and sees no others.
    if (table !== 'band_song_prefs') changed += await removeMissing(needs, cycle, table, column, values, rows)
    return rows
  }
  const bands = await server.readRows('bands', 'id', [bandId])
  // She may not see it any more, and then she sees nothing of it.
  if (!bands.length) return 0
  changed += await writeRemoteRows(needs, cycle, 'bands', bands, { now })
  let setlists: readonly RemoteRow[] = []
  for (const table of tablesOfBands) {
    const rows = await take(table, 'band_id', [bandId])
    if (table === 'setlists') setlists = rows
  }
  const ids = setlists.map(({ id }) => id)
  for (let start = 0; start < ids.length; start += setlistsAtOnce)
    for (const table of tablesOfSetlists)
      await take(table, 'setlist_id', ids.slice(start, start + setlistsAtOnce))
  needs.log.logBasic('pull', 'pullBandImmediate done', {
    band_id: bandId,
    setlists_total: ids.length,
    changed,
  })
  return changed
}

/** The answer was complete: what it lacks is gone, or belongs to the band no more. Then its marker will say so. */
async function removeMissing(
  needs: SyncNeeds,
  cycle: SyncCycle,
  table: SyncedTableName,
  column: string,
  values: readonly string[],
  rows: readonly RemoteRow[],
): Promise<number> {
  const { db } = needs
  const found = new Set(rows.map(({ id }) => id))
  return whenWhole(needs, cycle, () => {
    const here = db
      .all<{ id: string }>(
        `SELECT id FROM "${table}" WHERE sync_status = 'synced' AND "${column}" IN (SELECT value FROM json_each(?))`,
        JSON.stringify(values),
      )
      .map(({ id }) => id)
    const waiting = here.length ? findWaitingRows(db, table, here) : new Set()
    const gone = here.filter((id) => !found.has(id) && !waiting.has(id))
    for (const id of gone) removeForGood(db, cycle.userId, table, id)
    return gone.length
  })
}
