import type { LiveServerNeeds } from './followSessions.ts'

const table = 'band_live_session_participants'

/** In milliseconds. */
export const heartbeat = 5000

/** How the others see that a musician takes part. */
export function createParticipation({ client }: Pick<LiveServerNeeds, 'client'>, userId: string) {
  const rows = async () => (await client()).from(table)
  return {
    /** When she was there last, by the server's time; `undefined` when she has left. */
    readLastTime: async (sessionId: string): Promise<number | undefined> => {
      const { data } = await (await rows())
        .select('updated_at')
        .eq('session_id', sessionId)
        .eq('user_id', userId)
        .maybeSingle<{ updated_at: string }>()
        .throwOnError()
      return data ? Date.parse(data.updated_at) : undefined
    },

    enter: async (session: { readonly id: string; readonly bandId: string }): Promise<void> => {
      await (await rows())
        .upsert(
          { session_id: session.id, band_id: session.bandId, user_id: userId },
          { onConflict: 'session_id,user_id' },
        )
        .throwOnError()
    },

    /** Returns false when the leader has taken her out: she must not write herself back. */
    stay: async (sessionId: string): Promise<boolean> => {
      const { data } = await (await rows())
        .update({ user_id: userId })
        .eq('session_id', sessionId)
        .eq('user_id', userId)
        .select('user_id')
        .throwOnError()
      return data.length > 0
    },

    /** Takes out her, or for the leader somebody else. */
    remove: async (sessionId: string, participantId = userId): Promise<void> => {
      await (await rows()).delete().eq('session_id', sessionId).eq('user_id', participantId).throwOnError()
    },
  }
}

export type Participation = ReturnType<typeof createParticipation>
