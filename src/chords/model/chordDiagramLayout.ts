/*
 * Computes the measures of a chord diagram from the size of its rectangle and the number of its
 * strings and frets. Heights are shared out first, because the fret spacing sets the label size,
 * which sets the side margins and so the string spacing. Dots and markers come last, as they must
 * fit between strings and frets.
 */
import { clamp } from '../../ui/model/clamp.ts'

/** Sizes and places of a chord diagram in its rectangle. Everything grows with the rectangle's height. */
export type ChordDiagramLayout = {
  readonly nutTop: number
  readonly nutHeight: number
  readonly labelWidth: number
  readonly gridLeft: number
  readonly gridTop: number
  readonly gridWidth: number
  readonly gridHeight: number
  readonly stringSpacing: number
  readonly fretSpacing: number
  readonly dotRadius: number
  /** The open and muted marks above the nut. */
  readonly markerRadius: number
  readonly markerY: number
  readonly markerStroke: number
  readonly gridStroke: number
  readonly fingerFontSize: number
  readonly noteNameFontSize: number
  readonly baseFretFontSize: number
}

export type ChordDiagramSize = {
  readonly width: number
  readonly height: number
  readonly fretCount: number
  readonly showNoteNames: boolean
}

export function layoutChordDiagram(
  { width, height, fretCount, showNoteNames }: ChordDiagramSize,
  stringCount: number,
): ChordDiagramLayout {
  const unit = height / 80
  const nutTop = height * (showNoteNames ? 0.17 : 0.15)
  const nutHeight = height * 0.045
  // Note names below the grid need a strip of their own; without them a small margin is enough.
  const bottomHeight = showNoteNames ? height * 0.155 : 4 * unit
  const gridHeight = height - nutTop - nutHeight - bottomHeight
  const fretSpacing = gridHeight / fretCount

  const baseFretFontSize = clamp(fretSpacing * 0.62, 7, 16)
  const labelWidth = baseFretFontSize * 1.3
  const gridLeft = (showNoteNames ? 8 : 4.8) * unit + labelWidth
  // The label's margin is taken off on both sides, which keeps the grid centred.
  const gridWidth = width - 2 * gridLeft
  // The maximum avoids a division by zero for a single string.
  const stringSpacing = gridWidth / Math.max(stringCount - 1, 1)

  // Marks on neighbouring strings and frets must not touch, but must stay visible in a thumbnail.
  const lineAllowance = clamp(unit * 0.55, 0.85, 2.8)
  const halfStringGap = stringSpacing / 2 - lineAllowance
  const halfFretGap = fretSpacing / 2 - lineAllowance
  const roomForDot = Math.min(
    fretSpacing * 0.3,
    Math.max(1.15 * unit, halfStringGap),
    Math.max(1.15 * unit, halfFretGap),
  )
  // The lower bound wins over the gaps, so a crowded diagram still has visible dots. For 80 by 80
  // with 4 frets, 6 strings and no note names, the strings are about 9.2 apart: half of that less
  // 0.85 gives a radius of about 3.76, below the 4.53 that the frets would allow.
  const dotRadius = Math.max(1.75 * unit, roomForDot)

  return {
    nutTop,
    nutHeight,
    labelWidth,
    gridLeft,
    gridTop: nutTop + nutHeight,
    gridWidth,
    gridHeight,
    stringSpacing,
    fretSpacing,
    dotRadius,
    markerRadius: Math.max(1.5 * unit, Math.min(nutTop * (showNoteNames ? 0.22 : 0.3), halfStringGap)),
    markerY: nutTop * (showNoteNames ? 0.5 : 0.4),
    markerStroke: clamp(dotRadius * 0.22, 0.5, 2.5),
    gridStroke: clamp(dotRadius * 0.12, 0.5, 1.5),
    fingerFontSize: clamp(dotRadius * 1.1, 5, 14),
    noteNameFontSize: clamp(bottomHeight * 0.52, 5, 13),
    baseFretFontSize,
  }
}
