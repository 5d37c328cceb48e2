/*
 * Tests opening and drawing sheets, and the clearing of old drawn pages. Most of it runs against a
 * test library and a real temporary folder, with the worker and the transfers wrapped to record
 * what was asked of them. The recorded lists show whether work was repeated and under which type a
 * file was offered. The last test replaces the folder's listing and removal instead, so that it
 * needs no large files.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { pdfOfTexts } from '../../../tests/fixtures/pdfOfTexts.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openFolder } from '../../platform/node/files.ts'
import { createDrawnPages, mostDrawnBytes } from './drawnPages.ts'
import { createSheets } from './sheets.ts'
import { storeSheetAttachment } from './storeSheetAttachment.ts'

async function openSheets() {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  const memory = createMemoryPlatform()
  const jobs: string[] = []
  const platform = {
    ...memory,
    files: { ...memory.files, support: openFolder(home) },
    workers: {
      ...memory.workers,
      run: <Input, Output>(module: string, input: Input) => {
        // Keeps the file name alone: 'sheet/core/measureSheetJob.ts' is recorded as
        // 'measureSheetJob.ts'.
        jobs.push(module.slice(module.lastIndexOf('/') + 1))
        return memory.workers.run<Input, Output>(module, input)
      },
    },
  }
  const library = openTestLibrary(memory)
  onTestFinished(library.close)
  const offered: { location: string; type: string }[] = []
  // push returns the new length, so the first file offered gets '/files/1' and a second one would
  // get '/files/2'.
  const transfers = { offer: (file: { location: string; type: string }) => `/files/${offered.push(file)}` }
  const signedInUserId = signal<string | undefined>(undefined)
  const sheets = createSheets({ ...library.needs, ...platform, transfers, signedInUserId })
  // Stores the file first and then inserts the song that describes it. With change a test can
  // alter the description before it reaches the row, while the stored file stays as it was.
  const add = async (id: string, content: Uint8Array, mime: string, change = (json: string) => json) => {
    const previewKind = mime === 'application/pdf' ? 'pdf' : 'image'
    const json = await storeSheetAttachment(platform, id, { content, mime, previewKind, originalName: 'a.x' })
    insertRow(library.db, songs, { id, title: id, songContentKind: 'sheet', attachmentJson: change(json) })
  }
  return { ...sheets, ...library, support: platform.files.support, add, offered, jobs }
}

test('a page is drawn once, also for the next start, and again when its file is another one', async () => {
  const { add, openSheetDocument, drawSheetPage, jobs, offered, support } = await openSheets()
  await add('score', pdfOfTexts(['One', 'Two']), 'application/pdf')
  // Drops whatever storing the sheet has run, so that the list holds only the jobs of opening and
  // drawing.
  jobs.length = 0
  const size = { width: 300, height: 400 }
  for (const _ of [1, 2]) {
    expect(await openSheetDocument('score')).toEqual({ kind: 'pdf', pages: [size, size] })
    expect(await drawSheetPage('score', 1, 200)).toBe('/files/1')
  }
  // The second round adds no job, because the sizes and the picture are found under the names made
  // in the first. It offers nothing new either, since the address is remembered by path.
  expect(jobs).toEqual(['measureSheetJob.ts', 'drawSheetPageJob.ts'])
  expect(offered).toMatchObject([{ type: 'image/png' }])

  // Another size gives the file another version, so the earlier results no longer match and both
  // jobs run again, this time on bytes that are no PDF.
  await support.write('song_attachments/score/original.x', 'torn')
  expect(await drawSheetPage('score', 1, 200)).toBeNull()
  expect(await openSheetDocument('score')).toEqual({ kind: 'problem', problem: 'fileUnreadable' })
})

test('nothing is opened outside the folder of sheets, and nothing is served that a browser would run', async () => {
  const { add, openSheetDocument, offered, support, db } = await openSheets()
  await support.write('library.db', 'secret')
  // Replaces the path up to its closing quote. It then leads to the library.db written above, so
  // the refusal below cannot come from a file that does not exist.
  const outside = (json: string) => json.replace(/song_attachments[^"]*/, 'song_attachments/../library.db')
  await add('outside', new Uint8Array(9), 'image/png', outside)
  await add('page', new TextEncoder().encode('<script>'), 'text/html')
  insertRow(db, songs, { id: 'nothing', title: 'Nothing' })
  // Nobody is signed in here; with a user the same sheet would be reported as 'downloading'.
  expect(await openSheetDocument('outside')).toEqual({ kind: 'problem', problem: 'fileNotOnDevice' })
  expect(await openSheetDocument('nothing')).toEqual({ kind: 'problem', problem: 'missingMetadata' })
  expect(await openSheetDocument('page')).toMatchObject({ kind: 'image' })
  // The single entry belongs to 'page': text/html is not among the image types let through, so it
  // goes out as plain bytes. The sheet outside the folder was never offered.
  expect(offered).toMatchObject([{ type: 'application/octet-stream' }])
})

test('the oldest pages go when there are too many', async () => {
  const memory = createMemoryPlatform()
  const { support } = memory.files
  const library = openTestLibrary(memory)
  onTestFinished(library.close)
  // Each page takes half the limit. From the newest on, the sums are 150, 300 and 450 MiB; exactly
  // 300 is still allowed, so only the third page goes.
  const page = (path: string, modified: number) =>
    ({ path, modified, size: mostDrawnBytes / 2, kind: 'file' }) as const
  const removed: string[] = []
  const full = {
    ...support,
    // Deliberately not in order of age, so the result depends on the sorting.
    list: async () => [page('old.png', 1), page('new.png', 3), page('middle.png', 2)],
    remove: async (path: string) => void removed.push(path),
  }
  createDrawnPages({ ...library.needs, files: { support: full } })
  memory.clock.advance(1000)
  // Listing and removing are asynchronous, so the result is polled for.
  await expect.poll(() => removed).toEqual(['drawn_sheets/old.png'])
})
