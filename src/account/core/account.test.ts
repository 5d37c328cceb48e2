import { randomBytes, randomUUID } from 'node:crypto'
import { expect, onTestFinished, test, vi } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryBackend } from '../../platform/memory/backend.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createLifetime } from '../../state/core/lifetime.ts'
import { createAccount } from './account.ts'

const email = 'ada@example.org'
const [first, second, third] = ['First-1', 'Second-2', 'Third-3'] as const
const song = 'Amber Road'

async function openServer(settings: Parameters<typeof startTestServer>[0] = {}) {
  const server = await startTestServer({ asksForConfirmation: false, ...settings })
  onTestFinished(server.close)
  const { url, publicKey } = server
  const memory = createMemoryBackend({ url, publicKey, isLocal: true })
  const network = { isUp: true }
  const backend: typeof memory = {
    ...memory,
    find: async () => ({
      ...(await memory.find()),
      fetch: (input, init) => {
        if (!network.isUp) throw new TypeError('fetch failed')
        return fetch(input, init)
      },
    }),
  }
  /** Each with its own library and secrets, which outlive a restart. */
  const newDevice = () => {
    const platform = {
      ...createMemoryPlatform(),
      random: { bytes: (count: number) => Uint8Array.from(randomBytes(count)), uuid: () => randomUUID() },
    }
    const { needs, close } = openTestLibrary(platform)
    onTestFinished(close)
    const start = () => {
      const lifetime = createLifetime({ ...platform, runBackgroundTask: (task) => void task })
      onTestFinished(lifetime.close)
      const store = openPreferencesStore(platform.files.support, () => {})
      const account = createAccount({ ...platform, ...needs, ...lifetime, appVersion: '1.0', backend, store })
      return { account, end: lifetime.close }
    }
    const device = {
      ...start(),
      restart: () => {
        device.end()
        Object.assign(device, start())
        platform.clock.advance(1000)
      },
      opens: async (text: string) => (await device.account.keyring.value?.decryptColumnValue(text)) === song,
      closeSong: () => device.account.keyring.value!.encryptColumnValue(song),
    }
    return device
  }
  return { server, newDevice, network }
}

test('what one device has encrypted another opens, whatever became of the password', async () => {
  const { newDevice } = await openServer()
  const [phone, tablet] = [newDevice(), newDevice()]
  expect(await phone.account.offered.signUp(email, first)).toBe('signedIn')
  const closed = await phone.closeSong()
  await tablet.account.offered.signInWithPassword(email, first)
  expect(await tablet.opens(closed)).toBe(true)

  await phone.account.offered.changePassword(first, second)
  expect(await phone.opens(closed)).toBe(true)
  await expect(tablet.account.offered.signInWithPassword(email, first)).rejects.toMatchObject({
    code: 'wrongCredentials',
  })
  await tablet.account.offered.signInWithPassword(email, second)
  expect(await tablet.opens(closed)).toBe(true)
  await expect(tablet.account.offered.changePassword(first, third)).rejects.toMatchObject({
    code: 'currentPasswordIncorrect',
  })

  await tablet.account.offered.signOut()
  expect([tablet.account.signedInUserId.value, tablet.account.keyring.value]).toEqual([undefined, undefined])
  await tablet.account.offered.signInWithPassword(email, second)
  expect(await tablet.opens(closed)).toBe(true)
})

test('until the address is confirmed the password waits here, and then the key is drawn', async () => {
  const { server, newDevice, network } = await openServer({ asksForConfirmation: true })
  const [phone, tablet] = [newDevice(), newDevice()]
  expect(await phone.account.offered.signUp(email, first)).toBe('confirm')
  await expect(phone.account.offered.signInWithPassword(email, first)).rejects.toMatchObject({
    code: 'emailNotConfirmed',
  })
  phone.restart()
  expect(phone.account.offered.state.value.session).toBe('none')

  const mail = `Open this link:\r\n${server.mails()[0]!.link}\r\n`
  // The first answer gets lost, and she tries the link again.
  const openLink = () => phone.account.offered.openAuthLink(mail)
  expect(await openLink()).toBe('signedIn')
  expect(await openLink()).toBe('repeated')
  await vi.waitFor(() => expect(phone.account.offered.state.value.keyAccess).toBe('open'))
  const closed = await phone.closeSong()
  await tablet.account.offered.signInWithPassword(email, first)
  expect(await tablet.opens(closed)).toBe(true)
  expect(network.isUp).toBe(true)
})

test('a password that was reset on a new phone opens the songs once she signs in where they are', async () => {
  const {
    server: { mails },
    newDevice,
  } = await openServer()
  const [tablet, phone] = [newDevice(), newDevice()]
  await tablet.account.offered.signUp(email, first)
  const closed = await tablet.closeSong()
  const server = await tablet.account.ensureBackendClient()
  await server.from('songs').insert({ id: randomUUID(), title: closed }).throwOnError()

  await phone.account.offered.sendPasswordResetEmail(email)
  const [mail] = mails()
  expect(await tablet.account.offered.openAuthLink('https://example.org/auth/v1/verify?token=1')).toBe(
    'notALink',
  )
  expect(await phone.account.offered.openAuthLink(mail!.link)).toBe('newPassword')
  expect(await phone.account.offered.setNewPasswordAfterRecovery(second)).toBe('elsewhere')
  await expect(phone.account.offered.startWithNewKey(second)).rejects.toMatchObject({
    code: 'songsStillEncrypted',
  })

  tablet.restart()
  await vi.waitFor(() => expect(tablet.account.offered.state.value.endedEmail).toBe(email))
  expect(tablet.account.keyring.value).toBeUndefined()
  await tablet.account.offered.signInWithPassword(email, second)
  expect(await tablet.opens(closed)).toBe(true)
  await phone.account.offered.lookAgain()
  expect(await phone.opens(closed)).toBe(true)
})
