/*
 * Tests accounts from sign-up to deletion, with a real local server and devices that live in
 * memory. A musician gets a random address and as many devices as a test asks for; each keeps its
 * library, secrets and clock while its account is ended and started anew. Whether a device holds
 * the right key is shown by a song title: one device encrypts it, another has to decrypt it to the
 * same words. The network can be made to fail, and what is sent is written down, so that tests can
 * also look at what left a device.
 */
import { randomUUID } from 'node:crypto'
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import type { BackendAddress } from '../../platform/backend.ts'
import { createMemoryBackend } from '../../platform/memory/backend.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { nodeRandom } from '../../platform/node/random.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import type { Secrets } from '../../platform/secrets.ts'
import { createLifetime } from '../../state/core/lifetime.ts'
import { createAccount } from './account.ts'
import { deriveKeyEncryptionKey } from './passwordKey.ts'

/**
 * No password is part of another, so a search through the sent requests tells them apart.
 */
const [first, second, third] = ['First-1', 'Second-2', 'Third-3'] as const
const song = 'Amber Road'

type Server = Awaited<ReturnType<typeof startTestServer>>

/**
 * One server for all tests but the one that needs confirmation by mail. The random address of each
 * musician keeps their accounts apart. Tests that read mails()[0] count on the newest mail being
 * first.
 */
let shared: Server
beforeAll(async () => {
  shared = await startTestServer({ asksForConfirmation: false })
})
afterAll(() => shared.close())

/** This machine may be busy. */
const until = (check: () => void) => vi.waitFor(check, 20_000)

/** A musician who has no account yet, and her devices. */
function newMusician({ url, publicKey }: Server = shared) {
  const email = `${randomUUID()}@example.org`
  const memory = createMemoryBackend({ url, publicKey, isLocal: true })
  // Requests whose URL fits this pattern fail. It is read at each request, so a test can cut the
  // network and restore it while devices run.
  const network: { fails?: RegExp } = {}
  const sent: { readonly path: string; readonly text: string }[] = []
  const backend: typeof memory = {
    ...memory,
    find: vi.fn(
      async (): Promise<BackendAddress> => ({
        ...(await memory.find()),
        fetch: (input, init) => {
          // Thrown before the request is noted, so the list holds only what was handed to the real
          // fetch. Node.js reports a lost connection with a TypeError like this one.
          if (network.fails?.test(String(input))) throw new TypeError('fetch failed')
          const headers = JSON.stringify([...new Headers(init?.headers)])
          // URL, headers and body in one text, so that a single search finds a secret wherever it
          // was put.
          sent.push({ path: new URL(String(input)).pathname, text: `${input} ${headers} ${init?.body}` })
          return fetch(input, init)
        },
      }),
    ),
  }
  /** Each with its own library and secrets, which outlive a restart. */
  const newDevice = () => {
    // Made once for each device and outside of start, so files, secrets and clock stay the same
    // through a restart.
    const machine = createMemoryPlatform()
    const keyring = { isLocked: false, questions: 0 }
    const secrets: Secrets = {
      ...machine.secrets,
      read: async (name) => {
        // A locked keyring throws, while a secret that is not there reads as undefined. The
        // account has to tell the two apart, and the counter shows how often the owner would have
        // been asked.
        if (!keyring.isLocked) return machine.secrets.read(name)
        keyring.questions++
        throw new Error('unlock prompt was dismissed')
      },
    }
    const platform = { ...machine, random: nodeRandom, secrets }
    const { needs, close } = openTestLibrary(platform)
    onTestFinished(close)
    const start = () => {
      // What one start sets going ends with its lifetime. The preferences are opened anew from the
      // same files, as after a real restart.
      const lifetime = createLifetime({ ...platform, runBackgroundTask: (task) => void task })
      onTestFinished(lifetime.close)
      const store = openPreferencesStore(platform.files.support, () => {})
      const account = createAccount({ ...platform, ...needs, ...lifetime, appVersion: '1.0', backend, store })
      return { account, end: lifetime.close }
    }
    const device = {
      ...start(),
      clock: platform.clock,
      systemKeyring: keyring,
      secrets,
      // The new account replaces the old one inside the same object. Tests therefore have to go
      // through device.account after a restart; an account they took out before is the one that
      // has ended.
      restart: () => {
        device.end()
        Object.assign(device, start())
        platform.clock.advance(1000)
      },
      // False both without a keyring and with one whose key gives other words, so a test that
      // expects false does not say which it was.
      opens: async (text: string) => (await device.account.keyring.value?.decryptColumnValue(text)) === song,
      // Works only while the keyring is open, so a test has to wait for the key first.
      closeSong: () => device.account.keyring.value!.encryptColumnValue(song),
    }
    return device
  }
  return { email, newDevice, backend, network, sent }
}

