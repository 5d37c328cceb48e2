import { signal } from '@preact/signals-core'
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { createMemorySecrets } from '../../platform/memory/secrets.ts'
import type { DataKeyWrapState } from '../model/dataKeyWrapState.ts'
import { createAccountKeys, type KeyServer } from './accountKeys.ts'
import { createE2eeKeyring, type E2eeKeyring } from './e2eeKeyring.ts'
import { deriveKeyEncryptionKey, unwrapDataKey } from './passwordKey.ts'

let drawn = 0
const needs = {
  random: {
    bytes: (count: number) => Uint8Array.from({ length: count }, (_, at) => (++drawn * (at + 7)) % 251),
  },
}
const owner = { id: 'ada', email: 'ada@example.org' }

/** What happens to a request: it arrives and is answered, it is lost on its way, or its answer is. */
type Fate = 'answered' | 'lost' | 'unanswered'

function createAccount(fates: readonly Fate[]) {
  const left = [...fates]
  const request = async <Answer>(effect: () => Answer): Promise<Answer> => {
    const fate = left.shift() ?? 'answered'
    if (fate === 'lost') throw new Error('fetch failed')
    const answer = effect()
    if (fate === 'unanswered') throw new Error('fetch failed')
    return answer
  }
  const account = {
    password: 'first',
    /** Of which device the sessions are that still refresh. */
    sessions: new Set<string>(),
    state: { wrapped: null, pending: null, version: null, fingerprint: null } as DataKeyWrapState,
    ciphertexts: [] as string[],
    request,
    mendNetwork: () => void left.splice(0),
  }
  const server: Omit<KeyServer, 'refreshSession'> = {
    readWrapState: () => request(() => account.state),
    writeWrapState: (_, seen, next) =>
      request(() => {
        if (seen.wrapped !== account.state.wrapped || seen.pending !== account.state.pending) return false
        account.state = next
        return true
      }),
    readCiphertexts: () => request(() => account.ciphertexts),
  }
  return Object.assign(account, { server })
}

function createDevice(name: string, account: ReturnType<typeof createAccount>) {
  const secrets = createMemorySecrets()
  const server = {
    ...account.server,
    refreshSession: () => account.request(() => account.sessions.has(name)),
  }
  const reportUnkept = (error: unknown) => {
    throw error
  }
  const start = () => {
    const keyring = signal<E2eeKeyring | undefined>()
    return { keyring, ...createAccountKeys({ ...needs, keyring, secrets, server, reportUnkept }) }
  }
  const device = { secrets, keys: start() }
  const setPassword = (next: string) =>
    account.request(() => {
      account.password = next
      account.sessions = new Set([name])
    })
  /** What a musician does there. She always knows the account's present password. */
  const steps = {
    signIn: async () => {
      await account.request(() => account.sessions.add(name))
      await device.keys.openWithPassword(owner, account.password)
    },
    changePassword: async () => {
      if (!account.sessions.has(name)) return
      const next = `${account.password}+`
      await device.keys.changePassword(owner, account.password, next, () => setPassword(next))
    },
    reset: async () => {
      const next = `${account.password}?`
      await device.keys.resetPassword(owner, next, () => setPassword(next))
    },
    signOut: async () => {
      await device.keys.leave(owner.id)
      account.sessions.delete(name)
    },
    endedSession: async () => {
      if (!account.sessions.has(name)) device.keys.lock()
    },
    restart: async () => {
      device.keys = start()
      if (account.sessions.has(name)) await device.keys.restoreKey(owner.id)
    },
    /** By itself, every now and then. */
    look: async () => {
      if (account.sessions.has(name)) await device.keys.confirmKey(owner)
    },
  }
  return Object.assign(device, { steps })
}

type Step = keyof ReturnType<typeof createDevice>['steps']

test('whatever happens in whatever order, and whichever request is lost, somebody has the key', async () => {
  const steps: Step[] = ['signIn', 'changePassword', 'reset', 'signOut', 'endedSession', 'restart', 'look']
  const story = fc.array(fc.tuple(fc.constantFrom(...steps), fc.constantFrom(0, 1, 2)), { maxLength: 7 })
  const fates = fc.array(fc.constantFrom<Fate>('answered', 'answered', 'answered', 'lost', 'unanswered'), {
    maxLength: 30,
  })
  await fc.assert(
    fc.asyncProperty(story, fates, async (story, fates) => {
      const account = createAccount(fates)
      const devices = ['phone', 'tablet', 'computer'].map((name) => createDevice(name, account))
      let song: string | undefined

      const canOpen = async (bytes: Uint8Array) =>
        (await createE2eeKeyring(bytes, needs).decryptColumnValue(song!)) !== undefined
      const onDevices = async () => {
        const kept = await Promise.all(
          devices.map(({ secrets }) => secrets.read(`versa_loom_encryption_key:ada`)),
        )
        const open = await Promise.all(
          kept.map((stored) => stored && canOpen(Uint8Array.fromBase64(JSON.parse(stored).key))),
        )
        return open.some(Boolean)
      }
      const onServer = async () => {
        const passwordKey = await deriveKeyEncryptionKey(owner.email, account.password, needs)
        for (const wrap of [account.state.wrapped, account.state.pending]) {
          const key = await unwrapDataKey(passwordKey, wrap, needs)
          if (key && (await canOpen(key.bytes))) return true
        }
        return false
      }

      for (const [step, place] of story) {
        const device = devices[place]!
        // With a forgotten password and no device that has the key, nobody can help.
        if (step === 'reset' && song && !(await onDevices())) continue
        await device.steps[step]().catch(() => {})
        const keyring = device.keys.keyring.peek()
        if (!song && keyring) {
          song = await keyring.encryptColumnValue('Amber Road')
          account.ciphertexts = [song]
        }
        if (song) expect((await onDevices()) || (await onServer())).toBe(true)
      }
      // The network is back, and she signs in everywhere: the one with the key may come last.
      if (!song) return
      account.mendNetwork()
      for (const { steps } of devices) await steps.signIn()
      for (const { steps } of devices) await steps.look()
      for (const { keys } of devices)
        expect(await keys.keyring.peek()?.decryptColumnValue(song)).toBe('Amber Road')
    }),
    { numRuns: 40 },
  )
})
