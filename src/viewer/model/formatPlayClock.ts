import { playDuration } from '../../song/model/playbackSettings.ts'
import type { PlayTimerState } from './transport.ts'

/** "03:05"; an hour has more than 59 minutes here. */
export function formatPlayClock(milliseconds: number): string {
  const seconds = Math.floor(Math.round(milliseconds) / 1000)
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/** What there is to count: the seconds before the song, its clicks, or how long it has been playing. */
export function transportReadout(state: PlayTimerState): string {
  const { phase, position, settings, leadInMillisecondsLeft, countInBeats, countInBeatsPlayed } = state
  if (phase !== 'leadIn') return formatPlayClock(position * playDuration(settings))
  if (leadInMillisecondsLeft > 0) return `−${Math.ceil(leadInMillisecondsLeft / 1000)}s`
  return String(countInBeatsPlayed || countInBeats)
}
