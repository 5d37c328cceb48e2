import type { Release } from '../../platform/clock.ts'

/**
 * Something that happens, as opposed to a value that holds: a notice, a request to show something. Serial numbers
 * make two equal ones count twice; who comes later does not hear what was said before.
 */
export class CoreEvent<Value> {
  #serial = 0
  #listeners = new Set<(value: Value, serial: number) => void>()

  emit(value: Value): void {
    this.#serial++
    for (const listener of [...this.#listeners]) listener(value, this.#serial)
  }

  listen(listener: (value: Value, serial: number) => void): Release {
    this.#listeners.add(listener)
    return () => this.#listeners.delete(listener)
  }
}
