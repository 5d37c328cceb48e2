import type { Clock } from '../../platform/clock.ts'
import type { SyncFailure, SyncNotice } from '../model/syncStatus.ts'

interface Needs {
  readonly clock: Pick<Clock, 'steady'>
  readonly tell: (notice: SyncNotice) => void
}

interface EndedCycle {
  readonly failure: SyncFailure | null
  /** Whether changes wait for the server. */
  readonly isAnythingWaiting: () => boolean
}

/** These often pass by themselves. */
const passing: readonly SyncFailure[] = ['busy', 'stuck']

/**
 * For the end of each cycle that nobody asked for by hand. One failure that the next cycle makes good is nobody's
 * trouble, and being offline is told once, to whom it matters: whose changes wait.
 */
export function createFailureNotices({ clock, tell }: Needs) {
  let streak: { readonly failure: SyncFailure; readonly count: number; readonly since: number } | undefined
  let isOfflineTold = false

  return ({ failure, isAnythingWaiting }: EndedCycle): void => {
    if (failure === null) {
      streak = undefined
      isOfflineTold = false
      return
    }
    if (failure === 'offline') {
      if (isOfflineTold || !isAnythingWaiting()) return
      isOfflineTold = true
      tell({ kind: 'failing', failure })
      return
    }
    const now = clock.steady()
    streak =
      streak?.failure === failure ? { ...streak, count: streak.count + 1 } : { failure, count: 1, since: now }
    const patience = passing.includes(failure) ? { count: 3, time: 90_000 } : { count: 2, time: 30_000 }
    if (streak.count >= patience.count || now - streak.since >= patience.time)
      tell({ kind: 'failing', failure })
  }
}
