/*
 * Checks when the scheduler starts a sync and when it asks the musician first. `open` gives it a
 * signed-in user, a clock moved by hand and a `runSync` that only notes whether it was called by
 * hand. Tests send requests or advance the clock, then read `runs` and `permissionAsked`.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { judgeVersion } from '../../news/model/serviceGate.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import type { SyncInterval } from '../model/syncInterval.ts'
import type { SyncRequestKind } from '../model/syncPermission.ts'
import { createSyncScheduler } from './syncScheduler.ts'
import { createSyncSettings } from './syncSettings.ts'

const hour = 3_600_000

function open(interval: SyncInterval, oldestVersion = '1.0.29') {
  const platform = createMemoryPlatform()
  const library = openTestLibrary(platform)
  // Registered here, so a test that opens two libraries gets both closed.
  onTestFinished(library.close)
  const settings = createSyncSettings(library)
  settings.changeInterval(interval)
  const runs: ('byHand' | 'byItself')[] = []
  const signedInUserId = signal<string | undefined>('ann')
  const scheduler = createSyncScheduler({
    ...library.needs,
    // By default the oldest version allowed equals the running one, which passes; "1.0.30" closes
    // it out.
    checkServiceGate: () => judgeVersion('1.0.29', oldestVersion),
    settings,
    signedInUserId,
    runSync: ({ byHand } = {}) => runs.push(byHand ? 'byHand' : 'byItself'),
  })
  return { ...scheduler, settings, runs, signedInUserId, clock: platform.clock, db: library.db }
}

// With "off" a request leads to a question, and two different kinds together are asked about as
// "other". "unlocked" runs even then. With "hour1" only "unlocked" and "action" run at once; the
// other kinds bring neither a run nor a question.
test.each<[SyncInterval, SyncRequestKind[], runs: number, asked: SyncRequestKind | null]>([
  ['off', ['localChanges'], 0, 'localChanges'],
  ['off', ['localChanges', 'localChanges'], 0, 'localChanges'],
  ['off', ['localChanges', 'backOnline'], 0, 'other'],
  ['off', ['unlocked'], 1, null],
  ['offNeverAsk', ['localChanges', 'start'], 0, null],
  ['hour1', ['localChanges', 'backOnline', 'start'], 0, null],
  ['hour1', ['unlocked', 'action'], 2, null],
])('with the interval "%s", %s', (interval, kinds, count, asked) => {
  const { requestSync, permissionAsked, runs } = open(interval)
  for (const kind of kinds) requestSync(kind)
  expect([runs.length, permissionAsked.value]).toEqual([count, asked])
})

test('a version that the makers have closed out neither syncs nor asks', () => {
  const manual = open('off', '1.0.30')
  manual.requestSync('localChanges')
  const regular = open('hour1', '1.0.30')
  regular.requestSync('unlocked')
  // Three hours would be enough for an hourly sync, so this covers the timer as well as the
  // request.
  regular.clock.advance(3 * hour)
  expect([manual.permissionAsked.value, regular.runs]).toEqual([null, []])
})

test('the musician answers once, and her answer holds', () => {
  const { requestSync, answerPermission, permissionAsked, runs, settings, db, clock } = open('off')
  requestSync('localChanges')
  answerPermission('notNow')
  requestSync('localChanges')
  expect(permissionAsked.value).toBeNull()
  // Leaves the "notNow" behind, so that the next request can be answered anew.
  clock.advance(10 * 60_000)
  requestSync('localChanges')
  answerPermission('syncNow')
  requestSync('localChanges')
  answerPermission('neverAsk')
  requestSync('localChanges')
  expect([runs, permissionAsked.value]).toEqual([['byHand'], null])
  expect(settings.interval.value).toBe('offNeverAsk')
  // Settings read anew from the same database show that the choice was stored, not just held in
  // memory.
  expect(createSyncSettings({ db }).interval.value).toBe('offNeverAsk')
})

test('whoever chooses another interval is not asked any more', () => {
  const { requestSync, permissionAsked, settings } = open('off')
  requestSync('localChanges')
  // The open question goes away without an answer.
  settings.changeInterval('offNeverAsk')
  expect(permissionAsked.value).toBeNull()
})

test('once a day counts from the last success, and a failure does not wait for a day', () => {
  const { clock, settings, runs, signedInUserId } = open('day1')
  // 23 hours and 59 minutes bring no run, two minutes more pass the full day.
  settings.noteSuccess(clock.now() - 23 * hour)
  clock.advance(59 * 60_000)
  expect(runs).toHaveLength(0)
  clock.advance(2 * 60_000)
  expect(runs).toHaveLength(1)
  // `runSync` notes no success here, so the day stays overdue and the next try comes within five
  // minutes.
  clock.advance(5 * 60_000)
  expect(runs).toHaveLength(2)
  settings.noteSuccess(clock.now())
  clock.advance(23 * hour)
  expect(runs).toHaveLength(2)
  signedInUserId.value = undefined
  // Two days would be overdue for anyone signed in.
  clock.advance(48 * hour)
  expect(runs).toHaveLength(2)
})
