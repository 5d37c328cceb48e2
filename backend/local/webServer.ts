import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { Readable } from 'node:stream'
import { pipeline } from 'node:stream/promises'

interface Needs {
  /** To try first; 0 takes any free one. */
  readonly port: number
  /** For what a client may send at once. */
  readonly mostBytes: number
  readonly handle: (request: Request) => Promise<Response>
}

/** Node.js knows requests of its own; the services know those of the web, as they do on the hosted server. */
export async function openWebServer({ port, mostBytes, handle }: Needs) {
  const server = createServer(async (incoming, outgoing) => {
    try {
      const body = await readBody(incoming, mostBytes)
      await send(outgoing, body ? await handle(toRequest(incoming, body)) : tooLarge())
    } catch (error) {
      // Only what failed and where: the rest of a database's error tells what was sent.
      console.error(`${incoming.method} ${incoming.url?.split('?')[0]}: ${(error as Error).stack}`)
      if (outgoing.headersSent) outgoing.destroy()
      else await send(outgoing, Response.json({ message: 'Internal server error' }, { status: 500 }))
    }
  })
  const listen = (wanted: number) =>
    new Promise<void>((resolve, reject) => {
      server.once('error', reject)
      // Other computers have no business here.
      server.listen(wanted, '127.0.0.1', resolve)
    })
  await listen(port).catch((error) => {
    // Another program has it by now.
    if (error.code === 'EADDRINUSE') return listen(0)
    throw error
  })
  return {
    server,
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}

const tooLarge = () => Response.json({ message: 'Request entity too large' }, { status: 413 })

function toRequest({ url, method, headers, socket }: IncomingMessage, body: Buffer<ArrayBuffer>): Request {
  const entries = Object.entries(headers).flatMap(([name, value]) =>
    value === undefined ? [] : [[name, String(value)] as [string, string]],
  )
  const hasBody = method !== 'GET' && method !== 'HEAD'
  return new Request(`http://${headers.host ?? 'localhost'}${url}`, {
    method,
    // The platform's gateway says where a request comes from, whatever the client says.
    headers: [
      ...entries.filter(([name]) => name !== 'x-forwarded-for'),
      ['x-forwarded-for', socket.remoteAddress ?? ''],
    ],
    ...(hasBody && { body }),
  })
}

/** Returns nothing for what is too much. */
async function readBody(incoming: IncomingMessage, most: number): Promise<Buffer<ArrayBuffer> | undefined> {
  const parts: Buffer[] = []
  let size = 0
  for await (const part of incoming as AsyncIterable<Buffer>) {
    size += part.length
    // Read to its end all the same: a client that is still sending does not listen.
    if (size <= most) parts.push(part)
  }
  return size > most ? undefined : Buffer.concat(parts)
}

async function send(outgoing: ServerResponse, response: Response): Promise<void> {
  outgoing.writeHead(response.status, Object.fromEntries(response.headers))
  if (!response.body) return void outgoing.end()
  try {
    await pipeline(Readable.fromWeb(response.body as never), outgoing)
  } catch (error) {
    // Whoever asked has left.
    if ((error as NodeJS.ErrnoException).code !== 'ERR_STREAM_PREMATURE_CLOSE') throw error
  }
}
