/*
 * Builds the actions behind the live buttons, some of them plain calls into core.live. The others
 * add what must happen around the call: saving drafts before joining, moving to the leader once
 * following is on, or answering a refusal with a dialog or a notice. The actions are grouped by
 * the failure message that is handed to asActions with them.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { LiveStatus } from '../model/liveSession.ts'
import type { LiveNeeds } from './liveNeeds.ts'

type Needs = LiveNeeds & {
  readonly status: ReadonlySignal<LiveStatus>
  readonly returnToLeader: () => void
}

export type LiveActions = ReturnType<typeof createLiveActions>

/** What musicians do with a live session. */
export function createLiveActions(needs: Needs) {
  const { core, messages, dialogs, snackBars, drafts, status, asActions, returnToLeader } = needs
  const say = (message: string, milliseconds?: number) =>
    snackBars.showAppSnackBar({ area: 'band_live', message, milliseconds, replace: true })

  const join = async (sessionId: string): Promise<void> => {
    // What she has typed would wait until the session is over.
    if (needs.editor.editorShown.peek()) needs.editor.closeEditor()
    // Drafts are saved one after another and the join waits for the last, so a flush that fails
    // keeps it from happening.
    for (const songId of drafts.songEditDrafts.peek().keys())
      await drafts.flushSongDraft(songId, { reason: 'leaving' })
    await core.live.join(sessionId)
  }

  return {
    ...asActions({
      joinSession: join,
      leaveSession: core.live.leave,
      setFollowing: core.live.setFollowing,

      /** For who has opened another song, or moved away from the leader's line. */
      snapToLeader: async (): Promise<void> => {
        // returnToLeader does nothing while this window does not follow, so following has to be
        // switched on first.
        await core.live.setFollowing(true)
        returnToLeader()
      },

      takeOverSession: core.live.takeOver,
      resolveLeadRequest: core.live.resolveRequest,

      removeParticipant: async (sessionId: string, userId: string, name: string): Promise<void> => {
        await core.live.removeParticipant(sessionId, userId)
        say(messages.peek()("Member '{name}' removed", { name }), 2000)
      },
    }),

    ...asActions(
      {
        startSession: async (bandId: string, bandName: string): Promise<void> => {
          // A refusal is not treated as an error: it leads to the offer to join what already runs.
          if (await core.live.start(bandId)) return
          const t = messages.peek()
          const title = t('A live session is already active for {band}. Join it now?', { band: bandName })
          if (!(await showConfirmDialog(dialogs, { title, confirmLabel: t('Join session') }))) return
          // Looked up after the dialog, since the sessions may have changed while it was open. If
          // the band has none by then, nothing is joined.
          const session = status.peek().sessions.find((other) => other.bandId === bandId)
          if (session) await join(session.id)
        },
      },
      (t) => t('Could not start the live session.'),
    ),

    ...asActions(
      {
        endSession: async (sessionId: string): Promise<void> => {
          // A refusal gets its own explanation, apart from the failure message given to asActions.
          if (await core.live.end(sessionId)) return
          say(
            messages.peek()(
              'Could not end the session: you no longer lead it. Whoever leads now can end it.',
            ),
          )
        },
      },
      (t) => t('Could not end the live session.'),
    ),

    ...asActions({ requestLead: core.live.requestLead }, (t) =>
      t('Could not send the request. You may already have a pending request.'),
    ),
  }
}
