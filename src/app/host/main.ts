import { randomBytes } from 'node:crypto'
import { fileURLToPath } from 'node:url'
import type { WebSocket } from 'ws'
import { openPlatform } from '../../platform/node/platform.ts'
import { type Core, createCore } from '../core/core.ts'
import { openAppWindow } from './appWindow.ts'
import { readOptions } from './options.ts'
import { askRunningCore, readRunRecord, writeRunRecord } from './runFile.ts'
import { startServer } from './server.ts'

const options = readOptions(process.argv.slice(2), process.env)
const platform = openPlatform(options.home)
const { support } = platform.files
const earlier = readRunRecord(support)

const show = (address: string) => {
  console.log(address)
  return options.open ? openAppWindow(address, support.locate('window')) : undefined
}

const running = await askRunningCore(earlier)
if (running) {
  show(running)?.unref()
  process.exit(0)
}

const core = createCore(platform, (line) => console.error(line))
process.on('uncaughtException', core.errors.handleCoreError)
process.on('unhandledRejection', core.errors.handleCoreError)

const ownerKey = randomBytes(32).toString('base64url')
const server = await startServer({
  page: process.env.VERSALOOM_PAGE ?? fileURLToPath(new URL('../../../dist/page', import.meta.url)),
  support,
  transfers: core.transfers,
  onPage: (socket) => connectSocket(core, socket),
  // The same port again, so that a page left open by the run before finds the way back.
  port: options.port ?? earlier?.port ?? 0,
  mustHavePort: options.port !== undefined,
  earlierSecrets: earlier?.secrets ?? [],
  ownerKey,
})
writeRunRecord(support, {
  pid: process.pid,
  port: server.port,
  ownerKey,
  secrets: [server.secret, ...(earlier?.secrets ?? [])],
})
const window = show(server.enterAddress())

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, closeAll)

async function closeAll(): Promise<void> {
  window?.kill()
  await server.close()
  await core.close()
  await platform.close()
  process.exit(0)
}

function connectSocket(core: Core, socket: WebSocket): void {
  const link = core.connectPage((message) => socket.send(JSON.stringify(message)))
  socket.on('message', (data) => link.receive(JSON.parse(data.toString())))
  socket.on('close', link.close)
  socket.on('error', () => socket.terminate())
}
