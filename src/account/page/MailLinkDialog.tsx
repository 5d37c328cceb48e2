/*
 * Puts the field for a pasted link into a dialog and calls onDone once a link was opened.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { MailLinkField } from './MailLinkField.tsx'

export function MailLinkDialog({ onDone }: { onDone(): void }) {
  const t = useMessages()
  return (
    <Dialog title={t('Check Your Email')} leaveLabel={t('Close')}>
      <MailLinkField onOpened={onDone} />
    </Dialog>
  )
}
