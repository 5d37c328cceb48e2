import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { Random } from '../../platform/random.ts'
import type { Secrets } from '../../platform/secrets.ts'
import {
  type DataKeyWrapState,
  isNewerWrapFormat,
  isWrapRecordEmpty,
  wrapVersion,
} from '../model/dataKeyWrapState.ts'
import { compareKeyFingerprint, keyFingerprint } from '../model/keyFingerprint.ts'
import { createE2eeKeyring, type E2eeKeyring } from './e2eeKeyring.ts'
import { deriveKeyEncryptionKey, unwrapDataKey, wrapDataKey } from './passwordKey.ts'

/** What the server keeps for the keys of accounts. Each call rejects when there is no answer: then nothing is known. */
export interface KeyServer {
  readWrapState(userId: string): Promise<DataKeyWrapState>
  /** Writes while the account still has the wraps of `seen`. Tells whether it did. */
  writeWrapState(userId: string, seen: DataKeyWrapState, next: DataKeyWrapState): Promise<boolean>
  /** Some encrypted values of the account's library. */
  readCiphertexts(userId: string): Promise<readonly string[]>
}

export interface KeyOwner {
  readonly id: string
  readonly email: string
}

/**
 * - `open`: the songs on the server can be read.
 * - `locked`: another device has the key, or another password has closed it.
 * - `newerFormat`: the account needs a later version of the app.
 */
export type KeyAccess = 'open' | 'locked' | 'newerFormat'

interface Needs {
  readonly server: KeyServer
  readonly secrets: Secrets
  readonly random: Pick<Random, 'bytes'>
}

/** What this device keeps for an account, also while nobody is signed in. */
interface KeptKey {
  readonly key: string
  /** The wrap that this session's password has opened on the server. */
  readonly openedWrap?: string
}

const nameOf = (userId: string) => `versa_loom_encryption_key:${userId}`

/**
 * The key under which the library of an account is encrypted. It is drawn once and stays for good: a password only closes
 * it for the way to another device. At each moment a device or a wrap has it, whichever request gets lost, because
 * - nothing is encrypted before the server has confirmed a wrap of the key;
 * - a wrap is only written over the one that was read;
 * - a device forgets the key only when it knows that the account's present password opens the wrap on the server.
 */
