/*
 * Tells stories of one account on three devices, to show that lost requests in any of the tried
 * orders leave the encrypted song with a key. Each device runs the real `createAccountKeys` over
 * its own secrets, while the password, sessions, wraps and ciphertexts lie in one shared account
 * object. Requests to it are numbered, and the fates say which of them fail. After each step
 * `tell` looks for a working key on the devices and the server; at the end the network is mended
 * and every device must read the song.
 */
import { createHash } from 'node:crypto'
import { signal } from '@preact/signals-core'
import fc from 'fast-check'
import { expect, test } from 'vitest'
import { createMemorySecrets } from '../../platform/memory/secrets.ts'
import type { DataKeyWrapState } from '../model/dataKeyWrapState.ts'
import { createAccountKeys, type KeyServer } from './accountKeys.ts'
import { createE2eeKeyring, type E2eeKeyring } from './e2eeKeyring.ts'
import { type deriveKeyEncryptionKey, unwrapDataKey } from './passwordKey.ts'

/** Guessing passwords need not be slow here, and thousands of stories are told. */
const deriveKey: typeof deriveKeyEncryptionKey = async (email, password, needs) =>
  createE2eeKeyring(createHash('sha256').update(`${email} ${password}`).digest(), needs)

/**
 * Goes on across all stories, so no session name comes twice.
 */
let drawn = 0
const needs = {
  random: {
    // From a fresh counter, three bytes are 1·7, 2·8 and 3·9, so 7, 16 and 27. The remainder keeps
    // each value within a byte.
    bytes: (count: number) => Uint8Array.from({ length: count }, (_, at) => (++drawn * (at + 7)) % 251),
  },
}
const owner = { id: 'ada', email: 'ada@example.org' }

/** What may become of a request: it is lost on its way, or its answer is. */
type Fate = 'lost' | 'unanswered'

/** By the number of the request. */
type Fates = Map<number, Fate>

function createAccount(fates: Fates) {
  let requests = 0
  // Numbers start at 0. With fate 2 → 'unanswered' the third request takes effect and then throws;
  // with 'lost' it throws before. The caller sees the same error and can't tell which it was.
  const request = async <Answer>(effect: () => Answer): Promise<Answer> => {
    const fate = fates.get(requests++)
    if (fate === 'lost') throw new Error('fetch failed')
    const answer = effect()
    if (fate === 'unanswered') throw new Error('fetch failed')
    return answer
  }
  const account = {
    password: 'first',
    /** Those that still refresh. */
    sessions: new Set<string | undefined>(),
    state: { wrapped: null, pending: null, version: null, fingerprint: null } as DataKeyWrapState,
    ciphertexts: [] as string[],
    request,
    mendNetwork: () => fates.clear(),
  }
  // The two calls about a session are left to `createDevice`, because their answers differ from
  // device to device.
  const server: Omit<KeyServer, 'refreshSession' | 'readSessionId'> = {
    readWrapState: () => request(() => account.state),
    writeWrapState: (_, seen, next) =>
      request(() => {
        // A device whose reading is out of date gets `false` and has to read again. Without this,
        // two devices could overwrite each other's wraps unnoticed.
        if (seen.wrapped !== account.state.wrapped || seen.pending !== account.state.pending) return false
        account.state = next
        return true
      }),
    readCiphertexts: () => request(() => account.ciphertexts),
  }
  // The server is added to the same object, not to a copy: `account.state = next` above must be
  // seen by the devices and by `tell`.
  return Object.assign(account, { server })
}

function createDevice(account: ReturnType<typeof createAccount>) {
  // Made outside `start`, so a restart loses the keyring in memory but finds the kept keys again.
  const secrets = createMemorySecrets()
  let session: string | undefined
  const beginSession = async () => {
    const begun = `${++drawn}`
    // If only the answer is lost, the server has a session that no device uses, and this device
    // goes on with its former one.
    await account.request(() => account.sessions.add(begun))
    session = begun
  }
  const server = {
    ...account.server,
    refreshSession: () => account.request(() => account.sessions.has(session)),
    // Known on the device itself, so it takes no request number and can't fail.
    readSessionId: async () => session,
  }
  const reportUnkept = (error: unknown) => {
    throw error
  }
  const start = () => {
    const keyring = signal<E2eeKeyring | undefined>()
    return { keyring, ...createAccountKeys({ ...needs, keyring, secrets, server, reportUnkept, deriveKey }) }
  }
  const device = { secrets, keys: start() }
  // The new password and the end of all other sessions are one effect. A lost answer can't
  // separate them, which `isPresentPassword` relies on.
  const setPassword = (next: string) =>
    account.request(() => {
      account.password = next
      account.sessions = new Set([session])
    })
  /** What a musician does there. She always knows the account's present password. */
  const steps = {
    signIn: async () => {
      await beginSession()
      await device.keys.openWithPassword(owner, account.password)
    },
    changePassword: async () => {
      if (!account.sessions.has(session)) return
      const next = `${account.password}+`
      await device.keys.changePassword(owner, account.password, next, () => setPassword(next))
    },
    reset: async () => {
      // She may choose another one at once.
      if (!account.sessions.has(session)) await beginSession()
      const next = `${account.password}?`
      await device.keys.resetPassword(owner, next, () => setPassword(next))
    },
    signOut: async () => {
      // Must come before the session ends: `leave` forgets the key only if the session still
      // refreshes. When it rejects, the lines below are skipped and she stays signed in.
      await device.keys.leave(owner.id)
      account.sessions.delete(session)
      session = undefined
    },
    endedSession: async () => {
      if (!account.sessions.has(session)) device.keys.lock()
    },
    restart: async () => {
      device.keys = start()
      // An ended session leaves the new keyring empty, though the secrets may still have the key.
      if (account.sessions.has(session)) await device.keys.restoreKey(owner.id)
    },
    /** One of a mail, which asks for no password. */
    followLink: async () => {
      await beginSession()
      await device.keys.restoreKey(owner.id)
    },
    /** By itself, every now and then. */
    look: async () => {
      if (account.sessions.has(session)) await device.keys.confirmKey(owner)
    },
    /** Before a device encrypts, it asks whether the account still has its key. */
    write: async () => {
      // No answer counts like a refusal. The keyring is then locked, and `tell` finds nothing to
      // encrypt with.
      const access = await device.keys.confirmKey(owner).catch(() => undefined)
      if (access !== 'open') device.keys.lock()
    },
  }
  return Object.assign(device, { steps })
}

