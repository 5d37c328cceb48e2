/*
 * Joins a page's connection to the core's link in memory and plays calls, live values, events,
 * questions and breaks through both. `startCore` offers an object and opens pages on it, each with
 * its own means to break, mend or slow the road, and `follow` watches a value as it arrives.
 * Faults that pages report gather in one shared list; a test that expects some has to take them
 * out, or the check after it fails.
 */
import { computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemorySocket } from '../../../tests/memorySocket.ts'
import { createAsk } from '../core/ask.ts'
import { CoreEvent } from '../core/event.ts'
import { openPageLink } from '../core/pageLink.ts'
import type { CoreMessage } from '../model/protocol.ts'
import { openConnection } from './connection.ts'
import { once } from './once.ts'

const faults: unknown[] = []

beforeEach(() => {
  // Only timeouts are faked: promises go on by themselves, while waiting times pass when a test
  // moves the clock.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
})

afterEach(() => {
  vi.useRealTimers()
  // `splice` empties the list while reading it, so a fault fails one test and not the next ones
  // too.
  expect(faults.splice(0)).toEqual([])
})

/** Both ends of the road, joined in memory. Messages arrive later and in order, as those of a socket do. */
function startCore(offered: object) {
  // Shared by the pages of one core, so that a question can pass from one to another.
  const { ask, toFront, leave } = createAsk()

  const openPage = () => {
    const heard: CoreMessage[] = []
    // What `send` returns to the link: nothing while the page keeps up, or a promise that lasts as
    // long as its lag.
    let caughtUp: Promise<void> | undefined
    let breakOff = () => {}
    let way = Promise.withResolvers<void>()
    // The road is open at first. After a break `connect` waits on a new promise until `mend`
    // resolves it.
    way.resolve()

    const connect = async () => {
      await way.promise
      const socket = createMemorySocket((send) => {
        const link = openPageLink({
          offered,
          toFront,
          reportFailure: () => {},
          send: (message) => {
            // A copy, so that the record shows the message as it was when sent.
            heard.push(structuredClone(message))
            send(message)
            return caughtUp
          },
        })
        const close = () => {
          // The link was given `toFront` but not `leave`, so closing has to take the page out of
          // the questions here.
          leave(link.answerer)
          link.close()
        }
        return { ...link, close }
      })
      breakOff = () => {
        // Comes before the close, or a new attempt could still pass through the old, resolved
        // promise.
        way = Promise.withResolvers()
        socket.close()
      }
      return socket
    }
    return {
      ...openConnection({ connect, reportFault: (error) => faults.push(error) }),
      heard,
      // Looks the variable up at each call, because `connect` puts a new function there for each
      // socket.
      breakOff: () => breakOff(),
      mend: () => way.resolve(),
      lagUntil: (end: Promise<void>) => {
        caughtUp = end
      },
    }
  }
  return { openPage, ask }
}

/** Follows a value as a screen does; `next` answers when it fulfils the condition. */
function follow<Value>(value: ReadonlySignal<unknown>) {
  const seen = signal<Value | undefined>(undefined)
  const stop = value.subscribe((latest) => {
    seen.value = latest as Value
  })
  const next = (condition: (value: Value) => boolean) =>
    new Promise<Value>((resolve) => {
      // Subscribing reports the present value at once, so a condition that already holds needs no
      // further change.
      seen.subscribe((latest) => {
        if (latest !== undefined && condition(latest)) resolve(latest)
      })
    })
  return { next, stop, now: () => seen.value }
}

