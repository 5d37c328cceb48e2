/*
 * Checks which texts count as a time: rows without an offset expect this device's time, and
 * 2024-13-05 has the right shape but no such month.
 */
import { expect, test } from 'vitest'
import { tryParseDateTime } from './tryParseDateTime.ts'

test.each([
  ['2024-03-05T10:00:00.123456+00:00', Date.UTC(2024, 2, 5, 10, 0, 0, 123)],
  ['2024-03-05 10:00:00+00', Date.UTC(2024, 2, 5, 10)],
  ['2024-03-05T10:00:00', new Date(2024, 2, 5, 10).getTime()],
  ['2024-03-05', new Date(2024, 2, 5).getTime()],
  ['2024-13-05', undefined],
  ['5', undefined],
  ['March 5, 2024', undefined],
])('%s', (text, milliseconds) => {
  expect(tryParseDateTime(text)).toBe(milliseconds)
})
