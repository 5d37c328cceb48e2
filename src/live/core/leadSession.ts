/*
 * Keeps one device in the lead of a session: it turns the screens given to show into signed
 * channel messages, and writes the phase and the place to the session's row. Messages go through
 * one promise chain that waits for the signer and the epoch, so they leave in order with a rising
 * seq. Joining the channel, a presence that calls for an answer and the heartbeat all send again
 * from the shared state. After close, isLeading stops what is still queued.
 */
import { errorLogFields } from '../../log/model/errorKind.ts'
import { type LeaderMessage, leaderMessages, pictureMessage } from '../model/leaderMessages.ts'
import { type LeaderScreen, playNow } from '../model/leaderScreen.ts'
import type { SessionPhase } from '../model/liveSession.ts'
import { createSigner } from './leaderSignature.ts'
import type { LivePartNeeds, SessionName } from './liveNeeds.ts'
import { openLiveChannel } from './openLiveChannel.ts'
import { heartbeat } from './participation.ts'
import { readSongHash } from './songHash.ts'

/** Where in a setlist the leader is. */
export interface LeaderPlace {
  readonly setlistId: string | null
  readonly entryId: string | null
}

interface Needs extends LivePartNeeds {
  /** The highest one that was heard in this session. */
  readonly lastEpoch: () => number
}

/** In milliseconds: several who come back at once hear one answer. */
const answerPause = 30

