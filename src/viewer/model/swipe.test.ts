/*
 * Feeds made-up finger paths to `swipeDirection` and checks which of them lead to another song.
 */
import { expect, test } from 'vitest'
import { swipeDirection } from './swipe.ts'

/** A finger that moves for 300 ms at a speed in pixels per second. */
const moving = (across: number, along = 0) =>
  swipeDirection(
    Array.from({ length: 16 }, (_, step) => ({
      x: (across * step) / 50,
      y: (along * step) / 50,
      time: step * 20,
    })),
  )

test('a quick finger sweeps the song away; a slow one, or one that scrolls, does not', () => {
  expect([moving(-300), moving(300)]).toEqual([1, -1])
  // The second path is fast enough, but its 300 across is less than twice its 200 along.
  expect([moving(-200), moving(-300, 200), moving(0, 900)]).toEqual([undefined, undefined, undefined])
  expect([swipeDirection([]), swipeDirection([{ x: 0, y: 0, time: 0 }])]).toEqual([undefined, undefined])
})

test('a finger that has stopped changed its mind', () => {
  const path = [0, 50, 100].map((time) => ({ x: -3 * time, y: 0, time }))
  // The last 100 ms hold only the two points at -300, so the speed is 0, though the whole path
  // averages 1000 pixels a second.
  expect(swipeDirection([...path, { x: -300, y: 0, time: 250 }, { x: -300, y: 0, time: 300 }])).toBe(
    undefined,
  )
})
