import { randomUUID } from 'node:crypto'
import type { IncomingMessage, Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Caller, Database } from '../database.ts'
import { identify } from '../gateway.ts'
import type { Keys } from '../keys.ts'
import type { Changes, Wish } from './changes.ts'
import { type Frame, readBroadcast, readFrame, writeBroadcast, writeFrame } from './frames.ts'
import { createPresence } from './presence.ts'
import { createRights } from './rights.ts'

interface Needs {
  readonly server: Server
  readonly database: Database
  readonly changes: Changes
  readonly keys: Keys
}

interface Config {
  readonly private?: boolean
  readonly broadcast?: { readonly self?: boolean; readonly ack?: boolean }
  readonly presence?: { readonly key?: string; readonly enabled?: boolean }
  readonly postgres_changes?: readonly Wish[]
}

/** One client in one channel. */
interface Member {
  readonly socket: WebSocket
  readonly joinRef: string | null
  /** As the client names it, with "realtime:" before it. */
  readonly topic: string
  readonly name: string
  /** Private and public channels of one name are two. */
  readonly channel: string
  readonly config: Config
  readonly presenceKey: string
  caller: Caller
  endings: (() => void)[]
  expiry?: NodeJS.Timeout
}

const mostBytes = 4 * 1024 * 1024

/** Channels as the official client speaks them: changes of tables, broadcasts, and who is there. */
export function openRealtime({ server, database, changes, keys }: Needs) {
  const rights = createRights(database)
  const members = new Set<Member>()
  const sockets = new WebSocketServer({ noServer: true, maxPayload: mostBytes })

  const push = ({ socket, joinRef, topic }: Member, event: string, payload: object) =>
    socket.send(writeFrame({ joinRef, ref: null, topic, event, payload: { ...payload } }))
  const inChannel = (channel: string) => [...members].filter((member) => member.channel === channel)
  const presence = createPresence((channel, event, payload) => {
    for (const member of inChannel(channel)) push(member, event, payload)
  })

  const leave = (member: Member): void => {
    members.delete(member)
    clearTimeout(member.expiry)
    for (const end of member.endings) end()
    presence.leave(member.channel, member)
  }

  const dismiss = (member: Member, message: string): void => {
    if (!members.has(member)) return
    leave(member)
    push(member, 'system', { extension: 'system', status: 'error', message, channel: member.name })
    push(member, 'phx_close', {})
  }

  const expireWithToken = (member: Member): void => {
    clearTimeout(member.expiry)
    const { claims } = member.caller
    if (claims)
      member.expiry = setTimeout(
        () => dismiss(member, 'Token has expired'),
        Math.min(claims.exp * 1000 - Date.now(), 2 ** 31 - 1),
      )
  }

  const mayHear = async ({ config, name }: Member, caller: Caller): Promise<boolean> =>
    !config.private ||
    (await rights.mayHear(caller, name, 'broadcast')) ||
    (config.presence?.enabled === true && (await rights.mayHear(caller, name, 'presence')))

  const join = async (socket: WebSocket, key: string, frame: Frame): Promise<object> => {
    const { topic, joinRef, payload } = frame
    const config = (payload.config ?? {}) as Config
    const caller = callerOf(key, payload.access_token)
    if (typeof caller === 'string') throw new Refusal(`InvalidJWTToken: The token is ${caller}`)
    const name = topic.replace(/^realtime:/, '')
    const member: Member = {
      ...{ socket, joinRef, topic, name, config, caller },
      channel: `${config.private ? 'private' : 'public'} ${name}`,
      presenceKey: config.presence?.key || randomUUID(),
      endings: [],
    }
    if (!(await mayHear(member, caller)))
      throw new Refusal(`Unauthorized: You do not have permissions to read from this Channel topic: ${name}`)
    // Whoever joins again has forgotten that she was here.
    for (const earlier of membersOf(socket, topic)) leave(earlier)
    members.add(member)
    expireWithToken(member)
    const wishes = (config.postgres_changes ?? []).map((wish) => ({ ...wish, id: subscribe(member, wish) }))
    setImmediate(() => {
      if (config.presence?.enabled) push(member, 'presence_state', presence.list(member.channel))
      if (wishes.length)
        tellSubscribed(
          member,
          wishes.every(({ id }) => id),
        )
    })
    return { postgres_changes: wishes }
  }

  const subscribe = (member: Member, wish: Wish): number => {
    const subscription = changes.subscribe(
      wish,
      () => member.caller,
      (id, data) => push(member, 'postgres_changes', { ids: [id], data }),
    )
    if (subscription) member.endings.push(subscription.end)
    return subscription?.id ?? 0
  }

  const tellSubscribed = (member: Member, isUnderstood: boolean) =>
    push(member, 'system', {
      extension: 'postgres_changes',
      status: isUnderstood ? 'ok' : 'error',
      message: isUnderstood ? 'Subscribed to PostgreSQL' : 'Error parsing `filter` params',
      channel: member.name,
    })

  const callerOf = (key: string, token: unknown) =>
    identify(keys, key, typeof token === 'string' && !token.startsWith('sb_') ? token : null)!

  const membersOf = (socket: WebSocket, topic: string) =>
    [...members].filter((member) => member.socket === socket && member.topic === topic)

  /** A member who was removed from a band hears on until her token is renewed. */
  const renewToken = async (key: string, member: Member, token: unknown): Promise<void> => {
    if (typeof token !== 'string' || token.startsWith('sb_')) return
    const caller = callerOf(key, token)
    if (typeof caller === 'string') return dismiss(member, `The token is ${caller}`)
    if (!(await mayHear(member, caller)))
      return dismiss(member, `You no longer have permission to read from this Channel topic: ${member.name}`)
    member.caller = caller
    expireWithToken(member)
  }

  const track = async (member: Member, { event, payload }: Frame['payload']): Promise<void> => {
    const { channel, caller, name, config } = member
    if (config.private && !(await rights.maySpeak(caller, name, 'presence')))
      throw new Refusal('You do not have permissions to write to this Channel topic')
    if (event === 'track') presence.track(channel, member, member.presenceKey, { ...(payload as object) })
    else presence.leave(channel, member)
  }

  /** Returns what the reply says, or nothing where none is due. */
  const answer = async (socket: WebSocket, key: string, frame: Frame): Promise<object | undefined> => {
    if (frame.topic === 'phoenix') return {}
    if (frame.event === 'phx_join') return await join(socket, key, frame)
    const [member] = membersOf(socket, frame.topic)
    if (!member) return frame.event === 'phx_leave' ? {} : undefined
    switch (frame.event) {
      case 'phx_leave':
        leave(member)
        return {}
      case 'access_token':
        await renewToken(key, member, frame.payload.access_token)
        return undefined
      case 'presence':
        await track(member, frame.payload)
        return {}
    }
  }

  const receive = async (socket: WebSocket, key: string, frame: Frame): Promise<void> => {
    const reply = (status: string, response: object) =>
      socket.send(writeFrame({ ...frame, event: 'phx_reply', payload: { status, response } }))
    try {
      const response = await answer(socket, key, frame)
      if (response) reply('ok', response)
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      reply('error', { reason: error.message })
    }
  }

  const passOn = async (socket: WebSocket, bytes: Buffer): Promise<void> => {
    const broadcast = readBroadcast(bytes)
    const [speaker] = membersOf(socket, broadcast.topic)
    if (!speaker) return
    const { config, channel, caller, name, joinRef, topic } = speaker
    if (config.private && !(await rights.maySpeak(caller, name, 'broadcast'))) return
    const message = writeBroadcast(broadcast)
    for (const member of inChannel(channel))
      if (member !== speaker || config.broadcast?.self) member.socket.send(message)
    if (config.broadcast?.ack) {
      const payload = { status: 'ok', response: {} }
      socket.send(writeFrame({ joinRef, ref: broadcast.ref, topic, event: 'phx_reply', payload }))
    }
  }

  const connect = (socket: WebSocket, key: string): void => {
    // One after the other: a message must not overtake the joining before it.
    let earlier = Promise.resolve()
    socket.on('message', (data: Buffer, isBinary) => {
      earlier = earlier
        .then(() => (isBinary ? passOn(socket, data) : receive(socket, key, readFrame(data.toString()))))
        .catch((error) => {
          console.error(`A message was not understood: ${error.stack}`)
          socket.close(1011)
        })
    })
    socket.on('error', () => socket.terminate())
    socket.on('close', () => {
      void earlier.then(() => {
        for (const member of [...members]) if (member.socket === socket) leave(member)
      })
    })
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

class Refusal extends Error {}
