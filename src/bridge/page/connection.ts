import { batch, type ReadonlySignal, signal } from '@preact/signals-core'
import { fromErrorRecord } from '../model/errorRecord.ts'
import { type Fields, patchFields } from '../model/fieldsPatch.ts'
import { createRowKeeper, keepIdentity, keepList } from '../model/keepIdentity.ts'
import type { CoreMessage, PageMessage, Path } from '../model/protocol.ts'
import { patchRows } from '../model/rowsPatch.ts'
import { fromTable } from '../model/table.ts'
import { whyUnread } from './once.ts'

/**
 * "checking" while the core reads through the library, before it serves anybody; "ended" when it closed the connection
 * because the app was quit, which may come back all the same.
 */
export type ConnectionState = 'connecting' | 'checking' | 'open' | 'lost' | 'ended' | 'refused'

/** A question that the core asks; `undefined` says that this page cannot show it. */
type AnswerQuestion = (question: unknown, withdrawn: AbortSignal) => Promise<unknown> | undefined

type Handler = (message: CoreMessage) => void

// Screens come and go quickly; what one showed a moment ago is often what the next one needs.
const usualLingering = 3000

/** How a server that shuts down closes its sockets. */
const goingAway = 1001

// The core may or may not have done what it was asked.
export const interrupted = {
  name: 'InterruptedError',
  message: 'The connection broke off',
  code: 'interrupted',
}

export const isInterrupted = (error: unknown): boolean =>
  (error as { code?: unknown } | undefined)?.code === interrupted.code

interface Needs {
  readonly connect: () => Promise<WebSocket | 'refused'>
  /** The core asks the window that was in front last. */
  readonly isInFront?: ReadonlySignal<boolean>
  /** For what goes wrong where nobody waits for an answer. */
  readonly reportFault?: (error: unknown) => void
}

/**
 * The page's end of the road to the core. It comes back by itself: what is watched is asked for again, calls made
 * meanwhile wait, and only a call whose answer was under way fails.
 */