test('what one device has encrypted another opens, whatever became of the password', async () => {
  const { email, newDevice } = newMusician()
  const [phone, tablet] = [newDevice(), newDevice()]
  expect(await phone.account.offered.signUp(email, first)).toBe('signedIn')
  const closed = await phone.closeSong()
  await tablet.account.offered.signInWithPassword(email, first)
  expect(await tablet.opens(closed)).toBe(true)

  // The text was encrypted before the change and still opens after it, here and later on the
  // tablet. So a new password must not bring a new song key.
  await phone.account.offered.changePassword(first, second)
  expect(await phone.opens(closed)).toBe(true)
  expect(await phone.account.confirmKeyring()).toBe(phone.account.keyring.value)
  // The change on the phone has ended the tablet's session. The tablet learns of it when it asks,
  // and then knows whose session ended and that she should be asked to sign in again.
  expect(await tablet.account.confirmKeyring()).toBeUndefined()
  expect(tablet.account.offered.state.value).toMatchObject({ endedEmail: email, asksToSignInAgain: true })
  await expect(tablet.account.offered.signInWithPassword(email, first)).rejects.toMatchObject({
    code: 'wrongCredentials',
  })
  await tablet.account.offered.signInWithPassword(email, second)
  expect(await tablet.opens(closed)).toBe(true)
  // A wrong current password must change nothing, which the sign-in with the second one further
  // down confirms.
  await expect(tablet.account.offered.changePassword(first, third)).rejects.toMatchObject({
    code: 'currentPasswordIncorrect',
  })

  // The name is put together before signing out, because the user's id is undefined afterwards.
  // Signing out has to delete the key from the device's secrets, not only forget it in memory.
  const key = `versa_loom_encryption_key:${tablet.account.signedInUserId.value}`
  expect(await tablet.secrets.read(key)).toBeDefined()
  await tablet.account.offered.signOut()
  expect(await tablet.secrets.read(key)).toBeUndefined()
  expect([tablet.account.signedInUserId.value, tablet.account.keyring.value]).toEqual([undefined, undefined])
  await tablet.account.offered.signInWithPassword(email, second)
  expect(await tablet.opens(closed)).toBe(true)
})

test('until the address is confirmed the password waits here, and then the key is drawn', async () => {
  // Its own server, because the shared one signs people in without a confirmation.
  const server = await startTestServer({ asksForConfirmation: true })
  onTestFinished(server.close)
  const { email, newDevice, network } = newMusician(server)
  const [phone, tablet] = [newDevice(), newDevice()]
  expect(await phone.account.offered.signUp(email, first)).toBe('confirm')
  await expect(phone.account.offered.signInWithPassword(email, first)).rejects.toMatchObject({
    code: 'emailNotConfirmed',
  })
  // The restart drops all that was only in memory. That the key can be opened further down,
  // without the password being typed again, shows that it was kept on the device.
  phone.restart()
  expect(phone.account.offered.state.value.session).toBe('none')

  // The link is handed over as part of a mail with line ends around it, so openAuthLink has to
  // find it in the text.
  const mail = `Open this link:\r\n${server.mails()[0]!.link}\r\n`
  const openLink = () => phone.account.offered.openAuthLink(mail)
  // Only the exchange of the code for a session fails. The link must stay usable after that: the
  // second try signs in, and a third is told that it repeats.
  network.fails = /grant_type=pkce/
  await expect(openLink()).rejects.toMatchObject({ code: 'network' })
  network.fails = undefined
  expect(await openLink()).toBe('signedIn')
  expect(await openLink()).toBe('repeated')
  // The key is drawn after openAuthLink has returned, so the test waits for it before it closes a
  // song.
  await until(() => expect(phone.account.offered.state.value.keyAccess).toBe('open'))
  const closed = await phone.closeSong()
  await tablet.account.offered.signInWithPassword(email, first)
  expect(await tablet.opens(closed)).toBe(true)
})

