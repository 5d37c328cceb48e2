import type { RemoteCore } from '../../bridge/page/core.ts'
import { sendBody } from '../../bridge/page/sendBody.ts'
import type { BookPages } from '../core/layOutBookJob.ts'
import type { PrintedPage } from '../model/figure.ts'
import type { createPrintFonts } from './createPrintFonts.ts'
import type { DocumentPages, PrintableDocument } from './printableDocument.ts'

interface Needs {
  readonly core: RemoteCore
  readonly loadPrintFonts: ReturnType<typeof createPrintFonts>
}

interface LaidOutBook {
  /** As the core made it. Printing sends it back, so that nothing is laid out a second time. */
  readonly file: Blob
  readonly pages: DocumentPages
}

/** How a book comes to its pages. They are kept as long as the document itself. */
export function createBookPages({ core, loadPrintFonts }: Needs) {
  const layOut = async (setlistId: string, layout: string, isStart = false): Promise<LaidOutBook> => {
    const { address, fonts, images } = await core.print.previewBook(setlistId, layout, isStart)
    const [response] = await Promise.all([fetch(address), loadPrintFonts(fonts)])
    if (!response.ok) throw new Error(`The pages could not be fetched: ${response.status}`)
    const file = await response.blob()
    const book: BookPages = JSON.parse(await file.text())
    // Most books have none, and a long one has a hundred thousand marks.
    if (Object.keys(images).length === 0) return { file, pages: book }
    return { file, pages: { ...book, pages: book.pages.map((page) => withPictures(page, images)) } }
  }

  return (setlistId: string, layout: string): Omit<PrintableDocument, 'title' | 'nameWithoutTitle'> => {
    let whole: Promise<LaidOutBook> | undefined
    const layOutWhole = (): Promise<LaidOutBook> => {
      whole ??= layOut(setlistId, layout).catch((error) => {
        whole = undefined
        throw error
      })
      return whole
    }
    return {
      layOut: async (showStart) => {
        if (showStart && !whole) showStart((await layOut(setlistId, layout, true)).pages)
        return (await layOutWhole()).pages
      },
      makePdf: async () => {
        const { file } = await layOutWhole()
        return core.print.printBook(setlistId, await sendBody(core, file))
      },
    }
  }
}

function withPictures(page: PrintedPage, addresses: Readonly<Record<string, string>>): PrintedPage {
  const marks = page.marks.map((mark) =>
    mark.kind === 'image' ? { ...mark, image: addresses[mark.image]! } : mark,
  )
  return { ...page, marks }
}
