import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useAccount } from './useAccount.ts'

/** For a link that did not open the app by itself. The server of this computer sends no mail: its links wait here. */
export function MailsButton({ isLocal }: { isLocal: boolean }) {
  const t = useMessages()
  const { showMails } = useAccount()
  return (
    <Button look="quiet" onClick={showMails}>
      {isLocal ? t('Mails of this computer') : t('Link from an email')}
    </Button>
  )
}