test('a password that was reset on a new phone opens the songs once she signs in where they are', async () => {
  const { email, newDevice } = newMusician()
  const [tablet, phone] = [newDevice(), newDevice()]
  // Goes the whole way by mail and returns where the key stands: "open" if this phone has one for
  // the songs, "elsewhere" if only another device can open them.
  const reset = async (password: string) => {
    await phone.account.offered.sendPasswordResetEmail(email)
    expect(await phone.account.offered.openAuthLink(shared.mails()[0]!.link)).toBe('newPassword')
    return phone.account.offered.setNewPasswordAfterRecovery(password)
  }
  await tablet.account.offered.signUp(email, first)
  // The server has no song yet that only the old key could open.
  expect(await reset(second)).toBe('open')

  await tablet.account.offered.signInWithPassword(email, second)
  const closed = await tablet.closeSong()
  const server = await tablet.account.ensureBackendClient()
  // Now the server holds a title encrypted with the tablet's key, so the next reset may not simply
  // replace that key.
  await server.from('songs').insert({ id: randomUUID(), title: closed }).throwOnError()
  // Signing out removes the phone's own copy of the key. Otherwise it could open the songs itself
  // and the reset would not end with "elsewhere".
  await phone.account.offered.signOut()
  expect(await reset(third)).toBe('elsewhere')

  tablet.restart()
  await until(() => expect(tablet.account.offered.state.value.endedEmail).toBe(email))
  // The ended session shuts the keyring at once. Signing in with the third password still opens
  // the old song here, which the phone could not do by itself.
  expect(tablet.account.keyring.value).toBeUndefined()
  await tablet.account.offered.signInWithPassword(email, third)
  expect(await tablet.opens(closed)).toBe(true)
  // By itself, a little later.
  phone.clock.advance(20_000)
  // The phone is not touched: once the tablet has signed in, passing time is enough for it to get
  // the key.
  await until(() => expect(phone.account.offered.state.value.keyAccess).toBe('open'))
  expect(await phone.opens(closed)).toBe(true)
})

test('who goes on without the old songs gets a new key, which opens on her other devices too', async () => {
  const { email, newDevice } = newMusician()
  // The first device only makes the account and a song and is not used again, so nobody can hand
  // its key on.
  const [lost, phone, tablet] = [newDevice(), newDevice(), newDevice()]
  await lost.account.offered.signUp(email, first)
  const server = await lost.account.ensureBackendClient()
  const closed = await lost.closeSong()
  await server.from('songs').insert({ id: randomUUID(), title: closed }).throwOnError()
  await phone.account.offered.sendPasswordResetEmail(email)
  await phone.account.offered.openAuthLink(shared.mails()[0]!.link)
  expect(await phone.account.offered.setNewPasswordAfterRecovery(second)).toBe('elsewhere')

  expect(await phone.account.offered.startWithNewKey(second)).toBe('open')
  // The price of the new key: what the old one closed stays closed. The tablet shows that the new
  // key goes with the account and not just with this phone.
  expect(await phone.opens(closed)).toBe(false)
  await tablet.account.offered.signInWithPassword(email, second)
  expect(await tablet.opens(await phone.closeSong())).toBe(true)
})

test('only links of the app and of its own server are followed', async () => {
  const { newDevice } = newMusician()
  const { openAuthLink } = newDevice().account.offered
  // The second address is on the right server but not one of its sign-in links, so the host alone
  // must not be enough.
  for (const foreign of [
    'https://example.org/auth/v1/verify?token=1',
    `${shared.url}/rest/v1/songs`,
    'Hello',
  ])
    expect(await openAuthLink(foreign)).toBe('notALink')
  // Its tokens would sign her in to somebody else's account.
  const withTokens = 'versaloom-direct://auth/signup#access_token=a&refresh_token=b&type=signup'
  // The answer says that an address was confirmed and nothing more; the tokens in the link are not
  // used.
  expect(await openAuthLink(withTokens)).toBe('confirmed')
  // A code can be exchanged only by the device that asked for it. This one did not, and says so
  // instead of reporting a fault.
  expect(await openAuthLink('versaloom-direct://auth/signup?code=of-another-device')).toBe('otherDevice')
  expect(await openAuthLink(`${shared.url}/auth/v1/verify?token=old&type=recovery`)).toBe('expired')
})

