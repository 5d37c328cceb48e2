/*
 * Builds the account actions that forms and panels call, and starts two watchers on the mirrored
 * account state: one asks open questions in dialogs, the other tells when the key could not be
 * saved. Actions wrapped by answering turn an error into a failure text for their form; the others
 * let it reach asActions. Signing out and deleting the account first go through
 * settleUnsavedEdits, which can call them off. The account's own dialogs are imported only when
 * they are about to be shown.
 */
import { computed, effect } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { UnsavedChangesChoice } from '../../editor/page/UnsavedChangesDialog.tsx'
import { maker } from '../../l10n/model/maker.ts'
import { describeErrorForUser } from '../../log/model/describeErrorForUser.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import { showTypeToConfirmDialog } from '../../ui/page/TypeToConfirmDialog.tsx'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { BandTransfers } from '../model/accountDeletion.ts'
import type { AuthLinkOutcome } from '../model/authLinkOutcome.ts'
import type { DeviceRosterEntry } from '../model/deviceRosterEntry.ts'
import { formatIsoDate } from '../model/formatIsoDate.ts'
import { askOpenQuestion } from './askOpenQuestion.ts'
import { createAnswering } from './useAttempt.ts'

type Needs = PageNeeds & {
  readonly drafts: SongDrafts
  readonly theater: Pick<Theater, 'theaterMode'>
}

/**
 * Derived from the returned object, so a new action reaches the type behind useAccount without a
 * second declaration.
 */
export type AccountActions = ReturnType<typeof createAccountActions>

const seconds = 1000

