import { once } from 'node:events'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, expect, test } from 'vitest'
import { WebSocket } from 'ws'
import { createTransfers } from '../../bridge/core/transfers.ts'
import { openPlatform } from '../../platform/node/platform.ts'
import { startServer } from './server.ts'

const releases: (() => unknown)[] = []
const failures: unknown[] = []
afterEach(async () => {
  for (const release of releases.splice(0).reverse()) await release()
})

async function openServer(earlierSecrets: string[] = []) {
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
    port: 0,
    mustHavePort: false,
    earlierSecrets,
    ownerKey: 'owner',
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
  const open = async (headers: Record<string, string>, fallsAsleep = false) => {
    const socket = new WebSocket(`ws://127.0.0.1:${server.port}/core`, { headers })
    releases.push(() => socket.terminate())
    return new Promise((resolve) => {
      socket.on('message', () => {
        if (fallsAsleep) socket.pause()
        resolve('open')
      })
      socket.on('error', () => resolve('refused'))
    })
  }
  const origin = `http://127.0.0.1:${server.port}`
  return { server, transfers, home, ask, open, origin, cookie: `versaloom-${server.port}=${server.secret}` }
}

test('only a page that the core served itself may talk to it', async () => {
  const { server, ask, open, origin, cookie } = await openServer()

  expect((await ask('/')).status).toBe(403)
  expect((await ask('/', { cookie: cookie.slice(0, -1) })).status).toBe(403)
  expect((await ask('/', { cookie, host: `evil.example:${server.port}` })).status).toBe(403)
  expect((await ask('/bodies', { cookie, origin: 'http://evil.example' }, 'POST')).status).toBe(403)
  expect((await ask('/bodies', { cookie }, 'POST')).status).toBe(403)
  expect((await ask('/tickets', { authorization: 'Bearer guess' }, 'POST')).status).toBe(403)
  expect(await open({ origin })).toBe('refused')
  expect(await open({ cookie })).toBe('refused')
  expect(await open({ cookie, origin: 'http://evil.example' })).toBe('refused')

  expect((await ask('/', { cookie })).text).toBe('the page')
  expect(await open({ cookie, origin })).toBe('open')
})

test('an address lets one browser in, once; a page of the run before gets the new secret', async () => {
  const { server, ask, cookie, origin } = await openServer(['earlier'])
  const { pathname } = new URL(server.enterAddress())

  expect((await ask(pathname)).headers['set-cookie']?.[0]).toMatch(
    `${cookie}; Path=/; HttpOnly; SameSite=Strict`,
  )
  expect((await ask(pathname)).status).toBe(403)

  const old = { cookie: `versaloom-${server.port}=earlier`, origin }
  expect((await ask('/greet', old, 'POST')).headers['set-cookie']?.[0]).toContain(cookie)
})

test('a page that sleeps does not hold up the end of the core', async () => {
  const { server, open, origin, cookie } = await openServer()
  expect(await open({ cookie, origin }, true)).toBe('open')
  await server.close()
})

test('a file is reached only while it is offered, also in ranges; a body can be taken once', async () => {
  const { ask, transfers, home, cookie, origin } = await openServer()
  const address = transfers.offer({ location: join(home, 'song.txt'), type: 'text/plain' })

  expect((await ask(address, { cookie })).text).toBe('0123456789')
  const cases = { 'bytes=2-4': '234', 'bytes=7-': '789', 'bytes=-2': '89', 'bytes=8-99': '89' }
  for (const [range, text] of Object.entries(cases))
    expect((await ask(address, { cookie, range })).text).toBe(text)
  expect((await ask(address, { cookie, range: 'bytes=10-' })).status).toBe(416)
  transfers.withdraw(address)
  expect((await ask(address, { cookie })).status).toBe(404)
  for (const path of ['/..%2f..%2fetc/passwd', '/%E0', '/assets/none.js'])
    expect((await ask(path, { cookie })).status).toBe(404)

  const { text: id } = await ask('/bodies', { cookie, origin }, 'POST', 'a song')
  expect(new TextDecoder().decode(await transfers.takeBody(id))).toBe('a song')
  await expect(transfers.takeBody(id)).rejects.toThrow()

  rmSync(join(home, 'support/incoming'), { recursive: true })
  writeFileSync(join(home, 'support/incoming'), 'in the way')
  const refused = await ask('/bodies', { cookie, origin }, 'POST', 'a song')
  expect(JSON.parse(refused.text)).toMatchObject({ code: 'EEXIST' })
  expect(failures.splice(0)).toHaveLength(1)
})
