import type { AuthError, Session } from '@supabase/supabase-js'
import { writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind, errorLogFields } from '../../log/model/errorKind.ts'
import type { Platform } from '../../platform/platform.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { BandTransfers } from '../model/accountDeletion.ts'
import type { KeyAccess, SignedInUser } from '../model/accountState.ts'
import { AuthFailure } from '../model/authFailure.ts'
import type { AuthLinkOutcome } from '../model/authLinkOutcome.ts'
import { createAccountDeletion } from './accountDeletion.ts'
import type { AccountFacts } from './accountFacts.ts'
import { createAccountKeys } from './accountKeys.ts'
import { createAskedSecrets } from './askedSecrets.ts'
import { createAuthLinks } from './authLinks.ts'
import { createBackendClient } from './backendClient.ts'
import { createDevices } from './devices.ts'
import type { E2eeKeyring } from './e2eeKeyring.ts'
import { createIdentity } from './identity.ts'
import { createKeyServer } from './keyServer.ts'
import { deriveKeyEncryptionKey } from './passwordKey.ts'
import { renameOwnRows } from './renameOwnRows.ts'

export interface AccountNeeds
  extends Lifetime,
    Pick<Platform, 'backend' | 'clock' | 'random' | 'secrets' | 'system'> {
  readonly appVersion: string
  readonly db: Db
  readonly log: Pick<Log, 'logBasic' | 'logEventUngated'>
}

const redirects = {
  signup: 'versaloom-direct://auth/signup',
  recovery: 'versaloom-direct://auth/recovery',
} as const

const resendPause = 60_000
const lookAgain = 20_000
const signOutPatience = 5000

