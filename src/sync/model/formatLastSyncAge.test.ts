/*
 * Checks each unit just below the limit where the next one takes over.
 */
import { expect, test } from 'vitest'
import { english } from '../../l10n/model/messages.ts'
import { formatLastSyncAge } from './formatLastSyncAge.ts'

test('the age of the last sync is said as people say it', () => {
  const ages = [14, 59, 3599, 86_399].map((age) => formatLastSyncAge(english, 0, age * 1000))
  expect(ages).toEqual(['just now', '59s ago', '59m ago', '23h ago'])
  // These are 36 hours apart, so a date comes out; only the year is the same in each time zone.
  expect(formatLastSyncAge(english, Date.UTC(2026, 2, 5, 12), Date.UTC(2026, 2, 7))).toContain('2026')
})
