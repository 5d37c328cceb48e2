/*
 * Opens libraries made of real SQLite files in a temporary folder that each test gets afresh. A
 * test lays out files, such as a damaged library, backups or a waiting restore, and then calls
 * `open`, which stands for one start of the app and closes the library again. `machine` is shared
 * by the helpers, and some tests replace methods of its folders or its `sqlite` to make a step
 * fail. The songs' titles tell which library has won, and the sheet's text tells whether its
 * attachments came along.
 */
import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { openFolder } from '../../platform/node/files.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { folderBeforeRestore } from '../model/folderBeforeRestore.ts'
import { songs } from '../model/tables/songs.ts'
import { listEarlierLibraries, type ReplacedLibrary } from './earlierLibraries.ts'
import { LibraryUnreachableError, openLibrary } from './openLibrary.ts'
import { decideRestore, decideReturn, unfinishedRestore } from './readyRestore.ts'
import { insertRow } from './writeRows.ts'

const live = 'vellario.db'
const waiting = `${unfinishedRestore}/vellario.db`
const sheet = 'song_attachments/song/original.pdf'
/**
 * Without the SQLite header at its start, a file of these bytes counts as damaged as soon as it is
 * checked.
 */
const garbage = new Uint8Array(3000).fill(0xa5)

let home: string
let machine: ReturnType<typeof createMachine>

beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'library-'))
  machine = createMachine()
})
afterEach(() => rmSync(home, { recursive: true }))

/**
 * Can be called again over the same `home`: the files stay, while methods that a test has replaced
 * on the folders are gone.
 */
function createMachine() {
  const files = { documents: openFolder(join(home, 'documents')), support: openFolder(join(home, 'support')) }
  const fail = (error: unknown) => expect.fail(String(error))
  return {
    files,
    sqlite: nodeSqlite,
    clock: createHandClock(),
    log: { logEvent: () => {} },
    captureIncident: () => {},
    reportListenerError: fail,
  }
}

/** Opens the library and tells what a user finds there. */
function open() {
  const library = openLibrary(machine)
  const titles = library.db
    .all<{ title: string }>('SELECT title FROM songs ORDER BY rowid')
    .map((song) => song.title)
  const notice = library.readRecoveryNotice()
  // Each test that opens through here also checks that a notice is handed out once only.
  expect(library.readRecoveryNotice()).toBeUndefined()
  library.close()
  return { titles, notice }
}

const readSheet = () => new TextDecoder().decode(machine.files.support.blocking.read(sheet))

/** Decides a restore of a library with one song and its sheet. */
function makeRestore(title: string, present: ReplacedLibrary = { replacedAt: 0 }): void {
  makeLibrary(title, waiting)
  // The sheet holds the title, so `readSheet` tells which library it belongs to.
  machine.files.support.blocking.write(`${unfinishedRestore}/${sheet}`, title)
  decideRestore(machine.files, present)
}

/** Leaves a library with one song under this name. */
function makeLibrary(title: string, path = live, folder = machine.files.documents): void {
  // Built in a folder of its own: opening `machine` here would already act on the damage or the
  // restore that a test has laid out.
  const apart = {
    ...machine,
    files: { documents: openFolder(join(home, 'apart')), support: openFolder(join(home, 'apart/support')) },
  }
  const library = openLibrary(apart)
  insertRow(library.db, songs, { id: title, title })
  library.close()
  // Read after `close`, when SQLite has brought the journal into the file; before that the song
  // could be missing from the copy.
  folder.blocking.write(path, apart.files.documents.blocking.read(live)!)
  rmSync(join(home, 'apart'), { recursive: true })
}

function damage(path: string, folder = machine.files.documents): void {
  const bytes = folder.blocking.read(path)!
  // Overwrites bytes 4096 to 7095 and leaves the header whole, so the file still passes for SQLite
  // and only a deeper check finds the damage. `set` throws if the file is shorter than 7096 bytes.
  bytes.set(garbage, 4096)
  folder.blocking.write(path, bytes)
}

