import type { Point } from '../../ui/model/dragGesture.ts'

/** In pixels. Together with its name, a chord is as large as a finger. */
const around = 14

/** The chord whose name a finger means. Beside it lie the words, and on stage a tap there turns the page. */
export function chordNear(target: Element, { x, y }: Point): HTMLElement | undefined {
  const line = target.closest('[data-line]')
  if (!line) return undefined
  const chords = Array.from(line.querySelectorAll<HTMLElement>('[data-segment]'), (chord) => {
    const { left, right, top, bottom } = chord.getBoundingClientRect()
    return { chord, distance: Math.max(left - x, x - right, top - y, y - bottom, 0) }
  })
  const [nearest] = chords.sort((a, b) => a.distance - b.distance)
  return nearest && nearest.distance <= around ? nearest.chord : undefined
}
