import { randomBytes } from 'node:crypto'
import { fileURLToPath } from 'node:url'
import type { WebSocket } from 'ws'
import manifest from '../../../package.json' with { type: 'json' }
import { createTransfers } from '../../bridge/core/transfers.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import type { Core } from '../core/core.ts'
import { openDiagnostics } from '../core/diagnostics.ts'
import { createStartProblem } from '../core/startProblem.ts'
import { openAppWindow } from './appWindow.ts'
import { joinSocket } from './joinSocket.ts'
import { readOptions } from './options.ts'
import { orExplain } from './orExplain.ts'
import { askRunningCore, readRunRecord, writeRunRecord } from './runFile.ts'
import { startServer } from './server.ts'
import { takeLibrary } from './takeLibrary.ts'

const { version: appVersion } = manifest

const options = await orExplain(() => readOptions(process.argv.slice(2), process.env))
const { platform, lock } = await orExplain(
  () => {
    const platform = openPlatform(options.home)
    return { platform, lock: takeLibrary(platform.files.support) }
  },
  ({ message }) => `Versaloom cannot keep its data in ${options.home} (${message}).`,
)
const { support } = platform.files

const show = (address: string) => {
  console.log(address)
  return options.open ? openAppWindow(address, support.locate('window')) : undefined
}

if (!lock) {
  show(await orExplain(() => askRunningCore(support)))?.unref()
  process.exit(0)
}

const earlier = readRunRecord(support)
const transfers = createTransfers({ ...platform, folder: support })
const ownerKey = randomBytes(32).toString('base64url')
let core: Pick<Core, 'connectPage' | 'close'> | undefined
const coreStarted = Promise.withResolvers<void>()

const server = await orExplain(() =>
  startServer({
    page: process.env.VERSALOOM_PAGE ?? fileURLToPath(new URL('../../../dist/page', import.meta.url)),
    support,
    transfers,
    onPage: connectSocket,
    reportFailure: (error) => diagnostics.log.logEvent('ui', 'request failed', error, errorLogFields(error)),
    // The same port again, so that a page left open by the run before finds the way back.
    port: options.port ?? earlier?.port ?? 0,
    mustHavePort: options.port !== undefined,
    earlierSecrets: earlier?.secrets ?? [],
    ownerKey,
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

try {
  const secrets = [server.secret, ...(earlier?.secrets ?? [])]
  writeRunRecord(support, { port: server.port, ownerKey, secrets })
} catch (error) {
  // With a full disk there is no second window, but there are songs to play.
  diagnostics.log.logEvent('lifecycle', 'run record not written', error)
}

let isRunning = false

/** Answers whether the core runs; if not, the window says why. */
const startCore = async (): Promise<boolean> => {
  // A window that was opened between two attempts may ask once more.
  if (isRunning) return true
  try {
    const { createCore } = await import('../core/core.ts')
    core = createCore({ appVersion, platform, diagnostics, transfers })
    isRunning = true
    return true
  } catch (error) {
    core = createStartProblem({ error, platform, diagnostics, startAgain: startCore })
    return false
  }
}

const closeAll = async () => {
  diagnostics.startClosing()
  window?.kill()
  // One that fails to close must not keep the others, nor the terminal.
  for (const close of [server.close, () => core?.close(), platform.close, diagnostics.close])
    await Promise.try(close).catch(diagnostics.errors.handleCoreError)
  lock.close()
  process.exit(0)
}

// The window opens and loads its page while the core gets ready.
const window = show(server.enterAddress())
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, closeAll)
await startCore()
coreStarted.resolve()

async function connectSocket(socket: WebSocket): Promise<void> {
  socket.on('error', () => socket.terminate())
  // A page can be quicker than the core; what it asks waits in its socket.
  socket.pause()
  await coreStarted.promise
  if (socket.readyState === socket.OPEN) joinSocket(socket, core!.connectPage)
  socket.resume()
}
