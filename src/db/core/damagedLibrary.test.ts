/*
 * Damages a real library file on disk in many ways and checks what `openLibrary` makes of it. One
 * sound library of 500 songs is built once, and each test works on a fresh copy of its folder. A
 * test changes the file, its journal or the backups, then calls `open`, which checks the text of
 * each song found and returns their count with the recovery notice. The tests also look at the
 * folder itself, since a damaged file has to be kept unchanged beside the rescued one.
 */
import { cpSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, beforeAll, beforeEach, expect, onTestFinished, test } from 'vitest'
import { createHandClock } from '../../platform/memory/clock.ts'
import { openFolder } from '../../platform/node/files.ts'
import { nodeSqlite } from '../../platform/node/sqlite.ts'
import { songs } from '../model/tables/songs.ts'
import { openLibrary } from './openLibrary.ts'
import { insertRow } from './writeRows.ts'

const live = 'vellario.db'
/**
 * SQLite counts pages from 1, so page n begins at byte (n - 1) * 4096, and the range from 300 *
 * 4096 is page 301.
 */
const page = 4096

let whole: string
let home: string
let bytes: Uint8Array

/**
 * Each call makes a new machine over the same folders, so one opening passes nothing to the next
 * except files. A failing listener fails the test.
 */
const machineIn = (home: string) => ({
  files: { documents: openFolder(join(home, 'documents')), support: openFolder(join(home, 'support')) },
  sqlite: nodeSqlite,
  clock: createHandClock(),
  log: { logEvent: () => {} },
  captureIncident: () => {},
  reportListenerError: (error: unknown) => expect.fail(String(error)),
})

beforeAll(() => {
  whole = mkdtempSync(join(tmpdir(), 'whole-'))
  const library = openLibrary(machineIn(whole))
  library.db.transaction(() => {
    // Song 1 has 11 characters a line, 1100 in 100 lines. Song 10 has 12 a line, 4800 in 400
    // lines, which is more than a page of 4096.
    for (let number = 0; number < 500; number++)
      insertRow(library.db, songs, {
        id: `song-${number}`,
        title: `Song ${number}`,
        // Every tenth is too long for one page.
        chordproText: `[C]La la ${number}\n`.repeat(number % 10 ? 100 : 400),
      })
  })
  library.close()
})
afterAll(() => rmSync(whole, { recursive: true }))

beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'damaged-'))
  cpSync(whole, home, { recursive: true })
  bytes = new Uint8Array(machineIn(home).files.documents.blocking.read(live)!)
})
afterEach(() => rmSync(home, { recursive: true }))

const folder = () => machineIn(home).files.documents.blocking
/**
 * An edit either changes `bytes` in place and returns nothing, or returns other bytes to write in
 * their stead.
 */
const change = (edit: () => Uint8Array | undefined) => folder().write(live, edit() ?? bytes)

/**
 * A song may be missing, but one that is there must have its whole text: half a text fails here
 * rather than being counted.
 */
function open() {
  const library = openLibrary(machineIn(home))
  const found = library.db.all<{ id: string; chordproText: string }>(
    'SELECT id, chordpro_text AS chordproText FROM songs',
  )
  for (const { id, chordproText } of found) {
    const number = Number(id.slice('song-'.length))
    expect(chordproText).toBe(`[C]La la ${number}\n`.repeat(number % 10 ? 100 : 400))
  }
  const notice = library.readRecoveryNotice()
  library.close()
  return { count: found.length, notice }
}

/**
 * Reads the sound library, because the copy may already be unreadable. Both have the same pages.
 * It can run only after `beforeAll`, which is why the table of cases calls it inside a function.
 */
function rootOf(table: string): number {
  const connection = nodeSqlite.open(join(whole, 'documents', live), { readOnly: true })
  const root = connection.get('SELECT rootpage FROM sqlite_master WHERE name = ?', [table])!.rootpage
  connection.close()
  return Number(root)
}

/** `toEqual` takes seconds for as many bytes. */
const isSame = (a: Uint8Array | undefined, b: Uint8Array | undefined) => Buffer.compare(a!, b!) === 0

const backUp = () => {
  const backup = machineIn(whole).files.documents.blocking.read(live)!
  openFolder(join(home, 'support')).blocking.write('backups/before.db', backup)
}

test.each<[string, () => void, number]>([
  ['one bad page', () => change(() => void bytes.fill(0xa5, 300 * page, 301 * page)), 498],
  ['a zeroed range', () => change(() => void bytes.fill(0, 300 * page, 320 * page)), 462],
  ['a file cut in the middle', () => change(() => bytes.subarray(0, bytes.length / 2)), 201],
  ['a lost header', () => change(() => void bytes.fill(0, 0, 100)), 500],
  ['a lost first page', () => change(() => void bytes.fill(0, 0, page)), 500],
  [
    'the songs have lost their beginning',
    () => change(() => void bytes.fill(0, (rootOf('songs') - 1) * page, rootOf('songs') * page)),
    500,
  ],
])('%s: what can be read is saved, and a backup gives the rest', (_, damage, count) => {
  // The first half runs without a backup, so the songs can come from the damaged file alone.
  damage()
  const damaged = folder().read(live)
  const { count: saved, notice } = open()
  expect(notice).toMatchObject({ outcome: 'saved', songs: { saved } })
  // How many songs share a page depends on what else the library holds.
  expect(Math.abs(saved - count)).toBeLessThan(count === 500 ? 1 : 8)
  // Where the damage hides how many songs there were, the total is left undefined rather than
  // guessed.
  expect([500, undefined]).toContain(notice!.songs!.total)
  expect(isSame(folder().read(notice!.setAside!.split('/').at(-1)!), damaged)).toBe(true)
  // The second opening finds a sound library with the same songs and has nothing more to report.
  expect(open()).toEqual({ count: saved, notice: undefined })

  backUp()
  // Writes the damaged bytes over the library just rescued, so that now the backup makes the
  // difference.
  damage()
  expect(open().count).toBe(500)
})

