import { randomBytes } from 'node:crypto'
import { once } from 'node:events'
import { connect } from 'node:net'
import { Readable } from 'node:stream'
import { text } from 'node:stream/consumers'
import { expect, onTestFinished, test, vi } from 'vitest'
import { StrangerError } from '../peers.ts'
import { nodePeers } from './peers.ts'

const openRoad = (key: Uint8Array) => {
  const road = nodePeers.openRoad(key)
  onTestFinished(road.close)
  return road
}

async function* forever() {
  yield new Uint8Array(3)
  await new Promise(() => {})
}

test('only who holds the key is spoken to, and only as long as something comes', async () => {
  const key = randomBytes(32)
  const [desk, stage, stranger] = [openRoad(key), openRoad(key), openRoad(randomBytes(32))]
  const asked: string[] = []
  const server = await desk.serve(async ({ method, path, headers }) => {
    asked.push(`${method} ${path} ${headers['x-a']}`)
    return { status: 200, body: path === '/slow' ? forever() : 'hello' }
  })
  onTestFinished(server.close)
  const place = { address: '127.0.0.1', port: server.port }
  const ask = async (road: typeof desk, path: string, silence = 20_000) => {
    const { status, body } = await road.ask(place, { method: 'GET', path, headers: { 'x-a': '1' } }, silence)
    return `${status} ${await text(Readable.from(body))}`
  }
  // A second request finds the connection open: there must be a key to compare all the same.
  for (const _ of [1, 2]) expect(await ask(stage, '/')).toBe('200 hello')
  await expect(ask(stranger, '/secret')).rejects.toThrow(StrangerError)
  await expect(ask(stage, '/slow', 300)).rejects.toThrow('timeout')
  expect(asked).toEqual(['GET / 1', 'GET / 1', 'GET /slow 1'])

  // Whoever opens connections without end takes nobody's place but his own.
  const idle = Array.from({ length: 40 }, () => connect(server.port, '127.0.0.1').on('error', () => {}))
  const closed = idle.map((socket) => once(socket, 'close'))
  await Promise.race(closed)
  for (const socket of idle) socket.destroy()
  await Promise.all(closed)
  expect(await vi.waitFor(() => ask(openRoad(key), '/'), { timeout: 60_000 })).toBe('200 hello')
})
