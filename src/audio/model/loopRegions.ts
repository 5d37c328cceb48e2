import {
  type AudioRegion,
  copyAudioRegionWith,
  copyMediaLinkWith,
  createAudioRegion,
  type MediaLink,
} from '../../song/model/mediaLink.ts'

/** In milliseconds. */
const usualLength = 5000
const shortestLength = 1000

/** Goes on where the last region ends, as long as the recording has room there. */
export function addLoopRegion(link: MediaLink, id: string): MediaLink {
  const last = link.sourceDuration ?? Number.POSITIVE_INFINITY
  const wanted = link.regions.at(-1)?.end ?? link.startMarker ?? 0
  const start = wanted < last ? wanted : Math.max(0, last - usualLength)
  const end = Math.min(start + usualLength, last)
  if (start >= end) return link
  return copyMediaLinkWith(link, { regions: [...link.regions, createAudioRegion(id, start, end)] })
}

/** A start behind the end takes the end along. */
export const moveRegionStart = (region: AudioRegion, start: number): AudioRegion =>
  copyAudioRegionWith(region, { start, end: start < region.end ? region.end : start + shortestLength })

/** An end before the start is none. */
export const moveRegionEnd = (region: AudioRegion, end: number): AudioRegion =>
  end > region.start ? copyAudioRegionWith(region, { end }) : region
