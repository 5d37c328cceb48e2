/*
 * Checks what the update check makes of the site's manifest: which outcome it reports and where it
 * sends the user for the new version. Most tests open an installation of 1.0.29 with a manifest of
 * their own and read the outcome afterwards; the number of reads shows whether the site was asked
 * at all.
 */
import { signal } from '@preact/signals-core'
import { expect, test, vi } from 'vitest'
import packageFacts from '../../../package.json' with { type: 'json' }
import { createNodeSite } from '../../platform/node/site.ts'
import { createMakerSite } from '../../site/core/makerSite.ts'
import { judgeVersion } from '../model/serviceGate.ts'
import { createUpdateCheck, type UpdateNeeds } from './updateCheck.ts'

const site = { address: 'https://maker.example' }
/**
 * The target wherever the manifest gives no download that can be used.
 */
const website = { kind: 'website', url: 'https://maker.example/download' }

/** An installation of 1.0.29, and what the site says. */
function open(manifest: unknown, more: Partial<UpdateNeeds> = {}) {
  // An undefined manifest stands for a site that cannot be reached, while null is sent as valid
  // JSON without content.
  const readFile = vi.fn(async () => {
    if (manifest === undefined) throw new TypeError('fetch failed')
    return new TextEncoder().encode(JSON.stringify(manifest))
  })
  const updates = createUpdateCheck({
    checkServiceGate: () => ({ isAllowed: true }),
    installation: { appVersion: '1.0.29', platform: 'linux' },
    log: { logEvent: () => {}, logEventUngated: () => {} },
    makerSite: { readFile },
    site,
    uiPreferences: signal({ autoCheckForUpdates: true }),
    ...more,
  })
  return { ...updates, readFile, outcome: () => updates.updateCheck.value.outcome }
}

const offering = (stable: object) => ({ schemaVersion: 1, channels: { stable } })

// Rows are manifest, outcome and, where it is not the website, the target. A build number counts:
// 1.0.29+1 is newer than 1.0.29. In the download address the plus of the path becomes %2B and src
// is set to app_update, while the plus in the query stays. An address with the javascript scheme
// is not taken, and the website is offered instead.
test.each([
  [offering({ version: '1.0.29' }), { kind: 'upToDate' }],
  [offering({}), { kind: 'upToDate' }],
  [offering({ version: '2.0', available: false }), { kind: 'unavailable' }],
  [{ schemaVersion: 1 }, { kind: 'unavailable' }],
  [{ schemaVersion: 2, channels: { stable: { version: '2.0' } } }, { kind: 'unreachable' }],
  [null, { kind: 'unreachable' }],
  [undefined, { kind: 'unreachable' }],
  [offering({ version: '1.0.29+1' }), { kind: 'available', version: '1.0.29+1', releaseNotes: '' }, website],
  [
    offering({
      version: '1.1',
      releaseNotes: 'New: *all*',
      downloads: { linux: 'https://files.example/app-1.1+3.zip?src=mail&for=a+b' },
    }),
    { kind: 'available', version: '1.1', releaseNotes: 'New: *all*' },
    { kind: 'download', url: 'https://files.example/app-1.1%2B3.zip?src=app_update&for=a+b' },
  ],
  [offering({ version: '2', downloads: { linux: 'javascript:alert(1)' } }), { kind: 'available' }],
])('the site says %j', async (manifest, expected, target: object = website) => {
  const { checkForAppUpdate, updateCheck, outcome, readUpdateTarget } = open(manifest)
  const checking = checkForAppUpdate()
  // Looked at before the await: the state has to say that it is checking as soon as the call
  // returns.
  expect(updateCheck.value).toEqual({ checking: true, outcome: null })
  await checking
  expect(outcome()).toMatchObject(expected)
  expect(readUpdateTarget()).toEqual(target)
})

test('who does not want to be asked for can still ask', async () => {
  const uiPreferences = signal({ autoCheckForUpdates: false })
  const { checkForAppUpdate, outcome, readFile } = open(offering({ version: '2.0' }), { uiPreferences })
  await checkForAppUpdate()
  expect(readFile).not.toHaveBeenCalled()
  // Passing true asks in spite of the preference, and two calls at once share one read.
  await Promise.all([checkForAppUpdate(true), checkForAppUpdate(true)])
  expect(readFile).toHaveBeenCalledTimes(1)
  expect(outcome()).toMatchObject({ kind: 'available' })
})

test('a version that may not ask any more is not called up to date', async () => {
  const { checkForAppUpdate, outcome, readFile } = open(offering({ version: '1.0.29' }), {
    // The gate demands 1.0.30, so 1.0.29 is closed out before the site is read.
    checkServiceGate: () => judgeVersion('1.0.29', '1.0.30'),
  })
  await checkForAppUpdate(true)
  expect(outcome()).toEqual({ kind: 'closed' })
  expect(readFile).not.toHaveBeenCalled()
})

test('a fresh copy of the sources is up to date', async () => {
  // The null manifest plays no part, since the makerSite given here replaces the one that would
  // serve it.
  const { checkForAppUpdate, outcome } = open(null, {
    installation: { appVersion: packageFacts.version, platform: 'linux' },
    makerSite: createMakerSite({ web: {} as never, site: createNodeSite({}) }),
  })
  await checkForAppUpdate()
  expect(outcome()).toEqual({ kind: 'upToDate' })
})
