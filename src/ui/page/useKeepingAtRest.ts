import { useEffect, useEffectEvent } from 'react'

/** In milliseconds. */
const restTime = 500

/**
 * For more than a few words: they are kept whenever the hand rests, and when their field goes without a word, so that a
 * window that is closed or breaks takes none along.
 */
export function useKeepingAtRest(text: string, keep: () => void): void {
  const keepNow = useEffectEvent(keep)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter begins a new rest
  useEffect(() => {
    const timer = setTimeout(() => keepNow(), restTime)
    return () => clearTimeout(timer)
  }, [text])
  useEffect(() => {
    const listening = new AbortController()
    addEventListener('pagehide', () => keepNow(), { signal: listening.signal })
    return () => {
      listening.abort()
      keepNow()
    }
  }, [])
}
