import type { ThreadMachine, Threads, ThreadWork } from '../threads.ts'

/** Runs the work where the test runs, in the time of its clock. */
export const createMemoryThreads = (machine: ThreadMachine): Threads => ({
  open: (module, hear) => {
    const opening = import(/* @vite-ignore */ `../../${module}`).then(({ run }) =>
      (run as ThreadWork<unknown, never>)(machine, hear),
    )
    return {
      send: (message) => void opening.then((work) => work.hear(structuredClone(message))),
      close: () => void opening.then((work) => work.close()),
    }
  },
})
