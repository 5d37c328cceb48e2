import type { SupabaseClient } from '@supabase/supabase-js'
import type { Clock, Release } from '../../platform/clock.ts'
import type { Payload } from '../model/leaderMessages.ts'

interface Needs {
  readonly clock: Pick<Clock, 'after' | 'every'>
  readonly client: () => Promise<SupabaseClient>
}

interface Listener {
  /** Also after the connection was lost: what was said meanwhile, nobody repeats. */
  readonly joined: () => void
  readonly lost: () => void
  readonly heard: (event: string, payload: Payload) => void
}

/** In milliseconds. On stage, a connection that is gone must be missed before the next song. */
const pulse = 3000
const nextTry = 1000

/** What the screens of a session tell each other. Nothing of it is kept. */
export function openLiveChannel({ clock, client }: Needs, sessionId: string, listener: Listener) {
  let isOpen = true
  let isJoined = false
  let send = (_event: string, _payload: Payload) => {}
  let leave: Release = () => {}

  const join = async (): Promise<void> => {
    const server = await client()
    if (!isOpen) return
    const channel = server.channel(`band_live_ui:${sessionId}`, {
      config: { private: true, broadcast: { ack: false, self: false } },
    })
    channel.on('broadcast', { event: '*' }, ({ event, payload }) => listener.heard(event, payload ?? {}))
    let isLeft = false
    channel.subscribe((status) => {
      if (isLeft) return
      const wasJoined = isJoined
      isJoined = status === 'SUBSCRIBED'
      if (isJoined) listener.joined()
      else if (wasJoined) listener.lost()
      // A server of this computer has moved, and took its client along.
      if (status === 'CLOSED' && isOpen) joinLater()
    })
    send = (event, payload) => {
      // Else it would go another way, and arrive when the leader is elsewhere.
      if (channel.state !== 'joined' || !server.realtime.isConnected()) return
      void channel.send({ type: 'broadcast', event, payload })
    }
    const stopPulse = clock.every(pulse, () => void server.realtime.sendHeartbeat())
    leave = () => {
      isLeft = true
      stopPulse()
      void server.removeChannel(channel)
    }
  }
  const joinLater = () => {
    leave()
    leave = clock.after(nextTry, start)
  }
  const start = () => void join().catch(() => isOpen && joinLater())
  start()

  return {
    /** What nobody could hear is not kept for later: a song that was open then would come back. */
    send: (event: string, payload: Payload): void => send(event, payload),
    close: (): void => {
      isOpen = false
      leave()
    },
  }
}
