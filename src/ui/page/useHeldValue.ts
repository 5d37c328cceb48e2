import { useEffect, useState } from 'react'

type Held<Value> = {
  readonly value: Value
  /** What the owner said when the hand let go; `null` while it holds on. */
  readonly replaces: { readonly value: Value } | null
}

/**
 * A value under the hand. It shows at once what the hand does, and after letting go it stays there until the
 * owner has followed: otherwise a slider would jump back for the moment that storing takes.
 */
export function useHeldValue<Value>(value: Value) {
  const [held, setHeld] = useState<Held<Value> | null>(null)
  const released = held?.replaces

  useEffect(() => {
    if (!released) return
    // An owner that refuses the value never follows.
    const timer = setTimeout(() => setHeld(null), 1000)
    return () => clearTimeout(timer)
  }, [released])

  const followed = released && String(released.value) !== String(value)
  return {
    shown: held === null || followed ? value : held.value,
    hold: (next: Value) => setHeld({ value: next, replaces: null }),
    letGo: (next: Value) => setHeld({ value: next, replaces: { value } }),
  }
}
