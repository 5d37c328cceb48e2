import { useValue } from '../../bridge/page/useValue.ts'
import { useFontShelf } from './useFontShelf.ts'

/** The name of a family, in its own letters as soon as they are there. */
export function FontSample({ family, isInstalled }: { family: string; isInstalled: boolean }) {
  const isReady = useValue(useFontShelf().fontSamples.ready).has(family) || isInstalled
  return (
    <span style={isReady ? { fontFamily: `${JSON.stringify(family)}, var(--font-text)` } : undefined}>
      {family}
    </span>
  )
}
