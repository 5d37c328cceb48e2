import { effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import type { CheckServiceGate } from '../../news/model/serviceGate.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { minutesOfSyncInterval } from '../model/syncInterval.ts'
import type { SyncPermissionChoice, SyncRequestKind } from '../model/syncPermission.ts'
import type { SyncSettings } from './syncSettings.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly checkServiceGate: CheckServiceGate
  readonly clock: Pick<Clock, 'now' | 'steady' | 'every'>
  readonly log: Pick<Log, 'logBasic'>
  readonly settings: SyncSettings
  readonly signedInUserId: ReadonlySignal<string | undefined>
  readonly runSync: (options?: { readonly byHand?: boolean }) => unknown
}

/** With a regular interval, these wait for their turn. */
const waitsForTurn: readonly SyncRequestKind[] = ['localChanges', 'backOnline', 'start']

/** Whoever opens her account wants her songs. */
const isWish: readonly SyncRequestKind[] = ['unlocked']

const minute = 60_000

/** After a failure the next attempt does not wait for a whole week. */
const longestPause = 5 * minute

/** Whoever said "Not now" is not asked again with the next change. */
const peace = 10 * minute

/** Decides when a sync runs that nobody asked for by hand. */
export function createSyncScheduler(needs: Needs) {
  const { checkServiceGate, clock, log, settings, signedInUserId, runSync, onClose } = needs
  const permissionAsked = signal<SyncRequestKind | null>(null)
  let lastAttempt = Number.NEGATIVE_INFINITY
  let lastRefusal = Number.NEGATIVE_INFINITY

  /** Whoever asks by hand hears of it. */
  const isClosed = (trigger: SyncRequestKind | 'interval'): boolean => {
    const verdict = checkServiceGate('sync')
    if (verdict.isAllowed) return false
    log.logBasic('sync_engine', 'trigger suppressed: version gate', {
      trigger,
      current_version: verdict.appVersion,
      min_supported_version: verdict.minSupportedVersion,
    })
    return true
  }

  const runWhenDue = (): void => {
    const now = clock.now()
    const pause = minutesOfSyncInterval(settings.interval.peek()) * minute
    // A clock that was ahead must not hold the sync back for as long.
    const isDue = Math.abs(now - (settings.lastSuccessAt.peek() ?? 0)) >= pause
    if (!isDue || Math.abs(now - lastAttempt) < Math.min(pause, longestPause)) return
    lastAttempt = now
    if (!isClosed('interval')) runSync()
  }
  onClose(
    effect(() => {
      if (!signedInUserId.value || minutesOfSyncInterval(settings.interval.value) <= 0) return
      // The machine may sleep through the moment, so it is not waited for with one long timer.
      return clock.every(minute, runWhenDue)
    }),
  )
  onClose(
    effect(() => {
      if (!signedInUserId.value || settings.interval.value !== 'off') permissionAsked.value = null
    }),
  )

  return {
    permissionAsked: permissionAsked as ReadonlySignal<SyncRequestKind | null>,

    requestSync: (kind: SyncRequestKind): void => {
      if (!signedInUserId.peek() || isClosed(kind)) return
      const interval = settings.interval.peek()
      const isManual = minutesOfSyncInterval(interval) <= 0
      const isLeftInPeace = kind !== 'action' && clock.steady() - lastRefusal < peace
      if (isWish.includes(kind) || (!isManual && !waitsForTurn.includes(kind))) runSync()
      else if (!isManual) log.logBasic('sync', 'periodic interval suppressed auto trigger', { trigger: kind })
      else if (interval === 'off' && !isLeftInPeace) {
        const asked = permissionAsked.peek()
        permissionAsked.value = asked && asked !== kind ? 'other' : kind
      }
    },

    answerPermission: (choice: SyncPermissionChoice): void => {
      permissionAsked.value = null
      if (choice === 'notNow') lastRefusal = clock.steady()
      if (choice === 'neverAsk') settings.changeInterval('offNeverAsk')
      else if (choice === 'syncNow') runSync({ byHand: true })
    },

    /** Nothing is left to ask for. */
    forgetRequests: (): void => {
      permissionAsked.value = null
    },
  }
}
