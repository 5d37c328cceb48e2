/*
 * Gives tests a clock that stands still until advance moves it; both readings come from the same
 * variable.
 */
import { type Clock, everyWith } from '../clock.ts'

export interface HandClock extends Clock {
  /** Moves time on and runs, in order, what falls due on the way. */
  advance(milliseconds: number): void
}

export function createHandClock(start = Date.UTC(2026, 0, 1)): HandClock {
  let now = start
  const waiting = new Set<{ at: number; callback: () => void }>()

  const after: Clock['after'] = (delay, callback) => {
    const entry = { at: now + Math.max(0, delay), callback }
    waiting.add(entry)
    return () => waiting.delete(entry)
  }

  return {
    now: () => now,
    steady: () => now - start,
    after,
    every: everyWith(after),
    advance: (milliseconds) => {
      const end = now + milliseconds
      for (;;) {
        // Looked up anew each round, since a callback may add or release timers. With every(10),
        // advance(25) runs callbacks at 10 and 20, then stops at 25.
        const due = [...waiting].filter((entry) => entry.at <= end).sort((a, b) => a.at - b.at)[0]
        if (!due) break
        waiting.delete(due)
        now = due.at
        due.callback()
      }
      now = end
    },
  }
}
