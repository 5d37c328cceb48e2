/*
 * Runs several cores against one local server and checks what each library holds once the devices
 * disagree: after a repair, while a tablet only receives, after a change of account, and around a
 * band. Each test starts from a phone and a tablet that share a new account and three synced
 * songs. The songs are then written on one side or the other, and the order of the syncs decides
 * who knows of what. Results are read straight from the SQLite files, so a core cannot hide a
 * difference.
 */
import { randomUUID } from 'node:crypto'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { startTestServer } from '../backend/local/startTestServer.ts'
import { libraryFile } from '../src/db/core/libraryFile.ts'
import { createMemoryBackend } from '../src/platform/memory/backend.ts'
import { createMemorySecrets } from '../src/platform/memory/secrets.ts'
import { nodeSqlite } from '../src/platform/node/sqlite.ts'
import type { SqlRow } from '../src/platform/sqlite.ts'
import type { RepairQuestion } from '../src/sync/model/libraryCare.ts'
import { openCoreIn } from './fixtures/openCoreIn.ts'

/**
 * One server serves all tests of the file. They stay apart because every account gets a random
 * address.
 */
let server: Awaited<ReturnType<typeof startTestServer>>
beforeAll(async () => {
  server = await startTestServer({ asksForConfirmation: false })
})
afterAll(() => server.close())

/** This machine may be busy. */
const until = (check: () => unknown) => vi.waitFor(check, 60_000)

/** A real core with a library on the disk. It can be closed and opened anew. */
function openDevice() {
  const home = mkdtempSync(join(tmpdir(), 'disagree-'))
  // The server is read at the time of the call, so a device can be opened only after beforeAll has
  // run, that is, inside a test.
  const { url, publicKey } = server
  // These two outlive the core: a restart hands the same backend and secrets to the next one,
  // together with the same folder.
  const machine = {
    backend: createMemoryBackend({ url, publicKey, isLocal: true }),
    secrets: createMemorySecrets(),
  }
  let core = openCoreIn(home, machine)
  // The variable is read when the test ends, so this closes the core of the last restart and not
  // the first one. It has to close before its folder goes.
  onTestFinished(async () => {
    await core.close()
    rmSync(home, { recursive: true })
  })
  /** What the file holds, whatever the core says of it. */
  const read = (sql: string, ...values: string[]): readonly SqlRow[] => {
    // Each read opens its own read-only connection and closes it again, so no handle stays on the
    // file when the folder is removed.
    const library = nodeSqlite.open(join(home, 'documents', libraryFile), { readOnly: true })
    try {
      return library.all(sql, values)
    } finally {
      library.close()
    }
  }
  // The title must exist, or reading a field of the result throws. Deleted rows count too, and of
  // two songs with one title an arbitrary one is taken.
  const find = (title: string) =>
    read('SELECT id, chordpro_text AS text FROM songs WHERE title = ?', title)[0]!
  const restart = async () => {
    await core.close()
    core = openCoreIn(home, machine)
  }
  return {
    core: () => core.offered,
    // A song made by write has its title as its text and shows as the title alone, such as
    // "Amber". Any other text is added, as in "Amber: new words", so a changed song cannot pass
    // for an unchanged one.
    songs: () =>
      read('SELECT title, chordpro_text AS text FROM songs WHERE deleted_at IS NULL ORDER BY title').map(
        ({ title, text }) => (text === title ? title : `${title}: ${text}`),
      ),
    idOf: (title: string) => String(find(title).id),
    // The titles of the setlists come first, then the ids of the songs that bands hold. Neither
    // query sorts, which is enough for the single row of each that the tests expect.
    ofBands: () => [
      read('SELECT title FROM setlists WHERE deleted_at IS NULL').map(({ title }) => title),
      read('SELECT song_id FROM band_songs WHERE deleted_at IS NULL').map((copy) => copy.song_id),
    ],
    write: (title: string) => void core.offered.library.createSongFromText({ title, text: title }),
    edit: (title: string, chordproText: string): void => {
      // The text in the file serves as the base of the draft, so the edit counts as made on the
      // newest saved version.
      const song = find(title)
      const { editor } = core.offered
      editor.keepDraft('window', String(song.id), { chordproText, baseText: String(song.text) })
      expect(editor.saveDraft('window', String(song.id))).toMatchObject({ outcome: 'saved' })
    },
    // For the ordinary case, in which syncNow has nothing to report. Where a test expects
    // "repaired", it calls syncNow itself.
    sync: async (): Promise<void> => {
      expect(await core.offered.sync.syncNow()).toBeNull()
    },
    /** After what ends with a restart. */
    reopen: async () => {
      // The wait concerns the old core, so it must come before restart puts a new one in its
      // place.
      await core.restarts
      await restart()
    },
    restart,
  }
}