/** Shows the others what the windows of this device show. */
export function leadSession(needs: Needs, { id, bandId }: SessionName) {
  const { clock, db, log, userId, deviceId, serverClock, followed, participation, presence } = needs
  let isLeading = true
  let shared: LeaderScreen | undefined
  let metronomeCount = 0
  let place: LeaderPlace = { setlistId: null, entryId: null }

  const begin = async () => {
    const signer = await createSigner()
    if (!serverClock.isKnown()) await serverClock.takeSample().catch(() => {})
    // The epoch must be above the highest one heard, even when the clock is behind: at 1000.4 with
    // 1005 heard it becomes 1006, and with 0 heard it is 1000.
    const epoch = Math.max(Math.round(serverClock.now()), needs.lastEpoch() + 1)
    return { signer, epoch }
  }
  const begun = begin()
  let count = 0
  let sending: Promise<unknown> = Promise.resolve()
  const send = (messages: readonly LeaderMessage[]): void => {
    sending = sending.then(async () => {
      const { signer, epoch } = await begun
      for (const [event, payload] of messages) {
        // Checked for each message, because signing waits: a close in between drops the rest of
        // the queue.
        if (!isLeading) return
        // For other events, song is false, and spreading false adds no field.
        const song = event === 'ui_state' && { song_hash: readSongHash(db, bandId, shared?.songId ?? null) }
        channel.send(event, await signer.sign(event, { ...payload, ...song, seq: ++count, epoch }))
      }
    })
  }

  const hasSong = (songId: string): boolean =>
    db.get(
      'SELECT 1 FROM band_songs WHERE band_id = ? AND song_id = ? AND deleted_at IS NULL',
      bandId,
      songId,
    ) !== undefined
  const isOfBand = (setlistId: string): boolean =>
    db.get(
      'SELECT 1 FROM setlists WHERE id = ? AND band_id = ? AND deleted_at IS NULL',
      setlistId,
      bandId,
    ) !== undefined

  const phaseNow = (): SessionPhase => shared?.play.phase ?? 'idle'
  /** The row says who leads and where the band is, also to those who come later. */
  const writeRow = async (): Promise<void> => {
    const { signer } = await begun
    const row = {
      leader_device_id: deviceId,
      leader_key: signer.publicKey,
      state: phaseNow(),
      current_setlist_id: place.setlistId,
      current_setlist_song_id: place.entryId,
    }
    try {
      if (isLeading && !(await followed.write(id, row, deviceId))) await followed.refresh()
    } catch (error) {
      log.logBasic('band_live', 'heartbeat failed', { session_id: id, ...errorLogFields(error) })
      // Somebody else may lead now. Without an answer, the next heartbeat tries again.
      if ((error as { code?: unknown }).code === '42501') await followed.refresh().catch(() => {})
    }
  }
  let writing: Promise<void> | undefined
  let isOutdated = false
  const writeRowSoon = (): void => {
    // One write runs at a time. Calls during it only set this flag, and one more write follows
    // with the state of that moment: three calls during a write lead to one further write, not
    // three.
    isOutdated = writing !== undefined
    writing ??= writeRow().finally(() => {
      writing = undefined
      if (isOutdated && isLeading) writeRowSoon()
    })
  }

  const tellPresence = () =>
    channel.send('presence', {
      user_id: userId,
      following: true,
      is_leader: true,
      sent_at: new Date(clock.now()).toISOString(),
    })
  const showAll = (): void => {
    if (!shared) return
    const play = playNow(shared, serverClock.now())
    // No earlier screen is passed here, unlike in share: who has just come has nothing to build
    // on.
    send(leaderMessages({ ...shared, play }, undefined, metronomeCount))
  }
  let stopAnswer = () => {}
  const answer = () => {
    // Each call starts the pause anew: calls at 0, 20 and 40 ms give one answer at 70 ms.
    stopAnswer()
    stopAnswer = clock.after(answerPause, showAll)
  }

  const channel = openLiveChannel(needs, id, {
    joined: () => {
      needs.setOnline(true)
      tellPresence()
      answer()
    },
    lost: () => needs.setOnline(false),
    heard: (event, payload) => {
      if (event === 'presence' && presence.hear(payload)) answer()
    },
  })

  let latest: { readonly screen: LeaderScreen; readonly next: LeaderPlace } | undefined
  // Works from latest, so that the heartbeat can run it again without a new call of show.
  const share = (): 'shared' | 'private' => {
    if (!latest) return 'shared'
    const { screen, next } = latest
    const { metronome } = screen
    // Taken before shared and place change below, or the comparison at the end would find no
    // difference.
    const before = { ...place, phase: phaseNow() }
    const isPrivate = screen.tab === 'songs' && screen.songId !== null && !hasSong(screen.songId)
    // During a private song the others keep the screen shared last, with only the metronome taken
    // over. If nothing was shared yet, nothing is sent.
    const seen = isPrivate ? shared && { ...shared, metronome } : screen
    if (seen) {
      // Compared by content, as an equal metronome may come in a new object. The count rises
      // before the messages that carry it are made.
      if (JSON.stringify(metronome) !== JSON.stringify(shared?.metronome ?? null)) metronomeCount++
      send(leaderMessages(seen, shared, metronomeCount))
      shared = seen
    }
    if (!isPrivate) {
      const isShared = next.setlistId !== null && isOfBand(next.setlistId)
      // A setlist that is not the band's counts as no place, and its entry goes with it.
      place = isShared ? next : { setlistId: null, entryId: null }
    }
    const { setlistId, entryId } = place
    const isMoved = setlistId !== before.setlistId || entryId !== before.entryId
    if (isMoved || phaseNow() !== before.phase) writeRowSoon()
    return isPrivate ? 'private' : 'shared'
  }

  const enter = () => participation.enter({ id, bandId }).catch(() => {})
  writeRowSoon()
  void enter()
  const stopHeartbeat = clock.every(heartbeat, () => {
    writeRowSoon()
    void enter()
    tellPresence()
    // The band may have got the song, or lost it.
    share()
    if (shared) send([pictureMessage(shared, metronomeCount)])
  })

  return {
    /** Returns "private" for a song that the band does not have: that one the others do not see. */
    show: (screen: LeaderScreen, next: LeaderPlace): 'shared' | 'private' => {
      latest = { screen, next }
      return share()
    },

    close: (): void => {
      // Comes first: queued messages and a repeated row write look at it before they go on.
      isLeading = false
      stopAnswer()
      stopHeartbeat()
      channel.close()
      needs.setOnline(false)
    },
  }
}

export type LedSession = ReturnType<typeof leadSession>
