/*
 * Makes a printed page from a ready image of a sheet, with the same header and footer bands that
 * songs get. The bands are built first, because their heights decide how much room is left; the
 * image, or the title in its place, is then centred in that room. All three are written into one
 * list of marks.
 */
import { type Figure, marksOf, type PrintedPage, space, stack } from './figure.ts'
import { buildPageFooter, buildPageHeader } from './pageBands.ts'
import type { PageFormat } from './pageFormat.ts'
import type { PageNumbers } from './pageTemplate.ts'
import type { PrintExportOptions } from './printExportOptions.ts'
import { plainText, type Typesetter } from './typesetter.ts'

/** A page of a sheet: its name among the document's images, and its proportions. */
export interface SheetPage {
  readonly image: string
  readonly width: number
  readonly height: number
}

interface Sheet {
  readonly title: string
  readonly artist: string | null
  readonly key: string | null
  readonly setlist: string | null
  readonly options: PrintExportOptions
  readonly format: PageFormat
  readonly typesetter: Typesetter
}

/**
 * On all four sides, and independent of the scale in the options.
 */
const margin = 30

/** The page as large as it can be; without one, the title says what should be here. */
export function finishSheetPage(
  sheet: Sheet,
  page: SheetPage | undefined,
  numbers: PageNumbers,
  now: Date,
): PrintedPage {
  const { format, options, typesetter } = sheet
  const width = format.width - 2 * margin
  // The sheet itself serves as the values, so its title, artist, key and setlist are what the
  // bands can name.
  const band = { look: { options, typesetter }, width, values: sheet, numbers, now }
  const [header, footer] = [buildPageHeader(band), buildPageFooter(band)]
  const room = format.height - 2 * margin - header.height - footer.height
  const content = page ? fitted(page, width, room) : drawTitle(sheet, width)
  const marks = marksOf(header, margin, margin)
  const left = margin + (width - content.width) / 2
  // Centred between the bands: content 400 high in a room of 600 begins 100 below the header. The
  // marks are added to the list that the header began.
  marksOf(content, left, margin + header.height + (room - content.height) / 2, 1, marks)
  marksOf(footer, margin, format.height - margin - footer.height, 1, marks)
  return { width: format.width, height: format.height, marks }
}

function fitted(page: SheetPage, width: number, height: number): Figure {
  // The smaller ratio wins, so nothing is cut off or distorted, and a small page is enlarged. One
  // of 100 by 200 in a room of 500 by 700 grows by 3.5 to 350 by 700.
  const scale = Math.min(width / page.width, height / page.height)
  const size = { width: page.width * scale, height: page.height * scale }
  return { ...size, marks: [{ kind: 'image', image: page.image, left: 0, top: 0, ...size }] }
}

function drawTitle({ title, artist, typesetter }: Sheet, width: number): Figure {
  const look = { ...plainText, bold: true, size: 20 }
  const lines = [typesetter.paragraph(title, look, { width, align: 'middle' })]
  // An artist that is null or only blanks leaves neither a line nor a gap.
  const name = artist?.trim()
  if (name) {
    const below = { ...look, bold: false, italic: true, color: 0xff616161, size: 13 }
    lines.push(space(6), typesetter.paragraph(name, below, { width, align: 'middle' }))
  }
  return stack(lines, { width })
}
