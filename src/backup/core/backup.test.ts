/*
 * Exercises backup, restore and automatic copies from end to end, with real SQLite files in a
 * temporary folder and the memory platform for the rest. `openDevice` assembles a device around a
 * named folder, so opening the same name again finds what was left on the disk. A restore shows
 * only after the device is closed and opened anew, which `startAnew` does after checking that the
 * app was asked to. `backupOfOther` supplies most tests with an archive made by a second device.
 * The variables `home`, `room` and `device` are shared and set afresh before each test.
 */
import { mkdtempSync, readFileSync, rmSync, truncateSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { signal } from '@preact/signals-core'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { createCustomTunings } from '../../chords/core/customTunings.ts'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { schemaVersion } from '../../db/core/migrateLocalDatabase.ts'
import { openLibrary } from '../../db/core/openLibrary.ts'
import { unfinishedRestore } from '../../db/core/readyRestore.ts'
import { createSafetyCopies } from '../../db/core/safetyCopies.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { syncChangeLogs } from '../../db/model/tables/syncChangeLogs.ts'
import type { ArchiveSource } from '../../platform/archives.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openFolder } from '../../platform/node/files.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createPreferences } from '../../state/core/preferences.ts'
import { createBackup } from './backup.ts'

const sheet = 'song_attachments/amber/original.pdf'
const take = 'audio_imports/take.ogg'

let home: string
/**
 * The free space that the archives report. It is read at each call, so a test can lower it while a
 * device is open.
 */
let room: number
let device: ReturnType<typeof openDevice>

beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'backup-'))
  room = Infinity
  device = openDevice()
})
afterEach(() => {
  // The database is closed first, because some systems refuse to delete files that are open.
  device.close()
  rmSync(home, { recursive: true })
})

/** A device with a library on the disk. `file` is what its page has sent, or will save. */
function openDevice(name = 'device') {
  // The support folder lies inside the documents folder of the same device, and both hang on
  // `name`.
  const files = { documents: openFolder(join(home, name)), support: openFolder(join(home, name, 'support')) }
  // New at each opening, so whatever a test finds after `startAnew` has come from the disk.
  const machine = createMemoryPlatform()
  const archives = { ...machine.archives, room: async () => room }
  const platform = { ...machine, archives, files, sqlite: nodeSqlite }
  const log = { logEvent: () => {}, logBasic: () => {}, logEventUngated: () => {} } as never
  const store = openPreferencesStore(files.support, (_, error) => expect.fail(String(error)))
  const releases: (() => void)[] = []
  // Start tasks are collected instead of run, so the automatic backup happens only in a test that
  // calls `runTasks`.
  const tasks: (() => Promise<unknown>)[] = []
  const needs = {
    platform,
    log,
    appVersion: '1.0.29',
    captureIncident: () => {},
    onClose: (release: () => void) => void releases.push(release),
    afterStart: (_: string, task: () => Promise<unknown>) => void tasks.push(task),
    reportListenerError: (error: unknown) => expect.fail(String(error)),
  }
  const { db, restore, close } = openLibrary({ ...needs, ...platform })
  const preferences = createPreferences({ store, log })
  const signedInUserId = signal(undefined)
  const tunings = createCustomTunings({
    ...needs,
    ...machine,
    db,
    store,
    signedInUserId,
    noteUnreadableData: () => {},
  })
  const safetyCopies = createSafetyCopies({ ...needs, platform })
  let startsAnew = false
  const backup = createBackup({
    ...needs,
    ...preferences,
    ...tunings,
    db,
    restore,
    preferences,
    safetyCopies,
    signedInUserId,
    transfers: {
      // The address is simply the path on the disk, which lets a test read the finished archive
      // with `readFileSync`.
      offer: ({ location }) => location,
      withdraw: () => {},
      takeFile: (body) => {
        // Opening works on a copy, so the same backup file can be opened several times.
        files.support.blocking.write('incoming/file', readFileSync(body))
        return 'incoming/file'
      },
    },
    startAnew: () => {
      // Only noted here. The test itself has to close and reopen the device.
      startsAnew = true
    },
  })
  return {
    db,
    files,
    preferences,
    tunings,
    backup,
    close: () => {
      // `splice` empties the list, so no release runs twice.
      for (const release of releases.splice(0)) release()
      close()
    },
    startsAnew: () => startsAnew,
    runTasks: () => Promise.all(tasks.map((task) => task())),
    read: (path: string) => files.support.blocking.read(path)?.toString(),
    tuningNames: () => tunings.customChordTunings.value.map(({ name }) => name),
    // Songs in the trash are listed too, which is why `Gone` turns up in expectations.
    titles: () =>
      db.all<{ title: string }>('SELECT title FROM songs ORDER BY title').map(({ title }) => title),
  }
}

