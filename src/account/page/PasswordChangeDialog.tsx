/*
 * Asks for a new password twice and has the account set it, either after a recovery link or with
 * the current password. Input is checked here first, and only then does the attempt run; its
 * failure is shown at the field it concerns. The caller learns through onAnswer whether the
 * password was changed or the current one is forgotten.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { PasswordField } from '../../ui/page/PasswordField.tsx'
import { passwordMeetsRules } from '../model/passwordMeetsRules.ts'
import css from './AccountPage.module.css'
import { useAccount } from './useAccount.ts'
import { useAttempt } from './useAttempt.ts'

type Props = {
  /** A link from a mail has proven who she is: the old password is forgotten. */
  isRecovery: boolean
  onAnswer(outcome: 'changed' | 'forgotten'): void
}

export function PasswordChangeDialog({ isRecovery, onAnswer }: Props) {
  const t = useMessages()
  const { setPassword, setNewPasswordAfterRecovery } = useAccount()
  const { isBusy, failure, failureCode, attempt, refuse } = useAttempt()
  const [current, setCurrent] = useState('')
  const [next, setNext] = useState('')
  const [repeated, setRepeated] = useState('')
  // Decides where the one failure text goes: to the current password if that was wrong, otherwise
  // below the repeated one, where the refusals of submit also appear.
  const isCurrentWrong = failureCode === 'currentPasswordIncorrect'
  // After a recovery link the current password is neither shown nor required; otherwise all three
  // fields must be filled.
  const isComplete = (isRecovery || current) && next && repeated

  const submit = async () => {
    if (!isComplete) return
    // The rules come before the comparison, so a password that is both too weak and repeated
    // wrongly is first reported as too weak. "abc" against "abd" gives the message about the
    // requirements.
    if (!passwordMeetsRules(next)) return refuse(t('The new password does not meet these requirements yet.'))
    if (next !== repeated) return refuse(t('The passwords do not match.'))
    // The two operations may resolve to different things, hence unknown: only whether the result
    // is truthy counts.
    const isChanged = await attempt<unknown>(() =>
      isRecovery ? setNewPasswordAfterRecovery(next) : setPassword(current, next),
    )
    // After a failed attempt nothing is answered, and the typed passwords stay for another try.
    if (isChanged) onAnswer('changed')
  }

  // While the change is running the dialog cannot be dismissed and the way to a forgotten password
  // is disabled, so that no other answer comes in between.
  return (
    <Dialog
      title={isRecovery ? t('Set a new password') : t('Change password')}
      dismissible={isBusy ? false : 'escape'}
      onSubmit={submit}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={!isComplete}>
          {t('Save password')}
        </Button>
      }
    >
      <p>
        {isRecovery
          ? t('Choose a new password for your Sync account.')
          : t(
              'Changing your password signs you out on your other devices. They keep your library and ask you to sign in again with the new password.',
            )}
      </p>
      {!isRecovery && (
        <div>
          <PasswordField
            label={t('Current password')}
            value={current}
            onChange={setCurrent}
            error={isCurrentWrong ? failure : undefined}
          />
          <div className={css.links}>
            <Button look="quiet" disabled={isBusy} onClick={() => onAnswer('forgotten')}>
              {t('Forgot password?')}
            </Button>
          </div>
        </div>
      )}
      <PasswordField
        label={t('New password')}
        autoComplete="new-password"
        help={t(
          'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.',
        )}
        value={next}
        onChange={setNext}
      />
      <PasswordField
        label={t('Confirm new password')}
        autoComplete="new-password"
        value={repeated}
        onChange={setRepeated}
        error={isCurrentWrong ? undefined : failure}
      />
    </Dialog>
  )
}
