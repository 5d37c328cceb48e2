import { computed, effect, type ReadonlySignal } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import { followTables, type TableChange } from '../../account/core/followTables.ts'
import { readRow } from '../../db/core/readRows.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import { fromServerRow } from '../../db/model/serverRow.ts'
import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Random } from '../../platform/random.ts'
import type { SetlistRightsNeeds } from '../../setlists/core/setlistRights.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { SyncRequestKind } from '../../sync/model/syncPermission.ts'
import type { SyncFailure, SyncStatus } from '../../sync/model/syncStatus.ts'
import { createBandKeys } from './bandKeys.ts'
import { createBandRights } from './bandRights.ts'
import { createBandRows } from './bandRows.ts'
import { createMembership } from './membership.ts'
import type { Musician } from './ownArtist.ts'
import { createRetirement } from './retireBand.ts'
import { createRoster } from './roster.ts'

interface Needs extends SetlistRightsNeeds, Pick<Lifetime, 'onClose'> {
  readonly clock: Clock
  readonly random: Random
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly account: Account
  readonly sync: {
    readonly requestSync: (kind: SyncRequestKind) => void
    readonly offered: {
      readonly status: ReadonlySignal<SyncStatus>
      readonly syncNow: () => Promise<SyncFailure | null>
    }
  }
}

/** Changes come in bursts: a member who joins has three rows. */
const burst = 400

/** Bands and who plays in them. */
export function createBands(needs: Needs) {
  const { db, clock, log, account, sync, signedInUserId, onClose } = needs
  const musician = (): Musician | undefined => {
    const { user, displayName } = account.offered.state.peek()
    return user ? { ...user, displayName } : undefined
  }
  const rights = createBandRights(needs)
  const keys = createBandKeys(needs)
  const rows = createBandRows({ ...needs, musician, keys }, rights)
  const { endLeftBands, ...membership } = createMembership(
    { ...needs, syncNow: sync.offered.syncNow, retirement: createRetirement({ ...needs, keys }) },
    rights,
  )
  const { claimOwnBands, ...ownRows } = rows

  /** Whoever has written the row here needs no sync to learn of it. */
  const isKnown = ({ table: name, row }: TableChange): boolean => {
    const table = syncedTable(name as SyncedTableName)!
    const here = readRow(db, table, 'WHERE id = ?', String(row.id)) as Record<string, unknown> | undefined
    const { createdAt, updatedAt, version, syncStatus, ...values } = fromServerRow(table, row)
    return here !== undefined && Object.entries(values).every(([field, value]) => here[field] === value)
  }

  let forgetRequest = () => {}
  onClose(() => forgetRequest())
  const requestSoon = (): void => {
    forgetRequest()
    forgetRequest = clock.after(burst, () => sync.requestSync('other'))
  }
  onClose(
    effect(() => {
      const userId = signedInUserId.value
      if (!userId) return
      claimOwnBands()
      return followTables(
        { clock, client: account.ensureBackendClient },
        {
          channel: `band_memberships:${userId}`,
          tables: ['band_account_memberships', 'band_members', 'band_keys'],
        },
        (change) => {
          if (!change || !isKnown(change)) requestSoon()
        },
      )
    }),
  )

  const lastSync = computed(() => sync.offered.status.value.lastSuccessAt)
  const lastSyncAtStart = lastSync.peek()
  let settling = Promise.resolve()
  const settle = async (): Promise<void> => {
    try {
      await endLeftBands()
      await keys.provideKeys()
    } catch (error) {
      log.logBasic('band', 'not settled', errorLogFields(error))
    }
  }
  onClose(
    effect(() => {
      // The sync brings who came and who went. A library that was restored may tell of memberships of long ago.
      if (lastSync.value !== lastSyncAtStart) settling = settling.then(settle)
    }),
  )

  return {
    getBandKey: keys.getBandKey,
    offered: { ...ownRows, ...createRoster(needs, rights), ...membership },
  }
}

export type Bands = ReturnType<typeof createBands>
