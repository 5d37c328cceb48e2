type GridBarType = 'single' | 'doubleBar' | 'endBar' | 'repeatStart' | 'repeatStop' | 'repeatBoth'

export const gridBarSymbols: Readonly<Record<GridBarType, string>> = {
  single: '|',
  doubleBar: '||',
  endBar: '|.',
  repeatStart: '|:',
  repeatStop: ':|',
  repeatBoth: ':|:',
}

/** One line of a chord grid: measures between bar lines. */
export interface GridLine {
  /** The text of each measure; null for a lone ".", which holds the chord before it. */
  readonly cells: readonly (string | null)[]
  /** Always one more than the cells. */
  readonly bars: readonly GridBarType[]
  readonly margin: string
  readonly comment: string
}

const barTypes = new Map(
  Object.entries(gridBarSymbols).map(([type, symbol]) => [symbol, type as GridBarType]),
)

/** The longer symbols first, so that ":|:" is one bar. */
const gridBarPattern = /:\|:|\|:|:\||\|\||\|\.|\|/g

/** Undefined when the line has no bar: grids may hold lines of plain text. */
export function chordProGridBarLine(line: string): GridLine | undefined {
  const symbols = line.match(gridBarPattern)
  if (!symbols) return undefined
  const texts = line.split(gridBarPattern).map((text) => text.trim())
  return {
    cells: texts.slice(1, -1).map((text) => (text === '.' ? null : text)),
    bars: symbols.map((symbol) => barTypes.get(symbol)!),
    margin: texts[0]!,
    comment: texts.at(-1)!,
  }
}

/** The words in the measures of a line, "%" and other signs that are no chords included. */
export function gridLineChordTokens(line: string): string[] {
  const cells = chordProGridBarLine(line)?.cells ?? []
  return cells.flatMap((cell) => cell?.split(/\s+/) ?? []).filter((token) => token !== '' && token !== '.')
}

/** Writes a line again with other words in its measures. The margin keeps its width, so that bars stay aligned. */
export function rewriteGridTokens(line: string, rewrite: (token: string) => string): string {
  const grid = chordProGridBarLine(line)
  if (!grid) return line
  let written = line.slice(0, line.search(gridBarPattern)) + gridBarSymbols[grid.bars[0]!]
  grid.cells.forEach((cell, index) => {
    const measure = cell === null ? '.' : cell.split(/\s+/).map(rewrite).join(' ')
    written += ` ${measure} ${gridBarSymbols[grid.bars[index + 1]!]}`
  })
  return grid.comment === '' ? written : `${written} ${grid.comment}`
}
