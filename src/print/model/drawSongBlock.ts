/*
 * Turns one block of a song into lines of paper. drawSongBlock takes the block's inset off the
 * column, drawLines picks a drawing function by the block's type, and the figures that come back
 * are moved into place and marked with whether they must stay with the next one. Nothing here
 * knows about pages or keeps state. Since columns are cut between the returned lines, whatever
 * must not be torn apart has to come back as a single figure.
 */
import type { TabSystem } from '../../chart/model/tabSystems.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import { clamp } from '../../ui/model/clamp.ts'
import type { PdfBlock, SongPdfBlock } from './buildSongPdfBlocks.ts'
import { drawDefinition } from './drawDefinition.ts'
import { drawLyricLine } from './drawLyricLine.ts'
import { type Figure, isBlank, padded, row, space, stack, wrap } from './figure.ts'
import { blockLook, chordLook, inkFor, lineGap, type SongLook } from './songLook.ts'

/** A line of the song that goes on below stays on one page with its end, unless it is a paragraph of prose. */
const longestWholeBlock = 4

/** What stands on one line of paper. Pages and columns are cut between lines. */
export interface PrintedLine {
  readonly figure: Figure
  /** A heading, say, is never left alone at the foot of a page. */
  readonly staysWithNext: boolean
  /**
   * Set on the first line of a block; a block that draws no lines passes no beginning on.
   */
  readonly begins?: SongPdfBlock['begins']
}

export function drawSongBlock(look: SongLook, block: SongPdfBlock, columnWidth: number): PrintedLine[] {
  const inset = blockInset(look, block, columnWidth)
  const width = columnWidth - 2 * inset
  const lines = drawLines(look, block, width)
  // A lyric that wraps to three lines ties the first two to their successors; at five lines none
  // is tied. Tabs are left out because one figure there already holds a whole row of strings.
  const isWhole = block.type !== 'tab' && lines.length <= longestWholeBlock
  const atRight = 'readsFromRight' in block && block.readsFromRight
  const placed = (figure: Figure) => {
    // With an inset of 20, a width of 200 and a figure of 150, a block that reads from the right
    // starts at 20 + 50 = 70. A figure as wide as the room gets the inset alone.
    const left = inset + (atRight ? Math.max(0, width - figure.width) : 0)
    // A blank figure must stay bare: padding would give it a part, isBlank would turn false, and
    // the gap would no longer be dropped at the top of a column.
    return left > 0 && !isBlank(figure) ? padded(figure, { left, right: inset }) : figure
  }
  return lines.map((figure, index) => ({
    figure: placed(figure),
    staysWithNext: (block.type === 'label' && !block.isAlone) || (isWhole && index < lines.length - 1),
    begins: index === 0 ? block.begins : undefined,
  }))
}

/** A column that is too narrow for the song's insets keeps room for words. */
function blockInset({ options }: SongLook, block: PdfBlock, columnWidth: number): number {
  // The insets leave at least 48 points of a column that has them: at a width of 100, an inset of
  // 40 is cut to 26 on both sides. A column narrower than 48 gets no inset at all.
  return 'inset' in block ? clamp(block.inset * options.scale, 0, Math.max(0, (columnWidth - 48) / 2)) : 0
}

function drawLines(look: SongLook, block: PdfBlock, width: number): Figure[] {
  const { scale } = look.options
  // Where spacing follows the source, the drawing functions leave out the gaps they would add
  // around a block.
  const followsSource = look.settings.preferences.sourceDrivenSpacing
  switch (block.type) {
    case 'lyric':
      return drawLyricLine(look, block, width)
    case 'space':
      return [space(followsSource ? block.style.fontSize * scale : 8 * scale)]
    case 'label':
      return [drawLabel(look, block, width, followsSource)]
    case 'comment':
      return drawComment(look, block, width, followsSource)
    case 'tab':
      return drawTab(look, block, width)
    case 'grid':
      return [drawGridRow(look, block, width, followsSource)]
    case 'diagrams':
      return drawDiagramStrip(look, block.definitions, width)
    // A type without a case gives no lines, so its block takes no room.
    default:
      return []
  }
}

/**
 * Picks the member of the union by its tag, so that a drawing function can take the fields of its
 * own block apart.
 */
type BlockOf<Type extends PdfBlock['type']> = Extract<PdfBlock, { type: Type }>

