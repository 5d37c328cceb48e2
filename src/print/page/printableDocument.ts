import { exportFileName } from '../../transfer/model/exportFileName.ts'
import type { DocumentPreview } from '../core/songPrint.ts'

/** Something to print, save or share. */
export interface PrintableDocument {
  /** Names the file. */
  readonly title: string
  /** The core makes the document and says where it can be fetched. */
  readonly makePdf: () => Promise<string>
  /** The same pages, to be drawn here. Their fonts are loaded. */
  readonly layOut: () => Promise<DocumentPreview>
}

const type = 'application/pdf'

export async function fetchPdf({ title, makePdf }: PrintableDocument): Promise<File> {
  const response = await fetch(await makePdf())
  if (!response.ok) throw new Error(`The document could not be fetched: ${response.status}`)
  return new File([await response.blob()], `${exportFileName(title, 'song')}.pdf`, { type })
}

/** Not every browser can hand files to other apps. */
export const canSharePdf = (): boolean =>
  Boolean(navigator.canShare?.({ files: [new File([], 'song.pdf', { type })] }))
