/*
 * Lays out a whole book in two passes, because page numbers depend on what comes before and the
 * total on everything. First addSong gathers songs and sheets into chapters, whose pages are
 * functions still waiting for their numbers. Then planBookPages turns the chapters' lengths into
 * start pages and blanks, the lists are built from those, and the waiting pages are finished in
 * order. Numbers start at 1 after the cover and contents, while firstPages counts from 0 over the
 * whole book.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { buildBookCover, type PrintedEvent } from './bookCover.ts'
import { type BookLayoutPrefs, effectiveSongPrintOptions } from './bookLayoutPrefs.ts'
import { buildBookContents, buildBookIndex, type ListedSong } from './bookLists.ts'
import { type Figure, marksOf, type PrintedPage, space, stack } from './figure.ts'
import { finishSheetPage, type SheetPage } from './layOutSheet.ts'
import { finishSongPage, type SongLayout, type SongWork } from './layOutSong.ts'
import { pageFormatForOptions } from './pageFormat.ts'
import { notYetKnown, type PageNumber, type PageNumbers } from './pageTemplate.ts'
import { planBookPages } from './planBookPages.ts'
import { copyPrintExportOptions, type PrintExportOptions } from './printExportOptions.ts'
import { readColumnsDirective } from './readColumnsDirective.ts'
import type { SongToPrint } from './songToPrint.ts'
import type { Typesetter } from './typesetter.ts'

/** One place in a book: a song with its text, or the pages of a sheet. */
export interface SongPrintEntry {
  /** The setlist's entry. */
  readonly id: string
  readonly title: string
  readonly artist: string | null
  readonly key: string | null
  /** Absent where only the beginning of a book is wanted: what follows is listed and not laid out. */
  readonly content?: SongToPrint | { readonly sheetPages: readonly SheetPage[] } | undefined
}

interface Work {
  /** In the order of the book. */
  readonly songs: readonly SongPrintEntry[]
  readonly layout: BookLayoutPrefs
  readonly event: PrintedEvent
  readonly t: Messages
  /**
   * May be called twice for one song: once to start below another, and again from the top if that
   * does not work out.
   */
  readonly setSong: (song: Omit<SongWork, 'settings' | 'typesetter'>) => SongLayout
  /** Texts in several languages are set by a typesetter each. */
  readonly typesetterFor: (text: string) => Typesetter
  readonly now: Date
}

interface LaidOutBook {
  readonly pages: readonly PrintedPage[]
  /** The page on which each song begins, counted from 0, by the id of its entry. */
  readonly firstPages: Readonly<Record<string, number>>
}

/** Pages that hang together: what begins on a page of its own, and what follows on. */
interface Chapter {
  /**
   * The offset counts pages from the start of the chapter; songs that share a page have the same
   * one.
   */
  readonly songs: { readonly song: SongPrintEntry; readonly offset: number }[]
  readonly pages: BookPage[]
}

type FinishPage = (numbers: PageNumbers) => PrintedPage
interface BookPage {
  /**
   * Called once the number of the page and the total are settled.
   */
  readonly finish: FinishPage
  /** Given for a page that has room below its song. */
  readonly open?: { readonly layout: SongLayout; readonly index: number }
}

const gapBetweenSongs = 28

