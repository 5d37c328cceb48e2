/*
 * Tells somebody who has just signed up to confirm the address by mail, and offers ways on:
 * sending the mail again, going back to sign in, or following the link from here. Where the link
 * is found depends on the account: a local one gets the button for this computer's mails, any
 * other one a field to paste the link into.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import css from './AccountPage.module.css'
import { MailLinkField } from './MailLinkField.tsx'
import { MailsButton } from './MailsButton.tsx'
import { useAccount } from './useAccount.ts'

/**
 * The address is only shown and used for sending again; correcting it is left to whatever onBack
 * leads to.
 */
type Props = { email: string; isLocal: boolean; onBack(): void }

/** The account exists, and waits until its address is confirmed. */
export function CheckYourEmail({ email, isLocal, onBack }: Props) {
  const t = useMessages()
  const { resendConfirmation } = useAccount()
  return (
    <Section title={t('Check Your Email')}>
      <div className={css.page}>
        <div className={css.form}>
          <p className={css.note}>
            {t(
              'Account created! We sent a confirmation link to {email}. Please check your inbox and confirm your email, then sign in.',
              { email },
            )}
          </p>
          <p className={css.note}>
            {t(
              'No email? Check your spam folder first — then send it again, or correct the address if you mistyped it.',
            )}
          </p>
          <div className={css.buttons}>
            <Button onClick={() => resendConfirmation(email)}>{t('Send email again')}</Button>
            <Button look="quiet" onClick={onBack}>
              {t('Back to Sign In')}
            </Button>
          </div>
        </div>
        {isLocal ? (
          <div className={css.links}>
            <MailsButton isLocal />
          </div>
        ) : (
          <MailLinkField />
        )}
      </div>
    </Section>
  )
}
