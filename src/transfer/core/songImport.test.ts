import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { defaultUiPreferences } from '../../state/model/uiPreferences.ts'
import { defaultImportPreferences } from '../model/importPreferences.ts'
import { createSongImport } from './songImport.ts'

function openImport() {
  const platform = createMemoryPlatform()
  const library = openTestLibrary(platform)
  onTestFinished(library.close)
  const bodies = new Map<string, Uint8Array>()
  const songImport = createSongImport({
    ...library.needs,
    workers: platform.workers,
    userFolders: platform.userFolders,
    store: openPreferencesStore(platform.files.support, () => {}),
    transfers: { takeBody: async (id) => bodies.get(id)! },
    uiPreferences: signal(defaultUiPreferences()),
  })
  /** Imports files that the page sends, given by name and text. */
  const importTexts = async (files: Readonly<Record<string, string>>) => {
    const contents = Object.entries(files).map(([path, text]) => ({
      path,
      bytes: new TextEncoder().encode(text),
    }))
    bodies.set('body', Uint8Array.from(contents.flatMap(({ bytes }) => [...bytes])))
    const id = songImport.start(defaultImportPreferences)
    const sent = contents.map(({ path, bytes }) => ({ path, size: bytes.length }))
    await songImport.readFiles(id, 0, { body: 'body', files: sent })
    return (await songImport.finish(id))!
  }
  const count = (table: string) => library.db.get<{ n: number }>(`SELECT count(*) AS n FROM ${table}`)!.n
  return { ...library, ...songImport, importTexts, count }
}

test('songs come in with their tags, but none twice, and each leaves its entry for the server', async () => {
  const { db, importTexts, outbox, count } = openImport()
  insertRow(db, songs, { id: 'archived', title: 'Archived', archivedAt: 1 })
  insertRow(db, songs, { id: 'trashed', title: 'Trashed', deletedAt: 1 })

  const result = await importTexts({
    'a.cho': '{title: Song}\n{artist: Ada}\n{tag: Live, Übung}\n',
    'b.cho': '{title: Song}\n{artist: Ada}\n',
    'c.cho': '{title: Archived}\n[C]',
    'd.cho': '{title: Trashed}\n{tag: LIVE, Übung}\n',
    'e.cho': '',
  })

  expect(result).toMatchObject({
    imported: 2,
    outcomes: [
      { path: 'b.cho', problem: { kind: 'alreadyInLibrary', title: 'Song', artist: 'Ada' } },
      { path: 'c.cho', problem: { kind: 'alreadyInLibrary', title: 'Archived', artist: '' } },
      { path: 'e.cho', problem: { kind: 'emptyFile' } },
    ],
  })
  expect(db.get('SELECT title FROM songs WHERE id = ?', result.lastSongId!)).toEqual({ title: 'Trashed' })
  expect([count('tags'), count('song_tags')]).toEqual([2, 4])
  expect(outbox()).toHaveLength(2 + 2 + 4)
})

test('a write that fails leaves nothing behind, and the next import succeeds', async () => {
  const { db, importTexts, count } = openImport()
  const files = { 'a.cho': '{title: First}\n', 'b.cho': '{title: Second}\n{tag: Live}\n' }
  db.write(
    {},
    `CREATE TRIGGER full BEFORE INSERT ON song_tags BEGIN SELECT RAISE(ABORT, 'disk is full'); END`,
  )
  await expect(importTexts(files)).rejects.toThrow('disk is full')
  expect([count('songs'), count('tags'), count('sync_change_logs')]).toEqual([0, 0, 0])

  db.write({}, 'DROP TRIGGER full')
  expect((await importTexts(files)).imported).toBe(2)
})

test('a folder named by its path is read here; links are not followed, and a file that is gone is told', async () => {
  const { listFolder, lastFolder, start, readFiles, finish, cancel } = openImport()
  const folder = mkdtempSync(join(tmpdir(), 'songs-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  mkdirSync(join(folder, 'old'))
  writeFileSync(join(folder, 'old/a.cho'), '{title: A}\n')
  symlinkSync('/etc', join(folder, 'etc'))

  const { files: paths } = await listFolder(folder)
  expect(paths).toEqual(['old/a.cho'])
  expect(lastFolder()).toBe(folder)
  await expect(listFolder(`${folder}/none`)).rejects.toThrow('no such file')

  const id = start(defaultImportPreferences)
  await readFiles(id, 0, { folder, paths: [...paths, 'gone.cho'] })
  expect(await finish(id)).toMatchObject({
    imported: 1,
    outcomes: [{ path: 'gone.cho', problem: { kind: 'readFailed', error: 'no such file or directory' } }],
  })

  const cancelled = start(defaultImportPreferences)
  cancel(cancelled)
  await expect(finish(cancelled)).rejects.toThrow('has ended')
})

test('saved defaults hold until they are reset', async () => {
  const { loadImportPreferences, saveImportPreferences, resetImportDefaults } = openImport()
  const preferences = { ...defaultImportPreferences, plainText: 'skip' } as const
  await saveImportPreferences(preferences)
  expect(loadImportPreferences()).toEqual({ preferences, skipPlanDialog: true })
  await resetImportDefaults()
  expect(loadImportPreferences()).toEqual({ preferences: defaultImportPreferences, skipPlanDialog: false })
})
