// Kills the app while it writes backups and restores them, again and again, and looks each time for one whole library.
//   node scripts/crashRestore.ts [kills]

import {
  copyFileSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
  writeSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { openCoreIn } from '../tests/fixtures/openCoreIn.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { runAndKill } from './runAndKill.ts'

/**
 * Both libraries have this many songs, each with one sheet.
 */
const songCount = 60
/** Milliseconds from the moment in which the app begins to open its library. */
const longestLife = 2500
/**
 * With `run` the script is the app that gets killed, and the second argument is the folder that
 * killApps made.
 */
const [first = '200', folder = ''] = process.argv.slice(2)
/**
 * Backups are written and restored with the same choices, so the sheets travel with the songs.
 */
const everything = { keepDeletedSongs: true, includeAudio: true, restorePreferences: true }
const backupOf = (folder: string, library: string) => join(folder, `${library}.vlbk`)

if (first === 'run') await restoreUntilKilled()
else await killApps(Number(first))

/** Two libraries take turns. Beside each restore the present one is backed up. */
async function restoreUntilKilled(): Promise<void> {
  writeSync(1, 'opening\n')
  for (;;) {
    // Each round opens the core anew, because a restore ends in a restart.
    const { offered, close, restarts, send } = openCoreIn(join(folder, 'home'))
    const { backup } = offered
    await backup.writeBackupArchive(everything)
    // The draw may fall on the library that is already there; that restore counts too.
    await backup.open(send(backupOf(folder, Math.random() < 0.5 ? 'A' : 'B')))
    await backup.restoreBackupArchive(everything)
    await restarts
    await close()
    // Printed after the core has closed, so a restore that was cut short isn't counted.
    writeSync(1, 'restored\n')
  }
}

async function killApps(kills: number): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'crash-'))
  const home = join(folder, 'home')
  let restores = 0
  // How often each library was found after a kill. The final line shows with it whether both had
  // their turns.
  const found = { A: 0, B: 0 }
  try {
    // One after the other, since both are built in the same home.
    for (const library of ['A', 'B'] as const) await makeBackup(folder, library)
    for (let kill = 1; kill <= kills; kill++) {
      const output = await runAndKill(import.meta.filename, ['run', folder], longestLife)
      // Two finished restores split the output into three parts, and one less is 2.
      restores += output.split('restored').length - 1
      // Gives A or B, or else a description of the damage, which is printed as it is.
      const library = wholeLibraryIn(home)
      if (library !== 'A' && library !== 'B') {
        console.error(`After kill ${kill}: ${library}`)
        process.exitCode = 1
        return
      }
      found[library]++
    }
    console.log(`${kills} kills, ${restores} restores: always one whole library (A ${found.A}, B ${found.B})`)
  } finally {
    rmSync(folder, { recursive: true })
  }
}

/** The library that is made last stays as the first one. */
async function makeBackup(folder: string, library: string): Promise<void> {
  const home = join(folder, 'home')
  // `force` is for the first library, before which there is no home to delete.
  rmSync(home, { recursive: true, force: true })
  const filled = openLibraryIn(home)
  for (let id = 0; id < songCount; id++) {
    // The title is the name of the library, so every row tells where it came from.
    insertSongRow(filled, { id: `${library}${id}`, title: library, chordproText: '[C]la '.repeat(2000) })
    const sheets = join(home, 'support/song_attachments', `${library}${id}`)
    mkdirSync(sheets, { recursive: true })
    // The sheet needn't be a real PDF: 20,000 times the letter of its library shows both a mixed
    // and a shortened file.
    writeFileSync(join(sheets, 'original.pdf'), library.repeat(20_000))
  }
  // Closed before the core opens the same home.
  filled.close()
  const { offered, close, locate } = openCoreIn(home)
  const file = (await offered.backup.writeBackupArchive(everything))!
  // Copied out of the home, which the next call deletes.
  copyFileSync(locate(file.address), backupOf(folder, library))
  await close()
}

/** The name of the library that opens, or what is wrong with it. */
function wholeLibraryIn(home: string): string {
  const { db, close, readRecoveryNotice } = openLibraryIn(home)
  if (readRecoveryNotice()) return 'the library was damaged'
  const check = db.get<{ integrity_check: string }>('PRAGMA integrity_check')!.integrity_check
  const titles = db.all<{ title: string }>('SELECT title FROM songs').map(({ title }) => title)
  close()
  const sheets = join(home, 'support/song_attachments')
  // Reads every folder that is there, so sheets left over from the other library raise the number
  // above 60.
  const texts = readdirSync(sheets).map((id) => readFileSync(join(sheets, id, 'original.pdf'), 'utf8'))
  // The first title names the library that all other titles and sheets must match. One song of B
  // among those of A is enough to fail.
  const [library = ''] = titles
  if (check !== 'ok') return check
  if (titles.length !== songCount || titles.some((title) => title !== library)) return `songs ${titles}`
  if (texts.length !== songCount || texts.some((text) => text !== library.repeat(20_000)))
    return `the sheets are not those of library ${library}`
  return library
}
