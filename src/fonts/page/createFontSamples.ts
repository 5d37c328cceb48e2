import { type ReadonlySignal, signal } from '@preact/signals-core'

const mostAtOnce = 3

/** Has the families that somebody looks at fetched, a few at a time. What failed once is not tried again. */
export function createFontSamples(fetchSample: (family: string) => Promise<boolean>) {
  const ready = signal<ReadonlySet<string>>(new Set())
  const tried = new Set<string>()
  const wanted = new Set<string>()
  let running = 0

  const fetchNext = async (): Promise<void> => {
    const [family] = wanted
    if (family === undefined || running >= mostAtOnce) return
    wanted.delete(family)
    tried.add(family)
    running++
    const isThere = await fetchSample(family).catch(() => false)
    running--
    if (isThere) ready.value = new Set([...ready.peek(), family])
    void fetchNext()
  }

  return {
    /** The families that can be drawn. */
    ready: ready as ReadonlySignal<ReadonlySet<string>>,

    /** Returns how to say that nobody looks at it any more. */
    want: (family: string): (() => void) => {
      if (!tried.has(family)) wanted.add(family)
      void fetchNext()
      return () => void wanted.delete(family)
    },
  }
}
