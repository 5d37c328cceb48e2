import type { SupabaseClient } from '@supabase/supabase-js'
import type { TableChange } from '../../account/core/followTables.ts'
import { upsertRow } from '../../db/core/writeRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { syncedTable } from '../../db/model/allTables.ts'
import { fromServerRow, type ServerRow } from '../../db/model/serverRow.ts'
import { createSupabaseSyncServer } from '../../sync/core/supabaseSyncServer.ts'
import { findWaitingRows } from '../../sync/core/waitingRows.ts'
import { rosterTables } from '../model/rosterTables.ts'

interface Needs extends Pick<SyncedWriteNeeds, 'db'> {
  readonly client: () => Promise<SupabaseClient>
}

type RosterTable = (typeof rosterTables)[number] | 'bands'

/**
 * Brings at once who came to a band and who left it, also where the sync waits for the musician's word: a new member needs
 * the band's key. The sync brings the same rows with its next turn. What was changed here and not sent yet stays.
 */
export function createRosterNews({ db, client }: Needs) {
  const write = (name: RosterTable, rows: readonly ServerRow[]): void =>
    db.transaction(() => {
      const table = syncedTable(name)!
      const waiting = findWaitingRows(db, name)
      for (const row of rows) {
        const id = String(row.id)
        if (!waiting.has(id)) upsertRow(db, table, { ...fromServerRow(table, row), id, syncStatus: 'synced' })
      }
    })

  return {
    take: ({ table, row }: TableChange): void => {
      // One that is gone for good leaves a marker, which the sync obeys.
      if (row) write(table as RosterTable, [row as ServerRow])
    },

    /** All of it, for the bands of one account. */
    refresh: async (userId: string): Promise<void> => {
      const server = createSupabaseSyncServer(await client(), new AbortController().signal)
      const own = await server.readRows('band_account_memberships', 'user_id', [userId])
      const isActive = ({ status, deleted_at }: ServerRow) => status === 'active' && deleted_at === null
      const bandIds = own.filter(isActive).map((membership) => String(membership.band_id))
      write('band_account_memberships', own)
      if (bandIds.length === 0) return
      write('bands', await server.readRows('bands', 'id', bandIds))
      for (const table of rosterTables) write(table, await server.readRows(table, 'band_id', bandIds))
    },
  }
}
