/*
 * Serves one page: runs the calls it sends, passes on events, and mirrors live values as patches
 * against what was sent last. Page messages enter through `receive`. Changed mirrors gather in
 * `changedMirrors` until `sendChanges` flushes them, after the current turn or once a lagging page
 * has caught up. Other messages go through `tell`, which flushes first and so keeps the order.
 * `close` must be called when the page goes, or its watches stay alive and its questions stay
 * open.
 */
import { effect, Signal } from '@preact/signals-core'
import type { Release } from '../../platform/clock.ts'
import { toErrorRecord } from '../model/errorRecord.ts'
import { diffFields } from '../model/fieldsPatch.ts'
import type { Arguments, CoreMessage, PageMessage, Path } from '../model/protocol.ts'
import { diffRows } from '../model/rowsPatch.ts'
import { isRecord, rowsOfPart, toTable } from '../model/table.ts'
import type { Answerer } from './ask.ts'
import { CoreEvent } from './event.ts'
import { Family } from './family.ts'

export interface PageLinkNeeds {
  /** What the page may reach: functions, live values, families and events, in plain objects. */
  readonly offered: object
  /** Returns a promise while the page lags behind: live values wait for it and then send only their last state. */
  readonly send: (message: CoreMessage) => Promise<void> | void
  readonly toFront: (page: Answerer) => void
  readonly reportFailure: (path: Path, error: unknown) => void
}

/**
 * The core's end of the road to one page. What the page hears comes in the order in which it happened: when a call is
 * answered, the live values that it changed are there already.
 */