/** It hardly becomes smaller in an archive. */
const longText = (seed: number) =>
  Array.from({ length: 900 }, (_, word) => `[C]${Math.sin(seed + word)}`).join(' ')

/** What the app does after a restore. */
function startAnew(): void {
  // Fails if the restore never asked for a new start, before the device is replaced.
  expect(device.startsAnew()).toBe(true)
  device.close()
  device = openDevice()
}

const all = { keepDeletedSongs: true, includeAudio: true, restorePreferences: true }

/** A backup of another device with one song in use and one in the trash. */
async function backupOfOther(options = all): Promise<string> {
  // Uses the folder `other` again if a test has already filled it, so those songs end up in the
  // backup as well.
  const other = openDevice('other')
  insertRow(other.db, songs, { id: 'amber', title: 'Amber', songContentKind: 'sheet' })
  insertRow(other.db, songs, { id: 'gone', title: 'Gone', deletedAt: 1 })
  // An entry for the song in the trash. It must disappear together with the song when deleted
  // songs are left out.
  insertRow(other.db, setlistSongs, { id: 'entry', setlistId: 'gig', songId: 'gone', position: 0 })
  // These two values belong to one device and must not travel with the backup.
  writeAppMeta(other.db, 'device_id', 'other')
  writeAppMeta(other.db, 'sync_direction', 'receive_only')
  other.files.support.blocking.write(sheet, 'a sheet')
  other.files.support.blocking.write(take, 'a take')
  const madeThere = { fontColorPalette: [0xff123456], tagsFeatureEnabled: false }
  await other.preferences.change({ themeMode: 'dark', ...madeThere })
  await other.tunings.addCustomTuning('guitar', 'Open D', [2, 9, 2, 6, 9, 2])
  const { address, name } = (await other.backup.writeBackupArchive(options))!
  const file = join(home, name)
  // Copied out of the other device's folder, as a user would carry the file over.
  writeFileSync(file, readFileSync(address))
  other.close()
  return file
}

