/*
 * Builds the cover as one figure of the page's size, with its lines stacked and centred. Texts
 * from the options go before those of the event.
 */
import { type Figure, rule, space, stack } from './figure.ts'
import type { PageFormat } from './pageFormat.ts'
import type { PrintExportOptions } from './printExportOptions.ts'
import { plainText, type Typesetter } from './typesetter.ts'

/** The evening that a book or a run sheet is printed for. */
export interface PrintedEvent {
  readonly title: string
  readonly description: string
  /** In the musician's way of writing dates; empty without one. */
  readonly date: string
  readonly location: string
}

export function buildBookCover(
  typesetter: Typesetter,
  { title, description, date, location }: PrintedEvent,
  options: PrintExportOptions,
  format: PageFormat,
): Figure {
  // Keeps 36 points free on each side within the margins: 595 wide with margins of 36 leaves 451.
  const width = format.width - 2 * format.margin - 72
  const write = (text: string, size: number, look = {}): Figure =>
    typesetter.paragraph(text, { ...plainText, size, ...look }, { width, align: 'middle' })
  const grey = { color: 0xff616161 }
  // Trimming comes before the choice, so a title of blanks falls back to the event's.
  const lines = [write(options.coverTitle?.trim() || title, 32, { bold: true })]
  const subtitle = options.coverSubtitle?.trim() || description.trim()
  if (subtitle) lines.push(space(16), write(subtitle, 18, { italic: true, ...grey }))
  if (options.coverIncludeEventInfo && (date || location.trim())) {
    lines.push(space(36), rule(120), space(20))
    if (date) lines.push(write(date, 14))
    if (location.trim()) lines.push(space(4), write(location.trim(), 14, grey))
  }
  const content = stack(lines, { width, align: 'middle' })
  // Content 200 high on a page of 842 starts at 321. Content of 900 would start at -29, so the
  // margin takes over.
  const y = Math.max(format.margin, (format.height - content.height) / 2)
  return {
    width: format.width,
    height: format.height,
    parts: [{ x: (format.width - width) / 2, y, figure: content }],
  }
}
