/*
 * Runs the usage counters against a device in memory and a small server that keeps one row per
 * install id. The server can lose one chosen call, either before it has acted or after. Starting
 * twice on one device stands for two runs of the app, since database, preferences and server are
 * shared between them. One test follows the counts up to the upload, the other checks that
 * withdrawn consent leaves no row behind.
 */
import { signal } from '@preact/signals-core'
import { expect, test, vi } from 'vitest'
import type { Account } from '../../account/core/account.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryBackend } from '../../platform/memory/backend.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { createUsage } from './usage.ts'

const build = { version: '1.0', revision: undefined, channel: 'sideload', platform: 'linux' } as const

/** A device, and what the server holds of it. The network goes at one of the calls. */
function openDevice(cutCall?: number, loses?: 'request' | 'answer') {
  const platform = createMemoryPlatform()
  const { needs, close } = openTestLibrary(platform)
  const store = openPreferencesStore(platform.files.support, () => {})
  const uiPreferences = signal(defaultUiPreferences())
  const held = new Map<string, Record<string, unknown>>()
  let calls = 0
  let underWay: Promise<unknown> = Promise.resolve()
  const answer = async (name: string, values: Record<string, unknown>) => {
    // Counts from 0: `cutCall` 1 breaks the second call, and without a `cutCall` none breaks.
    const isCut = calls++ === cutCall
    // A later call must not overtake it.
    await new Promise((resolve) => setTimeout(resolve, name === 'record_usage_ping' ? 5 : 0))
    // Lost on the way there: the server has changed nothing.
    if (isCut && loses === 'request') throw new TypeError('fetch failed')
    const id = String(values.p_usage_install_id)
    if (name === 'record_usage_ping') held.set(id, values)
    else held.delete(id)
    // Lost on the way back: the server has done its work, but the app sees the same error as
    // above.
    if (isCut) throw new TypeError('fetch failed')
  }
  const call = (name: string, values: object) => {
    const answered = answer(name, { ...values })
    // Swallows the failure only for `settles`; the app still gets the rejecting promise.
    underWay = answered.catch(() => {})
    return answered
  }
  const client = { rpc: (name: string, values: object) => ({ throwOnError: () => call(name, values) }) }
  const account = {
    ensureBackendClient: async () => client,
    offered: { state: signal({ user: null }) },
  } as unknown as Account
  const backend = createMemoryBackend({ url: '', publicKey: '', isLocal: false })
  const start = () => {
    // The 3000 ms below exceed the 2000 that `createUsage` waits before writing, so the next start
    // reads this one's counts.
    const usage = createUsage({ ...needs, account, backend, build, store, uiPreferences })
    // Until the start is counted, and stored.
    platform.clock.advance(3000)
    return usage
  }
  return {
    start,
    held,
    close,
    clock: platform.clock,
    consent: (usageStatsConsent: boolean) => {
      uiPreferences.value = { ...uiPreferences.value, usageStatsConsent }
    },
    calls: () => calls,
    /** Ends when nothing more is on its way. */
    settles: async () => {
      // Starts at -1 so that it waits at least one round. A round that brings no new call ends it;
      // the pause of 1 ms lets a queued call begin.
      for (let last = -1; last !== calls; await new Promise((resolve) => setTimeout(resolve, 1))) {
        last = calls
        await underWay
      }
    },
  }
}

test('what a musician does is counted, and leaves only when she wants it', async () => {
  const { start, held, clock, consent } = openDevice()
  start()
  const usage = start()
  usage.countSongRendered()
  usage.countSongsImported(3)
  usage.countFeature('metronome')
  usage.countFeature('metronome')
  // One day on, so that the visible window counts a second active day.
  clock.advance(24 * 3_600_000)
  usage.windowTurned(true)
  expect(held.size).toBe(0)
  expect(usage.mayAskForConsent()).toBe(true)
  consent(true)
  // Both starts react to the consent, but they share one install id, hence one row.
  await vi.waitFor(() => expect(held.size).toBe(1))
  expect([...held.values()]).toMatchObject([
    {
      p_first_seen: '2026-01-01',
      p_launches: 2,
      p_active_days: 2,
      p_songs_imported: 3,
      p_songs_rendered: 1,
      p_features: { metronome: 2 },
    },
  ])
})

test('whoever takes back her consent is forgotten, wherever the network goes', async () => {
  // Call 0 is the upload and call 1 the deletion, so each gets lost in both ways.
  for (const loses of ['request', 'answer'] as const)
    for (const cutCall of [0, 1]) {
      const { start, held, consent, calls, settles } = openDevice(cutCall, loses)
      start()
      consent(true)
      // A call is counted before the server's delay of 5 ms, so consent goes while the upload is
      // still open.
      await vi.waitFor(() => expect(calls()).toBeGreaterThan(0), { interval: 1 })
      // Her figures are on their way.
      consent(false)
      await settles()
      // If the deletion failed, the stored id is still there, and this start tries again.
      start()
      await settles()
      expect(held.size).toBe(0)
    }
})
