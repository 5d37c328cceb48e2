import { createHash } from 'node:crypto'
import { createWriteStream, existsSync, readFileSync } from 'node:fs'
import { mkdir } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { dirname, extname, join } from 'node:path'
import type { Duplex } from 'node:stream'
import { pipeline } from 'node:stream/promises'
import { type WebSocket, WebSocketServer } from 'ws'
import type { Transfers } from '../../bridge/core/transfers.ts'
import { toErrorRecord } from '../../bridge/model/errorRecord.ts'
import { type AppFolder, innerPath } from '../../platform/files.ts'
import { createAccess } from './access.ts'
import { listen } from './listen.ts'
import type { RunRecord } from './runFile.ts'
import { sendFile } from './sendFile.ts'

// An import of this module would load the client for the web as well, which takes longer than all else before the window.
const { createServer } = process.getBuiltinModule('node:http')

interface ServerNeeds {
  /** The folder of the built page. */
  readonly page: string
  readonly support: AppFolder
  readonly transfers: Transfers
  readonly onPage: (socket: WebSocket) => void
  readonly reportFailure: (error: unknown) => void
  /** A port to try first; 0 takes any free one. */
  readonly port: number
  readonly mustHavePort: boolean
  readonly earlier: RunRecord | undefined
}

const securityHeadersOf = (page: string) => ({
  'Content-Security-Policy':
    // What sounds chords unpacks them with WebAssembly.
    `default-src 'none'; script-src 'self' 'wasm-unsafe-eval' ${ownScript(page)}; ` +
    "style-src 'self'; font-src 'self'; connect-src 'self'; " +
    "img-src 'self' blob: data:; media-src 'self' blob:; worker-src 'self'; manifest-src 'self'; " +
    // Finished documents stand in a frame while they are printed.
    'frame-src blob:; ' +
    "base-uri 'none'; form-action 'none'; frame-ancestors 'none'",
  'X-Content-Type-Options': 'nosniff',
  'Referrer-Policy': 'no-referrer',
  'Cross-Origin-Opener-Policy': 'same-origin',
  'Cross-Origin-Resource-Policy': 'same-origin',
})

/** The checksums of the modules stand in the page itself: the one script that is no file. */
function ownScript(page: string): string {
  const [, script] =
    /<script type="importmap">(.*?)<\/script>/s.exec(existsSync(page) ? readFileSync(page, 'utf8') : '') ?? []
  return script === undefined ? '' : `'sha256-${createHash('sha256').update(script).digest('base64')}'`
}

const mediaTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
}

/**
 * Serves the page, its road to the core, and the files that travel beside it. It listens on this machine only, where
 * others may live too: the page holds nothing private, and files and bodies have names that only an admitted page hears.
 */
