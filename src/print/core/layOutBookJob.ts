/*
 * Lays out a whole book away from the page that asked for it. Settings and sheets are opened
 * first, because the layout itself runs without waiting and needs the page sizes of each sheet.
 * During the layout, every font book and typesetter in use is collected. Only afterwards can they
 * tell which letters and families were missing, which is returned with the pages, the faces and
 * the pictures.
 */
import type { JobMachine } from '../../platform/workers.ts'
import type { PictureLibraries } from '../../sheet/core/printablePicture.ts'
import type { PrintedEvent } from '../model/bookCover.ts'
import type { BookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { layOutBook, type SongPrintEntry } from '../model/layOutBook.ts'
import type { SentPrintSettings, SongToPrint } from '../model/songToPrint.ts'
import { createTypesetter, type Typesetter } from '../model/typesetter.ts'
import { type BookSheet, openBookSheets } from './bookSheets.ts'
import { songSetterFor } from './finishedSongs.ts'
import { type OpenFontBook, openFontBook } from './fontBook.ts'
import { openPrintSettings } from './openPrintSettings.ts'
import { facesOf } from './printedFaces.ts'
import type { PrintFonts } from './printFonts.ts'
import { drawPdfPages } from './sheetPages.ts'

export interface LayOutBookJob {
  /** In the order of the book. Only the first have a content when no more than the beginning is wanted. */
  readonly songs: readonly (Omit<SongPrintEntry, 'content'> & {
    readonly content: SongToPrint | Pick<BookSheet, 'sheet'> | undefined
  })[]
  readonly layout: BookLayoutPrefs
  readonly event: PrintedEvent
  readonly settings: SentPrintSettings
  readonly fonts: PrintFonts
  readonly libraries: PictureLibraries
  readonly now: number
}

export interface LaidOutBook {
  /** `BookPages` as JSON: a book is too long to travel through the core piece by piece. */
  readonly file: Uint8Array
  readonly faces: readonly string[]
  /** The pictures that the pages name. */
  readonly images: ReadonlyMap<string, Uint8Array>
}

/**
 * Travels as JSON and is read back by the job that paints, so it may hold only what survives that.
 */
export interface BookPages extends ReturnType<typeof layOutBook> {
  readonly missingLetters: string
  readonly missingFamilies: readonly string[]
  /** Those whose files are damaged, of an unknown kind or not here; their titles are printed in their place. */
  readonly unreadableSheets: readonly string[]
}

export async function run(job: LayOutBookJob, machine: JobMachine): Promise<LaidOutBook> {
  const { layout, event } = job
  const settings = await openPrintSettings(job.settings)
  const fontBooks = new Set<OpenFontBook>()
  const typesetters = new Set<Typesetter>()
  // For texts other than songs. Each gets its own font book, as the order of the faces depends on
  // the language of the text.
  const typesetterFor = (text: string): Typesetter => {
    const fonts = openFontBook(job.fonts, machine)
    const typesetter = createTypesetter(fonts, text)
    fontBooks.add(fonts)
    typesetters.add(typesetter)
    return typesetter
  }
  const finishedSong = songSetterFor({ settings, fonts: job.fonts, setlist: event.title }, machine)
  const setSong: Parameters<typeof layOutBook>[0]['setSong'] = (song) => {
    // A song that was laid out for an earlier job brings its old font book and typesetter along.
    // Adding them here keeps its missing letters in the report although nothing is set anew.
    const { layout, fonts } = finishedSong(song)
    fontBooks.add(fonts)
    typesetters.add(layout.look.typesetter)
    return layout
  }

  // Songs with words and songs that are only listed are left out; just those with a sheet, present
  // or not, are passed on.
  const sheets = await openBookSheets(
    job.songs.flatMap(({ id, content }) => (content && 'sheet' in content ? { id, ...content } : [])),
    job.libraries,
    machine,
  )
  const songs = job.songs.map(({ content, ...song }): SongPrintEntry => {
    const isSheet = content && 'sheet' in content
    // The `!` holds because `openBookSheets` enters pages for each sheet it is given, an empty
    // list for an unreadable one.
    return { ...song, content: isSheet ? { sheetPages: sheets.pages.get(song.id)! } : content }
  })
  const book = layOutBook({
    songs,
    layout,
    event,
    t: settings.t,
    setSong,
    typesetterFor,
    now: new Date(job.now),
  })

  // PDF pages are drawn to PNG for the preview and join the pictures under their own names.
  // `pdfium` is there whenever `documents` has an entry, since it is opened before the first is
  // added.
  const images = new Map(sheets.pictures)
  for (const [id, bytes] of sheets.documents)
    for (const [name, png] of drawPdfPages(sheets.pdfium!, id, bytes)) images.set(name, png)
  // Must follow `layOutBook`, which fills the set. Missing `ab` in one text and `bc` in another
  // become `abc`.
  const missingLetters = new Set(
    Array.from(typesetters, (typesetter) => typesetter.missingLetters()).join(''),
  )
  const missingFamilies = await Promise.all(Array.from(fontBooks, (fonts) => fonts.missingFamilies()))
  // An empty list of pages makes a sheet unreadable. A song without content was merely not wanted
  // and is not reported.
  const pages: BookPages = {
    ...book,
    missingLetters: [...missingLetters].join(''),
    missingFamilies: [...new Set(missingFamilies.flat())],
    unreadableSheets: songs.flatMap(({ title, content }) =>
      content && 'sheetPages' in content && content.sheetPages.length === 0 ? title : [],
    ),
  }
  return { file: new TextEncoder().encode(JSON.stringify(pages)), faces: facesOf(book.pages), images }
}