test('whoever signs out or loses her session finds her songs again, with and without a network', async () => {
  const { email, newDevice, network } = newMusician()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.account.offered.signUp(email, first)
  const closed = await phone.closeSong()

  // Fits any URL, so from here the phone is without a network.
  network.fails = /./
  phone.restart()
  await until(() => expect(phone.account.offered.state.value.keyAccess).toBe('open'))
  // The key comes from the device, so songs open although nobody can say whether the session still
  // holds. "unknown" must not be taken for signed out.
  expect(phone.account.offered.state.value.session).toBe('unknown')
  expect(await phone.opens(closed)).toBe(true)
  // Not awaited yet: the user has to be gone at once, while the rest needs the device's clock,
  // which stands still until the test moves it on by five seconds.
  const leaving = phone.account.offered.signOut()
  await until(() => expect(phone.account.signedInUserId.value).toBeUndefined())
  phone.clock.advance(5000)
  await leaving
  expect(phone.account.offered.state.value).toMatchObject({ session: 'none', endedEmail: null })
  network.fails = undefined
  // With the network back, a restart must not bring the session back that was left while offline.
  phone.restart()
  expect(phone.account.signedInUserId.value).toBeUndefined()

  await phone.account.offered.signInWithPassword(email, first)
  await tablet.account.offered.signInWithPassword(email, first)
  await tablet.account.offered.changePassword(first, second)
  phone.restart()
  const state = () => phone.account.offered.state.value
  await until(() => expect(state()).toMatchObject({ endedEmail: email, asksToSignInAgain: true }))
  // That she was asked is remembered over the restart, so she is not asked twice, while the
  // address stays known for the next sign-in.
  await phone.account.offered.askedToSignInAgain()
  phone.restart()
  expect(state()).toMatchObject({ endedEmail: email, asksToSignInAgain: false })
  await phone.account.offered.signInWithPassword(email, second)
  expect(await phone.opens(closed)).toBe(true)
})

test('without an account no server is asked for', async () => {
  const { newDevice, backend } = newMusician()
  const device = newDevice()
  device.restart()
  // A minute passes and signing out is tried as well, so that neither timers nor a needless
  // sign-out look for the server.
  device.clock.advance(60_000)
  await device.account.signOut()
  expect(device.account.offered.state.value).toMatchObject({ session: 'none', asksToSignInAgain: false })
  expect(backend.find).not.toHaveBeenCalled()
})

test('a locked keyring is asked for once, and nobody takes it for empty', async () => {
  const { email, newDevice } = newMusician()
  const phone = newDevice()
  await phone.account.offered.signUp(email, first)
  const closed = await phone.closeSong()

  await phone.account.offered.lookAgain()
  phone.systemKeyring.isLocked = true
  phone.restart()
  await until(() => expect(phone.systemKeyring.questions).toBe(1))
  // Three more attempts, a minute of the device's time in all, must not ask again. Their failures
  // are swallowed, because only the number of questions counts here.
  for (let look = 0; look < 3; look++) {
    await phone.account.ensureBackendClient().catch(() => {})
    phone.clock.advance(20_000)
  }
  expect(phone.systemKeyring.questions).toBe(1)
  // Not "none": a device that cannot read its secrets does not know that nobody is signed in.
  // Signing in is refused too, with a fault that names the storage and not the password.
  expect(phone.account.offered.state.value).toMatchObject({ session: 'unknown', keyAccess: 'unknown' })
  const signingIn = phone.account.offered.signInWithPassword(email, first)
  await expect(signingIn).rejects.toMatchObject({ code: 'secureStorage' })

  phone.systemKeyring.isLocked = false
  // Looking again is what lifts the silence after the one question; the key is then found where it
  // was.
  await phone.account.offered.lookAgain()
  expect(await phone.opens(closed)).toBe(true)
})

