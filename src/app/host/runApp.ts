import type { ChildProcess } from 'node:child_process'
import manifest from '../../../package.json' with { type: 'json' }
import type { Transfers } from '../../bridge/core/transfers.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { openPlatform } from '../../platform/node/platform.ts'
import { openDiagnostics } from '../core/diagnostics.ts'
import { closeAppWindow } from './appWindow.ts'
import { createCoreRunner } from './coreRunner.ts'
import { type RunRecord, writeRunRecord } from './runFile.ts'
import type { startServer } from './server.ts'

const { version: appVersion } = manifest

interface Needs {
  readonly platform: ReturnType<typeof openPlatform>
  readonly transfers: Transfers
  readonly server: Awaited<ReturnType<typeof startServer>>
  readonly window: ChildProcess | undefined
  readonly earlier: RunRecord | undefined
  /** Keeps other cores from the library until this process ends. */
  readonly lock: { close(): void }
}

/** Runs the core behind the server. */
export function runApp({ platform, transfers, server, window, earlier, lock }: Needs) {
  const { support } = platform.files
  const diagnostics = openDiagnostics({
    platform,
    appVersion,
    revision: process.env.VERSALOOM_REVISION,
    print: (line) => console.error(line),
  })
  const { log, errors } = diagnostics
  // Nobody may read the console any more, and that is no fault of the app.
  process.stderr.on('error', () => {})
  process.on('uncaughtException', errors.handleCoreError)
  process.on('unhandledRejection', errors.handleCoreError)

  const writeRecord = (state: Pick<RunRecord, 'pid' | 'isWindowClosed'>) => {
    try {
      writeRunRecord(support, { port: server.port, runs: [server.run, ...(earlier?.runs ?? [])], ...state })
    } catch (error) {
      // With a full disk there is no second window, but there are songs to play.
      log.logEvent('lifecycle', 'run record not written', error)
    }
  }
  writeRecord({ pid: process.pid })

  const runner = createCoreRunner({
    appVersion,
    platform,
    diagnostics,
    transfers,
    dropPages: server.dropPages,
  })

  void runner.start()

  return {
    connectSocket: runner.connectSocket,
    reportFailure: (error: unknown) => log.logEvent('ui', 'request failed', error, errorLogFields(error)),

    close: async (): Promise<void> => {
      // A start that comes now waits, and then takes the place of this one.
      writeRecord({})
      diagnostics.startClosing()
      // Before the port is free: a window that is still open then may show what somebody else puts there.
      writeRecord({ isWindowClosed: await closeAppWindow(window, support) })
      // One that fails to close must not keep the others, nor the terminal.
      for (const close of [server.close, runner.close, platform.close, diagnostics.close])
        await Promise.try(close).catch(errors.handleCoreError)
      lock.close()
    },
  }
}