test('a call takes its arguments as they were, and its answer follows what it changed', async () => {
  const songs = signal([{ id: 'a', capo: 2 }])
  const happened = new CoreEvent<string>()
  const given: unknown[][] = []
  const { openPage } = startCore({
    songs,
    happened,
    setCapo: async (...args: unknown[]) => {
      given.push(args)
      songs.value = [{ id: 'a', capo: 3 }]
      happened.emit('changed')
    },
    refuse: () => {
      throw Object.assign(new RangeError('Too high'), { code: 'too_high' })
    },
  })
  const page = openPage()
  const list = follow(page.mirror('songs', []))
  await list.next(() => true)
  const heard: unknown[] = []
  // Notes what the list holds when the event arrives, which shows that the change came first.
  page.listen('happened', (value, serial) => heard.push([value, serial, list.now()]))

  await page.call('setCapo', ['a', undefined, null])
  expect(given).toEqual([['a', undefined, null]])
  expect(list.now()).toEqual([{ id: 'a', capo: 3 }])
  expect(heard).toEqual([['changed', 1, [{ id: 'a', capo: 3 }]]])

  await expect(page.call('refuse', [])).rejects.toMatchObject({ name: 'RangeError', code: 'too_high' })
  // `constructor` is there on the object but inherited, and a path must not reach it.
  await expect(page.call('songs.constructor', [])).rejects.toMatchObject({ code: 'not_offered' })
})

test('after a break the page catches up: what did not change stays the same object, and waiting calls go out', async () => {
  const songs = signal([{ id: 'a' }, { id: 'b', key: 'C' }])
  const { openPage } = startCore({
    songs,
    echo: (value: unknown) => value,
    // Never settles, so the call is certainly under way when the road breaks.
    hang: () => new Promise(() => {}),
  })
  const page = openPage()
  const list = follow<readonly unknown[]>(page.mirror('songs', []))
  const before = await list.next(() => true)

  const underWay = page.call('hang', [])
  page.breakOff()
  await expect(underWay).rejects.toMatchObject({ code: 'interrupted' })
  expect(page.state.value).toBe('lost')

  // Made during the break, this call waits for the road instead of failing like the one before.
  const waiting = page.call('echo', ['typed meanwhile'])
  songs.value = [{ id: 'new' }, { id: 'a' }, { id: 'b', key: 'D' }]
  page.mend()
  expect(await waiting).toBe('typed meanwhile')
  const after = await list.next((rows) => rows.length === 3)
  expect(after).toEqual(songs.value)
  // Row `a` moved from place 0 to 1 and is still the object from before the break.
  expect(after[1]).toBe(before[0])
})

test('a page that lags behind gets the last state only, but never an answer before its change', async () => {
  const position = signal(0)
  const { openPage } = startCore({
    position,
    jump: (to: number) => {
      position.value = to
    },
  })
  const page = openPage()
  const shown = follow<number>(page.mirror('position', []))
  await shown.next((value) => value === 0)

  const lag = Promise.withResolvers<void>()
  // From the next message on, the link is told to wait until `lag` resolves.
  page.lagUntil(lag.promise)
  position.value = 1
  await shown.next((value) => value === 1)
  for (let beat = 2; beat < 9; beat++) {
    position.value = beat
    // Gives the link a chance to send each of the values 2 to 8, which it must not use.
    await Promise.resolve()
  }
  expect(shown.now()).toBe(1)
  // The result cannot wait for the lag to end, and the change to 50 has to go out before it.
  await page.call('jump', [50])
  expect(shown.now()).toBe(50)
  position.value = 60
  lag.resolve()
  await shown.next((value) => value === 60)
  expect(page.heard.flatMap((message) => (message.type === 'value' ? [message.value] : []))).toEqual([
    0, 1, 50, 60,
  ])
})

test('a long list comes in parts, shows when it is whole, and holds what changed meanwhile', async () => {
  const row = (id: number) => ({ id: `song ${id}`, capo: 0 })
  // With 2000 rows to a part, 5000 rows make three parts: 2000, 2000 and 1000.
  const songs = signal(Array.from({ length: 5000 }, (_, id) => row(id)))
  const { openPage } = startCore({
    songs,
    change: (id: number) => {
      songs.value = songs.value.with(id, { ...row(id), capo: 2 })
    },
  })
  const page = openPage()
  const list = follow<readonly unknown[]>(page.mirror('songs', []))
  await page.call('change', [3])
  // The call is answered between the parts, so the list is not whole yet and must not show.
  expect(list.now()).toBeUndefined()
  const whole = await list.next(() => true)
  expect(whole).toEqual(songs.value)
  // Row 3 went out with the first part, before it changed, so the closing `rows` has to bring its
  // new state.
  expect(page.heard.map(({ type }) => type)).toEqual(['part', 'result', 'part', 'part', 'rows'])

  page.breakOff()
  page.mend()
  await page.call('change', [4])
  const after = await list.next((rows) => rows !== whole)
  expect(after).toEqual(songs.value)
  // Only place 4 holds a new object; the others outlive the new connection.
  expect(after.filter((row, place) => row !== whole[place])).toEqual([songs.value[4]])
})

