import type { MediaLink } from '../../song/model/mediaLink.ts'
import { clamp } from '../../ui/model/clamp.ts'

/** The tempo that is heard, in whole beats per minute; null while nobody knows it. */
export function effectiveDetectedBpm({ detectedBpm, speed }: MediaLink): number | null {
  const tempo = Math.round((detectedBpm ?? 0) * speed)
  return tempo > 0 ? tempo : null
}

/** How long a beat before the recording lasts, in milliseconds. `songTempo` is for one whose own tempo is unknown. */
export function countInBeatMilliseconds(link: MediaLink, songTempo: number): number {
  const tempo = clamp(effectiveDetectedBpm(link) ?? Math.round(songTempo * link.speed), 30, 400)
  return clamp(Math.round(60_000 / tempo), 120, 2000)
}
