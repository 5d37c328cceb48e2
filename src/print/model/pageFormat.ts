/*
 * Gives the size and margin of a sheet in points, turned for landscape if asked, and picks a
 * default paper from a locale.
 */
import type { PaperSize, PrintExportOptions } from './printExportOptions.ts'

/** In points, 72 to an inch. */
export interface PageFormat {
  readonly width: number
  readonly height: number
  readonly margin: number
}

/**
 * An inch is 25.4 mm, so the 210 mm of A4 come to about 595.3 points.
 */
const millimetre = 72 / 25.4

const papers: Readonly<Record<PaperSize, PageFormat>> = {
  a4: { width: 210 * millimetre, height: 297 * millimetre, margin: 20 * millimetre },
  letter: { width: 612, height: 792, margin: 72 },
  legal: { width: 612, height: 1008, margin: 72 },
}

export const paperFormat = (paper: PaperSize): PageFormat => papers[paper]

export function pageFormatForOptions({
  paperSize,
  printLandscape,
}: Pick<PrintExportOptions, 'paperSize' | 'printLandscape'>): PageFormat {
  const { width, height, margin } = papers[paperSize]
  // Turning swaps the sides and keeps the margin: letter becomes 792 by 612.
  return printLandscape ? { width: height, height: width, margin } : papers[paperSize]
}

/** Where people buy paper in inches. */
const letterCountries = new Set('US CA MX CL CO CR GT NI PA DO PH VE'.split(' '))

export function defaultPaperSizeForLocale(locale: string): PaperSize {
  // Intl.Locale throws on a malformed tag, and "en_US" would be one without the hyphen.
  try {
    // Reads retired codes of countries as those that replaced them.
    return letterCountries.has(new Intl.Locale(locale.replaceAll('_', '-')).region ?? '') ? 'letter' : 'a4'
  } catch {
    return 'a4'
  }
}
