import { createClient, type Session, type SupabaseClient } from '@supabase/supabase-js'
import type { Log } from '../../log/core/log.ts'
import type { Backend } from '../../platform/backend.ts'
import type { Release } from '../../platform/clock.ts'
import type { Secrets } from '../../platform/secrets.ts'
import { openSessionStorage } from './sessionStorage.ts'

export interface BackendClient {
  readonly client: SupabaseClient
  readonly isLocal: boolean
}

interface Needs {
  readonly backend: Backend
  readonly secrets: Secrets
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  readonly onClose: (release: Release) => void
  readonly onSessionChange: (event: string, session: Session | null) => void
}

/** The one client of the server. It is made for who has an account or wants one, and once for all who ask at the same time. */
export function createBackendClient(needs: Needs) {
  const { backend, log, onClose, onSessionChange } = needs
  let opening: Promise<BackendClient> | undefined

  const open = async (): Promise<BackendClient> => {
    const { url, publicKey, isLocal, fetch } = await backend.find()
    // A server of this computer may take another port, and keeps its accounts.
    const storageKey = `sb-${isLocal ? 'local' : new URL(url).hostname.split('.')[0]}-auth-token`
    const storage = await openSessionStorage(needs, storageKey)
    const client = createClient(url, publicKey, {
      global: { fetch },
      auth: { flowType: 'pkce', detectSessionInUrl: false, storageKey, storage },
    })
    const { data } = client.auth.onAuthStateChange(onSessionChange)
    onClose(() => {
      data.subscription.unsubscribe()
      void client.auth.stopAutoRefresh()
      void client.removeAllChannels()
    })
    log.logBasic('auth', 'supabase_initialized')
    return { client, isLocal }
  }

  return {
    ensureBackendClient: (): Promise<BackendClient> => {
      opening ??= open().catch((error) => {
        opening = undefined
        throw error
      })
      return opening
    },
  }
}
