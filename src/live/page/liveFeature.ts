/*
 * Wires the live feature together: it takes the live status from the core, derives whether this
 * user leads or follows and in which session, and gives the same signals to following, leading and
 * the actions. Following is set up first because it returns what the other two need. The status
 * and the actions then reach the page as one object through a context.
 */
import { computed } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { noSessions } from '../model/liveSession.ts'
import { createLiveActions } from './createLiveActions.tsx'
import { followInWindow } from './followInWindow.ts'
import { LiveBadge } from './LiveBadge.tsx'
import { leadFromWindow } from './leadFromWindow.ts'
import type { LiveNeeds } from './liveNeeds.ts'
import { tellLeader } from './tellLeader.ts'
import { LiveContext } from './useLive.ts'

/** A band plays together: one leads, and all screens follow. */
export function createLiveFeature(needs: LiveNeeds) {
  const { core, onClose } = needs
  const arrived = mirrorOf(core.live.status)
  // The core knows by it that a window is there to play from.
  onClose(arrived.subscribe(() => {}))
  // Until the status arrives from the core, what is built on it works with noSessions and not with
  // undefined.
  const status = computed(() => arrived.value ?? noSessions)
  const given = {
    ...needs,
    status,
    leads: computed(() => status.value.leads),
    follows: computed(() => status.value.follows),
    session: computed(() => status.value.sessions.find(({ id }) => id === status.value.sessionId)),
    distance: computed(() => mirrorOf(core.live.serverDistance).value ?? null),
    leaderScreen: mirrorOf(core.live.leaderScreen),
  }
  const { followedMetronome, returnToLeader } = followInWindow(given)
  leadFromWindow({ ...given, followedMetronome })
  const live = { status, ...createLiveActions({ ...given, returnToLeader }) }
  // Needs the finished actions, so it comes after them.
  tellLeader({ ...given, live })
  return {
    live,
    parts: [part(LiveContext, live)],
    SongBarButtons: LiveBadge,
  } satisfies PageFeature & Record<string, unknown>
}
