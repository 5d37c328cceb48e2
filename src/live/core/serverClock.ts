import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Clock } from '../../platform/clock.ts'

/** In milliseconds. What was longer on its way says little. */
const longestRoundTrip = 2000
const samplesAtOnce = 8
const samplesKept = 16

interface Sample {
  readonly roundTrip: number
  /** How far the server's time is ahead of this machine's steady clock. */
  readonly ahead: number
}

/** The server's time, which all devices of a band share. */
export function createServerClock(
  clock: Pick<Clock, 'now' | 'steady'>,
  readServerTime: () => Promise<number>,
) {
  const distance = signal<number | null>(null)
  let samples: readonly Sample[] = []

  const takeSample = async (): Promise<void> => {
    const sent = clock.steady()
    const serverTime = await readServerTime()
    const roundTrip = clock.steady() - sent
    if (!(roundTrip >= 0 && roundTrip <= longestRoundTrip) || !Number.isFinite(serverTime)) return
    samples = [...samples, { roundTrip, ahead: serverTime - sent - roundTrip / 2 }].slice(-samplesKept)
    const { ahead } = samples.reduce((best, sample) => (sample.roundTrip < best.roundTrip ? sample : best))
    // The machine's own clock may have been set meanwhile.
    const next = ahead + clock.steady() - clock.now()
    if (distance.peek() === null || Math.abs(distance.peek()! - next) > 1) distance.value = next
  }

  return {
    /** What a window adds to the time of its machine; `null` while the server has not been asked. */
    distance: distance as ReadonlySignal<number | null>,
    now: (): number => clock.now() + (distance.peek() ?? 0),
    isKnown: (): boolean => distance.peek() !== null,
    takeSample,

    /** One alone may have been held up on one way: clicks would be heard apart. */
    takeSamples: async (): Promise<void> => {
      for (let count = 0; count < samplesAtOnce; count++) await takeSample()
    },
  }
}

export type ServerClock = ReturnType<typeof createServerClock>
