/*
 * Joins all that the app can do with bands and keeps it up to date while somebody is signed in.
 * Rows, roster, repertoire and song choice work on the local database; what needs the server sits
 * in a module that is loaded on first use. Sign-in starts two followers, one for shared songs and
 * one for memberships, and sign-out or another user stops them. News and finished syncs both lead
 * to `settle`, which works them off one at a time and then lets songs travel.
 */
import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import { followTables } from '../../account/core/followTables.ts'
import { lateOperations } from '../../bridge/core/lateOperations.ts'
import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Random } from '../../platform/random.ts'
import type { SetlistRightsNeeds } from '../../setlists/core/setlistRights.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SyncFailure, SyncStatus } from '../../sync/model/syncStatus.ts'
import { rosterTables } from '../model/rosterTables.ts'
import { createBandRights } from './bandRights.ts'
import { createBandRows } from './bandRows.ts'
import type { BandServerNeeds, createBandServer } from './bandServer.ts'
import { createBandSongChoice } from './bandSongChoice.ts'
import { followSharedSongs } from './followSharedSongs.ts'
import type { Musician } from './ownArtist.ts'
import { createRepertoire } from './repertoire.ts'
import { createRoster, type RosterNeeds } from './roster.ts'

interface Needs
  extends SetlistRightsNeeds,
    Pick<RosterNeeds, 'appMessages'>,
    Pick<Lifetime, 'onClose'>,
    Pick<BandServerNeeds, 'keepConflictCopy' | 'tell'> {
  readonly clock: Clock
  readonly random: Random
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly account: Account
  readonly sync: {
    readonly status: ReadonlySignal<SyncStatus>
    readonly syncNow: () => Promise<SyncFailure | null>
  }
}

/**
 * Taken from a type-only import, which is gone at run time, so naming these types does not load
 * the server module.
 */
type Server = ReturnType<typeof createBandServer>
type Membership = Server['membership']

/** What pages can ask the server for, and what the log calls it. */
const events = {
  createInvite: 'invite',
  redeemInvite: 'join',
  addAccount: 'add_member',
  changeRole: 'change_role',
  removeAccount: 'remove_member',
  leaveBand: 'leave',
} satisfies Record<keyof Membership, string>

/** Bands and who plays in them. Without an account they live on this device alone. */
export function createBands(needs: Needs) {
  const { clock, log, account, sync, signedInUserId, onClose } = needs
  // `peek` reads without subscribing, so an effect that gets here does not run again for a new
  // display name.
  const musician = (): Musician | undefined => {
    const { user, displayName } = account.offered.state.peek()
    return user ? { ...user, displayName } : undefined
  }
  const rights = createBandRights(needs)

  let loading: Promise<Server> | undefined
  const load = (): Promise<Server> => {
    // The promise is kept, not its result, so callers that come while the module is still loading
    // share one server and one set of keys.
    loading ??= import('./bandServer.ts').then(({ createBandServer }) =>
      createBandServer({ ...needs, syncNow: sync.syncNow }, rights),
    )
    return loading
  }
  const call = async <Result>(name: keyof Membership, run: () => Promise<Result>): Promise<Result> => {
    try {
      const result = await run()
      log.logBasic('band', events[name], { ok: true })
      return result
    } catch (error) {
      // Logs the failure and throws it on, so the page that asked still learns of it.
      log.logBasic('band', events[name], { ok: false, ...errorLogFields(error) })
      throw error
    }
  }
  const membership = lateOperations(events, async () => (await load()).membership, call)
  const getBandKey: Server['getBandKey'] = async (...input) => (await load()).getBandKey(...input)

  const { claimOwnBands, ...rows } = createBandRows({ ...needs, musician, keys: { getBandKey } }, rights)

  let shareNow = () => {}
  // Each run is chained to the one before, so two never overlap. Errors are caught inside the run;
  // otherwise one failure would leave the chain rejected and no later run would start.
  let settling = Promise.resolve()
  /** Follows all news of who came and who went. */
  const settle = (takeNews?: (news: Server['news']) => unknown): void => {
    settling = settling.then(async () => {
      try {
        // The order matters: news tells who left and who came, then left bands end, then keys are
        // provided, and only then are songs shared, which need those keys.
        const { news, endLeftBands, provideKeys } = await load()
        await takeNews?.(news)
        await endLeftBands()
        await provideKeys()
        shareNow()
      } catch (error) {
        log.logBasic('band', 'not settled', errorLogFields(error))
      }
    })
  }
  onClose(
    effect(() => {
      const userId = signedInUserId.value
      if (!userId) return
      claimOwnBands()
      const songs = followSharedSongs({
        ...needs,
        // Bound to the user of this run of the effect, so a share that starts late does not go out
        // under the next one.
        share: async (signal) => (await load()).shareSongs(userId, signal),
      })
      shareNow = songs.shareNow
      const stopFollowing = followTables(
        { clock, client: account.ensureBackendClient },
        { channel: `band_memberships:${userId}`, tables: rosterTables },
        (change) => settle((news) => (change ? news.take(change) : news.refresh(userId))),
      )
      return () => {
        // A `settle` that is still running may call `shareNow` after sign-out; it then finds this
        // empty function and not a closed follower.
        shareNow = () => {}
        songs.close()
        stopFollowing()
      }
    }),
  )
  // Narrows the status to the time of the last success, so other changes of status do not wake the
  // effect below. If it is 100 at the start, the first run does nothing; a sync that succeeds at
  // 160 settles.
  const lastSync = computed(() => sync.status.value.lastSuccessAt)
  const lastSyncAtStart = lastSync.peek()
  onClose(
    effect(() => {
      // A library that was restored may tell of memberships of long ago.
      if (lastSync.value !== lastSyncAtStart) settle()
    }),
  )

  return {
    getBandKey,
    offered: {
      ...rows,
      ...createRoster(needs, rights),
      ...createRepertoire(needs),
      ...createBandSongChoice(needs, rights),
      ...membership,
    },
  }
}

export type Bands = ReturnType<typeof createBands>
