/*
 * Turns the action of a tour step into its button: the guide opens beside a tour that goes on,
 * while the demo songs bring it to its end.
 */
import BookOpen from 'lucide-react/icons/book-open'
import { useHelp } from '../../help/page/useHelp.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { DemoSongsButton } from '../../library/page/DemoSongsButton.tsx'
import { Button } from '../../ui/page/Button.tsx'
import type { TourStep } from '../model/tourSteps.ts'
import { useTour } from './useTour.ts'

/** What a step offers besides going on. */
export function TourStepAction({ action }: { action: NonNullable<TourStep['action']> }) {
  const t = useMessages()
  const { openHelpBrowser, downloadDemoSongs } = useHelp()
  const { finishGuidedTour } = useTour()
  if (action === 'openUserGuide')
    return (
      <Button icon={BookOpen} onClick={() => openHelpBrowser()}>
        {t('Open user guide')}
      </Button>
    )
  // The order matters: the tour is finished after the download has resolved. If that rejects,
  // finishGuidedTour is not reached and the card stays.
  const download = async () => {
    await downloadDemoSongs()
    await finishGuidedTour()
  }
  return <DemoSongsButton onClick={download} />
}
