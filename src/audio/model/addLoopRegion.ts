import { copyMediaLinkWith, createAudioRegion, type MediaLink } from '../../song/model/mediaLink.ts'

const usualLength = 5000

/** Goes on where the last region ends, as long as the recording has room there. */
export function addLoopRegion(link: MediaLink, id: string): MediaLink {
  const last = link.sourceDuration ?? Infinity
  const wanted = link.regions.at(-1)?.end ?? link.startMarker ?? 0
  const start = wanted < last ? wanted : Math.max(0, last - usualLength)
  const end = Math.min(start + usualLength, last)
  if (start >= end) return link
  return copyMediaLinkWith(link, { regions: [...link.regions, createAudioRegion(id, start, end)] })
}
