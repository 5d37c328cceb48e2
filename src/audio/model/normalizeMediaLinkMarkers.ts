/*
 * Clamps the markers of a link to its recording and drops an end that does not lie behind the
 * start. A link that needs no change is returned itself, so callers can compare by identity.
 */
import { copyMediaLinkWith, type MediaLink } from '../../song/model/mediaLink.ts'
import { clamp } from '../../ui/model/clamp.ts'

/** Markers that lie in the recording, one before the other. */
export function normalizeMediaLinkMarkers(link: MediaLink): MediaLink {
  // With an unknown duration only the lower bound of 0 holds.
  const place = (marker: number | null) =>
    marker === null ? null : clamp(marker, 0, link.sourceDuration ?? Number.POSITIVE_INFINITY)
  const startMarker = place(link.startMarker)
  const end = place(link.endMarker)
  // Compared after clamping, since that can make both markers equal. A missing start counts as 0,
  // so an end at 0 is dropped too.
  const endMarker = end !== null && end <= (startMarker ?? 0) ? null : end
  return startMarker === link.startMarker && endMarker === link.endMarker
    ? link
    : copyMediaLinkWith(link, { startMarker, endMarker })
}
