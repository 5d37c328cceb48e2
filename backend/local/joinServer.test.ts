import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { createServer } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { createClient } from '@supabase/supabase-js'
import { expect, test, vi } from 'vitest'
import { createNodeBackend } from '../../src/platform/node/backend.ts'

test('all libraries share one server, which loses nothing when killed and ends when nobody needs it', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-join-'))
  const environment = { ...process.env, VERSALOOM_SERVER_HOME: folder }
  const backends = [createNodeBackend(environment), createNodeBackend(environment)]
  const runs = () => [...readFileSync(join(folder, 'server.log'), 'utf8').matchAll(/process (\d+)/g)]
  const process_ = () => Number(runs().at(-1)![1])
  const isRunning = () => {
    try {
      return process.kill(process_(), 0)
    } catch {
      return false
    }
  }
  const signUp = async (email: string) => {
    const { url, publicKey } = await backends[0]!.find()
    const { auth } = createClient(url, publicKey, {
      auth: { persistSession: false, autoRefreshToken: false },
    })
    return (await auth.signUp({ email, password: 'a long password' })).error?.code
  }

  const [first, second] = await Promise.all(backends.map((backend) => backend.find()))
  expect(first).toEqual(second)
  expect(first).toMatchObject({ isLocal: true })
  expect(runs()).toHaveLength(1)
  expect(await signUp('ada@example.org')).toBeUndefined()

  process.kill(process_(), 'SIGKILL')
  await vi.waitFor(() => expect(isRunning()).toBe(false))
  // The connection to it tells of its end a moment later.
  const restart = async () => {
    await backends[0]!.find()
    expect(runs()).toHaveLength(2)
  }
  await vi.waitFor(restart, 60_000)
  expect(await backends[0]!.find()).toEqual(first)
  expect(await signUp('ada@example.org')).toBe('user_already_exists')

  for (const backend of backends) backend.close()
  await vi.waitFor(() => expect(isRunning()).toBe(false), 60_000)

  // Somebody else's program may have its port by now.
  const heard: string[] = []
  const stranger = createServer((request, response) => {
    heard.push(request.url!)
    response.end('I am your server')
  })
  await new Promise<void>((resolve) =>
    stranger.listen(Number(new URL(first!.url).port), '127.0.0.1', resolve),
  )
  const late = createNodeBackend(environment)
  const found = await late.find()
  expect(found.url).not.toBe(first!.url)
  expect(heard.join()).not.toContain(found.publicKey)
  late.close()
  stranger.close()
  await vi.waitFor(() => expect(isRunning()).toBe(false), 60_000)
  rmSync(folder, { recursive: true })
})
