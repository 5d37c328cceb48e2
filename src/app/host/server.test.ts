/*
 * Runs the real server on this machine with temporary folders, and plays the browser's side in the
 * same thread. One helper starts a core and gives the test a plain HTTP client. Another stubs the
 * globals that the page's connecting code finds in a browser, and returns a function that connects
 * anew at each call. The tests combine the two to check who is let in, where a page goes after a
 * restart, and how files and bodies travel. What they open is pushed onto a shared list of
 * releases that is undone after each test.
 */
import { createHmac } from 'node:crypto'
import { once } from 'node:events'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { type AddressInfo, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, test, vi } from 'vitest'
import { WebSocket as NodeWebSocket, WebSocketServer } from 'ws'
import { createTransfers } from '../../bridge/core/transfers.ts'
import { coreClaim } from '../../bridge/model/proof.ts'
import { createConnectToCore } from '../../bridge/page/connectToCore.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import { enterAddress, leaveTicket } from './access.ts'
import type { RunRecord } from './runFile.ts'
import { startServer } from './server.ts'

const releases: (() => unknown)[] = []
/**
 * Filled by the servers' reportFailure and not emptied between tests, so a test that provokes a
 * failure has to take it out itself.
 */
const failures: unknown[] = []
afterEach(async () => {
  // What runs next in this thread has a network of its own.
  vi.unstubAllGlobals()
  // Newest first, one after the other: a server closes before the folder that it serves is
  // deleted. Several tests close their server themselves, so its close may run a second time here.
  for (const release of releases.splice(0).reverse()) await release()
})

/**
 * With an earlier record the server tries that port first and may take another; without one, port
 * 0 takes any free one. The temporary folder is both the page's folder and the home of the
 * platform.
 */
async function openServer(earlier?: RunRecord) {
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
    onPage: (socket) => socket.send('"welcome"'),
    reportFailure: (error) => failures.push(error),
    port: earlier?.port ?? 0,
    mustHavePort: false,
    earlier,
  })
  releases.push(server.close)
  const { port, run, newTicket } = server
  const origin = `http://${run.name}.localhost:${port}`

  const ask = async (path: string, headers: Record<string, string> = {}, method = 'GET', body = '') => {
    const asked = request({
      port,
      host: '127.0.0.1',
      path,
      method,
      headers: { host: new URL(origin).host, ...headers },
    }).end(body)
    // Rejects if the request emits an error first. A refused upgrade arrives here too, since its
    // 403 is an ordinary response.
    const [response] = await once(asked, 'response')
    response.setEncoding('utf8')
    return {
      status: response.statusCode,
      headers: response.headers,
      text: (await response.toArray()).join(''),
    }
  }
  const enter = () => enterAddress(run.name, port, newTicket())
  return { server, support, transfers, home, ask, origin, enter }
}

/** A window of a browser: what it stores belongs to all windows at this address. */
function openPage(address: string, stored = new Map<string, string>(), core = new URL(address).origin) {
  const { host, hash, origin, pathname } = new URL(address)
  // The globals belong to the whole thread, so the page that was opened last would own them. Each
  // page therefore puts its own back before every connect.
  const enter = () => {
    vi.stubGlobal('location', { host, hash, origin, pathname })
    vi.stubGlobal('history', { replaceState: () => {} })
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => stored.get(key) ?? null,
      setItem: (key: string, value: string) => stored.set(key, value),
    })
    class Socket extends NodeWebSocket {
      constructor() {
        const { host, port, origin } = new URL(core)
        // Ignores the URL that the page's code asks for. Host and origin come from `core`, which a
        // test can set apart from the address that the page believes it is at.
        super(`ws://127.0.0.1:${port}/core`, { headers: { host, origin } })
        // An error event without a listener would be thrown, and a refused connection emits one.
        this.on('error', () => {})
        releases.push(() => this.close())
      }
    }
    vi.stubGlobal('WebSocket', Socket)
  }
  enter()
  // Made once per page, so what it keeps lasts over repeated connects, as in a window that loses
  // its core and comes back.
  const { connect, movedTo } = createConnectToCore()
  return async () => {
    enter()
    const socket = await connect()
    return socket === 'refused' ? socket : (movedTo.peek() ?? 'open')
  }
}