export async function startServer(needs: ServerNeeds) {
  const securityHeaders = securityHeadersOf(join(needs.page, 'index.html'))
  const server = createServer((request, response) => {
    handle(request, response).catch((error) => {
      needs.reportFailure(error)
      if (response.headersSent) return response.destroy()
      answer(response, 500, JSON.stringify(toErrorRecord(error)), { 'Content-Type': mediaTypes['.json'] })
    })
  })
  const { port, close } = await listen(server, needs)
  const access = createAccess({ ...needs, port })

  const answer = (response: ServerResponse, status: number, body: string | Uint8Array = '', headers = {}) =>
    void response.writeHead(status, { ...securityHeaders, ...headers }).end(body)

  const handle = async (request: IncomingMessage, response: ServerResponse): Promise<void> => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost')
    const [, first = '', second = ''] = pathname.split('/')

    if (!access.comesFromOurPage(request)) return answer(response, 403)
    if (request.method === 'POST' && first === 'bodies') return receiveBody(request, response, second)
    if (request.method !== 'GET') return answer(response, 405)
    if (first === 'files') {
      const file = needs.transfers.server.fileAt(second)
      if (!file) return answer(response, 404)
      const saveAs = file.saveAs && `attachment; filename*=UTF-8''${encodeFileName(file.saveAs)}`
      return sendFile(request, response, file.location, {
        ...securityHeaders,
        'Content-Type': file.type,
        'Cache-Control': 'no-store',
        ...(saveAs && { 'Content-Disposition': saveAs }),
      })
    }
    // What is no path leads to the folder itself, which cannot be read.
    const path = pagePath(pathname) ?? ''
    const movedTo = path === 'index.html' && access.presentAddress(request.headers.host!)
    if (movedTo) return answer(response, 307, '', { Location: movedTo })
    const content = readWhole(join(needs.page, path))
    if (!content) return answer(response, 404)
    // Names in this folder hold a hash of the content.
    const lasting = path.startsWith('assets/')
    return answer(response, 200, content, {
      'Content-Type': mediaTypes[extname(path)] ?? 'application/octet-stream',
      'Content-Length': content.length,
      'Cache-Control': lasting ? 'public, max-age=31536000, immutable' : 'no-cache',
    })
  }

  const receiveBody = async (request: IncomingMessage, response: ServerResponse, id: string) => {
    const body = needs.transfers.server.expectedBody(id)
    if (!body) return answer(response, 404)
    const location = needs.support.locate(body.path)
    await mkdir(dirname(location), { recursive: true })
    try {
      await pipeline(request, createWriteStream(location))
    } catch (error) {
      await needs.support.remove(body.path)
      throw error
    }
    body.finish()
    answer(response, 204)
  }

  const sockets = new WebSocketServer({ noServer: true, maxPayload: 64 * 1024 * 1024 })
  server.on('upgrade', (request, socket, head) => {
    // Whoever is refused may be gone already.
    socket.on('error', () => socket.destroy())
    if (request.url !== '/core' || !access.comesFromOurPage(request)) {
      socket.end('HTTP/1.1 403 Forbidden\r\n\r\n')
      return
    }
    // Anybody on this machine can come as far as this, and what he sends lies in the memory.
    const stopCounting = endBeyond(socket, longestGreeting)
    sockets.handleUpgrade(request, socket, head, async (page) => {
      page.on('error', () => page.terminate())
      try {
        if (!(await access.admit(page, request.headers.host!))) return
        stopCounting()
        needs.onPage(page)
      } catch {
        page.terminate()
      }
    })
  })

  return {
    port,
    run: access.run,
    newTicket: access.newTicket,
    /** The pages come back by themselves. */
    dropPages: () => {
      for (const socket of sockets.clients) socket.close(1012)
    },
    close: () =>
      new Promise<void>((resolve) => {
        const { clients } = sockets
        for (const socket of clients) socket.close(1001)
        // A page that sleeps does not say goodbye.
        const sleepers = setTimeout(() => {
          for (const socket of clients) socket.terminate()
        }, patience)
        void close().then(() => {
          clearTimeout(sleepers)
          resolve()
        })
        server.closeAllConnections()
      }),
  }
}

// In bytes, with the frame around it.
const longestGreeting = 20_000

function endBeyond(socket: Duplex, most: number): () => void {
  let received = 0
  const count = (chunk: Uint8Array) => {
    received += chunk.length
    if (received > most) socket.destroy()
  }
  socket.on('data', count)
  return () => void socket.off('data', count)
}

// How long the end of the core may take because of one page.
const patience = 500

/**
 * At once: while a window opens, the core reads the library as well, and each step of a stream would wait for the next
 * pause.
 */
function readWhole(location: string): Uint8Array | undefined {
  try {
    return readFileSync(location)
  } catch {
    return undefined
  }
}

/** What a path asks of the page's folder; nothing when it is no path or would leave it. */
function pagePath(pathname: string): string | undefined {
  try {
    return innerPath(decodeURIComponent(pathname)) || 'index.html'
  } catch {
    return undefined
  }
}

/** Header values hold fewer characters than addresses do, and a name may hold half of one. */
const encodeFileName = (name: string) =>
  encodeURIComponent(name.toWellFormed()).replace(
    /['()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16)}`,
  )
