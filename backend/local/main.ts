import { mkdirSync } from 'node:fs'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { tryLock } from '../../src/platform/node/tryLock.ts'
import { startServer } from './server.ts'
import { readPort, serverFolder, writePort } from './serverFolder.ts'

process.umask(0o077)
const folder = serverFolder(process.env)
mkdirSync(folder, { recursive: true })

// Two databases on one folder lose what is written, without a word.
const lock = await takeLock()
if (!lock) {
  console.log(`The server runs already, at http://127.0.0.1:${readPort(folder)}.`)
  process.exit()
}

const endsAlone = process.argv.includes('--while-needed')
const server = await startServer({
  folder,
  port: readPort(folder),
  // Nobody reads mails here before she has an account.
  settings: { asksForConfirmation: false },
  ...(endsAlone && { whenAlone: () => close() }),
})
writePort(folder, server.port)
console.log(`${new Date().toISOString()} ${server.url} (process ${process.pid})`)
if (!endsAlone)
  console.log(`Its public key is ${server.publicKey}, its data and mails are in ${folder}. Ctrl+C ends it.`)

let isClosing = false
async function close(): Promise<void> {
  if (isClosing) return
  isClosing = true
  await server.close()
  lock?.close()
  process.exit()
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, close)

/** One that is ending gives its place to this one; one that stays does not. */
async function takeLock() {
  for (const end = performance.now() + 3000; performance.now() < end; await setTimeout(50)) {
    const taken = tryLock(join(folder, 'running.lock'))
    if (taken) return taken
  }
  return undefined
}
