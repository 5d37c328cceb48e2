/*
 * Tests what one run of the app leaves for the next. Each test starts several runs on one
 * in-memory machine, so that a later run finds the files of the earlier ones and judges how they
 * ended. They cover the ending and the incident it leaves pending, which session logs are kept,
 * how a long log is cut, and how the reported part of a log stays known.
 */
import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { sessionId } from '../model/sessionId.ts'
import { findExitOfSession, noteExit, readExitRecords } from './exitRecords.ts'
import { createIncidents } from './incidents.ts'
import { createLog } from './log.ts'
import { followRunEnding } from './runEnding.ts'
import { listSessionLogs, readReportedRecord, sessionFile } from './sessionFolder.ts'
import { beginSupportSession } from './supportSession.ts'

const platform = createMemoryPlatform

function startRun({ clock, files, random }: ReturnType<typeof platform>) {
  // Each run starts a second after the last, so their ids carry different times.
  clock.advance(1000)
  const folder = files.support
  const log = createLog({ clock, print: () => {} })
  const store = openPreferencesStore(folder, () => {})
  const id = sessionId(clock.now(), random.bytes(2))
  // Anything printed by the session fails the test.
  const session = beginSupportSession({ folder, id, header: 'Header\n', print: expect.unreachable })
  log.connectSessionLog(session.log)
  const incidents = createIncidents({ log, store, session, appBuildLabel: '1.0' })
  const ending = followRunEnding({ folder, log, session, incidents, appBuildLabel: '1.0' })
  const pending = () => [store.get('support_pending_summary'), store.get('support_pending_category')]
  return { ...ending, ...incidents, id, session, pending, stored: store.flush }
}

type Run = ReturnType<typeof startRun>

const close = (run: Run) => {
  run.startClosing()
  run.closed()
}
/**
 * The message has two lines, and the summaries expected below hold only the first.
 */
const fail = (run: Run) => run.captureIncident('async', 'Uncaught async error', new Error('No\nstring'))

test.each<[how: string, (run: Run) => void, ending: string, pending: unknown[]]>([
  ['closed', close, 'well', [undefined, undefined]],
  ['killed with a window open', () => {}, 'killed', ['__UNCLEAN__', 'crash']],
  [
    'killed after the last window had closed',
    (run) => {
      // No window is left, so the run counts as ended well though `closed` never came.
      run.windowOpened()
      run.windowClosed()
    },
    'well',
    [undefined, undefined],
  ],
  [
    'killed after a window had come back',
    (run) => {
      run.windowOpened()
      run.windowClosed()
      run.windowOpened()
    },
    'killed',
    ['__UNCLEAN__', 'crash'],
  ],
  [
    'killed with one of two windows left',
    (run) => {
      // Windows are counted: closing one of two leaves the run open.
      run.windowOpened()
      run.windowOpened()
      run.windowClosed()
    },
    'killed',
    ['__UNCLEAN__', 'crash'],
  ],
  [
    'killed while closing',
    (run) => {
      // Closing had begun but never finished. That is an ending of its own, even with no window
      // left.
      run.windowOpened()
      run.startClosing()
      run.windowClosed()
    },
    'killedWhileClosing',
    ['__UNCLEAN__', 'shutdown'],
  ],
  [
    'closed after an error that nobody caught',
    (run) => {
      // The run still closes well, yet the error stays pending for the next start.
      fail(run)
      close(run)
    },
    'well',
    ['Uncaught async error: Error: No', 'crash'],
  ],
  ['killed after such an error', fail, 'killed', ['Uncaught async error: Error: No', 'crash']],
])('a run that was %s', async (_, end, ending, pending) => {
  const machine = platform()
  const run = startRun(machine)
  end(run)
  // Preferences are written later than they are set. Without this wait the next run might open the
  // store before the incident is in it.
  await run.stored()
  const next = startRun(machine)
  expect(next.previousEnding).toBe(ending)
  expect(next.pending()).toEqual(pending)
})

