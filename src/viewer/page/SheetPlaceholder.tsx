/*
 * Explains why a sheet cannot be shown and offers what can be done about it. A table gives icon
 * and texts for each kind of problem, and the component picks its entry and decides between the
 * plain message and the one about Wi-Fi. Both ways out, checking again and a finished copy over
 * Wi-Fi, end in onRetry, which leaves it to the parent to look for the sheet anew.
 */
import type { LucideIcon } from 'lucide-react'
import CircleAlert from 'lucide-react/icons/circle-alert'
import CloudDownload from 'lucide-react/icons/cloud-download'
import CloudOff from 'lucide-react/icons/cloud-off'
import ImageOff from 'lucide-react/icons/image-off'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import Wifi from 'lucide-react/icons/wifi'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SheetUnavailableKind } from '../../sheet/model/openedSheet.ts'
import { useFileFetch } from '../../shell/page/useFileFetch.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'

/**
 * Keyed by the whole union, so a new kind does not compile without an entry. The texts are
 * functions because the table is built once, on loading, while the translations are known only
 * when drawing.
 */
const problems: Readonly<
  Record<
    SheetUnavailableKind,
    {
      icon: LucideIcon
      title(t: Messages): string
      message?(t: Messages): string
      /** In place of the message where another device can help. */
      wifiMessage?(t: Messages): string
    }
  >
> = {
  missingMetadata: { icon: ImageOff, title: (t) => t('Sheet attachment data is missing.', 'viewer') },
  fileNotOnDevice: {
    icon: CloudOff,
    title: (t) => t('Sheet not on this device yet'),
    message: (t) => t('Its file still has to be copied from the device that has it.'),
    wifiMessage: (t) => t('Copy its file straight from the device that has it, over Wi-Fi.'),
  },
  downloading: {
    icon: CloudDownload,
    // Without a Wi-Fi message this kind offers no copy from another device, even where fetching is
    // allowed.
    title: (t) => t('Downloading sheet…'),
    message: (t) => t('Fetching the sheet file for this device. This usually only happens once.'),
  },
  downloadFailed: {
    icon: CloudOff,
    title: (t) => t('Could not download sheet'),
    message: (t) => t('The score could not be fetched from the cloud. Check your connection and try again.'),
    wifiMessage: (t) =>
      t(
        'The score could not be fetched from the cloud. You can try again, or copy it straight from your other device over Wi-Fi.',
      ),
  },
  fileUnreadable: {
    icon: CircleAlert,
    title: (t) => t("This score can't be displayed"),
    message: (t) =>
      t(
        "The file seems to be damaged, or it isn't really a PDF or image. Import the score again from the original file.",
      ),
  },
}

type Props = { songId: string; problem: SheetUnavailableKind; onRetry(): void }

/** Stands where a sheet would be, and says why it is not there. */
export function SheetPlaceholder({ songId, problem, onRetry }: Props) {
  const t = useMessages()
  const { mayFetchFiles, fetchSongFile } = useFileFetch()
  const { icon, title, message, wifiMessage } = problems[problem]
  // The Wi-Fi message doubles as the switch for the button: a kind that lacks it never shows one.
  // The hook comes first, so it runs for each kind.
  const mayFetch = useValue(mayFetchFiles) && wifiMessage !== undefined
  const [isFetching, fetch] = useRunning(async () => {
    // The retry waits for the copy to end. If the fetch rejects, onRetry is not called and the
    // placeholder stays.
    await fetchSongFile(songId, 'sheet')
    onRetry()
  })
  // A kind may have no message, as with missing metadata, and then only the title appears. While
  // downloading, a spinner takes the place of the retry button; during a copy over Wi-Fi that
  // button is disabled, so the two cannot overlap.
  return (
    <EmptyStatePanel icon={icon} title={title(t)} message={(mayFetch ? wifiMessage : message)?.(t)}>
      {mayFetch && (
        <Button look="primary" icon={Wifi} busy={isFetching} onClick={fetch}>
          {t('Sync over Wi-Fi now')}
        </Button>
      )}
      {problem === 'downloading' ? (
        <Spinner />
      ) : (
        <Button icon={RefreshCw} disabled={isFetching} onClick={onRetry}>
          {problem === 'downloadFailed' ? t('Try again', 'sheet') : t('Check again', 'sheet')}
        </Button>
      )}
    </EmptyStatePanel>
  )
}