test.each([
  ['is missing', () => folder().remove(live)],
  ['is empty', () => folder().write(live, '')],
  ["is another program's", () => makeForeign()],
  ['is no database', () => folder().write(live, 'Dear diary')],
])('a file that %s beside a backup gives the backup, and says so', (_, lose) => {
  backUp()
  lose()
  expect(open()).toMatchObject({ count: 500, notice: { outcome: 'restoredFromBackup' } })
})

test('a journal alone gives the songs that it holds, unless everything was to go', () => {
  const { documents, support } = machineIn(home).files
  const connection = nodeSqlite.open(documents.locate(live))
  // Without checkpoints, `VACUUM` leaves the rewritten database in the journal. It has to be read
  // before `close`, since closing the last connection moves it into the file and removes it.
  connection.exec('PRAGMA journal_mode = WAL; PRAGMA wal_autocheckpoint = 0; VACUUM')
  const journal = documents.blocking.read(`${live}-wal`)!
  connection.close()
  const keepJournal = () => {
    documents.blocking.remove(live)
    // A write that a power cut ended at the last byte takes nothing from those before it.
    documents.blocking.write(`${live}-wal`, new Uint8Array([...journal, ...journal.subarray(32, 5000)]))
  }
  for (const leaveFile of [() => {}, () => documents.blocking.write(live, '')]) {
    keepJournal()
    leaveFile()
    expect(open()).toMatchObject({ count: 500, notice: { outcome: 'saved', songs: { total: 500 } } })
  }

  keepJournal()
  backUp()
  // With this marker neither the journal nor the backup brings songs back. It counts for one
  // opening: after the next loss, all 500 return.
  support.blocking.write('library_wiped', '')
  expect(open()).toEqual({ count: 0, notice: undefined })
  documents.blocking.remove(live)
  expect(open().count).toBe(500)
})

test('a library of a newer version stays as it is', () => {
  const connection = nodeSqlite.open(machineIn(home).files.documents.locate(live))
  // Leaving WAL mode brings everything into the one file, so comparing that file's bytes is
  // enough.
  connection.exec('PRAGMA user_version = 39; PRAGMA journal_mode = DELETE')
  connection.close()
  const before = folder().read(live)
  expect(open).toThrow('newer version')
  expect(isSame(folder().read(live), before)).toBe(true)
})

test('a value that is not allowed is no damage, and its row outlives a rescue', () => {
  const connection = nodeSqlite.open(machineIn(home).files.documents.locate(live))
  connection.exec(`
    PRAGMA ignore_check_constraints = ON;
    INSERT INTO chord_fingerings (id, chord_id, instrument, tuning_id, positions, fingers, is_user_created)
    VALUES ('odd', 'C', 'guitar', 'standard', '[]', '[]', 7);
    INSERT INTO sqlite_sequence (name, seq) VALUES ('sync_change_logs', 99)`)
  connection.close()
  expect(open()).toEqual({ count: 500, notice: undefined })

  // The bytes read before the test lack the odd row, so they are read again before the header is
  // wiped.
  bytes = new Uint8Array(folder().read(live)!)
  change(() => void bytes.fill(0, 0, 100))
  expect(open().notice?.outcome).toBe('saved')
  const saved = nodeSqlite.open(machineIn(home).files.documents.locate(live), { readOnly: true })
  onTestFinished(saved.close)
  expect(saved.get("SELECT is_user_created FROM chord_fingerings WHERE id = 'odd'")).toEqual({
    is_user_created: 7,
  })
  expect(saved.get("SELECT seq FROM sqlite_sequence WHERE name = 'sync_change_logs'")).toEqual({ seq: 99 })
})

test('what was set aside and holds the most songs stays, however many follow', () => {
  for (let round = 0; round < 5; round++) {
    change(() => void bytes.fill(0, 0, 100))
    // Round 0 alone sets aside a file with songs; the four later ones hold a few letters. Of five
    // files three stay, and the size shows that the first is among them.
    if (round > 0) folder().write(live, `nothing ${round}`)
    open()
  }
  const kept = folder()
    .names()
    .filter((name) => name.includes('.corrupt-'))
  expect(kept).toHaveLength(3)
  expect(kept.some((name) => folder().size(name) === bytes.length)).toBe(true)
})

/**
 * A sound SQLite file with a table of its own. The library goes first, or the table would merely
 * be added to it.
 */
function makeForeign() {
  folder().remove(live)
  const connection = nodeSqlite.open(machineIn(home).files.documents.locate(live))
  connection.exec('CREATE TABLE bookmarks (id)')
  connection.close()
}
