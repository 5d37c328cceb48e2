/*
 * Turns a chord shape into a flat list of drawing steps, without drawing anything itself.
 * paintChordDiagram first gathers the layout, the barre, the sounded pitch classes and the colours
 * of root and bass in one plan; the painters then read that plan and return their steps. The order
 * of the list is the order of painting, so later steps lie on top of earlier ones. Strings are
 * counted from 0 at the left, rows of frets from 1 at the top.
 */
import type { Color } from '../../ui/model/color.ts'
import { type ChordDiagramColors, labelColorOn } from './chordDiagramColors.ts'
import { type ChordDiagramLayout, type ChordDiagramSize, layoutChordDiagram } from './chordDiagramLayout.ts'
import { type ChordDiagramShape, type DiagramBarre, diagramBarre } from './diagramBarre.ts'
import type { DrawingStep } from './drawing.ts'
import { lowestSoundingString, soundedPitchClasses } from './fingeringPitches.ts'
import { sharpNoteNames } from './noteSpelling.ts'
import type { TunedStrings } from './stringMidiPitches.ts'

export type ChordDiagramOptions = ChordDiagramSize & {
  readonly tuning: TunedStrings
  readonly capo: number
  /** Given when root and bass are to stand out in colour. */
  readonly rootPitchClass?: number
  readonly showFingerNumbers: boolean
  /** A string that is not decided yet is silent, not open. */
  readonly undecidedIsSilent?: boolean
  readonly colors: ChordDiagramColors
}

type Plan = ChordDiagramLayout & {
  readonly shape: ChordDiagramShape
  readonly options: ChordDiagramOptions
  readonly barre: DiagramBarre | undefined
  readonly pitchClasses: readonly number[]
  /** The colour of each string that sounds the root or the bass. */
  readonly toneColors: readonly (Color | undefined)[]
}

/** The diagram of one shape, for the screen, thumbnails, paper and tests alike. */
export function paintChordDiagram(shape: ChordDiagramShape, options: ChordDiagramOptions): DrawingStep[] {
  // Worked out once for both uses, the colours of root and bass and the names below the strings,
  // so that the two agree about the capo and the tuning.
  const pitchClasses = soundedPitchClasses(shape, options.tuning, options.capo)
  const plan: Plan = {
    ...layoutChordDiagram(options, shape.positions.length),
    shape,
    options,
    barre: diagramBarre(shape, options.fretCount),
    pitchClasses,
    toneColors: toneColors(shape, options, pitchClasses),
  }
  // The bar has to come before the marks of the strings: the dots of root and bass are painted
  // over it and would vanish beneath it otherwise.
  return [
    ...background(plan),
    ...grid(plan),
    nutOrBaseFret(plan),
    ...bar(plan),
    ...shape.positions.flatMap((position, string) => stringMark(plan, position, string)),
    ...(options.showNoteNames ? noteNames(plan) : []),
  ]
}

function toneColors(
  shape: ChordDiagramShape,
  { rootPitchClass, tuning, colors }: ChordDiagramOptions,
  pitchClasses: readonly number[],
): (Color | undefined)[] {
  // An empty list is enough for "no colours": looking up any string in it gives undefined, which
  // the painters take as the plain colour.
  if (rootPitchClass === undefined || rootPitchClass < 0) return []
  const bassString = lowestSoundingString(shape, tuning)
  return pitchClasses.map((pitchClass, string) => {
    // The root is asked for first, so a bass that is the root gets the root's colour. Every string
    // with that pitch class is coloured, but only one string can be the bass.
    if (pitchClass === rootPitchClass) return colors.root
    return string === bassString ? colors.bass : undefined
  })
}

function background({ options: { width, height, colors } }: Plan): DrawingStep[] {
  return colors.background === null
    ? []
    : [{ kind: 'box', left: 0, top: 0, width, height, fill: colors.background }]
}

