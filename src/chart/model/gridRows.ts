import { type GridLine, gridBarSymbols } from '../../song/model/gridLine.ts'

/** A line of a chord grid as beats, so that equal beats of all lines stand below each other. */
export interface GridRow {
  /** Null where the chord before is held. */
  readonly cells: readonly (string | null)[]
  /** The bar line before the cell of that number; the last one closes the row. */
  readonly bars: ReadonlyMap<number, string>
  readonly lead: string
  readonly trail: string
}

export function splitGridBarTokens({ cells: measures, bars: types, margin, comment }: GridLine): GridRow {
  const cells: (string | null)[] = []
  const bars = new Map<number, string>()
  measures.forEach((measure, index) => {
    bars.set(cells.length, gridBarSymbols[types[index] ?? 'single'])
    const beats = measure ? measure.split(/\s+/) : ['.']
    cells.push(...beats.map((beat) => (beat === '.' || beat === '' ? null : beat)))
  })
  bars.set(cells.length, gridBarSymbols[types[measures.length] ?? 'single'])
  return { cells, bars, lead: margin, trail: comment }
}

/** What the columns of a grid must have room for. The browser finds their widths, in whatever font. */
export interface GridColumns {
  readonly cellCount: number
  /** The places, counted in cells, where some row has a bar line. */
  readonly barPlaces: readonly number[]
  readonly hasLead: boolean
  readonly hasTrail: boolean
}

export function gridColumns(rows: readonly GridRow[]): GridColumns {
  return {
    cellCount: Math.max(0, ...rows.map(({ cells }) => cells.length)),
    barPlaces: [...new Set(rows.flatMap(({ bars }) => [...bars.keys()]))].sort((a, b) => a - b),
    hasLead: rows.some(({ lead }) => lead !== ''),
    hasTrail: rows.some(({ trail }) => trail !== ''),
  }
}
