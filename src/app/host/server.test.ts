import { once } from 'node:events'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, test, vi } from 'vitest'
import { WebSocket as SleepyWebSocket, WebSocketServer } from 'ws'
import { createTransfers } from '../../bridge/core/transfers.ts'
import { createConnectToCore } from '../../bridge/page/connectToCore.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import { leaveTicket } from './access.ts'
import { enterAddress, startServer } from './server.ts'

const releases: (() => unknown)[] = []
const failures: unknown[] = []
afterEach(async () => {
  for (const release of releases.splice(0).reverse()) await release()
})

async function openServer(earlierComebacks: string[] = [], port = 0) {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-server-'))
  releases.push(() => rmSync(home, { recursive: true }))
  writeFileSync(join(home, 'index.html'), 'the page')
  writeFileSync(join(home, 'song.txt'), '0123456789')
  const platform = openPlatform(home)
  const { support } = platform.files
  const transfers = createTransfers({ ...platform, folder: support })
  const server = await startServer({
    page: home,
    support,
    transfers,
    onPage: (socket) => socket.send('welcome'),
    reportFailure: (error) => failures.push(error),
    port,
    mustHavePort: false,
    earlierComebacks,
  })
  releases.push(server.close)

  const ask = async (path: string, headers: Record<string, string> = {}, method = 'GET', body = '') => {
    const asked = request({ port: server.port, host: '127.0.0.1', path, method, headers }).end(body)
    const [response] = await once(asked, 'response')
    response.setEncoding('utf8')
    return {
      status: response.statusCode,
      headers: response.headers,
      text: (await response.toArray()).join(''),
    }
  }
  const origin = `http://127.0.0.1:${server.port}`
  return { server, support, transfers, home, ask, origin }
}

/** A window of a browser: what it stores belongs to all windows at this address. */
function openPage(address: string, stored = new Map<string, string>(), behind = new URL(address).port) {
  const { host, hash, origin, pathname } = new URL(address)
  const enter = () => {
    vi.stubGlobal('location', { host, hash, origin, pathname })
    vi.stubGlobal('history', { replaceState: () => {} })
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => stored.set(key, value),
    })
    class Socket extends NodeWebSocket {
      constructor() {
        super(`ws://127.0.0.1:${behind}/core`, { headers: { origin: `http://127.0.0.1:${behind}` } } as never)
        releases.push(() => this.close())
      }
    }
    vi.stubGlobal('WebSocket', Socket)
  }
  enter()
  const connect = createConnectToCore()
  return async () => {
    enter()
    const socket = await connect()
    return socket === 'refused' ? socket : 'open'
  }
}
const NodeWebSocket = WebSocket

test('a ticket lets one window in, and with it others of its browser', async () => {
  const { server, support, origin } = await openServer()
  const address = server.enterAddress()
  const browser = new Map<string, string>()

  expect(await openPage(address, browser)()).toBe('open')
  expect(await openPage(origin, browser)()).toBe('open')
  expect(await openPage(address)()).toBe('refused')
  expect(await openPage(origin)()).toBe('refused')

  // One that was made with a link carries it behind the ticket.
  const ofSecondStart = `${enterAddress(server.port, leaveTicket(support))}&versaloom-direct%3A%2F%2Fauth`
  expect(await openPage(ofSecondStart)()).toBe('open')
  expect(await openPage(ofSecondStart)()).toBe('refused')
})

test('a page that is open while the core starts anew comes back; what its browser stores does not serve', async () => {
  const first = await openServer()
  const browser = new Map<string, string>()
  const page = openPage(first.server.enterAddress(), browser)
  await page()
  await first.server.close()

  const second = await openServer([first.server.comeback], first.server.port)
  expect(second.origin).toBe(first.origin)
  expect(await openPage(second.origin, new Map(browser))()).toBe('refused')
  expect(await page()).toBe('open')
  expect(await openPage(second.origin, browser)()).toBe('open')
})

