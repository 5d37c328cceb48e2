import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Clock } from '../../platform/clock.ts'
import type { Payload } from '../model/leaderMessages.ts'

interface Seen {
  readonly follows: boolean
  readonly at: number
}

/** In milliseconds. Everybody tells it every 5 s. */
const patience = 12_000

/** Who has told lately that she is there, judged by when it arrived: other devices may have wrong clocks. */
export function createPresence(clock: Pick<Clock, 'steady' | 'every'>) {
  const seen = signal<ReadonlyMap<string, Seen>>(new Map())
  const prune = (): void => {
    const fresh = [...seen.peek()].filter(([, { at }]) => clock.steady() - at <= patience)
    if (fresh.length < seen.peek().size) seen.value = new Map(fresh)
  }
  return {
    seen: seen as ReadonlySignal<ReadonlyMap<string, Seen>>,
    close: clock.every(patience / 4, prune),

    /** Returns whether somebody has come, or come back. */
    hear: ({ user_id, following, asks }: Payload): boolean => {
      if (typeof user_id !== 'string') return false
      const isNew = !seen.peek().has(user_id) || asks === true
      seen.value = new Map(seen.peek()).set(user_id, { follows: following === true, at: clock.steady() })
      return isNew
    },
  }
}

export type Presence = ReturnType<typeof createPresence>
