export interface TouchPlace {
  readonly x: number
  readonly y: number
  /** In milliseconds. */
  readonly time: number
}

/** Pixels in a second: a finger that rests or wanders means nothing. */
const slowest = 250

/** What counts is how the finger left the glass, not how it came there. */
const lastMoment = 100

/** Where a finger swept the song to: 1 to the next one, to the left; -1 to the one before. */
export function swipeDirection(path: readonly TouchPlace[]): 1 | -1 | undefined {
  const end = path.at(-1)
  const start = end && path.find(({ time }) => end.time - time <= lastMoment)
  if (!start || end.time === start.time) return undefined
  const [across, along] = [end.x - start.x, end.y - start.y]
  const speed = (Math.abs(across) / (end.time - start.time)) * 1000
  if (speed < slowest || Math.abs(across) < 2 * Math.abs(along)) return undefined
  return across < 0 ? 1 : -1
}
