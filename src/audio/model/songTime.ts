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

/** How long the played part lasts, in whole seconds; null as long as nobody knows where the recording ends. */
export function effectiveMediaSeconds(link: MediaLink, loadedDuration: number | null = null): number | null {
  const end = link.endMarker ?? link.sourceDuration ?? loadedDuration ?? 0
  return Math.round(elapsedAt(link, end) / 1000) || null
}

const unsetPlaytime = 180_000

/** The playtime in milliseconds that a recording gives to a song whose own was never set; null when it gives none. */
export function playtimeFromRecording(
  link: MediaLink,
  playbackDuration: number | null,
  loadedDuration: number | null,
): number | null {
  if ((playbackDuration ?? unsetPlaytime) !== unsetPlaytime) return null
  const playtime = 1000 * (effectiveMediaSeconds(link, loadedDuration) ?? 0)
  return playtime === unsetPlaytime ? null : playtime || null
}
