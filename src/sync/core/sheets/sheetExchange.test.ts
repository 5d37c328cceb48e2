/*
 * Runs the sheet exchange of several devices of one account against a local test server. Each
 * device has its own library, files in memory and a key that can pause, while pushing and pulling
 * the song itself is done by small helpers here. The tests follow a file from one device over the
 * bucket to the others, and cover replacement on the way, lost or wrong files, a foreign key and
 * the size limit.
 */
import { createHash } from 'node:crypto'
import { signal } from '@preact/signals-core'
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest'
import { startTestServer } from '../../../../backend/local/startTestServer.ts'
import { createE2eeKeyring, type E2eeKeyring } from '../../../account/core/e2eeKeyring.ts'
import { openTestLibrary } from '../../../db/core/openTestLibrary.ts'
import { upsertRow } from '../../../db/core/writeRows.ts'
import { songs } from '../../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../../platform/memory/platform.ts'
import { nodeRandom } from '../../../platform/node/random.ts'
import { parseAttachmentDescriptor } from '../../../song/model/attachmentDescriptor.ts'
import { lastReadRevision, writeCursor } from '../readRevisions.ts'
import { noteArrivedSheets } from './downloadState.ts'
import { createSheetExchange } from './sheetExchange.ts'

let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.close())

const digest = (content: string | Uint8Array) => createHash('sha256').update(content).digest('hex')

/**
 * Gives each account a name of its own, "Ada1", "Ada2" and so on, because all tests share one
 * server.
 */
let musicians = 0

/** One account with one song, and its devices. */
async function openAccount() {
  const { id: userId, client } = await server.addMusician(`Ada${++musicians}`)
  const key = createE2eeKeyring(nodeRandom.bytes(32), { random: nodeRandom })
  const songId = `score-${userId}`
  const path = `song_attachments/${songId}/original.pdf`
  const object = `${userId}/${songId}/original.bin`
  const bucket = client.storage.from('song-attachments')

  // Without a "remote" part, as the file has not been sent yet. The digest and length are those of
  // the readable content.
  const describe = (content: string | Uint8Array) =>
    JSON.stringify({
      mime: 'application/pdf',
      originalName: 'Score.pdf',
      sha256: digest(content),
      bytes: content.length,
      localRelativePath: path,
      previewKind: 'pdf',
    })
  const readServerSong = async () => {
    const { data } = await client.from('songs').select('attachment_json').eq('id', songId).maybeSingle()
    return data && (await key.decryptColumnValue(data.attachment_json))!
  }

  const newDevice = () => {
    const { files, ...platform } = createMemoryPlatform()
    const { needs, db, outbox, close } = openTestLibrary({ files, ...platform })
    onTestFinished(close)
    // Tests change these fields while the exchange exists. The closures below read them at each
    // call, so a change takes effect at once.
    const device = { client, meanwhile: async () => {}, keepsOwn: false }
    /** Files pass through it, columns don't. */
    const slowKey: E2eeKeyring = {
      ...key,
      // The readable content has already been handed over when the pause begins, so what happens
      // in it comes too late for this upload.
      encryptBytes: async (plain) => {
        await device.meanwhile()
        return key.encryptBytes(plain)
      },
      // Likewise the box has already been fetched, and the pause falls before the file is written
      // here.
      decryptBytes: async (box) => {
        await device.meanwhile()
        return key.decryptBytes(box)
      },
    }
    const keyring = signal<E2eeKeyring | undefined>(slowKey)
    const exchange = createSheetExchange({
      ...needs,
      files,
      keyring,
      signedInUserId: signal(userId),
      ensureBackendClient: async () => device.client,
      keepsOwnSheet: () => device.keepsOwn,
    })
    const writeSong = (attachmentJson: string) =>
      upsertRow(db, songs, { id: songId, title: 'Score', songContentKind: 'sheet', attachmentJson })
    // Object.assign returns the same object that the closures hold. With a copy, setting
    // "meanwhile" or "client" in a test would do nothing.
    return Object.assign(device, exchange.offered, {
      keyring,
      outbox,
      /** As an import leaves it. */
      put: async (content: string | Uint8Array) => {
        await files.support.write(path, content)
        writeSong(describe(content))
      },
      // Takes the place of the real push: it sends the local description as it is, so one without
      // "remote" also removes that on the server. The cursor then moves to the new revision, as if
      // the device had read its own write.
      push: async () => {
        const { json } = db.get<{ json: string }>('SELECT attachment_json AS json FROM songs')!
        const closed = {
          title: await key.encryptColumnValue('Score'),
          attachment_json: await key.encryptColumnValue(json),
        }
        const row = { id: songId, owner_id: userId, song_content_kind: 'sheet', ...closed }
        const { data } = await client.from('songs').upsert(row).select('sync_rev').single().throwOnError()
        writeCursor(db, userId, 'songs', data.sync_rev)
      },
      // Writes only the song and notes its sheet as arrived; the file comes with the next
      // exchange. The cursor stays where it is.
      pull: async () => {
        const json = await readServerSong()
        if (!json) return
        writeSong(json)
        noteArrivedSheets(db, [songId])
      },
      exchange: () => exchange.exchangeSheets({ sends: true, receives: true }),
      // A new map each time, so that no revision remembered from an earlier call is used.
      lastRead: () => lastReadRevision(db, { userId, known: new Map() }, 'songs', songId),
      file: () => files.support.readText(path),
      failure: () => db.get('SELECT last_error AS said, attempts FROM attachment_download_state'),
    })
  }
  return {
    newDevice,
    bucket,
    object,
    songId,
    serverRevision: async () =>
      (await client.from('songs').select('sync_rev').eq('id', songId).single().throwOnError()).data.sync_rev,
    serverSheet: async () => parseAttachmentDescriptor(await readServerSong())!,
  }
}

