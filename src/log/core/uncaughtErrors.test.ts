/*
 * Sends one page error per row through the handler, before and after quitting starts, and checks
 * which of them reach captureIncident.
 */
import { expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { createLog } from './log.ts'
import { createUncaughtErrors } from './uncaughtErrors.ts'

test.each([
  ['TypeError', 'x is not a function', ['Uncaught page error']],
  ['InterruptedError', 'The connection broke off', []],
  ['AuthRetryableFetchError', 'fetch failed', []],
  ['Error', 'ResizeObserver loop completed with undelivered notifications.', []],
])('%s in a page: %s', (name, message, expected) => {
  const incidents: string[] = []
  const log = createLog({ clock: createHandClock(), print: () => {} })
  const errors = createUncaughtErrors({ log, captureIncident: (_, summary) => incidents.push(summary) })
  errors.handlePageError({ source: 'platform', name, message })
  expect(incidents).toEqual(expected)
  // From here even the TypeError is only logged, so its list must stay at one entry; the other
  // rows stay empty.
  errors.startQuitting()
  errors.handlePageError({ source: 'platform', name, message })
  expect(incidents).toEqual(expected)
})
