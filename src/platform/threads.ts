import type { Clock } from './clock.ts'
import type { Network } from './network.ts'

/** What work finds on its thread. */
export interface ThreadMachine {
  readonly clock: Clock
  readonly network: Network
}

/** What a module for a thread exports as `run`. `tell` reaches whoever has opened the thread. */
export type ThreadWork<Heard, Told> = (
  machine: ThreadMachine,
  tell: (message: Told) => void,
) => {
  hear(message: Heard): void
  /** What still has to be done; the thread ends after it. */
  close(): Promise<void>
}

export interface Thread<Heard> {
  send(message: Heard): void
  close(): void
}

/** Threads that stay, for work that must not stumble while the core is busy. Those still open end with the core. */
export interface Threads {
  /**
   * `module` names a file below `src/`. Messages are copied as `structuredClone` copies. `broke` is called when the work
   * has ended by itself, which only a fault does.
   */
  open<Heard, Told>(module: string, hear: (message: Told) => void, broke: () => void): Thread<Heard>
}
