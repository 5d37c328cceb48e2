/*
 * Shows the legal text stored under "terms-of-use" in a wide dialog whose title and close label
 * follow the current messages.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { LegalText } from '../../site/page/LegalText.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

export function TermsOfUse() {
  const t = useMessages()
  return (
    <Dialog title={t('Terms of use')} size="wide" leaveLabel={t('Close')}>
      <LegalText name="terms-of-use" />
    </Dialog>
  )
}
