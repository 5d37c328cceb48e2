import type { Color } from '../../ui/model/color.ts'
import type { AppColorPalette, Brightness } from '../../ui/model/colorPalettes.ts'
import { thirdAccent } from '../../ui/model/themeColors.ts'
import { colorDifference } from './colorDifference.ts'
import { labColor } from './labColor.ts'

/** The three kinds of notes that a chord diagram and a chord keyboard tell apart. */
export type ChordDiagramPalette = { readonly bass: Color; readonly root: Color; readonly dot: Color }

/** What the user picked; the app chooses the rest. */
export type PickedDiagramColors = { readonly [Kind in keyof ChordDiagramPalette]?: Color | null }

/** The nut, the frets and the strings on a light page and on a dark one. */
export const diagramInk: Readonly<Record<Brightness, Color>> = { light: 0xdd000000, dark: 0xffffffff }

const black = 0xff000000
const white = 0xffffffff

const choices = {
  light: { root: 0xfff59e0b, bass: 0xff8b5cf6, others: [0xff0d9488, 0xffdb2777] },
  dark: { root: 0xfffcd34d, bass: 0xffddd6fe, others: [0xff5eead4, 0xfff472b6] },
}

/** Keeps every picked colour as it is and chooses the others so that all marks stay apart. */
export function resolveChordDiagramColors(
  theme: AppColorPalette,
  brightness: Brightness,
  picked: PickedDiagramColors,
): ChordDiagramPalette {
  const { ink, background } = diagramReferenceColors(theme)
  const { root: preferredRoot, bass: preferredBass, others } = choices[brightness]
  const candidates = [...others, thirdAccent(theme)]
  const dot = picked.dot ?? theme.accent
  const root = picked.root ?? pickDistinctColor([preferredRoot, ...candidates], [dot, background, ink])
  const bass = picked.bass ?? pickDistinctColor([preferredBass, ...candidates], [dot, root, background, ink])
  return { bass, root, dot }
}

export function diagramReferenceColors(theme: AppColorPalette): { ink: Color; background: Color } {
  return { ink: black, background: theme.brightness === 'dark' ? theme.surface : white }
}

/** The first colour that nobody confuses with the others, else the one that comes nearest to that. */
function pickDistinctColor(candidates: readonly Color[], others: readonly Color[]): Color {
  const distances = candidates.map((candidate) =>
    Math.min(...others.map((other) => colorDifference(labColor(candidate), labColor(other)))),
  )
  const distinct = distances.findIndex((distance) => distance >= 20)
  return candidates[distinct >= 0 ? distinct : distances.indexOf(Math.max(...distances))]!
}

/** More than half the light of white. */
export function isBrightColor(color: Color): boolean {
  return labColor(color)[0] > 76.07
}

/** Every colour that a fretboard diagram is drawn with. */
export type ChordDiagramColors = ChordDiagramPalette & {
  readonly background: Color | null
  readonly ink: Color
  readonly line: Color
  readonly nut: Color
  readonly accent: Color
  readonly onAccent: Color
}

/** What the song's display style and the place of the diagram say about its colours. */
export type ChordDiagramStyle = PickedDiagramColors & {
  readonly ink: Color
  readonly line?: Color | null
  readonly background?: Color | null
  readonly dotsMatchLines?: boolean
}

export function chordDiagramColors(
  style: ChordDiagramStyle,
  theme: AppColorPalette,
  picked: Readonly<Record<Brightness, PickedDiagramColors>>,
): ChordDiagramColors {
  const brightness = isBrightColor(style.ink) ? 'dark' : 'light'
  const line = style.line ?? (brightness === 'dark' ? 0xb3ffffff : style.ink)
  const palette = resolveChordDiagramColors(theme, brightness, picked[brightness])
  return {
    background: style.background ?? null,
    ink: style.ink,
    line,
    nut: style.line ?? style.ink,
    dot: style.dotsMatchLines ? line : (style.dot ?? palette.dot),
    root: style.dotsMatchLines ? line : (style.root ?? palette.root),
    bass: style.dotsMatchLines ? line : (style.bass ?? palette.bass),
    accent: theme.accent,
    onAccent: theme.onAccent,
  }
}

/** What can be read on a filled mark. */
export function labelColorOn(
  fill: Color,
  { accent, onAccent }: Pick<ChordDiagramColors, 'accent' | 'onAccent'>,
): Color {
  if (fill === accent) return onAccent
  return isBrightColor(fill) ? black : white
}
