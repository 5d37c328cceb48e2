import { fileURLToPath } from 'node:url'
import manifest from '../../../package.json' with { type: 'json' }
import { createTransfers } from '../../bridge/core/transfers.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import { openDiagnostics } from '../core/diagnostics.ts'
import { leaveTicket } from './access.ts'
import { openAppWindow } from './appWindow.ts'
import { closeToOthers } from './closeToOthers.ts'
import { createCoreRunner } from './coreRunner.ts'
import { readOptions } from './options.ts'
import { orExplain } from './orExplain.ts'
import { readRunRecord, writeRunRecord } from './runFile.ts'
import { enterAddress, startServer } from './server.ts'
import { takeLibrary } from './takeLibrary.ts'

const { version: appVersion } = manifest

const options = await orExplain(() => readOptions(process.argv.slice(2), process.env))
// Whatever is written from now on can be read by its owner only.
const usualMask = process.umask(0o077)
const { platform, place } = await orExplain(
  async () => {
    const platform = openPlatform(options.home)
    closeToOthers(options.home)
    return { platform, place: await takeLibrary(platform.files.support) }
  },
  (error) =>
    'code' in error ? `Versaloom cannot keep its data in ${options.home} (${error.message}).` : error.message,
)
const { support } = platform.files

const show = (address: string) => {
  console.log(address)
  return options.open ? openAppWindow({ address, support, usualMask }) : undefined
}

if ('port' in place) {
  show(enterAddress(place.port, leaveTicket(support)))?.unref()
  process.exit(0)
}

const earlier = readRunRecord(support)
const transfers = createTransfers({ ...platform, folder: support })

const server = await orExplain(() =>
  startServer({
    page: process.env.VERSALOOM_PAGE ?? fileURLToPath(new URL('../../../dist/page', import.meta.url)),
    support,
    transfers,
    onPage: (socket) => runner.connectSocket(socket),
    reportFailure: (error) => diagnostics.log.logEvent('ui', 'request failed', error, errorLogFields(error)),
    // The same port again, so that a page left open by the run before finds the way back.
    port: options.port ?? earlier?.port ?? 0,
    mustHavePort: options.port !== undefined,
    earlierComebacks: earlier?.comebacks ?? [],
  }),
)

// Only now: a start that was given a taken port is no run that ended badly.
const revision = process.env.VERSALOOM_REVISION
const diagnostics = openDiagnostics({
  platform,
  appVersion,
  appBuildLabel: revision ? `${appVersion} (${revision})` : appVersion,
  print: (line) => console.error(line),
})
// Nobody may read the console any more, and that is no fault of the app.
process.stderr.on('error', () => {})
process.on('uncaughtException', diagnostics.errors.handleCoreError)
process.on('unhandledRejection', diagnostics.errors.handleCoreError)

const record = { port: server.port, comebacks: [server.comeback, ...(earlier?.comebacks ?? [])] }
const writeRecord = (pid?: number) => {
  try {
    writeRunRecord(support, { ...record, pid })
  } catch (error) {
    // With a full disk there is no second window, but there are songs to play.
    diagnostics.log.logEvent('lifecycle', 'run record not written', error)
  }
}
writeRecord(process.pid)

const runner = createCoreRunner({
  appVersion,
  platform,
  diagnostics,
  transfers,
  dropPages: server.dropPages,
})

const closeAll = async () => {
  // A start that comes now waits, and then takes the place of this one.
  writeRecord()
  diagnostics.startClosing()
  window?.kill()
  // One that fails to close must not keep the others, nor the terminal.
  for (const close of [server.close, runner.close, platform.close, diagnostics.close])
    await Promise.try(close).catch(diagnostics.errors.handleCoreError)
  place.lock.close()
  process.exit(0)
}

// The window opens and loads its page while the core gets ready.
const window = show(server.enterAddress())
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, closeAll)
await runner.start()
