import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto'
import type { IncomingMessage } from 'node:http'
import type { WebSocket } from 'ws'
import {
  type CoreProof,
  coreClaim,
  type PageProof,
  pageClaim,
  refusedCode,
} from '../../bridge/model/proof.ts'
import type { AppFolder } from '../../platform/files.ts'
import type { Run, RunRecord } from './runFile.ts'

interface Needs {
  readonly port: number
  readonly support: AppFolder
  readonly earlier: RunRecord | undefined
}

const ticketFolder = 'tickets'
const patience = 10_000
const longestProof = 10_000

/**
 * Decides who may talk to the core: a window that was opened with a ticket, others of the same browser, and pages that
 * were open while the core started anew.
 *
 * After the end of a run another user of the machine can listen at its port. What he answers to a window that is still
 * open stays in its browser, and would later read the tickets that come to this address. So each run has a name that
 * nobody knows before, and with it an address of its own.
 */
export function createAccess({ port, support, earlier }: Needs) {
  const session = newSecret()
  const run: Run = {
    name: newName(),
    // With the address stay the scripts that its browser has compiled, and what the musician has allowed it.
    windowName: earlier?.isWindowClosed && earlier.port === port ? earlier.runs[0].windowName : newName(),
    comeback: newSecret(),
  }
  const tickets = new Set<string>()
  const hostsOf = ({ name, windowName }: Run) => [hostOf(name, port), hostOf(windowName, port)]
  const hosts = new Set(hostsOf(run))
  const earlierRuns = earlier?.runs ?? []
  // What somebody types who knows the port leads to the app too.
  const typedHosts = [`127.0.0.1:${port}`, `localhost:${port}`]
  const otherHosts = new Set([...typedHosts, ...earlierRuns.flatMap(hostsOf)])
  const earlierComebacks = earlierRuns.map(({ comeback }) => comeback)
  support.blocking.remove(ticketFolder)

  const newTicket = (): string => {
    const ticket = newSecret()
    tickets.add(ticket)
    return ticket
  }

  const knownSecrets = () => [
    session,
    run.comeback,
    ...earlierComebacks,
    ...tickets,
    ...support.blocking.names(ticketFolder),
  ]

  const spend = (secret: string) => {
    tickets.delete(secret)
    if (support.blocking.names(ticketFolder).includes(secret))
      support.blocking.remove(`${ticketFolder}/${secret}`)
  }

  return {
    run,

    /** What follows "#" in an address lets one window in, once; a browser sends it to nobody. */
    newTicket,

    /** A foreign Host is another site that had its name point here; a foreign Origin is another site's page. */
    comesFromOurPage: ({ method, headers }: IncomingMessage): boolean => {
      const { host, origin } = headers
      if (!host || !(hosts.has(host) || otherHosts.has(host))) return false
      return origin === undefined ? method === 'GET' && !headers.upgrade : origin === `http://${host}`
    },

    /** Where a window goes that is opened at another address than this run's. */
    presentAddress: (host: string): string | undefined =>
      hosts.has(host) ? undefined : `http://${hostOf(run.windowName, port)}/`,

    /** Returns whether the page and this core have proven a secret to each other. */
    admit: async (socket: WebSocket, host: string): Promise<boolean> => {
      const ofCore = newSecret()
      socket.send(JSON.stringify({ challenge: ofCore }))
      const { challenge: ofPage, proofs } = readProof(await nextMessage(socket))
      const challenges = { ofCore, ofPage }
      const secret = knownSecrets().find((known) => {
        const expected = sign(known, pageClaim(host, challenges))
        return proofs.some((proof) => isSame(proof, expected))
      })
      if (!secret) {
        socket.close(refusedCode)
        return false
      }
      spend(secret)
      const proof = sign(secret, coreClaim(host, challenges))
      const answer: CoreProof = earlierComebacks.includes(secret)
        ? { proof, movedTo: enterAddress(run.name, port, newTicket()) }
        : { proof, session, comeback: run.comeback }
      socket.send(JSON.stringify(answer))
      return true
    },
  }
}

/** For a second start of the app: only who may write into the data folder can leave a ticket there. */
export function leaveTicket(support: AppFolder): string {
  const ticket = newSecret()
  support.blocking.write(`${ticketFolder}/${ticket}`, '')
  return ticket
}

const hostOf = (name: string, port: number) => `${name}.localhost:${port}`

export const enterAddress = (name: string, port: number, ticket: string) =>
  `http://${hostOf(name, port)}/#${ticket}`

/** Host names know no capitals. */
const newName = () => randomBytes(10).toString('hex')

const newSecret = () => randomBytes(32).toString('base64url')

const sign = (secret: string, claim: string) => createHmac('sha256', secret).update(claim).digest('base64')

function isSame(a: string, b: string): boolean {
  const [left, right] = [Buffer.from(a), Buffer.from(b)]
  return left.length === right.length && timingSafeEqual(left, right)
}

function readProof(message: string): PageProof {
  if (message.length > longestProof) throw new Error('A page began with something far too long')
  const { challenge, proofs } = JSON.parse(message) as Partial<PageProof>
  const isProof =
    typeof challenge === 'string' &&
    Array.isArray(proofs) &&
    proofs.every((proof) => typeof proof === 'string')
  if (!isProof) throw new Error('A page began with something else than its proof')
  return { challenge, proofs: proofs.slice(0, 5) }
}

const nextMessage = (socket: WebSocket) =>
  new Promise<string>((resolve, reject) => {
    const timeout = setTimeout(() => settle(() => reject(new Error('A page did not greet'))), patience)
    const received = (data: unknown) => settle(() => resolve(String(data)))
    const gone = () => settle(() => reject(new Error('A page left before it had greeted')))
    const settle = (act: () => void) => {
      clearTimeout(timeout)
      socket.off('message', received).off('close', gone)
      act()
    }
    socket.on('message', received).on('close', gone)
  })
