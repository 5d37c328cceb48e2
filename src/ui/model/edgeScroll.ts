const zone = 56
const fastest = 1200

/**
 * How fast a list scrolls under something that is held near one of its ends, in pixels per second: faster the
 * nearer to the edge, negative towards the start. A short list keeps its middle half still.
 */
export function edgeScrollSpeed(at: number, start: number, end: number): number {
  const depth = Math.min(zone, (end - start) / 4)
  if (depth <= 0) return 0
  const before = start + depth - at
  const after = at - (end - depth)
  const push = Math.min(Math.max(before, after, 0) / depth, 1)
  return push * push * fastest * (before > after ? -1 : 1) || 0
}
