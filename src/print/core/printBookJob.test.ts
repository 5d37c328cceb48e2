/*
 * Prints one book twice from real files in a temporary folder, first as pages and then as a PDF.
 * Two of its four sheets are readable and two are not, so both runs have to carry on past a
 * failure and print a title where a sheet is lacking. The songs, fonts and layout are shared by
 * the runs; only the form that is asked for differs.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { pdfOfTexts } from '../../../tests/fixtures/pdfOfTexts.ts'
import { textsOf, usualPrintSettings } from '../../../tests/printing.ts'
import { readPdfText } from '../../../tests/readPdfText.ts'
import { coveringFamilies, locateFamily, shippedFamilies } from '../../fonts/core/shippedFonts.ts'
import { nodeJobMachine } from '../../platform/node/jobMachine.ts'
import { locatePackageFile } from '../../platform/node/packageFiles.ts'
import { openPdfium } from '../../sheet/core/pdfium.ts'
import { locatePictureLibraries } from '../../sheet/core/printablePicture.ts'
import { newBookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { copyPrintExportOptions, defaultPrintOptions } from '../model/printExportOptions.ts'
import { type BookPages, type PrintBookJob, run } from './printBookJob.ts'

test('sheets that cannot be read are named, and the others are printed', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-'))
  onTestFinished(() => rmSync(folder, { recursive: true }))
  // The title serves as file name and id as well, so titles have to differ within the test.
  const sheet = (title: string, content: Uint8Array, isPdf: boolean) => {
    const location = join(folder, title)
    writeFileSync(location, content)
    return { id: title, title, artist: null, key: null, content: { sheet: { location, isPdf } } }
  }
  const whole = pdfOfTexts(['Notes by hand'])
  const webp = Buffer.from('UklGRhoAAABXRUJQVlA4TA0AAAAvAAAAEAcQERGIiP4HAA==', 'base64')
  // Without a cover and a table of contents the book has one page for each of the four sheets, in
  // their order, which lets the expected lists be compared by position.
  const bare = { includeCoverPage: false, includeTableOfContents: false }
  const job: Omit<PrintBookJob, 'as'> = {
    songs: [
      sheet('Whole', whole, true),
      sheet('Saved from the web', webp, false),
      sheet('Torn', whole.slice(0, 20), true),
      sheet('Picture', new Uint8Array(40), false),
    ],
    layout: newBookLayoutPrefs(copyPrintExportOptions(defaultPrintOptions, bare)),
    event: { title: 'Gig', description: '', date: '', location: '' },
    settings: usualPrintSettings,
    fonts: {
      families: shippedFamilies.map((family) => locateFamily(family, locatePackageFile)),
      covering: coveringFamilies.map((family) => locateFamily(family, locatePackageFile)),
    },
    libraries: locatePictureLibraries(locatePackageFile),
    now: 0,
  }
  // Asked for pages, the job returns JSON as bytes. The page of the readable PDF is a picture
  // here, so its list of texts is as empty as that of the web picture; only the two titles are
  // text.
  const preview = await run({ ...job, as: 'pages' }, nodeJobMachine)
  const { pages, unreadableSheets }: BookPages = JSON.parse(new TextDecoder().decode(preview.file))
  expect([unreadableSheets, pages.map(textsOf)]).toEqual([
    ['Torn', 'Picture'],
    [[], [], ['Torn'], ['Picture']],
  ])

  // In the PDF the sheet's own page is inserted, so its words can be read again. The web picture
  // still gives an empty text.
  const { file } = await run({ ...job, as: 'pdf' }, nodeJobMachine)
  const pdfium = await openPdfium(nodeJobMachine.readFile(job.libraries.pdfiumLocation))
  expect(readPdfText(pdfium, file)).toEqual(['Notes by hand', '', 'Torn', 'Picture'])
})