function grid(plan: Plan): DrawingStep[] {
  const { gridLeft, gridTop, gridWidth, gridHeight, fretSpacing, shape, options } = plan
  const outline = { color: options.colors.line, width: plan.gridStroke }
  // One line more than there are frets, since each fret lies between two lines: four frets need
  // five.
  const frets = Array.from({ length: options.fretCount + 1 }, (_, fret): DrawingStep => {
    const y = gridTop + fret * fretSpacing
    return { kind: 'line', from: [gridLeft, y], to: [gridLeft + gridWidth, y], outline }
  })
  const strings = shape.positions.map((_, string): DrawingStep => {
    const x = stringX(plan, string)
    return { kind: 'line', from: [x, gridTop], to: [x, gridTop + gridHeight], outline }
  })
  return [...frets, ...strings]
}

function nutOrBaseFret(plan: Plan): DrawingStep {
  const { gridLeft, gridWidth, shape, options } = plan
  // The capo is painted only where the nut would be. A shape higher up shows its base fret
  // instead, whatever the capo.
  if (shape.baseFret === 1 && options.capo > 0) return capoAsNut(plan)
  if (shape.baseFret === 1) {
    const { nutTop: top, nutHeight: height } = plan
    return { kind: 'box', left: gridLeft, top, width: gridWidth, height, fill: options.colors.nut }
  }
  // The number stands in the middle of the margin left of the grid, level with the first row,
  // because that row is the fret it names.
  return centeredText(String(shape.baseFret), gridLeft / 2, rowY(plan, 1), {
    fontSize: plan.baseFretFontSize,
    fontWeight: 600,
    color: options.colors.ink,
  })
}

/** A capo is longer than the nut that it takes the place of, and round. */
function capoAsNut({ gridLeft, gridWidth, gridTop, nutHeight, dotRadius, options }: Plan): DrawingStep {
  const height = 1.6 * nutHeight
  const fill = options.colors.nut
  // The lower edge stays on the top line of the grid, so the extra height grows upwards and
  // doesn't cover the first row.
  const [left, top, width] = [gridLeft - dotRadius, gridTop - height, gridWidth + 2 * dotRadius]
  return { kind: 'box', left, top, width, height, radius: height / 2, fill }
}

function bar(plan: Plan): DrawingStep[] {
  const { barre, dotRadius: radius, options } = plan
  if (!barre) return []
  // The bar reaches half a radius past the middle of its outer strings. With strings at 20 and 70
  // and a radius of 6 it runs from 17 to 73, so it is 56 wide.
  const left = stringX(plan, barre.first) - radius / 2
  const width = stringX(plan, barre.last) + radius / 2 - left
  const y = rowY(plan, barre.row)
  const fill = options.colors.dot
  // The bar's number doesn't depend on showFingerNumbers; that option governs only the numbers on
  // single dots.
  return [
    { kind: 'box', left, top: y - radius, width, height: 2 * radius, radius, fill },
    fingerNumber(plan, barre.finger, left + width / 2, y, fill),
  ]
}

/**
 * The position chooses the mark: above 0 a dot on its row, 0 a ring above the grid, -1 a cross,
 * and anything lower a faint sign for a string that is not decided yet.
 */
function stringMark(plan: Plan, position: number, string: number): DrawingStep[] {
  const { markerY, markerRadius, markerStroke, options } = plan
  const { ink } = options.colors
  const x = stringX(plan, string)
  const toneColor = plan.toneColors[string]

  if (position > 0) return frettedMark(plan, position, string)
  if (position === 0) {
    // A ring has no filling to show its colour, so root and bass get a line almost twice as thick.
    const width = toneColor === undefined ? markerStroke : markerStroke * 1.85
    const outline = { color: toneColor ?? ink, width }
    return [{ kind: 'circle', center: [x, markerY], radius: markerRadius, outline }]
  }
  if (position === -1) {
    const outline = { color: ink, width: markerStroke }
    const [left, right, top, bottom] = [
      x - markerRadius,
      x + markerRadius,
      markerY - markerRadius,
      markerY + markerRadius,
    ]
    return [
      { kind: 'line', from: [left, top], to: [right, bottom], outline, roundEnds: true },
      { kind: 'line', from: [right, top], to: [left, bottom], outline, roundEnds: true },
    ]
  }
  const outline = { color: faint(ink), width: markerStroke }
  // A dash instead of a ring, because a ring, even a faint one, would look like an open string.
  if (options.undecidedIsSilent) {
    const half = markerRadius * 0.6
    return [{ kind: 'line', from: [x - half, markerY], to: [x + half, markerY], outline, roundEnds: true }]
  }
  return [{ kind: 'circle', center: [x, markerY], radius: markerRadius * 0.9, outline }]
}

