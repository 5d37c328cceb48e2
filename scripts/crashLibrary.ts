// Kills a process that writes songs, again and again, and looks each time for all that it had reported as done.
//   node scripts/crashLibrary.ts [kills]

import { mkdtempSync, rmSync, writeSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { insertSongRow, updateSongRow } from '../src/db/core/songRows.ts'
import { writeInSlices } from '../src/db/core/writeInSlices.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { runAndKill } from './runAndKill.ts'

/**
 * The ids run from 0 to 39, few enough that the same song is rewritten often.
 */
const songCount = 40
/** So many that an import takes several slices. */
const songsOfImport = 400
/** Milliseconds from the moment in which the writer begins to open the library. */
const longestLife = 300
/**
 * Kills 1 to 9 hit the same library, so damage can build up over several restarts. Kill 10 begins
 * with a new one.
 */
const killsOfOneLibrary = 10

/**
 * The script is its own child: killWriters starts it again with `write` and the folder of the
 * library.
 */
const [first = '100', home = ''] = process.argv.slice(2)
if (first === 'write') await writeUntilKilled()
else await killWriters(Number(first))

/**
 * Each song counts its writes in its title. A line on the output tells what is done. Beside them one import after the
 * other is written in slices.
 */
async function writeUntilKilled(): Promise<void> {
  // The first output starts the clock in runAndKill, so the time that Node needs to start doesn't
  // count.
  writeSync(1, 'opening\n')
  const library = openLibraryIn(home)
  const { db } = library
  const titles = db.all<{ id: string; title: string }>('SELECT id, title FROM songs')
  // Goes on from the counts that earlier writers left. Imported titles are no counts, but anySong
  // never draws their ids.
  const writes = new Map(titles.map(({ id, title }) => [id, Number(title)]))

  // Only returns its line. The caller prints it once the transaction is over.
  const write = (id: string): string => {
    const count = (writes.get(id) ?? 0) + 1
    const song = { title: String(count), chordproText: '[C]la '.repeat(Math.random() * 3000) }
    if (count === 1) insertSongRow(library, { id, ...song })
    else updateSongRow(library, id, song)
    writes.set(id, count)
    return `${id} ${count}\n`
  }
  const anySong = () => String(Math.floor(Math.random() * songCount))

  // The title of an import is a UUID of 36 characters. By that length findLosses tells imported
  // songs from counted ones.
  const importSongs = async () => {
    for (;;) {
      const title = library.random.uuid()
      await writeInSlices(library, Array(songsOfImport).fill(title), (_, index) =>
        insertSongRow(library, { id: `${title} ${index}`, title, chordproText: '[C]la '.repeat(300) }),
      )
      // Comes after the last slice, so an import that was cut short is never reported.
      writeSync(1, `import ${title}\n`)
    }
  }
  // Not awaited: the imports run beside the loop below, which gives them their turns through its
  // timer.
  void importSongs()

  for (;;) {
    await new Promise((resolve) => setTimeout(resolve))
    const together = Math.random() < 0.2 ? 20 : 1
    // The transaction is an argument, so it ends before anything is written, and no line can tell
    // of a write that is still open. The synchronous write leaves no lines in a buffer that a kill
    // would empty.
    writeSync(
      1,
      db.transaction(() => Array.from({ length: together }, () => write(anySong())).join('')),
    )
  }
}

async function killWriters(kills: number): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'crash-'))
  const reported = new Map<string, number>()
  const imports = new Set<string>()
  let whileOpening = 0
  let writes = 0
  try {
    for (let kill = 1; kill <= kills; kill++) {
      // What was reported belongs to the deleted library and has to go with it, or every song
      // would seem lost.
      if (kill % killsOfOneLibrary === 0) {
        rmSync(folder, { recursive: true })
        reported.clear()
        imports.clear()
      }
      const lines = readReport(await runAndKill(import.meta.filename, ['write', folder], longestLife))
      if (!lines.length) whileOpening++
      writes += lines.length
      for (const [id, count] of lines)
        if (id === 'import') imports.add(count!)
        else reported.set(id!, Number(count))
      for (const problem of findLosses(folder, reported, imports)) {
        console.error(`After kill ${kill}: ${problem}`)
        process.exitCode = 1
      }
      if (process.exitCode) return
    }
    console.log(
      `${kills} kills, ${whileOpening} of them before the first write; ${writes} reported writes, none lost`,
    )
  } finally {
    rmSync(folder, { recursive: true })
  }
}

/** What the writer had reported, as pairs of a song and its count. The last line may be cut off. */
function readReport(output: string): string[][] {
  // From `opening\n3 7\n5 2` the cut at the last line break leaves `opening` and `3 7`; without
  // the first line, the result is the one pair 3 and 7.
  const whole = output.slice(0, output.lastIndexOf('\n')).split('\n')
  return whole.slice(1).map((line) => line.split(' '))
}

function findLosses(
  folder: string,
  reported: ReadonlyMap<string, number>,
  imports: ReadonlySet<string>,
): string[] {
  // Opens the library as the kill left it, in this process, and closes it before the next writer
  // starts.
  const { db, close, readRecoveryNotice } = openLibraryIn(folder)
  const problems: string[] = []
  if (readRecoveryNotice()) problems.push('the library was damaged')
  const check = db.get<{ integrity_check: string }>('PRAGMA integrity_check')!.integrity_check
  if (check !== 'ok') problems.push(check)

  // Each write sets a new title, so a song with title 7 must have 7 different titles in its log.
  const songs = db.all<{ id: string; title: string; entries: number }>(`
    SELECT id, title, (SELECT count(DISTINCT payload ->> 'title') FROM sync_change_logs WHERE record_id = songs.id)
      AS entries FROM songs WHERE length(title) < 36`)
  const found = new Map(songs.map((song) => [song.id, Number(song.title)]))
  // More than was reported is fine: the kill may fall between the end of the transaction and its
  // line.
  for (const [id, count] of reported)
    if ((found.get(id) ?? 0) < count) problems.push(`song ${id} lost write ${count}, it has ${found.get(id)}`)
  for (const { id, title, entries } of songs)
    if (Number(title) !== entries) problems.push(`song ${id} has ${title} writes and ${entries} entries`)

  // Takes in imports that were never reported. Whatever is there must be complete, with 400 songs
  // and 400 entries; a part of an import is a problem.
  const imported = new Map(
    db
      .all<{ title: string; count: number; entries: number }>(`
        SELECT title, count(*) AS count, (SELECT count(*) FROM sync_change_logs WHERE payload ->> 'title' = title)
          AS entries FROM songs WHERE length(title) = 36 GROUP BY title`)
      .map((row) => [row.title, row]),
  )
  for (const { title, count, entries } of imported.values())
    if (count !== songsOfImport || entries !== songsOfImport)
      problems.push(`import ${title} left ${count} songs and ${entries} entries`)
  // An import that left nothing has no row above, so only the reports can show that it is gone.
  for (const title of imports) if (!imported.has(title)) problems.push(`import ${title} is lost`)
  close()
  return problems
}
