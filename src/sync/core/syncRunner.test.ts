/*
 * Runs the sync runner against a server whose answers a test can hold back. `openRunner` routes
 * the read of news through a promise that `hold` replaces, so a test can stop a cycle midway, then
 * sign out, move the clock or let the answer fail. Cycles are counted when that read is called,
 * not when it is answered, so a held cycle already counts. Heartbeats come from a clock moved by
 * hand, and so minutes of standstill cost no real time.
 */
import { signal } from '@preact/signals-core'
import { afterEach, expect, test, vi } from 'vitest'
import { openSyncDevice } from '../../../tests/fixtures/openSyncDevice.ts'
import { plainKeyring } from '../../../tests/syncSimulation/plainKeyring.ts'
import { createServerInMaps } from '../../../tests/syncSimulation/serverInMaps.ts'
import type { AccountState } from '../../account/model/accountState.ts'
import { insertSongRow } from '../../db/core/songRows.ts'
import { judgeVersion } from '../../news/model/serviceGate.ts'
import { createHandClock } from '../../platform/memory/clock.ts'
import { createSyncRunner } from './syncRunner.ts'
import { SyncServerError } from './syncServer.ts'
import { createSyncSettings } from './syncSettings.ts'

/** This machine may be busy. */
const until = (check: () => void) => vi.waitFor(check, 20_000)

const opened: { close(): void }[] = []
// `splice(0)` empties the list while closing, so no device is closed again after the next test.
afterEach(() => {
  for (const device of opened.splice(0)) device.close()
})

/** Its server answers when it is let. */
function openRunner({ isLocked = false, isOutdated = false } = {}) {
  const device = openSyncDevice()
  opened.push(device)
  const { server, rows } = createServerInMaps(() => Date.now(), 'ann')
  const hours = createHandClock()
  const signedInUserId = signal<string | undefined>('ann')
  // Looked up at each read: `hold` has to come before the read that it should stop, and stays in
  // force for later ones.
  let answer: Promise<unknown> = Promise.resolve()
  const readNews = vi.fn(async (read: Parameters<typeof server.readNews>[0]) => {
    await answer
    return server.readNews(read)
  })
  const settings = createSyncSettings(device)
  const runner = createSyncRunner({
    ...device.needs,
    checkServiceGate: () => judgeVersion('1.0.0', isOutdated ? '1.0.1' : '1.0.0'),
    clock: { ...device.needs.clock, every: hours.every },
    onClose: () => {},
    settings,
    account: {
      offered: { state: signal({ isDeviceRemoved: false } as AccountState) },
      // Without a keyring the runner still runs its cycle, and answers "locked" only after it.
      confirmKeyring: async () => (isLocked ? undefined : plainKeyring),
      signedInUserId,
    },
    openServer: async (ended) => ({
      ...server,
      // A held answer may never come, so the read also ends by polling the signal. Without this
      // the job would hang after an abort, and the runner could report neither "stuck" nor the end
      // of the account.
      readNews: (read) =>
        Promise.race([
          readNews(read),
          new Promise<never>((_, reject) => {
            const timer = setInterval(() => {
              if (!ended.aborted) return
              clearInterval(timer)
              reject(new SyncServerError('offline'))
            }, 5)
            timer.unref()
          }),
        ]),
    }),
    exchangeSheets: async () => {},
    planCycle: async () => ({ ways: { sends: true, receives: true, resets: false }, finish: () => {} }),
  })
  return {
    ...device,
    ...runner,
    settings,
    hours,
    signedInUserId,
    songsOnServer: () => rows('songs').length,
    /** How often a cycle has begun. */
    cycles: () => readNews.mock.calls.filter(([read]) => Object.keys(read).length === 0).length,
    hold: () => {
      const { promise, resolve, reject } = Promise.withResolvers<void>()
      answer = promise
      // A test may fail the promise before a read waits for it; without this handler that would
      // count as an unhandled rejection.
      promise.catch(() => {})
      return { answer: resolve, fail: reject }
    },
  }
}

test('who asks while a sync runs gets one more, together with all others', async () => {
  const { sync, hold, cycles, settings, phase } = openRunner()
  const held = hold()
  const first = sync()
  // These three share one promise that starts a sync when the first has ended: four calls, two
  // cycles.
  const later = [sync(), sync(), sync()]
  await until(() => expect(cycles()).toBe(1))
  expect(phase.value).toBe('checking')
  held.answer()
  expect(await Promise.all([first, ...later])).toEqual([null, null, null, null])
  expect(cycles()).toBe(2)
  expect(phase.value).toBeNull()
  expect(settings.lastSuccessAt.value).toBeGreaterThan(0)
})

test('without a way to the server nothing follows, and the failure has a name', async () => {
  const { sync, hold, cycles, failure, settings } = openRunner()
  hold().fail(new SyncServerError('offline'))
  // The second call waits for the first and takes over its "offline" without starting, hence one
  // cycle.
  expect(await Promise.all([sync(), sync()])).toEqual(['offline', 'offline'])
  expect([cycles(), failure.value, settings.lastSuccessAt.value]).toEqual([1, 'offline', null])
})

test('a version that the makers have closed out does not begin', async () => {
  const { sync, cycles } = openRunner({ isOutdated: true })
  // The gate is asked before the server is opened, so no read goes out.
  expect([await sync(), cycles()]).toEqual(['outdated', 0])
})

test('a cycle that stands still for ten minutes ends', async () => {
  const { sync, hold, hours, cycles } = openRunner()
  hold()
  const running = sync()
  await until(() => expect(cycles()).toBe(1))
  // Nine minutes are 36 beats of 15 seconds, below the limit of 40. The minute after brings the
  // last four.
  hours.advance(9 * 60_000)
  // `running` stands first, so it would win if it had already ended.
  expect(await Promise.race([running, 'runs'])).toBe('runs')
  hours.advance(60_000)
  expect(await running).toBe('stuck')
})

test('who signs out takes her songs along: nothing of the cycle goes on', async () => {
  const { needs, sync, hold, cycles, signedInUserId, songsOnServer, failure } = openRunner()
  insertSongRow(needs, { id: 'a', title: 'Song' })
  const held = hold()
  const running = sync()
  await until(() => expect(cycles()).toBe(1))
  // The change aborts the signal of this account at once. The answer may still arrive before the
  // poll notices, and even then the song must not go out.
  signedInUserId.value = undefined
  held.answer()
  expect(await running).toBeNull()
  expect([songsOnServer(), failure.value]).toEqual([0, null])
})

test('without the key the songs wait, and the musician hears why', async () => {
  const { needs, sync, outbox, songsOnServer } = openRunner({ isLocked: true })
  insertSongRow(needs, { id: 'a', title: 'Song' })
  expect(await sync()).toBe('locked')
  // The entry has to stay in the outbox, or a later cycle with the key would have nothing to send.
  expect(outbox()).toEqual(['insert songs a'])
  expect(songsOnServer()).toBe(0)
})