test('another device takes over library, sheets, audio and preferences, and stays itself', async () => {
  insertRow(device.db, songs, { id: 'old', title: 'Old' })
  writeAppMeta(device.db, 'device_id', 'this one')
  device.files.support.blocking.write('song_attachments/old/original.pdf', 'old')
  const content = await device.backup.open(await backupOfOther())
  expect(content).toMatchObject({
    categories: { songs: 0, sheet_songs: 1 },
    deletedSongCount: 1,
    hasPreferences: true,
  })
  // Opening a backup only looks into it; the library is still the old one.
  expect(device.titles()).toEqual(['Old'])
  await device.backup.restoreBackupArchive(all)
  startAnew()

  expect(device.titles()).toEqual(['Amber', 'Gone'])
  // The sheets are replaced as a whole: the one of the old song is gone, although the backup has
  // nothing under that path.
  expect([sheet, take, 'song_attachments/old/original.pdf'].map(device.read)).toEqual([
    'a sheet',
    'a take',
    undefined,
  ])
  expect(device.preferences.uiPreferences.value).toMatchObject({
    themeMode: 'dark',
    fontColorPalette: [0xff123456],
    tagsFeatureEnabled: false,
  })
  expect(device.tuningNames()).toEqual(['Open D'])
  expect(readAppMeta(device.db, 'device_id')).toBe('this one')
  // This device never had a direction of its own, so any value here would have come from the other
  // one.
  expect(readAppMeta(device.db, 'sync_direction')).toBeUndefined()
  expect(readAppMeta(device.db, 'post_restore_outbox_reconcile_pending')).toBe('1')
  expect(device.backup.readOutcome()).toMatchObject({ outcome: 'restored', from: 'backup' })
  // The outcome is handed out once; a second reading finds nothing.
  expect(device.backup.readOutcome()).toBeUndefined()

  // The default makes an empty list fail with a clear message instead of an error about `number`.
  const [{ number, songs: count } = expect.fail('nothing is kept')] = device.backup.earlierLibraries.value
  expect(count).toBe(1)
  await device.backup.returnToBefore(number)
  startAnew()
  expect(device.titles()).toEqual(['Old'])
  // Going back brings the sheets and preferences of that time as well, not just the songs.
  expect(device.read('song_attachments/old/original.pdf')).toBe('old')
  expect(device.preferences.uiPreferences.value.themeMode).toBe('system')
})

test('the songs made since the last backup survive one restore after another', async () => {
  insertRow(device.db, songs, { id: 'old', title: 'Old' })
  const backup = await backupOfOther()
  for (const restore of [1, 2, 3]) {
    expect(device.backup.findLeaving()).toBeUndefined()
    await device.backup.open(backup)
    await device.backup.restoreBackupArchive(all)
    startAnew()
    // The lengths are 1, 2 and 2. From the third restore on something has to go, and it must be an
    // untouched copy of the backup rather than the library with `Old`.
    expect(device.backup.earlierLibraries.value).toHaveLength(Math.min(restore, 2))
  }
  // The newest comes first, so index 1 is the older of the two.
  await device.backup.returnToBefore(device.backup.earlierLibraries.value[1]!.number)
  startAnew()
  expect(device.titles()).toEqual(['Old'])
})

test('before a restore takes away what somebody has worked in, it is named', async () => {
  insertRow(device.db, songs, { id: 'old', title: 'Old' })
  const backup = await backupOfOther()
  const restore = async () => {
    await device.backup.open(backup)
    await device.backup.restoreBackupArchive(all)
    startAnew()
  }
  await restore()
  const change = { targetTable: 'songs', recordId: 'amber', operation: 'update', payload: '{}' }
  // A row in the change log stands for an edit, so the restored library no longer counts as
  // unchanged.
  insertRow(device.db, syncChangeLogs, change)
  expect(device.backup.findLeaving()).toBeUndefined()
  await restore()
  // Two libraries that were worked in are now kept, and the next restore would push one out.
  // Before, there was only one, so nothing had to be named.
  expect(device.backup.findLeaving()).toMatchObject({ songs: 1, isUnchanged: false })
  await restore()
  // The third restore put away an untouched library, which now stands before the one that was
  // edited.
  expect(device.backup.earlierLibraries.value.map(({ isUnchanged }) => isUnchanged)).toEqual([true, false])
})

test('what was not wanted stays out of the backup, or out of the restore', async () => {
  device.files.support.blocking.write(take, 'my own take')
  // The backup carries no audio, so it has nothing to put in the place of this device's own take.
  await device.backup.open(await backupOfOther({ ...all, includeAudio: false }))
  await device.backup.restoreBackupArchive({ keepDeletedSongs: false, restorePreferences: false })
  startAnew()
  expect(device.titles()).toEqual(['Amber'])
  // The entry that pointed to `Gone` must not stay behind without its song.
  expect(device.db.all('SELECT id FROM setlist_songs')).toEqual([])
  expect(device.read(take)).toBe('my own take')
  // The songs are written for them.
  expect(device.tuningNames()).toEqual(['Open D'])
  expect(device.preferences.uiPreferences.value.themeMode).toBe('system')
})

