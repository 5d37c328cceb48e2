import {
  defaultPlaybackSettings,
  type PlaybackSettings,
  playDuration,
} from '../../song/model/playbackSettings.ts'
import { clamp } from '../../ui/model/clamp.ts'

type PlaybackPhase = 'stopped' | 'leadIn' | 'playing' | 'paused'

/** How far the open song has been played: an optional lead-in, then its play time from start to end. */
export interface PlayTimerState {
  readonly settings: PlaybackSettings
  readonly phase: PlaybackPhase
  /** 0 at the song's start, 1 at its end. */
  readonly position: number
  /** 0 while a lead-in is counted in clicks. */
  readonly leadInMillisecondsLeft: number
  /** Clicks before the song; with none, a lead-in counts seconds. */
  readonly countInBeats: number
  readonly countInBeatsPlayed: number
  readonly countInBeatMilliseconds: number
  /** A jump that the text has not followed yet. */
  readonly pendingSeek: number | undefined
  /** Grows with each jump, for what sounds: the text may have followed before it hears of it. */
  readonly jumpCount: number
  /** The musician holds the position slider. */
  readonly scrubbing: boolean
  /** This device follows a leader, but the musician has moved away from the leader's place. */
  readonly detachedFromLeader: boolean
  readonly reachedEnd: boolean
  readonly pausedInLeadIn: boolean
}

/** What keys, pedals, buttons, clocks and other devices tell the transport. */
export type TransportCommand =
  /** Another song, or the same one with other settings. */
  | { readonly type: 'open' | 'change'; readonly settings: PlaybackSettings }
  | { readonly type: 'playPause' | 'pause' | 'finishLeadIn' | 'countBeat' | 'seekDone' }
  | { readonly type: 'play'; readonly skipLeadIn?: boolean }
  /** At its end, a song may stay where it is. */
  | { readonly type: 'stop'; readonly atEnd?: boolean }
  | { readonly type: 'seek'; readonly position: number }
  | { readonly type: 'scrub'; readonly position: number; readonly held: boolean }
  /** The musician has moved the text, which nothing need follow. */
  | { readonly type: 'scroll'; readonly position: number }
  | { readonly type: 'setCountIn'; readonly beats: number; readonly beatMilliseconds: number }
  | { readonly type: 'passTime'; readonly milliseconds: number }
  /** A recording has played so much of the song, which ends when the recording does. */
  | { readonly type: 'followSound'; readonly milliseconds: number }
  /** The leader of a live session plays, pauses or stops. */
  | { readonly type: 'followPhase'; readonly phase: 'running' | 'paused' | 'idle' | 'ended' }
  | { readonly type: 'followLeader'; readonly leadInMilliseconds: number; readonly position: number }
  /** The musician goes back to the leader's place. */
  | { readonly type: 'rejoinLeader'; readonly position: number }

export const stoppedTransport: PlayTimerState = {
  settings: defaultPlaybackSettings,
  phase: 'stopped',
  position: 0,
  leadInMillisecondsLeft: 0,
  countInBeats: 0,
  countInBeatsPlayed: 0,
  countInBeatMilliseconds: 0,
  pendingSeek: undefined,
  jumpCount: 0,
  scrubbing: false,
  detachedFromLeader: false,
  reachedEnd: false,
  pausedInLeadIn: false,
}

export const isTransportRunning = (phase: PlaybackPhase): boolean => phase === 'playing' || phase === 'leadIn'

/** The only way in which the transport changes. A command that means nothing now returns the same state. */
export function reduceTransport(state: PlayTimerState, command: TransportCommand): PlayTimerState {
  const { phase } = state
  const isRunning = isTransportRunning(phase)

  switch (command.type) {
    case 'open':
      return { ...stoppedTransport, settings: command.settings, jumpCount: state.jumpCount }
    case 'change':
      return { ...state, settings: command.settings }
    case 'playPause':
      return isRunning ? pauseTransport(state) : playTransport(state)
    case 'play':
      return playTransport(state, command.skipLeadIn)
    case 'pause':
      return pauseTransport(state)
    case 'stop':
      return resetPlayTimerState(state, command.atEnd)
    case 'seek':
      return seekTransportFraction(state, command.position)
    case 'scrub':
      return {
        ...seekTransportFraction(state, command.position),
        // What sounds waits for the hand: it would stutter through all that lies between.
        jumpCount: state.jumpCount + (command.held ? 0 : 1),
        scrubbing: command.held,
        detachedFromLeader: command.held || state.detachedFromLeader,
      }
    case 'scroll':
      return {
        ...seekTransportFraction(state, command.position),
        pendingSeek: undefined,
        jumpCount: state.jumpCount,
      }
    case 'seekDone':
      return { ...state, pendingSeek: undefined }
    case 'setCountIn':
      return { ...state, countInBeats: command.beats, countInBeatMilliseconds: command.beatMilliseconds }
    case 'countBeat':
      return { ...state, countInBeatsPlayed: state.countInBeatsPlayed + 1 }
    case 'finishLeadIn':
      return phase === 'leadIn' ? startPlaying(state) : state
    case 'passTime':
      return passTime(state, command.milliseconds)
    case 'followSound':
      if (phase !== 'playing' || state.scrubbing || playDuration(state.settings) < 1) return state
      return { ...state, position: fraction(command.milliseconds / playDuration(state.settings)) }
    case 'followPhase':
      if (command.phase === 'running') return isRunning ? state : playTransport(state, true)
      if (command.phase === 'paused') return pauseTransport(state)
      return phase === 'stopped' ? state : resetPlayTimerState(state)
    case 'rejoinLeader':
      return { ...seekTransportFraction(state, command.position), detachedFromLeader: false }
    case 'followLeader':
      return applyLeaderPlayback(state, command.leadInMilliseconds, fraction(command.position))
  }
}

