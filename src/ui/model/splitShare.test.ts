/*
 * Checks splitSize with a wide and a narrow room.
 */
import { expect, test } from 'vitest'
import { splitSize } from './splitShare.ts'

test('panes keep their minimum, or two fifths of the room', () => {
  const split = (share: number, room: number) => splitSize(share, room, [280, 240])
  expect(split(0.45, 1000)).toEqual({ size: 450, smallest: 280, largest: 760 })
  expect(split(0.95, 1000).size).toBe(760)
  // Two fifths of 500 is 200, less than both minimums, so 50 is raised to 200.
  expect(split(0.1, 500)).toEqual({ size: 200, smallest: 200, largest: 300 })
})
