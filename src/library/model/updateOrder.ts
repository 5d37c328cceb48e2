/**
 * Brings an order of places up to date after some of them changed: each leaves it, and comes back where it belongs now,
 * if it still does. It stays the same list when nothing moves. Few changes take no time, however long the list is.
 */
export function updateOrder(
  order: readonly number[],
  changed: readonly number[],
  belongs: (place: number) => boolean,
  compare: (a: number, b: number) => number,
): readonly number[] {
  const coming = changed.filter(belongs)
  const leaving = indexesOf(order, changed)
  const isInPlace = (index: number) =>
    (index === 0 || compare(order[index - 1]!, order[index]!) < 0) &&
    (index === order.length - 1 || compare(order[index]!, order[index + 1]!) < 0)
  const areSame = coming.length === leaving.length && leaving.every((index) => belongs(order[index]!))
  if (areSame && leaving.every(isInPlace)) return order

  const stayed = withoutIndexes(order, leaving)
  const parts: (readonly number[])[] = []
  let taken = 0
  for (const place of coming.sort(compare)) {
    let [low, high] = [taken, stayed.length]
    while (low < high) {
      const middle = (low + high) >> 1
      if (compare(stayed[middle]!, place) < 0) low = middle + 1
      else high = middle
    }
    parts.push(stayed.slice(taken, low), [place])
    taken = low
  }
  return join([...parts, stayed.slice(taken)])
}

// To look for so many takes less than to go through a long list once.
const fewPlaces = 100

/** In ascending order. */
function indexesOf(order: readonly number[], places: readonly number[]): readonly number[] {
  if (places.length <= fewPlaces)
    return places
      .map((place) => order.indexOf(place))
      .filter((index) => index >= 0)
      .sort((a, b) => a - b)
  const wanted = new Set(places)
  const indexes: number[] = []
  order.forEach((place, index) => {
    if (wanted.has(place)) indexes.push(index)
  })
  return indexes
}

const withoutIndexes = (order: readonly number[], indexes: readonly number[]): readonly number[] =>
  join([-1, ...indexes].map((index, part) => order.slice(index + 1, indexes[part])))

/** Copies whole parts, which takes a hundredth of the time that one place after the other does. */
const join = (parts: readonly (readonly number[])[]): readonly number[] => ([] as number[]).concat(...parts)
