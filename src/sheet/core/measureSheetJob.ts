import type { JobMachine } from '../../platform/workers.ts'
import type { PageSize } from '../model/openedSheet.ts'
import { openPdfium, withPage, withPdf } from './pdfium.ts'

export interface SheetLocations {
  /** The absolute path of a PDF file. */
  readonly location: string
  /** The absolute path of the library that reads it. */
  readonly pdfiumLocation: string
}

/** The sizes of a document's pages, which are needed before any of them is drawn. */
export async function run(
  { location, pdfiumLocation }: SheetLocations,
  machine: JobMachine,
): Promise<PageSize[]> {
  const pdfium = await openPdfium(machine.readFile(pdfiumLocation))
  return withPdf(pdfium, machine.readFile(location), (document) =>
    Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) =>
      withPage(pdfium, document, index, (page) => ({
        width: pdfium.FPDF_GetPageWidthF(page),
        height: pdfium.FPDF_GetPageHeightF(page),
      })),
    ),
  )
}
