/*
 * Holds the live sessions of one musician on one device and decides which part the device takes.
 * The session rows, hasWindow and joinedId give ledId and followedId, of which one at most is set,
 * and an effect on each opens and closes leadSession or followLeader. Calls such as start and
 * takeOver change the row, and the part follows from it. Changed rows also let the device rejoin
 * by itself or claim a lead that was given to its user. Everything that runs is listed in releases
 * and ends with close.
 */
import { batch, computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { getOrCreateDeviceId } from '../../account/core/devices.ts'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import type { Db } from '../../db/core/db.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Random } from '../../platform/random.ts'
import { findShownSongAnyState } from '../../song/core/shownSongs.ts'
import type { LeaderScreen } from '../model/leaderScreen.ts'
import {
  isLeaderSilent,
  isLedFrom,
  type LiveSession,
  type LiveStatus,
  liveSessionColumns,
  readLiveSession,
  type ShownSession,
  shownSession,
} from '../model/liveSession.ts'
import { type FollowedLeader, followLeader } from './followLeader.ts'
import { followPeople } from './followPeople.ts'
import { followSessions, type LiveServerNeeds } from './followSessions.ts'
import { type LedSession, leadSession } from './leadSession.ts'
import { createParticipation } from './participation.ts'
import { createPresence } from './presence.ts'
import { createServerClock } from './serverClock.ts'
import { readSongHash } from './songHash.ts'

export interface MusicianNeeds extends LiveServerNeeds {
  readonly db: Db
  readonly random: Random
  readonly signedInUserId: ReadonlySignal<string | undefined>
  /** Brings what a band has shared and this device lacks. */
  readonly refreshBand: (bandId: string) => Promise<unknown>
  /** Sends what was changed here, also for who syncs by hand: the others play from it. */
  readonly sendChanges: () => Promise<unknown>
}

/** In milliseconds. */
const lookAround = 8000
/**
 * Used twice: as the first pause between fetches of a song, and as the wait before claim takes a
 * lead that was not asked for on this device.
 */
const betweenFetches = 5000
const longestBetweenFetches = 60_000
const betweenSends = 15_000
/** Whoever comes back later has gone home: the leader may practise alone by now. */
const restartPatience = 600_000

/** The live sessions of a signed-in musician: one runs in a band at most, and a device is in one of them at most. */
export function openLiveSessions(
  needs: MusicianNeeds,
  userId: string,
  /** With no window left to play from, others must be able to take over. */
  hasWindow: ReadonlySignal<boolean>,
) {
  const { clock, client, log, refreshBand } = needs
  const deviceId = getOrCreateDeviceId(needs)
  const serverClock = createServerClock(clock, async () => {
    // throwOnError makes a failed call reject. Otherwise its null would become the number 0 and
    // pass for a time.
    const { data } = await (await client()).rpc('live_session_now').throwOnError()
    return Number(data)
  })
  const followed = followSessions(needs, userId)
  const { sessions } = followed
  const participation = createParticipation(needs, userId)
  const presence = createPresence(clock)
  // Peeks, so that an effect that calls it does not run again with each change of the rows.
  const find = (id: string | undefined) => sessions.peek().find((session) => session.id === id)

  // What this device means to follow. It may be led from here, or be gone from the rows, so
  // followedId decides whether it is followed.
  const joinedId = signal<string | undefined>(undefined)
  const follows = signal(true)
  // Sessions that were left here, or that this device was removed from. joinOwn passes over them
  // until follow takes them out again.
  const left = signal<readonly string[]>([])
  const silent = signal<readonly string[]>([])
  const isOnline = signal(false)

  const ledId = computed(
    () =>
      (hasWindow.value && sessions.value.find((row) => isLedFrom(row, userId, deviceId))?.id) || undefined,
  )
  const followedId = computed(() => {
    const joined = joinedId.value
    // Leading goes before following. joinedId stays set meanwhile, so when the lead is passed on,
    // this turns true and the device follows the same session.
    const isThere = hasWindow.value && !ledId.value && sessions.value.some(({ id }) => id === joined)
    return isThere ? joined : undefined
  })

  // Kept outside the followed leader, which is closed by the time this device leads: leadSession
  // has to begin above the last epoch noted here.
  const epochs = new Map<string, number>()
  const partNeeds = {
    ...needs,
    userId,
    deviceId,
    serverClock,
    followed,
    participation,
    presence,
    setOnline: (online: boolean) => {
      isOnline.value = online
    },
  }
  const led = signal<LedSession | undefined>(undefined)
  const leader = signal<FollowedLeader | undefined>(undefined)

  const leave = (id: string): void =>
    batch(() => {
      if (joinedId.peek() === id) joinedId.value = undefined
      if (!left.peek().includes(id)) left.value = [...left.peek(), id]
    })
  const follow = (id: string): void =>
    batch(() => {
      left.value = left.peek().filter((other) => other !== id)
      joinedId.value = id
      follows.value = true
    })

  const fetchSong = createSongFetch(needs)

  const releases = [
    followed.close,
    presence.close,
    effect(() => {
      const id = ledId.value
      if (!id) return
      // Only a new ledId may close and open the lead. Tracked reads in here would also restart it
      // in the middle of a session, with a new key and epoch.
      return untracked(() => {
        const { bandId } = find(id)!
        // Whoever passes the lead on goes on as one of the others.
        follow(id)
        log.logBasic('band_live', 'leads', { session_id: id })
        // Passed as a function, because leadSession reads it only after its signer is made.
        const lead = leadSession({ ...partNeeds, lastEpoch: () => epochs.get(id) ?? 0 }, { id, bandId })
        led.value = lead
        const stopSending = clock.every(betweenSends, () => void needs.sendChanges().catch(() => {}))
        return () => {
          stopSending()
          // Cleared before the close, so that show no longer reaches a session that is ending.
          led.value = undefined
          lead.close()
        }
      })
    }),
    effect(() => {
      const id = followedId.value
      if (!id) return
      return untracked(() => {
        const { bandId } = find(id)!
        log.logBasic('band_live', 'follows', { session_id: id })
        void refreshBand(bandId).catch(() => {})
        const heard = followLeader(
          {
            ...partNeeds,
            follows,
            session: () => find(id),
            noteEpoch: (epoch) => epochs.set(id, epoch),
            // Being removed counts as leaving, or joinOwn could bring the device straight back.
            removed: () => leave(id),
            wantsSong: (songId, hash) => fetchSong(bandId, songId, hash),
          },
          { id, bandId },
        )
        leader.value = heard
        return () => {
          leader.value = undefined
          heard.close()
        }
      })
    }),
    effect(() => {
      // Depends on both ids, so the clock is also sampled anew when the device changes from
      // leading to following.
      if (!ledId.value && !followedId.value) return
      void serverClock.takeSamples().catch(() => {})
    }),
  ]

  /** Sessions whose leader's other devices, or this device before its restart, took part. */
  const known = new Set<string>()
  const joinOwn = async (session: LiveSession): Promise<void> => {
    if (known.has(session.id) || joinedId.peek()) return
    // Noted before the first wait: the rows may change again meanwhile, and a second run must not
    // start for the same session.
    known.add(session.id)
    await serverClock.takeSample()
    const now = serverClock.now()
    // Another's session is joined again if this musician was there less than 10 minutes ago: 9
    // minutes pass, 11 do not. A missing time counts as 0, which lies too far back. The leader's
    // own other devices join unless she is silent.
    const isIn =
      session.leaderUserId === userId
        ? !isLeaderSilent(session, now)
        : now - ((await participation.readLastTime(session.id)) ?? 0) < restartPatience
    // Her other device may be back in a moment.
    if (!isIn && session.leaderUserId === userId) known.delete(session.id)
    // The musician may have joined or left something during the waits, so both are looked at
    // again.
    if (isIn && !joinedId.peek() && !left.peek().includes(session.id)) follow(session.id)
  }
  /** Who was given the lead asked for it on one of her devices. */
  const asked = new Set<string>()
  const claim = (session: LiveSession): void => {
    // A row with this user as leader but without a device is a lead that was given and that no
    // device has taken up yet.
    if (session.leaderUserId !== userId || session.leaderDeviceId !== null) return
    const take = () => {
      // Looked at again, since another device may have taken the lead during the pause. A session
      // that is gone also ends here, as undefined is not null.
      if (find(session.id)?.leaderDeviceId !== null || !hasWindow.peek()) return
      followed
        .write(session.id, { leader_device_id: deviceId }, null)
        .catch((error) => log.logBasic('band_live', 'lead not taken', errorLogFields(error)))
    }
    // The device that asked takes the lead at once; her others wait 5 seconds and step in only if
    // it is still free. delete also uses the note up, so it counts for one claim.
    if (asked.delete(session.id)) take()
    else releases.push(clock.after(betweenFetches, take))
  }
  releases.push(
    effect(() => {
      if (!hasWindow.value) return
      const rows = sessions.value
      // Only hasWindow and the rows may start this again, not the signals that claim and joinOwn
      // read or set.
      untracked(() => {
        for (const session of rows) {
          claim(session)
          // After a failure the session is forgotten, so the next change of the rows tries again.
          void joinOwn(session).catch(() => known.delete(session.id))
        }
      })
    }),
    clock.every(lookAround, () => {
      if (!hasWindow.peek() || sessions.peek().length === 0) return
      void lookForLeaders().catch(() => {})
    }),
  )
  const lookForLeaders = async (): Promise<void> => {
    await serverClock.takeSample()
    // A function, because it is asked twice: before the refresh, and again with the fresh rows.
    const findSilent = () => sessions.peek().filter((session) => isLeaderSilent(session, serverClock.now()))
    // What was missed here is no silence of theirs.
    if (findSilent().length > 0) await followed.refresh()
    const next = findSilent().map(({ id }) => id)
    // A new array would count as a change even with the same ids, so the ids are compared as text:
    // "a,b" against "a,b" changes nothing.
    if (next.join() !== silent.peek().join()) silent.value = next
  }

  const keep = createKeeper<readonly ShownSession[]>()
  const shown = computed(() => keep(sessions.value.map(shownSession)))
  const status = computed(
    (): LiveStatus => ({
      sessions: shown.value,
      sessionId: ledId.value ?? followedId.value ?? null,
      leads: ledId.value !== undefined,
      follows: follows.value && followedId.value !== undefined,
      left: left.value,
      silent: silent.value,
      isOnline: isOnline.value,
    }),
  )
  const sessionOf = (bandId: string) => sessions.peek().find((session) => session.bandId === bandId)
  const requireSession = (id: string): LiveSession => {
    const session = find(id)
    if (!session) throw new Error('The live session has ended')
    return session
  }

  return {
    status,
    serverDistance: serverClock.distance,
    leaderScreen: computed((): LeaderScreen | null => leader.value?.screen.value ?? null),
    show: (...shown: Parameters<LedSession['show']>) => led.peek()?.show(...shown) ?? 'shared',
    followPeople: (sessionId: string, show: Parameters<typeof followPeople>[2]) =>
      followPeople(partNeeds, sessionId, show),
    setFollowing: (on: boolean): void => {
      follows.value = on
    },

    /** Returns false when somebody else has begun one already. */
    start: async (bandId: string): Promise<boolean> => {
      // The rows here may be behind, so they are read again before the check for a running
      // session.
      await followed.refresh()
      if (sessionOf(bandId)) return false
      const { data, error } = await (await client())
        .from('band_live_sessions')
        .insert({ band_id: bandId, leader_user_id: userId, leader_device_id: deviceId, state: 'idle' })
        .select(liveSessionColumns)
        .single()
      // 23505 is PostgreSQL's unique violation: another device was faster between the refresh and
      // the insert. That is an answer, not an error.
      if (error?.code === '23505') {
        await followed.refresh()
        return false
      }
      if (error) throw error
      followed.take(readLiveSession(data))
      return true
    },

    /** Returns false when it is led by somebody else by now. */
    end: async (sessionId: string): Promise<boolean> => {
      try {
        await followed.write(sessionId, { state: 'ended', ended_at: new Date(clock.now()).toISOString() })
      } catch (error) {
        // 42501 means that the server refused the write for lack of rights. Any other failure goes
        // on to the caller.
        if ((error as { code?: unknown }).code !== '42501') throw error
        await followed.refresh()
        return false
      }
      const server = await client()
      // Follows only once the end is written, so a refused end leaves the participants as they
      // are.
      await server.from('band_live_session_participants').delete().eq('session_id', sessionId).throwOnError()
      return true
    },

    join: async (sessionId: string): Promise<void> => {
      const session = requireSession(sessionId)
      // Read before follow changes it. The earlier session is given up last, and a failure there
      // does not undo the join.
      const before = followedId.peek()
      // The leading device enters its user itself, so her other devices have nothing to add.
      if (session.leaderUserId !== userId) await participation.enter(session)
      follow(sessionId)
      if (before && before !== sessionId) await participation.remove(before).catch(() => {})
    },

    leave: async (sessionId: string): Promise<void> => {
      const session = find(sessionId)
      // Comes before the server is asked, so the device stops following even when the removal
      // fails.
      leave(sessionId)
      // The leader's entry stays when one of her other devices leaves, as she is still in the
      // session. For a session that is gone from the rows, only the local mark is set.
      if (session && session.leaderUserId !== userId) await participation.remove(sessionId)
    },

    takeOver: async (sessionId: string): Promise<void> => {
      const { bandId } = requireSession(sessionId)
      await participation.enter({ id: sessionId, bandId })
      // The part is not set here: ledId turns to this session once the rows name this user and
      // this device.
      await followed.write(sessionId, { leader_user_id: userId, leader_device_id: deviceId })
    },

    requestLead: async (sessionId: string): Promise<void> => {
      const { bandId } = requireSession(sessionId)
      // Noted before the request goes out, so that even a quick approval finds it in claim.
      asked.add(sessionId)
      await (await client())
        .from('band_live_session_lead_requests')
        .insert({ session_id: sessionId, band_id: bandId, requester_user_id: userId })
        .throwOnError()
    },

    resolveRequest: async (requestId: string, how: 'approve' | 'reject' | 'cancel'): Promise<void> => {
      // The request's id does not tell its session, so all notes go. A lead given later is then
      // claimed here only after the pause.
      if (how === 'cancel') asked.clear()
      // The answer picks the server's function: "approve" calls approve_band_live_lead_request.
      await (await client()).rpc(`${how}_band_live_lead_request`, { p_request_id: requestId }).throwOnError()
    },

    removeParticipant: (sessionId: string, participantId: string) =>
      participation.remove(sessionId, participantId),

    close: (): void => {
      // splice empties the list before anything is released, so a second close finds nothing to
      // do.
      for (const release of releases.splice(0)) release()
    },
  }
}

export type LiveSessions = ReturnType<typeof openLiveSessions>

/** Asks for a song that the leader shows and this device lacks or has otherwise, ever more rarely while nobody sends it. */
function createSongFetch(needs: MusicianNeeds) {
  // These three stand for one missing song at a time; another song, or another hash of the same
  // one, begins anew.
  let missing = ''
  let pause = 0
  let nextAt = 0
  const isThere = (bandId: string, songId: string, hash: unknown): boolean => {
    if (!findShownSongAnyState(needs, songId)) return false
    const known = readSongHash(needs.db, bandId, songId)
    // Without a hash from the leader, having the song is enough. With one, the song here must have
    // the same hash, or it is fetched again.
    return typeof hash !== 'string' || known === hash
  }
  return (bandId: string, songId: string, hash: unknown): void => {
    if (isThere(bandId, songId, hash)) return
    const wanted = `${songId} ${hash}`
    // With nextAt at 0, a newly missing song is asked for without a wait.
    if (wanted !== missing) [missing, pause, nextAt] = [wanted, betweenFetches, 0]
    if (needs.clock.steady() < nextAt) return
    // The pause doubles from 5 seconds up to a minute: with constant asking, fetches go out at 0,
    // 5, 15, 35, 75 and 135 seconds.
    nextAt = needs.clock.steady() + pause
    pause = Math.min(2 * pause, longestBetweenFetches)
    needs.refreshBand(bandId).catch(() => {})
  }
}
