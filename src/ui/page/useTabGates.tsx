import { type Ref, useRef } from 'react'

type Needs = {
  isInside(target: EventTarget | null): boolean
  /** Gives the focus to one of the things between the gates, which have a common parent with these. */
  enter(parent: Element): void
}

/**
 * Makes whatever stands between two gates a single stop of the Tab key: otherwise a keyboard would have to walk through
 * all of it to get past.
 */
export function useTabGates({ isInside, enter }: Needs) {
  const before = useRef<HTMLDivElement>(null)
  const after = useRef<HTMLDivElement>(null)

  // From outside they lead in, from inside they only mark where Tab goes on.
  const gate = (ref: Ref<HTMLDivElement>) => (
    // biome-ignore-start lint/a11y: nobody stays here
    <div
      ref={ref}
      tabIndex={0}
      onFocus={({ relatedTarget, currentTarget }) => {
        if (!isInside(relatedTarget)) enter(currentTarget.parentElement!)
      }}
    />
    // biome-ignore-end lint/a11y: nobody stays here
  )

  return {
    before: gate(before),
    after: gate(after),
    /** Called while Tab is pressed: the browser goes on from there to whatever stands before or behind. */
    leave: (backwards: boolean): void => (backwards ? before : after).current?.focus(),
    /** Goes in as the Tab key does. */
    enter: (): void => before.current?.focus(),
  }
}
