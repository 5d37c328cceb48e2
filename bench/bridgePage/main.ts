/*
 * Runs in the browser and puts a set of timed actions on the global object, where the benchmark
 * outside calls them. They share one connection to the core, and each resolves to its
 * milliseconds.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { openConnection } from '../../src/bridge/page/connection.ts'
import { createConnectToCore } from '../../src/bridge/page/connectToCore.ts'

const connection = openConnection(createConnectToCore())

async function timed(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now()
  await work()
  return performance.now() - start
}

/** Answers when the rows fulfil the condition. */
function arrival(rows: ReadonlySignal<unknown>, condition: (rows: readonly { title: string }[]) => boolean) {
  return new Promise<void>((resolve) => {
    // subscribe calls back at once with the current value, when stop is not yet assigned; the
    // microtask puts the call off until it is.
    const stop = rows.subscribe((value) => {
      if (!value || !condition(value as { title: string }[])) return
      resolve()
      queueMicrotask(() => stop())
    })
  })
}

const songs = connection.mirror('songs', [])

const measures = {
  call: () => timed(() => connection.call('echo', [1])),
  request: () => timed(() => fetch('/files/none')),
  list: () => timed(() => arrival(connection.mirror('songs', []), (rows) => rows.length > 0)),
  listAsFile: (address: string) => timed(async () => (await fetch(address)).json()),
  rename: async (id: string, title: string) => {
    await arrival(songs, (rows) => rows.length > 0)
    return timed(async () => {
      // Listening starts before the call, so the change cannot slip past. The answer to the call
      // itself is not waited for.
      const changed = arrival(songs, (rows) => rows.some((row) => row.title === title))
      void connection.call('rename', [id, title])
      await changed
    })
  },
}

export type Measures = typeof measures
Object.assign(globalThis, { measures })
