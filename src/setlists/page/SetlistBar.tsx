import { Suspense } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { useTransport } from '../../viewer/page/useTransport.ts'
import { useSetlists } from './useSetlists.ts'

const SetlistControls = lazyScreen(async () => (await import('./SetlistControls.tsx')).SetlistControls)

/** Loads and draws nothing until a setlist is chosen: the song comes first. */
export function SetlistBar() {
  const { selectedSetlistId } = useSetlists()
  // The leader of a live session goes through the setlist for all.
  const followsLeader = useValue(useTransport().transportFollowsLeader)
  return (
    useValue(selectedSetlistId) &&
    !followsLeader && (
      <Suspense>
        <SetlistControls />
      </Suspense>
    )
  )
}
