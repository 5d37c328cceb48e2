import { effect, type ReadonlySignal } from '@preact/signals-core'
import type { Account } from '../../account/core/account.ts'
import { formatIsoDate } from '../../account/model/formatIsoDate.ts'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { maker } from '../../l10n/model/maker.ts'
import type { Log } from '../../log/core/log.ts'
import type { BuildFacts } from '../../log/model/buildFacts.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Backend } from '../../platform/backend.ts'
import type { Clock } from '../../platform/clock.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { Random } from '../../platform/random.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import {
  type CountedFeature,
  countDay,
  countedFeatures,
  countFeature,
  encodeUsageCounters,
  parseUsageCounters,
  type UsageCounters,
} from '../model/usageCounters.ts'

interface Needs extends Pick<Lifetime, 'afterStart' | 'onClose'> {
  readonly account: Pick<Account, 'ensureBackendClient' | 'offered'>
  readonly backend: Backend
  readonly build: BuildFacts
  readonly clock: Pick<Clock, 'now' | 'after'>
  readonly db: Db
  readonly log: Pick<Log, 'logEvent'>
  readonly random: Pick<Random, 'uuid'>
  readonly store: PreferencesStore
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

const pause = 60 * 60_000
const untilWritten = 2000

/**
 * The id under which the server may know how this app is used. It stays until the server has confirmed that it has
 * forgotten it, whatever else is wiped or set back here.
 */
const sentKey = 'usage_stats_sent_as'

/** Counts how the app is used. The figures stay here, unless the musician wants to share them. */
export function createUsage(needs: Needs) {
  const { account, backend, build, clock, db, log, random, store, uiPreferences, afterStart, onClose } = needs
  let counters = parseUsageCounters(readAppMeta(db, 'usage_stats_v1') ?? '')
  let stopWaiting: (() => void) | undefined

  const write = () => {
    stopWaiting?.()
    stopWaiting = undefined
    try {
      writeAppMeta(db, 'usage_stats_v1', encodeUsageCounters(counters))
    } catch (error) {
      // The next count takes it along.
      log.logEvent('usage', 'counters not stored', error, errorLogFields(error))
    }
  }
  const count = (change: (before: UsageCounters) => UsageCounters): void => {
    const before = counters
    counters = change(before)
    // Whoever opens a song must not wait for it.
    if (counters !== before) stopWaiting ??= clock.after(untilWritten, write)
  }
  onClose(() => stopWaiting && write())
  const today = () => formatIsoDate(new Date(clock.now()))

  const installId = (): string => {
    const known = readAppMeta(db, 'usage_install_id')
    if (known) return known
    const id = random.uuid()
    writeAppMeta(db, 'usage_install_id', id)
    return id
  }

  const upload = async (): Promise<void> => {
    const last = Date.parse(readAppMeta(db, 'usage_stats_last_upload') ?? '')
    if (last <= clock.now() && clock.now() - last < pause) return
    const id = installId()
    // Before it leaves: the answer may get lost.
    await store.set(sentKey, id)
    const email = account.offered.state.peek().user?.email ?? ''
    const now = new Date(clock.now()).toISOString()
    const client = await account.ensureBackendClient()
    await client
      .rpc('record_usage_ping', {
        p_usage_install_id: id,
        p_internal: isInternalAccount(email),
        p_platform: build.platform,
        p_app_version: build.version,
        p_first_seen: counters.firstSeen,
        p_last_seen: now,
        p_launches: counters.launches,
        p_active_days: counters.activeDays,
        p_songs_imported: counters.songsImported,
        p_songs_rendered: counters.songsRendered,
        p_features: counters.features,
      })
      .throwOnError()
    writeAppMeta(db, 'usage_stats_last_upload', now)
    log.logEvent('usage', 'upload ok')
  }

  const deleteSent = async (): Promise<void> => {
    const id = store.get(sentKey)
    if (id === undefined) return
    const client = await account.ensureBackendClient()
    await client.rpc('delete_usage_ping', { p_usage_install_id: id }).throwOnError()
    await store.set(sentKey, undefined)
    writeAppMeta(db, 'usage_stats_last_upload', undefined)
    log.logEvent('usage', 'delete ok')
  }

  /** One after the other, each by what she wants when its turn comes: what she takes back can't arrive afterwards. */
  let lastInTurn: Promise<unknown> = Promise.resolve()
  const bringInLine = (): void => {
    if (backend.isLocal) return
    lastInTurn = lastInTurn
      .then(() => (uiPreferences.peek().usageStatsConsent ? upload() : deleteSent()))
      // The next occasion tries again.
      .catch((error) => log.logEvent('usage', 'not in line yet', error, errorLogFields(error)))
  }

  afterStart('usage: launch', async () => {
    count((before) => ({ ...countDay(before, today()), launches: before.launches + 1 }))
    let consents: boolean | undefined
    onClose(
      effect(() => {
        const { usageStatsConsent } = uiPreferences.value
        if (usageStatsConsent !== consents) bringInLine()
        consents = usageStatsConsent
      }),
    )
  })

  return {
    /** Worth asking for: somebody receives the figures, and the musician has come back. */
    mayAskForConsent: (): boolean =>
      !backend.isLocal && !uiPreferences.peek().usageStatsConsentAsked && counters.launches > 1,

    /** A window has come before the musician, or left her. */
    windowTurned: (isVisible: boolean): void => {
      if (isVisible) count((before) => countDay(before, today()))
      else bringInLine()
    },
    countSongRendered: (): void =>
      count((before) => ({ ...before, songsRendered: before.songsRendered + 1 })),
    countSongsImported: (songs: number): void => {
      if (songs > 0) count((before) => ({ ...before, songsImported: before.songsImported + songs }))
    },
    countFeature: (feature: CountedFeature): void => {
      if (countedFeatures.includes(feature)) count((before) => countFeature(before, feature))
    },
  }
}

/** The makers don't count themselves. */
const isInternalAccount = (email: string): boolean =>
  email.trim().toLowerCase().split('@')[1] === maker.supportEmail.split('@')[1]
