/*
 * Turns a chord's fingering into a figure for paper. The drawing steps come from the chart code,
 * are converted to marks with opaque colours, scaled, and stacked with the chord's name above or
 * below; a box goes around both if a frame or a background is wanted. Black ink works on two
 * inputs of the drawing: a changed copy of the style and a preference that switches coloured
 * diagrams off. The caller sets the size through the unit.
 */
import { subscript } from '../../chart/model/chordLabel.ts'
import type { ChordShape } from '../../chart/model/chordShape.ts'
import { diagramSize, drawChordShape } from '../../chart/model/drawChordShape.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import type { DrawingStep } from '../../chords/model/drawing.ts'
import { copySongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { blendOver, type Color } from '../../ui/model/color.ts'
import { lightColorPalettes, paletteById } from '../../ui/model/colorPalettes.ts'
import { type Figure, type Mark, padded, scaled, space, stack } from './figure.ts'
import { chordGreen, inkFor, type SongLook } from './songLook.ts'
import type { TextLook } from './typesetter.ts'

interface Diagram {
  readonly chord: string
  /** In place of the chord's name. */
  readonly label?: string
  readonly shape: ChordShape
  /**
   * Shown as a subscript from 2 upwards; 1, the default, leaves the name bare.
   */
  readonly number?: number
}

/** Brings the picture that the screen draws, 62 wide, to 54 units of paper. */
const pictureScale = 0.87

/** A chord's name with the picture of how it is played. Everything grows with the unit. */
export function buildChordDiagram(
  look: SongLook,
  { chord, label, shape, number = 1 }: Diagram,
  unit: number,
): Figure {
  const { options, settings, typesetter } = look
  // The picture is drawn at scale 1 and resized afterwards, so its proportions are the same at
  // every unit.
  const size = diagramSize(shape.instrument, 1)
  const style = diagramStyle(look)
  const steps = drawChordShape(shape, chord, size, {
    style,
    theme: paletteById(lightColorPalettes, settings.preferences.lightThemeId),
    preferences: {
      ...settings.preferences,
      coloredChordDiagramsInSongPreviewAndPdf:
        settings.preferences.coloredChordDiagramsInSongPreviewAndPdf && !options.printMonochrome,
    },
    customTunings: settings.customTunings,
  })
  // At a unit of 0.5, a picture 62 wide becomes 62 * 0.87 * 0.5 = 26.97 wide.
  const picture = scaled(
    { ...size, marks: steps.flatMap((step) => toMarks(step, look)) },
    pictureScale * unit,
  )

  // A label is printed as it stands; only the chord's own name is converted to the chosen
  // notation. The subscript is added to either.
  const text = label ?? chordNameInNamingSystem(chord, settings.preferences.chordNotation)
  const name = typesetter.line(number > 1 ? text + subscript(number) : text, diagramNameLook(look, unit))
  const gap = space(0.5 * unit)
  const figures = settings.preferences.chordDiagramNameBelow ? [picture, gap, name] : [name, gap, picture]
  const content = stack(figures, { align: 'middle' })
  const background = look.style.chordDiagramBackgroundColor
  // Without frame and background the figure comes back unpadded, so it is smaller than a boxed one
  // at the same unit.
  if (!options.showChordDiagramFrame && background === null) return content

  const inner = padded(content, { top: 2 * unit, bottom: 2 * unit, left: 2.5 * unit, right: 2.5 * unit })
  // Grey stands in where the style sets no line colour. In black ink the copied style supplies
  // black, so the frame follows the lines of the picture.
  const line = style.chordDiagramLineColor ?? 0xff9e9e9e
  const { width, height } = inner
  const box: Mark = {
    kind: 'box',
    left: 0,
    top: 0,
    width,
    height,
    radius: 4 * unit,
    fill: background === null ? undefined : opaque(background),
    outline: options.showChordDiagramFrame ? { color: opaque(line), width: 0.6 } : undefined,
  }
  return { width, height, marks: [box], parts: [{ x: 0, y: 0, figure: inner }] }
}

/**
 * The font scale is an addition to the normal size: 0 gives 7 at a unit of 1, and 0.2 gives 8.4.
 * Without a colour of its own the name takes that of the chord symbols.
 */
export function diagramNameLook(look: SongLook, unit: number): TextLook {
  const { chordDiagramNameStyle, chordSymbolStyle, chordDiagramFontScale } = look.style
  return {
    family: chordDiagramNameStyle.fontFamily,
    bold: chordDiagramNameStyle.bold,
    italic: chordDiagramNameStyle.italic,
    size: 7 * unit * (1 + chordDiagramFontScale),
    color: inkFor(look, chordDiagramNameStyle.color ?? chordSymbolStyle.color, chordGreen),
  }
}

/** In black ink, dots and lines are black; a background that was chosen stays. */
function diagramStyle({ style, options }: SongLook): SongDisplayStyle {
  return options.printMonochrome
    ? copySongDisplayStyle(style, { chordDiagramLineColor: 0xff000000, chordDiagramDotsMatchLines: true })
    : style
}

/**
 * A text step gives the middle of its text, while a run is placed by its start, hence the shift by
 * half the width: text 10 wide at x 31 moves by 26. The step's baseline replaces the one from the
 * typesetter.
 */
function toMarks(step: DrawingStep, { typesetter }: SongLook): Mark[] {
  if (step.kind === 'text') {
    const { text, x, baseline, fontSize: size, fontWeight, color } = step
    const face = { family: null, bold: fontWeight > 400, italic: false }
    const { width, marks = [] } = typesetter.line(text, { ...face, size, color: opaque(color) })
    return marks.map((mark) =>
      mark.kind === 'run' ? { ...mark, x: mark.x + x - width / 2, baseline } : mark,
    )
  }
  const outline = step.outline && { ...step.outline, color: opaque(step.outline.color) }
  if (step.kind === 'line') return [{ ...step, outline: outline! }]
  // Compared with undefined, not tested for truth, because a colour is a number and 0 would count
  // as absent.
  return [{ ...step, outline, fill: step.fill === undefined ? undefined : opaque(step.fill) }]
}

/** Paper is white, and ink has no shades of glass. */
const opaque = (color: Color): Color => blendOver(color, 0xffffffff)
