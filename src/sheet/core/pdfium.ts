/// <reference path="./emscripten.d.ts" />
import type { WrappedPdfiumModule } from '@embedpdf/pdfium'

/** The file that the library needs, within its package. */
export const pdfiumFile = '@embedpdf/pdfium/dist/pdfium.wasm'

export type Pdfium = WrappedPdfiumModule

let opened: Promise<Pdfium> | undefined

/** Reads and draws PDF files. A thread opens it once. */
export function openPdfium(wasm: Uint8Array): Promise<Pdfium> {
  opened ??= startPdfium(wasm)
  return opened
}

async function startPdfium(wasm: Uint8Array): Promise<Pdfium> {
  // Only here: whoever names its file need not load it.
  const { init } = await import('@embedpdf/pdfium')
  const pdfium = await init({ wasmBinary: wasm.slice().buffer })
  pdfium.PDFiumExt_Init()
  return pdfium
}

/** Works with a document that lies in memory, and lets it go. */
export function withPdf<Result>(
  pdfium: Pdfium,
  bytes: Uint8Array,
  work: (document: number) => Result,
): Result {
  const { pdfium: module } = pdfium
  const place = module.wasmExports.malloc(bytes.length)
  module.HEAPU8.set(bytes, place)
  const document = pdfium.FPDF_LoadMemDocument(place, bytes.length, '')
  try {
    if (!document) throw new UnreadablePdfError(pdfium.FPDF_GetLastError() === wrongPassword)
    return work(document)
  } finally {
    if (document) pdfium.FPDF_CloseDocument(document)
    module.wasmExports.free(place)
  }
}

export function withPage<Result>(
  pdfium: Pdfium,
  document: number,
  index: number,
  work: (page: number) => Result,
): Result {
  const page = pdfium.FPDF_LoadPage(document, index)
  try {
    return work(page)
  } finally {
    pdfium.FPDF_ClosePage(page)
  }
}

/** Takes a result out of the library's memory, and frees its place there. */
export function takeBytes({ pdfium: module }: Pdfium, place: number, length: number): Uint8Array {
  const bytes = module.HEAPU8.slice(place, place + length)
  module.wasmExports.free(place)
  return bytes
}

/** The document as a new file, with whatever was changed in it. */
export function savedDocument(pdfium: Pdfium, document: number): Uint8Array {
  const writer = pdfium.PDFiumExt_OpenFileWriter()
  pdfium.PDFiumExt_SaveAsCopy(document, writer)
  const length = pdfium.PDFiumExt_GetFileWriterSize(writer)
  const place = pdfium.pdfium.wasmExports.malloc(length)
  pdfium.PDFiumExt_GetFileWriterData(writer, place, length)
  pdfium.PDFiumExt_CloseFileWriter(writer)
  return takeBytes(pdfium, place, length)
}

const wrongPassword = 4

export class UnreadablePdfError extends Error {
  override name = 'UnreadablePdfError'
  override message = 'This PDF file is damaged or needs a password.'
  readonly needsPassword: boolean

  constructor(needsPassword: boolean) {
    super()
    this.needsPassword = needsPassword
  }
}