test('a ticket lets one window in, and with it others of its browser', async () => {
  const { server, support, origin, enter } = await openServer()
  const address = enter()
  const browser = new Map<string, string>()

  // The first window uses up the ticket and leaves in `browser` what lets the second in without
  // one. The two after it start with empty storage: one brings the used ticket, the other none,
  // and both are refused.
  expect(await openPage(address, browser)()).toBe('open')
  expect(await openPage(origin, browser)()).toBe('open')
  expect(await openPage(address)()).toBe('refused')
  expect(await openPage(origin)()).toBe('refused')

  // One that was made with a link carries it behind the ticket.
  const ofSecondStart = `${enterAddress(server.run.name, server.port, leaveTicket(support))}&link=versaloom-direct%3A%2F%2Fauth`
  expect(await openPage(ofSecondStart)()).toBe('open')
  expect(await openPage(ofSecondStart)()).toBe('refused')
})

test('a page that is open while the core starts anew goes on at its new address; the old one gives nobody a secret', async () => {
  const first = await openServer()
  const browser = new Map<string, string>()
  const page = openPage(first.enter(), browser)
  await page()
  // A copy, to show further down that neither the refused window nor the move changed what the
  // browser stores.
  const stored = new Map(browser)
  await first.server.close()
  const { port, run } = first.server

  const second = await openServer({ port, runs: [run] })
  expect(second.server.port).toBe(port)
  expect(new Set([first.origin, second.origin]).size).toBe(2)
  // A new window at the old address is turned away even with the stored secret. Only the page that
  // was already open learns the new address.
  expect(await openPage(first.origin, browser)()).toBe('refused')
  const movedTo = await page()
  expect(new URL(movedTo).origin).toBe(second.origin)
  expect(browser).toEqual(stored)
  // This window has empty storage, so the address it was given must itself carry what admits it.
  expect(await openPage(movedTo)()).toBe('open')

  // Plain requests for the page, at the former host or at bare localhost, are sent to the window's
  // name, which is kept apart from the run's name.
  for (const host of [new URL(first.origin).host, `localhost:${port}`])
    expect(await second.ask('/', { host })).toMatchObject({
      status: 307,
      headers: { location: `http://${second.server.run.windowName}.localhost:${port}/` },
    })
})

test('the window of the app has its address again only when it had closed first, and nobody had the port', async () => {
  const { server } = await openServer()
  await server.close()
  const record: RunRecord = { port: server.port, runs: [server.run] }
  for (const [earlier, isSame] of [
    [record, false],
    [{ ...record, isWindowClosed: true }, true],
  ] as const) {
    const { server: next } = await openServer(earlier)
    expect(next.run.windowName === server.run.windowName).toBe(isSame)
    expect(next.run.name).not.toBe(server.run.name)
    // `next` still holds the port here, so a further server with the same record cannot have it,
    // and must not get the window's name either.
    if (isSame) {
      const { server: besides } = await openServer(earlier)
      expect(besides.run.windowName).not.toBe(server.run.windowName)
    }
    // Frees the port for the second round, which could not get the same window name without it.
    await next.close()
  }
})

test('nobody can listen where a browser looks before it comes to the core', async () => {
  const { server } = await openServer()
  const neighbour = createServer()
  releases.push(() => neighbour.close())
  neighbour.listen(0, '::1')
  await once(neighbour, 'listening')
  const { port } = neighbour.address() as AddressInfo
  const { server: besides } = await openServer({ port, runs: [server.run] })
  expect(besides.port).not.toBe(port)

  neighbour.close()
  neighbour.listen(besides.port, '::1')
  // The reverse: the server occupies its port on ::1 as well. `once` rejects with the error that
  // comes in place of 'listening'.
  await expect(once(neighbour, 'listening')).rejects.toMatchObject({ code: 'EADDRINUSE' })
})

test('a program that passes on what a page says does not get in', async () => {
  const { server, origin, enter } = await openServer()
  // The ticket is good, but the page believes it is one port further on while its socket reaches
  // this server. Proofs are made over the host, so the two sides do not agree.
  const elsewhere = enterAddress(server.run.name, server.port + 1, server.newTicket())
  expect(await openPage(elsewhere, undefined, origin)()).toBe('refused')
  expect(await openPage(enter())()).toBe('open')
})

/** Another program at the address of a core. It knows a secret, but none of the core's. */
async function openImpostor(address: string, secret: string) {
  const { port, host } = new URL(address)
  const heard: string[] = []
  const impostor = new WebSocketServer({ port: Number(port), host: '127.0.0.1' })
  releases.push(() => impostor.close())
  impostor.on('connection', (socket) => {
    socket.send(JSON.stringify({ challenge: 'x' }))
    socket.on('message', (data) => {
      heard.push(String(data))
      // The page sends its own challenge in answer to 'x', and the proof covers both challenges
      // and the host. It is well formed; only the secret is not the core's.
      const claim = coreClaim(host, { ofCore: 'x', ofPage: JSON.parse(String(data)).challenge })
      const proof = createHmac('sha256', secret).update(claim).digest('base64')
      socket.send(JSON.stringify({ proof, session: '', comeback: '' }))
    })
  })
  await once(impostor, 'listening')
  return heard
}

