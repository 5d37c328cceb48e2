/*
 * Starts real server processes through createNodeBackend and watches them by their log and process
 * ids. The steps build on each other: two backends share a server, it is killed and started anew,
 * both let go of it, and then another program sits on its port. The folder of its own keeps all
 * this away from the server of whoever runs the test.
 */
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
  // A server writes this line once it has started, so the matches count the starts that succeeded,
  // and the last one names the current process.
  const runs = () => [...readFileSync(join(folder, 'server.log'), 'utf8').matchAll(/process (\d+)/g)]
  const process_ = () => Number(runs().at(-1)![1])
  const isRunning = () => {
    try {
      // Signal 0 reaches nobody; it only checks that the process exists, and throws if it does
      // not.
      return process.kill(process_(), 0)
    } catch {
      return false
    }
  }
  // Both search at once in an empty folder. Even if both start a process, the lock lets one of
  // them become the server.
  const [first, second] = await Promise.all(backends.map((backend) => backend.find()))
  const { url, publicKey } = first!
  expect(second).toMatchObject({ url, publicKey, isLocal: true })
  expect(runs()).toHaveLength(1)

  const { auth } = createClient(url, publicKey, {
    auth: { persistSession: false, autoRefreshToken: false },
    global: { fetch: first!.fetch },
  })
  const signUp = async (email: string) =>
    (await auth.signUp({ email, password: 'a long password' })).error?.code
  expect(await signUp('ada@example.org')).toBeUndefined()

  // SIGKILL leaves no time to close anything, so the account can only be found again if it was
  // already on the disk.
  process.kill(process_(), 'SIGKILL')
  await vi.waitFor(() => expect(isRunning()).toBe(false))
  // The connection to it tells of its end a moment later. Then a request starts it anew.
  const goOn = async () => expect(await signUp('ada@example.org')).toBe('user_already_exists')
  await vi.waitFor(goOn, 60_000)
  expect(runs()).toHaveLength(2)

  for (const backend of backends) backend.close()
  await vi.waitFor(() => expect(isRunning()).toBe(false), 60_000)

  // Somebody else's program may have its port by now.
  const heard: string[] = []
  // It notes each address that it is asked for, which shows below that the public key was not in
  // any of them.
  const stranger = createServer((request, response) => {
    heard.push(request.url!)
    response.end('I am your server')
  })
  await new Promise<void>((resolve) => stranger.listen(Number(new URL(url).port), '127.0.0.1', resolve))
  const late = createNodeBackend(environment)
  const found = await late.find()
  expect(found.url).not.toBe(url)
  expect(heard.join()).not.toContain(found.publicKey)
  late.close()
  stranger.close()
  // This ends the server at once instead of waiting until its patience with nobody there runs out.
  process.kill(process_(), 'SIGTERM')
  await vi.waitFor(() => expect(isRunning()).toBe(false), 60_000)
  rmSync(folder, { recursive: true })
})
