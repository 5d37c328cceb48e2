/*
 * Runs the storage service through the real client against one local server, which the tests
 * share. They stay independent by using paths of their own, while the steps within a test build on
 * each other. They check ownership, the size limit, sending without reading, and signed addresses.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type Musician, startTestServer } from '../startTestServer.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
let ada: Musician
let ben: Musician

beforeAll(async () => {
  // Small enough that one byte more or less can be tested.
  server = await startTestServer({ fileSizeLimit: 1000 })
  ada = await server.addMusician('Ada')
  ben = await server.addMusician('Ben')
})
afterAll(() => server.close())

const songs = ({ client }: Musician) => client.storage.from('song-attachments')
const pdf = { contentType: 'application/pdf', upsert: true }

test('a file is kept, replaced and removed by its owner, and is absent for all others', async () => {
  const path = `${ada.id}/song 1/original.bin`
  expect((await songs(ada).upload(path, Buffer.from('first'), pdf)).data).toMatchObject({ path })
  expect((await songs(ada).upload(path, new Blob(['second']), pdf)).error).toBeNull()
  expect(await (await songs(ada).download(path)).data?.text()).toBe('second')
  // The name is taken and upsert is off, so the insert hits the unique key, which becomes 409. The
  // status is compared as text because the body carries it so.
  expect((await songs(ada).upload(path, 'third', { upsert: false })).error).toMatchObject({
    statusCode: '409',
  })
  expect((await songs(ada).exists(path)).data).toBe(true)

  expect((await songs(ben).exists(path)).data).toBe(false)
  expect((await songs(ben).download(path)).error).toBeTruthy()
  expect((await songs(ben).upload(path, 'mine', pdf)).error).toMatchObject({ statusCode: '403' })
  // Deleting what one may not touch is no error; the answer just lists no rows. Ada's own removal
  // below then still finds the file.
  expect((await songs(ben).remove([path])).data).toEqual([])

  expect((await songs(ada).remove([path])).data).toHaveLength(1)
  expect((await songs(ada).exists(path)).data).toBe(false)
})

test('a file that is too large is refused', async () => {
  const path = `${ada.id}/large/original.bin`
  expect((await songs(ada).upload(path, Buffer.alloc(1001), pdf)).error).toMatchObject({ statusCode: '413' })
  // The limit itself is allowed: 1000 bytes pass, 1001 do not.
  expect((await songs(ada).upload(path, Buffer.alloc(1000), pdf)).error).toBeNull()
})

test('whoever reports a fault sends files without reading any, also without an account', async () => {
  const reports = server.newClient().storage.from('support-attachments')
  expect((await reports.upload('anon/1/log.txt', 'log')).error).toBeNull()
  expect((await reports.upload('anon/1/log.txt', 'other log')).error).toBeTruthy()
  expect((await reports.download('anon/1/log.txt')).error).toBeTruthy()
  expect((await reports.upload(`${ada.id}/log.txt`, 'log')).error).toMatchObject({ statusCode: '403' })
})

test('a signed address does one thing with one file', async () => {
  const shares = server.newClient(server.serviceKey).storage.from('shares')
  const { data: upload } = await shares.createSignedUploadUrl('share/0')
  const headers = { 'content-type': 'application/pdf' }
  const put = (address: string) => fetch(address, { method: 'PUT', headers, body: 'notes' })
  // The token still names share/0, so it does not fit the changed path.
  expect((await put(upload!.signedUrl.replace('share/0', 'share/1'))).status).toBe(400)
  expect((await put(upload!.signedUrl)).status).toBe(200)
  // Signing a download looks for the row first, so this works only after the upload above.
  const { data: download } = await shares.createSignedUrl('share/0', 60)
  const answer = await fetch(download!.signedUrl)
  expect([answer.headers.get('content-type'), await answer.text()]).toEqual(['application/pdf', 'notes'])
  // The same file, but the token was signed for a download.
  expect((await put(download!.signedUrl.replace('object/sign', 'object/upload/sign'))).status).toBe(400)
  // Nor does it open anything else.
  const { token } = upload!
  // An upload token is a signed JWT as well, so it is tried here as a login.
  const stolen = { apikey: server.publicKey, authorization: `Bearer ${token}` }
  expect((await fetch(`${server.url}/rest/v1/genres`, { headers: stolen })).status).toBe(401)
})
