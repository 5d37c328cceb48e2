/*
 * One form signs in to an account or creates a new one, and isNew chooses between the two.
 * Submitting goes through useAttempt, whose failure text stands under the fields and whose code
 * can bring up the button that sends the confirmation mail again. When a sign-up has to be
 * confirmed, CheckYourEmail takes the place of the form; going back from there leads to signing
 * in, with the fields still filled.
 */
import { type FormEvent, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { PasswordField } from '../../ui/page/PasswordField.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { passwordMeetsRules } from '../model/passwordMeetsRules.ts'
import css from './AccountPage.module.css'
import { CheckYourEmail } from './CheckYourEmail.tsx'
import { MailsButton } from './MailsButton.tsx'
import { useAccount } from './useAccount.ts'
import { useAttempt } from './useAttempt.ts'

type Props = {
  isLocal: boolean
  /** Of the one who was signed in here last. */
  lastEmail: string
}

/** The way into an account, and to a new one. */
export function SignInForm({ isLocal, lastEmail }: Props) {
  const t = useMessages()
  const { signInWithPassword, signUp, requestPasswordReset, resendConfirmation } = useAccount()
  const { isBusy, failure, failureCode, attempt, refuse } = useAttempt()
  const [isNew, setNew] = useState(false)
  // lastEmail is only the starting value: a later change of the prop does not overwrite what was
  // typed.
  const [email, setEmail] = useState(lastEmail)
  const [password, setPassword] = useState('')
  // The address that waits for its confirmation; undefined shows the form.
  const [confirming, setConfirming] = useState<string>()
  // The field keeps the raw text and only what is sent is trimmed, so a pasted blank does no harm
  // and a field of nothing but blanks counts as empty.
  const address = email.trim()

  // Stands below the hooks, because React needs them called in the same order on each render.
  if (confirming)
    return <CheckYourEmail email={confirming} isLocal={isLocal} onBack={() => setConfirming(undefined)} />

  const enter = async (event: FormEvent) => {
    // Otherwise the browser would submit the form itself and load the page anew.
    event.preventDefault()
    if (!address || !password) return
    if (!isNew) return void attempt(() => signInWithPassword(address, password))
    // Checked for new accounts only, so that an existing password that breaks these rules can
    // still be used to sign in. refuse shows the text without starting a request.
    if (!passwordMeetsRules(password))
      return refuse(t('The new password does not meet these requirements yet.'))
    const outcome = await attempt(() => signUp(address, password))
    if (outcome?.result === 'confirm') {
      setConfirming(address)
      setNew(false)
    }
  }

  return (
    <form className={css.form} onSubmit={enter}>
      <p className={css.note}>
        {isLocal
          ? t(
              'With an account you can share songs and play in a band. It lives on this computer: other computers and phones cannot reach it.',
            )
          : t('With an account your library is on all of your devices, and you can share songs with others.')}
      </p>
      <TextField
        label={t('Email')}
        type="email"
        autoComplete="username"
        autoCapitalize="none"
        spellCheck={false}
        value={email}
        onChange={setEmail}
      />
      <PasswordField
        label={t('Password')}
        autoComplete={isNew ? 'new-password' : 'current-password'}
        help={
          isNew &&
          t(
            'At least 6 characters, including a lower-case letter, an upper-case letter, a digit, and a special character such as !@#$%.',
          )
        }
        value={password}
        onChange={setPassword}
      />
      {failure && (
        <p role="alert" className={css.failure}>
          {failure}
        </p>
      )}
      <div className={css.buttons}>
        <Button look="primary" type="submit" busy={isBusy} disabled={!address || !password}>
          {isNew ? t('Create Account') : t('Sign In')}
        </Button>
        {failureCode === 'emailNotConfirmed' && !isNew && (
          <Button onClick={() => resendConfirmation(address)}>{t('Send email again')}</Button>
        )}
      </div>
      <div className={css.links}>
        <Button look="quiet" disabled={isBusy} onClick={() => setNew(!isNew)}>
          {isNew ? t('Already have an account? Sign in') : t('No account? Sign up')}
        </Button>
        {!isNew && (
          <Button look="quiet" disabled={isBusy} onClick={() => requestPasswordReset(address)}>
            {t('Forgot password?')}
          </Button>
        )}
        <MailsButton isLocal={isLocal} />
      </div>
    </form>
  )
}