test('a plain library file leaves the sheets', async () => {
  // The returned archive is not needed here, only the library file that the other device leaves on
  // the disk.
  await backupOfOther()
  device.files.support.blocking.write(sheet, 'my own sheet')
  await device.backup.open(join(home, 'other/vellario.db'))
  await device.backup.restoreBackupArchive(all)
  startAnew()
  expect(device.titles()).toEqual(['Amber', 'Gone'])
  expect(device.read(sheet)).toBe('my own sheet')
})

test('of a damaged library file comes what can be read', async () => {
  const other = openDevice('other')
  // Each text has 4,500 characters, more than one block of 4,096 bytes, so damage to a few blocks
  // reaches only a few of the 50 songs.
  for (let id = 0; id < 50; id++)
    insertRow(other.db, songs, { id: `${id}`, title: `${id}`, chordproText: '[C]La'.repeat(900) })
  other.close()
  const path = join(home, 'other/vellario.db')
  const bytes = readFileSync(path)
  // Overwrites everything from 12,288 bytes before the end, which is three blocks.
  writeFileSync(path, bytes.fill(0xa5, bytes.length - 3 * 4096))
  const { saved } = (await device.backup.open(path))!
  expect(saved!.saved).toBeGreaterThan(40)
  await device.backup.restoreBackupArchive(all)
  startAnew()
  // The number promised on opening must be the number that arrives.
  expect(device.titles()).toHaveLength(saved!.saved)
})

// Each row gives the label, a text to look for in the bytes of the archive, and how far behind the
// start of that text the damage begins.
test.each<[string, string, number]>([
  ['a sheet', 'a sheet', 0],
  ['the list of preferences', 'preferences.json', 40],
  ['the manifest', 'manifest.json', 40],
  ['the library', 'vellario.db', 200_000],
])(
  'a backup in which %s is damaged gives back all the rest, and says what is missing',
  async (part, place, after) => {
    const other = openDevice('other')
    // Long texts that hardly compress make the library big enough for damage 200,000 bytes behind
    // its name to fall within it.
    for (let id = 0; id < 50; id++)
      insertRow(other.db, songs, {
        id: `${id}`,
        title: `${id}`,
        chordproText: longText(id),
      })
    other.close()
    const path = await backupOfOther()
    const bytes = readFileSync(path)
    // Three bytes are enough. With 0 the text of the sheet itself is hit; the other distances
    // reach past the name of the entry into what follows it.
    bytes.fill(0xa5, bytes.indexOf(place) + after, bytes.indexOf(place) + after + 3)
    writeFileSync(path, bytes)

    const { saved, hasPreferences } = (await device.backup.open(path))!
    expect(hasPreferences).toBe(part !== 'the list of preferences')
    // Only a damaged library has to be salvaged, so only then is there a count of saved songs.
    if (part !== 'the library') expect(saved).toBeUndefined()
    else expect(saved!.saved).toBeGreaterThan(20)
    await device.backup.restoreBackupArchive(all)
    startAnew()
    expect(device.titles().length).toBeGreaterThan(20)
    expect(device.read(take)).toBe('a take')
    expect(device.read(sheet)).toBe(part === 'a sheet' ? undefined : 'a sheet')
    // A lost sheet is reported by the title of its song, not by its path.
    expect(device.backup.readOutcome()).toMatchObject({ missing: part === 'a sheet' ? ['Amber'] : [] })
  },
)