export function openPageLink({ offered, send, toFront, reportFailure }: PageLinkNeeds) {
  const watches = new Map<number, Release>()
  /** What sends the next part of a long list, once the page has taken the one before. */
  const nextParts = new Map<number, () => void>()
  const questions = new Map<number, PromiseWithResolvers<{ answer: unknown } | undefined>>()
  // Holds functions and not messages: the patch is worked out at the flush, so several changes
  // before it make one.
  const changedMirrors = new Set<() => CoreMessage | undefined>()
  // True while a flush is already due, be it by microtask or by a page that lags.
  let mirrorsWait = false
  let askedQuestions = 0

  const deliver = (message: CoreMessage) => {
    const caughtUp = send(message)
    if (!caughtUp || mirrorsWait) return
    mirrorsWait = true
    void caughtUp.then(sendChanges)
  }

  const sendChanges = () => {
    // Reset before anything is sent, because `deliver` may set it again on the way.
    mirrorsWait = false
    const messages = Array.from(changedMirrors, (takeChange) => takeChange()).filter(
      (message) => message !== undefined,
    )
    changedMirrors.clear()
    if (messages.length === 1) deliver(messages[0]!)
    else if (messages.length > 1) deliver({ type: 'together', messages })
  }

  const tell = (message: CoreMessage) => {
    sendChanges()
    deliver(message)
  }

  const answerer: Answerer = {
    ask: (kind, question) => {
      const id = ++askedQuestions
      const answer = Promise.withResolvers<{ answer: unknown } | undefined>()
      questions.set(id, answer)
      tell({ type: 'ask', id, kind, question })
      return answer.promise
    },
  }

  const fail = (id: number, path: Path, error: unknown) => {
    reportFailure(path, error)
    tell({ type: 'failure', id, error: toErrorRecord(error) })
  }

  const call = async (id: number, path: Path, args: Arguments) => {
    try {
      const operation = memberAt(offered, path)
      if (typeof operation !== 'function') throw new NotOfferedError(path)
      // The operation is awaited before `tell` begins, so the values that it changed are flushed
      // ahead of its result.
      tell({ type: 'result', id, result: await operation(...listOf(args)) })
    } catch (error) {
      fail(id, path, error)
    }
  }

  const watch = (id: number, path: Path, args: Arguments) => {
    try {
      const member = memberAt(offered, path)
      if (member instanceof CoreEvent)
        watches.set(
          id,
          member.listen((value, serial) => tell({ type: 'event', id, serial, value })),
        )
      else if (member instanceof Family) watches.set(id, mirror(id, path, member.of(...listOf(args))))
      else if (member instanceof Signal) watches.set(id, mirror(id, path, member))
      else throw new NotOfferedError(path)
    } catch (error) {
      fail(id, path, error)
    }
  }

  const noteChange = (takeChange: () => CoreMessage | undefined) => {
    changedMirrors.add(takeChange)
    if (mirrorsWait) return
    mirrorsWait = true
    queueMicrotask(sendChanges)
  }

  // Several commits of one turn reach the page as one change.
  const mirror = (id: number, path: Path, value: Signal<unknown>): Release => {
    let sent: unknown
    let latest: unknown
    let isDue = true

    const sendPart = (rows: readonly unknown[], start: number) => {
      // Each 'taken' from the page calls for the next part. With parts of 100, a list of 250 goes
      // out from 0, 100 and 200; the call with 300 ends it.
      if (start >= rows.length) {
        nextParts.delete(id)
        sent = rows
        // Forces one more message after the last part, even with an empty patch. It also carries
        // what changed while the parts were under way.
        isDue = true
        noteChange(takeChange)
        return
      }
      const end = start + rowsOfPart
      const part = rows.slice(start, end)
      nextParts.set(id, () => sendPart(rows, end))
      deliver({ type: 'part', id, start, rows: toTable(part) ?? part })
    }

    const takeChange = (): CoreMessage | undefined => {
      // Nothing is sent between parts, nor when the value is back at what the page has. `isDue`
      // lets the first message through even if the value is undefined, which equals the initial
      // `sent`.
      if (nextParts.has(id) || (latest === sent && !isDue)) return undefined
      if (sent === undefined && isLongTable(latest)) {
        sendPart(latest, 0)
        return undefined
      }
      const before = sent
      isDue = false
      sent = latest
      // A patch needs the same shape before and after; when a list turns into undefined, for
      // instance, the whole value is sent.
      if (Array.isArray(latest) && Array.isArray(before))
        return { type: 'rows', id, patch: diffRows(before, latest) }
      if (isRecord(latest) && isRecord(before))
        return { type: 'fields', id, patch: diffFields(before, latest) }
      const table = toTable(latest)
      return table ? { type: 'table', id, table } : { type: 'value', id, value: latest }
    }
    const stop = effect(() => {
      try {
        latest = value.value
      } catch (error) {
        // The effect survives the error, so when the value can be computed again it is sent as
        // usual.
        fail(id, path, error)
        return
      }
      noteChange(takeChange)
    })
    return () => {
      // Drops waiting parts and changes too, or a flush already due would still send for an id
      // that the page has given up.
      nextParts.delete(id)
      changedMirrors.delete(takeChange)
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
        case 'taken':
          nextParts.get(message.id)?.()
          break
        case 'answer':
          // The answer is wrapped so that an answer of undefined differs from a page that could
          // not show the question.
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
      // Settles what is still open, so that whoever asked does not wait for a page that is gone.
      for (const question of questions.values()) question.resolve(undefined)
      questions.clear()
    },
  }
}

class NotOfferedError extends Error {
  override name = 'NotOfferedError'
  readonly code = 'not_offered'
  constructor(path: Path) {
    super(`The core offers no "${path}"`)
  }
}

/**
 * Judges by the first row alone; a long list of plain strings goes out whole.
 */
const isLongTable = (value: unknown): value is readonly unknown[] =>
  Array.isArray(value) && value.length > rowsOfPart && isRecord(value[0])

/**
 * Accepts an object with numbered keys as well: {0: 'a', 1: 'b'} becomes ['a', 'b'].
 */
const listOf = (args: Arguments): unknown[] => Object.assign([], args)

// Only members that an object itself holds: what it inherits, such as "constructor", was offered by nobody.
function memberAt(offered: object, path: Path): unknown {
  let member: unknown = offered
  for (const name of path.split('.')) {
    const isFolder =
      typeof member === 'object' &&
      member !== null &&
      !(member instanceof Signal || member instanceof Family || member instanceof CoreEvent)
    // For 'bands.editBand' the walk opens `bands` and takes `editBand`. Signals, families, events
    // and functions end a path, so 'bands.bands.value' is refused.
    if (!isFolder || !Object.hasOwn(member as object, name)) throw new NotOfferedError(path)
    member = (member as Record<string, unknown>)[name]
  }
  return member
}
