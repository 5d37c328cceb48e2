import { randomBytes, randomUUID } from 'node:crypto'
import { signal } from '@preact/signals-core'
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { createAccount } from '../../account/core/account.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryBackend } from '../../platform/memory/backend.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { nodeClock } from '../../platform/node/clock.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createLifetime } from '../../state/core/lifetime.ts'
import { createPreferences } from '../../state/core/preferences.ts'
import { createSync } from '../../sync/core/sync.ts'
import { createBands } from './bands.ts'

const random = { bytes: (count: number) => Uint8Array.from(randomBytes(count)), uuid: () => randomUUID() }

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer({ asksForConfirmation: false })
})
afterAll(() => server.close())

/** This machine may be busy. */
const until = (check: () => void) => vi.waitFor(check, 20_000)

/** A musician's device: her library, and what brings its bands to the others. */
function newDevice() {
  const { url, publicKey } = server
  const backend = createMemoryBackend({ url, publicKey, isLocal: true })
  const platform = { ...createMemoryPlatform(), backend, random, clock: nodeClock }
  const library = openTestLibrary(platform)
  const lifetime = createLifetime({ ...platform, runBackgroundTask: (task) => void task })
  onTestFinished(library.close)
  onTestFinished(lifetime.close)
  const store = openPreferencesStore(platform.files.support, () => {})
  const needs = { ...platform, ...library.needs, ...lifetime, appVersion: '1.0', store }
  const account = createAccount(needs)
  const { signedInUserId } = account
  const receivesOnly = signal(false)
  const sync = createSync({
    ...needs,
    account,
    uiPreferences: createPreferences(needs).uiPreferences,
    keepConflictCopy: () => {
      throw new Error('No text is changed here')
    },
    exchangeSheets: async () => {},
  })
  const bands = createBands({ ...needs, account, signedInUserId, receivesOnly, sync: sync.offered })
  const { offered } = bands
  onTestFinished(offered.bands.subscribe(() => {}))
  const roster = (bandId: string) => {
    const members = offered.members.of(bandId)
    const stop = members.subscribe(() => {})
    stop()
    return members.value
  }
  return {
    ...library,
    ...offered,
    getBandKey: bands.getBandKey,
    account,
    clock: platform.clock,
    syncNow: async () => expect(await sync.offered.syncNow()).toBeNull(),
    roster,
  }
}

async function newMusician(name: string) {
  const device = newDevice()
  await device.account.offered.signUp(`${name}.${randomUUID()}@example.org`, 'First-1')
  await device.account.offered.saveDisplayName(name)
  return device
}

test('whoever joins with a code finds the band and its key, and one code serves one musician', async () => {
  const [ann, ben, cat] = [await newMusician('Ann'), await newMusician('Ben'), await newMusician('Cat')]
  const bandId = ann.createBand('The Ambers')
  expect(ann.roster(bandId)).toMatchObject([{ name: 'Ann', role: 'owner', isMe: true }])
  const { code } = await ann.createInvite(bandId, 'member', 24)

  expect(await ben.redeemInvite(`${code.slice(0, 3)}-${code.slice(3).toLowerCase()}`)).toBe(bandId)
  expect(ben.bands.value).toMatchObject([{ id: bandId, name: 'The Ambers', role: 'member' }])
  await expect(cat.redeemInvite(code)).rejects.toMatchObject({ name: 'InviteError', code: 'invite_invalid' })
  await expect(ben.createInvite(bandId, 'member', 24)).rejects.toMatchObject({ code: 'createInvite' })

  await until(() =>
    expect(ann.roster(bandId)).toMatchObject([{ name: 'Ann' }, { name: 'Ben', role: 'member' }]),
  )
  await until(async () => expect(await ann.getBandKey(bandId)).toBeDefined())
  await until(async () => {
    await ben.syncNow()
    expect(await ben.getBandKey(bandId)).toEqual(await ann.getBandKey(bandId))
  })
})