test('no key leaves the device, and a password only to prove who she is', async () => {
  const { email, newDevice, sent } = newMusician()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.account.offered.signUp(email, first)
  await phone.account.offered.changePassword(first, second)
  await tablet.account.offered.signInWithPassword(email, second)
  // Read before signing out, while the account can still load it. The sign-out that follows is
  // among the requests that are searched.
  const { secretKey } = (await tablet.account.loadIdentityKeyPair())!
  await tablet.account.offered.signOut()

  // The keys made from the passwords are derived here just as the app does it, because whoever had
  // one could open the song key.
  const derived = [first, second].map((password) =>
    deriveKeyEncryptionKey(email, password, { random: nodeRandom }),
  )
  const keys = [phone.account.keyring.value!, ...(await Promise.all(derived))].map(({ bytes }) => bytes)
  // Four keys are looked for: the song key, the two derived from the passwords and the secret half
  // of the identity.
  for (const key of [...keys, secretKey]) {
    // Not even a piece: early versions published the first four bytes as the key's name.
    const forms = [key.toBase64().slice(4, 40), Buffer.from(key).toString('base64url').slice(4, 40)]
    for (const form of [...forms, key.subarray(0, 4).toHex()])
      expect(sent.filter(({ text }) => text.includes(form))).toEqual([])
  }
  // The paths have to be exactly these three, so the test fails when a password goes anywhere
  // else, and also when one of them no longer gets it.
  const withPassword = sent.filter(({ text }) => text.includes(first) || text.includes(second))
  expect(new Set(withPassword.map(({ path }) => path))).toEqual(
    new Set(['/auth/v1/signup', '/auth/v1/token', '/auth/v1/user']),
  )
})

test('all devices of an account have one identity, and each sees the others come and go', async () => {
  const { email, newDevice } = newMusician()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.account.offered.signUp(email, first)
  await tablet.account.offered.signInWithPassword(email, first)
  // Both ask at the same time, so neither may end up with a pair of its own. The public half is
  // then compared with what the server has.
  const identities = await Promise.all([phone, tablet].map(({ account }) => account.loadIdentityKeyPair()))
  expect(identities[0]).toEqual(identities[1])
  const { data } = await (await phone.account.ensureBackendClient()).from('profiles').select('public_key')
  expect(data).toEqual([{ public_key: identities[0]!.publicKey.toBase64() }])

  const { devices } = phone.account.offered
  // Stays subscribed to the end of the test, so the list can follow the tablet's leaving and
  // return without being asked for.
  onTestFinished(devices.subscribe(() => {}))
  await until(() => expect(devices.value).toHaveLength(2))
  const other = devices.value!.find(({ isThis }) => !isThis)!
  await phone.account.offered.removeDevice(other.deviceId)
  await until(() => expect(devices.value).toMatchObject([{ isThis: true, deviceName: 'stage' }]))
  // The tablet finds out after its restart. It must not register itself again unasked: only
  // registerThisDevice brings it back into the phone's list.
  tablet.restart()
  const isRemoved = () => tablet.account.offered.state.value.isDeviceRemoved
  await until(() => expect(isRemoved()).toBe(true))
  await tablet.account.offered.registerThisDevice()
  expect(isRemoved()).toBe(false)
  await until(() => expect(devices.value).toHaveLength(2))
})

test('an account that is to be deleted can be taken back', async () => {
  const { email, newDevice } = newMusician()
  const phone = newDevice()
  await phone.account.offered.signUp(email, first)
  const closed = await phone.closeSong()
  // The spaces around the name have to be gone when it is read back below.
  await phone.account.offered.saveDisplayName(' Ada ')
  expect(await phone.account.offered.readBandsNeedingTransfer()).toEqual([])
  const time = await phone.account.offered.requestAccountDeletion({})
  // The time is in milliseconds like Date.now(), and more than 29 days, 2,505,600,000
  // milliseconds, have to remain. The request also signs her out.
  expect(time - Date.now()).toBeGreaterThan(29 * 86_400_000)
  expect(phone.account.signedInUserId.value).toBeUndefined()

  await phone.account.offered.signInWithPassword(email, first)
  const { devices } = phone.account.offered
  onTestFinished(devices.subscribe(() => {}))
  await until(() => expect(devices.value).toHaveLength(1))
  const state = () => phone.account.offered.state.value
  // Signing in does not take the deletion back by itself: the same time is still set until
  // restoreAccount clears it.
  await until(() => expect(state()).toMatchObject({ deletionTime: time, displayName: 'Ada' }))
  await phone.account.offered.restoreAccount()
  expect(state().deletionTime).toBeNull()
  expect(await phone.opens(closed)).toBe(true)
})