export function openConnection({ connect, isInFront = signal(false), reportFault = reportError }: Needs) {
  const state = signal<ConnectionState>('connecting')
  const handlers = new Map<number, Handler>()
  const watched = new Map<number, PageMessage>()
  const questionKinds = new Map<string, AnswerQuestion>()
  const openQuestions = new Set<AbortController>()
  const waiting: PageMessage[] = []
  const underWay = new Set<number>()
  const readFaults = signal<readonly unknown[]>([])
  let socket: WebSocket | undefined
  let lastId = 0

  const send = (message: PageMessage) => {
    if (socket) socket.send(JSON.stringify(message))
    else if (message.type === 'call') waiting.push(message)
    if (socket && message.type === 'call') underWay.add(message.id)
  }

  const receive = (message: CoreMessage) => {
    state.value = message.type === 'checking' ? 'checking' : 'open'
    if (message.type === 'checking') return
    if (message.type === 'together') batch(() => message.messages.forEach(receive))
    else if (message.type === 'ask') void answer(message.id, message.kind, message.question)
    else handlers.get(message.id)?.(message)
    if (message.type === 'part') send({ type: 'taken', id: message.id })
  }

  /** A question that cannot be shown, or breaks while it is, goes on to the next page. */
  const answer = async (id: number, kind: string, question: unknown) => {
    const withdrawn = new AbortController()
    openQuestions.add(withdrawn)
    let message: PageMessage = { type: 'answer', id, answered: false }
    try {
      const shown = questionKinds.get(kind)?.(question, withdrawn.signal)
      if (shown) message = { type: 'answer', id, answered: true, answer: await shown }
    } catch (error) {
      reportFault(error)
    }
    openQuestions.delete(withdrawn)
    if (!withdrawn.signal.aborted) send(message)
  }

  /** Each watch has an id of its own, so that what is still on the way for one that ended never reaches the next. */
  const watch = (path: Path, args: readonly unknown[], handler: Handler): (() => void) => {
    const id = ++lastId
    const message: PageMessage = { type: 'watch', id, path, args: { ...args } }
    watched.set(id, message)
    handlers.set(id, handler)
    if (socket) send(message)
    return () => {
      watched.delete(id)
      handlers.delete(id)
      if (socket) send({ type: 'unwatch', id })
    }
  }

  const opened = (open: WebSocket) => {
    socket = open
    state.value = 'open'
    for (const message of watched.values()) send(message)
    for (const message of waiting.splice(0)) send(message)
    if (isInFront.peek()) send({ type: 'front' })
  }

  const lost = ({ code }: { readonly code?: number }) => {
    socket = undefined
    state.value = code === goingAway ? 'ended' : 'lost'
    for (const question of openQuestions) question.abort()
    for (const id of [...underWay]) handlers.get(id)?.({ type: 'failure', id, error: interrupted })
  }

  const keepOpen = async () => {
    for (let pause = 100; ; pause = Math.min(pause * 1.5, 2000)) {
      const open = await connect().catch(() => undefined)
      if (open === 'refused') {
        state.value = 'refused'
        return
      }
      if (open) {
        open.addEventListener('message', ({ data }) => receive(JSON.parse(data)))
        open.addEventListener('close', (event) => {
          lost(event)
          void keepOpen()
        })
        opened(open)
        return
      }
      await new Promise((resolve) => setTimeout(resolve, pause))
    }
  }

  isInFront.subscribe((inFront) => {
    if (inFront) send({ type: 'front' })
  })
  void keepOpen()

  return {
    state: state as ReadonlySignal<ConnectionState>,

    /** Why live values that somebody looks at have not arrived. */
    readFaults: readFaults as ReadonlySignal<readonly unknown[]>,

    call: (path: Path, args: readonly unknown[]): Promise<unknown> =>
      new Promise((resolve, reject) => {
        const id = ++lastId
        handlers.set(id, (message) => {
          handlers.delete(id)
          underWay.delete(id)
          if (message.type === 'result') resolve(message.result)
          else if (message.type === 'failure') reject(fromErrorRecord(message.error))
        })
        send({ type: 'call', id, path, args: { ...args } })
      }),

    /**
     * A copy of a live value of the core, which follows it while somebody listens, and a while longer; `undefined`
     * until it arrives, and when the core cannot read it. `left` is called when it has stopped to follow.
     */
    mirror: (
      path: Path,
      args: readonly unknown[],
      left = () => {},
      lingering = usualLingering,
    ): ReadonlySignal<unknown> => {
      let stop: (() => void) | undefined
      let leaving: ReturnType<typeof setTimeout> | undefined
      const fault = signal<unknown>(undefined)
      const settle = (error?: unknown) => {
        const before = fault.peek()
        if (before === error) return
        fault.value = error
        const others = readFaults.peek().filter((known) => known !== before)
        readFaults.value = error === undefined ? others : [...others, error]
      }
      const copy = signal<unknown>(undefined, {
        watched: () => {
          clearTimeout(leaving)
          stop ??= watch(path, args, follow)
        },
        unwatched: () => {
          leaving = setTimeout(() => {
            stop?.()
            stop = undefined
            settle()
            left()
          }, lingering)
        },
      })
      let arriving: unknown[] | undefined
      let keepRow = createRowKeeper([])
      const follow: Handler = (change) => {
        const before = copy.peek()
        if (change.type === 'part') {
          if (change.start === 0) {
            arriving = []
            keepRow = createRowKeeper((before ?? []) as readonly unknown[])
          }
          const rows = 'cells' in change.rows ? fromTable(change.rows) : change.rows
          for (const row of rows) arriving!.push(keepRow(row, arriving!.length))
          return
        }
        if (change.type === 'failure') {
          const error = fromErrorRecord(change.error)
          reportFault(error)
          // What was known before is better than nothing.
          if (before === undefined) settle(error)
          return
        }
        // After a reconnection the whole value comes again, mostly as it was.
        if (change.type === 'value') copy.value = keepIdentity(before, change.value)
        else if (change.type === 'table') copy.value = keepIdentity(before, fromTable(change.table))
        else if (change.type === 'rows') {
          const known = before as readonly unknown[]
          copy.value = arriving
            ? keepList(known, patchRows(arriving, change.patch))
            : patchRows(known, change.patch)
          arriving = undefined
        } else if (change.type === 'fields') copy.value = patchFields(before as Fields, change.patch)
        settle()
      }
      return Object.assign(copy, { [whyUnread]: fault })
    },

    /** Hears what happens from now on. */
    listen: (path: Path, listener: (value: unknown, serial: number) => void): (() => void) =>
      watch(path, [], (event) => {
        if (event.type === 'event') listener(event.value, event.serial)
        else if (event.type === 'failure') reportFault(fromErrorRecord(event.error))
      }),

    answerQuestions: (kind: string, show: AnswerQuestion): (() => void) => {
      questionKinds.set(kind, show)
      return () => questionKinds.delete(kind)
    },
  }
}

export type Connection = ReturnType<typeof openConnection>
