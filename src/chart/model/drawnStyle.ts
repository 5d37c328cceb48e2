import { copySongBlockStyleWith, type SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { copySongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'

const sized = (style: SongBlockStyle) => copySongBlockStyleWith(style, { fontSize: 1 })

/**
 * The style without the lengths that the style sheets of a chart follow by themselves: as long as this one stays the
 * same, a slider moves without a line being drawn anew.
 */
export const drawnStyle = (style: SongDisplayStyle): SongDisplayStyle =>
  copySongDisplayStyle(style, {
    scale: 1,
    lineSpacing: 1,
    chordSpacing: 1,
    chordDiagramScale: 1,
    inlineChordDirectiveScale: 1,
    theaterLeftMargin: 0,
    chordSymbolStyle: sized(style.chordSymbolStyle),
    sectionLabelStyle: sized(style.sectionLabelStyle),
  })
