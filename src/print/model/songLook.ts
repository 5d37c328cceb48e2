import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { Color } from '../../ui/model/color.ts'
import type { PrintExportOptions } from './printExportOptions.ts'
import type { PrintSettings, VoicingSelection } from './songToPrint.ts'
import type { TextLook, Typesetter } from './typesetter.ts'

/** What everything of one song shares that is drawn. */
export interface SongLook {
  readonly options: PrintExportOptions
  readonly style: SongDisplayStyle
  readonly settings: PrintSettings
  readonly voicings: VoicingSelection
  readonly typesetter: Typesetter
}

const black: Color = 0xff000000
const monochromeInk: Color = 0xff1e201c
export const chordGreen: Color = 0xff4d8b6f

/** A print in black ink is one, whatever the song's colours are. */
export const inkFor = (
  { options }: Pick<SongLook, 'options'>,
  color: Color | null,
  fallback: Color = black,
): Color => (options.printMonochrome ? monochromeInk : (color ?? fallback))

export function blockLook(look: SongLook, style: SongBlockStyle, fallback?: Color): TextLook {
  const { fontFamily: family, bold, italic, fontSize, color } = style
  return {
    family,
    bold,
    italic,
    size: fontSize * look.options.scale,
    color: inkFor(look, color, fallback),
  }
}

export function chordLook(look: SongLook): TextLook {
  const { chordSymbolStyle, chordSymbolFontFamily } = look.style
  const chords = blockLook(look, chordSymbolStyle, chordGreen)
  return { ...chords, family: chords.family ?? chordSymbolFontFamily }
}

/** The room that a style wants below each line, beyond the line itself. */
export const lineGap = (look: SongLook, { lineHeight, fontSize }: SongBlockStyle): number =>
  Math.max(0, look.style.lineSpacing * lineHeight - 1.1) * fontSize * look.options.scale
