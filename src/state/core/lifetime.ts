import type { Clock, Release } from '../../platform/clock.ts'

/** What a feature of the core registers where it makes it. */
export interface Lifetime {
  /**
   * Work that may take long begins when the app can be used. A failure is logged under the name, and the next start
   * tries again.
   */
  afterStart(name: string, task: () => Promise<unknown>): void
  /** What is registered last is released first. */
  onClose(release: Release): void
}

interface Needs {
  readonly clock: Pick<Clock, 'after'>
  readonly runBackgroundTask: (task: Promise<unknown>, name: string) => void
}

const untilUsable = 1000

export function createLifetime({ clock, runBackgroundTask }: Needs): Lifetime & { close(): void } {
  const releases: Release[] = []
  return {
    afterStart: (name, task) =>
      void releases.push(clock.after(untilUsable, () => runBackgroundTask(Promise.try(task), name))),
    onClose: (release) => void releases.push(release),

    /** One that fails does not keep the others: the library stands at the end. */
    close: () => {
      const failures: unknown[] = []
      for (const release of releases.splice(0).reverse()) {
        try {
          release()
        } catch (error) {
          failures.push(error)
        }
      }
      if (failures.length) throw failures[0]
    },
  }
}
