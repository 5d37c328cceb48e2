/*
 * Carries the reads and writes of the sync to a Supabase backend, by database functions, table
 * queries and file storage. It keeps no position between calls: cursors, last ids and revisions
 * come from the caller. Database answers pass through one helper that turns an error into a
 * SyncServerError, and what the functions return is renamed to the types of the sync. One abort
 * signal holds for all calls.
 */
import type { PostgrestError, SupabaseClient } from '@supabase/supabase-js'
import type { SyncedTableName } from '../../db/model/allTables.ts'
import {
  type PurgeMarker,
  type RemoteRow,
  type SyncServer,
  SyncServerError,
  type WriteOutcome,
} from './syncServer.ts'

/**
 * A shorter page counts as the last one when rows are read, so the server must be willing to give
 * this many at once.
 */
const pageLength = 1000

interface NewsAnswer {
  readonly tables: readonly { readonly name: string; readonly rows: readonly unknown[] }[]
  readonly is_complete: boolean
  readonly library_generation: number
  readonly now: number
}

interface Marker {
  readonly table_name: string
  readonly record_id: string
  readonly sync_rev: number
}

interface OutcomeAnswer extends Pick<WriteOutcome, 'id' | 'outcome'> {
  readonly revision: number | null
  readonly previous?: number | null
  readonly code: string | null
  readonly constraint_name: string | null
}

/** The server of the account whose session the client has. Once the signal is aborted, no call goes out any more. */
export function createSupabaseSyncServer(client: SupabaseClient, signal: AbortSignal): SyncServer {
  const call = async <Answer>(name: string, parameters: object): Promise<Answer> =>
    (await answerOf(client.rpc(name, parameters).abortSignal(signal))) as Answer

  // Null fields are left out of the outcome instead of being passed on. A previous revision of 0
  // is kept, since its type is tested and not its truth.
  const write = async (name: string, parameters: object): Promise<readonly WriteOutcome[]> =>
    (await call<readonly OutcomeAnswer[]>(name, parameters)).map(
      ({ id, outcome, revision, previous, code, constraint_name }) => ({
        id,
        outcome,
        ...(revision !== null && { revision }),
        ...(typeof previous === 'number' && { previous }),
        ...(code !== null && { code }),
        ...(constraint_name !== null && { constraint: constraint_name }),
      }),
    )

  return {
    readNews: async (read) => {
      const news = await call<NewsAnswer>('read_sync_news', { p_cursors: read })
      // The purge markers arrive as one more table among the others. They are taken out here, so
      // that nobody treats them as rows to store; without that table the list of purges is empty.
      const isPurges = ({ name }: NewsAnswer['tables'][number]) => name === 'sync_purges'
      const markers = (news.tables.find(isPurges)?.rows ?? []) as readonly Marker[]
      return {
        now: news.now,
        generation: news.library_generation,
        tables: news.tables
          .filter((table) => !isPurges(table))
          .map(({ name, rows }) => ({ table: name as SyncedTableName, rows: rows as readonly RemoteRow[] })),
        purges: markers.map(
          ({ table_name, record_id, sync_rev }): PurgeMarker => ({
            table: table_name,
            id: record_id,
            revision: sync_rev,
          }),
        ),
        isComplete: news.is_complete,
      }
    },

    countNews: (read) => call('count_sync_news', { p_cursors: read }),

    readRows: async (table, column, values) => {
      // The number of rows read so far is the offset of the next page: 2300 rows are asked for as
      // 0–999, 1000–1999 and 2000–2999, and the 300 of the last page end the loop. The fixed order
      // by id keeps the pages from overlapping.
      const rows: RemoteRow[] = []
      for (;;) {
        const page = client
          .from(table)
          .select('*')
          .in(column, [...values])
          .order('id')
          .range(rows.length, rows.length + pageLength - 1)
        const found = (await answerOf(page.abortSignal(signal))) as readonly RemoteRow[]
        rows.push(...found)
        if (found.length < pageLength) return rows
      }
    },

    // Gives one page at most; the caller goes on with its last id. Starting after an id and not at
    // an offset means that rows removed between two calls do not shift the next page.
    readIds: async (table, after, { withDeleted = true } = {}) => {
      const rows = client.from(table).select('id')
      const found = withDeleted ? rows : rows.is('deleted_at', null)
      const page = found.gt('id', after).order('id').limit(pageLength)
      return ((await answerOf(page.abortSignal(signal))) as readonly RemoteRow[]).map(({ id }) => id)
    },

    insertRows: (table, rows, readPurges) =>
      write('insert_if_absent', { p_table: table, p_rows: rows, p_seen_purge_rev: readPurges }),

    changeRows: (table, changes) =>
      write('change_rows', {
        p_table: table,
        p_changes: changes.map(({ id, fields, changedAt, expectedRevision }) => ({
          id,
          fields,
          changed_at: new Date(changedAt).toISOString(),
          expected_rev: expectedRevision,
        })),
      }),

    purgeRow: async (table, id, lastRevision) => {
      const rows = client.from(table)
      // The condition on the revision is part of the deletion itself, so a row that was changed
      // after the caller last saw it stays. Selecting the id makes the server return what it
      // deleted.
      const purged = rows.delete().eq('id', id).lte('sync_rev', lastRevision).select('id')
      if (((await answerOf(purged.abortSignal(signal))) as unknown[]).length) return true
      // Nothing deleted can mean that the row was gone before or that it is newer. Only a second
      // look tells these apart: true when it is gone, false when it remains.
      const left = rows.select('id').eq('id', id)
      return ((await answerOf(left.abortSignal(signal))) as unknown[]).length === 0
    },

    raiseGeneration: async (from, repair) =>
      (await call<number | null>('raise_library_generation', { p_from: from, p_repair: repair })) ??
      undefined,

    // Each part must start with a letter, digit, underscore or hyphen and contain no slash, which
    // rules out "..". A path that fails this is passed over without an error.
    removeFile: async (bucket, path) => {
      // What comes from a song must not lead out of the account's folder.
      if (path.some((part) => !/^[\w-][\w.-]*$/.test(part))) return
      // The removal takes no signal, so it is asked beforehand; a call that is already out runs to
      // its end.
      signal.throwIfAborted()
      const { error } = await client.storage.from(bucket).remove([path.join('/')])
      // An error without a status becomes 0 and so counts as offline.
      if (error) throw failureOf(Number('status' in error ? error.status : 0), '')
    },
  }
}

async function answerOf(
  request: PromiseLike<{
    readonly data: unknown
    readonly error: PostgrestError | null
    readonly status: number
  }>,
): Promise<unknown> {
  const { data, error, status } = await request
  if (error) throw failureOf(status, error.code)
  return data
}

/**
 * Sorts failures by status and keeps just a code, never the server's message, which could quote
 * what was sent. Without a status there was no answer: offline. 408, 429 and everything from 500
 * are busy, the rest is refused; a 403 without a code is reported as refused with "403".
 */
function failureOf(status: number, code: string): SyncServerError {
  if (!status) return new SyncServerError('offline')
  if (status === 401) return new SyncServerError('signedOut', code)
  const isBusy = status === 408 || status === 429 || status >= 500
  return new SyncServerError(isBusy ? 'busy' : 'refused', code || String(status))
}
