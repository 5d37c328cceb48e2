/*
 * Lays a song out in two steps. layOutSong parses the text, draws its blocks and fills them into
 * columns and pages, which gives one body for each page; finishSongPage then puts header, footer
 * and diagrams around a body. They are apart because page numbers are known only once everything
 * has been laid out. Both steps share the margins and the height of the bands: the first reserves
 * that room and the second draws into it without checking again.
 */
import { mostReadFromRight } from '../../chart/model/readsFromRight.ts'
import { parseChordProCached } from '../../song/model/parseChordProCached.ts'
import { buildSongPdfBlocks, type SongPdfBlock } from './buildSongPdfBlocks.ts'
import { buildDiagramChartBlock, buildSideDiagramPanel, standsAtSide } from './diagramChart.ts'
import { drawSongBlock } from './drawSongBlock.ts'
import { type Figure, isBlank, marksOf, type PrintedPage, row, space, stack } from './figure.ts'
import { fillColumns } from './fillColumns.ts'
import { buildPageFooter, buildPageHeader, footerHeight, headerHeight } from './pageBands.ts'
import type { PageFormat } from './pageFormat.ts'
import type { PageNumbers, PageValues } from './pageTemplate.ts'
import type { PrintExportOptions } from './printExportOptions.ts'
import { printedSectionNames } from './printedSectionNames.ts'
import { buildSongHead, headValues } from './songHead.ts'
import type { SongLook } from './songLook.ts'
import type { PrintSettings, SongToPrint } from './songToPrint.ts'
import type { Typesetter } from './typesetter.ts'
import { withoutShortRest } from './withoutShortRest.ts'

interface Margins {
  readonly left: number
  readonly right: number
  readonly top: number
  readonly bottom: number
}

/** The pages of one song, before anybody knows their numbers. */
export interface SongLayout {
  /**
   * One for each page, in order; the song's head is part of the first.
   */
  readonly bodies: readonly Figure[]
  readonly format: PageFormat
  readonly look: SongLook
  /** What the text leaves free. */
  readonly margins: Margins
  readonly chartOfEachPage: Figure | undefined
  readonly sidePanel: Figure | undefined
  /** What header and footer may say of the song. */
  readonly values: PageValues
  /** 0 for a song that begins its own page. */
  readonly startAt: number
}

export interface SongWork {
  readonly song: SongToPrint
  readonly options: PrintExportOptions
  readonly format: PageFormat
  readonly settings: PrintSettings
  readonly typesetter: Typesetter
  /** How much of the first page the song before has used, for one that follows on. */
  readonly startAt?: number
}

/** A song that follows on wants at least this share of a page for its first lines. */
const smallestStart = 0.15

export function layOutSong(work: SongWork): SongLayout {
  const { song, options, format, settings, typesetter, startAt = 0 } = work
  const look: SongLook = { options, style: song.style, settings, voicings: song.voicings, typesetter }
  const { scale, chordDiagramPosition: position } = options
  const outer = outerMargins(options)
  const usable = format.height - outer.top - outer.bottom
  const fullWidth = format.width - outer.left - outer.right

  // Built before the width of the text is settled, because the room it takes is added to the
  // margin on its side.
  const panel = standsAtSide(position) ? buildSideDiagramPanel(look, fullWidth, usable * 0.97) : undefined
  const isLeft = position.startsWith('left')
  const margins = {
    ...outer,
    left: outer.left + (panel && isLeft ? panel.room : 0),
    right: outer.right + (panel && !isLeft ? panel.room : 0),
  }
  const width = format.width - margins.left - margins.right

  // A chart on each page must leave room for the song.
  const isOnEachPage = position === 'topOfPage' || position === 'bottomOfPage'
  const chartOfEachPage = isOnEachPage ? buildDiagramChartBlock(look, width, usable / 2) : undefined
  // The height left for a body. What is taken off here has to match what finishSongPage draws, or
  // the text would run into the footer: 780 less bands of 20 each and a chart of 100 leaves 640.
  const height = usable - headerHeight(options) - footerHeight(options) - (chartOfEachPage?.height ?? 0)

  const { preferences } = settings
  const document = parseChordProCached(song.text, preferences.showHashComments)
  const values = headValues(document.metadata, song)
  const blocks = buildSongPdfBlocks(document, song.style, preferences, printedSectionNames(settings.t))
  // Only lyric lines decide this, and they decide for the whole song; a single line in the other
  // direction does not turn the head around.
  const atRight = mostReadFromRight(blocks.flatMap((block) => (block.type === 'lyric' ? block.line : [])))
  const align = atRight ? 'end' : undefined
  const head = [
    buildSongHead(look, document.metadata, { ...values, originalKey: song.originalKey }, { width, align }),
  ]
  if (position === 'topOfSong') {
    head.push(buildDiagramChartBlock(look, width, (height - head[0]!.height) * 0.97) ?? space(0))
  }
  // What the first page has left for columns, below the song before and this song's own head.
  const firstHeight = height - startAt - stack(head).height
  // Too little room means a page of its own. With a height of 700 the limit is 105, so a song that
  // starts at 500 with a head of 100 is laid out anew from 0. The second run cannot come back
  // here, as startAt is 0 then.
  if (startAt > 0 && firstHeight < smallestStart * height) return layOutSong({ ...work, startAt: 0 })

  const gap = 16 * scale
  const { columnCount } = options
  // The gaps lie only between columns: a width of 500 in two columns with a gap of 16 gives 242
  // each.
  const columnWidth = (width - (columnCount - 1) * gap) / columnCount
  // Lays out all pages anew for the factors it is handed: text changes the scale of the blocks,
  // gaps the height of blank lines. The head, the diagrams and the column width keep their size,
  // so only the song's lines can move closer.
  const pages = withoutShortRest(({ gaps, text }) => {
    const closer = { ...look, options: { ...options, scale: scale * text } }
    return pageGroups(blocks).map((group, index) => {
      // With one column the group stays whole, so a column break starts no new part.
      const parts = (columnCount === 1 ? [group] : columnParts(group)).map((part) =>
        part
          .flatMap((block) => drawSongBlock(closer, block, columnWidth))
          .map((line) =>
            isBlank(line.figure) ? { ...line, figure: space(gaps * line.figure.height) } : line,
          ),
      )
      // Only the first group shares its page with the head; one that follows a page break has the
      // full height.
      return fillColumns(parts, { columnCount, firstHeight: index === 0 ? firstHeight : height, height })
    })
  })
  const bodies = pages.map((columns, index) => {
    const figures = columns.map((lines) =>
      stack(
        lines.map(({ figure }) => figure),
        { width: columnWidth },
      ),
    )
    return stack([...(index === 0 ? head : []), row(figures, gap)], { width })
  })
  // Comes last, because the chart goes below the final body or adds another one to the list.
  if (position === 'bottomOfSong') addChartBelow(look, bodies, width, height)
  // startAt is 0 here if the song had to move to its own page, which tells the caller whether it
  // really follows on.
  return { bodies, format, look, margins, chartOfEachPage, sidePanel: panel?.figure, values, startAt }
}