export function createAccountKeys(needs: Needs) {
  const { server, secrets, random } = needs
  const keyring = signal<E2eeKeyring | undefined>()
  /** The last password that opened nothing: another device may yet close the key with it. */
  let waiting: { readonly owner: KeyOwner; readonly passwordKey: E2eeKeyring } | undefined

  let last: Promise<unknown> = Promise.resolve()
  /** Everything that writes or forgets keys, one after the other. */
  const inTurn = <Result>(step: () => Promise<Result>): Promise<Result> => {
    const result = last.then(step)
    last = result.catch(() => {})
    return result
  }

  const readKept = async (userId: string): Promise<KeptKey | undefined> => {
    const stored = await secrets.read(nameOf(userId))
    return stored === undefined ? undefined : JSON.parse(stored)
  }
  const keep = (userId: string, key: E2eeKeyring, openedWrap?: string) =>
    secrets.write(nameOf(userId), JSON.stringify({ key: key.bytes.toBase64(), openedWrap } satisfies KeptKey))

  const opensSome = async (key: E2eeKeyring, ciphertexts: readonly string[]) => {
    for (const text of ciphertexts) if ((await key.decryptColumnValue(text)) !== undefined) return true
    return false
  }

  /** The key that this device has kept, unless the account has got another one since. */
  const readOwnKey = async (userId: string, state: DataKeyWrapState): Promise<E2eeKeyring | undefined> => {
    const kept = await readKept(userId)
    if (!kept) return undefined
    const key = createE2eeKeyring(Uint8Array.fromBase64(kept.key), needs)
    if (state.fingerprint)
      return compareKeyFingerprint(key.bytes, state.fingerprint) === 'match' ? key : undefined
    const ciphertexts = await server.readCiphertexts(userId)
    const isUnused = ciphertexts.length === 0 && isWrapRecordEmpty(state)
    return isUnused || (await opensSome(key, ciphertexts)) ? key : undefined
  }

  /** Early versions encrypted with what they made of the password. Nothing encrypted yet means a new account. */
  const firstKey = async (userId: string, passwordKey: E2eeKeyring): Promise<E2eeKeyring | undefined> => {
    const ciphertexts = await server.readCiphertexts(userId)
    if (ciphertexts.length === 0) return createE2eeKeyring(random.bytes(32), needs)
    return (await opensSome(passwordKey, ciphertexts)) ? passwordKey : undefined
  }

  const findKey = async ({ id }: KeyOwner, passwordKey: E2eeKeyring, state: DataKeyWrapState) => {
    for (const wrap of [state.wrapped, state.pending]) {
      const key = await unwrapDataKey(passwordKey, wrap, needs)
      if (key) return { key, wrap: wrap! }
    }
    const key =
      (await readOwnKey(id, state)) ??
      (isWrapRecordEmpty(state) ? await firstKey(id, passwordKey) : undefined)
    return key && { key, wrap: await wrapDataKey(passwordKey, key) }
  }

  const stateWith = (key: E2eeKeyring, wrapped: string, pending: string | null): DataKeyWrapState => ({
    wrapped,
    pending,
    version: wrapVersion,
    fingerprint: keyFingerprint(key.bytes),
  })

  /** Makes the server's wrap one that this password opens. */
  const settle = async (owner: KeyOwner, passwordKey: E2eeKeyring): Promise<KeyAccess> => {
    for (let tries = 0; tries < 5; tries++) {
      const seen = await server.readWrapState(owner.id)
      const found = isNewerWrapFormat(seen) ? undefined : await findKey(owner, passwordKey, seen)
      if (!found) {
        keyring.value = undefined
        waiting = { owner, passwordKey }
        return isNewerWrapFormat(seen) ? 'newerFormat' : 'locked'
      }
      const next = stateWith(found.key, found.wrap, null)
      const stands = seen.wrapped === next.wrapped && !seen.pending && seen.fingerprint === next.fingerprint
      // Two devices may do this at once: the later one takes the other's key.
      if (!stands && !(await server.writeWrapState(owner.id, seen, next))) continue
      waiting = undefined
      keyring.value = found.key
      await keep(owner.id, found.key, found.wrap)
      return 'open'
    }
    throw new Error('The key of the account is being changed elsewhere.')
  }

  return {
    /** The key of the signed-in account, once it is known to be the right one. */
    keyring: keyring as ReadonlySignal<E2eeKeyring | undefined>,

    /** After a start: the session is the one of last time, and so is the key. */
    restoreKey: (userId: string): Promise<boolean> =>
      inTurn(async () => {
        const kept = await readKept(userId)
        // Without a confirmed wrap nothing may be encrypted with it.
        if (kept?.openedWrap) keyring.value = createE2eeKeyring(Uint8Array.fromBase64(kept.key), needs)
        return keyring.peek() !== undefined
      }),

    /** With the password that the server has just accepted, or that it has just been given. */
    openWithPassword: (owner: KeyOwner, password: string): Promise<KeyAccess> =>
      inTurn(async () => settle(owner, await deriveKeyEncryptionKey(owner.email, password, needs))),

    /** Another device may have closed the key with the password that opened nothing here. */
    tryAgain: (): Promise<KeyAccess | undefined> =>
      inTurn(async () => waiting && settle(waiting.owner, waiting.passwordKey)),

    /** `change` tells the server the new password. If its answer is lost, either password opens the key. */
    changePassword: (owner: KeyOwner, current: string, next: string, change: () => Promise<void>) =>
      inTurn(async (): Promise<KeyAccess> => {
        const [currentKey, nextKey] = await Promise.all(
          [current, next].map((password) => deriveKeyEncryptionKey(owner.email, password, needs)),
        )
        if ((await settle(owner, currentKey!)) === 'open') {
          const key = keyring.peek()!
          const seen = await server.readWrapState(owner.id)
          const pending = await wrapDataKey(nextKey!, key)
          await server.writeWrapState(owner.id, seen, { ...seen, pending })
        }
        await change()
        return settle(owner, nextKey!)
      }),

    /**
     * The musician signs out. The key stays under its account when the server's wrap may be closed with a password that
     * she does not know: only this device could open it then. `refreshSession` proves that the password is still the one
     * of this session, because a changed one ends all others.
     */
    leave: (userId: string, refreshSession: () => Promise<boolean>): Promise<void> =>
      inTurn(async () => {
        keyring.value = undefined
        waiting = undefined
        const kept = await readKept(userId)
        if (!kept) return
        const { wrapped } = await server.readWrapState(userId)
        if (wrapped && wrapped === kept.openedWrap && (await refreshSession()))
          await secrets.remove(nameOf(userId))
      }),

    /** The session has ended without her wish: the key stays for the next one. */
    lock: (): void => {
      keyring.value = undefined
      waiting = undefined
    },
  }
}

export type AccountKeys = ReturnType<typeof createAccountKeys>
