import type { RealtimePostgresChangesPayload, SupabaseClient } from '@supabase/supabase-js'
import type { Clock, Release } from '../../platform/clock.ts'

interface Needs {
  readonly clock: Pick<Clock, 'after'>
  readonly client: () => Promise<SupabaseClient>
}

export interface TableChange {
  readonly table: string
  /** As it is now; nothing when it was deleted for good. */
  readonly row: Readonly<Record<string, unknown>> | undefined
}

interface Followed {
  readonly channel: string
  readonly tables: readonly string[]
  /** "user_id=eq.…" */
  readonly filter?: string
}

const nextTry = 30_000

/**
 * Calls `changed` with each change of the tables that the account may see. Without a change it is called when the channel
 * has opened, also after it was lost: what happened until then, nobody repeats. Returns how to end it.
 */
export function followTables(
  { clock, client }: Needs,
  { channel: name, tables, filter }: Followed,
  changed: (change?: TableChange) => void,
): Release {
  let isFollowed = true
  let leave = () => {}

  const listen = async (): Promise<void> => {
    const server = await client()
    if (!isFollowed) return
    const channel = server.channel(name)
    for (const table of tables)
      channel.on(
        'postgres_changes',
        { event: '*', schema: 'public', table, ...(filter && { filter }) },
        ({ eventType, new: row }: RealtimePostgresChangesPayload<Record<string, unknown>>) =>
          changed({ table, row: eventType === 'DELETE' ? undefined : row }),
      )
    channel.subscribe((status) => {
      if (status === 'SUBSCRIBED') changed()
      // A server of this computer has moved, and took its client along.
      if (status === 'CLOSED' && isFollowed) listenLater()
    })
    leave = () => void server.removeChannel(channel)
  }
  const listenLater = () => {
    leave = clock.after(nextTry, start)
  }
  const start = () => void listen().catch(() => isFollowed && listenLater())
  start()

  return () => {
    isFollowed = false
    leave()
  }
}
