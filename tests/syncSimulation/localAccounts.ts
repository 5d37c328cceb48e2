import { startTestServer } from '../../backend/local/startTestServer.ts'
import { createSupabaseSyncServer } from '../../src/sync/core/supabaseSyncServer.ts'
import type { OpenAccount } from './play.ts'

/** New accounts on the local server, with the migrations as they are deployed. */
export async function startLocalAccounts() {
  const { addMusician, close } = await startTestServer()
  let count = 0
  const openAccount: OpenAccount = async (now) => {
    const series = (++count).toString(16).padStart(4, '0')
    const { id, client } = await addMusician(`musician${series}`)
    const server = createSupabaseSyncServer(client, new AbortController().signal)
    return {
      userId: id,
      series,
      // Its own clock would take the hours of a play for minutes.
      server: { ...server, readNews: async (read) => ({ ...(await server.readNews(read)), now: now() }) },
      rows: (table) => server.readRows(table, 'owner_id', [id]),
    }
  }
  return { openAccount, close }
}
