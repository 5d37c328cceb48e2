import { effect, type ReadonlySignal } from '@preact/signals-core'

/** Resolves with the first value for which this holds, and follows the source no longer. */
export const once = <Value>(source: ReadonlySignal<Value>, holds: (value: Value) => boolean) =>
  new Promise<Value>((resolve) => {
    effect(function () {
      if (!holds(source.value)) return
      resolve(source.value)
      this.dispose()
    })
  })
