/*
 * Runs the Supabase sync server against a test backend that all tests here share, with a new
 * musician for each test. The first test takes one song through insertion, change, reading and
 * purge; its later steps use the revisions that earlier ones returned, so their order matters. The
 * second provokes failures and compares their whole text, signing out and aborting last because
 * the calls before need a live session.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { startTestServer } from '../../../backend/local/startTestServer.ts'
import { createSupabaseSyncServer } from './supabaseSyncServer.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.close())

const connect = async (name: string) => {
  const { client, id } = await server.addMusician(name)
  const cycle = new AbortController()
  return { client, id, cycle, sync: createSupabaseSyncServer(client, cycle.signal) }
}

test('rows and markers go to the server and come back', async () => {
  const { sync } = await connect('Ann')
  const song = { id: 'a', title: 'A', created_at: '2026-01-01T00:00:00.000Z' }
  const [inserted] = await sync.insertRows('songs', [song], 0)
  expect(inserted).toEqual({ id: 'a', outcome: 'inserted', revision: expect.any(Number), previous: 0 })
  const change = { id: 'a', fields: { title: 'B' }, changedAt: Date.now() }
  // One call carries three changes, and each gets its own outcome in the same order: a mismatched
  // revision does not hold up the change after it.
  const outcomes = await sync.changeRows('songs', [
    { ...change, expectedRevision: 1e6 },
    change,
    { ...change, id: 'b' },
  ])
  expect(outcomes.map(({ outcome }) => outcome)).toEqual(['newer', 'written', 'missing'])
  const read = { songs: 0, sync_purges: 0 }
  const { now, ...news } = await sync.readNews(read)
  expect(news).toEqual({
    generation: 1,
    tables: [{ table: 'songs', rows: [expect.objectContaining({ id: 'a', title: 'B' })] }],
    purges: [],
    isComplete: true,
  })
  expect(Math.abs(now - Date.now())).toBeLessThan(60_000)
  const [row] = await sync.readRows('songs', 'id', ['a', 'b'])
  expect(row!.sync_rev).toBe(outcomes[1]!.revision)

  // The change has raised the revision above that of the insertion, so the row stays. With its
  // present revision it goes, and a further call finds it gone, which counts as purged too.
  expect(await sync.purgeRow('songs', 'a', inserted!.revision!)).toBe(false)
  expect(await sync.purgeRow('songs', 'a', row!.sync_rev)).toBe(true)
  expect(await sync.purgeRow('songs', 'a', 0)).toBe(true)
  expect(await sync.readNews(read)).toMatchObject({
    tables: [],
    purges: [{ table: 'songs', id: 'a', revision: expect.any(Number) }],
  })
})

test('a failure says whether it passes, and nothing of what was sent', async () => {
  const { sync, client, cycle, id } = await connect('Ben')
  const failure = (call: Promise<unknown>) =>
    call.then(
      () => 'none',
      (error) => String(error),
    )
  const noColumn = sync.readRows('songs', 'secret', ['a song'])
  expect(await failure(noColumn)).toBe('SyncServerError: refused (42703)')
  expect(await failure(sync.removeFile('song-attachments', [id, 'a', 'original.bin']))).toBe('none')
  await client.auth.signOut()
  expect(await failure(sync.readNews({}))).toBe('SyncServerError: signedOut (42501)')
  cycle.abort()
  expect(await failure(sync.readNews({}))).toBe('SyncServerError: offline')
})
