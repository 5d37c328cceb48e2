/*
 * Shows the account of the signed-in user: notices first, then the children passed in, the name
 * and the buttons, and the card for deletion last. It keeps no state of its own: what it shows
 * comes from the state and user props, and the buttons call actions from useAccount and
 * useBlockedAccounts. KeyNotice shows at most one banner, and RemovedDevice is independent of it,
 * so both can stand there at once.
 */
import KeyRound from 'lucide-react/icons/key-round'
import MonitorSmartphone from 'lucide-react/icons/monitor-smartphone'
import Trash2 from 'lucide-react/icons/trash-2'
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { exactTextEntry } from '../../ui/model/textEntry.ts'
import { ActionCard } from '../../ui/page/ActionCard.tsx'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { Section } from '../../ui/page/Section.tsx'
import type { AccountState, SignedInUser } from '../model/accountState.ts'
import css from './AccountPage.module.css'
import { MailsButton } from './MailsButton.tsx'
import { useAccount } from './useAccount.ts'
import { useBlockedAccounts } from './useBlockedAccounts.ts'

type Props = { state: AccountState; user: SignedInUser; children?: ReactNode }

/**
 * While the display name is null, the field is empty and disabled, so that this emptiness cannot
 * be committed as a name; an empty string leaves it editable.
 */
export function SignedInAccount({ state, user, children }: Props) {
  const t = useMessages()
  // signOut and deleteAccount ask for confirmation themselves and changePassword opens its own
  // dialog, so the buttons need no questions of their own.
  const { signOut, changePassword, saveDisplayName, deleteAccount } = useAccount()
  const { showBlockedAccounts } = useBlockedAccounts()
  return (
    <>
      <KeyNotice state={state} />
      {state.isDeviceRemoved && <RemovedDevice />}
      {children}
      <Section title={user.email}>
        <div className={css.form}>
          <p className={css.note}>
            {state.isLocal
              ? t('This account lives on this computer: other computers and phones cannot reach it.')
              : t(
                  'Your songs, tags and layouts are encrypted before they leave this device. The server can read setlists, notes and what you share.',
                )}
          </p>
          <EntryField
            label={t('Display name')}
            help={t('How bandmates and friends see you.')}
            value={state.displayName ?? ''}
            rules={exactTextEntry}
            disabled={state.displayName === null}
            maxLength={100}
            onCommit={saveDisplayName}
          />
          <div className={css.buttons}>
            <Button icon={KeyRound} onClick={changePassword}>
              {t('Change password')}
            </Button>
            <Button onClick={showBlockedAccounts}>{t('Blocked accounts…')}</Button>
            <Button onClick={signOut}>{t('Sign out')}</Button>
          </div>
          {!state.isLocal && (
            <div className={css.links}>
              <MailsButton isLocal={false} />
            </div>
          )}
        </div>
      </Section>
      <ActionCard
        icon={Trash2}
        title={t('Delete my account')}
        description={t('Schedule your account for permanent deletion')}
        buttonLabel={`${t('Delete my account')}…`}
        destructive
        onPress={deleteAccount}
      />
    </>
  )
}

/** Why the songs of the account cannot be read here, and what helps. */
function KeyNotice({ state: { keyAccess } }: Pick<Props, 'state'>) {
  const t = useMessages()
  const { unlock, lookAgain, startWithNewKey } = useAccount()
  // With as const the tone stays the literal 'warning' when it is spread into Banner, instead of
  // widening to string.
  const notice = { tone: 'warning', icon: TriangleAlert } as const
  // The same dialog also comes up by itself; this button brings it back after it was sent away.
  if (keyAccess === 'locked')
    return (
      <Banner {...notice} actions={<Button onClick={unlock}>{t('Enter password')}</Button>}>
        {t('Enter your password to unlock your encrypted cloud data.')}
      </Banner>
    )
  if (keyAccess === 'newerFormat')
    return (
      <Banner {...notice}>
        {t('This account was set up by a newer version of Versaloom. Please update the app.')}
      </Banner>
    )
  // Any other value needs no notice. A value added to keyAccess later stays silent here until it
  // gets its own branch.
  if (keyAccess !== 'elsewhere') return null
  // Looking again gives nothing up and can be repeated. Starting with a new key asks for
  // confirmation and then for the password.
  return (
    <Banner
      {...notice}
      actions={
        <>
          <Button onClick={lookAgain}>{t('Look again')}</Button>
          <Button look="quiet" onClick={startWithNewKey}>{`${t('Go on without them')}…`}</Button>
        </>
      }
    >
      {t(
        'Your new password cannot open the songs on the server yet. Sign in with it on a device that has them: then they open here by themselves.',
      )}
    </Banner>
  )
}

/**
 * The button does not hide the banner: it stays until isDeviceRemoved in the account state is no
 * longer true.
 */
function RemovedDevice() {
  const t = useMessages()
  const { registerThisDevice } = useAccount()
  return (
    <Banner
      tone="warning"
      icon={MonitorSmartphone}
      actions={<Button onClick={registerThisDevice}>{t('Add this device again')}</Button>}
    >
      {t('This device was removed from your account on another one.')}
    </Banner>
  )
}
