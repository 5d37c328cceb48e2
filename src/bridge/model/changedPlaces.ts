type List = readonly unknown[]

interface Step {
  readonly before: WeakRef<List>
  readonly places: readonly number[]
}

const steps = new WeakMap<List, Step>()

/** Remembers where a list differs from the one that it was made of, so that nobody has to compare them. */
export function noteChangedPlaces(before: List, now: List, places: readonly number[]): void {
  steps.set(now, { before: new WeakRef(before), places })
}

/**
 * The places where two lists hold something else, also those that only one of them has. For a list and the one before
 * it this takes no time, however long they are.
 */
export function changedPlaces(before: List, now: List): readonly number[] {
  if (before === now) return []
  const step = steps.get(now)
  if (step?.before.deref() === before) return step.places
  const places: number[] = []
  for (let place = 0; place < Math.max(before.length, now.length); place++)
    if (before[place] !== now[place] || place >= before.length || place >= now.length) places.push(place)
  return places
}

/**
 * Makes each item of a list into another, and after a change those that changed only. `make` is given what it returned
 * for the place before; when it returns the same for all of them, the list stays the same too.
 */
export function createMapping<From, To>(make: (item: From, before: To | undefined) => To) {
  let from: readonly From[] = []
  let to: readonly To[] = []
  return (now: readonly From[]): readonly To[] => {
    const next = to.slice(0, now.length)
    const changed = changedPlaces(from, now).filter((place) => {
      if (place >= now.length) return true
      next[place] = make(now[place]!, to[place])
      return place >= to.length || next[place] !== to[place]
    })
    from = now
    if (changed.length === 0) return to
    noteChangedPlaces(to, next, changed)
    to = next
    return to
  }
}

/** Tells whether some item of a list passes. After a change it asks the changed ones, not all. */
export function createSomeTest<Item>(passes: (item: Item) => boolean) {
  let known: readonly Item[] = []
  let found = -1
  return (now: readonly Item[]): boolean => {
    const changed = changedPlaces(known, now)
    known = now
    const isThere = (place: number) => place < now.length && passes(now[place]!)
    if (found < 0) found = changed.find(isThere) ?? -1
    else if (!isThere(found)) found = now.findIndex(passes)
    return found >= 0
  }
}
