/*
 * Paints a book that was laid out earlier, without laying it out again. The pages come from a
 * stored file, while the sheets are opened anew and checked against them. Text and pictures are
 * painted first, then the pages of PDF sheets are put into the finished file.
 */
import type { JobMachine } from '../../platform/workers.ts'
import type { PictureLibraries } from '../../sheet/core/printablePicture.ts'
import { type BookSheet, openBookSheets } from './bookSheets.ts'
import { openFontBook } from './fontBook.ts'
import type { BookPages } from './layOutBookJob.ts'
import { paintPdf } from './paintPdf.ts'
import type { PrintFonts } from './printFonts.ts'
import { insertPdfPages } from './sheetPages.ts'

export interface PaintBookJob {
  /** The absolute path of a file that holds `BookPages`. */
  readonly pages: string
  readonly title: string
  readonly sheets: readonly BookSheet[]
  readonly fonts: PrintFonts
  readonly libraries: PictureLibraries
  readonly now: number
}

/** Returns a PDF file of the very pages that somebody has looked at. */
export async function run(job: PaintBookJob, machine: JobMachine): Promise<Uint8Array> {
  const { title, libraries } = job
  const { pages }: BookPages = JSON.parse(new TextDecoder().decode(machine.readFile(job.pages)))
  const { pdfium, documents, pictures, ...sheets } = await openBookSheets(job.sheets, libraries, machine)
  // A sheet may have vanished or lost pages since the layout. The whole job then fails before
  // painting, rather than return a book with an empty page.
  const readable = new Set([...sheets.pages.values()].flat().map(({ image }) => image))
  for (const { marks } of pages)
    for (const mark of marks)
      if (mark.kind === 'image' && !readable.has(mark.image))
        throw new Error('A sheet of this book cannot be read any more')

  const fonts = openFontBook(job.fonts, machine)
  const file = await paintPdf({ pages, title, fonts, images: pictures, now: new Date(job.now) })
  // `paintPdf` draws nothing for an image it has no picture of, which leaves PDF pages blank until
  // here. Without any PDF sheet, `pdfium` is undefined and the file is complete.
  return pdfium ? insertPdfPages(pdfium, file, pages, documents) : file
}
