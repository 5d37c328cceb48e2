import { expect, onTestFinished, test } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryBackend } from '../../platform/memory/backend.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createAccount } from './account.ts'

const email = 'ada@example.org'
const [first, second, third] = ['First-1', 'Second-2', 'Third-3'] as const

async function openServer() {
  const server = await startTestServer({ asksForConfirmation: false })
  onTestFinished(server.close)
  const { url, publicKey } = server
  const backend = createMemoryBackend({ url, publicKey, isLocal: true })
  /** Each with its own library and secrets. */
  const newDevice = () => {
    const platform = createMemoryPlatform()
    const { needs, close } = openTestLibrary(platform)
    onTestFinished(close)
    const store = openPreferencesStore(platform.files.support, () => {})
    return createAccount({ ...platform, ...needs, appVersion: '1.0', backend, store })
  }
  return { server, newDevice }
}

test('what one device has encrypted another opens, whatever became of the password', async () => {
  const { newDevice } = await openServer()
  const [phone, tablet] = [newDevice(), newDevice()]
  const song = 'Amber Road'
  expect(await phone.offered.signUp(email, first)).toBe('signedIn')
  const closed = await phone.keyring.value!.encryptColumnValue(song)
  const opened = (device: typeof phone) => device.keyring.value?.decryptColumnValue(closed)

  await tablet.offered.signInWithPassword(email, first)
  expect(await opened(tablet)).toBe(song)

  await phone.offered.changePassword(first, second)
  expect(await opened(phone)).toBe(song)
  await expect(tablet.offered.signInWithPassword(email, first)).rejects.toMatchObject({
    code: 'wrongCredentials',
  })
  await tablet.offered.signInWithPassword(email, second)
  expect(await opened(tablet)).toBe(song)
  await expect(tablet.offered.changePassword(first, third)).rejects.toMatchObject({
    code: 'currentPasswordIncorrect',
  })

  await tablet.offered.signOut()
  expect([tablet.signedInUserId.value, tablet.keyring.value]).toEqual([undefined, undefined])
  await tablet.offered.signInWithPassword(email, second)
  expect(await opened(tablet)).toBe(song)
})
