import type { CSSProperties } from 'react'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { optionalCssColor } from '../../ui/model/color.ts'

/** Custom properties that the style sheets of a song's chart read. */
export type ChartCss = CSSProperties & Readonly<Record<`--${string}`, string | number | undefined>>

/** What the style leaves open comes from the chart around it. */
export function textStyleForBlockStyle({
  fontFamily,
  fontSize,
  bold,
  italic,
  color,
  lineHeight,
}: SongBlockStyle): ChartCss {
  return {
    '--size': fontSize,
    '--line-height': lineHeight,
    fontFamily: fontFamilyCss(fontFamily),
    fontWeight: bold ? 700 : 400,
    fontStyle: italic ? 'italic' : 'normal',
    color: optionalCssColor(color),
  }
}

/** Signs that the chosen font lacks come from the font of all songs, or of the app where no song is around. */
export const fontFamilyCss = (family: string | null) =>
  family ? `${JSON.stringify(family)}, var(--font-song, var(--font-text))` : undefined
