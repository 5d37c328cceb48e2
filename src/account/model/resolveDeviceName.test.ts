/*
 * Checks that blanks and network endings are cut off, and that an empty name or a bare localhost
 * gives the system's name.
 */
import { expect, test } from 'vitest'
import { resolveDeviceName } from './resolveDeviceName.ts'

test.each([
  ['Annas-MacBook.local', 'Annas-MacBook'],
  [' Stage laptop ', 'Stage laptop'],
  ['notes.fritz.box', 'notes'],
  ['localhost.localdomain', 'Android device'],
  ['', 'Android device'],
])('"%s" is listed as "%s"', (deviceName, listed) => {
  expect(resolveDeviceName({ platform: 'android', deviceName })).toBe(listed)
})