/** What a musician does with her account, and what it asks her by itself. */
export function createAccountActions(needs: Needs) {
  const { core, messages, dialogs, snackBars, perform, asActions, uiPreferences, browser, drafts, onClose } =
    needs
  const { account } = core
  // Can be empty, so readers use ?. or check it first. Reading value subscribes a running effect
  // or computed, peek does not.
  const state = mirrorOf(account.state)

  /** Long enough to be read. */
  const readingTime = (message: string) => Math.min(4 * seconds + 60 * message.length, 12 * seconds)
  // Longer texts pass their readingTime: 50 characters give 4000 + 3000 = 7000 ms, and from 134
  // characters on the limit of 12000 ms holds.
  const say = (message: string, milliseconds = 4 * seconds) =>
    snackBars.showAppSnackBar({ area: 'account', message, milliseconds, replace: true })

  // The messages are read when an error occurs, so the failure is worded in the language of that
  // moment.
  const answering = createAnswering((error) => describeErrorForUser(messages.peek(), error))

  /** What was written and not saved would belong to nobody. Returns whether she may go. */
  const settleUnsavedEdits = async (): Promise<boolean> => {
    // A copy of the keys, since the loops below drop and save the very drafts that are listed
    // here.
    const waiting = [...drafts.songEditDrafts.peek().keys()]
    if (waiting.length === 0) return true
    // With any other autosave mode nothing is asked and the drafts are simply saved.
    if (uiPreferences.peek().autosaveMode === 'off') {
      const { UnsavedChangesDialog } = await import('../../editor/page/UnsavedChangesDialog.tsx')
      const choice = await dialogs.show<UnsavedChangesChoice>((answer) => (
        <UnsavedChangesDialog of={waiting.length} onAnswer={answer} />
      ))
      if (choice === 'dontSave') for (const songId of waiting) drafts.dropSongDraft(songId)
      // 'dontSave' has dropped the drafts and returns true. A dialog closed without a choice
      // returns false and leaves the drafts alone. Only 'save' goes on to the loop below.
      if (choice !== 'save') return choice === 'dontSave'
    }
    for (const songId of waiting) await drafts.flushSongDraft(songId, { reason: 'wished' })
    // A draft that is still there was not saved or was written meanwhile, so she must not go yet.
    return drafts.songEditDrafts.peek().size === 0
  }

  const leave = async (): Promise<void> => {
    if (await settleUnsavedEdits()) await account.signOut()
  }

  // An owner comes with a question the account asks by itself: its dialog is queued and bound to
  // that signal. Without one, as after a press of a button, the dialog does not join the queue.
  const askForPassword = async (purpose: 'unlock' | 'newKey', owner?: AbortSignal): Promise<void> => {
    const { UnlockDialog } = await import('./UnlockDialog.tsx')
    const ask = (answer: (done: true) => void) => (
      <UnlockDialog purpose={purpose} onDone={() => answer(true)} />
    )
    await (owner ? dialogs.showQueuedDialog(ask, owner) : dialogs.show(ask))
  }

  const chooseNewPassword = async (isRecovery: boolean): Promise<void> => {
    const { PasswordChangeDialog } = await import('./PasswordChangeDialog.tsx')
    const outcome = await dialogs.show<'changed' | 'forgotten'>((answer) => (
      <PasswordChangeDialog isRecovery={isRecovery} onAnswer={answer} />
    ))
    // Goes over to the reset mail, and the next line then ends this. Without a known email,
    // requestPasswordReset only asks for one.
    if (outcome === 'forgotten') await requestPasswordReset(state.peek()?.user?.email ?? '')
    if (outcome !== 'changed') return
    const t = messages.peek()
    const notice = isRecovery
      ? t('Password updated. You can now sign in with the new password.')
      : t(
          'Password changed. Your library did not have to be re-encrypted, so it was over in seconds — sign in again with the new password on your other devices.',
        )
    say(notice, readingTime(notice))
  }

  // An outcome without a text gives undefined and nothing is said, as for 'newPassword', where the
  // password dialog brings its own notice.
  const linkNotice = (outcome: AuthLinkOutcome): string | undefined => {
    const t = messages.peek()
    const notices: Partial<Record<AuthLinkOutcome, string>> = {
      signedIn: t('Your email is already confirmed — you are all set.'),
      done: t('Sign-in link confirmed.'),
      confirmed: t('Address confirmed. Please sign in.'),
      otherDevice: t('Address confirmed. Continue on the device where you requested the confirmation.'),
      otherDevicePassword: t(
        'This reset link was requested on another device. Open it there, or request a new one here.',
      ),
      expired: t('This link has expired. Request a new confirmation email.'),
      notALink: t('This is no link from an email of Versaloom. Copy the whole link and paste it again.'),
    }
    return notices[outcome]
  }

  // Returns only after the password dialog has closed, which keeps that dialog inside the gate
  // held by openAuthLink.
  const followLink = async (link: string): Promise<AuthLinkOutcome> => {
    const outcome = await account.openAuthLink(link)
    if (outcome === 'newPassword') await chooseNewPassword(true)
    return outcome
  }
  // False only for text that is no link of the account; an expired link was recognised and gives
  // true.
  const openAuthLink = async (link: string): Promise<boolean> => {
    // A link can sign her in without a password. She is about to choose one: nobody must ask for it meanwhile.
    const outcome = await dialogs.runUnderDialogGate(() => followLink(link))
    const notice = linkNotice(outcome)
    if (notice) say(notice, readingTime(notice))
    return outcome !== 'notALink'
  }

  /** Where the mails of the account are, or a place for a link of theirs. */
  const showMails = async (): Promise<void> => {
    // An empty state counts as not local, so only an account known to be local gets the list of
    // mails.
    if (!state.peek()?.isLocal) {
      const { MailLinkDialog } = await import('./MailLinkDialog.tsx')
      await dialogs.show<true>((answer) => <MailLinkDialog onDone={() => answer(true)} />)
      return
    }
    const { LocalMailsDialog } = await import('./LocalMailsDialog.tsx')
    const mails = await account.readMails()
    const link = await dialogs.show<string>((answer) => <LocalMailsDialog mails={mails} onOpen={answer} />)
    // Closing the list without opening a mail gives no link, and nothing follows.
    if (link) await openAuthLink(link)
  }

  const requestPasswordReset = async (email: string): Promise<void> => {
    const t = messages.peek()
    if (!email) return say(t('Enter your email first.'))
    const isSure = await showConfirmDialog(dialogs, {
      title: t('A reset will not unlock your cloud library'),
      message: t(
        'Your songs are encrypted with your password before they leave the device, so nobody — not even we — can open them without it. A reset gets your account back, but everything already in the cloud stays locked unless you sign in again on a device that still holds the key. Send the reset email?',
      ),
      confirmLabel: t('Send reset email'),
    })
    if (!isSure) return
    await account.sendPasswordResetEmail(email)
    // For a local account the mail is not in an inbox but in the list that showMails opens next.
    if (!state.peek()?.isLocal) say(t('Password reset email sent. Check your inbox.'))
    await showMails()
  }

  const restoreOrLeave = async (deletionTime: number, owner: AbortSignal): Promise<void> => {
    const { DeletionPendingDialog } = await import('./DeletionPendingDialog.tsx')
    const choice = await dialogs.showQueuedDialog<'restore' | 'signOut'>(
      (answer) => <DeletionPendingDialog time={deletionTime} onAnswer={answer} />,
      owner,
    )
    // If unsaved edits call this off, she stays signed in and the deletion stays pending.
    if (choice === 'signOut') await leave()
    if (choice !== 'restore') return
    await account.restoreAccount()
    say(messages.peek()('Account restored. Welcome back!'), 8 * seconds)
  }

  const offerSignIn = async (email: string, owner: AbortSignal): Promise<void> => {
    const { ReSignInDialog } = await import('./ReSignInDialog.tsx')
    const ask = (answer: (done: true) => void) => <ReSignInDialog email={email} onDone={() => answer(true)} />
    await dialogs.showQueuedDialog(ask, owner)
    // The signal is aborted when the question changes or a song goes on stage. The core is told
    // that she was asked only if the question was still open when the dialog ended.
    if (owner.aborted) return
    await account.askedToSignInAgain()
  }

  /** What the account asks by itself. */
  const openQuestion = computed(() => {
    // At most one question is open, in this order: pending deletion, locked key, ended session.
    // The time or email is part of the string, so a new deletion time makes a new question, while
    // other changes of the state give an equal string and do not disturb a dialog that is open.
    if (!state.value) return undefined
    const { user, keyAccess, deletionTime, asksToSignInAgain, endedEmail } = state.value
    if (user && deletionTime !== null) return `deletion ${deletionTime}`
    if (user && keyAccess === 'locked') return 'unlock'
    return asksToSignInAgain && endedEmail ? `sign in ${endedEmail}` : undefined
  })
  onClose(
    askOpenQuestion({
      question: openQuestion,
      isOnStage: needs.theater.theaterMode,
      ask: (question, owner) => {
        // This runs inside the effect of askOpenQuestion, so reading value here would subscribe it
        // to the whole state, and any change would abort the open dialog. The state cannot be
        // empty, because an open question was just computed from it.
        const { deletionTime, endedEmail } = state.peek()!
        return perform('account question', () => {
          if (question === 'unlock') return askForPassword('unlock', owner)
          return question.startsWith('deletion')
            ? restoreOrLeave(deletionTime!, owner)
            : offerSignIn(endedEmail!, owner)
        })
      },
    }),
  )
  // Narrowed to the one flag, so that other changes of the account state do not repeat the notice.
  const isKeyUnkept = computed(() => state.value?.isKeyUnkept)
  onClose(
    effect(() => {
      if (!isKeyUnkept.value) return
      const t = messages.peek()
      say(
        t(
          'Your encrypted cloud data is unlocked for this session, but the key could not be saved on this device. After the next restart you will be asked for your password again.',
        ),
        10 * seconds,
      )
    }),
  )
  // Runs once, at creation, and nobody waits for it.
  if (browser.handedLink) void perform('openAuthLink', () => openAuthLink(browser.handedLink!))

  return asActions(
    {
      signInWithPassword: answering(account.signInWithPassword),
      signUp: answering(account.signUp),
      unlockWithPassword: answering(account.unlockWithPassword),
      startWithNewKeyUnder: answering(account.startWithNewKey),
      setPassword: answering(account.changePassword),
      setNewPasswordAfterRecovery: answering(account.setNewPasswordAfterRecovery),

      openAuthLink,
      settleUnsavedEdits,
      unlock: () => askForPassword('unlock'),
      // The recovery variant is reached only by following a link.
      changePassword: () => chooseNewPassword(false),
      saveDisplayName: account.saveDisplayName,
      // The wrapper keeps the click event of a button from being passed on to the core.
      registerThisDevice: () => account.registerThisDevice(),

      lookAgain: async (): Promise<void> => {
        await account.lookAgain()
        // Read after the attempt: if the key is still elsewhere, nothing on the panel changes, so
        // she has to be told.
        if (state.peek()?.keyAccess === 'elsewhere')
          say(messages.peek()('The songs cannot be opened yet. Sign in on a device that has them first.'))
      },

      /** Only she can decide that nobody will open the old songs any more. */
      startWithNewKey: async (): Promise<void> => {
        const t = messages.peek()
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Go on without the songs on the server?'),
          message: t(
            'What no device of yours can open any more stays closed for good. The songs on this device are kept.',
          ),
          confirmLabel: t('Go on without them'),
          destructive: true,
        })
        // Nothing is given up yet at this point: the new key is started only when the password is
        // submitted in that dialog.
        if (isSure) await askForPassword('newKey')
      },

      requestPasswordReset,

      resendConfirmation: async (email: string): Promise<void> => {
        const t = messages.peek()
        // Rounded up, so 1200 ms give 2 and a single millisecond still gives 1. Rounding down
        // would turn the last moments into 0 and send too early.
        const wait = Math.ceil((await account.resendCooldownRemaining()) / seconds)
        if (wait > 0)
          return say(t('Please wait {count} more seconds before asking for another email.', { count: wait }))
        await account.resendSignUpEmail(email)
        say(t('We sent the confirmation link to {email} again.', { email }))
      },

      showMails,

      signOut: async (): Promise<void> => {
        const t = messages.peek()
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Sign out?'),
          message: t(
            "Signing out clears your session and encryption key on this device. You'll need to sign in again to sync your library across devices.",
          ),
          confirmLabel: t('Sign out'),
        })
        if (isSure) await leave()
      },

      // A name that is missing or only blanks is replaced by the platform in the question, which
      // is why it uses || and not ??.
      removeDevice: async ({ deviceId, deviceName, platform }: DeviceRosterEntry): Promise<void> => {
        const t = messages.peek()
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Remove this device?'),
          message: t(
            '“{deviceName}” will be removed from your device list. If that device is still installed and signed in, it will reappear the next time it syncs.',
            { deviceName: deviceName?.trim() || platform },
          ),
          confirmLabel: t('Remove', 'device'),
          destructive: true,
        })
        if (isSure) await account.removeDevice(deviceId)
      },

      deleteAccount: async (): Promise<void> => {
        const t = messages.peek()
        const email = state.peek()?.user?.email
        // The email is what she must type to confirm, so without it there is nothing to compare
        // with.
        if (!email) return
        // Without the list, a band could go with its owner and take everybody's songs along.
        const bands = await account.readBandsNeedingTransfer()
        // The empty object means that no band has to be handed over. A transfer dialog closed
        // without an answer makes it undefined, and that ends the deletion below.
        let transfers: BandTransfers | undefined = {}
        if (bands.length > 0) {
          const { BandTransferDialog } = await import('./BandTransferDialog.tsx')
          transfers = await dialogs.show<BandTransfers>((answer) => (
            <BandTransferDialog bands={bands} onAnswer={answer} />
          ))
        }
        if (!transfers) return
        // The date in this question is reckoned from the clock of this device; the notice at the
        // end uses the time the core returns.
        const isSure = await showTypeToConfirmDialog(dialogs, {
          title: t('Delete this account?'),
          explanation: t(
            'This will schedule your account for permanent deletion in 30 days. During the grace window you can sign in to restore it, or email {supportEmail}. After {date} your songs, setlists, bands, custom chords and plan record will be permanently deleted from our servers.',
            { ...maker, date: formatIsoDate(new Date(Date.now() + 30 * 24 * 3600 * seconds)) },
          ),
          confirmName: email,
          fieldLabel: t('Type your email ({email}) to confirm deletion.', { email }),
          confirmLabel: t('Delete account'),
        })
        // Edits are settled only once she is sure, but before the request, so stopping here leaves
        // the account as it was.
        if (!isSure || !(await settleUnsavedEdits())) return
        const time = await account.requestAccountDeletion(transfers)
        say(
          t('Account scheduled for deletion on {date}. Sign in any time before then to restore.', {
            date: formatIsoDate(new Date(time)),
          }),
          8 * seconds,
        )
      },
    },
    (t) => describeErrorForUser(t, undefined),
  )
}
