/*
 * Holds what is known of the account in signals and derives from them one state for display. The
 * stored user and two remembered addresses are read at once, while the rest starts as unknown and
 * is set by whoever has the signals. Another user clears all that was learned of the last one, but
 * not the remembered addresses, which matter just when nobody is signed in.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { MetaKey } from '../../db/model/metaKey.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { AccountState, KeyAccess, SignedInUser } from '../model/accountState.ts'
import type { E2eeKeyring } from './e2eeKeyring.ts'

interface Needs {
  readonly db: Db
  readonly store: PreferencesStore
}

const userKey = 'supabase.auth.user'

/** What is known of the account from the first moment, without asking a server; and what is learned of it later. */
export function createAccountFacts({ db, store }: Needs) {
  const user = signal(readUser(store))
  // A stored user proves no session, so after a start the state says 'unknown' until this is set.
  const isSessionConfirmed = signal(false)
  const keyring = signal<E2eeKeyring | undefined>()
  const keyAccess = signal<KeyAccess>('unknown')
  const isKeyUnkept = signal(false)
  const displayName = signal<string | null>(null)
  // `undefined` means not learned yet. The state shows it as `null`, the same as an account
  // without a planned deletion.
  const deletionTime = signal<number | null | undefined>()
  const lastEmail = signal(readAppMeta(db, 'last_signed_in_email'))
  const askedEmail = signal(readAppMeta(db, 'involuntary_signout_prompted'))

  // The database comes first: if writing throws, the signal still has the old address and both
  // agree.
  const remember = (key: MetaKey, fact: typeof lastEmail, email: string | undefined) => {
    writeAppMeta(db, key, email)
    fact.value = email
  }

  return {
    user: user as ReadonlySignal<SignedInUser | undefined>,
    isSessionConfirmed,
    /** Encrypts what leaves this device. Nothing that is offered to pages leads to it. */
    keyring,
    keyAccess,
    isKeyUnkept,
    displayName,
    deletionTime,

    /** Nothing that was learned of one account holds for the next. */
    setUser: (next: SignedInUser | undefined): void => {
      const current = user.peek()
      // The same id and address must change nothing, or each repeated report of the user would
      // close an open keyring. A new address under the same id does count as a change, and the
      // keyring has to be opened again.
      if (next?.id === current?.id && next?.email === current?.email) return
      user.value = next
      isSessionConfirmed.value = false
      keyring.value = undefined
      keyAccess.value = 'unknown'
      isKeyUnkept.value = false
      displayName.value = null
      deletionTime.value = undefined
      // A failed write is passed over: this run goes by the signals, and the next start reads
      // whatever the store still has.
      void store.set(userKey, next && JSON.stringify(next)).catch(() => {})
    },

    /** Whose session it was is offered to her when it has ended without her wish. */
    rememberEmail: (email: string | undefined): void => remember('last_signed_in_email', lastEmail, email),
    rememberAsked: (email: string | undefined): void =>
      remember('involuntary_signout_prompted', askedEmail, email),

    state: computed(() => {
      const endedEmail = user.value ? null : (lastEmail.value ?? null)
      return {
        user: user.value ?? null,
        session: !user.value ? 'none' : isSessionConfirmed.value ? 'active' : 'unknown',
        keyAccess: keyAccess.value,
        isKeyUnkept: isKeyUnkept.value,
        endedEmail,
        asksToSignInAgain: endedEmail !== null && endedEmail !== askedEmail.value,
        displayName: displayName.value,
        deletionTime: deletionTime.value ?? null,
      } satisfies Omit<AccountState, 'isLocal' | 'isDeviceRemoved'>
    }),
  }
}

export type AccountFacts = ReturnType<typeof createAccountFacts>

function readUser(store: PreferencesStore): SignedInUser | undefined {
  try {
    // Without an entry this throws, either in parsing "undefined" or in taking fields from `null`,
    // and the catch makes it "nobody". Other fields than these two are dropped.
    const { id, email } = JSON.parse(String(store.get(userKey)))
    return typeof id === 'string' && typeof email === 'string' ? { id, email } : undefined
  } catch {
    return undefined
  }
}
