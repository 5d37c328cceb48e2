import { effect, Signal } from '@preact/signals-core'
import type { Release } from '../../platform/clock.ts'
import { toErrorRecord } from '../model/errorRecord.ts'
import type { CoreMessage, PageMessage, Path } from '../model/protocol.ts'
import { diffRows } from '../model/rowsPatch.ts'
import type { Answerer } from './ask.ts'
import { CoreEvent } from './event.ts'
import { Family } from './family.ts'

export interface PageLinkNeeds {
  /** What the page may reach: functions, live values, families and events, in plain objects. */
  readonly offered: object
  readonly send: (message: CoreMessage) => void
  readonly toFront: (page: Answerer) => void
  readonly reportFailure: (path: Path, error: unknown) => void
}

/** The core's end of the road to one page. */
export function openPageLink({ offered, send, toFront, reportFailure }: PageLinkNeeds) {
  const watches = new Map<number, Release>()
  const questions = new Map<number, PromiseWithResolvers<{ answer: unknown } | undefined>>()
  let askedQuestions = 0

  const answerer: Answerer = {
    ask: (kind, question) => {
      const id = ++askedQuestions
      const answer = Promise.withResolvers<{ answer: unknown } | undefined>()
      questions.set(id, answer)
      send({ type: 'ask', id, kind, question })
      return answer.promise
    },
  }

  const fail = (id: number, path: Path, error: unknown) => {
    reportFailure(path, error)
    send({ type: 'failure', id, error: toErrorRecord(error) })
  }

  const call = async (id: number, path: Path, args: readonly unknown[]) => {
    try {
      const operation = memberAt(offered, path)
      if (typeof operation !== 'function') throw new NotOfferedError(path)
      send({ type: 'result', id, result: await operation(...args) })
    } catch (error) {
      fail(id, path, error)
    }
  }

  const watch = (id: number, path: Path, args: readonly unknown[]) => {
    try {
      const member = memberAt(offered, path)
      if (member instanceof CoreEvent)
        watches.set(
          id,
          member.listen((value, serial) => send({ type: 'event', id, serial, value })),
        )
      else if (member instanceof Family) watches.set(id, mirror(id, path, member.of(...args)))
      else if (member instanceof Signal) watches.set(id, mirror(id, path, member))
      else throw new NotOfferedError(path)
    } catch (error) {
      fail(id, path, error)
    }
  }

  // Several commits of one turn reach the page as one change.
  const mirror = (id: number, path: Path, value: Signal<unknown>): Release => {
    let sent: unknown
    let latest: unknown
    let first = true
    let waiting = false
    let released = false

    const flush = () => {
      waiting = false
      if (released || (latest === sent && !first)) return
      if (Array.isArray(latest) && Array.isArray(sent))
        send({ type: 'rows', id, patch: diffRows(sent, latest) })
      else send({ type: 'value', id, value: latest })
      first = false
      sent = latest
    }
    const stop = effect(() => {
      try {
        latest = value.value
      } catch (error) {
        fail(id, path, error)
        return
      }
      if (waiting) return
      waiting = true
      queueMicrotask(flush)
    })
    return () => {
      released = true
      stop()
    }
  }

  toFront(answerer)

  return {
    answerer,

    receive: (message: PageMessage): void => {
      switch (message.type) {
        case 'call':
          void call(message.id, message.path, message.args)
          break
        case 'watch':
          watch(message.id, message.path, message.args)
          break
        case 'unwatch':
          watches.get(message.id)?.()
          watches.delete(message.id)
          break
        case 'answer':
          questions.get(message.id)?.resolve(message.answered ? { answer: message.answer } : undefined)
          questions.delete(message.id)
          break
        case 'front':
          toFront(answerer)
      }
    },

    close: (): void => {
      for (const release of watches.values()) release()
      watches.clear()
      for (const question of questions.values()) question.resolve(undefined)
      questions.clear()
    },
  }
}

export class NotOfferedError extends Error {
  override name = 'NotOfferedError'
  readonly code = 'not_offered'
  constructor(path: Path) {
    super(`The core offers no "${path}"`)
  }
}

// Only members that an object itself holds: what it inherits, such as "constructor", was offered by nobody.
function memberAt(offered: object, path: Path): unknown {
  let member: unknown = offered
  for (const name of path.split('.')) {
    const isFolder =
      typeof member === 'object' &&
      member !== null &&
      !(member instanceof Signal || member instanceof Family || member instanceof CoreEvent)
    if (!isFolder || !Object.hasOwn(member as object, name)) throw new NotOfferedError(path)
    member = (member as Record<string, unknown>)[name]
  }
  return member
}
