/*
 * Asks for the account password for one of two purposes, which decide the wording and the action
 * that receives the password. Everything else is shared: a failure appears at the field and what
 * was typed is kept, while success calls onDone.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { PasswordField } from '../../ui/page/PasswordField.tsx'
import { useAccount } from './useAccount.ts'
import { useAttempt } from './useAttempt.ts'

type Props = {
  /** `newKey`: the songs that nobody can open any more are given up. */
  purpose: 'unlock' | 'newKey'
  /**
   * Called only once the password was accepted, so leaving the dialog does not count as done.
   */
  onDone(): void
}

/** For a device that is signed in and cannot read the songs. */
export function UnlockDialog({ purpose, onDone }: Props) {
  const t = useMessages()
  const { unlockWithPassword, startWithNewKeyUnder } = useAccount()
  const { isBusy, failure, attempt } = useAttempt()
  const [password, setPassword] = useState('')
  const submit = async () => {
    if (!password) return
    // Both take just the password and answer in the same form, so the call below serves either.
    const open = purpose === 'unlock' ? unlockWithPassword : startWithNewKeyUnder
    // A failed try, or one made while another still runs, gives undefined and leaves the dialog
    // open.
    if (await attempt(() => open(password))) onDone()
  }
  return (
    <Dialog
      title={purpose === 'unlock' ? t('Enter password') : t('Go on without them')}
      dismissible="escape"
      onSubmit={submit}
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" type="submit" busy={isBusy} disabled={!password}>
          {purpose === 'unlock' ? t('Unlock') : t('Go on')}
        </Button>
      }
    >
      <p>
        {purpose === 'unlock'
          ? t('Enter your password to unlock your encrypted cloud data.')
          : t('Your password closes the new key, so that your other devices can use it.')}
      </p>
      <PasswordField label={t('Password')} value={password} onChange={setPassword} error={failure} />
    </Dialog>
  )
}
