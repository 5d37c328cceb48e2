/*
 * Shows notices to whoever leads a live session: one when she takes over from following, and one
 * for each request to lead. A single effect reads the session, `leads` and the mirrored members
 * and people, and runs again when they change; `onClose` receives its disposer.
 */
import { effect, type ReadonlySignal, untracked } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { ShownSession } from '../model/liveSession.ts'
import { participantLabel } from '../model/participantLabel.ts'
import type { LiveActions } from './createLiveActions.tsx'
import type { LiveNeeds } from './liveNeeds.ts'

type Needs = Pick<LiveNeeds, 'core' | 'messages' | 'snackBars' | 'onClose'> & {
  readonly leads: ReadonlySignal<boolean>
  readonly session: ReadonlySignal<ShownSession | undefined>
  readonly live: Pick<LiveActions, 'resolveLeadRequest'>
}

/** Whoever leads plays, and looks at the song: what the others want comes to her. */
export function tellLeader({ core, messages, snackBars, onClose, leads, session, live }: Needs): void {
  // Ids of requests already shown. Without it, each new run of the effect would show them again.
  const told = new Set<string>()
  let wasFollowing = false
  onClose(
    effect(() => {
      const { id, bandId } = session.value ?? {}
      // Worked out before `wasFollowing` is overwritten. Leading from the start gives no notice.
      const isNew = wasFollowing && leads.value
      wasFollowing = id !== undefined && !leads.value
      if (isNew)
        untracked(() =>
          snackBars.showAppSnackBar({
            area: 'band_live',
            message: messages.value('You are leading.'),
            replace: true,
          }),
        )
      if (!id || !bandId || !leads.value) return
      const members = mirrorOf(core.bands.members, bandId).value
      const requests = mirrorOf(core.live.people, id).value?.requests ?? []
      // Untracked, so that a change of `messages` alone doesn't run the effect again.
      untracked(() => {
        // Until the members are there, requests stay unmarked and wait for the next run.
        for (const request of members ? requests : []) {
          if (told.has(request.id)) continue
          told.add(request.id)
          const t = messages.value
          const name = participantLabel(members, request.userId)
          snackBars.showAppSnackBar({
            area: 'band_live',
            message: t('{name} wants to lead the session', { name }),
            milliseconds: 10_000,
            action: { label: t('Approve'), run: () => void live.resolveLeadRequest(request.id, 'approve') },
          })
        }
      })
    }),
  )
}
