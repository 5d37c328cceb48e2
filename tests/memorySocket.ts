import type { CoreMessage, PageMessage } from '../src/bridge/model/protocol.ts'

interface PageRoad {
  receive(message: PageMessage): void
  close(): void
}

/**
 * A socket between a page and a core in this process. Messages arrive later and in order, as those of a real one do,
 * and as the text that would travel.
 */
export function createMemorySocket(
  connectPage: (send: (message: CoreMessage) => void) => PageRoad,
): WebSocket {
  const socket = new EventTarget() as WebSocket
  const road = connectPage((message) => {
    const data = JSON.stringify(message)
    queueMicrotask(() => socket.dispatchEvent(new MessageEvent('message', { data })))
  })
  socket.send = (text) => queueMicrotask(() => road.receive(JSON.parse(text as string)))
  socket.close = () => {
    road.close()
    socket.dispatchEvent(new Event('close'))
  }
  return socket
}
