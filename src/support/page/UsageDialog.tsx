/*
 * Asks for consent to usage statistics and answers with true or false. It stores nothing:
 * askForUsage.tsx marks the question as asked when it builds the dialog, and saves the consent
 * only after a yes.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'

export function UsageDialog({ onAnswer }: { onAnswer(consents: boolean): void }) {
  const t = useMessages()
  return (
    <Dialog
      title={t('Share anonymous usage statistics')}
      actions={
        <>
          <Button look="quiet" onClick={() => onAnswer(false)}>
            {t('Not now', 'diagnostics')}
          </Button>
          <Button look="primary" onClick={() => onAnswer(true)}>
            {t('Share', 'diagnostics')}
          </Button>
        </>
      }
    >
      {t(
        'Help improve Versaloom by sharing anonymous usage statistics? No personal data or song content is ever sent.',
      )}
    </Dialog>
  )
}
