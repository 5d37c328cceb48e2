/*
 * Keeps all members in one set and decides who joins, stays and speaks. Joining asks for the
 * rights first, replaces an earlier member of the same socket and topic, then starts the timer of
 * the token and the subscriptions to table changes. Table changes, presence and system messages
 * all go out through the same push. Leaving undoes this again: the timer, the subscriptions and
 * the presence.
 */
import { randomUUID } from 'node:crypto'
import type { WebSocket } from 'ws'
import type { Caller, Database } from '../database.ts'
import type { TokenFault } from '../gateway.ts'
import type { Changes, Wish } from './changes.ts'
import { type Frame, writeFrame } from './frames.ts'
import { createPresence } from './presence.ts'
import { createRights } from './rights.ts'

/**
 * Taken from the payload of the joining, where each part may be missing.
 */
interface Config {
  readonly private?: boolean
  readonly broadcast?: { readonly self?: boolean; readonly ack?: boolean }
  readonly presence?: { readonly key?: string; readonly enabled?: boolean }
  readonly postgres_changes?: readonly Wish[]
}

/** One client in one channel. */
export interface Member {
  readonly socket: WebSocket
  readonly joinRef: string | null
  /** As the client names it, with "realtime:" before it. */
  readonly topic: string
  /**
   * The topic without "realtime:" before it; the rights are asked for this name.
   */
  readonly name: string
  /** Private and public channels of one name are two. */
  readonly channel: string
  readonly config: Config
  readonly presenceKey: string
  caller: Caller
  /** Asked once for each token: a leader's screen speaks many times a second. */
  maySpeak?: Promise<boolean>
  /**
   * Each ends one subscription to table changes; leave runs them all.
   */
  endings: (() => void)[]
  expiry?: NodeJS.Timeout
}

interface Needs {
  readonly database: Database
  readonly changes: Changes
}

/** A wish that is refused, in the words that the client gets. */
export class Refusal extends Error {}

/** Who is in which channel, and may she be. */
export function createMembers({ database, changes }: Needs) {
  const rights = createRights(database)
  const members = new Set<Member>()

  // The ref is null because a push answers no message of the client.
  const push = ({ socket, joinRef, topic }: Member, event: string, payload: object) =>
    socket.send(writeFrame({ joinRef, ref: null, topic, event, payload: { ...payload } }))
  const inChannel = (channel: string) => [...members].filter((member) => member.channel === channel)
  const find = (socket: WebSocket, topic: string) =>
    [...members].find((member) => member.socket === socket && member.topic === topic)

  const presence = createPresence((channel, event, payload) => {
    for (const member of inChannel(channel)) push(member, event, payload)
  })

  // She is out of the set before presence hears of it, so the presence_diff goes to those who stay
  // and not to her.
  const leave = (member: Member): void => {
    members.delete(member)
    clearTimeout(member.expiry)
    for (const end of member.endings) end()
    presence.leave(member.channel, member)
  }

  const dismiss = (member: Member, message: string): void => {
    // She may have left while her rights were being asked; then there is nothing more to end or to
    // tell.
    if (!members.has(member)) return
    leave(member)
    push(member, 'system', { extension: 'system', status: 'error', message, channel: member.name })
    push(member, 'phx_close', {})
  }

  // A private channel opens to whoever may hear its broadcasts or, with presence enabled, its
  // presence. The second question is asked only after a no to the first.
  const mayHear = async ({ config, name }: Member, caller: Caller): Promise<boolean> =>
    !config.private ||
    (await rights.mayHear(caller, name, 'broadcast')) ||
    (config.presence?.enabled === true && (await rights.mayHear(caller, name, 'presence')))

  const takeToken = (member: Member, caller: Caller): void => {
    member.caller = caller
    member.maySpeak = undefined
    clearTimeout(member.expiry)
    const { claims } = caller
    // The claim counts seconds and the timer milliseconds, so an exp of 1700000000 becomes
    // 1700000000000. The cap is needed because setTimeout turns a delay above 2 ** 31 - 1, about
    // 24.8 days, into 1 ms, which would dismiss her at once. Callers without claims get no timer.
    if (claims)
      member.expiry = setTimeout(
        () => dismiss(member, 'Token has expired'),
        Math.min(claims.exp * 1000 - Date.now(), 2 ** 31 - 1),
      )
  }

  // The caller is looked up anew for each change, so a renewed token counts from the next change
  // on. A refused wish gives 0.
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

  return {
    find,
    inChannel,
    leave,

    leaveAll: (socket: WebSocket): void => {
      for (const member of [...members]) if (member.socket === socket) leave(member)
    },

    /** Returns what the client learns of its subscriptions. */
    join: async (socket: WebSocket, caller: Caller, { topic, joinRef, payload }: Frame): Promise<object> => {
      const config = (payload.config ?? {}) as Config
      const name = topic.replace(/^realtime:/, '')
      const member: Member = {
        ...{ socket, joinRef, topic, name, config, caller },
        channel: `${config.private ? 'private' : 'public'} ${name}`,
        presenceKey: config.presence?.key || randomUUID(),
        endings: [],
      }
      // Asked before anything is altered: a refused joining leaves an earlier membership as it
      // was.
      if (!(await mayHear(member, caller)))
        throw new Refusal(
          `Unauthorized: You do not have permissions to read from this Channel topic: ${name}`,
        )
      // Whoever joins again has forgotten that she was here.
      const earlier = find(socket, topic)
      if (earlier) leave(earlier)
      members.add(member)
      takeToken(member, caller)
      // Each wish goes back with its id, and later changes carry that id in "ids".
      const wishes = (config.postgres_changes ?? []).map((wish) => ({ ...wish, id: subscribe(member, wish) }))
      // One id of 0 turns the whole report into an error, though the wishes that were understood
      // stay subscribed.
      const isUnderstood = wishes.every(({ id }) => id)
      // After the answer to her joining.
      setImmediate(() => {
        if (config.presence?.enabled) push(member, 'presence_state', presence.list(member.channel))
        if (wishes.length) tellSubscribed(member, isUnderstood)
      })
      return { postgres_changes: wishes }
    },

    /** A member who was removed from a band hears on until then. */
    renewToken: async (member: Member, caller: Caller | TokenFault): Promise<void> => {
      // A string names what is wrong with the token, so she goes without a question to the
      // database.
      if (typeof caller === 'string') dismiss(member, `The token is ${caller}`)
      else if (await mayHear(member, caller)) takeToken(member, caller)
      else dismiss(member, `You no longer have permission to read from this Channel topic: ${member.name}`)
    },

    maySpeak: (member: Member): Promise<boolean> => {
      const { config, caller, name } = member
      // Keeps the promise, whether it says yes or no, until takeToken clears it. Public channels
      // need no question.
      member.maySpeak ??= config.private ? rights.maySpeak(caller, name, 'broadcast') : Promise.resolve(true)
      return member.maySpeak
    },

    track: async (member: Member, { event, payload }: Frame['payload']): Promise<void> => {
      const { channel, caller, name, config, presenceKey } = member
      if (config.private && !(await rights.maySpeak(caller, name, 'presence')))
        throw new Refusal('You do not have permissions to write to this Channel topic')
      // Any event other than "track" takes her out of the presence.
      if (event === 'track') presence.track(channel, member, presenceKey, { ...(payload as object) })
      else presence.leave(channel, member)
    },
  }
}
