import type { JobMachine } from '../../platform/workers.ts'
import { openPdfium, type Pdfium } from '../../sheet/core/pdfium.ts'
import { type PictureLibraries, printablePicture } from '../../sheet/core/printablePicture.ts'
import type { SheetPage } from '../model/layOutSheet.ts'
import { imageSize } from './paintPdf.ts'
import { listPdfPages } from './sheetPages.ts'

/** A place in a book that holds a sheet; without a file the sheet is not on this device. */
export interface BookSheet {
  /** The setlist's entry. */
  readonly id: string
  readonly sheet: { readonly location: string; readonly isPdf: boolean } | null
}

/** Opens the sheets of a book. Those that cannot be read have no pages. */
export async function openBookSheets(
  sheets: readonly BookSheet[],
  libraries: PictureLibraries,
  machine: JobMachine,
) {
  let pdfium: Pdfium | undefined
  const documents = new Map<string, Uint8Array>()
  const pictures = new Map<string, Uint8Array>()
  const readPages = async ({ id, sheet }: BookSheet): Promise<readonly SheetPage[]> => {
    if (!sheet) return []
    const file = machine.readFile(sheet.location)
    if (!sheet.isPdf) {
      const picture = await printablePicture(file, libraries, machine)
      const page = { image: id, ...imageSize(picture) }
      pictures.set(id, picture)
      return [page]
    }
    pdfium ??= await openPdfium(machine.readFile(libraries.pdfiumLocation))
    const pages = listPdfPages(pdfium, id, file)
    documents.set(id, file)
    return pages
  }

  const pages = new Map<string, readonly SheetPage[]>()
  for (const sheet of sheets) pages.set(sheet.id, await readPages(sheet).catch(() => []))
  return {
    pages,
    /** Those that are PDF files, and what reads them. */
    documents,
    pdfium,
    pictures,
  }
}
