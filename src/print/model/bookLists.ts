/*
 * Lays out a book's table of contents and its title index as finished pages. Both builders pass a
 * row-drawing function to one shared layout, which draws the rows at the width of a column and
 * then cuts them into columns, page after page, until none are left. Page numbers and link targets
 * arrive ready with the songs, so they must be settled before a list is built. An empty list of
 * songs gives no pages at all.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { textOrder } from '../../l10n/model/textOrder.ts'
import { type Figure, type Mark, padded, rule, space, stack } from './figure.ts'
import type { PageFormat } from './pageFormat.ts'
import type { PageNumber } from './pageTemplate.ts'
import type { PrintExportOptions } from './printExportOptions.ts'
import { plainText, type TextLook, type Typesetter } from './typesetter.ts'

export interface ListedSong {
  readonly title: string
  readonly artist: string | null
  readonly key: string | null
  /** What stands in the list. */
  readonly pageNumber: PageNumber
  /** Where a press on the row leads, counted from 0 through the whole document. */
  readonly page: number
}

interface Work {
  readonly t: Messages
  readonly typesetter: Typesetter
  readonly options: PrintExportOptions
  readonly format: PageFormat
}

/**
 * Margins taken from both sides of the page: a page 595 wide leaves 595 - 2 * 48 = 499 for the
 * columns. The bottom margin is kept by the limit on the rows, as only left and top are padded.
 */
const [sideways, upwards] = [48, 56]

/** The songs in their order, with the pages on which they begin. */
export function buildBookContents(work: Work, songs: readonly ListedSong[]): Figure[] {
  const { t, typesetter, options } = work
  const { tocShowArtist, tocShowKey } = options
  return layOutList(work, t('Contents'), 16, songs, (song, width) => {
    // Dropping falsy entries removes a detail that is switched off, null or empty, so the
    // separator stands only between two that are there. With neither, the text is empty and the
    // row gets no second line.
    const details = [tocShowArtist && song.artist, tocShowKey && song.key].filter(Boolean).join('  •  ')
    const look = { ...plainText, italic: true, size: 9, color: 0xff757575 }
    const row = listRow(work, song, width, { ...plainText, size: 12 }, plainText.color, 2)
    const detail = details && typesetter.paragraph(details, look, { width, mostLines: 1 })
    return padded(stack(detail ? [row, detail] : [row], { width }), { top: 3, bottom: 3 })
  })
}

export function buildBookIndex(work: Work, songs: readonly ListedSong[]): Figure[] {
  const compareTexts = textOrder(work.t.locale)
  // The sorted list is a copy, so the caller's order stays as it was. Songs with equal titles keep
  // that order among themselves.
  const byTitle = songs.toSorted((one, other) => compareTexts(one.title, other.title))
  return layOutList(work, work.t('Index'), 12, byTitle, (song, width) =>
    padded(listRow(work, song, width, { ...plainText, size: 11 }, 0xff616161, 1), { top: 2, bottom: 2 }),
  )
}

function layOutList(
  { typesetter, options, format }: Work,
  heading: string,
  below: number,
  songs: readonly ListedSong[],
  drawRow: (song: ListedSong, width: number) => Figure,
): Figure[] {
  if (songs.length === 0) return []
  const width = format.width - 2 * sideways
  const head = stack([
    typesetter.line(heading, { ...plainText, bold: true, size: 22 }),
    space(4),
    rule(width),
    space(below),
  ])
  // A single song gets the full width, whatever number of columns was chosen.
  const columnCount = songs.length > 1 ? options.tocColumnCount : 1
  const gap = 24
  // Gaps lie between columns only: 499 in two columns gives (499 - 24) / 2 = 237.5 for each.
  const columnWidth = (width - (columnCount - 1) * gap) / columnCount
  const rows = songs.map((song) => drawRow(song, columnWidth))

  const pages: Figure[] = []
  // Ends because takeColumns uses up at least one row per call, which needs a column count of at
  // least 1.
  for (let left = rows; left.length > 0; ) {
    const first = pages.length === 0 ? [head] : []
    // The heading stands on the first page alone, so that page has less room for rows.
    const room = format.height - 2 * upwards - stack(first).height
    const { columns, rest } = takeColumns(left, columnCount, room)
    const parts = columns.map((column, index) => {
      return { x: index * (columnWidth + gap), y: 0, figure: stack(column) }
    })
    const height = Math.max(...parts.map(({ figure }) => figure.height))
    pages.push(padded(stack([...first, { width, height, parts }]), { left: sideways, top: upwards }))
    left = rest
  }
  return pages
}

/** The last page of a list shares its rows out evenly. */
function takeColumns(rows: Figure[], columnCount: number, room: number) {
  const columns: Figure[][] = []
  let at = 0
  for (let column = 0; column < columnCount && at < rows.length; column++) {
    let height = 0
    const start = at
    // The first row of a column goes in even if it is taller than the room. Without that, a very
    // tall row would never be taken and the loop over the pages would not end.
    while (at < rows.length && (height + rows[at]!.height <= room || at === start))
      height += rows[at++]!.height
    columns.push(rows.slice(start, at))
  }
  const rest = rows.slice(at)
  // Halves go by number of rows, not by height: five rows give three and two. As row heights
  // differ, each half is measured against the room again, and where one is too tall the columns
  // stay as they were filled.
  const half = Math.ceil(rows.length / 2)
  const halves = [rows.slice(0, half), rows.slice(half)]
  const isEven =
    rest.length === 0 && columnCount === 2 && halves.every((column) => stack(column).height <= room)
  return { columns: isEven ? halves : columns, rest }
}

/** A title with its page at the end; dots lead from one to the other. */
function listRow(
  { typesetter, options }: Work,
  { title, pageNumber, page }: ListedSong,
  width: number,
  look: TextLook,
  numberColor: number,
  mostLines: number,
): Figure {
  const number = typesetter.line(String(pageNumber), { ...look, color: numberColor })
  // One type size stays free between the title and the number.
  const textWidth = width - number.width - look.size
  const lines = typesetter.linesOf(title, look, textWidth, mostLines)
  const text = stack(
    lines.map((line) => typesetter.line(line, look)),
    { width: textWidth },
  )
  // Puts the number at the foot of the title, beside the last line of one that wraps.
  const bottom = text.height - number.height
  const parts = [
    { x: 0, y: 0, figure: text },
    { x: width - number.width, y: bottom, figure: number },
  ]
  if (options.tocDottedLeader) {
    const start = typesetter.widthOf(lines.at(-1)!, look) + 0.5 * look.size
    const dot = typesetter.widthOf(' .', look)
    // With a row 237.5 wide, a number 12 wide, size 12, a title line of 100 and a dot of 6, start
    // is 106 and 237.5 - 12 - 4.8 - 106 = 114.7 holds 19 dots. The leader is set from the number's
    // side, so the remainder falls next to the title. Two dots or fewer are left out, and the
    // clamp to 0 is there because repeat throws on a negative count.
    const count = Math.floor((width - number.width - 0.4 * look.size - start) / dot)
    const dots = { ...look, color: 0xff9e9e9e }
    const leader = typesetter.line(' .'.repeat(Math.max(0, count)), dots)
    if (count > 2)
      parts.push({ x: width - number.width - 0.4 * look.size - leader.width, y: bottom, figure: leader })
  }
  // The link covers the whole row, dots and number included.
  const link: Mark = { kind: 'link', page, left: 0, top: 0, width, height: text.height }
  return { width, height: text.height, parts, marks: options.tocLinked ? [link] : [] }
}
