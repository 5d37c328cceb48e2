/*
 * Connects this process to the one server of the user's folder. joinServer first tries to take a
 * lease from a server that may be running, and starts a process only if that fails, then tries
 * again until one answers. The lease is an HTTP response that stays open: the server counts it as
 * somebody who needs it, and its end tells this side that the server is gone.
 */
import { spawn } from 'node:child_process'
import { closeSync, mkdirSync, openSync, readFileSync } from 'node:fs'
import { get } from 'node:http'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'
import { isSame, type Keys, newSecret } from './keys.ts'
import { leaseProof } from './leases.ts'
import { readMails } from './mailbox.ts'
import { readPort, serverFolder } from './serverFolder.ts'

// The first start on a slow machine has a database to make.
const patience = 120_000

interface Joined {
  readonly url: string
  readonly publicKey: string
  leave(): void
}

/** Finds the server of this user, or starts it, and keeps it running until `leave`. */
export async function joinServer(environment: NodeJS.ProcessEnv, onEnd: () => void): Promise<Joined> {
  const folder = serverFolder(environment)
  mkdirSync(folder, { recursive: true, mode: 0o700 })
  let start: ReturnType<typeof startProcess> | undefined
  // The pause of 25 ms is in the loop's last clause, so it comes after each try that did not
  // return. The lease is tried before `failed` is looked at, so a server that somebody else
  // started still counts.
  for (const end = performance.now() + patience; performance.now() < end; await setTimeout(25)) {
    const joined = await takeLease(folder, onEnd)
    if (joined) return joined
    if (start?.failed) break
    // One that ended well left its place to another, which may be ending.
    if (!start || start.ended) start = startProcess(folder, environment)
  }
  throw new Error(`The server of this computer does not start:\n${readLog(folder)}`)
}

export const readServerMails = (environment: NodeJS.ProcessEnv) =>
  readMails(join(serverFolder(environment), 'mails'))

const logPath = (folder: string) => join(folder, 'server.log')

const readLog = (folder: string) => readFileSync(logPath(folder), 'utf8').slice(-2000)

/** It outlives this process as long as another one needs it. */
function startProcess(folder: string, environment: NodeJS.ProcessEnv) {
  const log = openSync(logPath(folder), 'a', 0o600)
  const main = fileURLToPath(new URL('main.ts', import.meta.url))
  // The server writes to the log file itself and is detached, so neither a pipe nor its parent's
  // end ties it to this process.
  const server = spawn(process.execPath, [main, '--while-needed'], {
    detached: true,
    stdio: ['ignore', log, log],
    env: { ...environment, VERSALOOM_SERVER_HOME: folder },
  })
  // The child has its own copy of the descriptor by now.
  closeSync(log)
  server.unref()
  const state = { ended: false, failed: false }
  server.on('error', () => {
    state.failed = true
  })
  // A process ended by a signal has the code null, which counts as failed too.
  server.on('exit', (code) => {
    state.ended = true
    state.failed = code !== 0
  })
  return state
}

/**
 * Resolves with undefined, and never rejects, when the server cannot be reached or does not prove
 * itself, so the loop can simply try again.
 */
function takeLease(folder: string, onEnd: () => void): Promise<Joined | undefined> {
  const keys = readKeys(folder)
  const port = readPort(folder)
  if (!keys || !port) return Promise.resolve(undefined)
  const challenge = newSecret()
  const query = new URLSearchParams({ challenge, proof: leaseProof('app', challenge, keys.secret) })
  const url = `http://127.0.0.1:${port}`
  return new Promise((resolve) => {
    // Without a shared agent the connection belongs to this lease alone and can be destroyed with
    // it.
    const request = get(`${url}/lease?${query}`, { agent: false, timeout: 5000 }, (response) => {
      response.once('data', (proof) => {
        // The proof names its side, so a program that merely sends back the app's proof is turned
        // away.
        if (!isSame(String(proof), leaseProof('server', challenge, keys.secret))) return request.destroy()
        // An open lease is silent from here on, and the 5 seconds would otherwise end it.
        request.setTimeout(0)
        // This also fires after `leave`, which closes the response from this side.
        response.once('close', onEnd)
        // The process may end while it holds this.
        response.socket.unref()
        resolve({ url, publicKey: keys.publicKey, leave: () => request.destroy() })
      })
      response.on('error', () => {})
      response.resume()
    })
    request.on('timeout', () => request.destroy())
    request.on('error', () => {})
    // Every failure ends here, also a refusal without a body. After a lease was given, this second
    // resolve changes nothing.
    request.on('close', () => resolve(undefined))
  })
}

function readKeys(folder: string): Keys | undefined {
  try {
    return JSON.parse(readFileSync(join(folder, 'keys.json'), 'utf8')) as Keys
  } catch {
    // The server writes them when it starts first.
    return undefined
  }
}
