/*
 * Makes somebody choose between restoring an account and signing out. It cannot be dismissed, so
 * one of the two buttons has to give the answer; the dialog itself only reports it through
 * onAnswer and changes nothing.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { formatIsoDate } from '../model/formatIsoDate.ts'

/**
 * The time is in milliseconds since 1970. Only its day is shown, in the time zone of this device.
 */
type Props = { time: number; onAnswer(choice: 'restore' | 'signOut'): void }

/** She has signed in to an account that is about to be deleted. */
export function DeletionPendingDialog({ time, onAnswer }: Props) {
  const t = useMessages()
  return (
    <Dialog
      title={t('Restore your account?')}
      dismissible={false}
      actions={
        <>
          <Button onClick={() => onAnswer('signOut')}>{t('Sign out and let it proceed')}</Button>
          <Button look="primary" onClick={() => onAnswer('restore')}>
            {t('Restore my account')}
          </Button>
        </>
      }
    >
      {t(
        'Your account is scheduled for deletion on {date}. Restore it now to keep all your data, or sign out to let the deletion proceed.',
        { date: formatIsoDate(new Date(time)) },
      )}
    </Dialog>
  )
}