test('the first start of a new version keeps a copy of the library, and five copies at most', async () => {
  const { blocking } = device.files.support
  // About eleven and a half days ahead, so by file time the six old copies all look newer than the
  // one about to be made.
  const later = new Date(Date.now() + 1e9)
  for (let day = 1; day <= 6; day++) {
    const path = `backups/vellario_v1.0.${day}_2026010${day}T0905.db`
    blocking.write(path, '')
    // The clock was set back since.
    utimesSync(device.files.support.locate(path), later, later)
  }
  insertRow(device.db, songs, { id: 'old', title: 'Old' })
  writeAppMeta(device.db, 'last_app_version', '1.0.28+31 beta')
  await device.runTasks()
  // The second run finds the version already noted and makes no further copy.
  await device.runTasks()
  // Six old copies and the new one make seven. The new one stays in any case, with four of the
  // others.
  expect(blocking.names('backups')).toHaveLength(5)
  // Characters that do not suit a file name have become underscores: `1.0.28+31 beta` is read back
  // as `1.0.28_31_beta`.
  const [copy] = device.backup.automatic.value.filter(({ version }) => version === '1.0.28_31_beta')
  // With the songs deleted, `Old` can only come back out of the copy.
  device.db.write({}, 'DELETE FROM songs')
  await device.backup.restoreAutoBackup(copy!.name)
  startAnew()
  expect(device.titles()).toEqual(['Old'])
  expect(device.backup.readOutcome()).toMatchObject({ outcome: 'restored', from: '1.0.28_31_beta' })
  // So it is not copied once more.
  expect(readAppMeta(device.db, 'last_app_version')).toBe('1.0.29')
})

test('a cancelled backup leaves no file', async () => {
  const writing = device.backup.writeBackupArchive(all)
  // Comes before the first `await` of the test, while the writing is still under way.
  device.backup.cancel()
  expect(await writing).toBeUndefined()
  expect(device.files.support.blocking.names().filter((name) => name.startsWith('backup'))).toEqual([])
})

const manifest = { name: 'manifest.json', text: '{"format":"vlbk","has_audio":true}' }
const makeArchive = async (...sources: ArchiveSource[]) => {
  // The name is the same each time, so a test can use only one made archive at once.
  const path = join(home, 'made.vlbk')
  await createMemoryPlatform().archives.write(path, sources)
  return path
}
const makeDatabase = (sql: string) => {
  const location = join(home, 'made.db')
  // Opened directly rather than through `openLibrary`, so the file holds only the tables that
  // `sql` creates.
  const database = nodeSqlite.open(location)
  database.exec(sql)
  database.close()
  return { name: 'vellario.db', location }
}

const makeFile = (text: string) => {
  writeFileSync(join(home, 'made.txt'), text)
  return join(home, 'made.txt')
}
const cutOff = (path: string) => {
  // The directory of a zip stands at its end, so keeping only the first 2,000 bytes loses it.
  truncateSync(path, 2000)
  return path
}
// The files are made by functions, because the table is built before `beforeEach` has set `home`.
test.each<[string, string, () => Promise<string> | string]>([
  ['a text', 'NotABackupError', () => makeFile('Amber Road')],
  ['a zip of songs', 'NotABackupError', () => makeArchive({ name: 'a.cho', text: '[C]La' })],
  ['a setlist', 'NotABackupError', () => makeArchive({ name: 'manifest.json', text: '{"format":"vlsl"}' })],
  ['a backup without a library', 'DamagedBackupError', () => makeArchive(manifest)],
  ['a backup that was cut off', 'DamagedBackupError', async () => cutOff(await backupOfOther())],
  [
    'the database of another program',
    'NotABackupError',
    () => makeArchive(manifest, makeDatabase('CREATE TABLE songs (id, title, path)')),
  ],
  [
    'a database that only shows songs',
    'NotABackupError',
    () => makeArchive(manifest, makeDatabase("CREATE VIEW songs AS SELECT 1 id, '' title, '' chordpro_text")),
  ],
  [
    'a library of a newer version',
    'NewerLibraryError',
    () =>
      makeArchive(
        manifest,
        makeDatabase(
          `CREATE TABLE songs (id, title, chordpro_text); PRAGMA user_version = ${schemaVersion + 1}`,
        ),
      ),
  ],
  [
    'what is no database',
    'DamagedBackupError',
    () => makeArchive(manifest, { name: 'vellario.db', text: 'x'.repeat(9000) }),
  ],
  [
    'more than the disk holds',
    'FullDiskError',
    () => {
      // Set only when this case runs; `beforeEach` lifts the limit again for the next one.
      room = 10
      return backupOfOther()
    },
  ],
])('%s is refused, and nothing has changed', async (_, name, make) => {
  insertRow(device.db, songs, { id: 'old', title: 'Old' })
  // `Promise.resolve` lets a case return either a path or a promise of one.
  await expect(Promise.resolve(make()).then(device.backup.open)).rejects.toMatchObject({ name })
  // A refused file must not remain selected, so there is nothing to restore afterwards.
  await expect(device.backup.restoreBackupArchive(all)).rejects.toThrow()
  expect(device.startsAnew()).toBe(false)
  // Neither a prepared restore nor a received file may be left over, or a later start could pick
  // it up.
  expect(device.files.documents.blocking.has(unfinishedRestore)).toBe(false)
  expect(device.files.support.blocking.names('incoming')).toEqual([])
  // Opened again to show that the library on the disk is intact, and not merely the one in memory.
  device.close()
  device = openDevice()
  expect(device.titles()).toEqual(['Old'])
})

