import { fileURLToPath } from 'node:url'
import { createTransfers } from '../../bridge/core/transfers.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import { enterAddress, leaveTicket } from './access.ts'
import { openAppWindow } from './appWindow.ts'
import { closeToOthers } from './closeToOthers.ts'
import { readOptions } from './options.ts'
import { orExplain } from './orExplain.ts'
import { type Run, readRunRecord } from './runFile.ts'
import { startServer } from './server.ts'
import { takeLibrary } from './takeLibrary.ts'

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

const show = ({ name, windowName }: Run, port: number, ticket: string) => {
  const entrance = options.link ? `${ticket}&link=${encodeURIComponent(options.link)}` : ticket
  const address = enterAddress(name, port, entrance)
  const windowAddress = enterAddress(windowName, port, entrance)
  const window = options.open ? openAppWindow({ address, windowAddress, support, usualMask }) : undefined
  console.log(address)
  return window
}

if ('running' in place) {
  const { runs, port } = place.running
  show(runs[0], port, leaveTicket(support))?.unref()
  process.exit(0)
}

const earlier = readRunRecord(support)
const transfers = createTransfers({ ...platform, folder: support })
const app = Promise.withResolvers<ReturnType<typeof import('./runApp.ts').runApp>>()

const server = await orExplain(() =>
  startServer({
    page: process.env.VERSALOOM_PAGE ?? fileURLToPath(new URL('../../../dist/page', import.meta.url)),
    support,
    transfers,
    onPage: async (socket) => {
      // What a page asks waits in its socket until somebody listens.
      socket.pause()
      await (await app.promise).connectSocket(socket)
    },
    reportFailure: async (error) => (await app.promise).reportFailure(error),
    // The same port again, so that a page left open by the run before finds the way back.
    port: options.port ?? earlier?.port ?? 0,
    mustHavePort: options.port !== undefined,
    earlier,
  }),
)

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const)
  process.once(signal, async () => {
    await (await app.promise).close()
    process.exit(0)
  })

// A browser takes longer to open than all that follows, so nothing that it can do without is loaded before it.
const window = show(server.run, server.port, server.newTicket())
const { runApp } = await import('./runApp.ts')
app.resolve(runApp({ platform, transfers, server, window, earlier, lock: place.lock }))