/** The blocks between page breaks; each group begins a page. */
const pageGroups = (blocks: readonly SongPdfBlock[]) => splitAt(blocks, 'pageBreak')

const columnParts = (blocks: readonly SongPdfBlock[]) => splitAt(blocks, 'columnBreak')

/**
 * The breaks themselves are dropped. There is at least one part, and a break at the beginning or
 * two in a row leave an empty one: break, a gives [[], [a]].
 */
function splitAt(blocks: readonly SongPdfBlock[], type: SongPdfBlock['type']): SongPdfBlock[][] {
  const parts: SongPdfBlock[][] = [[]]
  for (const block of blocks) {
    if (block.type === type) parts.push([])
    else parts.at(-1)!.push(block)
  }
  return parts
}

function addChartBelow(look: SongLook, bodies: Figure[], width: number, height: number): void {
  const chart = buildDiagramChartBlock(look, width, height * 0.97)
  const last = bodies.at(-1)!
  if (!chart) return
  // Changes the list it was given. With a height of 700 and a last body of 500, a chart of 150
  // goes below it, while one of 250 gets a page of its own.
  if (last.height + chart.height <= height) bodies[bodies.length - 1] = stack([last, chart])
  else bodies.push(chart)
}

function outerMargins(options: PrintExportOptions): Margins {
  // The inset is scaled together with the fixed 30: an inset of 10 at a scale of 1.5 gives 60.
  const margin = (inset: number) => (inset + 30) * options.scale
  return {
    left: margin(options.borderInsetLeft),
    right: margin(options.borderInsetRight),
    top: margin(options.borderInsetTop),
    bottom: margin(options.borderInsetBottom),
  }
}

/** Adds what stands around a song's text: header, footer and the diagrams at the side. */
export function finishSongPage(
  layout: SongLayout,
  index: number,
  setlist: string | null,
  numbers: PageNumbers,
  now: Date,
): PrintedPage {
  const { bodies, format, look, margins, chartOfEachPage, sidePanel } = layout
  const { options } = look
  const position = options.chordDiagramPosition
  // The setlist is added only now, since the layout of a song does not depend on it.
  const values = { ...layout.values, setlist }
  const width = format.width - margins.left - margins.right
  const band = { look, width, values, numbers, now }
  const header = stack([
    buildPageHeader(band),
    ...(position === 'topOfPage' && chartOfEachPage ? [chartOfEachPage] : []),
  ])
  // The chart stands above the footer band, just as at the top it stands below the header band.
  const footer = stack([
    ...(position === 'bottomOfPage' && chartOfEachPage ? [chartOfEachPage] : []),
    buildPageFooter(band),
  ])
  const marks = marksOf(header, margins.left, margins.top)
  marksOf(bodies[index]!, margins.left, margins.top + header.height, 1, marks)
  // Measured from the lower edge, so the footer keeps its place however short the body is.
  marksOf(footer, margins.left, format.height - margins.bottom - footer.height, 1, marks)
  // Positions that end in FirstPage show the panel once. The text keeps the narrower width on
  // later pages too, as the margins are the same for the whole song.
  if (sidePanel && (index === 0 || !position.endsWith('FirstPage'))) {
    const outer = outerMargins(options)
    // Uses the outer margins, because those of the text already include the panel's room and would
    // put it on top of the words.
    const x = position.startsWith('left') ? outer.left : format.width - outer.right - sidePanel.width
    marksOf(sidePanel, x, outer.top, 1, marks)
  }
  return { width: format.width, height: format.height, marks }
}
