import { clamp } from './clamp.ts'

/**
 * The size of the first of two panes that share some room. Each pane keeps its minimum, or two fifths of the room
 * where that is less.
 */
export function splitSize(share: number, room: number, minimums: readonly [first: number, second: number]) {
  const [smallest, smallestSecond] = minimums.map((minimum) => Math.min(minimum, 0.4 * room)) as [
    number,
    number,
  ]
  const largest = room - smallestSecond
  return { size: clamp(share * room, smallest, largest), smallest, largest }
}