/** A pause while playing goes on at once; a stopped song and a pause in the lead-in bring the lead-in back. */
function playTransport(state: PlayTimerState, skipLeadIn = false): PlayTimerState {
  const { phase, settings, countInBeats, pausedInLeadIn } = state
  if (phase === 'playing') return state
  // Also a song that was scrolled to its end by hand: there would be nothing left to play.
  const from = phase === 'stopped' && state.position === 1 ? { ...state, position: 0, pendingSeek: 0 } : state

  const resumesLeadIn = phase === 'paused' && pausedInLeadIn
  if (!skipLeadIn && (phase === 'stopped' || resumesLeadIn)) {
    const leadIn = { ...from, phase: 'leadIn', reachedEnd: false, pausedInLeadIn: false } as const
    const left = resumesLeadIn ? state.leadInMillisecondsLeft : 1000 * settings.leadTimeSeconds
    if (countInBeats > 0) return { ...leadIn, countInBeatsPlayed: 0, leadInMillisecondsLeft: 0 }
    if (left > 0) return { ...leadIn, leadInMillisecondsLeft: left }
  }
  return startPlaying(from)
}

const startPlaying = (state: PlayTimerState): PlayTimerState => ({
  ...state,
  phase: 'playing',
  leadInMillisecondsLeft: 0,
  countInBeatsPlayed: 0,
  reachedEnd: false,
  pausedInLeadIn: false,
})

const pauseTransport = (state: PlayTimerState): PlayTimerState =>
  isTransportRunning(state.phase)
    ? { ...state, phase: 'paused', pausedInLeadIn: state.phase === 'leadIn' }
    : state

/** Stopping once more a song that stopped at its end takes the audio back to the start too. */
const resetPlayTimerState = (state: PlayTimerState, atEnd = false): PlayTimerState => ({
  ...state,
  phase: 'stopped',
  position: atEnd ? 1 : 0,
  pendingSeek: !atEnd && state.phase === 'stopped' && state.reachedEnd ? 0 : undefined,
  leadInMillisecondsLeft: 0,
  countInBeatsPlayed: 0,
  detachedFromLeader: false,
  reachedEnd: atEnd,
  pausedInLeadIn: false,
})

function seekTransportFraction(state: PlayTimerState, requested: number): PlayTimerState {
  const position = fraction(requested)
  return {
    ...state,
    position,
    pendingSeek: position,
    jumpCount: state.jumpCount + 1,
    reachedEnd: state.reachedEnd && position === 1,
  }
}

/** A counted lead-in waits for its clicks, and a slider under the hand for the hand. */
function passTime(state: PlayTimerState, milliseconds: number): PlayTimerState {
  const { phase, settings, position, scrubbing } = state
  if (phase === 'leadIn' && state.leadInMillisecondsLeft > 0) {
    const leadInMillisecondsLeft = state.leadInMillisecondsLeft - milliseconds
    return leadInMillisecondsLeft > 0 ? { ...state, leadInMillisecondsLeft } : startPlaying(state)
  }
  if (phase !== 'playing' || scrubbing || playDuration(settings) < 1) return state
  const next = position + milliseconds / playDuration(settings)
  return next < 1 ? { ...state, position: next } : resetPlayTimerState(state, !settings.autoScrollback)
}

function applyLeaderPlayback(state: PlayTimerState, leadIn: number, position: number): PlayTimerState {
  // Smaller differences come from the way between the devices.
  const moved = Math.abs(position - state.position) >= 0.001
  const there = moved ? { ...state, position, pendingSeek: position, jumpCount: state.jumpCount + 1 } : state
  if (leadIn <= 0) return state.phase === 'playing' ? state : startPlaying(there)
  return {
    ...there,
    phase: 'leadIn',
    leadInMillisecondsLeft: leadIn,
    ...(state.phase !== 'leadIn' && { pausedInLeadIn: false, reachedEnd: false }),
  }
}

const fraction = (value: number) => clamp(value, 0, 1)

/** What the musician, or what stands for his hands, may ask of the open song. */
export type LocalTransportCommand = 'playPause' | 'play' | 'pause' | 'stop'

export function isStartingCommand(command: LocalTransportCommand, phase: PlaybackPhase): boolean {
  if (command === 'play') return phase !== 'playing'
  return command === 'playPause' && !isTransportRunning(phase)
}
