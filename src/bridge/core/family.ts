import type { ReadonlySignal } from '@preact/signals-core'

/** Live values by argument, such as one song by its id. Each exists only while somebody looks at it. */
export class Family<Args extends readonly unknown[], Value> {
  readonly of: (...args: Args) => ReadonlySignal<Value>

  constructor(create: (...args: Args) => ReadonlySignal<Value>) {
    this.of = create
  }
}
