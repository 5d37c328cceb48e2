import { type ReadonlySignal, signal } from '@preact/signals-core'
import { fromErrorRecord } from '../model/errorRecord.ts'
import type { CoreMessage, PageMessage, Path } from '../model/protocol.ts'
import { patchRows } from '../model/rowsPatch.ts'

export type ConnectionState = 'connecting' | 'open' | 'lost' | 'refused'

/** A question that the core asks; `undefined` says that this page cannot show it. */
export type AnswerQuestion = (question: unknown, withdrawn: AbortSignal) => Promise<unknown> | undefined

type Handler = (message: CoreMessage) => void

// Screens come and go quickly; what one showed a moment ago is often what the next one needs.
const lingering = 3000

/** The call's answer can't be known: the core may or may not have done it. */
export class InterruptedError extends Error {
  override name = 'InterruptedError'
  readonly code = 'interrupted'
}

/**
 * The page's end of the road to the core. It comes back by itself: what is watched is asked for again, calls made
 * meanwhile wait, and only a call whose answer was under way fails.
 */
export function openConnection({ connect }: { connect: () => Promise<WebSocket | 'refused'> }) {
  const state = signal<ConnectionState>('connecting')
  const handlers = new Map<number, Handler>()
  const watched = new Map<number, PageMessage>()
  const questionKinds = new Map<string, AnswerQuestion>()
  const openQuestions = new Map<number, AbortController>()
  const waiting: PageMessage[] = []
  const underWay = new Set<number>()
  let socket: WebSocket | undefined
  let run: string | undefined
  let lastId = 0

  const send = (message: PageMessage) => {
    if (socket) socket.send(JSON.stringify(message))
    else if (message.type === 'call') waiting.push(message)
    if (socket && message.type === 'call') underWay.add(message.id)
  }

  const receive = (message: CoreMessage) => {
    if (message.type === 'hello') run = message.run
    else if (message.type === 'ask') void answer(message.id, message.kind, message.question)
    else if (message.type === 'withdraw') openQuestions.get(message.id)?.abort()
    else handlers.get(message.id)?.(message)
  }

  const answer = async (id: number, kind: string, question: unknown) => {
    const withdrawn = new AbortController()
    openQuestions.set(id, withdrawn)
    const answered = questionKinds.get(kind)?.(question, withdrawn.signal)
    const message: PageMessage = answered
      ? { type: 'answer', id, answered: true, answer: await answered }
      : { type: 'answer', id, answered: false }
    if (!withdrawn.signal.aborted) send(message)
    openQuestions.delete(id)
  }

  const opened = (open: WebSocket) => {
    socket = open
    state.value = 'open'
    for (const message of watched.values()) send(message)
    for (const message of waiting.splice(0)) send(message)
    if (document.hasFocus()) send({ type: 'front' })
  }

  const lost = () => {
    socket = undefined
    state.value = 'lost'
    for (const question of openQuestions.values()) question.abort()
    for (const id of [...underWay]) {
      const error = { name: 'InterruptedError', message: 'The connection broke off', code: 'interrupted' }
      handlers.get(id)?.({ type: 'failure', id, error })
    }
  }

  const keepOpen = async () => {
    for (let pause = 100; ; pause = Math.min(pause * 1.5, 2000)) {
      const open = await connect().catch(() => undefined)
      if (open === 'refused') {
        state.value = 'refused'
        return
      }
      if (open) {
        opened(open)
        open.addEventListener('message', ({ data }) => receive(JSON.parse(data)))
        open.addEventListener('close', () => {
          lost()
          void keepOpen()
        })
        return
      }
      await new Promise((resolve) => setTimeout(resolve, pause))
    }
  }

  addEventListener('focus', () => send({ type: 'front' }))
  void keepOpen()

  return {
    state: state as ReadonlySignal<ConnectionState>,

    /** Names the run of the core that answers: a new name means that it has started again. */
    run: () => run,

    call: (path: Path, args: readonly unknown[]): Promise<unknown> =>
      new Promise((resolve, reject) => {
        const id = ++lastId
        handlers.set(id, (message) => {
          handlers.delete(id)
          underWay.delete(id)
          if (message.type === 'result') resolve(message.result)
          else if (message.type === 'failure') reject(fromErrorRecord(message.error))
        })
        send({ type: 'call', id, path, args })
      }),

    /** A copy of a live value of the core, which follows it while somebody listens; `undefined` until it arrives. */
    mirror: (path: Path, args: readonly unknown[]): ReadonlySignal<unknown> => {
      const id = ++lastId
      const message: PageMessage = { type: 'watch', id, path, args }
      let leaving: ReturnType<typeof setTimeout> | undefined
      const copy = signal<unknown>(undefined, {
        watched: () => {
          clearTimeout(leaving)
          if (watched.has(id)) return
          watched.set(id, message)
          handlers.set(id, follow)
          if (socket) send(message)
        },
        unwatched: () => {
          leaving = setTimeout(() => {
            watched.delete(id)
            handlers.delete(id)
            if (socket) send({ type: 'unwatch', id })
          }, lingering)
        },
      })
      const follow: Handler = (change) => {
        if (change.type === 'value') copy.value = change.value
        else if (change.type === 'rows')
          copy.value = patchRows(copy.peek() as readonly unknown[], change.patch)
        else if (change.type === 'failure') reportError(fromErrorRecord(change.error))
      }
      return copy
    },

    /** Hears what happens from now on. */
    listen: (path: Path, listener: (value: unknown, serial: number) => void): (() => void) => {
      const id = ++lastId
      const message: PageMessage = { type: 'watch', id, path, args: [] }
      watched.set(id, message)
      handlers.set(id, (event) => event.type === 'event' && listener(event.value, event.serial))
      if (socket) send(message)
      return () => {
        watched.delete(id)
        handlers.delete(id)
        if (socket) send({ type: 'unwatch', id })
      }
    },

    answerQuestions: (kind: string, show: AnswerQuestion): (() => void) => {
      questionKinds.set(kind, show)
      return () => questionKinds.delete(kind)
    },
  }
}

export type Connection = ReturnType<typeof openConnection>