function drawLabel(
  look: SongLook,
  { text, isAlone, style, readsFromRight }: BlockOf<'label'>,
  width: number,
  followsSource: boolean,
): Figure {
  const { scale, showSectionHeaders } = look.options
  // A hidden heading still returns one blank line, which keeps sections apart and carries the
  // block's beginning. A label that stands alone is printed even when headers are off.
  if (!showSectionHeaders && !isAlone) return space(followsSource ? 0 : 6 * scale)
  const align = readsFromRight ? 'end' : undefined
  const label = look.typesetter.paragraph(text, { ...blockLook(look, style), bold: true }, { width, align })
  return followsSource ? label : padded(label, { top: 10 * scale, bottom: 2 * scale })
}

function drawComment(
  look: SongLook,
  { text, isBoxed, isItalic, readsFromRight }: BlockOf<'comment'>,
  width: number,
  followsSource: boolean,
): Figure[] {
  const { scale } = look.options
  const { commentStyle } = look.style
  const around = followsSource ? 0 : 2 * scale
  const align = readsFromRight ? 'end' : undefined
  const textLook = { ...blockLook(look, commentStyle), italic: isItalic }
  if (!isBoxed) {
    const lines = look.typesetter.linesOf(text, textLook, width)
    // The text is broken first and then set line by line, so that a long comment can go on in the
    // next column. The outer gap goes above the first line and below the last; a single line gets
    // both.
    return lines.map((line, index) =>
      padded(look.typesetter.paragraph(line, textLook, { width, align }), {
        top: index === 0 ? around : 0,
        bottom: index === lines.length - 1 ? around : 0,
      }),
    )
  }
  const [sideways, upwards] = [4 * scale, 1.5 * scale]
  // The extra hundredth keeps a text that fits exactly from wrapping through rounding.
  const widest = Math.min(width - 2 * sideways, look.typesetter.widthOf(text, textLook) + 0.01)
  const inner = padded(look.typesetter.paragraph(text, textLook, { width: widest }), {
    top: upwards,
    bottom: upwards,
    left: sideways,
    right: sideways,
  })
  const outline = { color: inkFor(look, commentStyle.color, 0xff616161), width: 0.7 * scale }
  const size = { width: inner.width, height: inner.height }
  // marksOf emits a figure's own marks before its parts, so the box is painted beneath its text.
  const box: Figure = {
    ...size,
    marks: [{ kind: 'box', left: 0, top: 0, ...size, radius: 2 * scale, outline }],
    parts: [{ x: 0, y: 0, figure: inner }],
  }
  return [padded(box, { top: around, bottom: around })]
}

/** The strings stay together: where the column ends, all of them go on below. */
function drawTab(look: SongLook, { part, style }: BlockOf<'tab'>, width: number): Figure[] {
  const { typesetter } = look
  const text = blockLook(look, style)
  if (typeof part === 'string') {
    return typesetter.linesOf(part, text, width).map((line) => typesetter.line(line, text))
  }
  // Each line of a tab font is as wide as it is long.
  const letterWidth = typesetter.widthOf('-', text)
  // At least one letter, or cutting a long measure would divide by zero. A width of 200 with
  // letters 6 wide gives 33.
  const mostLetters = Math.max(1, Math.floor(width / letterWidth))
  const rows = tabRows(part, mostLetters)
  // One figure per row of strings, so no column can end between two strings.
  return rows.map((strings, index) =>
    stack([
      ...strings.map((line) => typesetter.line(line, text)),
      space(index < rows.length - 1 ? text.size * 0.6 : 0),
    ]),
  )
}

