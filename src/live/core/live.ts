/*
 * Ties live sessions to the signed-in user and to the open windows. When somebody is signed in and
 * the gate allows it, openLiveSessions is imported and its result put into musician, from which
 * the returned signals and calls read. A window counts as open while status has a subscriber.
 * Calls that begin something or ask for the lead pass the gate again through hereAs; the others
 * only need somebody to be here.
 */
import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import { Family } from '../../bridge/core/family.ts'
import { type CheckServiceGate, ServiceClosedError } from '../../news/model/serviceGate.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SyncFailure, SyncStatus } from '../../sync/model/syncStatus.ts'
import { type LivePeople, type LiveStatus, noSessions } from '../model/liveSession.ts'
import type { LiveSessions, MusicianNeeds } from './openLiveSessions.ts'

interface Needs
  extends Omit<MusicianNeeds, 'client' | 'refreshBand' | 'sendChanges'>,
    Pick<Lifetime, 'onClose'> {
  readonly account: Pick<Account, 'ensureBackendClient'>
  readonly checkServiceGate: CheckServiceGate
  readonly sync: {
    readonly status: ReadonlySignal<Pick<SyncStatus, 'waiting'>>
    readonly syncNow: () => Promise<SyncFailure | null>
    readonly refreshBand: (bandId: string) => Promise<SyncFailure | null>
  }
}

/** In milliseconds. A page that loads anew is back by then. */
const reloadPatience = 4000

/** A band plays together: one leads, and all screens follow. Without an account nothing of that is loaded. */
export function createLive(needs: Needs) {
  const { clock, log, account, checkServiceGate, sync, signedInUserId, onClose } = needs
  /** A session that runs goes on: nothing is closed on stage. */
  const isClosedFor = (role: 'Leader' | 'Follower'): boolean => {
    const verdict = checkServiceGate('liveSession')
    if (verdict.isAllowed) return false
    log.logEvent(
      'band_live',
      `${role} subscribe skipped: version below liveSession gate (${verdict.appVersion} < ${verdict.minSupportedVersion})`,
    )
    return true
  }
  const musician = signal<LiveSessions | undefined>(undefined)
  let opening: Promise<void> | undefined
  const hasWindow = signal(false)
  let stopWaiting = () => {}
  // Wrapped in a function, because stopWaiting is replaced with each timer and the latest one has
  // to be stopped.
  onClose(() => stopWaiting())
  onClose(
    effect(() => {
      const userId = signedInUserId.value
      if (!userId || isClosedFor('Follower')) return
      // The import may end after the user has changed or signed out. The cleanup below clears this
      // flag, and then nothing is opened.
      let isHere = true
      opening = import('./openLiveSessions.ts').then(({ openLiveSessions }) => {
        if (!isHere) return
        const theirs = {
          ...needs,
          client: account.ensureBackendClient,
          refreshBand: sync.refreshBand,
          // With nothing waiting this gives false without a sync. It peeks, so that whoever calls
          // it does not depend on the sync status.
          sendChanges: async () => sync.status.peek().waiting > 0 && sync.syncNow(),
        }
        musician.value = openLiveSessions(theirs, userId, hasWindow)
      })
      // Runs before the effect starts again for another user, and on close. musician is emptied
      // first, so that nobody gets hold of sessions that are being closed.
      return () => {
        isHere = false
        const open = musician.peek()
        musician.value = undefined
        open?.close()
      }
    }),
  )

  const here = async (): Promise<LiveSessions> => {
    // A call right after signing in waits here for the import. If there is no musician after that,
    // it throws.
    await opening
    const open = musician.peek()
    if (!open) throw new Error('Nobody is signed in')
    return open
  }

  const hereAs = async (role: 'Leader' | 'Follower'): Promise<LiveSessions> => {
    if (isClosedFor(role)) throw new ServiceClosedError('liveSession')
    return here()
  }

  /** Every window follows it as long as it is open. */
  const status = signal<LiveStatus>(noSessions, {
    // Called for the first subscriber, not for further ones. It cancels a close that unwatched has
    // planned: after a gap of 3 seconds hasWindow has stayed true, and the device keeps its part.
    watched: () => {
      stopWaiting()
      stopWaiting = clock.after(0, () => {
        hasWindow.value = true
      })
    },
    // Called when the last subscriber is gone. After 5 seconds without one, hasWindow has become
    // false, and the device neither leads nor follows.
    unwatched: () => {
      stopWaiting()
      stopWaiting = clock.after(reloadPatience, () => {
        hasWindow.value = false
      })
    },
  })
  onClose(
    effect(() => {
      // Reads both signals, so status changes with the sessions as well as with the musician, and
      // falls back to noSessions after signing out.
      status.value = musician.value?.status.value ?? noSessions
    }),
  )

  return {
    status,
    /** What a window adds to its machine's time to have the server's; `null` until it is known. */
    serverDistance: computed(() => musician.value?.serverDistance.value ?? null),
    /** What the leader's screen shows; `null` for who follows none, or has heard nothing yet. */
    leaderScreen: computed(() => musician.value?.leaderScreen.value ?? null),

    /** Those in a session; `null` until the server has told them. */
    people: new Family((sessionId: string) => {
      let stop = () => {}
      const people = signal<LivePeople | null>(null, {
        watched: () => {
          // Begins anew when musician changes. The effect returns the release from followPeople,
          // so the earlier following ends first.
          stop = effect(() => {
            const open = musician.value
            // Signals that are read while following begins must not restart it.
            return untracked(() =>
              open?.followPeople(sessionId, (next) => {
                people.value = next
              }),
            )
          })
        },
        unwatched: () => stop(),
      })
      return people
    }),

    // Peeks, so that a caller inside an effect does not depend on musician. Who leads nothing gets
    // "shared": "private" is kept for a song that a leader's session holds back.
    show: (...shown: Parameters<LiveSessions['show']>) => musician.peek()?.show(...shown) ?? 'shared',
    setFollowing: async (on: boolean): Promise<void> => (await here()).setFollowing(on),
    start: async (bandId: string) => (await hereAs('Leader')).start(bandId),
    // Does not ask the gate, unlike start: a closed gate must not keep anybody from ending what
    // runs.
    end: async (sessionId: string) => (await here()).end(sessionId),
    join: async (sessionId: string) => (await hereAs('Follower')).join(sessionId),
    leave: async (sessionId: string) => (await here()).leave(sessionId),
    takeOver: async (sessionId: string) => (await hereAs('Leader')).takeOver(sessionId),
    requestLead: async (sessionId: string) => (await hereAs('Leader')).requestLead(sessionId),
    resolveRequest: async (requestId: string, how: 'approve' | 'reject' | 'cancel') =>
      (await here()).resolveRequest(requestId, how),
    removeParticipant: async (sessionId: string, userId: string) =>
      (await here()).removeParticipant(sessionId, userId),
  }
}
