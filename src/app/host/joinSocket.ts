import type { WebSocket } from 'ws'
import type { CoreMessage, PageMessage } from '../../bridge/model/protocol.ts'
import { readPageMessage } from '../../bridge/model/readPageMessage.ts'

interface PageRoad {
  receive(message: PageMessage): void
  close(): void
}

// About one long list.
const mostOnTheWay = 4 * 1024 * 1024

/** Joins the socket of a page to the core's end of the road. */
export function joinSocket(
  socket: WebSocket,
  connectPage: (send: (message: CoreMessage) => Promise<void> | undefined) => PageRoad,
): void {
  const road = connectPage((message) => {
    const written = Promise.withResolvers<void>()
    socket.send(JSON.stringify(message), () => written.resolve())
    return socket.bufferedAmount > mostOnTheWay ? written.promise : undefined
  })
  socket.on('message', (data) => {
    const message = readPageMessage(data.toString())
    // A page that is not understood begins anew, and its calls fail instead of waiting.
    if (message) road.receive(message)
    else socket.close(1007)
  })
  socket.on('close', road.close)
}
