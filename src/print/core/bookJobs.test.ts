/*
 * Runs the two jobs that make a book, first laying out and then painting, directly in the test's
 * own thread with real files in a temporary folder. The laid-out pages go from one job to the
 * other as a file of JSON, just as they do in the app. The tests follow sheets that cannot be read
 * through both steps, and check that laying out the same songs twice gives the same answer.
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
import { defaultSongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { newBookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { copyPrintExportOptions, defaultPrintOptions } from '../model/printExportOptions.ts'
import { noVoicings } from '../model/songToPrint.ts'
import { type BookPages, type LayOutBookJob, run as layOut } from './layOutBookJob.ts'
import { run as paint } from './paintBookJob.ts'

/**
 * Goes into both jobs, so that pages are painted with the same fonts they were laid out with.
 */
const shared = {
  fonts: {
    families: shippedFamilies.map((family) => locateFamily(family, locatePackageFile)),
    covering: coveringFamilies.map((family) => locateFamily(family, locatePackageFile)),
  },
  libraries: locatePictureLibraries(locatePackageFile),
  now: 0,
}

/**
 * Without a cover and a table of contents the pages are those of the songs alone: four songs of
 * one page each give four pages.
 */
const bare = { includeCoverPage: false, includeTableOfContents: false }
const book: Omit<LayOutBookJob, 'songs'> = {
  ...shared,
  layout: newBookLayoutPrefs(copyPrintExportOptions(defaultPrintOptions, bare)),
  event: { title: 'Gig', description: '', date: '', location: '' },
  settings: { ...usualPrintSettings, locale: 'en' as const },
}

const pagesIn = (file: Uint8Array): BookPages => JSON.parse(new TextDecoder().decode(file))

test('sheets that cannot be read are named, and the others are printed', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-'))
  // Registered before any file is written, so the folder also goes when an expectation fails.
  onTestFinished(() => rmSync(folder, { recursive: true }))
  const sheet = (title: string, content: Uint8Array, isPdf: boolean) => {
    const location = join(folder, title)
    writeFileSync(location, content)
    return { id: title, title, artist: null, key: null, content: { sheet: { location, isPdf } } }
  }
  const whole = pdfOfTexts(['Notes by hand'])
  const webp = Buffer.from('UklGRhoAAABXRUJQVlA4TA0AAAAvAAAAEAcQERGIiP4HAA==', 'base64')
  // Two sheets that can be read, then two that cannot: the first 20 bytes of a PDF file, and 40
  // zero bytes that are no picture.
  const songs = [
    sheet('Whole', whole, true),
    sheet('Saved from the web', webp, false),
    sheet('Torn', whole.slice(0, 20), true),
    sheet('Picture', new Uint8Array(40), false),
  ]
  const { file: laidOut } = await layOut({ ...book, songs }, nodeJobMachine)
  const { pages, unreadableSheets } = pagesIn(laidOut)
  // A page that shows a sheet has no text of its own yet, hence the two empty lists. In place of
  // an unreadable sheet its page bears the song's title.
  expect([unreadableSheets, pages.map(textsOf)]).toEqual([
    ['Torn', 'Picture'],
    [[], [], ['Torn'], ['Picture']],
  ])

  writeFileSync(join(folder, 'pages'), laidOut)
  // Only the id and the place of each sheet go along: painting opens the files again, since the
  // laid-out pages do not hold them.
  const sheets = songs.map(({ id, content }) => ({ id, ...content }))
  const work = { ...shared, sheets, title: 'Gig', pages: join(folder, 'pages') }
  const file = await paint(work, nodeJobMachine)
  const pdfium = await openPdfium(nodeJobMachine.readFile(shared.libraries.pdfiumLocation))
  expect(readPdfText(pdfium, file)).toEqual(['Notes by hand', '', 'Torn', 'Picture'])

  // Emptied after it was laid out as readable. By now its page has no title to fall back on, so
  // painting rejects instead of leaving a blank page.
  writeFileSync(join(folder, 'Whole'), '')
  await expect(paint(work, nodeJobMachine)).rejects.toThrow('cannot be read any more')
})

test('a book that is laid out again says again what its songs lack', async () => {
  const content = {
    ...{ title: 'Ant', artist: '', key: null, originalKey: null, voicings: noVoicings },
    text: 'one \u{13000}',
    style: defaultSongDisplayStyle,
  }
  const songs = [{ id: 'ant', title: 'Ant', artist: null, key: null, content }]
  // The second run starts when the first is done and meets whatever that left in memory. The clone
  // has equal values in other objects, as songs have that were copied to a thread.
  const [first, again] = [
    pagesIn((await layOut({ ...book, songs }, nodeJobMachine)).file),
    pagesIn((await layOut({ ...book, songs: structuredClone(songs) }, nodeJobMachine)).file),
  ]
  // The letter takes two UTF-16 units and has to come back as one, not as two halves.
  expect(first.missingLetters).toBe('\u{13000}')
  expect(again).toEqual(first)
})