/** All that asks the server for an account. It is loaded for who has one or wants one. */
export function createAccountOperations(given: AccountNeeds & { readonly facts: AccountFacts }) {
  const { secrets, askAgain } = createAskedSecrets(given.secrets)
  const needs = { ...given, secrets }
  const { backend, clock, db, log, facts, onClose } = needs
  const { user, keyring, keyAccess } = facts
  let mailRequestedAt = -Infinity
  /** What a sign-out still tells the server. */
  let departure: Promise<unknown> | undefined

  const sessionEnded = () => {
    if (user.peek()) log.logBasic('auth', 'session ended')
    facts.setUser(undefined)
  }
  const { ensureBackendClient, endSession, forgetSession, keepingMailLink } = createBackendClient({
    ...needs,
    expectsSession: () => Boolean(user.peek() || departure),
    onSession: (session) => {
      if (!session) sessionEnded()
      else if (session.user.id === user.peek()?.id) facts.isSessionConfirmed.value = true
    },
  })
  const client = ensureBackendClient

  const readSessionId = async (): Promise<string | undefined> => {
    const { data, error } = await (await client()).auth.getSession()
    if (error) throw error
    return data.session ? sessionIdOf(data.session) : undefined
  }

  const refreshSession = async (): Promise<boolean> => {
    const sessionNow = () => readSessionId().catch(() => undefined)
    const asked = await sessionNow()
    const { error } = await (await client()).auth.refreshSession()
    if (!error) {
      facts.isSessionConfirmed.value = user.peek() !== undefined
      return true
    }
    if (!isRefusal(error)) throw error
    // The client itself would go on until the last token has expired. She may have signed in again meanwhile.
    if (!departure && asked === (await sessionNow())) {
      await forgetSession()
      sessionEnded()
    }
    return false
  }

  const reportUnkept = (error: unknown) => {
    log.logEventUngated('e2ee', 'key not stored, kept for this run', undefined, errorLogFields(error))
    facts.isKeyUnkept.value = true
  }
  const keys = createAccountKeys({
    ...needs,
    keyring,
    reportUnkept,
    deriveKey: deriveKeyEncryptionKey,
    server: { ...createKeyServer({ clock, client }), refreshSession, readSessionId },
  })
  const identity = createIdentity({ ...needs, client })
  const devices = createDevices({ ...needs, client })
  const deletion = createAccountDeletion({ ...needs, client })

  /** What was done already since she signed in, or since the start. */
  let greeted: { hasKey: boolean; identityKey?: E2eeKeyring; isRegistered: boolean } | undefined

  const welcome = (session: Session): SignedInUser => {
    const { id, email = '' } = session.user
    const next = { id, email }
    greeted = undefined
    facts.setUser(next)
    facts.isSessionConfirmed.value = true
    facts.rememberEmail(email || undefined)
    facts.rememberAsked(undefined)
    return next
  }

  const links = createAuthLinks({
    backend,
    keepingMailLink,
    isSignedIn: () => user.peek() !== undefined,
    welcome: (session) => {
      welcome(session)
      void catchUp()
    },
  })

  const requireUser = (): SignedInUser => {
    const owner = user.peek()
    if (!owner?.email) throw new AuthFailure('noSignedInEmail')
    return owner
  }

  const settleKey = async (owner: SignedInUser, settling: Promise<KeyAccess>): Promise<KeyAccess> => {
    const access = await settling
    // Somebody else may have signed in meanwhile, or nobody be signed in any more.
    if (user.peek()?.id === owner.id) keyAccess.value = access
    else keys.lock()
    void catchUp()
    return access
  }

  /** One thing that has to be learned or told once. What fails is tried again. */
  const attempt = async (name: string, step: () => Promise<unknown>): Promise<void> => {
    try {
      await step()
    } catch (error) {
      log.logBasic('auth', `${name} failed`, { kind: classifyErrorKind(error) })
    }
  }

  const learn = async (): Promise<void> => {
    await client()
    const owner = user.peek()
    if (!owner) return
    if (!facts.isSessionConfirmed.peek()) await refreshSession()
    if (user.peek() !== owner) return
    greeted ??= { hasKey: false, isRegistered: false }
    const known = greeted
    if (!known.hasKey || ['unknown', 'elsewhere'].includes(keyAccess.peek()))
      await attempt('key check', async () => {
        await settleKey(owner, keys.confirmKey(owner))
        known.hasKey = true
      })
    const key = keyring.peek()
    if (key && known.hasKey && known.identityKey !== key)
      await attempt('identity', async () => {
        await identity.loadIdentityKeyPair(owner.id, key)
        known.identityKey = key
      })
    if (!known.isRegistered)
      await attempt('device registration', async () => {
        await devices.registerDeviceHeartbeat(owner.id)
        known.isRegistered = true
      })
    if (facts.displayName.peek() === null) await attempt('display name', () => readDisplayName(owner.id))
    if (facts.deletionTime.peek() === undefined)
      await attempt('deletion status', async () => {
        facts.deletionTime.value = await deletion.readDeletionTime()
      })
  }
  let learning: Promise<void> | undefined
  /** Whatever is not known yet of the account, or not settled. */
  const catchUp = (): Promise<void> => {
    learning ??= attempt('account', learn).finally(() => {
      learning = undefined
    })
    return learning
  }
  onClose(clock.every(lookAgain, () => void (user.peek() && catchUp())))

  const readDisplayName = async (userId: string): Promise<void> => {
    const profiles = (await client()).from('profiles')
    const { data } = await profiles
      .select('display_name')
      .eq('id', userId)
      .single<{ display_name: string | null }>()
      .throwOnError()
    facts.displayName.value = data.display_name?.trim() ?? ''
  }

  /** The password is right even when the server cannot be asked for the key any more: then it is asked again later. */
  const openKeyOrLater = async (owner: SignedInUser, password: string): Promise<void> => {
    await attempt('key', () => settleKey(owner, keys.openWithPassword(owner, password)))
    void catchUp()
  }

  const signInAgain = async (password: string): Promise<SignedInUser> => {
    const owner = requireUser()
    const { error } = await (await client()).auth.signInWithPassword({ email: owner.email, password })
    if (error?.code === 'invalid_credentials') throw new AuthFailure('currentPasswordIncorrect')
    if (error) throw error
    return owner
  }

  /** Without a network it ends here only. */
  const leave = async ({ id }: SignedInUser): Promise<void> => {
    await attempt('leaving the server', async () => {
      await keys.leave(id)
      await devices.leaveRoster(id)
      await endSession()
    })
    await attempt('ending the session', forgetSession)
  }

  const signOut = async (): Promise<void> => {
    const leaving = user.peek()
    if (!leaving) return
    departure = leave(leaving).finally(() => {
      departure = undefined
    })
    facts.rememberEmail(undefined)
    facts.setUser(undefined)
    let release = () => {}
    const patience = new Promise<void>((resolve) => {
      release = clock.after(signOutPatience, resolve)
    })
    await Promise.race([departure, patience])
    release()
  }

  const operations = {
    signInWithPassword: async (email: string, password: string): Promise<void> => {
      await departure
      const { data, error } = await (await client()).auth.signInWithPassword({ email, password })
      if (error) throw error
      await openKeyOrLater(welcome(data.session), password)
    },

    /** `confirm`: a mail is on its way, and until its link was opened nobody is signed in. */
    signUp: async (email: string, password: string): Promise<'signedIn' | 'confirm'> => {
      await departure
      const options = { emailRedirectTo: redirects.signup }
      const { data, error } = await keepingMailLink((auth) => auth.signUp({ email, password, options }))
      if (error) throw error
      mailRequestedAt = clock.now()
      if (data.session) {
        await openKeyOrLater(welcome(data.session), password)
        return 'signedIn'
      }
      // A known address is answered like a new one, so that strangers learn nothing; only this tells it.
      if (data.user?.identities?.length) await keys.waitWithPassword({ id: data.user.id, email }, password)
      return 'confirm'
    },

    /** In how many milliseconds another mail may be asked for; 0 is now. */
    resendCooldownRemaining: async (): Promise<number> => {
      const elapsed = clock.now() - mailRequestedAt
      return elapsed < 0 ? resendPause : Math.max(0, resendPause - elapsed)
    },

    resendSignUpEmail: async (email: string): Promise<void> => {
      if ((await operations.resendCooldownRemaining()) > 0) throw new AuthFailure('rateLimited')
      const options = { emailRedirectTo: redirects.signup }
      const { error } = await keepingMailLink((auth) => auth.resend({ type: 'signup', email, options }))
      if (error) throw error
      mailRequestedAt = clock.now()
    },

    sendPasswordResetEmail: async (email: string): Promise<void> => {
      const options = { redirectTo: redirects.recovery }
      const { error } = await keepingMailLink((auth) => auth.resetPasswordForEmail(email, options))
      if (error) throw error
    },

    /** Takes what was pasted: a link of this app, the address in a mail, or a text around them. */
    openAuthLink: async (text: string): Promise<AuthLinkOutcome> => {
      await departure
      return links.openAuthLink(text)
    },

    /** After a link for a forgotten password, which proves who she is. */
    setNewPasswordAfterRecovery: async (next: string): Promise<KeyAccess> => {
      const owner = requireUser()
      const change = async () => {
        const { error } = await (await client()).auth.updateUser({ password: next })
        if (error) throw error
      }
      return settleKey(owner, keys.resetPassword(owner, next, change))
    },

    changePassword: async (current: string, next: string): Promise<KeyAccess> => {
      const owner = await signInAgain(current)
      const change = async () => {
        const { auth } = await client()
        const { error } = await auth.updateUser({ password: next, current_password: current })
        if (error) throw error
      }
      return settleKey(owner, keys.changePassword(owner, current, next, change))
    },

    /** For a device that is signed in and cannot read the songs. */
    unlockWithPassword: async (password: string): Promise<KeyAccess> => {
      // A wrong password must not look like a key that is elsewhere.
      const owner = await signInAgain(password)
      return settleKey(owner, keys.openWithPassword(owner, password))
    },

    /**
     * Only on her explicit wish, when no device can open the songs any more. The sync then closes with the new key what
     * this device has; the rest on the server stays closed.
     */
    startWithNewKey: async (password: string): Promise<KeyAccess> => {
      const access = await operations.unlockWithPassword(password)
      if (access !== 'elsewhere') return access
      const owner = requireUser()
      // Before the key is there: the answer may get lost.
      writeAppMeta(db, `e2ee_rekey_pending:${owner.id}`, '1')
      return settleKey(owner, keys.startAnew(owner, password))
    },

    /** Asks at once what is asked again by itself every now and then. */
    lookAgain: catchUp,

    /** The page has settled before what was not saved yet. */
    signOut,

    /** Whether she wants to sign in again; for this address it is not asked any more. */
    askedToSignInAgain: async (): Promise<void> =>
      facts.rememberAsked(facts.state.peek().endedEmail ?? undefined),

    saveDisplayName: async (name: string): Promise<void> => {
      const { id } = requireUser()
      const server = await client()
      const display_name = name.trim() || null
      await server.from('profiles').update({ display_name }).eq('id', id).throwOnError()
      const { error } = await server.auth.updateUser({ data: { display_name } })
      if (error) throw error
      // Without a name, bands go on calling her what they did.
      if (display_name) renameOwnRows(needs, id, display_name)
      facts.displayName.value = display_name ?? ''
    },

    removeDevice: (deviceId: string): Promise<void> => devices.removeDevice(requireUser().id, deviceId),
    registerThisDevice: (): Promise<void> => devices.registerThisDevice(requireUser().id),

    /** Fails when a part of it could not be read: then the deletion must not go on. */
    readBandsNeedingTransfer: () => deletion.readBandsNeedingTransfer(requireUser().id),

    /** Signs out as well. Returns when the account will be deleted, in milliseconds since 1970. */
    requestAccountDeletion: async (transfers: BandTransfers): Promise<number> => {
      const time = await deletion.scheduleAccountDeletion(transfers)
      await signOut()
      return time
    },

    restoreAccount: async (): Promise<void> => {
      await deletion.restoreAccount()
      facts.deletionTime.value = null
    },

    /** What the server of this computer would have mailed. */
    readMails: async () =>
      (await backend.readMails()).map((mail) => ({ ...mail, sent: mail.sent.getTime() })),
  }

  return {
    operations,
    askAgain,
    client,
    isDeviceRemoved: devices.isDeviceRemoved,
    watchRoster: devices.watchRoster,
    readRoster: devices.readRoster,
    loadIdentityKeyPair: identity.loadIdentityKeyPair,

    confirmKeyring: async (): Promise<E2eeKeyring | undefined> => {
      const owner = user.peek()
      if (!owner) return undefined
      await settleKey(owner, keys.confirmKey(owner))
      return keyring.peek()
    },

    /** After a start, for who was signed in last time. */
    resume: async (): Promise<void> => {
      const owner = user.peek()
      if (!owner) return
      await attempt('key', async () => {
        if ((await keys.restoreKey(owner.id)) && user.peek() === owner) keyAccess.value = 'open'
      })
      await catchUp()
    },
  }
}

/** The second part of a token says, for everybody to read, what it is for. */
function sessionIdOf({ access_token }: Session): string | undefined {
  const [, claims = ''] = access_token.split('.')
  const text = new TextDecoder().decode(Uint8Array.fromBase64(claims, { alphabet: 'base64url' }))
  return JSON.parse(text).session_id
}

/** The server says no. Everything else says nothing of the session. */
const isRefusal = ({ name, status }: AuthError): boolean =>
  name === 'AuthSessionMissingError' ||
  (name === 'AuthApiError' && status !== undefined && status >= 400 && status < 500 && status !== 429)
