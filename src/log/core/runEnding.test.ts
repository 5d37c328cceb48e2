import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { sessionId } from '../model/sessionId.ts'
import { createIncidents } from './incidents.ts'
import { createLog } from './log.ts'
import { followRunEnding } from './runEnding.ts'
import { listSessionLogs, sessionFile } from './sessionFolder.ts'
import { beginSupportSession } from './supportSession.ts'

const platform = createMemoryPlatform

function startRun({ clock, files, random }: ReturnType<typeof platform>) {
  clock.advance(1000)
  const folder = files.support
  const log = createLog({ clock, print: () => {} })
  const store = openPreferencesStore(folder, () => {})
  const id = sessionId(clock.now(), random.bytes(2))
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
const fail = (run: Run) => run.captureIncident('async', 'Uncaught async error', new Error('No\nstring'))

test.each<[how: string, (run: Run) => void, ending: string, pending: unknown[]]>([
  ['closed', close, 'well', [undefined, undefined]],
  ['killed with a window open', () => {}, 'killed', ['__UNCLEAN__', 'crash']],
  [
    'killed after the last window had closed',
    (run) => {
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
  await run.stored()
  const next = startRun(machine)
  expect(next.previousEnding).toBe(ending)
  expect(next.pending()).toEqual(pending)
})

test('the logs of the last runs stay, those of bad endings longest', () => {
  const machine = platform()
  const bad = [1, 2].map(() => startRun(machine).id)
  const good = [1, 2, 3, 4].map(() => {
    const run = startRun(machine)
    close(run)
    return run.id
  })
  const current = startRun(machine)
  expect(listSessionLogs(machine.files.support.blocking)).toEqual([...bad, ...good.slice(2), current.id])
  expect(current.session.discardPriorSessions()).toBe(4)
})

test('a long log loses its oldest whole lines', () => {
  const machine = platform()
  const { id, session } = startRun(machine)
  const line = 'x'.repeat(9999)
  for (let count = 0; count < 28; count++) session.log.append(line)
  const text = new TextDecoder().decode(machine.files.support.blocking.read(sessionFile(id, 'log')))
  expect(text.length).toBeLessThan(210_000)
  expect(new Set(text.split('\n'))).toEqual(new Set([line, '']))

  session.log.append('é'.repeat(200_000))
  session.log.append('last words')
  const after = new TextDecoder().decode(machine.files.support.blocking.read(sessionFile(id, 'log')))
  expect(after.length).toBeGreaterThan(90_000)
  expect(after.length).toBeLessThan(100_000)
})
