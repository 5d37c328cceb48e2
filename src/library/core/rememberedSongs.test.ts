/*
 * Checks in one temporary home that the core starts with the songs remembered from its last run,
 * and drops them once the library was changed without it. The steps build on each other: each run
 * starts from the files that the one before has left.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { openCoreIn } from '../../../tests/fixtures/openCoreIn.ts'
import { openLibraryIn } from '../../../tests/fixtures/openLibraryIn.ts'
import { insertSongRow } from '../../db/core/songRows.ts'
import { noFilter } from '../model/songFilter.ts'

test('the next start shows the songs that this run ends with, unless somebody has changed the library since', async () => {
  const home = mkdtempSync(join(tmpdir(), 'versaloom-remembered-'))
  onTestFinished(() => rmSync(home, { recursive: true }))
  // Changes the library without the core, and closes it again so that the next run opens the files
  // anew.
  const openLibrary = (change: (library: ReturnType<typeof openLibraryIn>) => void) => {
    const library = openLibraryIn(home)
    library.db.transaction(() => change(library))
    library.close()
  }
  openLibrary((library) => {
    // Padding makes the order of titles that of the numbers: unpadded, "Song 10" would come before
    // "Song 9". The ids stay unpadded, so the first song is `song 0`.
    for (let number = 0; number < 1000; number++)
      insertSongRow(library, { id: `song ${number}`, title: `Song ${String(number).padStart(4, '0')}` })
  })

  /** Runs the core, and returns the title that comes first in its window. */
  const run = async (
    work: (library: ReturnType<typeof openCoreIn>['offered']['library']) => void = () => {},
  ) => {
    const core = openCoreIn(home)
    const { library, sortOrders } = core.offered
    const query = { ...noFilter, sort: sortOrders.library.sortOrder.peek() }
    const title = () => library.firstSongs.of(query, null).peek()!.songs[0]!.title
    // Read before `work`, so it is what the start shows by itself.
    const first = title()
    work(library)
    const last = title()
    await core.close()
    return { first, last }
  }
  await run((library) => library.songRows.peek())

  // What it shows next can only come from this file.
  const file = join(home, 'documents/vellario.db.first')
  // Only the remembered file gets this title; the database still says "Song 0000", so the two
  // sources can be told apart.
  writeFileSync(file, readFileSync(file, 'utf8').replace('Song 0000', 'Remembered'))
  expect(await run()).toEqual({ first: 'Remembered', last: 'Remembered' })
  expect(
    await run((library) => library.renameSong('song 0', { title: 'A renamed song', artist: '' })),
  ).toEqual({
    first: 'Remembered',
    last: 'A renamed song',
  })
  // The rename was made within the last run, so this start has it from the beginning.
  expect(await run()).toEqual({ first: 'A renamed song', last: 'A renamed song' })

  // Written outside the core, so the remembered "A renamed song" is out of date, and the start has
  // to show the title that now sorts first.
  openLibrary((library) => insertSongRow(library, { id: 'new', title: 'A new song' }))
  expect(await run()).toMatchObject({ first: 'A new song' })
})
