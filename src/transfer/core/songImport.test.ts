/*
 * Runs whole imports against a test library: files are read under an import id, and then `finish`
 * writes the songs or `cancel` drops them. `openImport` wires the import to a memory platform, and
 * `importTexts` goes through start, read and finish in one call. Tests that need to stop halfway
 * use `readTexts` and the id it returns. They check duplicates, failed writes, slow files, folders
 * on the disk, PDF files and the cleaning up of sheets.
 */
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { pdfOfTexts } from '../../../tests/fixtures/pdfOfTexts.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { SlowJobError, type Workers } from '../../platform/workers.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { defaultImportPreferences } from '../model/importPreferences.ts'
import type { SongFilesJob } from './readSongFiles.ts'
import { createSongImport } from './songImport.ts'

/**
 * Passing in a platform that was used before acts as a restart: its files are still there, but the
 * library is a new one.
 */
function openImport(platform = createMemoryPlatform()) {
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  const bodies = new Map<string, Uint8Array>()
  const songImport = createSongImport({
    ...library.needs,
    files: platform.files,
    workers: platform.workers,
    userFolders: platform.userFolders,
    locatePackageFile: platform.locatePackageFile,
    store: openPreferencesStore(platform.files.support, () => {}),
    transfers: { takeBody: async (id) => bodies.get(id)!, offer: () => '', withdraw: () => {} },
    uiPreferences: signal(defaultUiPreferences()),
  })
  /** Reads files that the page sends, given by name and content. */
  const readTexts = async (
    files: Readonly<Record<string, string | Uint8Array>>,
    preferences = defaultImportPreferences,
    id = songImport.start(preferences),
  ) => {
    const contents = Object.entries(files).map(([path, content]) => ({
      path,
      bytes: typeof content === 'string' ? new TextEncoder().encode(content) : content,
    }))
    // The page sends all files as one run of bytes, and the sizes in the next statement are all
    // that tells where one ends. With sizes 3 and 4 the second file is bytes 3 to 6.
    bodies.set('body', Uint8Array.from(contents.flatMap(({ bytes }) => [...bytes])))
    const sent = contents.map(({ path, bytes }) => ({ path, size: bytes.length }))
    await songImport.readFiles(id, 0, { body: 'body', files: sent })
    // The import is still open here; the caller has to finish or cancel it.
    return id
  }
  const importTexts = async (...files: Parameters<typeof readTexts>) =>
    (await songImport.finish(await readTexts(...files)))!
  const count = (table: string) => library.db.get<{ n: number }>(`SELECT count(*) AS n FROM ${table}`)!.n
  return { ...library, ...songImport, readTexts, importTexts, count }
}

test('songs come in with their tags, but none twice, and each leaves its entry for the server', async () => {
  const { db, importTexts, outbox, count } = openImport()
  // Two songs that a user no longer sees among the live ones. The archived one still counts as
  // present, while the trashed one does not stop a new import.
  insertRow(db, songs, { id: 'archived', title: 'Archived', archivedAt: 1 })
  insertRow(db, songs, { id: 'trashed', title: 'Trashed', deletedAt: 1 })

  // `b.cho` repeats `a.cho` and is turned away. `live.cho` has the same title and artist but
  // another text, so it is a song of its own.
  const result = await importTexts({
    'a.cho': '{title: Song}\n{artist: Ada}\n{tag: Live, Übung}\n',
    'b.cho': '{title: Song}\n{artist: Ada}\n{tag: Live, Übung}\n',
    'live.cho': '{title: Song}\n{artist: Ada}\nFaster',
    'c.cho': '{title: Archived}\n[C]',
    'd.cho': '{title: Trashed}\n{tag: LIVE, Übung}\n',
    'e.cho': '',
  })

  // The three are `a.cho`, `live.cho` and `d.cho`; the outcomes name just the files that brought
  // no song.
  expect(result).toMatchObject({
    imported: 3,
    outcomes: [
      { path: 'b.cho', problem: { kind: 'alreadyInLibrary', title: 'Song', artist: 'Ada' } },
      { path: 'c.cho', problem: { kind: 'alreadyInLibrary', title: 'Archived', artist: '' } },
      { path: 'e.cho', problem: { kind: 'emptyFile' } },
    ],
  })
  expect(db.get('SELECT title FROM songs WHERE id = ?', result.lastSongId!)).toEqual({ title: 'Trashed' })
  // `LIVE` finds the tag `Live`, so two tags exist. `a.cho` and `d.cho` have two each, which makes
  // four links.
  expect([count('tags'), count('song_tags')]).toEqual([2, 4])
  // Three songs, two tags and four links between them.
  expect(outbox()).toHaveLength(3 + 2 + 4)
})

