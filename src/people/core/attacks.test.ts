/*
 * Sends a local test server what the app itself would not send, and checks that the server refuses
 * it or that the receiving side copes. All tests share one server, so each makes its own
 * musicians. `ask` goes past the app's operations straight to a server function; the last test
 * turns this round and gives the receiver a made-up answer with a download that has no end.
 */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { type Musician, startTestServer } from '../../../backend/local/startTestServer.ts'
import { connect, newMusician } from '../../../tests/fixtures/newMusician.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer({ asksForConfirmation: false })
})
afterAll(() => server.close())

/** As a client that somebody has changed: whatever it likes to ask. */
async function ask({ client }: Pick<Musician, 'client'>, name: string, body: object) {
  const { data, error } = await client.functions.invoke(name, { body })
  // For a refusal the error's context is the HTTP response, whose body holds the server's code.
  // Returning it as data lets the tests compare it like any answer.
  return error ? await error.context.json() : data
}

test('a stranger who guesses codes has 5 tries a minute and 50 a day, and a right one helps him no more', async () => {
  const [ann, eve] = [await newMusician(server, 'Ann'), await server.addMusician('Eve')]
  const { code } = await ann.createConnectCode()
  const redeem = async (code: string) => (await ask(eve, 'direct-connect', { action: 'redeem', code })).error
  const triesUntilStopped = async () => {
    let tries = 0
    // WRONG0 to WRONG4 are answered with `code_invalid` and the sixth guess with another code, so
    // the count is 5.
    while ((await redeem(`WRONG${tries}`)) === 'code_invalid') tries++
    return tries
  }
  // Time passes by moving the recorded tries back, not by waiting. All of them move, so those of
  // earlier rounds add up within the day.
  const letPass = (time: string) =>
    server.transact('server', (sql) =>
      sql(`update private.code_tries set tried_at = tried_at - interval '${time}'`),
    )
  const tries: number[] = []
  // Ends with the first round that gets no try at all. Ten rounds of 5 make 50; in the eleventh
  // the minute has passed, but the day's limit stops the first guess.
  while (tries.at(-1) !== 0) {
    tries.push(await triesUntilStopped())
    await letPass('1 minute')
  }
  expect(tries).toEqual([...Array(10).fill(5), 0])
  expect(await redeem(code)).toBe('rate_limited')
  await letPass('1 day')
  // Only the tries were aged and not the code, which is therefore still good once the day's limit
  // is lifted.
  expect(await redeem(code)).toBeUndefined()
})

test('what a changed client sends harms no library: it is refused, or harmless once it is there', async () => {
  const [ben, eve] = [await newMusician(server, 'Ben'), await newMusician(server, 'Eve')]
  await connect(ben, eve)
  const client = await eve.account.ensureBackendClient()
  const send = async (kind: string, payload_json: object, attachments: object[] = []) => {
    const recipient_ids = [ben.id]
    const body = { action: 'send', recipient_ids, kind, payload_json, attachments }
    return await ask({ client }, 'share-transfer', body)
  }
  // Gives back the result or, on failure, the code of the error. A share that failed stays in the
  // inbox, so it is declined here; otherwise the next `take` might pick up the old one.
  const take = async (): Promise<unknown> => {
    await ben.refreshInbox()
    const [share] = ben.shared()
    const taken = await ben.receiveShare(share!.id).catch(({ code, message }) => code ?? message)
    if (typeof taken === 'string') await ben.declineShare(share!.id)
    expect(ben.shared()).toEqual([])
    return taken
  }
  // The 5 bytes fit the text `sheet` that is uploaded further down.
  const sheet = { index: 0, sha256: 'any', bytes: 5 }
  const attachment = { storageIndex: 0, mime: 'image/png', previewKind: 'image' }
  const score = (originalName: unknown) => ({
    song: { title: 'Score', contentKind: 'sheet', attachment: { ...attachment, originalName } },
  })

  expect(await send('song', score('a.png'), [{ ...sheet, bytes: 2 ** 30 }])).toMatchObject({
    error: 'invalid_request',
  })
  // Announced as small, and larger on its way.
  const large = await send('song', score('a.png'), [sheet])
  const [{ signed_url: address }] = large.shares[0].upload_urls
  // One byte more than 25 MiB, where 5 bytes were announced: the address goes by what really
  // comes. The share is left without its sheet, so the inbox does not offer it.
  expect((await fetch(address, { method: 'PUT', body: new Uint8Array(25 * 2 ** 20 + 1) })).ok).toBe(false)
  await ben.refreshInbox()
  expect(ben.shared()).toEqual([])

  const wrong = [
    ['song', { song: { title: 5 } }],
    ['song', { song: { title: 'Fast', tempo: 'fast' } }],
    ['song', { song: [] }],
    ['setlist', { setlist: { title: 'Gig', entries: 'many' } }],
    ['setlist', { setlist: { title: 'Gig', entries: [{ song: { title: 'First' } }, { song: null }] } }],
    ['setlist', { setlist: { title: 'Gig', entries: Array(5001).fill({ song: {} }) } }],
  ] as const
  for (const [kind, payload] of wrong) {
    await send(kind, payload)
    expect(await take()).toBe('damaged_share')
  }
  // Nothing of a damaged share is kept, not even the good first song of the setlist whose second
  // is `null`.
  expect(ben.songs()).toEqual([])

  const { shares } = await send('song', score('../../../preferences.json'), [sheet])
  await fetch(shares[0].upload_urls[0].signed_url, { method: 'PUT', body: 'sheet' })
  expect(await take()).toMatchObject({ songs: 1 })
  const files = await ben.files.list('', { deep: true })
  // Of the sender's file name only the ending survives: `../../../preferences.json` becomes
  // `original.json` in a folder of its own, and the preferences stay as they were.
  expect(files.filter(({ kind }) => kind === 'file').map(({ path }) => path)).toEqual([
    'preferences.json',
    expect.stringMatching(/^song_attachments\/[-0-9a-f]{36}\/original\.json$/),
  ])
  expect(await ben.files.readText('preferences.json')).not.toBe('sheet')

  // The server says what it is: the payload may claim something else, or nothing.
  await send('song', { kind: 'setlist', song: { title: 'Bare' } })
  expect(await take()).not.toHaveProperty('setlist')
  expect(ben.songs()).toEqual(['Bare', 'Score'])
})

test('a sheet that never ends is left where it is', async () => {
  let sent = 0
  const endless = createServer((_, answer) => {
    const pour = () => {
      // `write` returns false when the buffer is full. The loop then rests until `drain`, so the
      // endless answer does not fill the memory.
      while (!answer.destroyed && answer.write(Buffer.alloc(2 ** 20))) sent++
    }
    answer.on('drain', pour)
    pour()
  })
  await new Promise<void>((resolve) => void endless.listen(0, '127.0.0.1', resolve))
  onTestFinished(() => void endless.close())
  const ben = await newMusician(server, 'Ben')
  const address = `http://127.0.0.1:${(endless.address() as AddressInfo).port}`
  ben.network.answers = (request) =>
    request.includes('"accept"')
      ? { kind: 'song', payload: { song: {} }, downloads: [{ index: 0, signed_url: address }] }
      : undefined
  await expect(ben.receiveShare('share')).rejects.toThrow()
  expect(ben.songs()).toEqual([])
  const connections = () => new Promise((resolve) => endless.getConnections((_, count) => resolve(count)))
  // A rejected promise is not enough: the receiver must also hang up, or the download would go on
  // behind its back.
  await vi.waitFor(async () => expect(await connections()).toBe(0), 20_000)
  expect(sent).toBeLessThan(60)
})