/** The strings of each row. A measure moves as a whole, unless it is longer than a row. */
function tabRows(system: TabSystem, mostLetters: number): string[][] {
  // Notes without any gap are cut where the row ends: else they would lie over the next column.
  const cut = (slice: readonly string[]) =>
    Array.from({ length: Math.ceil(slice[0]!.length / mostLetters) }, (_, row) =>
      slice.map((line) => line.slice(row * mostLetters, (row + 1) * mostLetters)),
    )
  const pieces = system.flatMap((measure) => {
    // A slice holds one line per string, parted by line breaks, and its lines must be equally
    // long, as lengths are read from the first one.
    const slices = measure.map((slice) => slice.split('\n'))
    // Joins the slices string by string: "e-\nB-" and "3-\n1-" become "e-3-" and "B-1-".
    const whole = slices[0]!.map((_, string) => slices.map((slice) => slice[string]).join(''))
    return whole[0]!.length <= mostLetters ? [whole] : slices.flatMap(cut)
  })
  const rows: string[][] = []
  for (const piece of pieces) {
    const row = rows.at(-1)
    // With room for 33 letters, measures of 14, 14 and 10 give a row of 28 and a second row of 10,
    // as 38 would be too long.
    if (!row || row[0]!.length + piece[0]!.length > mostLetters) rows.push(piece)
    else rows[rows.length - 1] = row.map((line, string) => line + piece[string])
  }
  return rows
}

/** Equal beats of all rows stand below each other; a grid that is wider than the column shrinks. */
function drawGridRow(
  look: SongLook,
  { row: beats, letters, style }: BlockOf<'grid'>,
  width: number,
  followsSource: boolean,
): Figure {
  const { typesetter } = look
  const signs = blockLook(look, style)
  const after = lineGap(look, style) + (followsSource ? 0 : 6 * look.options.scale)
  if (typeof beats === 'string') {
    return padded(typesetter.paragraph(beats, signs, { width }), { bottom: after })
  }
  const chords = { ...chordLook(look), size: signs.size }
  const signWidth = 1.6 * signs.size
  // The bar signs are taken off first; the texts in the margins are not, so a row may still come
  // out too wide and shrink below.
  const slotWidths = gridSlotWidths(letters, 0.58 * signs.size, width - beats.bars.size * signWidth)
  const sign = (place: number): Figure[] => {
    const text = beats.bars.get(place)
    if (text === undefined) return []
    const figure = typesetter.line(text, signs)
    // At size 10 a sign 5 wide is filled up to 16, while one 15 wide keeps a gap of 3 and takes
    // 18.
    return [padded(figure, { right: Math.max(0.3 * signs.size, signWidth - figure.width) })]
  }
  const margin = (text: string) =>
    text === '' ? [] : [padded(typesetter.line(text, signs), { right: signs.size })]
  const slots = beats.cells.flatMap((chord, place) => {
    const name = chord === null ? space(0) : typesetter.line(chord, chords)
    // The slot keeps its width whatever the name measures, and also when the beat is empty, so
    // that beats stay aligned.
    const slot: Figure = {
      width: slotWidths[place]!,
      height: name.height,
      parts: [{ x: 0, y: 0, figure: name }],
    }
    return [...sign(place), slot]
  })
  const whole = row([...margin(beats.lead), ...slots, ...sign(beats.cells.length), ...margin(beats.trail)])
  const fitted =
    whole.width <= width
      ? whole
      : { ...whole, width, parts: [{ x: 0, y: 0, figure: whole, scale: width / whole.width }] }
  return padded(fitted, { bottom: after })
}

/** All beats are equally wide where there is room; else those that only hold a chord give theirs away. */
function gridSlotWidths(letters: readonly number[], letterWidth: number, room: number): number[] {
  const equal = (Math.max(2, ...letters) + 2) * letterWidth
  if (equal * letters.length <= room) return letters.map(() => equal)
  // For letters 1, 4, 1, 1 at width 5, equal slots need 4 × 30 = 120. In a room of 100 the narrow
  // ones take 9, 24, 9, 9, and the 49 left over add 12.25 to each.
  const narrow = letters.map((count) => (count + 0.8) * letterWidth)
  // When even the narrow slots do not fit, this is negative and nothing is added; drawGridRow then
  // shrinks the row.
  const left = room - narrow.reduce((sum, width) => sum + width, 0)
  return narrow.map((width) => width + Math.max(0, left) / letters.length)
}

function drawDiagramStrip(look: SongLook, definitions: readonly ChordDefinition[], width: number): Figure[] {
  const { scale, chordDiagramScale } = look.options
  const figures = definitions.map((definition) => drawDefinition(look, definition, scale * chordDiagramScale))
  // Wrapping and placing must use the same gap, or rows would come out wider than reckoned.
  return wrap(figures, width, 8 * scale).map((figures) =>
    padded(row(figures, 8 * scale), { top: 2 * scale, bottom: 2 * scale }),
  )
}
