/*
 * Sends setlist files from one in-memory library to another and checks what arrives. `opened`
 * joins a test library to a memory platform, with maps in place of the transfers between page and
 * app. An archive comes either from a real export or from `fileOf`, which zips hand-written JSON,
 * and goes in through `receive`. The tests then look at the tables, the outbox and the folder of
 * sheets, both after imports that succeed and after ones that are refused.
 */
import { signal } from '@preact/signals-core'
import { strToU8 } from 'fflate'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { createSetlistFiles } from './setlistFiles.ts'
import { run as zipFiles } from './zipFiles.ts'

/**
 * Two calls give two separate libraries, as two musicians would have; one is closed when the test
 * that opened it finishes.
 */
const opened = () => {
  const platform = createMemoryPlatform()
  const { needs, db, outbox, close } = openTestLibrary(platform)
  onTestFinished(close)
  const { support } = platform.files
  const bodies = new Map<string, Uint8Array>()
  const offered = new Map<string, string>()
  const files = createSetlistFiles({
    ...needs,
    ...platform,
    appVersion: '1.0.29',
    signedInUserId: signal('me'),
    transfers: {
      // The address is the plain location of the file, so `fetch` below can read the export
      // without a server.
      offer: ({ location }) => location,
      withdraw: (address) => offered.delete(address),
      takeBody: async (name) => bodies.get(name)!,
    },
  })
  return {
    db,
    support,
    outbox,
    files,
    receive: (archive: Uint8Array) => {
      bodies.set('body', archive)
      return files.runSetlistBundleImport('body')
    },
    // A location begins with `/memory/`, while `support` takes paths relative to its own root.
    fetch: (address: string) => support.blocking.read(address.replace('/memory/', ''))!,
  }
}

/**
 * The relative path has to agree with the place where the test writes the bytes, or the export
 * would not find the sheet.
 */
const sheetOf = (id: string, sha256 = '') => ({
  songContentKind: 'sheet',
  attachmentJson: JSON.stringify({
    mime: 'image/png',
    originalName: 'Score.PNG',
    sha256,
    bytes: 1,
    previewKind: 'image',
    localRelativePath: `song_attachments/${id}/original.png`,
  }),
})

test('a setlist comes to another musician with songs and sheets, each of them once', async () => {
  const from = opened()
  // Months count from zero, so 11 is December; dividing by 1000 turns the milliseconds into
  // seconds.
  const noon = new Date(2026, 11, 31, 12).getTime() / 1000
  insertRow(from.db, setlists, { id: 'gig', title: 'New: Year', eventDate: noon, eventLocation: 'Mill' })
  insertRow(from.db, songs, { id: 'amber', title: 'Amber', chordproText: '[C]La', songKey: 'C', rating: 4 })
  // Both sheets have the same title and differ in their bytes, so matching by title alone would
  // wrongly make one song of them.
  for (const id of ['one', 'two']) {
    insertRow(from.db, songs, { id, title: 'Score', ...sheetOf(id) })
    from.support.blocking.write(`song_attachments/${id}/original.png`, `sheet ${id}`)
  }
  // Five entries name three songs, because `amber` and `one` stand twice. The notes repeat the
  // position, which lets the order be checked after the import.
  for (const [position, songId] of ['amber', 'one', 'amber', 'two', 'one'].entries())
    insertRow(from.db, setlistSongs, {
      id: `${position}`,
      setlistId: 'gig',
      songId,
      position,
      notes: `${position}`,
    })
  const { address, name } = (await from.files.exportSetlistBundle('gig'))!
  // The colon gives way to an underscore in the file name, while the title inside the file keeps
  // it.
  expect(name).toBe('New_ Year.vlsl')
  const archive = from.fetch(address)

  const to = opened()
  const imported = await to.receive(archive)
  expect(imported.setlist!.title).toBe('New: Year')
  // The ids come back in the order of the entries, so a repeated song shows as a repeated id.
  const [amber, one, again, two, oneAgain] = imported.songIds
  expect([again, oneAgain]).toEqual([amber, one])
  expect(new Set([amber, one, two]).size).toBe(3)
  // The setlist belongs to the receiver, whose signed-in user is `me`.
  expect(to.db.all('SELECT title, event_date, event_location, owner_id FROM setlists')).toEqual([
    { title: 'New: Year', event_date: noon, event_location: 'Mill', owner_id: 'me' },
  ])
  expect(to.db.all('SELECT song_id, notes FROM setlist_songs ORDER BY position')).toEqual(
    imported.songIds.map((song_id, at) => ({ song_id, notes: `${at}` })),
  )
  const sheet = (id: string) =>
    new TextDecoder().decode(to.support.blocking.read(`song_attachments/${id}/original.png`))
  expect([sheet(one!), sheet(two!)]).toEqual(['sheet one', 'sheet two'])
  // Three songs, one setlist and five entries make nine changes for the server.
  expect(to.outbox()).toHaveLength(3 + 1 + 5)

  // A second time there is a second setlist, and no further song.
  expect((await to.receive(archive)).songIds).toEqual(imported.songIds)
  // Still two folders after the second import: a sheet that is matched leaves no second copy.
  expect(to.support.blocking.names('song_attachments')).toHaveLength(2)
})

const manifest = { name: 'manifest.json', content: '{"format":"vlsl"}' }
/**
 * Further files stand beside the setlist in the archive, such as the bytes of an attachment.
 */
const fileOf = (setlist: object, ...files: { name: string; content: string }[]) =>
  zipFiles({
    files: [manifest, { name: 'setlist.json', content: JSON.stringify({ setlist }) }, ...files],
    modified: 1e12,
  })

test.each<[string, Uint8Array]>([
  ['a text', strToU8('Amber Road')],
  [
    'a backup',
    zipFiles({ files: [{ name: 'manifest.json', content: '{"format":"vlbk"}' }], modified: 1e12 }),
  ],
  ['a file without a setlist', zipFiles({ files: [manifest], modified: 1e12 })],
  ['a file that was cut off', fileOf({ title: 'Gig' }).subarray(0, 80)],
  ['an entry without a song', fileOf({ entries: [{ song: { title: 'A' } }, {}] })],
  ['a number where a text belongs', fileOf({ entries: [{ song: { title: 'A' } }, { song: { title: 5 } }] })],
])('%s is refused, and nothing of it stays', async (_, archive) => {
  // In the last two cases the first entry is a good song, so an import that wrote entries while
  // still checking them would leave `A` behind.
  const { db, receive, support } = opened()
  await expect(receive(archive)).rejects.toMatchObject({ name: 'NotASetlistFileError' })
  expect(db.all('SELECT id FROM songs UNION ALL SELECT id FROM setlists')).toEqual([])
  expect(support.blocking.names('song_attachments')).toEqual([])
})

test('the name of a sheet says nothing about its place', async () => {
  const { receive, support } = opened()
  // The name tries to climb two folders up and to land as `run.json` outside the folder of the
  // song.
  const attachment = {
    storageIndex: 0,
    mime: 'image/png',
    originalName: '../../run.json',
    previewKind: 'image',
  }
  const song = { title: 'A', contentKind: 'sheet', attachment }
  const { songIds } = await receive(
    fileOf({ entries: [{ song }] }, { name: 'attachments/0.bin', content: 'x' }),
  )
  // Of `../../run.json` the extension alone survives: the sheet lies as `original.json` in the
  // folder of its song, and nothing appears beside `song_attachments`.
  expect(support.blocking.names()).toEqual(['song_attachments'])
  expect(support.blocking.names(`song_attachments/${songIds[0]}`)).toEqual(['original.json'])
})