test('a write that fails leaves nothing behind, and the next import succeeds', async () => {
  const { db, importTexts, count } = openImport()
  const files = { 'a.cho': '{title: First}\n', 'b.cho': '{title: Second}\n{tag: Live}\n' }
  // Only `b.cho` has a tag, so nothing is wrong with `a.cho` itself. That its song is missing too
  // shows that both are written in one transaction.
  db.write(
    {},
    `CREATE TRIGGER full BEFORE INSERT ON song_tags BEGIN SELECT RAISE(ABORT, 'disk is full'); END`,
  )
  await expect(importTexts(files)).rejects.toThrow('disk is full')
  // The log of changes has to be empty as well, or the server would hear of songs that do not
  // exist.
  expect([count('songs'), count('tags'), count('sync_change_logs')]).toEqual([0, 0, 0])

  db.write({}, 'DROP TRIGGER full')
  // The same files are no duplicates now, because the failed attempt left no song to match.
  expect((await importTexts(files)).imported).toBe(2)
})

test('a file that would take for ever is named, and those beside it come in; a cancel ends their reading', async () => {
  const memory = createMemoryPlatform()
  // Replaced further down, once the test wants to know that the waiting job has begun.
  let begun = () => {}
  const workers: Workers = {
    ...memory.workers,
    // A job that holds `endless.odt` fails whatever else is in it, so its neighbours come in only
    // if they are read in a job without it. One with `waiting.cho` stays open until it is
    // cancelled. Others run as usual.
    run: async (module, input, limits) => {
      const names = (input as SongFilesJob).files.map(({ path }) => path)
      if (names.includes('endless.odt')) throw new SlowJobError()
      if (!names.includes('waiting.cho')) return memory.workers.run(module, input)
      begun()
      // Nothing but the abort signal settles this promise, so the test would hang if a cancel did
      // not reach the worker.
      return new Promise((_, reject) => limits!.cancelled!.addEventListener('abort', reject))
    },
  }
  const { importTexts, readTexts, start, cancel } = openImport({ ...memory, workers })
  const files = { 'a.cho': '{title: A}\n[C]La', 'endless.odt': '', 'b.cho': '{title: B}\n[C]La' }
  expect(await importTexts(files)).toMatchObject({
    imported: 2,
    outcomes: [{ path: 'endless.odt', problem: { kind: 'tooSlow' } }],
  })

  const reading = new Promise<void>((resolve) => {
    begun = resolve
  })
  const id = start(defaultImportPreferences)
  // Not awaited yet, because this reading cannot end before the cancel.
  const read = readTexts({ 'waiting.cho': '' }, defaultImportPreferences, id)
  // Without this wait the cancel could come before the job has begun, and its abort would go
  // untested.
  await reading
  await cancel(id)
  // A cancelled reading resolves quietly instead of throwing at the page that asked for it.
  await read
})