test('a sheet reaches the other devices of its account, and the server cannot read it', async () => {
  const { newDevice, serverSheet, serverRevision, bucket, object, songId } = await openAccount()
  const [phone, tablet, laptop] = [newDevice(), newDevice(), newDevice()]
  await phone.put('Waltz')
  // The server does not have the song yet, so the file must not be uploaded.
  await phone.exchange()
  expect((await bucket.exists(object)).data).toBe(false)

  await phone.push()
  // Pulled before the file is sent, so this device keeps a description without "remote" until the
  // end of the test.
  await laptop.pull()
  await phone.exchange()
  const box = Buffer.from(await (await bucket.download(object)).data!.arrayBuffer())
  expect(box.includes('Waltz')).toBe(false)
  const { remote } = await serverSheet()
  // The 5 bytes of "Waltz" become 33 once closed, and the digest is that of the closed box.
  expect(remote).toMatchObject({ bucket: 'song-attachments', object, encBytes: 33, encSha256: digest(box) })
  expect(phone.outbox()).toEqual([])
  // It can be deleted for good: nobody else has changed it.
  expect(phone.lastRead()).toBe(await serverRevision())

  // The second round finds the file already in place. It must leave no failure behind and not
  // announce the sheet again, which is why the serial is still 1 afterwards.
  for (const _ of [1, 2]) {
    await tablet.pull()
    await tablet.exchange()
    expect([await tablet.file(), tablet.failure()]).toEqual(['Waltz', undefined])
  }
  expect(tablet.arrivedSheet.value).toEqual({ songId, serial: 1 })

  // It has not heard yet that the file has come.
  await laptop.exchange()
  expect(await laptop.file()).toBeUndefined()
  // The laptop has not pulled again, so the reference can only come from the server's present
  // description.
  expect([await laptop.fetchSheet(songId), await laptop.file()]).toEqual(['downloaded', 'Waltz'])
})

test('a sheet that is replaced while its file travels stays the new one, here and there', async () => {
  const { newDevice, serverSheet } = await openAccount()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.put('Waltz')
  await phone.push()
  // Runs inside the phone's upload, after it has read "Waltz". The tablet's new description
  // reaches the server first, and the phone must not add its reference to it.
  phone.meanwhile = async () => {
    await tablet.put('Polka')
    await tablet.push()
  }
  await phone.exchange()
  expect(await serverSheet()).toMatchObject({ sha256: digest('Polka'), remote: null })

  // Of the same length: only its digest tells that the phone still has the old one.
  phone.meanwhile = async () => {}
  // Now the tablet sends the file of "Polka", so that the phone's pull brings a reference it can
  // follow.
  await tablet.exchange()
  await phone.pull()
  await phone.exchange()
  expect(await phone.file()).toBe('Polka')

  const laptop = newDevice()
  await laptop.pull()
  // Changes both the file and the local song during the download, so the "Waltz" that arrives is
  // no longer wanted.
  laptop.meanwhile = () => laptop.put('Tango')
  await laptop.exchange()
  expect(await laptop.file()).toBe('Tango')
})

