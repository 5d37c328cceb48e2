/*
 * Opens the song print dialog from an icon button, which also carries the shortcut of Control and
 * P; the dialog itself is opened through usePrinting.
 */
import Printer from 'lucide-react/icons/printer'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { usePrinting } from './usePrinting.ts'

export function PrintSongButton() {
  const t = useMessages()
  const { openSongPrintDialog } = usePrinting()
  return (
    <IconButton
      icon={Printer}
      label={t('Print…')}
      shortcut={{ key: 'p', control: true }}
      onClick={openSongPrintDialog}
    />
  )
}
