/** One measured figure, beside what it was compared to in the same run. */
export interface Figure {
  readonly name: string
  readonly value: number
  readonly unit: string
  readonly comparedTo: string
  /** The most that the value may be. */
  readonly limit?: number
}

/** In milliseconds, at 60 Hz. */
export const frame = 1000 / 60

export function median(values: readonly number[]): number {
  return [...values].sort((a, b) => a - b)[values.length >> 1]!
}

/** In milliseconds. */
export function timeOf(work: () => void): number {
  const start = performance.now()
  work()
  return performance.now() - start
}
