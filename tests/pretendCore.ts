/*
 * Joins the page's end and the core's end of the link within one process, over a memory socket.
 * What the RemoteCore asks goes through the connection to openPageLink, and answers return by
 * send.
 */
import { openPageLink } from '../src/bridge/core/pageLink.ts'
import { openConnection } from '../src/bridge/page/connection.ts'
import { createRemoteCore, type RemoteCore } from '../src/bridge/page/core.ts'
import { createMemorySocket } from './memorySocket.ts'

/** A core that offers what the test says, as a page sees it. */
export function pretendCore(offered: Parameters<typeof openPageLink>[0]['offered']): RemoteCore {
  // Thrown on instead of logged, so that a fault at either end is not passed over.
  const fail = (error: unknown) => {
    throw error
  }
  const connection = openConnection({
    connect: async () =>
      createMemorySocket((send) => {
        const link = openPageLink({
          offered,
          send,
          toFront: () => {},
          reportFailure: (_, error) => fail(error),
        })
        return { ...link, close: link.close }
      }),
    reportFault: fail,
  })
  return createRemoteCore(connection)
}
