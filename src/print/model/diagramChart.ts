import { buildChordDiagram } from './buildChordDiagram.ts'
import { type Figure, row, space, stack, wrap } from './figure.ts'
import type { ChordDiagramPosition } from './printExportOptions.ts'
import type { SongLook } from './songLook.ts'

const sidePositions: readonly ChordDiagramPosition[] = [
  'leftOfPage',
  'rightOfPage',
  'leftOfFirstPage',
  'rightOfFirstPage',
]

export const standsAtSide = (position: ChordDiagramPosition): boolean => sidePositions.includes(position)

const draw = (look: SongLook, unit: number): Figure[] =>
  look.voicings.used
    .filter(({ fingering }) => fingering.instrument !== 'piano')
    .map(({ chord, fingering, number }) => buildChordDiagram(look, { chord, shape: fingering, number }, unit))

/** All chords of the song in centred rows, smaller than wished where they would not fit the height. */
export function buildDiagramChartBlock(look: SongLook, width: number, height: number): Figure | undefined {
  const chart = (unit: number): Figure => {
    const rows = wrap(draw(look, unit), width, 10 * unit)
    const lines = rows.flatMap((figures) => [row(figures, 10 * unit), space(6 * unit)])
    return stack([space(6 * look.options.scale), ...lines], { width, align: 'middle' })
  }
  return fitDiagramUnit(look, chart, height)
}

interface SidePanel {
  readonly figure: Figure
  /** What the text beside it must leave free. */
  readonly room: number
}

/** The chords of the song one below the other, in as many columns as they need, up to half of the page. */
export function buildSideDiagramPanel(look: SongLook, width: number, height: number): SidePanel | undefined {
  const align = look.options.chordDiagramPosition.startsWith('left') ? 'start' : 'end'
  const panel = (unit: number): Figure => {
    const figures = draw(look, unit)
    const cellHeight = Math.max(...figures.map((figure) => figure.height)) + 6 * unit
    const perColumn = Math.max(1, Math.floor((height + 6 * unit) / cellHeight))
    const columnCount = Math.ceil(figures.length / perColumn)
    const columns = Array.from({ length: columnCount }, (_, column) =>
      figures.filter((_, index) => index % columnCount === column),
    )
    return row(
      columns.map((column) =>
        stack(
          column.flatMap((figure) => [figure, space(6 * unit)]),
          { align },
        ),
      ),
      10 * unit,
    )
  }
  const figure = fitDiagramUnit(look, panel, height, width * 0.45)
  return figure && { figure, room: figure.width + 10 * look.options.scale }
}

/** The largest size, up to the one that the musician chose, at which a figure fits. */
function fitDiagramUnit(
  look: SongLook,
  drawAt: (unit: number) => Figure,
  height: number,
  width = Infinity,
): Figure | undefined {
  if (!look.voicings.used.some(({ fingering }) => fingering.instrument !== 'piano')) return undefined
  const wished = look.options.scale * look.options.chordChartScale
  const fits = (figure: Figure) => figure.height <= height && figure.width <= width + 0.01
  const whole = drawAt(wished)
  if (fits(whole)) return whole
  let [low, high] = [0.05, wished]
  for (let step = 0; step < 12; step++) {
    const middle = (low + high) / 2
    if (fits(drawAt(middle))) low = middle
    else high = middle
  }
  return drawAt(low)
}
