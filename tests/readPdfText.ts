import { type Pdfium, withPdf } from '../src/sheet/core/pdfium.ts'

/** The text of each page, in the order in which it was written. */
export const readPdfText = (pdfium: Pdfium, bytes: Uint8Array): string[] =>
  withPdf(pdfium, bytes, (document) =>
    Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) => {
      const page = pdfium.FPDF_LoadPage(document, index)
      const text = pdfium.FPDFText_LoadPage(page)
      const length = pdfium.FPDFText_CountChars(text)
      const place = pdfium.pdfium.wasmExports.malloc(2 * length + 2)
      pdfium.FPDFText_GetText(text, 0, length, place)
      // Of a page without any, nothing is written there.
      const read = length > 0 ? pdfium.pdfium.UTF16ToString(place) : ''
      pdfium.pdfium.wasmExports.free(place)
      pdfium.FPDFText_ClosePage(text)
      pdfium.FPDF_ClosePage(page)
      return read
    }),
  )
