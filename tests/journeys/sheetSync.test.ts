/*
 * Carries a PDF sheet from one device to another through an account. Two apps with homes of their
 * own get the same server folder. The laptop's library receives the sheet before its core starts,
 * then the laptop creates the account, and only after that does the phone join it and open the
 * song. On the way, both screens are checked for obstacles.
 */
import { createHash } from 'node:crypto'
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { insertSongRow } from '../../src/db/core/songRows.ts'
import { App } from '../app.ts'
import { enterAccount } from '../fixtures/enterAccount.ts'
import { openLibraryIn } from '../fixtures/openLibraryIn.ts'
import { pdfOfTexts } from '../fixtures/pdfOfTexts.ts'
import { obstacles } from '../obstacles.ts'

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

/** A song that shows a PDF file, in a library that no core has open. */
async function addSheet(home: string, content: Uint8Array): Promise<void> {
  const localRelativePath = 'song_attachments/waltz/original.pdf'
  // The row stores the path relative to the support folder, while the file is written to the full
  // one.
  const file = join(home, 'support', localRelativePath)
  await mkdir(dirname(file), { recursive: true })
  await writeFile(file, content)
  // Digest and length are taken from the very bytes written above, so the row agrees with the
  // file.
  const sha256 = createHash('sha256').update(content).digest('hex')
  const sheet = { mime: 'application/pdf', originalName: 'Waltz.pdf', previewKind: 'pdf' }
  const attachmentJson = JSON.stringify({ ...sheet, sha256, bytes: content.length, localRelativePath })
  const library = openLibraryIn(home)
  insertSongRow(library, { id: 'waltz', title: 'Waltz', songContentKind: 'sheet', attachmentJson })
  library.close()
}

test('a sheet of one device is read on the next one that opens the account', async () => {
  const [laptop, phone] = [await App.start(), await App.start()]
  // Both cores are started with this one value; with a folder each, the phone would have no
  // account to enter.
  const environment = { VERSALOOM_SERVER_HOME: join(laptop.home, 'server') }
  await addSheet(laptop.home, pdfOfTexts(['Waltz for two']))
  await laptop.startCore(environment)
  const onLaptop = await laptop.open()
  await onLaptop.getByText('Waltz').waitFor()
  await enterAccount(onLaptop, { isNew: true })
  for (const colorScheme of ['light', 'dark'] as const) {
    await onLaptop.emulateMedia({ colorScheme })
    // A soft expectation notes the failure under the name of its colour scheme and lets the
    // journey go on.
    expect.soft(await obstacles(onLaptop), colorScheme).toEqual([])
  }

  await phone.startCore(environment)
  const onPhone = await phone.open({ size: 'phone', dark: true })
  await enterAccount(onPhone)
  expect.soft(await obstacles(onPhone)).toEqual([])
  await onPhone.keyboard.press('Escape')
  await onPhone.getByText('Waltz').first().tap()
  const page = onPhone.getByRole('img', { name: 'Page 1' })
  const lookAgain = button(onPhone, 'Check again')
  // A file follows its song, and this machine may be busy.
  await expect
    .poll(async () => {
      // isVisible answers at once, so a round without the button simply looks for the page.
      if (await lookAgain.isVisible()) await lookAgain.tap()
      return page.isVisible()
    })
    .toBe(true)
})
