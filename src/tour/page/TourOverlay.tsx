import { Suspense } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { useTour } from './useTour.ts'

const TourCard = lazyScreen(async () => (await import('./TourCard.tsx')).TourCard)

export function TourOverlay() {
  const run = useValue(useTour().shownTour)
  return run && <Suspense>{<TourCard run={run} />}</Suspense>
}
