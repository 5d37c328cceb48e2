import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { SupabaseClient } from '@supabase/supabase-js'
import { followTables } from '../../account/core/followTables.ts'
import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Clock } from '../../platform/clock.ts'
import { type LiveSession, liveSessionColumns, readLiveSession } from '../model/liveSession.ts'

export interface LiveServerNeeds {
  readonly clock: Clock
  readonly client: () => Promise<SupabaseClient>
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
}

/** The sessions that run now in the bands of a musician, as the server has them. */
export function followSessions(needs: LiveServerNeeds, userId: string) {
  const { client, log } = needs
  const sessions = signal<readonly LiveSession[]>([])
  let asked = 0
  let shown = 0

  const refresh = async (): Promise<void> => {
    const turn = ++asked
    const { data } = await (await client())
      .from('band_live_sessions')
      .select(liveSessionColumns)
      .neq('state', 'ended')
      .throwOnError()
    // Answers may overtake each other.
    if (turn < shown) return
    shown = turn
    sessions.value = data.map(readLiveSession)
  }

  /** What is told by itself may be older than what was read. */
  const take = (next: LiveSession): void => {
    const rows = sessions.peek()
    const known = rows.find(({ id }) => id === next.id)
    if (known && known.seenAt > next.seenAt) return
    if (next.phase === 'ended') sessions.value = rows.filter((row) => row !== known)
    else sessions.value = known ? rows.map((row) => (row === known ? next : row)) : [...rows, next]
  }

  const close = followTables(
    needs,
    { channel: `band_live:${userId}`, tables: ['band_live_sessions'] },
    (change) => {
      if (change?.row) take(readLiveSession(change.row))
      else
        void refresh().catch((error) => log.logBasic('band_live', 'sessions not read', errorLogFields(error)))
    },
  )

  return {
    sessions: sessions as ReadonlySignal<readonly LiveSession[]>,
    refresh,
    take,
    close,

    /**
     * Returns whether the session is still there, and led by this device, if one is named, or `null` by none. Rejects
     * with code "42501" when another musician leads it.
     */
    write: async (
      sessionId: string,
      changes: Readonly<Record<string, unknown>>,
      ledBy?: string | null,
    ): Promise<boolean> => {
      const rows = (await client())
        .from('band_live_sessions')
        .update(changes)
        .eq('id', sessionId)
        .neq('state', 'ended')
      if (ledBy === null) rows.is('leader_device_id', null)
      else if (ledBy !== undefined) rows.eq('leader_device_id', ledBy)
      const { data } = await rows.select(liveSessionColumns).throwOnError()
      for (const row of data) take(readLiveSession(row))
      return data.length > 0
    },
  }
}

export type FollowedSessions = ReturnType<typeof followSessions>
