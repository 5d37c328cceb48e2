/*
 * Paints a chord on a piano keyboard as a list of boxes, and derives the colours for it from the
 * app's theme. The range of the notes decides how many octaves are shown, and the width is shared
 * out among their white keys. Each key then gets its fill by whether its note belongs to the chord
 * and which part it plays there.
 */
import type { Color } from '../../ui/model/color.ts'
import type { AppColorPalette } from '../../ui/model/colorPalettes.ts'
import {
  type ChordDiagramPalette,
  diagramReferenceColors,
  isBrightColor,
  type PickedDiagramColors,
  resolveChordDiagramColors,
} from './chordDiagramColors.ts'
import type { DrawingStep } from './drawing.ts'

type PianoKeyboardOptions = {
  readonly width: number
  readonly height: number
  readonly rootPitchClass: number
  readonly emphasizeRootAndBass: boolean
  readonly colors: PianoKeyboardColors
}

type PianoKeyboardColors = ChordDiagramPalette & {
  readonly whiteKey: Color
  readonly blackKey: Color
  readonly outline: Color
}

const whiteKeys = [0, 2, 4, 5, 7, 9, 11]

/** Where the middle of a black key stands, counted in white keys from the octave's C. */
const blackKeys = [
  [1, 0.85],
  [3, 2.15],
  [6, 3.85],
  [8, 5],
  [10, 6.15],
] as const

export function pianoKeyboardColors(
  theme: AppColorPalette,
  picked: PickedDiagramColors,
): PianoKeyboardColors {
  const { ink, background } = diagramReferenceColors(theme)
  const palette = resolveChordDiagramColors(theme, theme.brightness, picked)
  return { ...palette, whiteKey: background, blackKey: ink, outline: theme.mutedText }
}

/** The notes of a chord (MIDI numbers) on as many octaves as they need, at least two. */
export function paintPianoKeyboard(notes: readonly number[], options: PianoKeyboardOptions): DrawingStep[] {
  // Without notes there is no lowest one to start from: Math.min of nothing is Infinity.
  if (notes.length === 0) return []
  const { width, height, rootPitchClass, emphasizeRootAndBass, colors } = options
  const lowest = Math.min(...notes)
  // Goes down to the C at or below the lowest note, as the key tables count from C: 53 starts at
  // 48.
  const start = lowest - (lowest % 12)
  const octaves = Math.max(2, Math.floor((Math.max(...notes) - start) / 12) + 1)
  const keyWidth = width / (octaves * 7)

  const keyColor = (note: number, plain: Color) => {
    if (!notes.includes(note)) return plain
    if (!emphasizeRootAndBass) return colors.dot
    // The root comes before the bass, so a lowest note that is the root has the root's colour, as
    // do its octaves.
    if (note % 12 === rootPitchClass) return colors.root
    return note === lowest ? colors.bass : colors.dot
  }
  const octaveStarts = Array.from({ length: octaves }, (_, octave) => start + 12 * octave)

  const white = octaveStarts.flatMap((octaveStart, octave) =>
    whiteKeys.map((semitone, key): DrawingStep => {
      const left = (7 * octave + key) * keyWidth
      const fill = keyColor(octaveStart + semitone, colors.whiteKey)
      const outline = { color: colors.outline, width: 1 }
      return { kind: 'box', left, top: 0, width: keyWidth, height, fill, outline }
    }),
  )
  const black = octaveStarts.flatMap((octaveStart, octave) =>
    blackKeys.map(([semitone, middle]): DrawingStep => {
      const note = octaveStart + semitone
      // A black key is 0.6 of a white one wide, so 0.3 is taken off its middle: 0.85 begins at
      // 0.55.
      const left = (7 * octave + middle - 0.3) * keyWidth
      const fill = keyColor(note, colors.blackKey)
      const outline = notes.includes(note) ? { outline: { color: edgeOn(fill), width: 1 } } : {}
      return { kind: 'box', left, top: 0, width: 0.6 * keyWidth, height: 0.6 * height, fill, ...outline }
    }),
  )
  // Black keys overlap the white ones and must be painted after them.
  return [...white, ...black]
}

function edgeOn(fill: Color): Color {
  return isBrightColor(fill) ? 0x8a000000 : 0xb3ffffff
}
