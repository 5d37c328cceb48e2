import type { Point } from '../../ui/model/dragGesture.ts'

/** A gap between two letters of a chart, and where it shows on the screen. */
export interface LyricPlace {
  readonly segmentId: number
  /** How many letters of the segment stand before it. */
  readonly letter: number
  readonly x: number
  readonly top: number
  readonly height: number
}

/** Where a chord would stand that is held over a chart; undefined where nothing is sung or played nearby. */
export function lyricPlaceNear(chart: Element, point: Point): LyricPlace | undefined {
  const lines = Array.from(chart.querySelectorAll('[data-first-segment]'), (line) => ({
    line,
    distance: distanceTo(line.getBoundingClientRect(), point.y),
  }))
  const near = lines.reduce((best, next) => (next.distance <= best.distance ? next : best), lines[0]!)
  if (!near || near.distance > farthest) return undefined
  return nearest(placesIn(near.line), (place) => {
    const rows = distanceTo({ top: place.top, bottom: place.top + place.height }, point.y)
    return rows * 1000 + Math.abs(place.x - point.x)
  })
}

/** In pixels. */
const farthest = 60

/** What is held above a row means this row; what is held below it may mean the next. */
const distanceTo = ({ top, bottom }: Pick<DOMRect, 'top' | 'bottom'>, y: number) =>
  y > bottom ? (y - bottom) * 8 : Math.max(top - y, 0)

function nearest<Item>(items: readonly Item[], distance: (item: Item) => number): Item | undefined {
  let best: Item | undefined
  let least = Number.POSITIVE_INFINITY
  for (const item of items) {
    const its = distance(item)
    if (its < least) [best, least] = [item, its]
  }
  return best
}

function placesIn(line: Element): LyricPlace[] {
  const first = Number(line.getAttribute('data-first-segment'))
  const readsFromRight = line.closest('[dir]')?.getAttribute('dir') === 'rtl'
  const places: LyricPlace[] = []
  let segment = 0
  let letters = 0

  const addPlace = (letter: number, { left, right, top, height }: DOMRect, isBehind: boolean) => {
    const x = isBehind === readsFromRight ? left : right
    if (height > 0) places.push({ segmentId: first + segment, letter, x, top, height })
  }
  const texts = document.createTreeWalker(line, NodeFilter.SHOW_TEXT)
  while (texts.nextNode()) {
    const text = texts.currentNode as Text
    const parent = text.parentElement!
    if (parent.closest('[data-first-segment]') !== line) continue
    const chord = parent.closest('[data-segment]')
    if (chord) {
      segment = Number(chord.getAttribute('data-segment'))
      letters = 0
      const isAlone = chord.parentElement!.textContent === chord.textContent
      if (isAlone) addPlace(0, chord.getBoundingClientRect(), true)
      continue
    }
    const range = document.createRange()
    for (let letter = 0; letter < text.length; letter++) {
      range.setStart(text, letter)
      range.setEnd(text, letter + 1)
      const box = range.getBoundingClientRect()
      // The other half of a sign, or an accent that belongs to the letter before.
      if (box.width === 0) continue
      addPlace(letters + letter, box, false)
      if (letter === text.length - 1) addPlace(letters + text.length, box, true)
    }
    letters += text.length
  }
  return places
}
