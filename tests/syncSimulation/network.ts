import { type SyncServer, SyncServerError } from '../../src/sync/core/syncServer.ts'

/** What can go wrong with one request. */
export type Loss = 'nothing' | 'request' | 'answer'

interface Request {
  readonly name: string
  readonly given: readonly unknown[]
  readonly carry: (loss: Loss) => Promise<void>
}

/** Holds the requests of one core until they are let go, so that anything can happen meanwhile. */
export function createNetwork(
  server: SyncServer,
  hears: (name: string, given: readonly unknown[], loss: Loss) => void,
) {
  const held: Request[] = []

  const ask =
    (name: string, call: (...given: unknown[]) => Promise<unknown>) =>
    (...given: unknown[]): Promise<unknown> => {
      const { promise, resolve, reject } = Promise.withResolvers<unknown>()
      const carry = async (loss: Loss) => {
        hears(name, given, loss)
        const answer =
          loss === 'request' ? undefined : await call(...given).then((value) => ({ value }), reject)
        if (loss !== 'nothing') reject(new SyncServerError('offline'))
        // What was sent and received are copies.
        else if (answer) resolve(structuredClone(answer.value))
      }
      held.push({ name, given, carry })
      return promise
    }

  return {
    server: Object.fromEntries(
      Object.entries(server).map(([name, call]) => [name, ask(name, call as never)]),
    ) as unknown as SyncServer,
    isAsked: () => held.length > 0,
    /** Lets the oldest request go. */
    carryNext: async (loss: Loss): Promise<void> => held.shift()?.carry(loss),
  }
}

export type Network = ReturnType<typeof createNetwork>
