/*
 * Plays several windows that ask a failed start to try again, each over its own connection. Calls
 * made during one attempt share its answer, a failed attempt makes room for another, and a
 * successful one is kept.
 */
import { expect, test } from 'vitest'
import type { CoreMessage } from '../../bridge/model/protocol.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openDiagnostics } from './diagnostics.ts'
import { createStartProblem } from './startProblem.ts'

test('however many windows try again, the core starts once', async () => {
  const platform = createMemoryPlatform()
  // One answer per real attempt: the first pair uses up false, the second true. The fifth call
  // must reuse that true, because a third attempt would find the list empty and fail the test.
  const answers = [false, true]
  const { connectPage } = createStartProblem({
    error: new Error('No core'),
    platform,
    diagnostics: openDiagnostics({ platform, appVersion: '1.0', print: () => {} }),
    startAgain: async () => answers.shift() ?? expect.unreachable('a second core'),
  })
  const tryAgain = () =>
    new Promise((resolve) => {
      const answer = (message: CoreMessage) => {
        if (message.type === 'result') resolve(message.result)
      }
      connectPage(answer).receive({ type: 'call', id: 1, path: 'app.startAgain', args: [] })
    })

  expect(await Promise.all([tryAgain(), tryAgain()])).toEqual([false, false])
  expect(await Promise.all([tryAgain(), tryAgain()])).toEqual([true, true])
  expect(await tryAgain()).toBe(true)
})
