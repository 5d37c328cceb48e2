/** Lets `count` tries through in a row, and one more each time that a share of the period has passed. */
export function createLimit(count: number, seconds: number) {
  const buckets = new Map<string, { left: number; at: number }>()
  return (key: string): boolean => {
    const now = performance.now()
    const { left, at } = buckets.get(key) ?? { left: count, at: now }
    const filled = Math.min(count, left + ((now - at) / 1000 / seconds) * count)
    buckets.set(key, { left: Math.max(0, filled - 1), at: now })
    return filled >= 1
  }
}
