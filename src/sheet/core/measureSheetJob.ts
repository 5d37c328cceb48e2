import type { JobMachine } from '../../platform/workers.ts'
import type { PageSize } from '../model/openedSheet.ts'
import { openPdfium, withPdf } from './pdfium.ts'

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
  const { malloc, free } = pdfium.pdfium.wasmExports
  return withPdf(pdfium, machine.readFile(location), (document) => {
    const place = malloc(8)
    const sizes = Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) => {
      pdfium.FPDF_GetPageSizeByIndexF(document, index, place)
      return {
        width: pdfium.pdfium.getValue(place, 'float'),
        height: pdfium.pdfium.getValue(place + 4, 'float'),
      }
    })
    free(place)
    return sizes
  })
}
