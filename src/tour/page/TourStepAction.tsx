import BookOpen from 'lucide-react/icons/book-open'
import CloudDownload from 'lucide-react/icons/cloud-download'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useHelp } from '../../help/page/useHelp.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import type { TourStep } from '../model/tourSteps.ts'
import { useTour } from './useTour.ts'

/** What a step offers besides going on. */
export function TourStepAction({ action }: { action: NonNullable<TourStep['action']> }) {
  const t = useMessages()
  const { openHelpBrowser, downloadDemoSongs } = useHelp()
  const { finishGuidedTour } = useTour()
  const isDownloading = useValue(useCore().help.demoSongsState) === 'downloading'
  if (action === 'openUserGuide')
    return (
      <Button icon={BookOpen} onClick={() => openHelpBrowser()}>
        {t('Open user guide')}
      </Button>
    )
  const download = async () => {
    await downloadDemoSongs()
    await finishGuidedTour()
  }
  return (
    <Button icon={CloudDownload} busy={isDownloading} onClick={download}>
      {isDownloading ? t('Downloading demo songs…') : t('Download free demo songs')}
    </Button>
  )
}
