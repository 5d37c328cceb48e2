import { computed, type ReadonlySignal, signal } from '@preact/signals-core'

/**
 * A value that shows a change before the core has answered. When the core refuses it, the change is gone again, and
 * the promise tells whoever asked; run it as an action, and the musician hears why.
 *
 *     const shown = createOptimistic(mirrorOf(core.setlists.entries, id), moveEntry)
 *     moveEntry: (move) => shown.change(move, () => core.setlists.moveEntry(move))
 */
export function createOptimistic<Value, Change>(
  stored: ReadonlySignal<Value>,
  withChange: (value: Value, change: Change) => Value,
) {
  const underWay = signal<readonly Change[]>([])
  return {
    value: computed(() => underWay.value.reduce(withChange, stored.value)),

    /** `store` has the change stored; what it changes has arrived here by the time when it ends. */
    change: async <Result>(change: Change, store: () => Promise<Result>): Promise<Result> => {
      underWay.value = [...underWay.peek(), change]
      try {
        return await store()
      } finally {
        underWay.value = underWay.peek().filter((other) => other !== change)
      }
    },
  }
}
