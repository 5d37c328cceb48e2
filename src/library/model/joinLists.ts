/*
 * Joins two lists and notes at which places the result differs from the one before, so that
 * `changedPlaces` can tell it for the joined list. A joiner remembers its last two lists and their
 * result, so each pair of lists needs a joiner of its own.
 */
import { changedPlaces, noteChangedPlaces } from '../../bridge/model/changedPlaces.ts'

/** One list behind another. Each item keeps its place as long as the first list has as many. */
export function createJoiner<Item>() {
  let known: readonly Item[] = []
  let before: readonly [first: readonly Item[], second: readonly Item[]] = [[], []]
  return (first: readonly Item[], second: readonly Item[]): readonly Item[] => {
    const [oldFirst, oldSecond] = before
    if (first === oldFirst && second === oldSecond) return known
    before = [first, second]
    const next = second.length === 0 ? first : [...first, ...second]
    const from = Math.min(first.length, oldFirst.length)
    const changed = changedPlaces(oldFirst, first).filter((place) => place < from)
    // With three items first as before, a change at place 1 of the second list is noted at 4. If
    // the first grows from three to four, the second shifts, and every place from 3 on is noted.
    if (first.length === oldFirst.length)
      changed.push(...changedPlaces(oldSecond, second).map((place) => place + first.length))
    else for (let place = from; place < Math.max(known.length, next.length); place++) changed.push(place)
    if (next !== first || known !== oldFirst) noteChangedPlaces(known, next, changed)
    known = next
    return next
  }
}
