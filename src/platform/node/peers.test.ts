/*
 * Opens real roads on this machine, one to serve and others to ask, and checks how connections
 * begin and end. Roads made from the same 32 bytes recognise each other by public key, and one
 * made from other bytes is refused. The first test uses two promises to make the client leave
 * while the answer is still being prepared. The second counts what reached the handler, then
 * crowds the server with idle connections.
 */
import { randomBytes } from 'node:crypto'
import { once } from 'node:events'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { type FileHandle, open } from 'node:fs/promises'
import { connect } from 'node:net'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { Readable } from 'node:stream'
import { text } from 'node:stream/consumers'
import { setTimeout } from 'node:timers/promises'
import { expect, onTestFinished, test, vi } from 'vitest'
import { StrangerError } from '../peers.ts'
import { nodePeers } from './peers.ts'

const openRoad = (key: Uint8Array) => {
  const road = nodePeers.openRoad(key)
  onTestFinished(road.close)
  return road
}

/**
 * Sends three bytes and then neither ends nor fails, so only the limit on silence of the asking
 * side can finish a request for it.
 */
async function* forever() {
  yield new Uint8Array(3)
  await new Promise(() => {})
}

test('what was opened for an answer is closed, also when nobody waits for it any more', async () => {
  const [desk, stage] = [openRoad(new Uint8Array(32).fill(1)), openRoad(new Uint8Array(32).fill(1))]
  const file = join(mkdtempSync(join(tmpdir(), 'versaloom-peers-')), 'take.mp3')
  onTestFinished(() => rmSync(dirname(file), { recursive: true }))
  writeFileSync(file, 'la')
  const isAsked = Promise.withResolvers<void>()
  const hasLeft = Promise.withResolvers<void>()
  const opened: FileHandle[] = []
  const server = await desk.serve(async () => {
    const handle = await open(file)
    opened.push(handle)
    isAsked.resolve()
    await hasLeft.promise
    return { status: 200, body: handle.createReadStream(), close: handle.close }
  })
  onTestFinished(server.close)
  const asking = stage.ask(
    { address: '127.0.0.1', port: server.port },
    { method: 'GET', path: '/', headers: {} },
    9000,
  )
  await isAsked.promise
  stage.close()
  await expect(asking).rejects.toThrow()
  // Until the server has heard of it.
  await setTimeout(100)
  // Only now does the handler return its stream, for a response whose connection is gone. Sending
  // fails, and the file has to be closed on that path too; a closed handle shows -1 as its
  // descriptor.
  hasLeft.resolve()
  await vi.waitFor(() => expect(opened[0]!.fd).toBe(-1))
})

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
  // Reads the body to its end, so a timeout after the status line also rejects here: "/slow"
  // answers 200 first and goes silent afterwards.
  const ask = async (road: typeof desk, path: string, silence = 20_000) => {
    const { status, body } = await road.ask(place, { method: 'GET', path, headers: { 'x-a': '1' } }, silence)
    return `${status} ${await text(Readable.from(body))}`
  }
  // A second request finds the connection open: there must be a key to compare all the same.
  for (const _ of [1, 2]) expect(await ask(stage, '/')).toBe('200 hello')
  await expect(ask(stranger, '/secret')).rejects.toThrow(StrangerError)
  await expect(ask(stage, '/slow', 300)).rejects.toThrow('timeout')
  // "/secret" is missing because the key is compared before the connection is handed to the
  // request.
  expect(asked).toEqual(['GET / 1', 'GET / 1', 'GET /slow 1'])

  // Whoever opens connections without end takes nobody's place but his own.
  const idle = Array.from({ length: 40 }, () => connect(server.port, '127.0.0.1').on('error', () => {}))
  // Listened for before the race, since a socket that closed earlier would never settle its
  // promise. 40 is twice what the server takes from one address.
  const closed = idle.map((socket) => once(socket, 'close'))
  await Promise.race(closed)
  for (const socket of idle) socket.destroy()
  await Promise.all(closed)
  // A new road has to open a new connection. The server may count the old ones a little longer,
  // hence the retries.
  expect(await vi.waitFor(() => ask(openRoad(key), '/'), { timeout: 60_000 })).toBe('200 hello')
})
