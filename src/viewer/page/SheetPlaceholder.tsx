import type { LucideIcon } from 'lucide-react'
import CircleAlert from 'lucide-react/icons/circle-alert'
import CloudDownload from 'lucide-react/icons/cloud-download'
import CloudOff from 'lucide-react/icons/cloud-off'
import ImageOff from 'lucide-react/icons/image-off'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SheetUnavailableKind } from '../../sheet/model/openedSheet.ts'
import { Button } from '../../ui/page/Button.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { Spinner } from '../../ui/page/Spinner.tsx'

const problems: Readonly<
  Record<
    SheetUnavailableKind,
    { icon: LucideIcon; title(t: Messages): string; message?(t: Messages): string }
  >
> = {
  missingMetadata: { icon: ImageOff, title: (t) => t('Sheet attachment data is missing.', 'viewer') },
  fileNotOnDevice: {
    icon: CloudOff,
    title: (t) => t('Sheet not on this device yet'),
    message: (t) => t('Its file still has to be copied from the device that has it.'),
  },
  downloading: {
    icon: CloudDownload,
    title: (t) => t('Downloading sheet…'),
    message: (t) => t('Fetching the sheet file for this device. This usually only happens once.'),
  },
  downloadFailed: {
    icon: CloudOff,
    title: (t) => t('Could not download sheet'),
    message: (t) => t('The score could not be fetched from the cloud. Check your connection and try again.'),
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

/** Stands where a sheet would be, and says why it is not there. */
export function SheetPlaceholder({ problem, onRetry }: { problem: SheetUnavailableKind; onRetry(): void }) {
  const t = useMessages()
  const { icon, title, message } = problems[problem]
  return (
    <EmptyStatePanel icon={icon} title={title(t)} message={message?.(t)}>
      {problem === 'downloading' ? (
        <Spinner />
      ) : (
        <Button icon={RefreshCw} onClick={onRetry}>
          {problem === 'downloadFailed' ? t('Try again', 'sheet') : t('Check again', 'sheet')}
        </Button>
      )}
    </EmptyStatePanel>
  )
}
