import { effect, type ReadonlySignal } from '@preact/signals-core'

/** Where a page's copy of a live value says why it has not arrived. */
export const whyUnread = Symbol('why unread')

/**
 * Resolves with the first value for which this holds, and follows the source no longer. Rejects when the source is a live
 * value that the core cannot read: one that is computed from it would wait for ever.
 */
export const once = <Value>(source: ReadonlySignal<Value>, holds: (value: Value) => boolean) =>
  new Promise<Value>((resolve, reject) => {
    const { [whyUnread]: fault } = source as { [whyUnread]?: ReadonlySignal<unknown> }
    effect(function () {
      if (holds(source.value)) resolve(source.value)
      else if (fault?.value !== undefined) reject(fault.value)
      else return
      this.dispose()
    })
  })
