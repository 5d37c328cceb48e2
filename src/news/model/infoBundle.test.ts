/*
 * Checks how stored rows become notices and gates, with defaults for missing fields and errors for
 * a damaged id or time, and then whether such a notice applies to an installation at a given
 * moment.
 */
import { expect, test } from 'vitest'
import { noticeAppliesTo } from './appNotice.ts'
import { readInfoBundle } from './infoBundle.ts'

const fetched_at = '2026-01-01T00:00:00Z'
const valid_from = fetched_at
/**
 * Spread last, the given fields can replace the id and the start as well as add to them.
 */
const read = (more: object) =>
  readInfoBundle({ notices: [{ id: 'one', valid_from, ...more }], gates: {}, fetched_at }).notices[0]!

test('a notice says little, and the rest is assumed', () => {
  // 'urgent' is no known severity and falls back to 'info'; the number under 'de' is dropped
  // alone, without an error.
  expect(read({ severity: 'urgent', title_translations: { en: 'Hello', de: 7 } })).toEqual({
    id: 'one',
    severity: 'info',
    category: 'announcement',
    title: { en: 'Hello' },
    body: {},
    ctaLabel: null,
    ctaUrl: null,
    validFrom: Date.parse(valid_from),
    validUntil: null,
    targetPlatforms: [],
    targetMinAppVersion: null,
    targetMaxAppVersion: null,
    dismissible: true,
  })
  for (const wrong of [{ id: 7 }, { severity: 7 }, { valid_from: null }, { valid_until: 'soon' }])
    expect(() => read(wrong)).toThrow()
})

test('gates of services that are not known here say nothing', () => {
  const gate = { min_supported_version: '2.0', reason_translations: { en: 'Why' } }
  const gates = { live_session: gate, teleport: {}, null: {} }
  expect(readInfoBundle({ notices: [], gates, fetched_at }).gates).toEqual([
    { service: 'liveSession', minSupportedVersion: '2.0', reason: { en: 'Why' } },
  ])
  // 'sync' is a known service, so its row must name a minimum version; 'teleport' above is never
  // looked up.
  expect(() => readInfoBundle({ notices: [], gates: { sync: {} }, fetched_at })).toThrow()
})

// The start counts as inside the period and the end as outside. An empty list of platforms or an
// empty maximum sets no limit, while 1.0.29 lies above a maximum of 1.0.28.
test.each([
  [{}, true],
  [{ valid_from: '2026-01-01T00:00:01Z' }, false],
  [{ valid_until: fetched_at }, false],
  [{ valid_until: '2026-01-01T00:00:01Z' }, true],
  [{ target_platforms: [] }, true],
  [{ target_platforms: ['android'] }, false],
  [{ target_platforms: ['android', 'linux'] }, true],
  [{ target_min_app_version: '1.0.29', target_max_app_version: '1.0.29' }, true],
  [{ target_min_app_version: '1.1', target_max_app_version: '' }, false],
  [{ target_max_app_version: '1.0.28' }, false],
])('a notice with %j applies: %s', (more, applies) => {
  const here = { appVersion: '1.0.29', platform: 'linux' }
  expect(noticeAppliesTo(read(more), here, Date.parse(fetched_at))).toBe(applies)
})
