import { clamp } from './wholeNumber.ts'

/**
 * The size of the first of two panes that share some room. Each pane keeps its minimum, and in a window too
 * small for that they part it equally.
 */
export function splitSize(share: number, room: number, minimum: number) {
  const smallest = Math.min(minimum, room / 2)
  const largest = room - smallest
  return { size: clamp(share * room, smallest, largest), smallest, largest }
}