test('a live value that fails says so and goes on when it can', async () => {
  const count = signal(1)
  const value = computed(() => {
    if (count.value < 0) throw new Error('No such table')
    return count.value
  })
  const page = startCore({ value, echo: () => {} }).openPage()
  const shown = follow<number>(page.mirror('value', []))
  await shown.next((value) => value === 1)
  count.value = -1
  // Messages keep their order, so once this is answered the failure has arrived too.
  await page.call('echo', [])
  expect(faults.splice(0)).toMatchObject([{ message: 'No such table' }])
  // The last good value stays in place while the new one cannot be read.
  expect(shown.now()).toBe(1)
  count.value = 2
  await shown.next((value) => value === 2)
})

test('who waits for a live value that cannot be read hears why, and it arrives once it can', async () => {
  const isBroken = signal(true)
  const value = computed(() => {
    if (isBroken.value) throw new Error('No such column')
    return 'songs'
  })
  const page = startCore({ value }).openPage()
  const mirror = page.mirror('value', [])
  const shown = follow<string>(mirror)
  await expect(once(mirror, (value) => value !== undefined)).rejects.toThrow('No such column')
  expect(faults.splice(0)).toMatchObject([{ message: 'No such column' }])
  // Stays listed as long as the value cannot be read, and is gone after it arrives.
  expect(page.readFaults.value).toMatchObject([{ message: 'No such column' }])
  isBroken.value = false
  await shown.next((value) => value === 'songs')
  expect(page.readFaults.value).toEqual([])
})

test('the core computes only what somebody looks at, and a little longer', async () => {
  let watched = false
  const value = signal('here', {
    watched: () => {
      watched = true
    },
    unwatched: () => {
      watched = false
    },
  })
  const page = startCore({ value, echo: () => {} }).openPage()
  const mirror = page.mirror('value', [])
  const first = follow(mirror)
  await first.next(() => true)
  first.stop()
  // Nobody looked for a moment, yet the value is there at once, without a new wait.
  const second = follow(mirror)
  expect(second.now()).toBe('here')
  // The time that began when the first look stopped runs out here and must not end the second.
  vi.advanceTimersByTime(60_000)
  await page.call('echo', [])
  expect(watched).toBe(true)

  second.stop()
  vi.advanceTimersByTime(60_000)
  // A round trip, so that the core has heard that nobody looks any more.
  await page.call('echo', [])
  expect(watched).toBe(false)

  value.value = 'changed'
  // A new look after the end must fetch the value anew, not stay with `here`.
  await follow(mirror).next((value) => value === 'changed')
})

test('a question goes to the page in front, then to the next that can show it, then to its default', async () => {
  const { openPage, ask } = startCore({ ready: () => true })
  const pages = [openPage(), openPage(), openPage()]
  // Waits for each page in turn, so that all are connected, in a known order, before the question.
  for (const page of pages) await page.call('ready', [])
  const [answering, closing, failing] = pages as [(typeof pages)[0], (typeof pages)[0], (typeof pages)[0]]

  failing.answerQuestions('replace', () => Promise.reject(new Error('No dialog')))
  closing.answerQuestions('replace', (_, withdrawn) => {
    closing.breakOff()
    // The break must withdraw the question at once, while the handler is still running.
    expect(withdrawn.aborted).toBe(true)
    // Gives no answer of its own, so only the break can move the question on.
    return new Promise(() => {})
  })
  answering.answerQuestions('replace', async (question) => `${question}: yes`)

  expect(await ask('replace', 'The song exists', 'no')).toBe('The song exists: yes')
  // This fault shows that the failing page was asked before another one answered.
  expect(faults.splice(0)).toMatchObject([{ message: 'No dialog' }])
  // No page has a handler for this kind, so the default comes back.
  expect(await ask('unknown', '', 'default')).toBe('default')
})
