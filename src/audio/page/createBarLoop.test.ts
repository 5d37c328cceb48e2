import { expect, test } from 'vitest'
import { createTestSound } from '../../../tests/createTestSound.ts'
import { createBarLoop } from './createBarLoop.ts'

const bar = { tempo: 120, beats: 4, accentsFirst: true }
const faster = { ...bar, tempo: 240 }

/** Follows each bar at its time, and returns what is played then, to the millisecond. */
function followAll(...told: readonly (readonly [now: number, bar: typeof faster, begins: number])[]) {
  const { context, played, time } = createTestSound()
  const loop = createBarLoop(context, context.destination)
  for (const [now, bar, begins] of told) {
    time.now = now
    loop.follow(bar, begins)
  }
  const rounded = (value: number | undefined) => value && Math.round(1000 * value) / 1000
  return played.map(({ begins, from, ends }) => [begins, from, ends].map(rounded))
}

test('clicks keep to the bars of a metronome elsewhere', () => {
  // It begins for all together, and whoever comes later finds the beat.
  expect(followAll([10, bar, 10.5])).toEqual([[10.5, undefined, Infinity]])
  expect(followAll([10, bar, 3.3])).toEqual([[10.02, 0.72, Infinity]])
  // A new tempo waits for the next bar, also when it is told twice.
  expect(followAll([10, bar, 10.5], [13, faster, 14.5], [13.5, faster, 14.5]).at(-1)).toEqual([
    14.5,
    undefined,
    Infinity,
  ])
  expect(followAll([10, bar, 10.5], [13, faster, 14.5])[0]).toEqual([10.5, undefined, 14.5])
  // What runs apart comes together where a bar ends, or at once when everybody would hear it.
  expect(followAll([10, bar, 10.5], [20, bar, 10.503])).toHaveLength(1)
  expect(followAll([10, bar, 10.5], [20, bar, 10.51])).toEqual([
    [10.5, undefined, 20.51],
    [20.51, undefined, Infinity],
  ])
  expect(followAll([10, bar, 10.5], [20, bar, 11])[1]).toEqual([20.02, 1.02, Infinity])
})
