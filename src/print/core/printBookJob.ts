import type { JobMachine } from '../../platform/workers.ts'
import { openPdfium, type Pdfium } from '../../sheet/core/pdfium.ts'
import { type PictureLibraries, printablePicture } from '../../sheet/core/printablePicture.ts'
import type { PrintedEvent } from '../model/bookCover.ts'
import type { BookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { layOutBook, type SongPrintEntry } from '../model/layOutBook.ts'
import type { SheetPage } from '../model/layOutSheet.ts'
import type { PrintSettings, SongToPrint } from '../model/songToPrint.ts'
import { createTypesetter, type Typesetter } from '../model/typesetter.ts'
import { openFontBook, type PrintFonts } from './fontBook.ts'
import { imageSize, paintPdf } from './paintPdf.ts'
import { facesOf } from './printedFaces.ts'
import { drawPdfPages, insertPdfPages, listPdfPages } from './sheetPages.ts'

/** A song, or the file of a sheet; without a file the sheet is not on this device. */
type BookContent =
  SongToPrint | { readonly sheet: { readonly location: string; readonly isPdf: boolean } | null }

export interface PrintBookJob {
  readonly songs: readonly (Omit<SongPrintEntry, 'content'> & { readonly content: BookContent })[]
  readonly layout: BookLayoutPrefs
  readonly event: PrintedEvent
  readonly settings: PrintSettings
  readonly fonts: PrintFonts
  readonly libraries: PictureLibraries
  readonly now: number
  readonly as: 'pages' | 'pdf'
}

export interface PrintedBook {
  /** A PDF file, or the pages as JSON: a book is too long to travel through the core piece by piece. */
  readonly file: Uint8Array
  readonly faces: readonly string[]
  /** The pictures that the pages name. */
  readonly images: ReadonlyMap<string, Uint8Array>
}

/** What the file holds when pages are asked for. */
export interface BookPages extends ReturnType<typeof layOutBook> {
  readonly missingLetters: string
  readonly missingFamilies: readonly string[]
  /** Those whose files are damaged, of an unknown kind or not here; their titles are printed in their place. */
  readonly unreadableSheets: readonly string[]
}

export async function run(job: PrintBookJob, machine: JobMachine): Promise<PrintedBook> {
  const { layout, event, settings } = job
  const now = new Date(job.now)
  const fonts = openFontBook(job.fonts, machine)
  const typesetters = new Map<string, Typesetter>()
  const typesetterFor = (text: string): Typesetter => {
    // One for each language that decides between fonts keeps what it has split already.
    const language = fonts.languageOf(text)
    const typesetter = typesetters.get(language) ?? createTypesetter(fonts, text)
    typesetters.set(language, typesetter)
    return typesetter
  }

  let pdfium: Pdfium | undefined
  const pdfSheets = new Map<string, Uint8Array>()
  const images = new Map<string, Uint8Array>()
  const readSheet = async (
    id: string,
    content: Extract<BookContent, { sheet: unknown }>,
  ): Promise<SheetPage[]> => {
    if (!content.sheet) throw new Error('The file is not on this device')
    const file = machine.readFile(content.sheet.location)
    if (!content.sheet.isPdf) {
      const bytes = await printablePicture(file, job.libraries, machine)
      const page = { image: id, ...imageSize(bytes) }
      images.set(id, bytes)
      return [page]
    }
    pdfium ??= await openPdfium(machine.readFile(job.libraries.pdfiumLocation))
    const pages = listPdfPages(pdfium, id, file)
    pdfSheets.set(id, file)
    return pages
  }

  const songs: SongPrintEntry[] = []
  const unreadableSheets: string[] = []
  for (const { content, ...song } of job.songs) {
    if ('sheet' in content) {
      const sheetPages = await readSheet(song.id, content).catch(() => {
        unreadableSheets.push(song.title)
        return []
      })
      songs.push({ ...song, content: { sheetPages } })
    } else songs.push({ ...song, content })
  }
  const book = layOutBook({ songs, layout, event, settings, typesetterFor, now })

  if (job.as === 'pdf') {
    const file = await paintPdf({ pages: book.pages, title: event.title, fonts, images, now })
    const finished = pdfium ? insertPdfPages(pdfium, file, book.pages, pdfSheets) : file
    return { file: finished, faces: [], images: new Map() }
  }
  for (const [id, bytes] of pdfSheets) {
    for (const [name, png] of drawPdfPages(pdfium!, id, bytes)) images.set(name, png)
  }
  const missingLetters = Array.from(typesetters.values(), (typesetter) => typesetter.missingLetters()).join(
    '',
  )
  const pages: BookPages = {
    ...book,
    missingLetters,
    unreadableSheets,
    missingFamilies: await fonts.missingFamilies(),
  }
  return { file: new TextEncoder().encode(JSON.stringify(pages)), faces: facesOf(book.pages), images }
}
