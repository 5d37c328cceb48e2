/*
 * Plays a local network in memory, for finding services and for asking peers. Announcements and
 * searches meet in shared sets, in whichever order they come; listeners are kept by port. A
 * request is a direct call of the listener's answer, allowed only if both roads were opened with
 * the same private key.
 */
import { type HeardRequest, type PeerReply, type Peers, StrangerError } from '../peers.ts'
import type { FoundService, Services } from '../services.ts'

interface Listener {
  readonly key: string
  readonly answer: (request: HeardRequest) => Promise<PeerReply>
}

/** A network of machines that are given the same one: they find and reach each other, all at one address. */
export function createMemoryNeighbourhood(): { readonly services: Services; readonly peers: Peers } {
  const announced = new Set<FoundService & { readonly type: string }>()
  const searches = new Set<{ readonly type: string; readonly hear: (service: FoundService) => void }>()
  const listeners = new Map<number, Listener>()
  let lastPort = 40_000

  const tell = (service: FoundService & { readonly type: string }) => {
    // Goes through a copy, because hear may open or close searches while it runs.
    for (const { type, hear } of [...searches]) if (type === service.type) hear(service)
  }

  return {
    services: {
      announce: async (type, service) => {
        const found = { ...service, type, addresses: ['127.0.0.1'] }
        announced.add(found)
        tell(found)
        return () => {
          // Searches hear of a withdrawn service through the same call as of a new one. The check
          // makes a second release silent.
          if (announced.delete(found)) tell(found)
        }
      },
      search: async (type, hear) => {
        const search = { type, hear }
        const askAgain = () => {
          for (const service of [...announced]) if (service.type === type) hear(service)
        }
        searches.add(search)
        askAgain()
        return { askAgain, close: () => void searches.delete(search) }
      },
    },

    peers: {
      openRoad: (privateKey) => {
        const key = privateKey.toHex()
        return {
          serve: async (answer) => {
            const port = ++lastPort
            listeners.set(port, { key, answer })
            return { port, close: () => void listeners.delete(port) }
          },
          ask: async ({ port }, request) => {
            const listener = listeners.get(port)
            // Carries the code that Node.js gives a refused connection, so callers can tell it
            // from other failures.
            if (!listener) throw Object.assign(new Error('connect ECONNREFUSED'), { code: 'ECONNREFUSED' })
            if (listener.key !== key) throw new StrangerError()
            const { status, body = '', close } = await listener.answer({ ...request, address: '127.0.0.1' })
            const parts = async function* () {
              try {
                if (typeof body === 'string') yield new TextEncoder().encode(body)
                else yield* body
              } finally {
                // Runs when the body was read to its end, when it failed, and when the reader left
                // the loop early.
                await close?.()
              }
            }
            return { status, body: parts(), close: () => {} }
          },
          close: () => {},
        }
      },
    },
  }
}
