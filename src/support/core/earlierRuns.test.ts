/*
 * Builds five runs in a memory folder, ten minutes apart, and checks which of them support still
 * has to get, and in what words. What is written beside each log decides: the first run ended
 * cleanly, the fourth has been reported to its last byte and the fifth is the current one. So the
 * second and third remain, until the second is marked as sent.
 */
import { expect, test } from 'vitest'
import { noteExit } from '../../log/core/exitRecords.ts'
import { sessionFile, writeReportedRecord } from '../../log/core/sessionFolder.ts'
import { sessionId } from '../../log/model/sessionId.ts'
import { createMemoryFolder } from '../../platform/memory/files.ts'
import { createEarlierRuns } from './earlierRuns.ts'

const minute = (minute: number) => Date.UTC(2026, 0, 1, 10, minute)
const session = (start: number) => sessionId(minute(start), new Uint8Array(2))

test('of earlier runs, support gets what it does not have, with how each of them ended', () => {
  const { blocking } = createMemoryFolder()
  const write = (start: number, kind: Parameters<typeof sessionFile>[1], text = '') =>
    blocking.write(sessionFile(session(start), kind), text)
  for (const start of [0, 10, 20, 30, 40]) write(start, 'log', 'Header\nold line\nnew line\n')
  write(0, 'clean')
  write(10, 'quitting', 'native_timeout')
  write(20, 'incident', 'sync')
  // The header line takes 7 bytes and each of the two lines after it 9, so offset 16 leaves just
  // the new line to send, while 25 below is the whole log.
  writeReportedRecord(blocking, session(20), { offset: 16, header: 7, report: 'R' })
  writeReportedRecord(blocking, session(30), { offset: 25, header: 7 })
  // Minute 19 lies before the third run's start and falls to the second run; minute 20 is that
  // start itself and falls to the third.
  noteExit(blocking, { reason: 'SIGKILL', status: null, time: minute(19) })
  noteExit(blocking, { reason: 'SIGABRT', status: null, time: minute(20) })

  const runs = createEarlierRuns({ blocking, currentSession: session(40) })
  const [closing, failed, ...others] = runs.unsentRuns()
  expect(others).toEqual([])
  expect(closing).toMatchObject({
    category: 'shutdown',
    comment: `Recovered prior-session log (${session(10)}, quit did not finish)`,
  })
  expect(closing!.payload).toMatch(/reason: SIGKILL[\s\S]*never finished \(recorded by native_timeout\)/)
  expect(failed).toMatchObject({
    category: 'sync',
    comment: `Recovered prior-session log (${session(20)}, after report R)`,
  })
  expect(failed!.payload).toMatch(/^Header\n\(Continued after report R: [^\n]+\nnew line\n[\s\S]*SIGABRT/)

  let ids = 0
  const newId = () => String(ids++)
  // The second call finds the id that the first one stored, so `newId` runs once.
  expect([runs.reportIdOf(session(10), newId), runs.reportIdOf(session(10), newId)]).toEqual(['0', '0'])
  runs.markSent(session(10))
  expect(runs.unsentRuns()).toEqual([failed])
})
