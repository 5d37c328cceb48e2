/*
 * Turns a chord shape into the steps that draw it, at a given size and in the colors of the theme.
 * A piano shape becomes a keyboard, any other a fretted diagram. Preferences decide whether the
 * root is picked out, whether finger numbers show and how the capo counts, while the song's style
 * gives the capo and the line and dot colors for light and dark.
 */
import {
  type ChordDiagramStyle,
  chordDiagramColors,
  diagramInk,
} from '../../chords/model/chordDiagramColors.ts'
import { chordRootPitchClass } from '../../chords/model/chordNotation.ts'
import { type ChordTuning, chordTuningById } from '../../chords/model/chordTunings.ts'
import type { DrawingStep } from '../../chords/model/drawing.ts'
import { paintChordDiagram } from '../../chords/model/paintChordDiagram.ts'
import { paintPianoKeyboard, pianoKeyboardColors } from '../../chords/model/paintPianoKeyboard.ts'
import { diagramColorPreferences, pickedDiagramColors } from '../../chords/model/pickedDiagramColors.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { AppColorPalette, Brightness } from '../../ui/model/colorPalettes.ts'
import type { ChordShape } from './chordShape.ts'

/**
 * The type below is derived from this list, so a preference that the drawing reads has to be named
 * here first.
 */
export const diagramPreferences = [
  'capoChartsUseWrittenShape',
  'coloredChordDiagramsInSongPreviewAndPdf',
  'showFingerNumbersInSongPreviewAndPdf',
  ...diagramColorPreferences,
] as const

type DiagramPreferences = Pick<UiPreferences, (typeof diagramPreferences)[number]>

/** What all diagrams of one song share. */
interface DiagramLook {
  readonly style: SongDisplayStyle
  readonly theme: AppColorPalette
  readonly preferences: DiagramPreferences
  readonly customTunings: readonly ChordTuning[]
}

export interface DiagramSize {
  readonly width: number
  readonly height: number
}

/**
 * Everything but a piano gets the same upright format: at scale 2 a guitar diagram is 124 by 108,
 * a keyboard 200 by 72.
 */
export const diagramSize = (instrument: string, scale: number): DiagramSize =>
  instrument === 'piano'
    ? { width: 100 * scale, height: 36 * scale }
    : { width: 62 * scale, height: 54 * scale }

export function drawChordShape(
  shape: ChordShape,
  chord: string,
  size: DiagramSize,
  { style, theme, preferences, customTunings }: DiagramLook,
): DrawingStep[] {
  const isColored = preferences.coloredChordDiagramsInSongPreviewAndPdf
  // Undefined when the name yields no root. With written shapes preferred, the capo is added and
  // wrapped at 12: root 11 behind capo 2 is marked as 1.
  const root = chordRootPitchClass(chord)
  // What a diagram marks is heard, behind the capo.
  const heardRoot = (root: number) =>
    preferences.capoChartsUseWrittenShape ? (root + style.capo) % 12 : root
  const picked = pickedDiagramColors(preferences)
  // The keyboard leaves the capo out. Without a root in the name, the first key stands in, so
  // position 64 gives 4, and a shape without positions gives 0.
  if (shape.instrument === 'piano') {
    return paintPianoKeyboard(shape.positions, {
      ...size,
      rootPitchClass: root ?? (shape.positions[0] ?? 0) % 12,
      emphasizeRootAndBass: isColored,
      colors: pianoKeyboardColors(theme, picked[theme.brightness]),
    })
  }
  // The diagram has four frets, or five when a position goes beyond 4; a position of 7 still gives
  // five. Without colors no root is passed on.
  return paintChordDiagram(shape, {
    ...size,
    fretCount: Math.min(Math.max(...shape.positions, 4), 5),
    showNoteNames: false,
    tuning: chordTuningById(shape.tuningId, customTunings),
    capo: style.capo,
    rootPitchClass: isColored && root !== undefined ? heardRoot(root) : undefined,
    showFingerNumbers: preferences.showFingerNumbersInSongPreviewAndPdf,
    colors: chordDiagramColors(diagramStyle(style, theme.brightness), theme, picked),
  })
}

/**
 * Light and dark have colors of their own, but whether dots match the lines is one setting for
 * both.
 */
export function diagramStyle(style: SongDisplayStyle, brightness: Brightness): ChordDiagramStyle {
  const dotsMatchLines = style.chordDiagramDotsMatchLines
  return brightness === 'dark'
    ? {
        ink: diagramInk.dark,
        line: style.chordDiagramLineColorDark,
        background: style.chordDiagramBackgroundColorDark,
        dot: style.chordDiagramDotColorDark,
        root: style.chordDiagramRootColorDark,
        bass: style.chordDiagramBassColorDark,
        dotsMatchLines,
      }
    : {
        ink: diagramInk.light,
        line: style.chordDiagramLineColor,
        background: style.chordDiagramBackgroundColor,
        dot: style.chordDiagramDotColor,
        root: style.chordDiagramRootColor,
        bass: style.chordDiagramBassColor,
        dotsMatchLines,
      }
}
