/*
 * Reads PDF sheets with PDFium: to list their pages for the layout, to draw them for the screen
 * and to set them into a finished document. Page names tie these together, since a placed image
 * carries the name by which its source page is found again. Handles of documents and pages are
 * used only inside the callbacks of withPdf and withPage.
 */
import { drawPdfPage } from '../../sheet/core/drawPdfPage.ts'
import { type Pdfium, savedDocument, withPage, withPdf } from '../../sheet/core/pdfium.ts'
import type { PlacedImage, PrintedPage } from '../model/figure.ts'
import type { SheetPage } from '../model/layOutSheet.ts'

/**
 * The second page of sheet 'a' is 'a/1'. insertPdfPages and insertPage take such names apart, so
 * they must change along with this.
 */
const imageName = (sheet: string, index: number) => `${sheet}/${index}`

/** The pages of a sheet, in points. */
export const listPdfPages = (pdfium: Pdfium, sheet: string, bytes: Uint8Array): SheetPage[] =>
  withPdf(pdfium, bytes, (document) =>
    Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) =>
      withPage(pdfium, document, index, (page) => ({
        image: imageName(sheet, index),
        width: pdfium.FPDF_GetPageWidthF(page),
        height: pdfium.FPDF_GetPageHeightF(page),
      })),
    ),
  )

/**
 * Dots per inch, against 72 points: a page 595 points wide is drawn at 910 pixels, rounded up from
 * 909.03.
 */
const screenResolution = 110

/** The pages of a sheet as PNG files, for the screen. */
export const drawPdfPages = (
  pdfium: Pdfium,
  sheet: string,
  bytes: Uint8Array,
): [name: string, png: Uint8Array][] =>
  withPdf(pdfium, bytes, (document) =>
    Array.from({ length: pdfium.FPDF_GetPageCount(document) }, (_, index) => [
      imageName(sheet, index),
      withPage(pdfium, document, index, (page) =>
        drawPdfPage(pdfium, page, Math.ceil((pdfium.FPDF_GetPageWidthF(page) * screenResolution) / 72)),
      ),
    ]),
  )

/** Sets the pages of sheets into a finished document as they are, so that their lines stay sharp. */
export function insertPdfPages(
  pdfium: Pdfium,
  target: Uint8Array,
  pages: readonly PrintedPage[],
  sheets: ReadonlyMap<string, Uint8Array>,
): Uint8Array {
  return withPdf(pdfium, target, (document) => {
    for (const [sheet, bytes] of sheets) {
      withPdf(pdfium, bytes, (source) => {
        pages.forEach(({ marks, height }, index) => {
          for (const mark of marks) {
            // Without the slash, sheet 'song1' would also claim 'song10/0'.
            if (mark.kind !== 'image' || !mark.image.startsWith(`${sheet}/`)) continue
            insertPage(pdfium, { document, source }, index, mark, height)
          }
        })
      })
    }
    return savedDocument(pdfium, document)
  })
}

function insertPage(
  pdfium: Pdfium,
  { document, source }: { readonly document: number; readonly source: number },
  targetIndex: number,
  { image, left, top, width, height }: PlacedImage,
  pageHeight: number,
): void {
  const sourceIndex = Number(image.slice(image.lastIndexOf('/') + 1))
  // The width alone sets the scale for both directions, which keeps the proportions: 300 points
  // for a page of 600 gives 0.5.
  const scale = withPage(pdfium, source, sourceIndex, (page) => width / pdfium.FPDF_GetPageWidthF(page))
  const content = pdfium.FPDF_NewXObjectFromPage(document, source, sourceIndex)
  const object = pdfium.FPDF_NewFormObjectFromXObject(content)
  const { malloc, free } = pdfium.pdfium.wasmExports
  // Room for six floats of 4 bytes. The last is the lower edge: 842 - 100 - 200 = 542.
  const matrix = malloc(24)
  // Documents count from the bottom.
  const values = [scale, 0, 0, scale, left, pageHeight - top - height]
  for (const [index, value] of values.entries()) pdfium.pdfium.setValue(matrix + 4 * index, value, 'float')
  pdfium.FPDFPageObj_SetMatrix(object, matrix)
  free(matrix)
  withPage(pdfium, document, targetIndex, (page) => {
    pdfium.FPDFPage_InsertObject(page, object)
    // PDFium saves the inserted object only after this call.
    pdfium.FPDFPage_GenerateContent(page)
  })
  // The inserted object now belongs to the page, but the XObject must still be closed here.
  pdfium.FPDF_CloseXObject(content)
}
