import type { Server as HttpServer } from 'node:http'
import { type AddressInfo, createServer, type Server } from 'node:net'

interface Wish {
  /** A port to try first; 0 takes any free one. */
  readonly port: number
  readonly mustHavePort: boolean
}

// A port that is free at one of the two addresses is hardly ever taken at the other.
const mostTries = 10

interface Place {
  readonly port: number
  /** Ends when nobody is connected any more. */
  close(): Promise<unknown>
}

/** Takes a port of this machine for the server. */
export async function listen(server: HttpServer, { port, mustHavePort }: Wish): Promise<Place> {
  for (let tries = 1, wanted = port; ; tries++, wanted = 0)
    try {
      return await takeBoth(server, wanted)
    } catch (error) {
      if (mustHavePort) throw explain(error, port)
      if (tries === mostTries) throw error
    }
}

/**
 * A browser that looks for a name under "localhost" tries ::1 before 127.0.0.1. Another user who listened there would
 * get the pages of this app, and hand out his own.
 */
async function takeBoth(server: HttpServer, wanted: number): Promise<Place> {
  await listenAt(server, wanted, '127.0.0.1')
  const { port } = server.address() as AddressInfo
  const other = createServer({ allowHalfOpen: true, noDelay: true }, (socket) =>
    server.emit('connection', socket),
  )
  const close = () =>
    Promise.all([server, other].map((open) => new Promise<unknown>((resolve) => open.close(resolve))))
  try {
    await listenAt(other, port, '::1')
  } catch (error) {
    if (!isMissing(error)) {
      await close()
      throw error
    }
  }
  return { port, close }
}

const listenAt = (server: Server, port: number, host: string) =>
  new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, host, () => {
      server.off('error', reject)
      resolve()
    })
  })

const codeOf = (error: unknown) => (error as NodeJS.ErrnoException).code

/** On a machine without IPv6 nobody else has the address either. */
const isMissing = (error: unknown) => ['EADDRNOTAVAIL', 'EAFNOSUPPORT'].includes(codeOf(error)!)

const explain = (error: unknown, port: number) =>
  new Error(
    `Port ${port} ${codeOf(error) === 'EADDRINUSE' ? 'is taken by another program' : 'may not be used here'}. ` +
      'Choose another one, or leave --port out.',
  )
