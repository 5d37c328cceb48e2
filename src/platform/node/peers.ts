import type { KeyObject } from 'node:crypto'
import { once } from 'node:events'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { Agent, createServer, type RequestOptions, request } from 'node:https'
import type { AddressInfo } from 'node:net'
import { pipeline } from 'node:stream/promises'
import { connect, type TLSSocket } from 'node:tls'
import {
  type PeerAnswer,
  type PeerPlace,
  type PeerReply,
  type PeerRequest,
  type PeerRoad,
  type Peers,
  StrangerError,
} from '../peers.ts'
import { createPeerCertificate } from './peerCertificate.ts'

/** In milliseconds. Whoever holds the key needs a few of them. */
const longestHandshake = 5000

/** In milliseconds. Whoever fetches many files checks and stores one before it asks for the next. */
const longestRest = 60_000

/** From one address. Each takes something from the files that the app can open. */
const mostConnections = 20

export const nodePeers: Peers = {
  openRoad: (privateKey) => {
    const { publicKey, ...certificate } = createPeerCertificate(privateKey)
    const agent = new PinnedAgent(publicKey)
    const closing = new AbortController()
    return {
      serve: (answer) => serve(certificate, answer),
      ask: (...question) => ask(agent, closing.signal, ...question),
      close: () => {
        closing.abort(new Error('The connection was closed'))
        agent.destroy()
      },
    }
  },
}

const serve = async (
  certificate: { readonly cert: string; readonly key: string },
  answer: Parameters<PeerRoad['serve']>[0],
) => {
  const options = {
    ...certificate,
    minVersion: 'TLSv1.3',
    handshakeTimeout: longestHandshake,
    headersTimeout: longestHandshake,
    requestTimeout: longestHandshake,
    connectionsCheckingInterval: longestHandshake,
    keepAliveTimeout: longestRest,
  } as const
  const server = createServer(options, async (heard, response) => {
    const { method = '', url = '/', headers } = heard
    try {
      const path = url.replace(/\?.*$/s, '')
      const address = heard.socket.remoteAddress ?? ''
      const request = { method, path, headers: headers as Record<string, string>, address }
      await reply(response, await answer(request))
    } catch {
      response.destroy()
    }
  })
  const connections = new Map<string, number>()
  server.on('connection', (socket) => {
    const address = socket.remoteAddress ?? ''
    const count = (connections.get(address) ?? 0) + 1
    if (count > mostConnections) return socket.destroy()
    connections.set(address, count)
    socket.on('close', () => {
      const left = connections.get(address)! - 1
      if (left > 0) connections.set(address, left)
      else connections.delete(address)
    })
  })
  server.listen(0, '0.0.0.0')
  await once(server, 'listening')
  server.on('error', () => {})
  return {
    port: (server.address() as AddressInfo).port,
    close: () => {
      server.close()
      server.closeAllConnections()
    },
  }
}

async function reply(response: ServerResponse, answer: PeerReply): Promise<void> {
  const { status, headers, body = '', close } = answer
  try {
    // Whoever was refused has no use for the connection, and others may need its place.
    response.writeHead(status, { ...headers, ...(status === 401 && { connection: 'close' }) })
    if (typeof body === 'string') response.end(body)
    else await pipeline(body, response)
  } finally {
    await close?.()
  }
}

/** Connects only to who holds the key. The connection stays open for the next request. */
class PinnedAgent extends Agent {
  readonly #publicKey: KeyObject

  constructor(publicKey: KeyObject) {
    super({ keepAlive: true, maxCachedSessions: 0 })
    this.#publicKey = publicKey
  }

  override createConnection(
    options: RequestOptions,
    connected?: (error: Error | null, socket: TLSSocket) => void,
  ): undefined {
    const { host, port } = options
    // Without a session of before: one that is taken up again shows no certificate.
    const socket = connect({
      host: host!,
      port: Number(port),
      rejectUnauthorized: false,
      minVersion: 'TLSv1.3',
    })
    const patience = setTimeout(() => socket.destroy(new Error('timeout')), longestHandshake)
    const fail = (error: Error) => {
      clearTimeout(patience)
      socket.destroy()
      connected!(error, socket)
    }
    socket.once('error', fail)
    socket.once('secureConnect', () => {
      if (!socket.getPeerX509Certificate()?.publicKey.equals(this.#publicKey))
        return fail(new StrangerError())
      clearTimeout(patience)
      socket.off('error', fail)
      connected!(null, socket)
    })
  }
}

const ask = async (
  agent: Agent,
  closing: AbortSignal,
  place: PeerPlace,
  wanted: PeerRequest,
  silence: number,
): Promise<PeerAnswer> => {
  const asked = request({ agent, host: place.address, port: place.port, ...wanted, signal: closing })
  asked.setTimeout(silence, () => asked.destroy(new Error('timeout')))
  asked.end()
  try {
    const [answer] = (await once(asked, 'response')) as [IncomingMessage]
    // What breaks later is told to whoever reads.
    asked.on('error', (error) => answer.destroy(error))
    return { status: answer.statusCode!, body: answer, close: () => void answer.destroy() }
  } catch (error) {
    // The other side closes a connection that has rested for long, and may do so at this very moment.
    const isStale = asked.reusedSocket && (error as NodeJS.ErrnoException).code === 'ECONNRESET'
    if (isStale) return ask(agent, closing, place, wanted, silence)
    throw error
  }
}
