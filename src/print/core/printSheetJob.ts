/*
 * Turns a single image into a PDF of one page. The picture is made printable and measured first,
 * because its proportions decide how the paper is turned, and the page format follows from that.
 */
import type { JobMachine } from '../../platform/workers.ts'
import { type PictureLibraries, printablePicture } from '../../sheet/core/printablePicture.ts'
import { finishSheetPage } from '../model/layOutSheet.ts'
import { pageFormatForOptions } from '../model/pageFormat.ts'
import { copyPrintExportOptions, type PrintExportOptions } from '../model/printExportOptions.ts'
import { createTypesetter } from '../model/typesetter.ts'
import { openFontBook } from './fontBook.ts'
import { imageSize, paintPdf } from './paintPdf.ts'
import type { PrintFonts } from './printFonts.ts'

export interface PrintSheetJob {
  /** The absolute path of an image. */
  readonly location: string
  readonly title: string
  readonly libraries: PictureLibraries
  readonly options: PrintExportOptions
  readonly fonts: PrintFonts
  readonly now: number
}

/** Returns a document with the image on its one page, as large as it can be. */
export async function run(job: PrintSheetJob, machine: JobMachine): Promise<Uint8Array> {
  const { title } = job
  const now = new Date(job.now)
  const bytes = await printablePicture(machine.readFile(job.location), job.libraries, machine)
  // The title doubles as the name of the image, so it has to equal the key in the map given to the
  // painter.
  const page = { image: title, ...imageSize(bytes) }
  const fonts = openFontBook(job.fonts, machine)
  // The caller's choice of orientation is overruled: 1600 by 900 is printed landscape, 900 by 1600
  // upright, and a square upright too, as the width has to be greater.
  const options = copyPrintExportOptions(job.options, {
    showHeaderFooter: false,
    printLandscape: page.width > page.height,
  })
  const sheet = {
    title,
    artist: null,
    key: null,
    setlist: null,
    options,
    format: pageFormatForOptions(options),
    typesetter: createTypesetter(fonts, title),
  }
  const pages = [finishSheetPage(sheet, page, { page: 1, total: 1 }, now)]
  return paintPdf({ pages, title, fonts, images: new Map([[title, bytes]]), now })
}
