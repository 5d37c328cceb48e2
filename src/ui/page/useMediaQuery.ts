import { useCallback, useSyncExternalStore } from 'react'

/** `useMediaQuery('(prefers-reduced-motion: reduce)')`, and the screen follows when the setting changes. */
export function useMediaQuery(query: string): boolean {
  const subscribe = useCallback(
    (changed: () => void) => {
      const media = window.matchMedia(query)
      media.addEventListener('change', changed)
      return () => media.removeEventListener('change', changed)
    },
    [query],
  )
  return useSyncExternalStore(subscribe, () => window.matchMedia(query).matches)
}
