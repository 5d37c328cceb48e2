import type { CSSProperties } from 'react'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { cssColor } from '../model/color.ts'

type TextStyle = Pick<SongBlockStyle, 'fontFamily' | 'fontSize' | 'bold' | 'italic' | 'color'>

/** For the `style` of an element. What the block leaves open, its surroundings decide. */
export function blockTextStyle({ fontFamily, fontSize, bold, italic, color }: TextStyle): CSSProperties {
  return {
    // A song can bring any name, so it is quoted. Where the font is missing, the text still has accidentals.
    fontFamily: fontFamily ? `${JSON.stringify(fontFamily)}, var(--font-text)` : undefined,
    fontSize,
    fontWeight: bold ? 700 : 400,
    fontStyle: italic ? 'italic' : 'normal',
    lineHeight: 1,
    color: color == null ? undefined : cssColor(color),
  }
}
