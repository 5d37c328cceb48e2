/*
 * Asks for the password of one fixed address and signs in with it. Submitting goes through
 * useAttempt, which hands back an answer on success and otherwise keeps a failure text for the
 * password field. Only success calls onDone.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { PasswordField } from '../../ui/page/PasswordField.tsx'
import { useAccount } from './useAccount.ts'
import { useAttempt } from './useAttempt.ts'

/** Somebody's session has ended without her wish, as when she changed her password on another device. */
export function ReSignInDialog({ email, onDone }: { email: string; onDone(): void }) {
  const t = useMessages()
  const { signInWithPassword } = useAccount()
  const { isBusy, failure, attempt } = useAttempt()
  const [password, setPassword] = useState('')
  const submit = async () => {
    // The disabled button covers only one way to submit; the dialog's onSubmit is held back here
    // as well.
    if (!password) return
    // attempt gives undefined after a failure and while an earlier try still runs, so the dialog
    // then stays open with the typed password.
    if (await attempt(() => signInWithPassword(email, password))) onDone()
  }
  return (
    <Dialog
      title={t("You've been signed out")}
      dismissible="escape"
      onSubmit={submit}
      leaveLabel={t('Later')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={!password}>
          {t('Sign In')}
        </Button>
      }
    >
      <p>
        {t(
          'You were signed out on this device — this happens automatically when the account password is changed elsewhere. Sign in again with your current password.',
        )}
      </p>
      <PasswordField
        label={t('Password of {email}', { email })}
        value={password}
        onChange={setPassword}
        error={failure}
      />
    </Dialog>
  )
}
