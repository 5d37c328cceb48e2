import { type Pdfium, UnreadablePdfError, withPdf } from './pdfium.ts'

/** Some programs write a few lines of their own before the document. */
const longestPreamble = 1024

export type SheetPdfProblem = 'notActuallyPdf' | 'pdfDamaged' | 'pdfPasswordProtected'

/** Why a file that is named like a PDF cannot be shown; nothing when it can. */
export function checkSheetPdf(pdfium: Pdfium, bytes: Uint8Array): SheetPdfProblem | undefined {
  const start = new TextDecoder('latin1').decode(bytes.subarray(0, longestPreamble + 5))
  if (!start.includes('%PDF-')) return 'notActuallyPdf'
  try {
    const pageCount = withPdf(pdfium, bytes, (document) => pdfium.FPDF_GetPageCount(document))
    return pageCount > 0 ? undefined : 'pdfDamaged'
  } catch (error) {
    return error instanceof UnreadablePdfError && error.needsPassword ? 'pdfPasswordProtected' : 'pdfDamaged'
  }
}
