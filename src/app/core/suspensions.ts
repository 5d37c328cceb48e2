import type { Clock } from '../../platform/clock.ts'

interface StallRecord {
  readonly from: number
  readonly to: number
}

const heartbeat = 15_000
const shortestStall = 60_000
const mostRecords = 32

/**
 * Knows when this process did not run: the machine slept, or the system held it. Work with a deadline asks, so that
 * it is not given up for time that nobody had.
 */
export function watchSuspensions(clock: Clock) {
  let stallRecords: readonly StallRecord[] = []
  let lastBeat = clock.now()

  const beat = () => {
    const now = clock.now()
    const late = now - lastBeat - heartbeat
    if (late >= shortestStall)
      stallRecords = [...stallRecords, { from: now - late, to: now }].slice(-mostRecords)
    lastBeat = now
  }

  return {
    /** How many of the milliseconds since then the process stood still. */
    suspendedTimeSince: (start: number): number => {
      beat()
      return stallRecords.reduce((sum, { from, to }) => sum + Math.max(0, to - Math.max(from, start)), 0)
    },
    close: clock.every(heartbeat, beat),
  }
}
