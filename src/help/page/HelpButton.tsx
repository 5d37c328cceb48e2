import CircleHelp from 'lucide-react/icons/circle-question-mark'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useHelp } from './useHelp.ts'

/** The answer is one press away. With Control or ⌘ it opens as a document, to print it or to send it on. */
export function HelpButton() {
  const t = useMessages()
  const { openHelpBrowser, openUserManualPdf } = useHelp()
  return (
    <IconButton
      icon={CircleHelp}
      label={t('Help')}
      shortcut={{ key: 'F1' }}
      onClick={({ ctrlKey, metaKey }) => void (ctrlKey || metaKey ? openUserManualPdf() : openHelpBrowser())}
    />
  )
}
