/*
 * Builds the actions by which a musician deals with others: connecting, sharing, receiving,
 * blocking and reporting. Typically a dialog, imported on demand, collects an answer, a call to
 * core's people does the work, and a snack bar tells the outcome. Connecting and sharing first
 * pass through the acceptance of the terms. Failures go two ways: calls wrapped by answering leave
 * the telling to the form that made them, while work run through attempt reports in a snack bar.
 * Values are read with peek inside actions, and with value only where a change must run something
 * again.
 */
import { computed, effect } from '@preact/signals-core'
import { createAnswering } from '../../account/page/useAttempt.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { SafetyTarget } from '../model/abuseReport.ts'

type Needs = PageNeeds & {
  readonly drafts: Pick<SongDrafts, 'songEditDrafts'>
  readonly setlists: Pick<Setlists, 'selectSetlist'>
  readonly songScreen: Pick<SongScreen, 'selectSong'>
}

export type PeopleActions = ReturnType<typeof createPeopleActions>

/** What a window offers to share. */
export interface Shareable {
  readonly kind: 'song' | 'setlist'
  readonly id: string
  readonly title: string
}

/** What a musician does with the people whom she knows. */
export function createPeopleActions(needs: Needs) {
  const { core, messages, dialogs, snackBars, asActions, browser, drafts, setlists, songScreen, onClose } =
    needs
  const { people } = core
  const account = mirrorOf(core.account.state)
  // The messages are read when an error arrives, not when the actions are built, so the text comes
  // in the language set at that moment.
  const answering = createAnswering((error) => userFacingErrorText(messages.peek(), error))

  // The tone is spread in only when given, so an ordinary message has no tone key at all instead
  // of one that is undefined.
  const say = (message: string, tone?: 'danger') =>
    snackBars.showAppSnackBar({ area: 'people', message, replace: true, ...(tone && { tone }) })

  // Computed down to the id, so that other changes of the account, which leave the id alone, do
  // not run the effect below again.
  const userId = computed(() => account.value?.user?.id)

  /** Whoever comes back to the app wants to see what came meanwhile. */
  onClose(
    effect(() => {
      // Runs on sign-in, on a change of user and when the app becomes visible again. While nobody
      // is signed in, visibility is not even read. The catch is needed because nobody awaits the
      // promise: a failed refresh would otherwise surface as an unhandled rejection.
      if (userId.value && browser.isVisible.value) void people.refreshInbox().catch(() => {})
    }),
  )

  /** Comes before whatever reaches other people. */
  const ensureTermsAccepted = async (): Promise<boolean> => {
    if (await people.hasAcceptedTerms()) return true
    const { TermsDialog } = await import('./TermsDialog.tsx')
    // A dialog closed without accepting answers undefined, which counts as a refusal, so callers
    // can rely on a plain boolean.
    return (await dialogs.show<true>((answer) => <TermsDialog onAccepted={() => answer(true)} />)) ?? false
  }

  const connect = async (): Promise<void> => {
    if (!(await ensureTermsAccepted())) return
    const { ConnectDialog } = await import('./ConnectDialog.tsx')
    const name = await dialogs.show<string>((answer) => <ConnectDialog onConnected={answer} />)
    // An undefined name means that the dialog was closed without entering a code. That is no
    // reason to stop: the refresh below still has to run.
    if (name !== undefined) say(messages.peek()('Connected with {name}.', { name }))
    // Also those who have entered her code while it was shown.
    await people.refreshConnections().catch(() => {})
  }

  const share = async (thing: Shareable): Promise<void> => {
    // Checked before the terms, so somebody without an account is told that one is needed and gets
    // no further.
    if (!userId.peek()) {
      const { AccountNeededDialog } = await import('./AccountNeeded.tsx')
      return void (await dialogs.show<void>((answer) => <AccountNeededDialog onLeave={answer} />))
    }
    if (!(await ensureTermsAccepted())) return
    // Not awaited, so that the dialog need not wait for the server. If the refresh fails, sharing
    // goes on regardless.
    void people.refreshConnections().catch(() => {})
    const { ShareDialog } = await import('./ShareDialog.tsx')
    const sent = await dialogs.show<{ readonly recipients: number; readonly missingSheets: number }>(
      (answer) => <ShareDialog thing={thing} onSent={answer} />,
    )
    if (!sent) return
    const t = messages.peek()
    const { recipients, missingSheets } = sent
    // With 3 recipients and 0 missing sheets, the 0 is filtered out and only the first sentence
    // remains; with 2 missing sheets, both sentences are joined by a space.
    say(
      [
        t('Sent to {count} musicians.', { count: recipients }),
        missingSheets &&
          t('{count} sheets are not on this device and stayed behind.', { count: missingSheets }),
      ]
        .filter(Boolean)
        .join(' '),
    )
  }

  /** The others have gone, or the server was not reached: either way she knows what did not happen. */
  const attempt = async (work: () => Promise<void>, failure: string): Promise<boolean> => {
    // Never rejects because of the work: the failure is told here, and the boolean only lets the
    // caller decide whether a message of success may follow.
    try {
      await work()
      return true
    } catch {
      say(failure, 'danger')
      return false
    }
  }

  return asActions({
    ensureTermsAccepted,
    connect,
    share,

    // Forms tell by themselves what went wrong.
    createConnectCode: answering(people.createConnectCode),
    redeemConnectCode: answering(people.redeemConnectCode),
    acceptTerms: answering(people.acceptTerms),
    unblockUser: answering(people.unblockUser),
    readBlockedAccounts: answering(people.readBlockedAccounts),
    fileAbuseReport: answering(people.fileAbuseReport),
    declineShare: answering(people.declineShare),

    /** In the background: offline, the list stays as it is. */
    refreshConnections: () => people.refreshConnections().catch(() => {}),
    refreshInbox: people.refreshInbox,

    sendShare: answering(({ kind, id }: Shareable, recipientIds: readonly string[]) => {
      // A song being edited is sent with the text of its draft, which the id alone would not
      // carry. Without a draft, and for any setlist, this stays undefined.
      const unsavedText = kind === 'song' ? drafts.songEditDrafts.peek().get(id)?.chordproText : undefined
      return people.sendShare({ kind, id, unsavedText }, recipientIds)
    }),

    receiveShare: answering(async (id: string): Promise<void> => {
      const { songs: count, sender, setlist, lastSongId, setlistId } = await people.receiveShare(id)
      // Either id may be absent, and then the current selection stays. Both are selected before
      // the message appears, so what it speaks of is already chosen.
      if (lastSongId) songScreen.selectSong(lastSongId)
      if (setlistId) setlists.selectSetlist(setlistId)
      const t = messages.peek()
      // The setlist is its name here, and undefined when songs came alone: 3 songs from Ann give
      // "Added 3 songs from Ann." The comparison with undefined keeps the wording for setlists
      // even if the name is empty.
      say(
        setlist === undefined
          ? t('Added {count} songs from {sender}.', { count, sender })
          : t('Added setlist "{setlistName}" with {count} songs from {sender}.', {
              setlistName: setlist,
              count,
              sender,
            }),
      )
    }),

    // This userId is the other person's and hides the signal of the same name above, which holds
    // the musician's own.
    disconnect: async ({ userId, label: name }: SafetyTarget): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Disconnect from {name}?', { name }),
        message: t(
          'You will no longer see each other under People and cannot share with each other until you connect again with a new code.',
        ),
        confirmLabel: t('Disconnect'),
        destructive: true,
      })
      const failure = t('Disconnecting failed. Check your connection and try again.')
      if (isSure) await attempt(() => people.disconnect(userId), failure)
    },

    block: async ({ userId, label: name }: SafetyTarget): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Block {name}?', { name }),
        message: t(
          '{name} can no longer connect with you, send you shares or add you to a band, and neither can you. Your connection ends and pending shares between you are withdrawn. {name} is not told. Bands you are both in stay as they are — you can leave them.',
          { name },
        ),
        confirmLabel: t('Block'),
        destructive: true,
      })
      const failure = t('Blocking failed. Check your connection and try again.')
      // Success is told only when attempt returned true. When it returned false it has already
      // shown the failure, so nothing more is said.
      if (isSure && (await attempt(() => people.blockUser(userId, name), failure)))
        say(t('{name} is blocked.', { name }))
    },

    /** `preview` is what the musician sees of a share. */
    report: async (target: SafetyTarget, preview?: string): Promise<void> => {
      const { ReportDialog } = await import('./ReportDialog.tsx')
      const sent = await dialogs.show<{ readonly alsoBlocks: boolean }>((answer) => (
        <ReportDialog target={target} preview={preview} onSent={answer} />
      ))
      // Closing the dialog without sending ends it here: no thanks, and nobody is blocked.
      if (!sent) return
      const t = messages.peek()
      // A local account has its server on this computer, so the text must not claim that the
      // report was sent anywhere.
      const thanks = account.peek()?.isLocal
        ? t('The report was stored on this computer.')
        : t('Thanks — your report was sent. We review it within 24 hours.')
      if (!sent.alsoBlocks) return say(thanks)
      const failure = t('Blocking failed. Check your connection and try again.')
      // One message closes the whole action: the thanks once blocking has worked too, or otherwise
      // the failure that attempt shows.
      if (await attempt(() => people.blockUser(target.userId, target.label), failure)) say(thanks)
    },

    readTerms: async (): Promise<void> => {
      const { TermsOfUse } = await import('./TermsOfUse.tsx')
      await dialogs.show<void>(() => <TermsOfUse />)
    },

    showBlockedAccounts: async (): Promise<void> => {
      const { BlockedAccountsDialog } = await import('./BlockedAccountsDialog.tsx')
      await dialogs.show<void>(() => <BlockedAccountsDialog />)
    },
  })
}