function frettedMark(plan: Plan, position: number, string: number): DrawingStep[] {
  const { barre, dotRadius, shape, options } = plan
  const toneColor = plan.toneColors[string]
  // The bar and its number stand for the strings below it; only root and bass show their own dots.
  if (toneColor === undefined && barre?.covered.includes(string)) return []

  const [x, y] = [stringX(plan, string), rowY(plan, position)]
  const fill = toneColor ?? options.colors.dot
  const dot: DrawingStep = { kind: 'circle', center: [x, y], radius: dotRadius, fill }
  // The list of fingers may be shorter than the strings or empty; a missing finger counts as 0,
  // which paints the dot without a number.
  const finger = shape.fingers[string] ?? 0
  return options.showFingerNumbers && finger > 0 ? [dot, fingerNumber(plan, finger, x, y, fill)] : [dot]
}

function noteNames(plan: Plan): DrawingStep[] {
  const { noteNameFontSize: fontSize, options } = plan
  // Text is placed by its baseline, so the font size is added to keep the letters below the grid,
  // with a gap of 3.
  const baseline = plan.gridTop + plan.gridHeight + 3 + fontSize
  return plan.pitchClasses.flatMap((pitchClass, string): DrawingStep[] => {
    // A string without a sounding note has a negative pitch class, for which there is no name.
    if (pitchClass < 0) return []
    const x = stringX(plan, string)
    // Black keys are named with sharps whatever the chord: pitch class 10 reads A#, also in a
    // chord on Bb.
    const text = sharpNoteNames[pitchClass]!
    return [{ kind: 'text', text, x, baseline, fontSize, fontWeight: 400, color: options.colors.ink }]
  })
}

function fingerNumber(plan: Plan, finger: number, x: number, y: number, fill: Color): DrawingStep {
  // The number's colour follows the fill beneath it, which may be that of the root or the bass and
  // not the usual dot colour.
  const color = labelColorOn(fill, plan.options.colors)
  return centeredText(String(finger), x, y, { fontSize: plan.fingerFontSize, fontWeight: 700, color })
}

type TextStyle = Pick<Extract<DrawingStep, { kind: 'text' }>, 'fontSize' | 'fontWeight' | 'color'>

/** Digits of the diagrams' font are two thirds as high as the font size. */
function centeredText(text: string, x: number, y: number, style: TextStyle): DrawingStep {
  // At font size 12 a digit is 8 high, so a baseline 4 below y puts its middle on y.
  return { kind: 'text', text, x, baseline: y + style.fontSize / 3, ...style }
}

function stringX({ gridLeft, stringSpacing }: Plan, string: number): number {
  return gridLeft + string * stringSpacing
}

function rowY({ gridTop, fretSpacing }: Plan, row: number): number {
  // Half a row is taken off to hit the middle between two fret lines: with the grid at 30 and rows
  // of 20, row 2 lies at 60.
  return gridTop + (row - 0.5) * fretSpacing
}

function faint(color: Color): Color {
  // The top byte is the opacity. It becomes 89, about 35 percent, in place of whatever the colour
  // had: 0xff112233 turns into 0x59112233.
  return ((Math.round(255 * 0.35) << 24) | (color & 0xffffff)) >>> 0
}
