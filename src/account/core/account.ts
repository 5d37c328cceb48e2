import { computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { SupabaseClient } from '@supabase/supabase-js'
import { lateOperations } from '../../bridge/core/lateOperations.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { AccountState } from '../model/accountState.ts'
import { authFailureOf } from '../model/authFailure.ts'
import type { DeviceRosterEntry } from '../model/deviceRosterEntry.ts'
import { createAccountFacts } from './accountFacts.ts'
import type { AccountNeeds, createAccountOperations } from './accountOperations.ts'
import type { E2eeKeyring } from './e2eeKeyring.ts'
import type { X25519KeyPair } from './x25519.ts'

interface Needs extends AccountNeeds {
  readonly store: PreferencesStore
}

type Loaded = ReturnType<typeof createAccountOperations>
type Operations = Loaded['operations']

/** What pages can ask for, and what the log calls it. */
const events = {
  signInWithPassword: 'sign_in',
  signUp: 'sign_up',
  resendCooldownRemaining: 'sign_up resend wait',
  resendSignUpEmail: 'sign_up resend',
  sendPasswordResetEmail: 'password_reset_request',
  openAuthLink: 'auth_link_consumed',
  setNewPasswordAfterRecovery: 'password_updated',
  changePassword: 'password_changed',
  unlockWithPassword: 'unlock_e2ee',
  startWithNewKey: 'new_key',
  lookAgain: 'look_again',
  signOut: 'sign_out',
  askedToSignInAgain: 'sign_in_offered',
  saveDisplayName: 'display_name',
  removeDevice: 'device_removed',
  registerThisDevice: 'device_registered',
  readBandsNeedingTransfer: 'bands_needing_transfer',
  requestAccountDeletion: 'account_deletion',
  restoreAccount: 'account_restored',
  readMails: 'local_mails',
} satisfies Record<keyof Operations, string>

/**
 * Who is signed in, and the ways in and out. An account is optional: without one, nothing here asks a server, none is
 * started, and what serves an account is not loaded.
 */
export function createAccount(needs: Needs) {
  const { backend, log, afterStart } = needs
  const facts = createAccountFacts(needs)
  const { user } = facts
  const loaded = signal<Loaded | undefined>()
  let loading: Promise<Loaded> | undefined

  const load = (): Promise<Loaded> => {
    loading ??= import('./accountOperations.ts').then(
      ({ createAccountOperations }) => (loaded.value = createAccountOperations({ ...needs, facts })),
    )
    return loading
  }

  /** Says in the log how it ended, and gives a failure a name that a page understands. */
  const call = async <Result>(name: keyof Operations, run: () => Promise<Result>): Promise<Result> => {
    try {
      const result = await run()
      log.logBasic('auth', events[name], { ok: true })
      return result
    } catch (error) {
      const failure = authFailureOf(error)
      log.logBasic('auth', events[name], {
        ok: false,
        kind: classifyErrorKind(error),
        failure: failure.code,
      })
      throw failure
    }
  }
  const loadOperations = async (): Promise<Operations> => {
    const { operations, askAgain } = await load()
    askAgain()
    return operations
  }
  const operations = lateOperations(events, loadOperations, call)

  let endWatch = () => {}
  const devices = signal<readonly DeviceRosterEntry[] | null>(null, {
    watched: () => {
      endWatch = effect(() => {
        const userId = user.value?.id
        devices.value = null
        if (!userId) return
        let isWatched = true
        let stop = () => {}
        void load().then(({ watchRoster }) => {
          if (isWatched) stop = watchRoster(userId, (roster) => (devices.value = roster))
        })
        return () => {
          isWatched = false
          stop()
        }
      })
    },
    unwatched: () => endWatch(),
  })

  afterStart('account session', async () => {
    if (user.peek()) await (await load()).resume()
  })

  return {
    /** Whose rows are written and synced. */
    signedInUserId: computed(() => user.value?.id),
    /** Encrypts what leaves this device. Nothing that is offered to pages leads to it. */
    keyring: facts.keyring,
    /**
     * Asks whether the account still has this key: another device may have begun with a new one. Whoever sends what the
     * key closes asks first. `undefined` while the songs are locked; rejects when the server does not answer.
     */
    confirmKeyring: async (): Promise<E2eeKeyring | undefined> =>
      user.peek() && (await load()).confirmKeyring(),
    /** The devices of the signed-in account. Rejects when the server does not answer. */
    readDevices: async (): Promise<readonly DeviceRosterEntry[]> => {
      const owner = user.peek()
      return owner ? (await load()).readRoster(owner.id) : []
    },
    ensureBackendClient: async (): Promise<SupabaseClient> => (await load()).client(),
    /** What bands close their keys for; nothing while the key of the account is locked. */
    loadIdentityKeyPair: async (): Promise<X25519KeyPair | undefined> => {
      const [owner, keyring] = [user.peek(), facts.keyring.peek()]
      return owner && keyring && (await load()).loadIdentityKeyPair(owner.id, keyring)
    },
    signOut: operations.signOut,

    offered: {
      ...operations,
      state: computed<AccountState>(() => ({
        ...facts.state.value,
        isLocal: backend.isLocal,
        isDeviceRemoved: loaded.value?.isDeviceRemoved.value ?? false,
      })) as ReadonlySignal<AccountState>,
      /** `null` until the server has told them. They are followed while somebody looks. */
      devices: devices as ReadonlySignal<readonly DeviceRosterEntry[] | null>,
    },
  }
}

export type Account = ReturnType<typeof createAccount>
