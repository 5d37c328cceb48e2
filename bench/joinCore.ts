import type { Page } from 'playwright-core'

declare global {
  /** A call beside those of the page, on its own road to the core. */
  var callCore: (path: string, ...args: unknown[]) => Promise<unknown>
  /** Characters that the core has sent. */
  var heard: number
  /** Milliseconds from the beginning of the work until what it should show is painted; none when it never is. */
  var untilPainted: (
    work: () => unknown,
    isThere: () => boolean,
    longest?: number,
  ) => Promise<number | undefined>
}

/** Belongs before the page is opened. */
export const joinCore = (window: Page) =>
  window.addInitScript(() => {
    const waiting = new Map<number, (answer: unknown) => void>()
    let last = 1e9
    let road: WebSocket
    globalThis.heard = 0
    globalThis.WebSocket = class extends WebSocket {
      constructor(address: string | URL, protocols?: string | string[]) {
        super(address, protocols)
        road = this
        this.addEventListener('message', ({ data }) => {
          globalThis.heard += data.length
          const id = waiting.size ? Number(/^\{"type":"(?:result|failure)","id":(\d+)/.exec(data)?.[1]) : 0
          waiting.get(id)?.(data)
          waiting.delete(id)
        })
      }
    }
    globalThis.callCore = (path, ...args) =>
      new Promise((resolve) => {
        waiting.set(++last, resolve)
        road.send(JSON.stringify({ type: 'call', id: last, path, args: { ...args } }))
      })
    globalThis.untilPainted = async (work, isThere, longest = 3000) => {
      const start = performance.now()
      const limit = start + longest
      void work()
      for (;;) {
        await new Promise((resolve) => requestAnimationFrame(resolve))
        if (isThere()) break
        if (performance.now() > limit) return undefined
      }
      // The frame is painted before the next task.
      await new Promise<void>((resolve) => {
        const { port1, port2 } = new MessageChannel()
        port1.onmessage = () => resolve()
        port2.postMessage(0)
      })
      return performance.now() - start
    }
  })
