import type { SupabaseClient } from '@supabase/supabase-js'
import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import type { Db } from '../../db/core/db.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import { rowCarriesCiphertext } from '../../db/model/encryptedColumns.ts'
import { fromServerRow } from '../../db/model/serverRow.ts'
import { artists } from '../../db/model/tables/artists.ts'
import type { Log } from '../../log/core/log.ts'
import { openRemoteRow } from '../../sync/core/openRemoteRow.ts'
import { removeForGood } from '../../sync/core/removeForGood.ts'
import type { RemoteRow } from '../../sync/core/syncServer.ts'
import { findWaitingRows } from '../../sync/core/waitingRows.ts'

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
  const { db, log, keyring } = needs
  const found = await readOwnRows(needs, userId)
  const key = keyring()
  const opened = key ? await Promise.all(found.map((row) => openRemoteRow(key, 'artists', row))) : []
  // Names that other devices have given are encrypted: without the key they wait for the sync.
  const rows = key
    ? opened.flatMap(({ row, isUnreadable }) => (isUnreadable ? [] : row))
    : found.filter((row) => !rowCarriesCiphertext('artists', row))
  const gone = await findPurged(needs, userId, new Set(found.map(({ id }) => id)))
  db.transaction(() => {
    const waiting = findWaitingRows(db, 'artists')
    for (const row of rows) if (!waiting.has(row.id)) writeRow(db, row)
    for (const id of gone) removeForGood(db, userId, 'artists', id)
  })
  log.logBasic('sync', 'connections read', { rows: rows.length, dropped: gone.length })
}

function writeRow(db: Db, row: RemoteRow): void {
  const { userId, name, ...values } = fromServerRow(artists, row)
  if (userId && name !== undefined)
    upsertRow(db, artists, { ...values, id: row.id, userId, name, syncStatus: 'synced' })
}

/** The server has ended the connection: nothing of it is left to send. */
export function removeConnectionRows(db: Db, ownerId: string, userId: string): void {
  db.transaction(() => {
    const rows = db.all<{ id: string }>(
      'SELECT id FROM artists WHERE owner_id = ? AND user_id = ?',
      ownerId,
      userId,
    )
    for (const { id } of rows) removeForGood(db, ownerId, 'artists', id)
  })
}

async function readOwnRows({ client }: Needs, userId: string): Promise<RemoteRow[]> {
  const server = await client()
  const rows: RemoteRow[] = []
  for (;;) {
    const { data } = await server
      .from('artists')
      .select()
      .eq('owner_id', userId)
      .order('id')
      .range(rows.length, rows.length + pageSize - 1)
      .overrideTypes<RemoteRow[], { merge: false }>()
      .throwOnError()
    rows.push(...data)
    if (data.length < pageSize) return rows
  }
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
