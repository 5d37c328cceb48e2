import type { JobMachine } from '../../platform/workers.ts'
import { checkSheetPdf, type SheetPdfProblem } from '../../sheet/core/checkSheetPdf.ts'
import { drawPdfPage } from '../../sheet/core/drawPdfPage.ts'
import { openPdfium, withPage, withPdf } from '../../sheet/core/pdfium.ts'
import { songTextOfFile } from '../model/songTextOfFile.ts'
import { extractPdfText } from './extractPdfText.ts'

export interface PreviewPdfJob {
  readonly path: string
  readonly content: Uint8Array
  readonly pdfiumLocation: string
}

export interface PdfPreview {
  /** Why it can become neither a text nor a sheet. */
  readonly problem?: SheetPdfProblem | undefined
  /** As the song would read. Empty for a scanned sheet. */
  readonly text: string
  /** The first page as a PNG file. */
  readonly page: Uint8Array | undefined
}

const width = 1200

export async function run(
  { path, content, pdfiumLocation }: PreviewPdfJob,
  machine: JobMachine,
): Promise<PdfPreview> {
  const pdfium = await openPdfium(machine.readFile(pdfiumLocation))
  const problem = checkSheetPdf(pdfium, content)
  if (problem) return { problem, text: '', page: undefined }
  try {
    return {
      text: songTextOfFile(extractPdfText(pdfium, content), path),
      page: withPdf(pdfium, content, (document) =>
        withPage(pdfium, document, 0, (page) => drawPdfPage(pdfium, page, width)),
      ),
    }
  } catch {
    return { text: '', page: undefined }
  }
}
