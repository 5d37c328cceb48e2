import { sanitizeExportFileName } from '../../transfer/model/sanitizeExportFileName.ts'
import type { BookPages } from '../core/layOutBookJob.ts'
import type { DocumentPreview } from '../core/songPrint.ts'

/** Pages, and what a book says of them. */
export type DocumentPages = Omit<DocumentPreview, 'fonts'> &
  Partial<Pick<BookPages, 'firstPages' | 'unreadableSheets'>>

/** Something to print, save or share. */
export interface PrintableFile {
  /** Names the file, unless nothing remains of it in a file name. */
  readonly title: string
  readonly nameWithoutTitle: string
  /** The core makes the document and says where it can be fetched. */
  readonly makePdf: () => Promise<string>
}

/** Takes the first pages of a document whose others need a while. */
export type ShowStart = (pages: DocumentPages) => void

export interface PrintableDocument extends PrintableFile {
  /** The same pages, to be drawn here. Their fonts are loaded. */
  readonly layOut: (showStart?: ShowStart) => Promise<DocumentPages>
}

const type = 'application/pdf'

const finished = new WeakMap<PrintableFile, Promise<File>>()

/** Whoever prints a long book and then saves it waits once. */
export function fetchPdf(document: PrintableFile): Promise<File> {
  const known = finished.get(document)
  if (known) return known
  const file = makeFile(document)
  finished.set(document, file)
  file.catch(() => finished.delete(document))
  return file
}

async function makeFile({ title, nameWithoutTitle, makePdf }: PrintableFile): Promise<File> {
  const response = await fetch(await makePdf())
  if (!response.ok) throw new Error(`The document could not be fetched: ${response.status}`)
  return new File([await response.blob()], `${sanitizeExportFileName(title, nameWithoutTitle)}.pdf`, { type })
}

/** Phones show documents in another app, and print them from there. */
export const canPrintPdf = (): boolean => navigator.pdfViewerEnabled

/** Not every browser can hand files to other apps. */
export const canSharePdf = (): boolean =>
  Boolean(navigator.canShare?.({ files: [new File([], 'song.pdf', { type })] }))