function makeBackup(title: string, age: number): string {
  const path = `backups/${title}.db`
  makeLibrary(title, path, machine.files.support)
  // `age` is in seconds: 20 gives a file time 20,000 ms before the start of 2026. Set by hand, it
  // does not depend on the order in which the backups are made.
  const time = new Date(Date.UTC(2026, 0, 1) - age * 1000)
  utimesSync(machine.files.support.locate(path), time, time)
  return path
}

const quarantined = () =>
  machine.files.documents.blocking.names().filter((name) => name.includes('.corrupt-'))

test.each([
  ['no file', () => {}],
  ['an empty file', () => machine.files.documents.blocking.write(live, '')],
])('%s becomes a new library', (_, prepare) => {
  prepare()
  expect(open()).toEqual({ titles: [], notice: undefined })
})

test.each([
  ['a file of another kind', () => machine.files.documents.blocking.write(live, 'ten bytes.')],
  [
    'a library whose songs are all overwritten',
    () => {
      makeLibrary('Lost')
      damage(live)
      // `damage` alone leaves a song that can be rescued, as the power cut test shows. Cut to 8192
      // bytes, the file also loses all that lies behind.
      const bytes = machine.files.documents.blocking.read(live)!
      machine.files.documents.blocking.write(live, bytes.subarray(0, 8192))
    },
  ],
])('%s is set aside; the newest whole backup takes its place', (_, prepare) => {
  prepare()
  expect(open()).toMatchObject({ titles: [], notice: { outcome: 'resetToEmpty' } })

  makeBackup('Oldest', 30)
  makeBackup('Older', 20)
  // The damaged "Newer" and the empty "Newest" must both be passed over, which leaves "Older"
  // ahead of "Oldest".
  damage(makeBackup('Newer', 10), machine.files.support)
  machine.files.support.blocking.write('backups/Newest.db', '')
  prepare()
  machine.files.documents.blocking.write(`${live}-journal`, garbage)
  expect(open()).toEqual({
    titles: ['Older'],
    notice: {
      outcome: 'restoredFromBackup',
      detectedAt: machine.clock.now(),
      backupModified: Date.UTC(2026, 0, 1) - 20_000,
      setAside: expect.stringContaining(`${live}.corrupt-`),
    },
  })
  // One from each damaged start. The clock stands still, so both would get the same name, and
  // `quarantine` adds a "+" to the second.
  expect(quarantined()).toHaveLength(2)
  expect(open()).toEqual({ titles: ['Older'], notice: undefined })
})

test('a library that cannot be read, or not be set aside, stays where it is', () => {
  const { documents } = machine.files
  // A folder under the library's name makes reading fail without proving any damage, so nothing
  // may be moved or replaced.
  mkdirSync(documents.locate(`${live}/inside`), { recursive: true })
  expect(open).toThrow(LibraryUnreachableError)
  expect(documents.blocking.has(`${live}/inside`)).toBe(true)

  documents.blocking.remove(live)
  documents.blocking.write(live, garbage)
  makeBackup('Backup', 10)
  const refuse = () => {
    throw new Error('disk full')
  }
  const { rename, copy } = documents.blocking
  // Both have to fail, because `quarantine` falls back to copying when a file cannot be renamed.
  Object.assign(documents.blocking, { rename: refuse, copy: refuse })
  expect(open).toThrow('disk full')
  expect(documents.blocking.read(live)).toEqual(Buffer.from(garbage))

  Object.assign(documents.blocking, { rename, copy })

  // Now the damaged file could be set aside, but the backup cannot be copied. The file must still
  // stand under its own name afterwards.
  const fullDisk = (path: string) => ({ ...nodeSqlite.open(path), copyTo: refuse })
  expect(() => openLibrary({ ...machine, sqlite: { open: fullDisk } })).toThrow('disk full')
  expect(documents.blocking.read(live)).toEqual(Buffer.from(garbage))
  expect(open().titles).toEqual(['Backup'])
})

