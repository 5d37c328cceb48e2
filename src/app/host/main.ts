import { randomBytes } from 'node:crypto'
import { fileURLToPath } from 'node:url'
import type { WebSocket } from 'ws'
import manifest from '../../../package.json' with { type: 'json' }
import { createTransfers } from '../../bridge/core/transfers.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import type { Core } from '../core/core.ts'
import { openDiagnostics } from '../core/diagnostics.ts'
import { createStartProblem } from '../core/startProblem.ts'
import { openAppWindow } from './appWindow.ts'
import { readOptions } from './options.ts'
import { askRunningCore, readRunRecord, writeRunRecord } from './runFile.ts'
import { startServer } from './server.ts'
import { takeLibrary } from './takeLibrary.ts'

const { version } = manifest

const options = readOptions(process.argv.slice(2), process.env)
const platform = openPlatform(options.home)
const { support } = platform.files

const show = (address: string) => {
  console.log(address)
  return options.open ? openAppWindow(address, support.locate('window')) : undefined
}

const lock = takeLibrary(support)
if (!lock) {
  show(await askRunningCore(support))?.unref()
  process.exit(0)
}

const earlier = readRunRecord(support)
const diagnostics = openDiagnostics({ platform, version, print: (line) => console.error(line) })
process.on('uncaughtException', diagnostics.errors.handleCoreError)
process.on('unhandledRejection', diagnostics.errors.handleCoreError)

const transfers = createTransfers({ random: platform.random, folder: support })
const ownerKey = randomBytes(32).toString('base64url')
let core: Pick<Core, 'connectPage' | 'close'> | undefined
const coreStarted = Promise.withResolvers<void>()

const server = await startServer({
  page: process.env.VERSALOOM_PAGE ?? fileURLToPath(new URL('../../../dist/page', import.meta.url)),
  support,
  transfers,
  onPage: connectSocket,
  // The same port again, so that a page left open by the run before finds the way back.
  port: options.port ?? earlier?.port ?? 0,
  mustHavePort: options.port !== undefined,
  earlierSecrets: earlier?.secrets ?? [],
  ownerKey,
})
writeRunRecord(support, {
  port: server.port,
  ownerKey,
  secrets: [server.secret, ...(earlier?.secrets ?? [])],
})

/** Answers whether the core runs; if not, the window says why. */
const startCore = async (): Promise<boolean> => {
  try {
    const { createCore } = await import('../core/core.ts')
    const started = createCore({ version, platform, diagnostics, transfers })
    setTimeout(started.startLaunchTasks, 1000)
    core = started
    return true
  } catch (error) {
    core = createStartProblem({ error, version, platform, diagnostics, startAgain: startCore })
    return false
  }
}

const closeAll = async () => {
  diagnostics.startClosing()
  window?.kill()
  await server.close()
  core?.close()
  await platform.close()
  await diagnostics.close()
  lock.close()
  process.exit(0)
}

// The window opens and loads its page while the core gets ready.
const window = show(server.enterAddress())
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, closeAll)
await startCore()
coreStarted.resolve()

async function connectSocket(socket: WebSocket): Promise<void> {
  // A page can be quicker than the core; what it asks waits in its socket.
  socket.pause()
  await coreStarted.promise
  const link = core!.connectPage((message) => socket.send(JSON.stringify(message)))
  socket.on('message', (data) => link.receive(JSON.parse(data.toString())))
  socket.on('close', link.close)
  socket.on('error', () => socket.terminate())
  socket.resume()
}
