/*
 * Turns changes of the leader's screen into messages, and messages back into a screen on the
 * follower's side. `leaderMessages` compares two screens and sends only what differs;
 * `withLeaderMessage` checks one payload and returns the next screen, without changing the one it
 * was given. Both sides hang together through the payload's field names and through the order of
 * messages: a new song resets key and play on the follower, so what belongs to the song has to
 * come after it.
 */
import { type TabType, tabTypes } from '../../state/model/tabType.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { clampTempo } from '../../ui/model/tempo.ts'
import { type LeaderMetronome, type LeaderPlay, type LeaderScreen, restingPlay } from './leaderScreen.ts'
import { readPhase } from './liveSession.ts'

/**
 * What arrives is `unknown` field by field, so each value has to pass `number`, `text` or a check
 * of its own before it enters a screen.
 */
export type Payload = Readonly<Record<string, unknown>>

/** What moves the screens of others. */
export const leaderEvents = [
  'ui_state',
  'transpose',
  'phase',
  'scroll',
  'setlist_start',
  'metronome_transport',
] as const

export type LeaderEvent = (typeof leaderEvents)[number]

export type LeaderMessage = readonly [event: LeaderEvent, payload: Payload]

/**
 * What tells the others how the leader's screen has changed, or all of it to who has seen nothing yet. The song comes
 * before what belongs to it.
 */
export function leaderMessages(
  screen: LeaderScreen,
  before: LeaderScreen | undefined,
  metronomeCount: number,
): readonly LeaderMessage[] {
  const { play, metronome, transposeSteps } = screen
  // Without `before` this is true even when no song is open, since `null` differs from
  // `undefined`: a newcomer gets key and play in any case.
  const isNewSong = screen.songId !== before?.songId
  const messages: LeaderMessage[] = []
  if (!before || !isSamePicture(screen, before)) messages.push(pictureMessage(screen, metronomeCount))
  // A newcomer gets no `setlist_start`, as the picture already tells her the filter.
  const isStart = screen.filterId !== null && before && screen.filterId !== before.filterId
  if (isStart && screen.tab === 'songs')
    messages.push(['setlist_start', { setlist_id: screen.filterId, song_id: screen.songId }])
  if (isNewSong || transposeSteps !== before?.transposeSteps)
    messages.push(['transpose', { steps: transposeSteps }])
  // `play` is compared by identity, so a new object with equal values is sent again. A new song
  // sends it even when it is the same object, because the follower has gone back to `restingPlay`.
  if (isNewSong || play !== before?.play) messages.push(['phase', playPayload(play)])
  // Without `before` a silent metronome counts as known, so no needless stop is sent.
  if (metronome !== (before?.metronome ?? null))
    messages.push(['metronome_transport', metronomePayload(metronome, metronomeCount)])
  return messages
}

/**
 * Key, play and metronome are left out because changes to them have messages of their own.
 */
const isSamePicture = (a: LeaderScreen, b: LeaderScreen): boolean =>
  a.tab === b.tab &&
  a.isOnStage === b.isOnStage &&
  a.songId === b.songId &&
  a.playSeconds === b.playSeconds &&
  a.filterId === b.filterId

/** All but how far the song is. It is repeated, for whoever has missed something. */
export function pictureMessage(screen: LeaderScreen, metronomeCount: number): LeaderMessage {
  const { tab, isOnStage, songId, playSeconds, filterId, metronome, transposeSteps } = screen
  const payload = {
    tab,
    theater: isOnStage,
    song_id: tab === 'songs' ? songId : null,
    // So that nobody sees the new song in the key of the one before.
    transpose_steps: transposeSteps,
    play_time_seconds: Math.trunc(playSeconds),
    setlist_filter_active: filterId !== null,
    ...(filterId !== null && { setlist_filter_id: filterId }),
    metronome_enabled: metronome !== null,
    ...(metronome && {
      metronome_bpm: metronome.tempo,
      metronome_ts_num: metronome.beats,
      metronome_ts_den: metronome.noteValue,
      metronome_accent: metronome.accentsFirst,
      metronome_start_at_server_ms: metronome.startsAt,
    }),
    ...(metronomeCount > 0 && { metronome_session_seq: metronomeCount }),
  }
  return ['ui_state', payload]
}

/**
 * The position goes out as it was at `at`, not brought up to date: `playNow` adds the time passed
 * since. `at` must be a valid time, or `toISOString` throws.
 */
const playPayload = ({ phase, position, leadInMilliseconds, runs, at }: LeaderPlay): Payload => ({
  phase,
  elapsed: position,
  runs,
  sent_at: new Date(at).toISOString(),
  sent_at_server_ms: Math.round(at),
  ...(leadInMilliseconds > 0 && { lead_in_remaining_ms: Math.round(leadInMilliseconds) }),
})

/**
 * For a stop the other fields only hold defaults; `withLeaderMessage` looks at nothing but the
 * action then.
 */
