import type { Signal } from '@preact/signals-core'
import type { Random } from '../../platform/random.ts'
import type { Secrets } from '../../platform/secrets.ts'
import type { KeyAccess } from '../model/accountState.ts'
import { AuthFailure } from '../model/authFailure.ts'
import {
  type DataKeyWrapState,
  isNewerWrapFormat,
  isWrapRecordEmpty,
  wrapVersion,
} from '../model/dataKeyWrapState.ts'
import { compareKeyFingerprint, keyFingerprint } from '../model/keyFingerprint.ts'
import { createE2eeKeyring, type E2eeKeyring } from './e2eeKeyring.ts'
import { type deriveKeyEncryptionKey, unwrapDataKey, wrapDataKey } from './passwordKey.ts'

/** What the server keeps for the keys of accounts. Each call rejects when there is no answer: then nothing is known. */
export interface KeyServer {
  readWrapState(userId: string): Promise<DataKeyWrapState>
  /** Writes while the account still has the wraps of `seen`. Tells whether it did. */
  writeWrapState(userId: string, seen: DataKeyWrapState, next: DataKeyWrapState): Promise<boolean>
  /** Some of what the account's key has closed; nothing when it has closed nothing. */
  readCiphertexts(userId: string): Promise<readonly string[]>
  /**
   * Whether the session still refreshes. That proves that the account's password is the one with which the session
   * began: a changed one ends all others.
   */
  refreshSession(): Promise<boolean>
  /** Names the session; each sign-in begins another one. */
  readSessionId(): Promise<string | undefined>
}

export interface KeyOwner {
  readonly id: string
  readonly email: string
}

type SettledAccess = Exclude<KeyAccess, 'unknown'>

interface Needs {
  readonly server: KeyServer
  readonly secrets: Secrets
  readonly random: Pick<Random, 'bytes'>
  /** The key of the signed-in account, once it is known to be the right one. */
  readonly keyring: Signal<E2eeKeyring | undefined>
  readonly reportUnkept: (error: unknown) => void
  /** Takes a while on purpose. */
  readonly deriveKey: typeof deriveKeyEncryptionKey
}

/** What this device keeps for an account, also while nobody is signed in. A wrap on the server has the key as well. */
interface KeptKey {
  readonly key: string
  /** The wrap on the server that the password of this session has opened. Of another session it says nothing. */
  readonly openedWrap?: string
  readonly session?: string
}

/** A password that has not met its wrap yet, as the key that it makes. */
interface WaitingPassword {
  readonly key: string
  /** The one that began with it. In any other a newer password may have taken its place. */
  readonly session?: string
}

const keyName = (userId: string) => `versa_loom_encryption_key:${userId}`
const waitingName = (userId: string) => `versa_loom_waiting_password_key:${userId}`

/**
 * The key under which the library of an account is encrypted. It is drawn once and stays for good: a password only closes
 * it for the way to another device. At each moment a device or a wrap has it, whichever request gets lost, because
 * - nothing is encrypted before the server has confirmed a wrap of the key;
 * - a wrap is only written over the one that was read, and by whoever knows the account's present password;
 * - a device forgets the key only when it knows that the account's present password opens the wrap on the server.
 */