test.each(['WAL', 'DELETE'])(
  'a waiting restore takes nothing from a journal that the old library left (%s)',
  (mode) => {
    const { blocking, locate } = machine.files.documents
    const ending = mode === 'WAL' ? '-wal' : '-journal'
    makeLibrary('Old')
    const connection = nodeSqlite.open(locate(live))
    // With hardly any cache, SQLite writes pages out in the middle of the transaction, so 50 notes
    // of 5000 characters leave a journal with real content in either mode.
    connection.exec(`PRAGMA journal_mode = ${mode}; PRAGMA cache_size = 1; BEGIN`)
    for (let id = 0; id < 50; id++)
      connection.run('INSERT INTO songs (id, title, notes) VALUES (?, ?, ?)', [
        `${id}`,
        'Old',
        'x'.repeat(5000),
      ])
    // A WAL counts only once it is committed. A rollback journal is needed only until then, so
    // that transaction stays open.
    if (mode === 'WAL') connection.exec('COMMIT')
    // Has to be read before `close`, which clears the journal away.
    const journal = blocking.read(live + ending)!
    connection.close()

    // Leaves the journal without its library, just where SQLite would look for the journal of the
    // restored file.
    blocking.remove(live)
    blocking.write(live + ending, journal)
    makeRestore('Restored')
    expect(open()).toEqual({ titles: ['Restored'], notice: undefined })
    expect(blocking.names().sort()).toEqual([folderBeforeRestore, live])
    // `take` keeps a `-wal` with what was replaced, since the newest songs may stand there; a
    // rollback journal is dropped, and then there is nothing to keep.
    expect(blocking.has(`${folderBeforeRestore}/1`)).toBe(mode === 'WAL')
  },
)

test('the old library and its sheets stay when a restore cannot take their place', () => {
  const { documents, support } = machine.files
  makeLibrary('Old')
  support.blocking.write(sheet, 'Old')
  makeRestore('Restored')
  const { rename } = documents.blocking
  Object.assign(documents.blocking, {
    rename: (from: string, to: string) => {
      // Fails at the worst moment: the old library has already been moved away and the new one is
      // not there yet. `putBack` renames from another folder and still works.
      if (to === live && from.startsWith('restore_ready')) throw new Error('locked')
      rename(from, to)
    },
  })
  expect(open().titles).toEqual(['Old'])
  Object.assign(documents.blocking, { rename })
  // The failed restore was given up, so it is not tried again although renaming works now.
  expect(open().titles).toEqual(['Old'])
  expect(readSheet()).toBe('Old')
})

test('what a restore replaced can come back, and the other way round', () => {
  makeLibrary('Old')
  machine.files.support.blocking.write(sheet, 'Old')
  makeRestore('Restored')
  for (const title of ['Restored', 'Old', 'Restored']) {
    expect(open().titles).toEqual([title])
    expect(readSheet()).toBe(title)
    // The default is evaluated only when the list is empty, and then fails the test with a clear
    // message.
    const [{ number } = expect.fail('nothing is kept')] = listEarlierLibraries(machine.files.documents)
    decideReturn(machine.files, number, { replacedAt: 0 })
  }
})

test('however often the wrong backup is restored, the library that somebody worked in stays', () => {
  const { documents, support } = machine.files
  makeLibrary('Old')
  support.blocking.write(sheet, 'Old')
  const kept = () => listEarlierLibraries(documents).map(({ songs }) => songs)
  // `songs` is 0, 1 and 2 here and serves as a label for the library being replaced: 0 is "Old",
  // the only one not marked as unchanged.
  for (const [songs, title] of ['Wrong', 'Wrong too', 'Right'].entries()) {
    makeRestore(title, { replacedAt: 0, songs, isUnchanged: songs > 0 })
    expect(open().titles).toEqual([title])
  }
  // Newest first. The unchanged library labelled 1 had to go, while "Old" stays although it is
  // older.
  expect(kept()).toEqual([2, 0])
  expect(support.blocking.names(folderBeforeRestore)).toHaveLength(2)
  decideReturn(machine.files, listEarlierLibraries(documents)[1]!.number, { replacedAt: 0, songs: 3 })
  expect(open().titles).toEqual(['Old'])
  expect(readSheet()).toBe('Old')
  // "Right" was replaced last, with label 3; "Old" has left the list because it is the live
  // library again.
  expect(kept()).toEqual([3, 2])
})