test('where the musician keeps her own sheet, that of the song does not come', async () => {
  const { newDevice } = await openAccount()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.put('Waltz')
  await phone.push()
  await phone.exchange()
  await tablet.put('Waltz with fingerings')
  // The pull brings back the description of "Waltz" while the tablet's other file stays, so the
  // digests differ and only keepsOwnSheet holds the download back.
  await tablet.pull()
  tablet.keepsOwn = true
  await tablet.exchange()
  expect(await tablet.file()).toBe('Waltz with fingerings')
  tablet.keepsOwn = false
  // Notes the sheet as arrived once more, so that the exchange has a reason to look at it.
  await tablet.pull()
  await tablet.exchange()
  expect(await tablet.file()).toBe('Waltz')
})

test('only a file that is gone for sure is given up, and who has it sends it again', async () => {
  const { newDevice, serverSheet, bucket, object, songId } = await openAccount()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.put('Waltz')
  await phone.push()
  await phone.exchange()
  await phone.pull()
  await tablet.pull()

  const signedIn = tablet.client
  // A client that is not signed in sees no file, though it exists. That must count as a plain
  // failure and leave the reference for the others.
  tablet.client = server.newClient()
  expect(await tablet.fetchSheet(songId)).toBe('failed')
  expect((await serverSheet()).remote).not.toBeNull()

  tablet.client = signedIn
  // Two ways to lose the file: the object is gone, or it opens with the right key but holds five
  // zero bytes, which do not match the song's digest.
  const lose = {
    missing: () => bucket.remove([object]),
    mistaken: async () =>
      bucket.upload(object, await phone.keyring.value!.encryptBytes(new Uint8Array(5)), { upsert: true }),
  }
  for (const [what, happen] of Object.entries(lose)) {
    await happen()
    await tablet.pull()
    await tablet.exchange()
    // The name of the case is part of the comparison, so that a failure tells which one it was.
    expect([what, (await serverSheet()).remote, await tablet.file()]).toEqual([what, null, undefined])
    await phone.pull()
    // The phone learns that the reference is gone and uploads its file again. The next case, and
    // the check after the loop, start from that state.
    await phone.exchange()
  }
  await tablet.pull()
  await tablet.exchange()
  expect([await tablet.file(), tablet.failure()]).toEqual(['Waltz', undefined])
})

test('a sheet that another key has closed is not there, and says why', async () => {
  const { newDevice, songId } = await openAccount()
  const [phone, tablet] = [newDevice(), newDevice()]
  await phone.put('Waltz')
  await phone.push()
  await phone.exchange()
  await tablet.pull()
  // Replaced only after the pull, which opens the song with the account's own key, so the
  // description here is readable and the file is not.
  tablet.keyring.value = createE2eeKeyring(nodeRandom.bytes(32), { random: nodeRandom })
  for (const attempts of [1, 2]) {
    expect(await tablet.fetchSheet(songId)).toBe('wrongKey')
    // Both tries share one row for the song, whose count goes from 1 to 2.
    expect(tablet.failure()).toEqual({ said: expect.stringContaining('different key'), attempts })
  }
})

test('the largest sheet fits, and a larger one stays', async () => {
  const { newDevice, serverSheet } = await openAccount()
  const phone = newDevice()
  // The limit is 25 * 2 ** 20 = 26,214,400 bytes of readable content. One byte more leaves the
  // song without a reference, and exactly that many get one.
  for (const [more, arrives] of [
    [1, false],
    [0, true],
  ] as const) {
    await phone.put(new Uint8Array(25 * 2 ** 20 + more))
    await phone.push()
    await phone.exchange()
    expect((await serverSheet()).remote !== null).toBe(arrives)
  }
})
