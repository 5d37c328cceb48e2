import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { SectionLine } from './sectionBody.ts'
import type { SectionItem, SongItem } from './songItems.ts'
import type { TabSystem } from './tabSystems.ts'

/**
 * The beginning of a song that fills a screen of this many pixels, so that it can be drawn before the rest; its last
 * section may lack lines. A song that does not fill the screen comes back as it is.
 */
export function firstScreen(
  items: readonly SongItem[],
  style: SongDisplayStyle,
  height: number,
): readonly SongItem[] {
  let room = height / style.scale
  const isFilledBy = (least: number) => {
    room -= least
    return room <= 0
  }
  for (const [index, item] of items.entries()) {
    if (item.type !== 'section' || item.body.type !== 'lines') {
      if (isFilledBy(blockHeight(item, style))) return items.slice(0, index + 1)
      continue
    }
    const { lines } = item.body
    const last = lines.findIndex((line) => isFilledBy(lineHeight(line, item, style)))
    if (last < 0) continue
    return [...items.slice(0, index), { ...item, body: { ...item.body, lines: lines.slice(0, last + 1) } }]
  }
  return items
}

// What follows is the least by the rules of the chart's style sheets: lines can wrap, and there can be gaps.

function blockHeight(item: SongItem, { verseStyle, tabStyle }: SongDisplayStyle): number {
  if (item.type === 'gap') return item.lines * verseStyle.fontSize
  if (item.type !== 'section' || item.body.type === 'lines') return 0
  const rows =
    item.body.type === 'grid'
      ? item.body.rows.length
      : item.body.parts.reduce((sum, part) => sum + (typeof part === 'string' ? 1 : rowsOf(part)), 0)
  return rows * tabStyle.fontSize
}

/** All strings of a tab stand in each of its slices. */
const rowsOf = ([[slice = ''] = []]: TabSystem) => slice.split('\n').length

function lineHeight(line: SectionLine, { style: look }: SectionItem, style: SongDisplayStyle): number {
  if (line.type === 'comment') return style.commentStyle.fontSize
  const { fontSize, lineHeight } = (line.type === 'lyric' && line.style) || look
  if (line.type === 'blank') return fontSize
  const words = fontSize * Math.max(1.1, style.lineSpacing * lineHeight)
  const hasChords = style.showChords && line.line.pieces.some((piece) => typeof piece !== 'string')
  return hasChords ? words + chordHeight(style) : words
}

function chordHeight({ chordSymbolStyle, chordSymbolScale, chordSpacing, verseStyle }: SongDisplayStyle) {
  const size = chordSymbolStyle.fontSize * chordSymbolScale
  return size + Math.max(-0.45 * size, (chordSpacing - 0.5) * 0.35 * verseStyle.fontSize)
}
