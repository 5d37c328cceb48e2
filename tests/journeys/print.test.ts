import { readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { locatePackageFile } from '../../src/platform/node/packageFiles.ts'
import { openPdfium, pdfiumFile } from '../../src/print/core/pdfium.ts'
import { App } from '../app.ts'
import { fillLibrary } from '../fixtures/fillLibrary.ts'
import { readPdfText } from '../readPdfText.ts'

const text = `{key: Am}
[Am]Down by the [F]river, "AVATAR" fits
[Am]さくら [Dm]野山も
[Am]يا نهر [Dm]الحب
[C]नदी के [G]किनारे`

test('the preview shows letters exactly as wide as they are printed, and the saved file holds them', async () => {
  const app = await App.start()
  const [id] = fillLibrary(app.home, [{ title: 'Amber/Road', chordproText: text }])
  await writeFile(join(app.home, 'support/preferences.json'), JSON.stringify({ last_song_id: id }))
  const page = await app.open()
  await page.getByText('Down by the').waitFor()

  await page.keyboard.press('Control+p')
  const dialog = page.getByRole('dialog', { name: 'Print / Export PDF' })
  await dialog.locator('svg text', { hasText: 'さくら' }).first().waitFor()
  const widths = await dialog.locator('[role=document] svg text').evaluateAll((elements) =>
    elements.map((element) => {
      const shown = element as SVGTextElement
      return [shown.textContent, shown.getComputedTextLength(), Number(shown.dataset.width)] as const
    }),
  )
  expect(widths.length).toBeGreaterThan(15)
  for (const [letters, shown, printed] of widths) expect(shown, letters!).toBeCloseTo(printed, 0)

  // Without the dialog for files, the browser saves where it always does.
  await page.evaluate(() => Object.assign(window, { showSaveFilePicker: undefined }))
  const saving = page.waitForEvent('download')
  await dialog.getByRole('button', { name: 'Save PDF' }).click()
  const file = await saving
  expect(file.suggestedFilename()).toBe('Amber_Road.pdf')
  await page.getByText('Saved to Amber_Road.pdf').waitFor()
  const pdfium = await openPdfium(await readFile(locatePackageFile(pdfiumFile)))
  expect(readPdfText(pdfium, await readFile(await file.path()))[0]).toContain('さくら')
})
