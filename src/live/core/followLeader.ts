/*
 * Follows a live session over its channel and keeps `screen` at what the leader last sent. A
 * message passes through `heard` into a queue, where `take` checks its sender and its order before
 * it merges it into the screen. In the other direction, presence goes out on joining, on each
 * heartbeat and when `follows` changes. The heartbeat also renews the participation, which is how
 * a removal is noticed.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { type LeaderEvent, leaderEvents, type Payload, withLeaderMessage } from '../model/leaderMessages.ts'
import { emptyScreen, type LeaderScreen } from '../model/leaderScreen.ts'
import type { LiveSession } from '../model/liveSession.ts'
import { createMessageOrder } from '../model/messageOrder.ts'
import { isSignedWith } from './leaderSignature.ts'
import type { LivePartNeeds, SessionName } from './liveNeeds.ts'
import { openLiveChannel } from './openLiveChannel.ts'
import { heartbeat } from './participation.ts'

interface Needs extends LivePartNeeds {
  readonly session: () => LiveSession | undefined
  readonly follows: ReadonlySignal<boolean>
  /** Tells who leads later where to go on counting. */
  readonly noteEpoch: (epoch: number) => void
  /** The leader has taken her out. */
  readonly removed: () => void
  /** The leader shows a song, as this hash tells. */
  readonly wantsSong: (songId: string, hash: unknown) => void
}

/** In milliseconds. Whoever sends what nobody signed must not keep the server busy. */
const betweenLooks = 1000

/** Hears what the leader's screen shows. */
export function followLeader(needs: Needs, { id }: SessionName) {
  const { clock, log, userId, serverClock, followed, participation, presence, session, follows } = needs
  const screen = signal<LeaderScreen | null>(null)
  const order = createMessageOrder()
  let isFollowed = true
  let hadKey = false
  // Minus infinity lets the first look through. After a look at 5000, a doubtful message at 5400
  // is refused without asking the server, and one at 6000 may look again.
  let lookedAt = -Infinity

  /** Anybody in the band can speak here, and the server names no sender. */
  const isFromLeader = async (event: LeaderEvent, payload: Payload): Promise<boolean> => {
    // Reads the session anew on each call, so the second check sees a key that the refresh
    // brought. Unsigned messages pass only as long as no key has been seen; after that, a session
    // without a key lets none through.
    const isSigned = async () => {
      const key = session()?.leaderKey
      hadKey ||= Boolean(key)
      return key ? isSignedWith(key, event, payload) : !hadKey
    }
    if (await isSigned()) return true
    // The lead may have passed on a moment ago.
    if (clock.steady() - lookedAt < betweenLooks) return false
    lookedAt = clock.steady()
    await followed.refresh().catch(() => {})
    return isSigned()
  }

  const take = async (event: LeaderEvent, payload: Payload): Promise<void> => {
    if (!(await isFromLeader(event, payload)))
      return log.logBasic('band_live', 'not from the leader', { event })
    // `close` may have run while the signature was checked, so this is asked after the wait.
    if (!isFollowed || !order.isNext(payload)) return
    needs.noteEpoch(order.highestEpoch())
    // The first message builds on the empty screen, later ones on what is shown. An unusable
    // payload leaves the screen as it was.
    const next = withLeaderMessage(screen.peek() ?? emptyScreen, event, payload, serverClock.now())
    if (!next) return log.logBasic('band_live', 'broadcast bad payload', { event })
    if (next.songId && event === 'ui_state') needs.wantsSong(next.songId, payload.song_hash)
    screen.value = next
  }

  const tellPresence = (asks = false) =>
    channel.send('presence', {
      user_id: userId,
      following: follows.peek(),
      is_leader: false,
      sent_at: new Date(clock.now()).toISOString(),
      ...(asks && { asks }),
    })

  // `take` waits in between, so messages are chained to be handled in the order they came. The
  // catch at the end of each link keeps one failure from blocking those that follow.
  let taking: Promise<unknown> = Promise.resolve()
  const channel = openLiveChannel(needs, id, {
    joined: () => {
      needs.setOnline(true)
      void followed.refresh().catch(() => {})
      tellPresence(true)
    },
    lost: () => needs.setOnline(false),
    heard: (event, payload) => {
      if (event === 'presence') presence.hear(payload)
      const known = leaderEvents.find((name) => name === event)
      if (!known) return
      taking = taking
        .then(() => take(known, payload))
        .catch((error) => log.logEvent('band_live', 'message not taken', error))
    },
  })

  const stay = async (): Promise<void> => {
    // The device that leads keeps the row that an account has.
    if (session()?.leaderUserId === userId) return
    // Only a clear "no" counts as removal. A call that fails is dropped by the heartbeat, and the
    // next beat tries again.
    if (!(await participation.stay(id))) needs.removed()
  }
  const stopHeartbeat = clock.every(heartbeat, () => {
    tellPresence()
    void stay().catch(() => {})
  })
  // `subscribe` also calls back at once, so the channel has to exist before this line.
  const stopTelling = follows.subscribe(() => tellPresence())

  return {
    screen: screen as ReadonlySignal<LeaderScreen | null>,
    close: (): void => {
      // Comes first, so that messages still in the queue no longer change the screen.
      isFollowed = false
      stopHeartbeat()
      stopTelling()
      channel.close()
      needs.setOnline(false)
    },
  }
}

export type FollowedLeader = ReturnType<typeof followLeader>
