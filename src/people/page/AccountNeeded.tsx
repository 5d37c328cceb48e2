/*
 * Tells a signed-out musician that sending and getting songs takes an account, once as a panel
 * within a screen and once as a dialog. Both lead to the account panel of the settings through
 * openSettingsPanel, and only the dialog has something to leave before that.
 */
import Users from 'lucide-react/icons/users'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useSettings } from '../../shell/page/useSettings.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'

/** Other musicians are reached by way of an account: says so, and leads to it. */
export function AccountNeeded() {
  const t = useMessages()
  const { openSettingsPanel } = useSettings()
  return (
    <EmptyStatePanel
      icon={Users}
      title={t('Known musicians')}
      message={t('With an account you can send songs and setlists to other musicians, and get theirs.')}
    >
      <Button look="primary" onClick={() => openSettingsPanel('account')}>
        {t('Sign In')}
      </Button>
    </EmptyStatePanel>
  )
}

export function AccountNeededDialog({ onLeave }: { onLeave(): void }) {
  const t = useMessages()
  const { openSettingsPanel } = useSettings()
  const goToAccount = () => {
    // Runs before the settings open, so that whoever shows this dialog can take it away first and
    // the two don't stand on top of each other.
    onLeave()
    openSettingsPanel('account')
  }
  return (
    <Dialog
      title={t('Please sign in to your Versaloom account first.')}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" onClick={goToAccount}>
          {t('Sign In')}
        </Button>
      }
    >
      {t('With an account you can send songs and setlists to other musicians, and get theirs.')}
    </Dialog>
  )
}