test('a page tells nothing to a program that cannot prove that it is the core, whatever its browser stores', async () => {
  const { server, enter } = await openServer()
  const browser = new Map<string, string>()
  const address = enter()
  const page = openPage(address, browser)
  await page()
  await server.close()

  const heard = await openImpostor(address, 'planted')
  // The browser now stores the very secret that the impostor signs with, and that must still not
  // pass as proof of the core.
  browser.set('session', 'planted')
  await expect(page()).rejects.toThrow('Another program')
  await expect(openPage(address)()).rejects.toThrow('Another program')
  // One message from each of the two pages, and neither contains the ticket from the address.
  expect(heard).toHaveLength(2)
  expect(heard.join()).not.toContain(new URL(address).hash.slice(1))
})

test('other sites reach nothing, and no request changes anything without a name that the core gave', async () => {
  const { server, ask, origin } = await openServer()
  expect((await ask('/')).text).toBe('the page')
  expect((await ask('/', { host: `evil.example:${server.port}` })).status).toBe(403)
  expect((await ask('/bodies/x', { origin: 'http://evil.example' }, 'POST')).status).toBe(403)
  // Without an Origin header a GET is served, but a POST is refused. With the right origin it
  // passes that check and ends in 404, because nobody expects a body named x.
  expect((await ask('/bodies/x', {}, 'POST')).status).toBe(403)
  expect((await ask('/bodies/x', { origin }, 'POST')).status).toBe(404)
  const upgrade = { connection: 'upgrade', upgrade: 'websocket', 'sec-websocket-version': '13' }
  const handshake = { ...upgrade, 'sec-websocket-key': 'AAAAAAAAAAAAAAAAAAAAAA==' }
  expect((await ask('/core', { ...handshake, origin: 'http://evil.example' })).status).toBe(403)
  expect((await ask('/core', handshake)).status).toBe(403)
})

test('whoever has proven nothing cannot fill the memory', async () => {
  const { server, origin } = await openServer()
  const socket = new NodeWebSocket(`ws://127.0.0.1:${server.port}/core`, {
    headers: { origin, host: new URL(origin).host },
  })
  socket.on('error', () => {})
  await once(socket, 'open')
  const part = Buffer.alloc(2 ** 17, ' ')
  let taken = 0
  // The server cuts the connection beyond 20,000 bytes, and one part has 131,072. All 400 parts
  // would come to 52,428,800 bytes, still under the 64 MiB that a message may have, so that limit
  // alone would not stop them.
  while (taken < 400 && socket.readyState === socket.OPEN) {
    // `fin: false` keeps it one unfinished message. The promise also resolves when sending fails,
    // so the loop goes on to look at the socket's state.
    await new Promise((sent) => socket.send(part, { fin: false }, sent))
    taken++
  }
  // Some of them wait on the way.
  expect(taken).toBeLessThan(200)
})

test('a page that sleeps does not hold up the end of the core', async () => {
  const { server, origin } = await openServer()
  const socket = new NodeWebSocket(`ws://127.0.0.1:${server.port}/core`, {
    headers: { origin, host: new URL(origin).host },
  })
  releases.push(() => socket.terminate())
  await once(socket, 'open')
  // A paused socket does not read the close frame and so never answers it. The server waits 500 ms
  // and then terminates it.
  socket.pause()
  await server.close()
})

test('a file is reached only while it is offered, also in ranges; a body can be sent and taken once', async () => {
  const { ask, transfers, home, origin } = await openServer()
  const address = transfers.offer({ location: join(home, 'song.txt'), type: 'text/plain' })

  expect((await ask(address)).text).toBe('0123456789')
  // The file has ten bytes, 0 to 9. "-2" starts at 10 - 2 = 8, and the end of "8-99" is cut to 9,
  // so both give "89". "10-" starts behind the last byte and gets 416.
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

  // A file now stands where the folder for incoming bodies should be, so creating that folder
  // fails with EEXIST, which reaches both the response and reportFailure.
  rmSync(join(home, 'support/incoming'), { recursive: true })
  writeFileSync(join(home, 'support/incoming'), 'in the way')
  const refused = await send(transfers.expectBody())
  expect(JSON.parse(refused.text)).toMatchObject({ code: 'EEXIST' })
  expect(failures.splice(0)).toHaveLength(1)
})
