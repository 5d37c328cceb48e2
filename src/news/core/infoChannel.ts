import { computed, signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import type { Backend } from '../../platform/backend.ts'
import type { Clock } from '../../platform/clock.ts'
import { readInfoBundle, type StoredBundle } from '../model/infoBundle.ts'

export interface InfoChannelNeeds {
  readonly backend: Pick<Backend, 'find' | 'isLocal'>
  readonly clock: Pick<Clock, 'now'>
  readonly db: Db
  readonly log: Pick<Log, 'logEvent'>
}

const pause = 15 * 60_000

const noticeColumns =
  'id, severity, category, title_translations, body_translations, cta_label_translations, cta_url, valid_from, valid_until, target_platforms, target_min_app_version, target_max_app_version, dismissible'
const gateColumns = 'service, min_supported_version, reason_translations, notice_id'

/**
 * What the makers say through the hosted server: notices, and gates of services. What they said last holds until they
 * are heard again. A server of this computer has no makers, and is not started to ask it.
 */
export function createInfoChannel({ backend, clock, db, log }: InfoChannelNeeds) {
  const fetched = signal<ReturnType<typeof readInfoBundle> | undefined>()
  // Read when it is asked for first, not at the start.
  const kept = computed(() => {
    try {
      const text = backend.isLocal ? undefined : readAppMeta(db, 'info_cache_v1')
      return text ? readInfoBundle(JSON.parse(text)) : undefined
    } catch {
      return undefined
    }
  })
  const bundle = computed(() => fetched.value ?? kept.value)

  const fetchBundle = async () => {
    const [{ PostgrestClient }, { url, publicKey, fetch }] = await Promise.all([
      // The whole client is only for who has an account: it takes twice as long to load.
      import('@supabase/postgrest-js'),
      backend.find(),
    ])
    // Whoever is offline is heard when the window comes to the front again.
    const client = new PostgrestClient(`${url}/rest/v1`, {
      headers: { apikey: publicKey },
      fetch,
      retry: false,
    })
    const [notices, gates] = await Promise.all([
      client.from('app_notices').select(noticeColumns).throwOnError(),
      client.from('app_service_gates').select(gateColumns).throwOnError(),
    ])
    const stored: StoredBundle = {
      notices: notices.data,
      gates: Object.fromEntries(gates.data.map((gate) => [gate.service, gate])),
      fetched_at: new Date(clock.now()).toISOString(),
    }
    const read = readInfoBundle(stored)
    writeAppMeta(db, 'info_cache_v1', JSON.stringify(stored))
    fetched.value = read
  }

  let refreshing: Promise<boolean> | undefined
  return {
    bundle,

    /** Asks the server again where that is due. Answers whether it has said something. */
    refresh: (): Promise<boolean> => {
      // A clock that was ahead must not keep the makers unheard for as long.
      const isFresh = Math.abs(clock.now() - (bundle.peek()?.fetchedAt ?? -Infinity)) < pause
      if (backend.isLocal || isFresh) return Promise.resolve(false)
      refreshing ??= fetchBundle()
        .then(
          () => true,
          (error) => {
            log.logEvent('info', 'Info-channel refresh failed', error)
            return false
          },
        )
        .finally(() => {
          refreshing = undefined
        })
      return refreshing
    },
  }
}