const password = 'First-1'

async function openDevices() {
  const email = `${randomUUID()}@example.org`
  const [phone, tablet] = [openDevice(), openDevice()]
  await phone.core().account.signUp(email, password)
  for (const title of ['Amber', 'Birch', 'Cedar']) phone.write(title)
  await phone.sync()
  // The tablet signs in after the phone has sent its songs, so its first sync brings all three.
  await tablet.core().account.signInWithPassword(email, password)
  await tablet.sync()
  expect(tablet.songs()).toEqual(['Amber', 'Birch', 'Cedar'])
  return { email, phone, tablet }
}

test('a repaired library goes to the other devices after a question, and what it replaced can come back', async () => {
  const { phone, tablet } = await openDevices()
  tablet.write('Damson')
  await tablet.sync()
  phone.write('Elder')
  tablet.write('Fig')

  const question = await phone.core().sync.prepareRepair()
  // The phone has not synced since Damson reached the server. It counts Amber, Birch, Cedar and
  // its own unsent Elder as four songs here, and Damson as the one that would go.
  expect(question).toMatchObject({ songsHere: 4, songsToGo: { count: 1, titles: ['Damson'] } })
  expect(await phone.core().sync.repairLibrary(question as RepairQuestion)).toMatchObject({ failure: null })
  await phone.sync()
  expect(phone.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Elder'])

  expect(await tablet.core().sync.syncNow()).toBe('repaired')
  await until(() =>
    expect(tablet.core().sync.catchUpQuestion.peek()).toMatchObject({
      songsToGo: { count: 2, titles: ['Damson', 'Fig'] },
      unsent: 1,
    }),
  )
  // Being asked changes nothing yet: the tablet keeps its five songs until catchUp is called.
  expect(tablet.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson', 'Fig'])
  const outcome = await tablet.core().sync.catchUp()
  expect(outcome).toMatchObject({ failure: null })
  expect(tablet.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Elder'])
  expect(await tablet.core().sync.syncNow()).toBeNull()

  // Catching up has put the replaced library aside. The newest automatic backup must be the very
  // copy that the outcome names, because the test restores it by that name.
  const [copy] = tablet.core().backup.automatic.value
  expect(copy).toMatchObject({ reason: 'catchUp', name: (outcome as { safetyCopy: string }).safetyCopy })
  await tablet.core().backup.restoreAutoBackup(copy!.name)
  await tablet.reopen()
  expect(tablet.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson', 'Fig'])
  // Elder arrives and Fig stays, but Damson, which the repair took off the server, is held back as
  // a question. The phone gets it only after the answer "send" below.
  await tablet.sync()
  expect(tablet.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson', 'Elder', 'Fig'])
  await until(() =>
    expect(tablet.core().sync.leftItems.peek()).toMatchObject({
      reason: 'notOnServer',
      items: [{ title: 'Damson' }],
    }),
  )
  // She has not looked at it yet.
  await tablet.restart()
  await tablet.sync()
  await until(() => expect(tablet.core().sync.leftItems.peek()?.items).toHaveLength(1))
  expect(await tablet.core().sync.settleLeftItems('notOnServer', 'send')).toEqual({ done: 1, failure: null })
  await phone.sync()
  expect(phone.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson', 'Elder', 'Fig'])
})

test('a tablet that only receives sends first what was written before, and then shows what the phone sends', async () => {
  const { phone, tablet } = await openDevices()
  tablet.write('Damson')
  await tablet.core().sync.changeDirection('receiveOnly')
  // The chosen direction and the actual state differ for a while: Damson is still unsent, so
  // receivesOnly turns true only after the next sync.
  expect(tablet.core().sync.status.peek()).toMatchObject({ direction: 'receiveOnly', receivesOnly: false })
  await tablet.sync()
  expect(tablet.core().sync.status.peek().receivesOnly).toBe(true)
  await phone.core().preferences.change({ chordNotation: 'german' })
  await phone.sync()
  expect(phone.songs()).toContain('Damson')

  tablet.edit('Amber', 'Changed on the tablet')
  await tablet.sync()
  // The sync puts the text of the server back into Amber and keeps the edit as a song of its own.
  // It sorts right after Amber, and the phone does not see it until the tablet sends again.
  expect(tablet.songs()).toEqual([
    'Amber',
    expect.stringContaining('Changed on the tablet'),
    'Birch',
    'Cedar',
    'Damson',
  ])
  expect(tablet.core().preferences.uiPreferences.peek().chordNotation).toBe('german')
  await phone.sync()
  expect(phone.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson'])

  await tablet.core().sync.changeDirection('bidirectional')
  await tablet.sync()
  await phone.sync()
  expect(phone.songs()).toEqual(tablet.songs())
})

test('songs that another account has left on a device can be taken over, and both accounts keep theirs', async () => {
  const { email, phone, tablet } = await openDevices()
  const account = tablet.core().account
  await account.signOut()
  await account.signUp(`${randomUUID()}@example.org`, password)
  await tablet.sync()
  await until(() =>
    expect(tablet.core().sync.leftItems.peek()).toMatchObject({
      reason: 'otherAccount',
      items: { length: 3 },
    }),
  )
  expect(await tablet.core().sync.settleLeftItems('otherAccount', 'send')).toEqual({ done: 3, failure: null })
  expect(await tablet.core().sync.checkAgainstServer()).toMatchObject({ items: [] })

  await account.signOut()
  await account.signInWithPassword(email, password)
  await tablet.sync()
  // The file holds the songs of both accounts, and songs() does not tell them apart, so each title
  // shows twice. The phone, which knows the first account alone, still has three.
  expect(tablet.songs()).toEqual(['Amber', 'Amber', 'Birch', 'Birch', 'Cedar', 'Cedar'])
  await phone.sync()
  expect(phone.songs()).toEqual(['Amber', 'Birch', 'Cedar'])
})

test('a repair by a device that knows nothing of a band leaves the band its setlists and songs', async () => {
  const { phone, tablet } = await openDevices()
  const ben = openDevice()
  await ben.core().account.signUp(`${randomUUID()}@example.org`, password)
  for (const title of ['Damson', 'Elder']) phone.write(title)
  const { bands, setlists, sync } = phone.core()
  const bandId = await bands.createBand('The Ambers')
  await phone.sync()
  const { code } = await bands.createInvite(bandId, 'member', 24)
  await ben.core().bands.redeemInvite(code)
  const evening = setlists.createSetlist('Evening')
  setlists.addSongsToSetlist(evening, [phone.idOf('Damson')])
  setlists.assignSetlistToBand(evening, bandId)
  await phone.sync()
  const ofBand = [['Evening'], [phone.idOf('Damson')]]
  // The whole exchange is repeated until Ben has both the setlist and its song, since one round
  // may not be enough.
  await until(async () => {
    await phone.sync()
    await ben.sync()
    expect(ben.ofBands()).toEqual(ofBand)
  })

  const question = (await tablet.core().sync.prepareRepair()) as RepairQuestion
  // The tablet has not synced since Damson and Elder were written, so both count as songs to go.
  expect(question.songsToGo.count).toBe(2)
  expect(await tablet.core().sync.repairLibrary(question)).toMatchObject({ failure: null })
  await tablet.sync()
  await ben.sync()
  expect(ben.ofBands()).toEqual(ofBand)
  expect(tablet.ofBands()).toEqual(ofBand)
  // Damson is back after the sync because the setlist of the band needs it. Elder belongs to no
  // band and stays away.
  expect(tablet.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson'])

  expect(await sync.syncNow()).toBe('repaired')
  expect(await sync.catchUp()).toMatchObject({ failure: null })
  expect(phone.songs()).toEqual(['Amber', 'Birch', 'Cedar', 'Damson'])
  expect(phone.ofBands()).toEqual(ofBand)
})
