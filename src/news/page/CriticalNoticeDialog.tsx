/*
 * Shows a single notice in a dialog of its own, with its link as the main action if it has one.
 */
import CircleAlert from 'lucide-react/icons/circle-alert'
import ExternalLink from 'lucide-react/icons/external-link'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Markdown } from '../../ui/page/Markdown.tsx'
import type { AppNotice } from '../model/appNotice.ts'
import { useNoticeText } from './useNoticeText.ts'

/**
 * The dialog records nothing itself: noting that the notice was shown, and opening the link, are
 * left to the caller.
 */
type Props = { notice: AppNotice; onOpenLink(): void }

/** A notice that interrupts her, once. It stays among the announcements until she dismisses it there. */
export function CriticalNoticeDialog({ notice, onOpenLink }: Props) {
  const t = useMessages()
  const textOf = useNoticeText()
  const { title, body, ctaLabel, ctaUrl, dismissible } = notice
  // A notice that may not be dismissed passes 'escape' rather than false. A link label that comes
  // out empty gives way to 'Open link'.
  return (
    <Dialog
      title={textOf(title)}
      icon={CircleAlert}
      dismissible={dismissible || 'escape'}
      leaveLabel={t('Dismiss', 'general')}
      actions={
        ctaUrl && (
          <Button look="primary" icon={ExternalLink} onClick={onOpenLink}>
            {textOf(ctaLabel) || t('Open link')}
          </Button>
        )
      }
    >
      <Markdown>{textOf(body)}</Markdown>
    </Dialog>
  )
}
