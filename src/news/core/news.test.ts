/*
 * Runs the whole news service against a database in memory and a made-up server whose tables,
 * failures and timing each test can change. Time moves only when a test advances the clock, which
 * matters because a refresh within fifteen minutes of the last answer asks nobody. Calling start
 * again on the same installation stands for a restart.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test, vi } from 'vitest'
import { readAppMeta } from '../../db/core/appMeta.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { createNews } from './news.ts'

const minute = 60_000

const notice = (id: string, more = {}) => ({
  id,
  title_translations: { en: id },
  body_translations: {},
  valid_from: '2020-01-01T00:00:00+00:00',
  ...more,
})

/** An installation, and the tables of its hosted server. */
function openInstallation({ isLocal = false } = {}) {
  const platform = createMemoryPlatform()
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  const tables: Record<string, object[]> = {
    app_notices: [notice('Hello'), notice('Sorry', { severity: 'critical' })],
    app_service_gates: [{ service: 'sync', min_supported_version: '1.0.30', reason_translations: {} }],
  }
  // The tests change this object while the service runs. The meanwhile hook is called during a
  // request, before it is decided whether the request fails.
  const server = { isDown: false, meanwhile: () => {} }
  // Called once for each refresh that really goes out, though that one reads two tables, so its
  // calls count the refreshes.
  const find = vi.fn(async () => ({
    url: 'https://server.example',
    publicKey: 'key',
    isLocal,
    fetch: async (address: string | URL | Request) => {
      server.meanwhile()
      if (server.isDown) throw new TypeError('fetch failed')
      // The last part of the path names the table: "/rest/v1/app_notices" gives "app_notices".
      return Response.json(tables[new URL(String(address)).pathname.replace('/rest/v1/', '')])
    },
  }))
  // Each call builds a new service on the same database and clock, so only what was saved carries
  // over.
  const start = () =>
    createNews({
      ...platform,
      ...library.needs,
      backend: { isLocal, find },
      appVersion: '1.0.29',
      makerSite: { readFile: async () => null },
      uiPreferences: signal({ autoCheckForUpdates: false }),
    })
  return { ...library, clock: platform.clock, tables, server, find, start }
}

const idsOf = (notices: readonly { readonly id: string }[]) => notices.map(({ id }) => id)

test('notices and gates come after the start, and hold across restarts without a network', async () => {
  const { start, server, clock, find } = openInstallation()
  const { offered, checkServiceGate } = start()
  // Before the first answer there are no notices, and a service without a known gate is allowed.
  expect([offered.notices.value, checkServiceGate('sync')]).toEqual([[], { isAllowed: true }])
  await offered.refreshNews()
  expect(idsOf(offered.notices.value)).toEqual(['Hello', 'Sorry'])

  server.isDown = true
  const restarted = start()
  expect(idsOf(restarted.offered.notices.value)).toEqual(['Hello', 'Sorry'])
  expect(restarted.checkServiceGate('sync')).toEqual({
    isAllowed: false,
    appVersion: '1.0.29',
    minSupportedVersion: '1.0.30',
  })
  expect(restarted.offered.closedServices.value).toMatchObject([{ service: 'sync' }])
  // The server has a gate for sync only.
  expect(restarted.checkServiceGate('liveSession').isAllowed).toBe(true)

  // After 14 minutes the answer is still fresh, and the one call counted is the first refresh. At
  // exactly 15 it is due, as the age must be less than the pause to count as fresh.
  clock.advance(14 * minute)
  await restarted.offered.refreshNews()
  expect(find).toHaveBeenCalledTimes(1)
  clock.advance(minute)
  await restarted.offered.refreshNews()
  expect(find).toHaveBeenCalledTimes(2)
  expect(idsOf(restarted.offered.notices.value)).toEqual(['Hello', 'Sorry'])
})

test('what she dismisses while a refresh fails stays dismissed', async () => {
  const { start, server, clock } = openInstallation()
  const { offered } = start()
  await offered.refreshNews()
  clock.advance(15 * minute)
  server.isDown = true
  // Dismisses in the middle of the request that is about to fail, to show that the failure does
  // not bring back older records.
  server.meanwhile = () => offered.dismissNotice('Hello')
  await offered.refreshNews()
  expect(offered.notices.value).toMatchObject([
    { id: 'Hello', isOpen: false },
    { id: 'Sorry', isOpen: true },
  ])
})

test('what became of a notice is known as long as it applies', async () => {
  const { start, tables, clock, db } = openInstallation()
  const { offered } = start()
  await offered.refreshNews()
  offered.markNoticeModalShown('Sorry')
  const shownAt = new Date(clock.now()).toISOString()
  // Serves two ends: the later marks get a time other than shownAt, and the refresh further down
  // is due.
  clock.advance(15 * minute)
  offered.dismissNotice('Sorry')
  offered.markNoticeModalShown('Sorry')
  offered.markAllNoticesSeen()
  const now = new Date(clock.now()).toISOString()
  // The first time of being shown alone survives the second call. Dismissing has already marked
  // Sorry as seen, so marking all as seen adds a record for Hello only.
  expect(JSON.parse(readAppMeta(db, 'info_dismissal_v1')!)).toEqual({
    Sorry: { seen: now, dismissed: now, modal_shown: shownAt },
    Hello: { seen: now },
  })

  // Takes Hello from the server; the refresh that follows then drops its record.
  tables.app_notices!.splice(0, 1)
  await offered.refreshNews()
  expect(Object.keys(JSON.parse(readAppMeta(db, 'info_dismissal_v1')!))).toEqual(['Sorry'])
  expect(start().offered.notices.value).toMatchObject([{ isSeen: true, isOpen: false, wasShownAlone: true }])
})

test('a row that cannot be read leaves all as it was', async () => {
  const { start, tables, clock } = openInstallation()
  const { offered } = start()
  await offered.refreshNews()
  clock.advance(15 * minute)
  // One date that cannot be read rejects the whole answer, so the readable New does not appear
  // either.
  tables.app_notices = [notice('New'), notice('Odd', { valid_from: 'soon' })]
  await offered.refreshNews()
  expect(idsOf(offered.notices.value)).toEqual(['Hello', 'Sorry'])
})

test('without a hosted server nobody is asked', async () => {
  const { start, clock, find } = openInstallation({ isLocal: true })
  const { offered } = start()
  // An hour is well past the pause, so it is not freshness that keeps the server from being asked.
  clock.advance(60 * minute)
  await offered.refreshNews()
  expect(find).not.toHaveBeenCalled()
})
