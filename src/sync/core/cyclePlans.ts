import type { ReadonlySignal } from '@preact/signals-core'
import type { DeviceRosterEntry } from '../../account/model/deviceRosterEntry.ts'
import type { Db } from '../../db/core/db.ts'
import { countUnsyncedInRanges } from '../../db/core/outbox.ts'
import { updateOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import { rangesOf } from '../../db/model/outboxOwners.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { System } from '../../platform/system.ts'
import type { SyncNotice } from '../model/syncStatus.ts'
import type { CycleWays } from './runSyncCycle.ts'
import type { SyncDirections } from './syncDirection.ts'

interface Needs {
  readonly db: Db
  readonly clock: Pick<Clock, 'now'>
  readonly system: Pick<System, 'platform'>
  readonly log: Pick<Log, 'logBasic' | 'logEvent'>
  readonly directions: SyncDirections
  /** The devices of the account. Rejects when the server does not answer. */
  readonly readDevices: () => Promise<readonly DeviceRosterEntry[]>
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly tell: (notice: SyncNotice) => void
}

export interface CyclePlan {
  readonly ways: CycleWays
  /** Belongs after cycles that have ended well. */
  readonly finish: () => void
}

/** Nobody waits for what a device sends that has been away for longer. */
const longestAbsence = 30 * 24 * 60 * 60 * 1000

const mobileSystems = ['android', 'ios']

const open = (ways: Partial<CycleWays>, finish = () => {}): CyclePlan => ({
  ways: { sends: false, receives: true, resets: false, ...ways },
  finish,
})

/**
 * Decides which way changes go. A device that only receives needs another one that sends: without it, and until all that was
 * changed before has gone out, it sends all the same.
 */
export function createCyclePlans(needs: Needs) {
  const { db, clock, system, log, directions, readDevices, tell } = needs
  let checkedFor: string | undefined

  const findSender = async (): Promise<boolean> =>
    (await readDevices()).some(
      ({ isThis, syncDirection, lastSeen }) =>
        !isThis && syncDirection !== 'receiveOnly' && clock.now() - lastSeen <= longestAbsence,
    )

  /** A phone beside a computer that has the songs shows them. What was written on it before is sent first. */
  const chooseForMobile = async (userId: string): Promise<void> => {
    if (checkedFor === userId) return
    if (!directions.isChosen() && mobileSystems.includes(system.platform) && (await findSender())) {
      directions.setDirection('receiveOnly')
      log.logEvent('sync', 'mobile auto-set to receive-only', undefined, { platform: system.platform })
      tell({ kind: 'receivesOnly' })
    }
    checkedFor = userId
  }

  const hasUnsent = (userId: string): boolean =>
    countUnsyncedInRanges(db, rangesOf(updateOutboxOwnersLedger(db, userId), userId)) > 0

  return async (userId: string): Promise<CyclePlan> => {
    // Without an answer the next cycle asks again.
    await chooseForMobile(userId).catch(() => {})
    const direction = directions.direction.peek()
    if (direction === 'bidirectional') return open({ sends: true })
    if (direction === 'sendOnly') return open({ sends: true, receives: false })

    const hasSender = await findSender().catch(() => undefined)
    const isActive = directions.receivesOnly.peek()
    log.logBasic('sync', 'receive_only plan', { active: isActive, sender: hasSender ?? 'unknown' })
    if (!isActive)
      return open({ sends: true }, () => {
        if (hasSender && !hasUnsent(userId)) directions.setEffect(userId, 'active')
      })
    if (hasSender === undefined) return open({})
    return open({ resets: true }, () => {
      if (!hasSender) directions.setEffect(userId, 'paused')
    })
  }
}