test('the logs of the last runs stay, those of bad endings longest', () => {
  const machine = platform()
  // These two are never closed, so each counts as killed when the next run starts.
  const bad = [1, 2].map(() => startRun(machine).id)
  const good = [1, 2, 3, 4].map(() => {
    const run = startRun(machine)
    close(run)
    return run.id
  })
  const current = startRun(machine)
  // Both bad runs stay though they are the oldest, while of the four good ones only the last two
  // do.
  expect(listSessionLogs(machine.files.support.blocking)).toEqual([...bad, ...good.slice(2), current.id])
  // The four kept earlier logs go; the current run's log isn't counted.
  expect(current.session.discardPriorSessions()).toBe(4)
})

test('a long log loses its oldest whole lines', () => {
  const machine = platform()
  const { id, session } = startRun(machine)
  // With its line break each line is 10,000 bytes, so 28 of them are far more than the 210,000
  // allowed below.
  const line = 'x'.repeat(9999)
  for (let count = 0; count < 28; count++) session.log.append(line)
  const text = new TextDecoder().decode(machine.files.support.blocking.read(sessionFile(id, 'log')))
  expect(text.length).toBeLessThan(210_000)
  // The empty string comes from the final line break. Any line cut in the middle would add a third
  // member to the set.
  expect(new Set(text.split('\n'))).toEqual(new Set([line, '']))

  // In UTF-8 each é takes two bytes, so this single line is 400,000 bytes long. The limit is on
  // bytes, which is why fewer than 100,000 characters remain.
  session.log.append('é'.repeat(200_000))
  session.log.append('last words')
  const after = new TextDecoder().decode(machine.files.support.blocking.read(sessionFile(id, 'log')))
  expect(after.length).toBeGreaterThan(90_000)
  expect(after.length).toBeLessThan(100_000)
})

test('what support has of a log stays known when the log is cut, also while a report is on its way', () => {
  const { clock, files } = platform()
  const { blocking } = files.support
  const id = sessionId(clock.now(), new Uint8Array(2))
  const session = beginSupportSession({
    folder: files.support,
    id,
    header: 'Header\n',
    print: expect.unreachable,
  })
  const write = (letter: string, times: number) => {
    for (let count = 0; count < times; count++) session.log.append(letter.repeat(9999))
  }
  const restAfterReport = () => {
    const { offset } = readReportedRecord(blocking, id)!
    return new TextDecoder().decode(blocking.read(sessionFile(id, 'log'))!.subarray(offset))
  }
  write('a', 10)
  session.markReportedUpTo(session.position()!, 'first')
  // Ten lines of 10,000 bytes and the 7 bytes of `Header` with its line break make 100,007.
  expect(readReportedRecord(blocking, id)).toEqual({ offset: 100_007, header: 7, report: 'first' })
  // Taken before more is written, as when a report is sent while the log goes on growing.
  const onItsWay = session.position()!
  // Another 200,000 bytes force a cut, so the stored offset has to move with the text that
  // remains.
  write('b', 20)
  expect(restAfterReport()).toMatch(/^b[b\n]+$/)
  // This position dates from before the cut and must still lead to the same place: support has the
  // a lines, the b lines are the rest.
  session.markReportedUpTo(onItsWay, 'second')
  expect(restAfterReport()).toMatch(/^b[b\n]+$/)

  session.log.clearAll()
  // After clearing, the old position belongs to text that is gone, so it must leave no record.
  session.markReportedUpTo(onItsWay, 'third')
  expect(readReportedRecord(blocking, id)).toBeUndefined()
})

test('how a run came down is known where somebody was left to tell', async () => {
  const machine = platform()
  const { id, stored } = startRun(machine)
  const { blocking } = machine.files.support
  await stored()
  // The next run starts 1000 milliseconds after this one, so a record at 500 falls within this
  // run.
  noteExit(blocking, { reason: 'SIGSEGV', status: null, time: machine.clock.now() + 500 })
  const next = startRun(machine)
  expect(next.pendingIncident()).toMatchObject({ serious: true, build: '1.0' })
  expect(next.pendingIncident()!.scene).toMatch(/^Header\n[\s\S]*reason: SIGSEGV/)
  // Here the next start is set at 400 milliseconds into the run, before the record, so it no
  // longer belongs to it.
  expect(findExitOfSession(readExitRecords(blocking), id, machine.clock.now() - 600)).toBeUndefined()
})
