import { copySongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { type Color, channelsOf, rgbColor } from '../../ui/model/color.ts'
import type { Brightness } from '../../ui/model/colorPalettes.ts'

export const diagramParts = ['Background', 'Line', 'Dot', 'Root', 'Bass'] as const
export type DiagramPart = (typeof diagramParts)[number]

const fieldOf = (part: DiagramPart, brightness: Brightness) =>
  brightness === 'dark' ? (`chordDiagram${part}ColorDark` as const) : (`chordDiagram${part}Color` as const)

export const diagramColor = (
  style: SongDisplayStyle,
  part: DiagramPart,
  brightness: Brightness,
): Color | null => style[fieldOf(part, brightness)]

/** `alsoOther`: the colour of the other brightness follows, so that a diagram stays readable there. */
export function withDiagramColor(
  style: SongDisplayStyle,
  part: DiagramPart,
  brightness: Brightness,
  color: Color | null,
  alsoOther: boolean,
): SongDisplayStyle {
  const other = brightness === 'dark' ? 'light' : 'dark'
  return copySongDisplayStyle(style, {
    [fieldOf(part, brightness)]: color,
    ...(alsoOther && color !== null && { [fieldOf(part, other)]: counterpart(color) }),
  })
}

/** The same hue and strength, as light as this one is dark. */
function counterpart(color: Color): Color {
  const channels = channelsOf(color)
  const shift = 255 - Math.max(...channels) - Math.min(...channels)
  const [red, green, blue] = channels
  return rgbColor(red + shift, green + shift, blue + shift)
}
