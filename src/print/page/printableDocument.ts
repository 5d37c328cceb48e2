import { exportFileName } from '../../transfer/model/exportFileName.ts'

/** Something to print, save or share. */
export interface PrintableDocument {
  /** Names the file. */
  readonly title: string
  /** The core makes the document and says where it can be fetched. */
  readonly make: () => Promise<string>
}

const type = 'application/pdf'

export async function fetchPdf({ title, make }: PrintableDocument): Promise<File> {
  const response = await fetch(await make())
  if (!response.ok) throw new Error(`The document could not be fetched: ${response.status}`)
  return new File([await response.blob()], `${exportFileName(title, 'song')}.pdf`, { type })
}

/** Not every browser can hand files to other apps. */
export const canSharePdf = (): boolean =>
  Boolean(navigator.canShare?.({ files: [new File([], 'song.pdf', { type })] }))
