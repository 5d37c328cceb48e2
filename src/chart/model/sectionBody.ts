import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import type { ChordProLine, ChordProSection } from '../../song/model/chordProDocument.ts'
import { chordProGridBarLine } from '../../song/model/gridLine.ts'
import { isTabString } from '../../song/model/isTabString.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { type GridColumns, type GridRow, gridColumns, splitGridBarTokens } from './gridRows.ts'
import { type LyricLine, layOutLyricLine } from './lyricLine.ts'
import { isBlankLine } from './renderableLines.ts'
import { isCommentSection } from './sectionKinds.ts'
import type { InlineExtra } from './songItems.ts'
import { sliceTab, type TabSystem } from './tabSystems.ts'

export type SectionBody =
  | { readonly type: 'lines'; readonly lines: readonly SectionLine[] }
  | { readonly type: 'tab'; readonly parts: readonly TabPart[] }
  | { readonly type: 'grid'; readonly rows: readonly (GridRow | string)[]; readonly columns: GridColumns }

export type SectionLine = { readonly type: 'blank' } | SungLine | CommentLine

interface CommentLine {
  readonly type: 'comment'
  readonly text: string
  readonly isBoxed: boolean
  /** Undefined where the style of comments decides. */
  readonly slant: 'italic' | 'normal' | undefined
}

/** Words and chords, and where in the song they stand. */
interface PlacedLine {
  readonly line: LyricLine
  /** The id of the first of its segments; the others count on from there. */
  readonly firstSegment: number
  /** By segment: how many equal chords stand before this one. */
  readonly occurrences: readonly (number | null)[]
}

interface SungLine extends PlacedLine {
  readonly type: 'lyric'
  /** The look of a custom block that stands inside another section. */
  readonly style: SongBlockStyle | undefined
  readonly extras: readonly LineExtra[]
}

export type LineExtra = { readonly diagrams: readonly ChordDefinition[] } | PlacedLine

/** A system of strings, or a line of plain text; an empty one is a gap. */
export type TabPart = TabSystem | string

export function sectionBody(
  section: ChordProSection,
  style: SongDisplayStyle,
  extras: readonly InlineExtra[],
): SectionBody {
  if (section.type === 'tab') return { type: 'tab', parts: tabParts(section.lines.map(lineText)) }
  if (section.type === 'grid') return gridBody(section.lines.map(lineText))
  if (isCommentSection(section.type)) {
    const isBoxed = section.type === 'commentBox'
    const slant = section.type === 'commentItalic' ? 'italic' : 'normal'
    const lines = section.lines.map(
      (line) => ({ type: 'comment', text: lineText(line), isBoxed, slant }) as const,
    )
    return { type: 'lines', lines }
  }

  const lastSung = section.lines.findLastIndex((line) => !isBlankLine(line))
  const lines = section.lines.flatMap((line, index): SectionLine | [] => {
    if (line.type !== 'lyric') {
      const { type } = line
      const slant = type === 'commentItalic' ? 'italic' : undefined
      return style.showComments
        ? { type: 'comment', text: lineText(line), isBoxed: type === 'commentBox', slant }
        : []
    }
    if (isBlankLine(line)) return { type: 'blank' }
    if (!style.showChords && !style.showLyrics) return []
    const placed = placedLine(line)
    const ownExtras = index === lastSung ? extras.map(laidOut) : []
    // What is only played leaves no gap where the chords are hidden.
    if (!style.showChords && !placed.line.hasLyrics && ownExtras.length === 0) return []
    return {
      type: 'lyric',
      ...placed,
      style: line.blockLabel === null ? undefined : style.customBlockStyles.get(line.blockLabel.trim()),
      extras: ownExtras,
    }
  })
  return { type: 'lines', lines }
}

const laidOut = (extra: InlineExtra): LineExtra => ('line' in extra ? placedLine(extra.line) : extra)

const placedLine = ({ segments }: ChordProLine): PlacedLine => ({
  line: layOutLyricLine(segments),
  firstSegment: segments[0]!.id,
  occurrences: segments.map(({ chordOccurrence }) => chordOccurrence),
})

const lineText = ({ segments }: ChordProLine) => segments.map(({ lyric }) => lyric).join('')

function gridBody(lines: readonly string[]): SectionBody {
  const rows = lines.map((line) => {
    const grid = chordProGridBarLine(line)
    return grid ? splitGridBarTokens(grid) : line
  })
  return { type: 'grid', rows, columns: gridColumns(rows.filter((row) => typeof row !== 'string')) }
}

/** Empty lines part the systems; a passage without a string is prose. */
function tabParts(lines: readonly string[]): TabPart[] {
  const parts: TabPart[] = []
  let passage: string[] = []
  const endPassage = () => {
    if (passage.some(isTabString)) parts.push(sliceTab(passage))
    else parts.push(...passage)
    passage = []
  }
  for (const line of lines) {
    if (line.trim() !== '') passage.push(line)
    else {
      endPassage()
      parts.push('')
    }
  }
  endPassage()
  return parts
}
