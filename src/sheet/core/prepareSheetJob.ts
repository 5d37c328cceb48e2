import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import type { JobMachine } from '../../platform/workers.ts'
import { openPdfium, type Pdfium, savedDocument, withPage, withPdf } from './pdfium.ts'

export interface PrepareSheetJob {
  readonly content: Uint8Array
  /** The absolute path of the library that reads PDF files; without it the file stays as it is. */
  readonly pdfiumLocation: string | undefined
}

export interface PreparedSheet {
  readonly content: Uint8Array
  /** In lower-case hexadecimal digits. */
  readonly sha256: string
}

export async function run(
  { content, pdfiumLocation }: PrepareSheetJob,
  machine: JobMachine,
): Promise<PreparedSheet> {
  const prepared =
    pdfiumLocation === undefined
      ? content
      : flattenAnnotations(await openPdfium(machine.readFile(pdfiumLocation)), content)
  return { content: prepared, sha256: bytesToHex(sha256(prepared)) }
}

const asShown = 0
const isFlattened = 1

/**
 * What was written into the forms of a document, or drawn over its pages, becomes part of the pages: every screen and
 * printer shows it then. A document without any stays byte for byte, and so does one that cannot be read.
 */
function flattenAnnotations(pdfium: Pdfium, content: Uint8Array): Uint8Array {
  try {
    return withPdf(pdfium, content, (document) => {
      let isChanged = false
      for (let index = 0; index < pdfium.FPDF_GetPageCount(document); index++) {
        withPage(pdfium, document, index, (page) => {
          if (pdfium.FPDFPage_GetAnnotCount(page) === 0) return
          isChanged = pdfium.FPDFPage_Flatten(page, asShown) === isFlattened || isChanged
        })
      }
      return isChanged ? savedDocument(pdfium, document) : content
    })
  } catch {
    return content
  }
}
