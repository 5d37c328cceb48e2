import type { AuthError, Session, SupabaseClient } from '@supabase/supabase-js'
import type { Log } from '../../log/core/log.ts'
import type { Backend, BackendAddress } from '../../platform/backend.ts'
import type { Secrets } from '../../platform/secrets.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { openSessionStorage } from './sessionStorage.ts'

interface Needs extends Pick<Lifetime, 'onClose'> {
  readonly backend: Backend
  readonly secrets: Secrets
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
  /** Whether anybody is known to be signed in. */
  readonly expectsSession: () => boolean
  /** `null` when the session has ended. */
  readonly onSession: (session: Session | null) => void
}

type Opened = Awaited<ReturnType<typeof open>>

/** The one client of the server, made for who has an account or wants one. */
export function createBackendClient(needs: Needs) {
  let current: Opened | undefined
  let opening: Promise<Opened> | undefined
  let isClosed = false
  needs.onClose(() => {
    isClosed = true
    current?.close()
  })

  /** A server of this computer may have moved. */
  const renew = async (): Promise<Opened> => {
    const address = await needs.backend.find()
    if (current?.url === address.url) return current
    current?.close()
    current = await open(needs, address)
    if (isClosed) current.close()
    return current
  }
  const ensure = () => {
    opening ??= renew().finally(() => {
      opening = undefined
    })
    return opening
  }

  return {
    ensureBackendClient: async (): Promise<SupabaseClient> => (await ensure()).client,

    /** Takes it from this device without asking the server. */
    forgetSession: async (): Promise<void> => (await ensure()).forgetSession(),

    /** Of this device, at the server too. */
    endSession: async (): Promise<void> => {
      const { error } = await (await ensure()).client.auth.signOut({ scope: 'local' })
      if (error) throw error
    },

    /**
     * For whatever asks for a mail or follows its link. The client forgets at each failure that it has asked for one,
     * and then the link that is on its way would be dead.
     */
    keepingMailLink: async <Answer extends { readonly error: AuthError | null }>(
      run: (auth: SupabaseClient['auth']) => Promise<Answer>,
    ): Promise<Answer> => {
      const { client, storage, verifierName } = await ensure()
      const verifier = storage.getItem(verifierName)
      const answer = await run(client.auth)
      if (answer.error && verifier !== null && storage.getItem(verifierName) === null)
        await storage.setItem(verifierName, verifier)
      return answer
    },
  }
}

/** A band that plays must not wait for who was out of the network for a moment; who is away for longer saves power. */
const reconnectAfterMs = (tries: number): number => (tries <= 120 ? 500 : 10_000)

async function open(needs: Needs, { url, publicKey, isLocal, fetch }: BackendAddress) {
  const { createClient } = await import('@supabase/supabase-js')
  // A server of this computer may take another port, and keeps its accounts. No other one may see a session of this one.
  const storageKey = `sb-${isLocal ? 'local' : new URL(url).host}-auth-token`
  const storage = await openSessionStorage(needs, storageKey)
  const forgetSession = () => storage.removeItem(storageKey)
  // One that nobody expects came with a copy of another device's data, whose session it would end.
  if (!needs.expectsSession()) await forgetSession()
  else if (storage.getItem(storageKey) === null) needs.onSession(null)

  const client = createClient(url, publicKey, {
    global: { fetch },
    auth: { flowType: 'pkce', detectSessionInUrl: false, storageKey, storage },
    realtime: { reconnectAfterMs },
  })
  const { data } = client.auth.onAuthStateChange((event, session) => {
    // Other events tell of what was stored, which the server may have ended.
    if (event === 'TOKEN_REFRESHED' || event === 'SIGNED_OUT') needs.onSession(session)
  })
  needs.log.logBasic('auth', 'supabase_initialized')
  return {
    url,
    client,
    storage,
    verifierName: `${storageKey}-code-verifier`,
    forgetSession,
    close: () => {
      data.subscription.unsubscribe()
      void client.auth.stopAutoRefresh()
      void client.removeAllChannels()
    },
  }
}
