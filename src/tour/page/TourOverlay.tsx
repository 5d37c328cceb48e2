/*
 * Renders the card of a running tour or the bubble of a due tip. Nothing here keeps them apart:
 * createTips holds its tip back while isTouring is true.
 */
import { Suspense } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { useTips } from './useTips.ts'
import { useTour } from './useTour.ts'

/**
 * Loaded when first rendered, so a window without a tour does not fetch it.
 */
const TourCard = lazyScreen(async () => (await import('./TourCard.tsx')).TourCard)
const TipBubble = lazyScreen(async () => (await import('./TipBubble.tsx')).TipBubble)

/** A tour, or else a tip: never both. */
export function TourOverlay() {
  const run = useValue(useTour().shownTour)
  const tip = useValue(useTips().shownTip)
  return (
    <Suspense>
      {run && <TourCard run={run} />}
      {tip && <TipBubble key={tip.id} tip={tip} />}
    </Suspense>
  )
}
