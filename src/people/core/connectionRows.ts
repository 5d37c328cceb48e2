import type { SupabaseClient } from '@supabase/supabase-js'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { Db } from '../../db/core/db.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import { looksLikeCiphertext } from '../../db/model/looksLikeCiphertext.ts'
import { fromServerRow } from '../../db/model/serverRow.ts'
import { artists } from '../../db/model/tables/artists.ts'
import type { Log } from '../../log/core/log.ts'
import type { Fields } from '../model/fields.ts'

interface Needs {
  readonly db: Db
  readonly log: Pick<Log, 'logBasic'>
  readonly client: () => Promise<SupabaseClient>
  readonly keyring: () => E2eeKeyring | undefined
}

const pageSize = 1000
const mostIds = 100

/**
 * Brings the connections of an account at once: the same rows that the sync brings with its next turn. What was changed
 * here and not sent yet stays.
 */
export async function pullConnections(needs: Needs, userId: string): Promise<void> {
  const { db, log } = needs
  const found = await readOwnRows(needs, userId)
  const rows: (Fields | undefined)[] = []
  for (const row of found) rows.push(await openName(needs, row))
  const gone = await findPurged(needs, userId, new Set(found.map(({ id }) => String(id))))
  db.transaction(() => {
    for (const row of rows) {
      if (!row || isWaiting(db, String(row.id))) continue
      const { id, userId, name, ...values } = fromServerRow(artists, row)
      if (id && userId && name !== undefined)
        upsertRow(db, artists, { ...values, id, userId, name, syncStatus: 'synced' })
    }
    removeRows(db, gone)
  })
  log.logBasic('sync', 'connections read', { rows: rows.length, dropped: gone.length })
}

/** The server has ended the connection: nothing of it is left to send. */
export function removeConnectionRows(db: Db, ownerId: string, userId: string): void {
  db.transaction(() => {
    const rows = db.all<{ id: string }>(
      'SELECT id FROM artists WHERE owner_id = ? AND user_id = ?',
      ownerId,
      userId,
    )
    removeRows(
      db,
      rows.map(({ id }) => id),
    )
  })
}

function removeRows(db: Db, ids: readonly string[]): void {
  if (ids.length === 0) return
  forgetChangesOf(db, 'artists', ids)
  db.write(
    { artists: ids },
    'DELETE FROM artists WHERE id IN (SELECT value FROM json_each(?))',
    JSON.stringify(ids),
  )
}

async function readOwnRows({ client }: Needs, userId: string): Promise<Fields[]> {
  const server = await client()
  const rows: Fields[] = []
  for (;;) {
    const { data } = await server
      .from('artists')
      .select()
      .eq('owner_id', userId)
      .order('id')
      .range(rows.length, rows.length + pageSize - 1)
      .overrideTypes<Fields[], { merge: false }>()
      .throwOnError()
    rows.push(...data)
    if (data.length < pageSize) return rows
  }
}

/** Connections that other devices have renamed come encrypted. Without the key they wait for the sync. */
async function openName({ keyring }: Needs, row: Fields): Promise<Fields | undefined> {
  const name = String(row.name)
  if (!looksLikeCiphertext(name)) return row
  const opened = await keyring()?.decryptColumnValue(name)
  return opened === undefined ? undefined : { ...row, name: opened }
}

/** A row that the server lacks may be new here: only a marker says that it was deleted. */
async function findPurged({ db, client }: Needs, userId: string, there: ReadonlySet<string>) {
  const missing = db
    .all<{ id: string }>('SELECT id FROM artists WHERE owner_id = ?', userId)
    .flatMap(({ id }) => (there.has(id) ? [] : id))
  const purged: string[] = []
  for (let at = 0; at < missing.length; at += mostIds) {
    const { data } = await (await client())
      .from('sync_purges')
      .select('record_id')
      .eq('owner_id', userId)
      .eq('table_name', 'artists')
      .in('record_id', missing.slice(at, at + mostIds))
      .overrideTypes<{ record_id: string }[], { merge: false }>()
      .throwOnError()
    purged.push(...data.map(({ record_id: id }) => id))
  }
  return purged
}

const isWaiting = (db: Db, id: string): boolean =>
  db.get(
    "SELECT 1 FROM sync_change_logs WHERE synced_at IS NULL AND table_name = 'artists' AND record_id = ?",
    id,
  ) !== undefined