export function layOutBook({ songs, layout, event, t, setSong, typesetterFor, now }: Work): LaidOutBook {
  const { book } = layout
  const format = pageFormatForOptions(book)
  const chapters: Chapter[] = []
  // Chapters must be complete before anything below counts their pages.
  for (const song of songs) if (song.content) addSong(song, song.content)
  // A single song without content leaves the total open and the index out.
  const isWhole = songs.every(({ content }) => content)

  const typesetter = typesetterFor(songs.map(({ title }) => title).join(' '))
  const lists = { t, typesetter, options: book, format }
  const counts = chapters.map(({ pages }) => pages.length)
  // A trial run just for its length: the songs' places depend on how many pages the contents take.
  // It has to come out as long as the real run with the final numbers.
  const contentsCount = book.includeTableOfContents
    ? buildBookContents(lists, songs.map(listedUnder(0))).length
    : 0
  const coverCount = book.includeCoverPage ? 1 : 0
  const frontCount = coverCount + contentsCount
  // Blank pages are planned only when songs do not share pages.
  const plan = planBookPages(counts, frontCount, book.evenPageRule && book.newPagePerSong)
  const total = isWhole ? plan.total : notYetKnown

  const laidOut = chapters.flatMap(({ songs }, chapter) =>
    songs.map(({ song, offset }): ListedSong & Pick<SongPrintEntry, 'id'> => {
      const pageNumber = plan.startPages[chapter]! + offset
      // A chapter that starts on 4 with an offset of 1 gives page number 5; behind two front pages
      // that is index 2 + 5 - 1 = 6.
      return { ...song, pageNumber, page: frontCount + pageNumber - 1 }
    }),
  )
  // Relies on the songs with content coming first: those after as many as were laid out are listed
  // with an open number.
  const starts = [...laidOut, ...songs.slice(laidOut.length).map(listedUnder(notYetKnown))]
  const plainPage = (figure: Figure): PrintedPage => ({
    width: format.width,
    height: format.height,
    marks: marksOf(figure),
  })
  // A blank page is a function like the others, so it takes up a number when the pages are
  // finished in order.
  const songPages = chapters.flatMap(({ pages }, chapter) => [
    ...(plan.hasBlankBefore[chapter] ? [() => plainPage(space(0))] : []),
    ...pages.map(({ finish }) => finish),
  ])
  return {
    pages: [
      ...(book.includeCoverPage ? [plainPage(buildBookCover(typesetter, event, book, format))] : []),
      ...(book.includeTableOfContents ? buildBookContents(lists, starts).map(plainPage) : []),
      ...songPages.map((finish, index) => finish({ page: index + 1, total })),
      ...(book.includeAlphabeticalIndex && isWhole ? buildBookIndex(lists, starts).map(plainPage) : []),
    ],
    firstPages: Object.fromEntries(laidOut.map(({ id, page }) => [id, page])),
  }

  function addSong(song: SongPrintEntry, content: NonNullable<SongPrintEntry['content']>): void {
    if ('sheetPages' in content) {
      const sheet = {
        ...song,
        setlist: event.title,
        options: book,
        format,
        typesetter: typesetterFor(song.title),
      }
      // A sheet without pages still gets one, to be finished without an image.
      const pages = content.sheetPages.length > 0 ? content.sheetPages : [undefined]
      const finish = (page: SheetPage | undefined) => (numbers: PageNumbers) =>
        finishSheetPage(sheet, page, numbers, now)
      // These pages are not open, so a song after a sheet begins a new chapter.
      chapters.push({ songs: [{ song, offset: 0 }], pages: pages.map((page) => ({ finish: finish(page) })) })
      return
    }
    const options = withOwnColumns(effectiveSongPrintOptions(layout, song.id), content.text)
    const work = { song: content, options, format }
    // Without a chapter to join, the song below ends up in a new one.
    const chapter = book.newPagePerSong ? undefined : chapters.at(-1)
    const before = chapter?.pages.at(-1)?.open
    const used = before ? before.layout.bodies[before.index]!.height : 0
    // A body 300 high lets the next song start at 328; an empty one leaves no gap, and the song
    // starts at 0.
    const laid = setSong({ ...work, startAt: used > 0 ? used + gapBetweenSongs : 0 })
    // A start of 0 in the result means that the song stands at the top of a page and cannot be
    // joined.
    if (!chapter || !before || laid.startAt === 0 || !haveSameFrame(before.layout, laid)) {
      // A layout that was set to start lower down is of no use on a fresh page, so the song is set
      // again.
      const own = laid.startAt === 0 ? laid : setSong(work)
      chapters.push({ songs: [{ song, offset: 0 }], pages: songBookPages(own) })
      return
    }
    const [first, ...others] = laid.bodies
    const shared = stack([before.layout.bodies[before.index]!, space(gapBetweenSongs), first!])
    // The shared page keeps the layout of the song that began it; with copies the bodies, so the
    // earlier layout stays as it was.
    const joined = { ...before.layout, bodies: before.layout.bodies.with(before.index, shared) }
    // Has to be read before pages are added, while the last page is still the shared one.
    chapter.songs.push({ song, offset: chapter.pages.length - 1 })
    // The last page of the chapter is replaced by the joined one, which stays open: if the song
    // ends there, a third can follow below it.
    chapter.pages.splice(-1, 1, ...songBookPages(joined).slice(before.index))
    // The remaining bodies are counted from 0 again, in step with the indices that songBookPages
    // hands out.
    chapter.pages.push(...songBookPages({ ...laid, bodies: others }))
  }

  function songBookPages(laid: SongLayout): BookPage[] {
    return laid.bodies.map((_, index) => ({
      finish: (numbers) => finishSongPage(laid, index, event.title, numbers, now),
      open: { layout: laid, index },
    }))
  }
}

const listedUnder =
  (pageNumber: PageNumber) =>
  (song: SongPrintEntry): ListedSong => ({ ...song, pageNumber, page: 0 })

/** Songs can share a page when their text stands in the same place and nothing belongs to one of them alone. */
function haveSameFrame(one: SongLayout, other: SongLayout): boolean {
  // Compares all four margins at once, as one string.
  const frame = ({ margins: { left, right, top, bottom } }: SongLayout) => [left, right, top, bottom].join()
  const isPlain = ({ chartOfEachPage, sidePanel }: SongLayout) => !chartOfEachPage && !sidePanel
  return isPlain(one) && isPlain(other) && frame(one) === frame(other)
}

/** A song whose text asks for columns has them, unless the book has some already. */
function withOwnColumns(options: PrintExportOptions, text: string): PrintExportOptions {
  // The text is read for columns only when the options say 1; a higher count stands.
  const columnCount = options.columnCount === 1 ? readColumnsDirective(text) : undefined
  return columnCount === undefined ? options : copyPrintExportOptions(options, { columnCount })
}
