/*
 * Builds a CSS grid template with named columns and puts each chord, bar line, lead and trail into
 * its column by that name. A row given as a string is shown as text instead. Since places are
 * names and not counts, a row may leave out a bar or a chord without moving what follows.
 */
import type { GridColumns, GridRow } from '../model/gridRows.ts'
import css from './ChordGrid.module.css'
import { inOrder } from './inOrder.ts'

type Props = { rows: readonly (GridRow | string)[]; columns: GridColumns }

/** All rows share the columns of one CSS grid, so that bar lines and beats line up in any font. */
export function ChordGrid({ rows, columns }: Props) {
  const { cellCount, barPlaces, hasLead, hasTrail } = columns
  const template: string[] = hasLead ? ['[lead] max-content'] : []
  // Runs one place past the last cell for the closing bar: two cells with bars at 0 and 2 give
  // bar0, cell0, cell1, bar2.
  for (let place = 0; place <= cellCount; place++) {
    if (barPlaces.includes(place)) template.push(`[bar${place}] max-content`)
    if (place < cellCount) template.push(`[cell${place}] minmax(min-content, 1fr)`)
  }
  if (hasTrail) template.push('[trail] max-content')

  return (
    <div className={css.grid} dir="ltr" style={{ gridTemplateColumns: template.join(' ') }}>
      {inOrder(rows, drawRow)}
    </div>
  )
}

function drawRow(row: GridRow | string) {
  return (
    <div className={css.row} data-line="">
      {typeof row === 'string' ? <span className={css.text}>{row}</span> : drawCells(row)}
    </div>
  )
}

function drawCells({ cells, bars, lead, trail }: GridRow) {
  return (
    <>
      {lead && <span style={{ gridColumn: 'lead' }}>{lead}</span>}
      {inOrder(cells, drawCell)}
      {inOrder([...bars], drawBar)}
      {trail && (
        <span className={css.trail} style={{ gridColumn: 'trail' }}>
          {trail}
        </span>
      )}
    </>
  )
}

/**
 * A null cell draws nothing, but its column stays.
 */
const drawCell = (chord: string | null, place: number) =>
  chord !== null && (
    <span className={css.chord} style={{ gridColumn: `cell${place}` }}>
      {chord}
    </span>
  )

const drawBar = ([place, symbol]: readonly [number, string]) => (
  <span className={css.bar} style={{ gridColumn: `bar${place}` }}>
    {symbol}
  </span>
)