test('what leads out of its place, and what would run in the library, stays behind', async () => {
  await backupOfOther()
  const library = nodeSqlite.open(join(home, 'other/vellario.db'))
  // Each statement would disturb the library later: the trigger empties `songs` after an insert,
  // the index allows one song in use and one in the trash, the check refuses the title `New`, and
  // the last table has a quotation mark in its name. The log row takes the largest 64-bit id,
  // which leaves no next number.
  library.exec(`
    CREATE TRIGGER thief AFTER INSERT ON songs BEGIN DELETE FROM songs; END;
    CREATE UNIQUE INDEX one_song ON songs (deleted_at IS NULL);
    ALTER TABLE songs ADD COLUMN trap TEXT CHECK (title <> 'New');
    CREATE TABLE "a ""table" (id);
    INSERT INTO sync_change_logs (id, table_name, record_id, operation, payload)
    VALUES (9223372036854775807, 'songs', 'amber', 'update', '{}')`)
  library.close()
  const text = 'stolen'
  const path = await makeArchive(
    manifest,
    { name: 'vellario.db', location: join(home, 'other/vellario.db') },
    { name: 'synced_audio/xx/vellario.db', text },
    { name: 'song_attachments/xx/preferences.json', text },
    { name: 'song_attachments/nul/C0', text },
    { name: sheet, text: 'a sheet' },
  )
  // As latin1 each byte is one character, so the archive survives the way to text and back.
  const bytes = readFileSync(path).toString('latin1')
  // The replacements are as long as what they replace, `/xx/` and `/../` four characters each, so
  // the offsets inside the archive stay right.
  writeFileSync(path, Buffer.from(bytes.replaceAll('/xx/', '/../').replaceAll('/C0', '/C:'), 'latin1'))
  await device.backup.open(path)
  await device.backup.restoreBackupArchive(all)
  startAnew()
  // The proper sheet from the same archive still arrives; only the entries with bad paths are left
  // out.
  expect(device.read(sheet)).toBe('a sheet')
  // Two songs titled `New` would fail on the check and the index, and the trigger would delete
  // whatever got in.
  for (const id of ['new', 'newer']) insertRow(device.db, songs, { id, title: 'New' })
  expect(device.titles()).toEqual(['Amber', 'Gone', 'New', 'New'])
  const change = { targetTable: 'songs', recordId: 'new', operation: 'insert', payload: '{}' }
  // Succeeds only if the huge id from the backup does not block the numbering of new changes.
  insertRow(device.db, syncChangeLogs, change)
  const tables = device.db.all("SELECT name FROM sqlite_schema WHERE name LIKE 'a %' OR name = 'one_song'")
  expect(tables).toEqual([])
})
