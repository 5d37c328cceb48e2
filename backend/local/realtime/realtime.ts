/*
 * Takes over WebSocket upgrades from the HTTP server and carries the messages of each connection.
 * Text frames go through receive and answer, which join, leave, renew a token or track presence;
 * binary ones are broadcasts, which passOn hands to the channel. Each socket has its own chain of
 * promises, so its messages are handled in the order of their coming. The key from the address
 * stays with the socket and is used again whenever a token is identified.
 */
import type { IncomingMessage, Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Database } from '../database.ts'
import { identify } from '../gateway.ts'
import type { Keys } from '../keys.ts'
import type { Changes } from './changes.ts'
import { type Frame, readBroadcast, readFrame, writeBroadcast, writeFrame } from './frames.ts'
import { createMembers, Refusal } from './members.ts'

interface Needs {
  readonly server: Server
  readonly database: Database
  readonly changes: Changes
  readonly keys: Keys
}

/**
 * The ws library ends a connection that sends a larger message.
 */
const mostBytes = 4 * 1024 * 1024

/** Channels as the official client speaks them: changes of tables, broadcasts, and who is there. */
export function openRealtime({ server, database, changes, keys }: Needs) {
  const members = createMembers({ database, changes })
  const sockets = new WebSocketServer({ noServer: true, maxPayload: mostBytes })

  // A key that begins with "sb_" can stand where a token is expected. It counts as no token, and
  // callerOf then identifies the caller by the key alone.
  const isToken = (token: unknown) => typeof token === 'string' && !token.startsWith('sb_')
  const callerOf = (key: string, token: unknown) =>
    identify(keys, key, isToken(token) ? String(token) : null)!

  /** Returns what the reply says, or nothing where none is due. */
  const answer = async (socket: WebSocket, key: string, frame: Frame): Promise<object | undefined> => {
    const { topic, event, payload } = frame
    // The client's heartbeat comes on this topic, outside any channel, and wants no more than an
    // "ok".
    if (topic === 'phoenix') return {}
    if (event === 'phx_join') {
      const caller = callerOf(key, payload.access_token)
      if (typeof caller === 'string') throw new Refusal(`InvalidJWTToken: The token is ${caller}`)
      return await members.join(socket, caller, frame)
    }
    const member = members.find(socket, topic)
    // Leaving a channel twice is answered as done; other events for a channel she is not in get no
    // reply.
    if (!member) return event === 'phx_leave' ? {} : undefined
    switch (event) {
      case 'phx_leave':
        members.leave(member)
        return {}
      case 'access_token':
        if (isToken(payload.access_token))
          await members.renewToken(member, callerOf(key, payload.access_token))
        return undefined
      case 'presence':
        await members.track(member, payload)
        return {}
    }
  }

  const receive = async (socket: WebSocket, key: string, frame: Frame): Promise<void> => {
    // Copies joinRef, ref and topic from the frame, by which the client finds the request that is
    // answered.
    const reply = (status: string, response: object) =>
      socket.send(writeFrame({ ...frame, event: 'phx_reply', payload: { status, response } }))
    try {
      const response = await answer(socket, key, frame)
      if (response) reply('ok', response)
    } catch (error) {
      // Only a Refusal becomes a reply. Other errors go on to the chain in connect, which closes
      // the socket.
      if (!(error instanceof Refusal)) throw error
      reply('error', { reason: error.message })
    }
  }

  const passOn = async (socket: WebSocket, bytes: Buffer): Promise<void> => {
    const broadcast = readBroadcast(bytes)
    const speaker = members.find(socket, broadcast.topic)
    // Broadcasts of somebody who has not joined or may not speak are dropped without a reply, even
    // where she asked for an ack.
    if (!speaker || !(await members.maySpeak(speaker))) return
    const { self, ack } = speaker.config.broadcast ?? {}
    const message = writeBroadcast(broadcast)
    for (const member of members.inChannel(speaker.channel))
      if (member !== speaker || self) member.socket.send(message)
    if (!ack) return
    const { joinRef, topic } = speaker
    const payload = { status: 'ok', response: {} }
    socket.send(writeFrame({ joinRef, ref: broadcast.ref, topic, event: 'phx_reply', payload }))
  }

  const connect = (socket: WebSocket, key: string): void => {
    // One after the other: a message must not overtake the joining before it.
    let earlier = Promise.resolve()
    socket.on('message', (data: Buffer, isBinary) => {
      earlier = earlier
        .then(() => (isBinary ? passOn(socket, data) : receive(socket, key, readFrame(data.toString()))))
        .catch((error) => {
          // Once caught, the error leaves the chain resolved, so the leaving after "close" still
          // runs.
          console.error(`A message was not understood: ${error.stack}`)
          socket.close(1011)
        })
    })
    socket.on('error', () => socket.terminate())
    // Waits for the chain: a joining still under way would otherwise add its member after
    // leaveAll, and nobody would remove her.
    socket.on('close', () => void earlier.then(() => members.leaveAll(socket)))
  }

  server.on('upgrade', (request: IncomingMessage, socket, head) => {
    socket.on('error', () => socket.destroy())
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost')
    const key = searchParams.get('apikey') ?? ''
    if (pathname !== '/realtime/v1/websocket' || !identify(keys, key, null))
      return void socket.end('HTTP/1.1 401 Unauthorized\r\n\r\n')
    sockets.handleUpgrade(request, socket, head, (client) => connect(client, key))
  })

  return {
    close: (): void => {
      for (const socket of sockets.clients) socket.terminate()
    },
  }
}