export function createAccountKeys(needs: Needs) {
  const { server, secrets, random, keyring, reportUnkept } = needs
  /** Those with which this session was seen to go on. */
  let knownWraps: string | undefined

  let last: Promise<unknown> = Promise.resolve()
  /** Everything that writes or forgets keys, one after the other. */
  const inTurn = <Result>(step: () => Promise<Result>): Promise<Result> => {
    const result = last.then(step)
    last = result.catch(() => {})
    return result
  }

  const read = async <Kept>(name: string): Promise<Kept | undefined> => {
    const stored = await secrets.read(name)
    return stored === undefined ? undefined : JSON.parse(stored)
  }
  /** Where nothing can be kept, this run goes on with what it has. */
  const keep = (name: string, kept: KeptKey | WaitingPassword) =>
    secrets.write(name, JSON.stringify(kept)).catch(reportUnkept)
  const keyringOf = ({ key }: KeptKey | WaitingPassword) =>
    createE2eeKeyring(Uint8Array.fromBase64(key), needs)
  const derive = (owner: KeyOwner, password: string) => needs.deriveKey(owner.email, password, needs)

  const opensSome = async (key: E2eeKeyring, ciphertexts: readonly string[]) => {
    for (const text of ciphertexts) if ((await key.decryptColumnValue(text)) !== undefined) return true
    return false
  }

  /** The key that this device has kept, unless the account has got another one since. */
  const readOwnKey = async (userId: string, state: DataKeyWrapState): Promise<E2eeKeyring | undefined> => {
    const kept = await read<KeptKey>(keyName(userId))
    if (!kept) return undefined
    const key = keyringOf(kept)
    if (state.fingerprint)
      return compareKeyFingerprint(key.bytes, state.fingerprint) === 'match' ? key : undefined
    const ciphertexts = await server.readCiphertexts(userId)
    const isUnused = ciphertexts.length === 0 && isWrapRecordEmpty(state)
    return isUnused || (await opensSome(key, ciphertexts)) ? key : undefined
  }

  /** For an account of which nothing is encrypted yet, or only with what early versions made of the password. */
  const firstKey = async (
    userId: string,
    passwordKey: E2eeKeyring,
    state: DataKeyWrapState,
  ): Promise<E2eeKeyring | undefined> => {
    const ciphertexts = await server.readCiphertexts(userId)
    if (ciphertexts.length === 0) return createE2eeKeyring(random.bytes(32), needs)
    return isWrapRecordEmpty(state) && (await opensSome(passwordKey, ciphertexts)) ? passwordKey : undefined
  }

  const openWrap = async (passwordKey: E2eeKeyring, { wrapped, pending }: DataKeyWrapState) => {
    for (const wrap of [wrapped, pending]) {
      const key = await unwrapDataKey(passwordKey, wrap, needs)
      if (key) return { key, wrap: wrap! }
    }
    return undefined
  }

  const stateWith = (key: E2eeKeyring, wrapped: string): DataKeyWrapState => ({
    wrapped,
    pending: null,
    version: wrapVersion,
    fingerprint: keyFingerprint(key.bytes),
  })

  /** What was loaded for this key stays, as long as it is the same one. */
  const use = (key: E2eeKeyring): void => {
    if (keyring.peek()?.bytes.toBase64() !== key.bytes.toBase64()) keyring.value = key
  }

  const open = async (userId: string, key: E2eeKeyring, seen: Omit<KeptKey, 'key'> = {}): Promise<'open'> => {
    await keep(keyName(userId), { key: key.bytes.toBase64(), ...seen })
    use(key)
    return 'open'
  }

  const closedAs = <Access extends SettledAccess>(access: Access): Access => {
    keyring.value = undefined
    return access
  }

  interface Trust {
    /** The server has accepted the password a moment ago. */
    readonly isPresent: boolean
    readonly session: string | undefined
  }
  /** For a password that the server has just accepted, or has just been given. */
  const present = async (): Promise<Trust> => ({ isPresent: true, session: await server.readSessionId() })

  /** Whether the account still has the password with which that session began. */
  const isPresentPassword = async (session: string | undefined): Promise<boolean> =>
    session !== undefined && session === (await server.readSessionId()) && (await server.refreshSession())

  /** Makes the server's wrap one that this password opens. */
  const settle = async (owner: KeyOwner, passwordKey: E2eeKeyring, trust: Trust): Promise<SettledAccess> => {
    for (let tries = 0; tries < 5; tries++) {
      const seen = await server.readWrapState(owner.id)
      if (isNewerWrapFormat(seen)) return closedAs('newerFormat')
      const opened = await openWrap(passwordKey, seen)
      const own = opened?.key ?? (await readOwnKey(owner.id, seen))
      const key = own ?? (await firstKey(owner.id, passwordKey, seen))
      if (!key) return closedAs('elsewhere')
      // Over a wrap that another password has closed, an old one would shut out whoever knows the new one.
      const mayReplace =
        opened || isWrapRecordEmpty(seen) || trust.isPresent || (await isPresentPassword(trust.session))
      if (!mayReplace) return own ? open(owner.id, own) : closedAs('elsewhere')
      const next = stateWith(key, opened?.wrap ?? (await wrapDataKey(passwordKey, key)))
      const stands = seen.wrapped === next.wrapped && !seen.pending && seen.fingerprint === next.fingerprint
      // Two devices may do this at once: the later one takes the other's key.
      if (stands || (await server.writeWrapState(owner.id, seen, next)))
        return open(owner.id, key, trust.session ? { openedWrap: next.wrapped!, session: trust.session } : {})
    }
    throw new Error('The key of the account is being changed elsewhere.')
  }

  /** What this password cannot open yet, it opens later: when there is a network, or another device has closed the key. */
  const settleOrWait = async (
    owner: KeyOwner,
    passwordKey: E2eeKeyring,
    trust: Trust,
  ): Promise<SettledAccess> => {
    const { session } = trust
    const wait = () => keep(waitingName(owner.id), { key: passwordKey.bytes.toBase64(), session })
    try {
      const access = await settle(owner, passwordKey, trust)
      // One that stays is tried once more.
      if (access === 'open') await secrets.remove(waitingName(owner.id)).catch(() => {})
      else await wait()
      return access
    } catch (error) {
      await wait()
      throw error
    }
  }

  /** The password is changed, whatever becomes of the key now. */
  const settleChanged = async (owner: KeyOwner, passwordKey: E2eeKeyring): Promise<KeyAccess> =>
    settleOrWait(owner, passwordKey, await present()).catch(() => 'unknown')

  /**
   * The answer may get lost: from now on nobody knows whether the wrap is closed with the account's password, and so this
   * device keeps the key until it has settled that.
   */
  const changePassword = async (userId: string, change: () => Promise<void>): Promise<void> => {
    const kept = await read<KeptKey>(keyName(userId))
    if (kept) await secrets.write(keyName(userId), JSON.stringify({ key: kept.key } satisfies KeptKey))
    await change()
  }

  /** Goes by what is kept here. Rejects when the server does not answer; what was open stays so. */
  const confirm = async (owner: KeyOwner): Promise<SettledAccess> => {
    const waiting = await read<WaitingPassword>(waitingName(owner.id))
    if (waiting)
      return settleOrWait(owner, keyringOf(waiting), { session: waiting.session, isPresent: false })
    const state = await server.readWrapState(owner.id)
    // Without a wrap on the server this device may be the only one that could open what is encrypted.
    const own = isWrapRecordEmpty(state) ? undefined : await readOwnKey(owner.id, state)
    if (isNewerWrapFormat(state)) return closedAs('newerFormat')
    if (!own) return closedAs('locked')
    use(own)
    // Closed anew, maybe with a changed password: that ends this session, and she is asked for it.
    const kept = await read<KeptKey>(keyName(owner.id))
    const wraps = `${state.wrapped} ${state.pending ?? ''}`.trim()
    if (wraps !== kept?.openedWrap && wraps !== knownWraps && (await server.refreshSession()))
      knownWraps = wraps
    return 'open'
  }

  return {
    /** After a start, also without a network: the session is the one of last time, and so is the key. */
    restoreKey: (userId: string): Promise<boolean> =>
      inTurn(async () => {
        const kept = await read<KeptKey>(keyName(userId))
        if (kept) use(keyringOf(kept))
        else keyring.value = undefined
        return kept !== undefined
      }),

    /** With the password that the server has just accepted, or that it has just been given. */
    openWithPassword: (owner: KeyOwner, password: string): Promise<SettledAccess> =>
      inTurn(async () => settleOrWait(owner, await derive(owner, password), await present())),

    /**
     * No device can open the old key any more, and she goes on without it. Should one have closed it for this password
     * meanwhile, that one counts.
     */
    startAnew: (owner: KeyOwner, password: string): Promise<SettledAccess> =>
      inTurn(async () => {
        const passwordKey = await derive(owner, password)
        const seen = await server.readWrapState(owner.id)
        const isLost = !isNewerWrapFormat(seen) && !(await openWrap(passwordKey, seen))
        if (isLost) {
          const key = createE2eeKeyring(random.bytes(32), needs)
          await server.writeWrapState(owner.id, seen, stateWith(key, await wrapDataKey(passwordKey, key)))
        }
        return settleOrWait(owner, passwordKey, await present())
      }),

    /** For an account without a session, whose address must be confirmed first: its first key is drawn after that. */
    waitWithPassword: (owner: KeyOwner, password: string): Promise<void> =>
      inTurn(async () => {
        const { bytes } = await derive(owner, password)
        await keep(waitingName(owner.id), { key: bytes.toBase64() })
      }),

    /** Whether the key is still that of the account, and whether what waited here can be opened now. */
    confirmKey: (owner: KeyOwner): Promise<SettledAccess> => inTurn(() => confirm(owner)),

    /** `change` tells the server the new password. If its answer is lost, either password opens the key. */
    changePassword: (owner: KeyOwner, current: string, next: string, change: () => Promise<void>) =>
      inTurn(async (): Promise<KeyAccess> => {
        const [currentKey, nextKey] = await Promise.all([derive(owner, current), derive(owner, next)])
        for (let isPrepared = false; !isPrepared; ) {
          const access = await settle(owner, currentKey, await present())
          // This version could not close the key with the new password, and the present one would open it no more.
          if (access === 'newerFormat') throw new AuthFailure('accountFromNewerVersion')
          if (access !== 'open') break
          const seen = await server.readWrapState(owner.id)
          const pending = await wrapDataKey(nextKey, keyring.peek()!)
          isPrepared = await server.writeWrapState(owner.id, seen, { ...seen, pending })
        }
        await changePassword(owner.id, change)
        return settleChanged(owner, nextKey)
      }),

    /** After a forgotten password. `change` tells the server the new one. */
    resetPassword: (owner: KeyOwner, next: string, change: () => Promise<void>) =>
      inTurn(async (): Promise<KeyAccess> => {
        const nextKey = await derive(owner, next)
        await changePassword(owner.id, change)
        return settleChanged(owner, nextKey)
      }),

    /**
     * The musician signs out. The key stays under its account when the server's wrap may be closed with a password that
     * she does not know: only this device could open it then.
     */
    leave: (userId: string): Promise<void> =>
      inTurn(async () => {
        keyring.value = undefined
        const kept = await read<KeptKey>(keyName(userId))
        await secrets.remove(waitingName(userId))
        if (!kept?.openedWrap) return
        const { wrapped } = await server.readWrapState(userId)
        if (wrapped === kept.openedWrap && (await isPresentPassword(kept.session)))
          await secrets.remove(keyName(userId))
      }),

    /** Nobody is signed in any more, or somebody else. The keys stay for the next session. */
    lock: (): void => {
      keyring.value = undefined
    },
  }
}

export type AccountKeys = ReturnType<typeof createAccountKeys>
