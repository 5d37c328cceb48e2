import { clampTempo } from './tempo.ts'

/** The times of the last taps in milliseconds. After two seconds without one, a new count begins. */
export function recordTempoTap(taps: readonly number[], now: number): readonly number[] {
  const last = taps.at(-1)
  return last === undefined || now - last >= 2001 ? [now] : [...taps, now].slice(-8)
}

/** Beats per minute. A missed or doubled tap does not count, if the others agree. */
export function tempoFromTaps(taps: readonly number[]): number | null {
  const gaps = taps
    .slice(1)
    .map((tap, index) => Math.trunc(tap - taps[index]!))
    .filter((gap) => gap > 0)
    .sort((a, b) => a - b)
  const median = gaps[gaps.length >> 1]
  if (median === undefined) return null
  const tolerance = Math.round(median * 0.35)
  const steady = gaps.filter((gap) => Math.abs(gap - median) <= tolerance)
  return clampTempo((60_000 * steady.length) / steady.reduce((sum, gap) => sum + gap, 0))
}
