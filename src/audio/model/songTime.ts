import type { MediaLink } from '../../song/model/mediaLink.ts'
import { playDuration } from '../../song/model/playbackSettings.ts'
import type { PlayTimerState } from '../../viewer/model/transport.ts'

/** How long the song has sounded when its recording is at a place; both in milliseconds. */
export const elapsedAt = ({ startMarker, speed }: MediaLink, place: number): number =>
  Math.max(0, place - (startMarker ?? 0)) / speed

/** Where the recording is when the song is there. */
export const placeAt = (
  { startMarker, speed }: MediaLink,
  { position, settings }: Pick<PlayTimerState, 'position' | 'settings'>,
): number => (startMarker ?? 0) + position * playDuration(settings) * speed

const unsetPlaytime = 180_000

/** The playtime in milliseconds that a recording gives to a song whose own was never set; null when it gives none. */
export function playtimeFromRecording(
  link: MediaLink,
  playbackDuration: number | null,
  loadedDuration: number | null,
): number | null {
  if ((playbackDuration ?? unsetPlaytime) !== unsetPlaytime) return null
  const end = link.endMarker ?? link.sourceDuration ?? loadedDuration ?? 0
  const seconds = Math.round(elapsedAt(link, end) / 1000)
  return seconds > 0 && seconds * 1000 !== unsetPlaytime ? seconds * 1000 : null
}
