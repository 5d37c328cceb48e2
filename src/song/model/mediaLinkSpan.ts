import { clamp } from '../../ui/model/clamp.ts'
import { copyMediaLinkWith, type MediaLink } from './mediaLink.ts'

/** How many milliseconds of the file are played at speed 1, or null while its end is unknown. */
export function mediaLinkPlayedSpan({ startMarker, endMarker, sourceDuration }: MediaLink): number | null {
  const end = endMarker ?? sourceDuration
  const span = end === null ? 0 : end - (startMarker ?? 0)
  return span > 0 ? span : null
}

/** How long the audio sounds at its speed, in whole seconds. */
export function effectiveMediaSeconds(link: MediaLink): number | null {
  const span = mediaLinkPlayedSpan(link) ?? 0
  const seconds = Math.round(Math.trunc(span) / link.speed / 1000)
  return seconds > 0 ? seconds : null
}

/** Brings both markers into the file and drops an end that is not after the start. */
export function normalizeMediaLinkMarkers(link: MediaLink): MediaLink {
  const insideFile = (marker: number | null) =>
    marker === null ? null : clamp(marker, 0, link.sourceDuration ?? Infinity)

  const startMarker = insideFile(link.startMarker)
  const end = insideFile(link.endMarker)
  const endMarker = startMarker !== null && end !== null && startMarker >= end ? null : end
  if (startMarker === link.startMarker && endMarker === link.endMarker) return link
  return copyMediaLinkWith(link, { startMarker, endMarker })
}
