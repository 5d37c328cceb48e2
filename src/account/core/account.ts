import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import type { Session, SupabaseClient } from '@supabase/supabase-js'
import { writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { AccountState, SignedInUser } from '../model/accountState.ts'
import { AuthFailure, authFailureOf } from '../model/authFailure.ts'
import { createAccountKeys, type KeyAccess } from './accountKeys.ts'
import { createBackendClient } from './backendClient.ts'
import { createKeyServer } from './keyServer.ts'

interface Needs extends Lifetime, Pick<Platform, 'backend' | 'clock' | 'random' | 'secrets'> {
  readonly db: Db
  readonly store: PreferencesStore
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
}

/** Known before the first request, also without a network. */
const userKey = 'supabase.auth.user'

const redirects = {
  signup: 'versaloom-direct://auth/signup',
  recovery: 'versaloom-direct://auth/recovery',
} as const

const resendPause = 60_000

/**
 * Who is signed in, and the ways in and out. An account is optional: without one, nothing here asks a server, and none is
 * started.
 */
export function createAccount(needs: Needs) {
  const { backend, clock, db, store, log, afterStart } = needs
  const user = signal<SignedInUser | undefined>(readUser(store))
  const keyAccess = signal<AccountState['keyAccess']>('unknown')
  const isLocal = signal(false)
  const endedEmail = signal<string | null>(null)
  let mailRequestedAt = -Infinity

  const setUser = (next: SignedInUser | undefined) => {
    if (next?.id === user.peek()?.id && next?.email === user.peek()?.email) return
    user.value = next
    void store.set(userKey, next && JSON.stringify(next)).catch(() => {})
  }

  const { ensureBackendClient } = createBackendClient({
    ...needs,
    onSessionChange: (event, session) => {
      if (session) setUser(userOf(session))
      else if (event === 'SIGNED_OUT' && user.peek()) {
        // A wished sign-out has forgotten the user before.
        endedEmail.value = user.peek()!.email
        keys.lock()
        keyAccess.value = 'unknown'
        setUser(undefined)
      }
    },
  })
  const client = async (): Promise<SupabaseClient> => {
    const found = await ensureBackendClient()
    isLocal.value = found.isLocal
    return found.client
  }
  const keys = createAccountKeys({ ...needs, server: createKeyServer({ clock, client }) })

  /** Runs one step of an account, says in the log how it ended, and gives its failure a name that a page understands. */
  const operation =
    <Arguments extends unknown[], Result>(event: string, run: (...input: Arguments) => Promise<Result>) =>
    async (...input: Arguments): Promise<Result> => {
      try {
        const result = await run(...input)
        log.logBasic('auth', event, { ok: true })
        return result
      } catch (error) {
        const failure = authFailureOf(error)
        log.logBasic('auth', event, { ok: false, kind: classifyErrorKind(error), failure: failure.code })
        throw failure
      }
    }

  const openKey = async (password: string): Promise<KeyAccess> => {
    const owner = user.peek()
    if (!owner) throw new AuthFailure('noSignedInEmail')
    keyAccess.value = await keys.openWithPassword(owner, password)
    return keyAccess.peek() as KeyAccess
  }

  /** The password is right even when the server cannot be asked for the key any more: then it is asked again later. */
  const openKeyOrLater = (password: string) =>
    openKey(password).catch((error) => {
      log.logBasic('e2ee', 'key not settled', { kind: classifyErrorKind(error) })
      keyAccess.value = 'unknown'
    })

  const signInAgain = async (password: string): Promise<SignedInUser> => {
    const owner = user.peek()
    if (!owner?.email) throw new AuthFailure('noSignedInEmail')
    const { error } = await (await client()).auth.signInWithPassword({ email: owner.email, password })
    if (error?.code === 'invalid_credentials') throw new AuthFailure('currentPasswordIncorrect')
    if (error) throw error
    return owner
  }

  const welcome = (email: string) => {
    endedEmail.value = null
    writeAppMeta(db, 'last_signed_in_email', email)
    writeAppMeta(db, 'involuntary_signout_prompted', undefined)
  }

  afterStart('account session', async () => {
    const known = user.peek()
    if (!known) return
    if (await keys.restoreKey(known.id)) keyAccess.value = 'open'
    await client()
  })

  return {
    /** Whose rows are written and synced. */
    signedInUserId: computed(() => user.value?.id),
    /** Encrypts what leaves this device. Nothing that is offered to pages leads to it. */
    keyring: keys.keyring,
    ensureClient: client,

    offered: {
      state: computed<AccountState>(() => ({
        user: user.value ?? null,
        keyAccess: keyAccess.value,
        isLocal: isLocal.value,
        endedEmail: endedEmail.value,
      })) as ReadonlySignal<AccountState>,

      signInWithPassword: operation('sign_in', async (email: string, password: string): Promise<void> => {
        const { auth } = await client()
        const { data, error } = await auth.signInWithPassword({ email, password })
        if (error) throw error
        setUser(userOf(data.session))
        await openKeyOrLater(password)
        welcome(email)
      }),

      /** `confirm`: a mail is on its way, and until its link was opened nobody is signed in. */
      signUp: operation(
        'sign_up',
        async (email: string, password: string): Promise<'signedIn' | 'confirm'> => {
          const { auth } = await client()
          const { data, error } = await auth.signUp({
            email,
            password,
            options: { emailRedirectTo: redirects.signup },
          })
          if (error) throw error
          mailRequestedAt = clock.now()
          // A known address is answered like a new one, so that strangers learn nothing.
          if (!data.session) return 'confirm'
          setUser(userOf(data.session))
          await openKeyOrLater(password)
          welcome(email)
          return 'signedIn'
        },
      ),

      /** In how many milliseconds another mail may be asked for; 0 is now. */
      resendCooldownRemaining: (): number => {
        const elapsed = clock.now() - mailRequestedAt
        return elapsed < 0 ? resendPause : Math.max(0, resendPause - elapsed)
      },

      resendSignUpEmail: operation('sign_up resend', async (email: string): Promise<void> => {
        const { auth } = await client()
        const options = { emailRedirectTo: redirects.signup }
        const { error } = await auth.resend({ type: 'signup', email, options })
        if (error) throw error
        mailRequestedAt = clock.now()
      }),

      sendPasswordResetEmail: operation('password_reset_request', async (email: string): Promise<void> => {
        const { auth } = await client()
        const { error } = await auth.resetPasswordForEmail(email, { redirectTo: redirects.recovery })
        if (error) throw error
      }),

      /** For a device that is signed in and cannot read the songs. */
      unlockWithPassword: operation('unlock_e2ee', async (password: string): Promise<KeyAccess> => {
        // A wrong password must not look like a key that is elsewhere.
        await signInAgain(password)
        return openKey(password)
      }),

      changePassword: operation('password_changed', async (current: string, next: string): Promise<void> => {
        const owner = await signInAgain(current)
        keyAccess.value = await keys.changePassword(owner, current, next, async () => {
          const { auth } = await client()
          const { error } = await auth.updateUser({ password: next, current_password: current })
          if (error) throw error
        })
      }),

      /** After a link for a forgotten password, which proves who she is. */
      setNewPasswordAfterRecovery: operation('password_updated', async (next: string): Promise<KeyAccess> => {
        const { auth } = await client()
        const { error } = await auth.updateUser({ password: next })
        if (error) throw error
        return openKey(next)
      }),

      signOut: operation('sign_out', async (): Promise<void> => {
        const leaving = user.peek()
        if (!leaving) return
        const { auth } = await client()
        await keys
          .leave(leaving.id, async () => !(await auth.refreshSession()).error)
          .catch((error) => log.logBasic('e2ee', 'key kept on sign out', { kind: classifyErrorKind(error) }))
        setUser(undefined)
        keyAccess.value = 'unknown'
        endedEmail.value = null
        writeAppMeta(db, 'last_signed_in_email', undefined)
        const { error } = await auth.signOut({ scope: 'local' })
        if (error) throw error
      }),

      /** What the server of this computer would have mailed. */
      readMails: backend.readMails,
    },
  }
}

export type Account = ReturnType<typeof createAccount>

const userOf = ({ user: { id, email = '' } }: Session): SignedInUser => ({ id, email })

function readUser(store: PreferencesStore): SignedInUser | undefined {
  try {
    const { id, email } = JSON.parse(String(store.get(userKey)))
    return typeof id === 'string' && typeof email === 'string' ? { id, email } : undefined
  } catch {
    return undefined
  }
}
