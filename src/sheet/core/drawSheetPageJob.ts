/*
 * Draws one page of a PDF file as PNG bytes. The document and page are open only inside the nested
 * callbacks; the result is already copied out of the library's memory when they close.
 */
import type { JobMachine } from '../../platform/workers.ts'
import { drawPdfPage } from './drawPdfPage.ts'
import type { SheetLocations } from './measureSheetJob.ts'
import { openPdfium, withPage, withPdf } from './pdfium.ts'

export interface DrawSheetPageJob extends SheetLocations {
  readonly index: number
  /** In pixels. */
  readonly width: number
}

export async function run(job: DrawSheetPageJob, machine: JobMachine): Promise<Uint8Array> {
  const pdfium = await openPdfium(machine.readFile(job.pdfiumLocation))
  return withPdf(pdfium, machine.readFile(job.location), (document) =>
    withPage(pdfium, document, job.index, (page) => drawPdfPage(pdfium, page, job.width)),
  )
}
