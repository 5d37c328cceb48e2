/*
 * Flattens a song into a plain sequence of blocks in reading order, ready to be cut into columns
 * and pages. The song's items are taken one by one, each is turned into its blocks, and these are
 * then marked where a section or a paragraph begins. The marking depends on order, as it remembers
 * across items whether the last block was a space. Empty lines of any kind of section become the
 * same space block, so they all part paragraphs alike.
 */
import type { GridRow } from '../../chart/model/gridRows.ts'
import type { LyricLine } from '../../chart/model/lyricLine.ts'
import type { LineBox } from '../../chart/model/pageStarts.ts'
import type { LineExtra, SectionLine, TabPart } from '../../chart/model/sectionBody.ts'
import { isCommentSection } from '../../chart/model/sectionKinds.ts'
import type { NamedSectionType, SectionLabel } from '../../chart/model/sectionLabel.ts'
import { type SectionItem, type SongItem, songItems } from '../../chart/model/songItems.ts'
import type { SongViewPreferences } from '../../chart/model/songViewPreferences.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import type { ChordProDocument } from '../../song/model/chordProDocument.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import { copySongDisplayStyle, type SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'

/** The smallest things that a song on paper consists of; columns and pages are cut between them. */
export type PdfBlock =
  | (InSection & {
      readonly type: 'label'
      readonly text: string
      /** All there is of a section that the song only names, to play it again. */
      readonly isAlone: boolean
    })
  | (InSection & {
      readonly type: 'lyric'
      readonly line: LyricLine
      readonly occurrences: readonly (number | null)[]
      readonly extras: readonly LineExtra[]
    })
  | (InSection & { readonly type: 'space' })
  | (InSection & CommentText)
  | (InSection & { readonly type: 'tab'; readonly part: TabPart })
  | (InSection & {
      readonly type: 'grid'
      readonly row: GridRow | string
      /**
       * The length of the longest cell at each place of the grid. All rows of a section carry the
       * same list, so they can be set to common columns.
       */
      readonly letters: readonly number[]
    })
  | { readonly type: 'diagrams'; readonly definitions: readonly ChordDefinition[] }
  | { readonly type: 'columnBreak' | 'pageBreak' }

/** Pages are cut before a section where that costs no further page, else before a paragraph of it. */
export type SongPdfBlock = PdfBlock & Pick<LineBox, 'begins'>

/**
 * Carried by each printed block of a section, so that a block can be drawn without knowing its
 * neighbours.
 */
interface InSection {
  readonly style: SongBlockStyle
  readonly inset: number
  readonly readsFromRight?: boolean
}

interface CommentText {
  readonly type: 'comment'
  readonly text: string
  readonly isBoxed: boolean
  readonly isItalic: boolean
}

export function buildSongPdfBlocks(
  document: ChordProDocument,
  style: SongDisplayStyle,
  preferences: SongViewPreferences,
  names: Readonly<Record<NamedSectionType, string>>,
): SongPdfBlock[] {
  // What of a song is printed, the print options say.
  const whole = copySongDisplayStyle(style, { showSectionLabels: true, showChords: true, showLyrics: true })
  // Chords and lyrics are kept here even if they are to be left out; drawLyricLine drops them
  // later by the print options.
  const items = songItems(document, whole, { ...preferences, showVerseLabel: false })
  // True at the start and after a space, which is where a paragraph can begin. It lives outside
  // the loop because a gap between two items counts for the item after it.
  let isApart = true
  return items.flatMap((item, index) => {
    const before = items[index - 1]
    // Many songs name a verse with a comment above it.
    const isNamed = !isApart && before?.type === 'section' && isCommentSection(before.section)
    // With a comment section directly above, the first block gets no mark, so no section start
    // comes between the comment and what it names. A space between them sets isApart and brings
    // the mark back.
    let begins: LineBox['begins'] = isNamed ? undefined : 'section'
    return itemBlocks(item, style, names).map((block): SongPdfBlock => {
      // A space takes no mark itself and leaves a waiting 'section' for the first block after it.
      if (block.type === 'space') {
        isApart = true
        return block
      }
      // A waiting 'section' wins over 'paragraph'. In a section of two lyric lines, a blank and a
      // third line, the first is marked 'section', the second not at all, and the third
      // 'paragraph'.
      begins ??= isApart ? 'paragraph' : undefined
      const marked = begins ? { ...block, begins } : block
      begins = undefined
      isApart = false
      return marked
    })
  })
}

function itemBlocks(
  item: SongItem,
  style: SongDisplayStyle,
  names: Readonly<Record<NamedSectionType, string>>,
): PdfBlock[] {
  switch (item.type) {
    case 'break':
      return [{ type: item.isPageBreak ? 'pageBreak' : 'columnBreak' }]
    case 'diagrams':
      return [item]
    case 'gap':
      // A gap belongs to no section, so it borrows the verse style without an inset. Zero lines
      // give no block.
      return Array.from({ length: item.lines }, () => ({ type: 'space', style: style.verseStyle, inset: 0 }))
    case 'section':
      return [...labelBlocks(item, names), ...bodyBlocks(item)]
  }
}

function labelBlocks(
  { label, style, inset, body, readsFromRight }: SectionItem,
  names: Record<NamedSectionType, string>,
): PdfBlock[] {
  const text = label && labelText(label, names)
  // Tabs and grids don't count as alone, even when empty.
  const isAlone = body.type === 'lines' && body.lines.length === 0
  return text ? [{ type: 'label', text, isAlone, style, inset, readsFromRight }] : []
}

function labelText(
  label: SectionLabel,
  names: Readonly<Record<NamedSectionType, string>>,
): string | undefined {
  if ('text' in label) return label.text
  // A block of the musician's own without a name says nothing by being called a block.
  if (label.type === 'customBlock') return undefined
  // A missing number joins as empty text, and the blank it leaves is trimmed: "Verse" with 2 gives
  // "Verse 2", without a number just "Verse".
  return [names[label.type], label.number].join(' ').trimEnd()
}

function bodyBlocks({ body, style, inset, readsFromRight }: SectionItem): PdfBlock[] {
  const section = { style, inset, readsFromRight }
  switch (body.type) {
    case 'tab':
      return body.parts.map((part) =>
        part === '' ? { type: 'space', ...section } : { type: 'tab', part, ...section },
      )
    case 'grid': {
      // Rows that are plain strings have no cells and would break the measuring below.
      const rows = body.rows.filter((row) => typeof row !== 'string')
      // Cells of length 1 and 3 and a row too short to reach this place give 3. The leading 0
      // covers a grid without cell rows, where Math.max would return -Infinity.
      const letters = Array.from({ length: body.columns.cellCount }, (_, place) =>
        Math.max(0, ...rows.map(({ cells }) => cells[place]?.length ?? 0)),
      )
      return body.rows.map((row) =>
        row === '' ? { type: 'space', ...section } : { type: 'grid', row, letters, ...section },
      )
    }
    case 'lines':
      return body.lines.map((line) => lineBlock(line, section))
  }
}

function lineBlock(line: SectionLine, section: InSection): PdfBlock {
  switch (line.type) {
    case 'blank':
      return { type: 'space', ...section }
    case 'comment':
      return {
        type: 'comment',
        text: line.text,
        isBoxed: line.isBoxed,
        isItalic: line.slant === 'italic',
        ...section,
      }
    case 'lyric':
      // The section is spread first so that a style of the line's own can replace the section's.
      return {
        ...section,
        type: 'lyric',
        line: line.line,
        occurrences: line.occurrences,
        extras: line.extras,
        style: line.style ?? section.style,
      }
  }
}
