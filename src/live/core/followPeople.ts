/*
 * Combines two sources into one picture of the people in a session: rows read from the server and
 * the presence heard on the channel. Table changes and a timer lead to a new read, which fills
 * `rows`; an effect then joins these with `presence.seen` and calls `show`. It runs again when
 * either of them changes.
 */
import { effect, signal } from '@preact/signals-core'
import { followTables } from '../../account/core/followTables.ts'
import { isParticipantAway, type LivePeople } from '../model/liveSession.ts'
import type { LiveServerNeeds } from './followSessions.ts'
import type { Presence } from './presence.ts'
import type { ServerClock } from './serverClock.ts'

interface Needs extends LiveServerNeeds {
  readonly serverClock: ServerClock
  readonly presence: Presence
}

type Row = Readonly<Record<string, unknown>>

/** In milliseconds. Each of them writes every 5 s, and so many at once are read once. */
const quiet = 150
/**
 * In milliseconds. Reads even when no change was reported, which also makes up for a read that
 * failed.
 */
const lookAgain = 12_000

/** Follows who is in a session and who wants to lead it. Returns how to end that. */
export function followPeople(
  needs: Needs,
  sessionId: string,
  show: (people: LivePeople) => void,
): () => void {
  const { clock, client, serverClock, presence } = needs
  const rows = signal<
    { readonly participants: readonly Row[]; readonly requests: readonly Row[] } | undefined
  >()
  let isFollowed = true
  const read = async (): Promise<void> => {
    const server = await client()
    const [participants, requests] = await Promise.all([
      server
        .from('band_live_session_participants')
        .select('user_id,updated_at')
        .eq('session_id', sessionId)
        .order('user_id')
        .throwOnError(),
      server
        .from('band_live_session_lead_requests')
        .select('id,requester_user_id')
        .eq('session_id', sessionId)
        .eq('status', 'pending')
        .order('created_at')
        .throwOnError(),
    ])
    // A new object each time, so the effect runs after every read, even with equal rows, and
    // judges anew who is away as time passes. If either query fails, the former rows stay.
    if (isFollowed) rows.value = { participants: participants.data, requests: requests.data }
  }
  const refresh = () => void read().catch(() => {})
  let stopWaiting = () => {}
  const refreshSoon = () => {
    // Each change starts the wait again: changes at 0 and 100 ms lead to one read at 250 ms.
    stopWaiting()
    stopWaiting = clock.after(quiet, refresh)
  }
  const releases = [
    followTables(
      needs,
      {
        channel: `band_live_people:${sessionId}`,
        tables: ['band_live_session_participants', 'band_live_session_lead_requests'],
        filter: `session_id=eq.${sessionId}`,
      },
      refreshSoon,
    ),
    clock.every(lookAgain, refresh),
    effect(() => {
      const seen = presence.seen.value
      // Nothing is shown before the first read, so that "not known yet" does not look like an
      // empty session.
      if (!rows.value) return
      show({
        participants: rows.value.participants.map((row) => {
          // Whoever was heard is here, however old the row. Until the server's time is known
          // nobody counts as away, since the age of a row could not be told. `follows` is `null`
          // for those not heard.
          const userId = String(row.user_id)
          return {
            userId,
            isAway:
              !seen.has(userId) &&
              serverClock.isKnown() &&
              isParticipantAway(Date.parse(String(row.updated_at)), serverClock.now()),
            follows: seen.get(userId)?.follows ?? null,
          }
        }),
        requests: rows.value.requests.map((row) => ({
          id: String(row.id),
          userId: String(row.requester_user_id),
        })),
      })
    }),
    () => stopWaiting(),
  ]
  refresh()
  return () => {
    // A read that is still under way must not fill `rows` after the end.
    isFollowed = false
    for (const release of releases) release()
  }
}
