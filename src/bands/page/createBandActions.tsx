/*
 * Keeps which band is chosen and how the list is filtered, and carries out what a musician does
 * with bands: usually a dialog first, then the call to the core, then a notice or an offer to
 * undo. The rows are mirrored from the core, so `filteredBands` and `selectedBand` follow changes
 * there without any action setting them. A question about a band deleted by its owner runs beside
 * the actions and ends in the same `leaveBand` as leaving by choice.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { askOpenQuestion } from '../../account/page/askOpenQuestion.ts'
import { createAnswering } from '../../account/page/useAttempt.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { userFacingErrorText } from '../../log/model/userFacingErrorText.ts'
import type { Connection } from '../../people/model/connection.ts'
import type { PeopleActions } from '../../people/page/createPeopleActions.tsx'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { BandRole } from '../model/bandRole.ts'
import type { BandMemberRow, BandRow } from '../model/bandRow.ts'
import type { BandContentChoice, BandExit } from './BandContentChoiceDialog.tsx'

type Needs = PageNeeds & {
  readonly people: Pick<PeopleActions, 'ensureTermsAccepted'>
  readonly theater: Pick<Theater, 'theaterMode'>
}

export type BandActions = ReturnType<typeof createBandActions>

/** The bands of this window, and what a musician does with them. */
export function createBandActions(needs: Needs) {
  const { core, messages, shell, dialogs, snackBars, perform, asActions, onClose, people, maySend } = needs
  const { bands: bandsCore } = core
  const bands = mirrorOf(bandsCore.bands)
  const account = mirrorOf(core.account.state)
  // Holds the id and not the row, so that `selectedBand` shows a changed row and becomes undefined
  // once the row is gone.
  const chosenId = signal<string | undefined>(undefined)
  // Counts choices of the same band too: writing an equal id to `chosenId` notifies nobody, but
  // the count does, and `refreshFocusedBand` listens to it.
  const bandsOpened = signal(0)
  // `createBand` puts the id of the new band here. It is returned writable, unlike `bandsOpened`.
  const pendingBandRenameId = signal<string | undefined>(undefined)
  const bandFilter = signal({ search: '', showsDeleted: false })

  const filteredBands = computed(() => {
    const { search, showsDeleted } = bandFilter.value
    const wanted = search.trim().toLowerCase()
    // The search ' Rock ' becomes 'rock' and finds 'The Rockets'; an empty one finds every name.
    // Deleted bands replace the others in the list and never mix with them. As long as the mirror
    // holds no list, the result is undefined and not an empty list.
    return bands.value?.filter(
      ({ name, isDeleted }) => isDeleted === showsDeleted && name.toLowerCase().includes(wanted),
    )
  })
  /** None as well when another device has ended it. */
  const selectedBand = computed(() => bands.value?.find(({ id }) => id === chosenId.value))

  const say = (message: string) => snackBars.showAppSnackBar({ area: 'band', message, replace: true })
  const offerUndo = (message: string, undo: () => unknown) => needs.offerUndo({ area: 'band', message, undo })
  const answering = createAnswering((error) => userFacingErrorText(messages.peek(), error))

  const selectBand = (id: string): void => {
    chosenId.value = id
    bandsOpened.value++
    shell.bringCentreToFront()
  }

  const askForContent = async (
    band: BandRow,
    exit: BandExit,
    owner?: AbortSignal,
  ): Promise<BandContentChoice | undefined> => {
    const { BandContentChoiceDialog } = await import('./BandContentChoiceDialog.tsx')
    const ask = (answer: (choice: BandContentChoice) => void) => (
      <BandContentChoiceDialog bandName={band.name} exit={exit} onAnswer={answer} />
    )
    // With an `owner` the question joins the queue and is tied to that signal; what she started
    // herself is shown directly.
    return owner ? dialogs.showQueuedDialog(ask, owner) : dialogs.show(ask)
  }

  const leaveBand = async (band: BandRow, exit: BandExit, owner?: AbortSignal): Promise<void> => {
    const choice = await askForContent(band, exit, owner)
    // Without a choice she stays in the band, and neither the sidebar nor a notice follows.
    if (!choice) return
    await bandsCore.leaveBand(band.id, choice === 'keepAsOwn')
    // On a phone, nothing is left where the band was.
    shell.showSidebar()
    say(messages.peek()('You have left {bandName}.', { bandName: band.name }))
  }

  /** Its owner has deleted a band: the songs in it are not hers alone. */
  const deletedBand = computed(() =>
    bands.value?.find(({ isDeleted, role }) => isDeleted && role !== null && role !== 'owner'),
  )
  onClose(
    askOpenQuestion({
      question: computed(() => deletedBand.value?.id),
      isOnStage: needs.theater.theaterMode,
      ask: (_, owner) =>
        perform('band deleted', async () => {
          // Looks again at the moment of asking: the band may have been restored or removed since
          // the question arose, and then there is nothing to ask.
          const band = deletedBand.peek()
          if (band) await leaveBand(band, 'deletedByOwner', owner)
        }),
    }),
  )

  /** Comes before whatever reaches other people. Without an account it leads to one. */
  const mayReachOthers = async (): Promise<boolean> => {
    // An undefined reply about the terms counts as a no.
    if (account.peek()?.user) return (await people.ensureTermsAccepted()) ?? false
    const { AccountNeededDialog } = await import('../../people/page/AccountNeeded.tsx')
    await dialogs.show<void>((answer) => <AccountNeededDialog onLeave={answer} />)
    // Stays false even if she gets an account from the dialog, so the action ends here and she has
    // to start it again.
    return false
  }

  const editMember = async (bandId: string, member?: BandMemberRow): Promise<void> => {
    const { MemberDialog } = await import('./MemberDialog.tsx')
    const added = await dialogs.show<{ readonly name: string; readonly id?: string | undefined }>(
      (answer) => <MemberDialog bandId={bandId} member={member} onDone={answer} />,
    )
    // The same dialog adds and edits; only a new member gets a notice.
    if (!added || member) return
    const message = messages.peek()("Member '{name}' added", { name: added.name })
    const { id } = added
    // Undoing needs the id of the new row, so without one there is just the message.
    if (id) offerUndo(message, () => bandsCore.removeMember(id))
    else say(message)
  }

  return {
    bandFilter,
    filteredBands,
    selectedBand,
    bandsOpened: bandsOpened as ReadonlySignal<number>,
    pendingBandRenameId,

    ...asActions({
      selectBand,

      createBand: async (): Promise<void> => {
        if (!maySend('band')) return
        const id = await bandsCore.createBand(messages.peek()('New band'))
        // A search for 'jazz', or the view of deleted bands, would hide the new band from
        // `filteredBands` although it is selected.
        bandFilter.value = { search: '', showsDeleted: false }
        pendingBandRenameId.value = id
        selectBand(id)
      },

      joinBand: async (): Promise<void> => {
        if (!(await mayReachOthers())) return
        const { JoinBandDialog } = await import('./JoinBandDialog.tsx')
        const bandId = await dialogs.show<string>((answer) => <JoinBandDialog onJoined={answer} />)
        // No id means that the dialog closed without joining; the filter and the selection then
        // stay as they were.
        if (!bandId) return
        bandFilter.value = { search: '', showsDeleted: false }
        selectBand(bandId)
        say(messages.peek()('You are now a member of this band.'))
      },

      renameBand: (id: string, name: string) => bandsCore.editBand(id, { name }),
      describeBand: (id: string, description: string) => bandsCore.editBand(id, { description }),

      deleteBand: async (band: BandRow): Promise<void> => {
        const { id, name } = band
        const choice = await askForContent(band, 'deleting')
        if (!choice) return
        await bandsCore.deleteBand(id, choice === 'keepAsOwn')
        shell.showSidebar()
        // Undo restores by `id` alone, through the same core call as the action `restoreBand`.
        offerUndo(messages.peek()("Band '{bandName}' deleted", { bandName: name }), () =>
          bandsCore.restoreBand(id),
        )
      },

      restoreBand: ({ id }: BandRow) => bandsCore.restoreBand(id),
      leaveBand: (band: BandRow) => leaveBand(band, 'leaving'),

      invite: async ({ id, name }: BandRow): Promise<void> => {
        if (!(await mayReachOthers())) return
        const { InviteDialog } = await import('./InviteDialog.tsx')
        await dialogs.show<void>(() => <InviteDialog bandId={id} bandName={name} />)
      },

      editMember,

      addConnection: async (bandId: string, { id, userId, name }: Connection): Promise<void> => {
        // `userId` names the account, while the connection's own id goes in as `artistId`;
        // swapping them would link the wrong records.
        await bandsCore.addAccount(bandId, { userId, name, plays: '', artistId: id })
        say(messages.peek()("Member '{name}' added", { name }))
      },

      moveMember: bandsCore.moveMember,

      removeMember: async ({ id, name }: BandMemberRow): Promise<void> => {
        await bandsCore.removeMember(id)
        offerUndo(messages.peek()("Member '{name}' removed", { name }), () => bandsCore.restoreMember(id))
      },

      removeAccount: async (bandId: string, { membershipId, name }: BandMemberRow): Promise<void> => {
        const t = messages.peek()
        // Unlike `removeMember`, this offers no undo afterwards, so the confirmation is the one
        // chance to stop.
        const isSure = await showConfirmDialog(dialogs, {
          title: t('Remove member?'),
          message: t('Remove {name} from the band? They will lose access immediately.', { name }),
          confirmLabel: t('Remove member'),
          destructive: true,
        })
        // The `!` takes a `membershipId` for granted: pass only rows that have one. The same holds
        // for `changeRole`.
        if (isSure) await bandsCore.removeAccount(bandId, membershipId!)
      },

      // Picking the role that the member already has, such as 'admin' for an admin, sends nothing
      // to the core.
      changeRole: (bandId: string, { membershipId, role }: BandMemberRow, next: BandRole) =>
        role === next ? undefined : bandsCore.changeRole(bandId, membershipId!, next),

      // Forms tell by themselves what went wrong.
      createInvite: answering(bandsCore.createInvite),
      redeemInvite: answering(bandsCore.redeemInvite),
      addMember: answering(bandsCore.addMember),
      addAccount: answering(bandsCore.addAccount),
      saveMember: answering(bandsCore.editMember),
    }),
  }
}
