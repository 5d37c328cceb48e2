/*
 * Simulates two devices with wrong clocks that each sample the time of one server, and checks that
 * their results lie close together. Time moves only while a simulated request travels, so nothing
 * really waits and the seed decides each number.
 */
import { expect, test } from 'vitest'
import { createServerClock } from './serverClock.ts'

/** The same numbers in each run. */
function createDice(seed: number) {
  let state = seed
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return state / 2 ** 32
  }
}

/** A device with a clock of its own, on a network whose ways there and back take differently long. */
async function distanceErrorAfterJoining(roundTrip: number, dice: () => number): Promise<number> {
  let time = 1_000_000
  const wrongBy = Math.round((dice() - 0.5) * 3_600_000)
  // For a round trip of 300 ms one way takes 127.5 to 172.5 ms, so a single sample may be off by
  // about 22.5 ms.
  const way = () => {
    time += (roundTrip / 2) * (1 + 0.3 * (dice() - 0.5))
  }
  const clock = { now: () => Math.floor(time) + wrongBy, steady: () => time - 999_000 }
  const { takeSamples, now } = createServerClock(clock, async () => {
    way()
    const answered = Math.round(time)
    way()
    return answered
  })
  await takeSamples()
  return now() - time
}

test('two musicians hear their clicks together, however far they are from the server', async () => {
  const dice = createDice(7)
  const apart: number[] = []
  for (let start = 0; start < 2000; start++) {
    const errors = [0, 0].map(() => distanceErrorAfterJoining(20 + 280 * dice(), dice))
    const [one, other] = await Promise.all(errors)
    apart.push(Math.abs(one! - other!))
  }
  const inTime = apart.filter((milliseconds) => milliseconds <= 15).length
  expect(inTime / apart.length).toBeGreaterThan(0.99)
})
