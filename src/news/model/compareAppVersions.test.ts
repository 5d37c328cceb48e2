/*
 * Checks both comparisons: every pair of an ascending list in both directions, and builds, which
 * count only for compareBuilds.
 */
import { expect, test } from 'vitest'
import { compareAppVersions, compareBuilds } from './compareAppVersions.ts'

test('versions have one order', () => {
  // Label pieces made of digits compare as numbers, so beta.9 precedes beta.10; '' reads as 0.0.0.
  const ascending = [
    '',
    '1.0.9',
    'v1.0.10-alpha',
    '1.0.10-beta',
    '1.0.10-beta.9',
    '1.0.10-beta.10',
    '1.0.10-beta.10.1',
    '1.0.10-rc-2',
    '1.0.10-rc-10',
    '1.0.10',
    '1.2',
    'V2.0.0',
  ]
  for (const [place, older] of ascending.entries())
    for (const newer of ascending.slice(place + 1)) {
      expect(compareAppVersions(older, newer), `${older} < ${newer}`).toBeLessThan(0)
      expect(compareAppVersions(newer, older), `${newer} > ${older}`).toBeGreaterThan(0)
    }
})

test('builds of a version differ for updates only', () => {
  expect(compareAppVersions('1.2.0+6', ' v1.2+7')).toBe(0)
  expect(compareBuilds('1.2.0+10', '1.2.0+9')).toBeGreaterThan(0)
  // A build that is not digits counts as 0, like a missing one.
  expect(compareBuilds('1.2.0', '1.2.0+x')).toBe(0)
  expect(compareBuilds('1.2.0+10', '1.2.1')).toBeLessThan(0)
})
