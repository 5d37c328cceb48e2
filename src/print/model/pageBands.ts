/*
 * Builds the bands of text at the top and bottom of a printed page. The height functions need
 * nothing but the options, so the room can be set aside before titles or page numbers are known.
 * The builders then make figures to fit the same heights, with the page's values filled into the
 * templates.
 */
import { type Figure, padded, rule, space, stack } from './figure.ts'
import {
  expandPageTemplate,
  type PageNumbers,
  type PageValues,
  templateMentionsPageNumbers,
} from './pageTemplate.ts'
import type { PrintExportOptions } from './printExportOptions.ts'
import type { SongLook } from './songLook.ts'
import type { TextLook } from './typesetter.ts'

interface Band {
  readonly look: Pick<SongLook, 'options' | 'typesetter'> & { readonly style?: SongLook['style'] }
  readonly width: number
  readonly values: PageValues
  readonly numbers: PageNumbers
  readonly now: Date
}

/** The same for every size of print. */
const bandHeight = 24.2

/**
 * A look without a song's style gets the usual font.
 */
const textLook = ({ look }: Band): TextLook => ({
  family: look.style?.metadataStyle.fontFamily ?? null,
  bold: false,
  italic: false,
  size: 11,
  color: 0xff757575,
})

type BandOptions = Pick<PrintExportOptions, 'showHeaderFooter' | 'headerText'>

/**
 * An empty header text takes no room, while the footer keeps its room without a text, because the
 * page counter can stand there.
 */
export const headerHeight = ({ showHeaderFooter, headerText }: BandOptions): number =>
  showHeaderFooter && headerText !== '' ? bandHeight : 0

export const footerHeight = ({ showHeaderFooter }: BandOptions): number => (showHeaderFooter ? bandHeight : 0)

/** The template's text above a rule; nothing where it comes out empty, but the room stays. */
export function buildPageHeader(band: Band): Figure {
  const { options, typesetter } = band.look
  const height = headerHeight(options)
  const text = height > 0 ? expandPageTemplate(options.headerText, band.values, band.numbers, band.now) : ''
  if (text === '') return space(height)
  const line = typesetter.paragraph(text, textLook(band), {
    width: band.width,
    mostLines: 1,
    align: 'middle',
  })
  return sized(stack([line, space(4), rule(band.width)]), height)
}

/** The template's text at the left, and the page at the right unless the text names it. */
export function buildPageFooter(band: Band): Figure {
  const { options, typesetter } = band.look
  const { width, values, numbers, now } = band
  if (!options.showHeaderFooter) return space(0)
  const look = textLook(band)
  const counter = templateMentionsPageNumbers(options.footerText)
    ? space(0)
    : typesetter.line(`${numbers.page} / ${numbers.total}`, look)
  // The text gives up the width of the counter and one font size as a gap: with a width of 500 and
  // a counter of 30, 500 - 30 - 11 leaves 459.
  const text = typesetter.paragraph(expandPageTemplate(options.footerText, values, numbers, now), look, {
    width: width - counter.width - look.size,
    mostLines: 1,
    align: 'start',
  })
  const words: Figure = {
    width,
    height: text.height,
    parts: [
      { x: 0, y: 0, figure: text },
      { x: width - counter.width, y: 0, figure: counter },
    ],
  }
  // The 6 points of padding are taken off the band first, so 18.2 and 6 make up the 24.2 that
  // footerHeight promises.
  return padded(sized(stack([rule(width), space(4), words]), bandHeight - 6), { top: 6 })
}

/**
 * Sets the height that the figure claims; its contents are neither scaled nor moved.
 */
const sized = (figure: Figure, height: number): Figure => ({ ...figure, height })