const metronomePayload = (metronome: LeaderMetronome | null, count: number): Payload => ({
  action: metronome ? 'start' : 'stop',
  session_seq: count,
  start_at_server_ms: metronome?.startsAt ?? 0,
  bpm: metronome?.tempo ?? 120,
  ts_num: metronome?.beats ?? 4,
  ts_den: metronome?.noteValue ?? 4,
  accent: metronome?.accentsFirst ?? true,
  // Each follower hears it as loud as she likes.
  volume: 0.8,
  bar_phase: 0,
  beat_phase: 0,
})

/** The leader's screen after a message; `undefined` when there is no sense in it. */
export function withLeaderMessage(
  screen: LeaderScreen,
  event: LeaderEvent,
  payload: Payload,
  serverTime: number,
): LeaderScreen | undefined {
  // `undefined` means that the payload was refused, while the same screen back means that it was
  // understood and changes nothing.
  switch (event) {
    case 'ui_state':
      return typeof payload.tab === 'string' ? withPicture(screen, payload) : undefined
    case 'transpose': {
      const steps = number(payload.steps)
      return steps === undefined ? undefined : { ...screen, transposeSteps: steps }
    }
    case 'phase': {
      const position = number(payload.elapsed)
      if (typeof payload.phase !== 'string' || position === undefined) return undefined
      const play: LeaderPlay = {
        phase: readPhase(payload.phase),
        position: clamp(position, 0, 1),
        leadInMilliseconds: Math.max(0, number(payload.lead_in_remaining_ms) ?? 0),
        runs: payload.runs !== false,
        // What claims to come from the future came now.
        at: Math.min(number(payload.sent_at_server_ms) ?? serverTime, serverTime),
      }
      return { ...screen, play }
    }
    case 'scroll': {
      const position = number(payload.elapsed)
      if (position === undefined) return undefined
      // The new position counts from now. With the old `at`, `playNow` would add the time before
      // the scroll a second time.
      return { ...screen, play: { ...screen.play, position: clamp(position, 0, 1), at: serverTime } }
    }
    case 'setlist_start': {
      if (typeof payload.setlist_id !== 'string') return undefined
      // Without a usable song id the open song stays, and with it its key and position.
      const songId = text(payload.song_id) ?? screen.songId
      return { ...withSong(screen, songId), tab: 'songs', filterId: payload.setlist_id }
    }
    case 'metronome_transport': {
      if (payload.action === 'stop') return { ...screen, metronome: null }
      // What corrects a beat here and there says nothing that its start has not said.
      if (payload.action === 'resync') return screen
      const metronome = readMetronome(payload.start_at_server_ms, payload.bpm, payload.ts_num, {
        noteValue: payload.ts_den,
        accent: payload.accent,
      })
      return payload.action === 'start' && metronome ? { ...screen, metronome } : undefined
    }
  }
}

function withPicture(screen: LeaderScreen, payload: Payload): LeaderScreen {
  const songId = text(payload.song_id)
  const tab = tabTypes.find((tab) => tab === payload.tab) ?? screen.tab
  // Who looks for the next song has not closed the last one.
  const next = songId === null ? screen : withSong(screen, songId)
  // This is `null` when start or tempo is missing or unusable; below, the metronome known so far
  // then goes on unless the picture switches it off.
  const started = readMetronome(
    payload.metronome_start_at_server_ms,
    payload.metronome_bpm,
    payload.metronome_ts_num,
    { noteValue: payload.metronome_ts_den, accent: payload.metronome_accent },
  )
  // The fields after `next` override it. A missing key falls back to the one in `next`, which is 0
  // if the song has just changed.
  return {
    ...next,
    tab: tab as TabType,
    isOnStage: payload.theater === true,
    transposeSteps: number(payload.transpose_steps) ?? next.transposeSteps,
    playSeconds: Math.max(0, number(payload.play_time_seconds) ?? next.playSeconds),
    filterId: payload.setlist_filter_active === true ? text(payload.setlist_filter_id) : null,
    metronome: payload.metronome_enabled === false ? null : (started ?? next.metronome),
  }
}

/**
 * The same song returns the same screen, so a repeated picture does not throw the song back to its
 * start.
 */
const withSong = (screen: LeaderScreen, songId: string | null): LeaderScreen =>
  songId === screen.songId ? screen : { ...screen, songId, transposeSteps: 0, play: restingPlay }

function readMetronome(
  start: unknown,
  tempo: unknown,
  beats: unknown,
  { noteValue, accent }: { readonly noteValue: unknown; readonly accent: unknown },
): LeaderMetronome | null {
  // Start and tempo are required, as no beat can be reckoned without them. The rest is mended: 6.7
  // beats become 6, 40 become 32, and missing ones 4.
  const [startsAt, perMinute] = [number(start), number(tempo)]
  if (startsAt === undefined || perMinute === undefined || perMinute <= 0) return null
  return {
    startsAt,
    tempo: clampTempo(perMinute),
    beats: clamp(Math.trunc(number(beats) ?? 4), 1, 32),
    noteValue: clamp(Math.trunc(number(noteValue) ?? 4), 1, 32),
    accentsFirst: accent !== false,
  }
}

const text = (value: unknown) => (typeof value === 'string' && value !== '' ? value : null)

/**
 * Numbers written as text are refused, not converted: '2' gives `undefined`.
 */
const number = (value: unknown) => (typeof value === 'number' && Number.isFinite(value) ? value : undefined)