test('a folder named by its path is read here; links are not followed, and a file that is gone is told', async () => {
  const { listFolder, lastFolder, start, readFiles, finish, cancel } = openImport()
  // A real folder on the disk, since links and missing files are what is tested.
  const folder = mkdtempSync(join(tmpdir(), 'songs-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  mkdirSync(join(folder, 'old'))
  writeFileSync(join(folder, 'old/a.cho'), '{title: A}\n')
  // If links were followed, the files of `/etc` would show up in the list below.
  symlinkSync('/etc', join(folder, 'etc'))

  const { files: paths } = await listFolder(folder)
  expect(paths).toEqual(['old/a.cho'])
  expect(lastFolder()).toBe(folder)
  await expect(listFolder(`${folder}/none`)).rejects.toThrow('no such file')

  const id = start(defaultImportPreferences)
  // `gone.cho` was never there, as if it had been deleted between listing and reading.
  await readFiles(id, 0, { folder, paths: [...paths, 'gone.cho'] })
  expect(await finish(id)).toMatchObject({
    imported: 1,
    outcomes: [{ path: 'gone.cho', problem: { kind: 'readFailed', error: 'no such file or directory' } }],
  })

  const cancelled = start(defaultImportPreferences)
  cancel(cancelled)
  // A cancelled import cannot be finished afterwards: its id is no longer known as a running one.
  await expect(finish(cancelled)).rejects.toThrow('has ended')
})

test('a PDF becomes a sheet or a text, and one that cannot be read says why', async () => {
  const { db, importTexts } = openImport()
  const pdf = pdfOfTexts(['Waltz'])
  // Two texts under a wrong extension, and a PDF of which just the first 40 bytes are left.
  const broken = { 'named.pdf': 'Dear Ada', 'named.png': 'Dear Ada', 'torn.pdf': pdf.slice(0, 40) }
  // Put in front of a good PDF, which has to be accepted although it does not begin at the first
  // byte.
  const junk = new TextEncoder().encode('x'.repeat(1000))
  const files = {
    'old/Score.PDF': Uint8Array.from([...junk, ...pdf]),
    'Photo.JPG': Uint8Array.of(0xff, 0xd8, 0xff),
    ...broken,
  }
  const { outcomes } = await importTexts(files, { ...defaultImportPreferences, pdf: 'sheet' })
  // In the order of the files, with a reason for each of the three; the two good ones are absent.
  expect(outcomes).toEqual([
    { path: 'named.pdf', problem: { kind: 'notActuallyPdf' } },
    { path: 'named.png', problem: { kind: 'imageDamaged' } },
    { path: 'torn.pdf', problem: { kind: 'pdfDamaged' } },
  ])
  // Titles come from the file names without folder and extension: `old/Score.PDF` becomes `Score`.
  // Upper case in an extension makes no difference.
  expect(
    db.all(
      `SELECT title, song_content_kind AS kind, attachment_json ->> 'mime' AS mime, tags.name AS tag FROM songs
       JOIN song_tags ON song_id = songs.id JOIN tags ON tags.id = tag_id ORDER BY title`,
    ),
  ).toEqual([
    { title: 'Photo', kind: 'sheet', mime: 'image/jpeg', tag: 'Sheet' },
    { title: 'Score', kind: 'sheet', mime: 'application/pdf', tag: 'Sheet' },
  ])

  const asText = { ...defaultImportPreferences, pdf: 'extractText' } as const
  const scan = pdfOfTexts([''])
  // The scan has no letters to take, so it is refused here, though it could have come in as a
  // sheet.
  expect(await importTexts({ 'Words.pdf': pdf, 'Scan.pdf': scan, ...broken }, asText)).toMatchObject({
    imported: 1,
    outcomes: [{ problem: { kind: 'noText' } }, {}, {}, {}],
  })
  expect(db.get('SELECT chordpro_text AS text FROM songs WHERE title = ?', 'Words')).toEqual({
    text: 'Waltz',
  })
})

test('of a sheet that does not become a song no file stays, however the import ends', async () => {
  const platform = createMemoryPlatform()
  const { readTexts, importTexts, cancel } = openImport(platform)
  // One folder for each stored sheet, named by the id of its song.
  const sheets = () => platform.files.support.blocking.names('song_attachments')
  const asSheet = { ...defaultImportPreferences, pdf: 'sheet' } as const
  // Both files give the same song, so the second is a duplicate; its sheet was already stored by
  // then and has to go again.
  const files = { 'a/Waltz.pdf': pdfOfTexts(['Waltz']), 'b/Waltz.pdf': pdfOfTexts(['Waltz']) }
  expect((await importTexts(files, asSheet)).imported).toBe(1)
  const kept = sheets()
  expect(kept).toHaveLength(1)

  // Reading alone stores the sheet, before any song exists, so the cancel has to remove it.
  await cancel(await readTexts({ 'Polka.pdf': pdfOfTexts(['Polka']) }, asSheet))
  expect(sheets()).toEqual(kept)

  // The app is killed, and its next start finds another library: of that one nothing may be lost.
  await readTexts({ 'Polka.pdf': pdfOfTexts(['Polka']) }, asSheet)
  // The kept sheet of Waltz and that of Polka, whose import was neither finished nor cancelled.
  expect(sheets()).toHaveLength(2)
  // The new library knows neither song. Waltz stays all the same, because just the ids listed for
  // an unfinished import are looked at, and its list went when that import ended.
  openImport(platform)
  // The removal is registered to run after the start, so the clock is moved on and the folder
  // polled until Polka has gone.
  platform.clock.advance(1000)
  await expect.poll(sheets).toEqual(kept)
})

test('saved defaults hold until they are reset', async () => {
  const { loadImportPreferences, saveImportPreferences, resetImportDefaults } = openImport()
  const preferences = { ...defaultImportPreferences, plainText: 'skip' } as const
  await saveImportPreferences(preferences)
  // Saving defaults also means that the dialog is skipped from then on; the reset brings it back.
  expect(loadImportPreferences()).toEqual({ preferences, skipPlanDialog: true })
  await resetImportDefaults()
  expect(loadImportPreferences()).toEqual({ preferences: defaultImportPreferences, skipPlanDialog: false })
})