type Step = keyof ReturnType<typeof createDevice>['steps']

/** Fails as soon as nobody has the key any more, or when it cannot be had again in the end. */
async function tell(story: readonly (readonly [Step, number])[], fates: Fates): Promise<void> {
  // A copy, because `mendNetwork` empties the map, and a failing case has to be reported and
  // repeated with its fates intact.
  const account = createAccount(new Map(fates))
  const devices = [createDevice(account), createDevice(account), createDevice(account)]
  let song: string | undefined

  const canOpen = async (bytes: Uint8Array) =>
    (await createE2eeKeyring(bytes, needs).decryptColumnValue(song!)) !== undefined
  // Looks at the secrets and not at the keyrings, since a key that is only in memory is gone after
  // a restart. Each kept key must really open the song; another key does not count.
  const onDevices = async () => {
    const kept = await Promise.all(
      devices.map(({ secrets }) => secrets.read(`versa_loom_encryption_key:ada`)),
    )
    const open = await Promise.all(
      kept.map((stored) => stored && canOpen(Uint8Array.fromBase64(JSON.parse(stored).key))),
    )
    return open.some(Boolean)
  }
  // Starts from the present password, so a wrap closed with an earlier one is no help. The pending
  // wrap counts too: after a change whose answer was lost, it may be the one that opens.
  const onServer = async () => {
    const passwordKey = await deriveKey(owner.email, account.password, needs)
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
    // Steps may well fail when a request is lost. What counts is the state they leave behind,
    // which is checked below even then.
    await device.steps[step]().catch(() => {})
    const keyring = device.keys.keyring.peek()
    // Only the first write makes a song. From then on the server has a ciphertext, so `firstKey`
    // no longer draws a new key for the account.
    if (step === 'write' && !song && keyring) {
      song = await keyring.encryptColumnValue('Amber Road')
      account.ciphertexts = [song]
    }
    if (song) expect((await onDevices()) || (await onServer())).toBe(true)
  }
  // The network is back, and she signs in everywhere: the one with the key may come last.
  if (!song) return
  account.mendNetwork()
  // Two rounds are needed. If only device 2 has the key, devices 0 and 1 sign in first and are
  // left waiting; device 2 then closes the key with the present password, and the look afterwards
  // opens it for the other two.
  for (const { steps } of devices) await steps.signIn()
  for (const { steps } of devices) await steps.look()
  for (const { keys } of devices)
    expect(await keys.keyring.peek()?.decryptColumnValue(song)).toBe('Amber Road')
}

const steps: Step[] = [
  'signIn',
  'changePassword',
  'reset',
  'followLink',
  'signOut',
  'endedSession',
  'restart',
  'look',
  'write',
]

test('whatever happens in whatever order, and whichever request is lost, somebody has the key', async () => {
  // Each story begins with a sign-in on device 0, often followed by a write, as without a song
  // there is nothing to lose. Up to six random steps on random devices come after that.
  const story = fc
    .tuple(
      fc.constantFrom<(readonly [Step, number])[]>(
        [['signIn', 0]],
        [
          ['signIn', 0],
          ['write', 0],
        ],
      ),
      fc.array(fc.tuple(fc.constantFrom(...steps), fc.constantFrom(0, 1, 2)), { maxLength: 6 }),
    )
    .map(([first, next]) => [...first, ...next])
  // Up to three failures among requests 0 to 40. Should a number be drawn twice, the later fate
  // replaces the earlier one.
  const fates = fc
    .array(fc.tuple(fc.nat(40), fc.constantFrom<Fate>('lost', 'unanswered')), { maxLength: 3 })
    .map((failures) => new Map(failures))
  await fc.assert(
    fc.asyncProperty(story, fates, (story, fates) => tell(story, fates)),
    { numRuns: 150 },
  )
})

test.for([
  'signIn0 write0 reset0 signOut0',
  'signIn0 write0 reset1 signIn0 signOut0',
  'signIn0 signIn1 write0 changePassword1 followLink0 look0 signOut0 signOut1',
])('whichever request of "%s" is lost, somebody has the key', async (text) => {
  // The last character is the device, so "write0" becomes ['write', 0].
  const story = text.split(' ').map((word) => [word.slice(0, -1) as Step, Number(word.at(-1))] as const)
  // Each story is told 80 times, with one failure each: 40 request numbers, both fates. A number
  // beyond the last request simply gives a story without failures.
  for (let at = 0; at < 40; at++)
    for (const fate of ['lost', 'unanswered'] as const) await tell(story, new Map([[at, fate]]))
})
