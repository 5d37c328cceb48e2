import type { TabType } from '../../state/model/tabType.ts'
import type { SessionPhase } from './liveSession.ts'

/** What a leader's screen shows and plays, as far as the others follow it. */
export interface LeaderScreen {
  readonly tab: TabType
  readonly isOnStage: boolean
  readonly songId: string | null
  readonly transposeSteps: number
  /** How long the song plays. */
  readonly playSeconds: number
  readonly play: LeaderPlay
  readonly metronome: LeaderMetronome | null
  /** The songs of one setlist alone are listed. */
  readonly filterId: string | null
}

/** How far the leader's song is. */
export interface LeaderPlay {
  readonly phase: SessionPhase
  /** From 0 to 1. */
  readonly position: number
  readonly leadInMilliseconds: number
  /** Time moves the song on, and not the leader's hand. */
  readonly runs: boolean
  /** When this was so, by the server's time. */
  readonly at: number
}

/** Every click follows from it: who joins later, or hears of it late, is on the beat all the same. */
export interface LeaderMetronome {
  /** When the first beat of a bar sounds, by the server's time. */
  readonly startsAt: number
  readonly tempo: number
  readonly beats: number
  readonly noteValue: number
  readonly accentsFirst: boolean
}

export const restingPlay: LeaderPlay = {
  phase: 'idle',
  position: 0,
  leadInMilliseconds: 0,
  runs: false,
  at: 0,
}

export const emptyScreen: LeaderScreen = {
  tab: 'songs',
  isOnStage: false,
  songId: null,
  transposeSteps: 0,
  playSeconds: 0,
  play: restingPlay,
  metronome: null,
  filterId: null,
}

/** How far the song is by now. */
export function playNow({ play, playSeconds }: LeaderScreen, serverTime: number): LeaderPlay {
  const passed = Math.max(0, serverTime - play.at)
  if (play.phase !== 'running' || !play.runs) return play
  const leadInMilliseconds = Math.max(0, play.leadInMilliseconds - passed)
  const played = passed - (play.leadInMilliseconds - leadInMilliseconds)
  const position =
    playSeconds > 0 ? Math.min(1, play.position + played / (1000 * playSeconds)) : play.position
  return { ...play, leadInMilliseconds, position, at: Math.max(play.at, serverTime) }
}
