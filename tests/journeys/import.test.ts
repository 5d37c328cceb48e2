/*
 * Drops files on the window and follows them until they are songs in the list. The first test uses
 * a folder of 200 files written for it, and its numbers and messages depend on exactly what that
 * folder holds, so a change there has to be matched in the expectations. The second imports one
 * song at a time on a phone while a search is active. Both remove their temporary folders when
 * they finish.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Locator } from 'playwright-core'
import { expect, onTestFinished, test } from 'vitest'
import { App } from '../app.ts'
import { dropOnWindow } from '../fixtures/dropOnWindow.ts'
import { makeSong } from '../fixtures/makeSong.ts'

test('a new user drops a folder of mixed files, reads the result, and finds a song where it was left', async () => {
  const folder = await writeMixedFolder()
  const app = await App.start()
  const page = await app.open()
  await page.getByText('Your library is empty').waitFor()

  await dropOnWindow(page, folder)
  // Of the 200 files, the recording and .DS_Store are not offered, which leaves 198. Four of these
  // fail, so 194 songs come in.
  const plan = page.getByRole('dialog', { name: 'Import 198 files' })
  await plan.getByRole('button', { name: 'Import' }).click()
  await page.getByRole('button', { name: 'Import as sheet' }).click()

  await page.getByText('Imported 194 songs. 4 files failed. 1 file skipped (.mp3)').waitFor()
  const failures = page.getByRole('dialog', { name: '4 files could not be imported' })
  // Windows.cho fails because its copy came in first. The two differ just in their line ends, so
  // these must not count when songs are compared.
  await expect
    .poll(() => rowsOf(failures))
    .toEqual([
      ['Binary.txt', 'File could not be read (may be binary or use an unsupported encoding).'],
      ['Empty.cho', 'File is empty.'],
      ['Score.pdf', 'This PDF is damaged and cannot be displayed.'],
      ['Windows.cho', 'Skipped — "Windows line ends" by "Ada" is already in your library.'],
    ])
  await failures.getByRole('button', { name: 'Close' }).click()

  const list = page.getByRole('list', { name: 'Song list' })
  const titles = async () => (await rowsOf(list)).map(([title]) => title)
  // The word stands in the lyrics and not in the title, so this finds the song by its text.
  await page.getByRole('searchbox').fill('рекой')
  await expect.poll(titles).toEqual(['Дорога домой'])
  await page.getByRole('searchbox').fill('')
  // The click turns the order round, so the last title comes to the top. That file names no title
  // inside, and the song is called after the file.
  await page.getByRole('button', { name: 'Ascending' }).click()
  await expect.poll(async () => (await titles())[0]).toBe('歌')

  await list.getByText('Дорога домой').click()
  await page.getByRole('button', { name: 'Transpose up one semitone' }).click()
  // The file has Am, and one semitone up makes it Bbm. The same chord is looked for after the
  // restart, which shows that the transposition was kept.
  await page.getByText('Bbm', { exact: true }).first().waitFor()

  await app.stop('SIGTERM')
  await page.close()
  const again = await app.open()
  await again.getByRole('heading', { level: 1, name: 'Дорога домой' }).waitFor()
  await again.getByText('Bbm', { exact: true }).first().waitFor()
})

test('an import shows its songs and its result, whatever was searched before', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'more-songs-'))
  onTestFinished(() => rm(folder, { recursive: true }))
  const app = await App.start()
  const page = await app.open({ size: 'phone' })
  // The text has no title, so the name of the file becomes the title that the later steps look
  // for. On a phone the new song covers the list, which is why the sidebar has to be opened before
  // the row can be seen.
  const importSong = async (title: string) => {
    await writeFile(join(folder, `${title}.cho`), '[C]La')
    await dropOnWindow(page, join(folder, `${title}.cho`))
    await page.getByRole('dialog').getByRole('button', { name: 'Import' }).tap()
    await page.getByRole('heading', { name: title }).waitFor()
    await page.getByRole('button', { name: 'Show sidebar' }).tap()
    await page.getByRole('list', { name: 'Song list' }).getByText(title).waitFor()
  }
  await page.getByText('Your library is empty').waitFor()
  await importSong('River')
  await page.getByRole('searchbox').fill('river')
  // The search still says "river" here, and a list that kept to it would hide the new song.
  await importSong('Ocean')
  await page.getByText('Imported 1 song.').waitFor()
  // Asked after the result has appeared, so that the absence of the other message means something.
  expect(await page.getByText('Filters cleared').count()).toBe(0)
})

/** The lines of each row of a list. */
async function rowsOf(list: Locator): Promise<string[][]> {
  // The text of a row breaks where its parts do, and a run of breaks counts as one, so no empty
  // parts arise between them.
  const rows = await list.getByRole('listitem').allInnerTexts()
  return rows.map((row) => row.split(/\n+/))
}

/** Two hundred files as they gather in a folder over the years. */
async function writeMixedFolder(): Promise<string> {
  const folder = join(await mkdtemp(join(tmpdir(), 'mixed-songs-')), 'Songs')
  // The songs lie one level below the temporary folder, so its parent is what has to go.
  onTestFinished(() => rm(join(folder, '..'), { recursive: true }))
  // The number in the title keeps the generated songs apart, as equal ones would be refused as
  // duplicates.
  const song = (number: number) => {
    const { title, artist, chordproText } = makeSong(number)
    return `{title: ${title} ${number}}\n{artist: ${artist}}\n${chordproText}`
  }
  // Latin.cho holds the accented letter as a single byte, which is not valid UTF-8. The bytes of
  // Binary.txt run 0, 37, 74 and so on, and wrap at 256, so that index 7 gives 3.
  const files: Record<string, string | Uint8Array> = {
    'Windows.cho': '{title: Windows line ends}\r\n{artist: Ada}\r\n[C]Over the [G]hills\r\n',
    'Latin.cho': Buffer.from('{title: Caf\xe9}\n[C]Au lait\n', 'latin1'),
    'Empty.cho': '',
    'Binary.txt': Uint8Array.from({ length: 500 }, (_, index) => (index * 37) % 256),
    'Copy of Windows.cho': '{title: Windows line ends}\n{artist: Ada}\n[C]Over the [G]hills\n',
    'Дорога.cho': '{title: Дорога домой}\n[Am]Там, за рекой\n',
    '歌.txt': 'C       G\n静かな夜\nAm      F\n星が降る\n',
    'Over lyrics.txt': 'Verse 1:\r\nC       G\r\nHello there\r\nAm          F\r\nBye\r\n',
    'Score.pdf': '%PDF-1.4',
    'Recording.mp3': 'ID3',
    '.DS_Store': 'x',
  }
  // Eleven files are named above, so the numbers run from 11 to 199 and add 189. Odd ones go to
  // Old and even ones to New.
  for (let number = Object.keys(files).length; number < 200; number++)
    files[`${number % 2 ? 'Old' : 'New'}/song ${number}.cho`] = song(number)
  for (const [path, content] of Object.entries(files)) {
    // Makes the folder that the file lies in, and does not mind if it exists already.
    await mkdir(join(folder, path, '..'), { recursive: true })
    await writeFile(join(folder, path), content)
  }
  return folder
}