test('an earlier library that cannot take its place stays where it is', () => {
  const { documents } = machine.files
  makeLibrary('Old')
  makeRestore('Restored')
  open()
  const [{ number } = expect.fail('nothing is kept')] = listEarlierLibraries(documents)
  // While this connection is open, `settleJournal` cannot leave WAL mode, so the return fails
  // before a file is moved.
  const other = openLibrary(machine)
  decideReturn(machine.files, number, { replacedAt: 0 })
  expect(open().titles).toEqual(['Restored'])
  other.close()
  expect(listEarlierLibraries(documents)).toMatchObject([{ number }])
})

test.each([
  [
    'restore',
    () => {
      makeLibrary('Old')
      machine.files.support.blocking.write(sheet, 'Old')
      makeRestore('New')
    },
  ],
  [
    'recovery',
    () => {
      makeBackup('New', 10)
      machine.files.documents.blocking.write(live, garbage)
    },
  ],
  [
    'rescue of songs',
    () => {
      makeLibrary('New')
      damage(live)
    },
  ],
])('a %s that a power cut ends at any step is brought to its end by the next start', (_, prepare) => {
  let steps = 0
  // Each round starts from nothing and cuts one step later, until a round runs through without a
  // cut.
  for (let isCut = true; isCut; steps++) {
    rmSync(home, { recursive: true })
    machine = createMachine()
    prepare()

    isCut = false
    let done = 0
    const { blocking } = machine.files.documents
    for (const name of ['rename', 'remove', 'write', 'copy'] as const) {
      const act = blocking[name] as (...path: string[]) => void
      blocking[name] = (...path: string[]) => {
        // Once cut, every later call fails too. With `steps` at 2, the first two calls work and
        // the third and all after it throw.
        isCut ||= done++ === steps
        if (isCut) throw new Error('power cut')
        act(...path)
      }
    }
    try {
      openLibrary(machine).close()
    } catch {}

    machine = createMachine()
    expect(open().titles).toEqual(['New'])
    // Only the restore lays out sheets; in the other cases there is none to read, so the check is
    // that the old one is not left beside the new library.
    expect(readSheet()).not.toBe('Old')
  }
  // Proves that the replaced methods were really used: at least five calls were cut, each in a
  // round of its own.
  expect(steps).toBeGreaterThan(5)
})

test('a restore does not take the library from another process that has it open', () => {
  makeLibrary('Old')
  const other = openLibrary(machine)
  makeRestore('Restored')
  expect(open().titles).toEqual(['Old'])
  // Had the restore moved the file away, this song would have gone into the replaced library and
  // been lost to the next start.
  insertRow(other.db, songs, { id: 'New', title: 'New' })
  other.close()
  expect(open().titles).toEqual(['Old', 'New'])
})

test('a backup that breaks off while it is copied leaves its place to an older one, or to a new library', () => {
  const { blocking } = machine.files.documents
  makeBackup('Broken', 10)
  const sqlite = {
    open: (path: string) => {
      const connection = nodeSqlite.open(path)
      const breakOff = (target: string) => {
        // Leaves half a copy behind, which must not get in the way of the next backup or of a new
        // library.
        writeFileSync(target, garbage)
        // Unlike the full disk above, this error speaks against the backup itself, so recovery
        // goes on without it.
        throw Object.assign(new Error('UNIQUE constraint failed'), { errcode: 2067 })
      }
      return { ...connection, copyTo: path.endsWith('Broken.db') ? breakOff : connection.copyTo }
    },
  }
  machine = { ...machine, sqlite }
  blocking.write(live, garbage)
  expect(open()).toMatchObject({ titles: [], notice: { outcome: 'resetToEmpty' } })
  // Older than "Broken", so the broken one is still tried first.
  makeBackup('Older', 20)
  blocking.write(live, garbage)
  expect(open()).toMatchObject({ titles: ['Older'], notice: { outcome: 'restoredFromBackup' } })
})
