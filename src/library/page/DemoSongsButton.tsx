/*
 * A button that starts the download it is given and shows, from the shared download state, that
 * one is running.
 */
import CloudDownload from 'lucide-react/icons/cloud-download'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'

/** Brings somebody without songs the first ones. */
export function DemoSongsButton({ onClick }: { onClick(): unknown }) {
  const t = useMessages()
  // Read from the core and not kept here, so a download started elsewhere shows as well.
  const isDownloading = useValue(useCore().help.demoSongsState) === 'downloading'
  return (
    <Button icon={CloudDownload} busy={isDownloading} onClick={onClick}>
      {isDownloading ? t('Downloading demo songs…') : t('Download free demo songs')}
    </Button>
  )
}