test('a program that passes on what a page says does not get in', async () => {
  const { server } = await openServer()
  const ticket = new URL(server.enterAddress()).hash
  const elsewhere = `http://127.0.0.1:${server.port + 1}/${ticket}`
  expect(await openPage(elsewhere, undefined, String(server.port))()).toBe('refused')
  expect(await openPage(server.enterAddress())()).toBe('open')
})

test('a page tells nothing to a program that cannot prove that it is the core', async () => {
  const heard: string[] = []
  const impostor = new WebSocketServer({ port: 0, host: '127.0.0.1' })
  releases.push(() => impostor.close())
  impostor.on('connection', (socket) => {
    socket.send(JSON.stringify({ challenge: 'x' }))
    socket.on('message', (data) => {
      heard.push(String(data))
      socket.send(JSON.stringify({ proof: 'guess', session: '', comeback: '' }))
    })
  })
  await once(impostor, 'listening')
  const { port } = impostor.address() as { port: number }
  await expect(openPage(`http://127.0.0.1:${port}/#secret`)()).rejects.toThrow('Another program')
  expect(heard).toHaveLength(1)
  expect(heard[0]).not.toContain('secret')
})

test('other sites reach nothing, and no request changes anything without a name that the core gave', async () => {
  const { server, ask, origin } = await openServer()
  expect((await ask('/')).text).toBe('the page')
  expect((await ask('/', { host: `evil.example:${server.port}` })).status).toBe(403)
  expect((await ask('/bodies/x', { origin: 'http://evil.example' }, 'POST')).status).toBe(403)
  expect((await ask('/bodies/x', {}, 'POST')).status).toBe(403)
  expect((await ask('/bodies/x', { origin }, 'POST')).status).toBe(404)
  const upgrade = { connection: 'upgrade', upgrade: 'websocket', 'sec-websocket-version': '13' }
  const handshake = { ...upgrade, 'sec-websocket-key': 'AAAAAAAAAAAAAAAAAAAAAA==' }
  expect((await ask('/core', { ...handshake, origin: 'http://evil.example' })).status).toBe(403)
  expect((await ask('/core', handshake)).status).toBe(403)
})

test('a page that sleeps does not hold up the end of the core', async () => {
  const { server, origin } = await openServer()
  const socket = new SleepyWebSocket(`${origin.replace('http', 'ws')}/core`, { headers: { origin } })
  releases.push(() => socket.terminate())
  await once(socket, 'open')
  socket.pause()
  await server.close()
})

test('a file is reached only while it is offered, also in ranges; a body can be sent and taken once', async () => {
  const { ask, transfers, home, origin } = await openServer()
  const address = transfers.offer({ location: join(home, 'song.txt'), type: 'text/plain' })

  expect((await ask(address)).text).toBe('0123456789')
  const cases = { 'bytes=2-4': '234', 'bytes=7-': '789', 'bytes=-2': '89', 'bytes=8-99': '89' }
  for (const [range, text] of Object.entries(cases)) expect((await ask(address, { range })).text).toBe(text)
  expect((await ask(address, { range: 'bytes=10-' })).status).toBe(416)
  transfers.withdraw(address)
  expect((await ask(address)).status).toBe(404)
  for (const path of ['/..%2f..%2fetc/passwd', '/%E0', '/assets/none.js'])
    expect((await ask(path)).status).toBe(404)

  const send = (name: string) => ask(`/bodies/${name}`, { origin }, 'POST', 'a song')
  const name = transfers.expectBody()
  expect((await send(name)).status).toBe(204)
  expect((await send(name)).status).toBe(404)
  expect(new TextDecoder().decode(await transfers.takeBody(name))).toBe('a song')
  await expect(transfers.takeBody(name)).rejects.toThrow()

  rmSync(join(home, 'support/incoming'), { recursive: true })
  writeFileSync(join(home, 'support/incoming'), 'in the way')
  const refused = await send(transfers.expectBody())
  expect(JSON.parse(refused.text)).toMatchObject({ code: 'EEXIST' })
  expect(failures.splice(0)).toHaveLength(1)
})
