/*
 * Turns a parsed song into the flat list of items that its chart shows. Hidden sections are
 * dropped first, and lines that go on after a diagram are cut off; the numbers are then counted on
 * that same list, because they are looked up by index. One pass makes the items and may take
 * several sections at once, for diagrams in a row or for text around a diagram. The reading side
 * is settled last, since an item without words of its own needs the result for the whole song.
 */
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'
import type {
  ChordProDocument,
  ChordProLine,
  ChordProSection,
  ChordProSectionType,
} from '../../song/model/chordProDocument.ts'
import type { SongBlockStyle } from '../../song/model/songBlockStyle.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { blockStyleForSection, sectionInset } from './blockStyles.ts'
import { lyricLines, mostReadFromRight } from './readsFromRight.ts'
import { isBlankLine, keepRenderableLines } from './renderableLines.ts'
import { type SectionBody, sectionBody } from './sectionBody.ts'
import { isBreak, isCommentSection, isLyricSection } from './sectionKinds.ts'
import {
  isOnlyNamed,
  type SectionLabel,
  type SectionOrdinal,
  sectionLabel,
  sectionOrdinals,
} from './sectionLabel.ts'
import type { SongViewPreferences } from './songViewPreferences.ts'

/** What a song's chart consists of, from top to bottom. */
export type SongItem = SectionItem | BreakItem | ChordDiagramGroup | GapItem

export interface SectionItem {
  readonly type: 'section'
  readonly section: ChordProSectionType
  readonly style: SongBlockStyle
  readonly inset: number
  readonly label: SectionLabel | undefined
  /**
   * Undefined for remarks, and for a tab that has no section before it or comes after a boxed or
   * block remark.
   */
  readonly bar: SectionBar | undefined
  readonly body: SectionBody
  /** Its bar and its label stand at the right. What has no words of its own, such as a tab, goes with the song. */
  readonly readsFromRight: boolean
}

/** Whose colour the bar at the left has: a tab belongs to the section that it follows. */
interface SectionBar {
  readonly section: ChordProSectionType
  readonly color: number | null
}

interface BreakItem {
  readonly type: 'break'
  readonly isPageBreak: boolean
}

interface ChordDiagramGroup {
  readonly type: 'diagrams'
  readonly definitions: readonly ChordDefinition[]
}

/** Empty lines between sections. */
interface GapItem {
  /**
   * Counts the lines of one blank section; blank sections in a row stay separate gaps.
   */
  readonly type: 'gap'
  readonly lines: number
}

/** Diagrams, or the text after them, that stand on the line before them. */
export type InlineExtra = { readonly diagrams: readonly ChordDefinition[] } | { readonly line: ChordProLine }

export function songItems(
  document: ChordProDocument,
  style: SongDisplayStyle,
  preferences: SongViewPreferences,
): SongItem[] {
  // The cut must come before the ordinals and the loop, for both go by positions in the resulting
  // list.
  const shown = shownSections(document, style).flatMap(partContinuedLine)
  const ordinals = sectionOrdinals(shown)
  const items: SongItem[] = []
  // The last section that a tab can belong to. Breaks, gaps and diagrams leave it as it is, so a
  // tab after a page break still has the bar of the section before the break.
  let contentBefore: ChordProSection | undefined

  for (let index = 0; index < shown.length; index++) {
    const section = shown[index]!
    if (isBreak(section.type)) {
      items.push({ type: 'break', isPageBreak: section.type === 'newPage' })
    } else if (section.type === 'chordDiagram') {
      const { definitions, end } = collectChordDefinitions(shown, index)
      // A run in which no section has a definition leaves no empty group behind.
      if (definitions.length > 0) items.push({ type: 'diagrams', definitions })
      // The loop adds one itself, so this makes it go on at `end`. For a run at 3 and 4, `end` is
      // 5 and the index is set to 4.
      index = end - 1
    } else if (isBlankOnlySection(section)) {
      items.push({ type: 'gap', lines: section.lines.length })
    } else {
      const { extras, end } = isLyricSection(section.type)
        ? inlineExtras(shown, index + 1)
        : { extras: [], end: index + 1 }
      // A boxed or block remark does count as content here. It takes the place of the section
      // before it, and as a remark gives no bar, a tab after it has none either.
      const isContent = !['tab', 'grid', 'comment', 'commentItalic'].includes(section.type)
      if (isContent) contentBefore = section
      items.push(
        sectionItem(section, ordinals[index], extras, section.type === 'tab' ? contentBefore : section),
      )
      index = end - 1
    }
  }
  // Taken over the lines of all items together; a song without any words to judge by reads from
  // the left.
  const isFromRight = mostReadFromRight(items.flatMap(lyricLines)) ?? false
  return items.map((item) => {
    const readsFromRight = mostReadFromRight(lyricLines(item)) ?? isFromRight
    // Items start with false, so only those at the right need a copy.
    return item.type === 'section' && readsFromRight ? { ...item, readsFromRight } : item
  })

  // Hoisted, so the loop above can call it. It stands inside `songItems` to share `style` and
  // `preferences`.
  function sectionItem(
    section: ChordProSection,
    ordinal: SectionOrdinal | undefined,
    extras: readonly InlineExtra[],
    barSection: ChordProSection | undefined,
  ): SectionItem {
    return {
      type: 'section',
      section: section.type,
      style: blockStyleForSection(section, style),
      inset: sectionInset(section.type, style),
      label:
        style.showSectionLabels || isOnlyNamed(section)
          ? sectionLabel(section, ordinal, preferences)
          : undefined,
      bar:
        barSection && !isCommentSection(section.type) && !isCommentSection(barSection.type)
          ? { section: barSection.type, color: blockStyleForSection(barSection, style).barColor }
          : undefined,
      body: sectionBody(section, style, extras),
      readsFromRight: false,
    }
  }
}

/**
 * Whole kinds are filtered out before anything looks at neighbours. Two diagrams with a hidden
 * remark between them therefore become one run.
 */
export const shownSections = (document: ChordProDocument, style: SongDisplayStyle): ChordProSection[] =>
  document.sections.filter(({ type }) => isSectionVisible(type, style)).map(keepRenderableLines)

function isSectionVisible(
  type: ChordProSectionType,
  { showComments, showTabs, showGrid }: SongDisplayStyle,
): boolean {
  if (type === 'tab') return showTabs
  if (type === 'grid') return showGrid
  return showComments || !isCommentSection(type)
}

/** What goes on in the line before a diagram is only a section's first line. */
function partContinuedLine(section: ChordProSection): ChordProSection[] {
  // With three lines in a section that continues a line, the first becomes a section of its own
  // and the other two a second one. `continuesLine` is cleared on the second, or `inlineExtras`
  // would draw it into the line as well.
  const [first, ...others] = section.lines
  if (!section.continuesLine || !first || others.length === 0) return [section]
  return [
    { ...section, lines: [first] },
    { ...section, lines: others, continuesLine: false },
  ]
}

/**
 * `every` is true for an empty list, so the length is checked first. A section that is only named
 * may hold nothing but blank lines too, yet must show its label and not become a gap.
 */
const isBlankOnlySection = (section: ChordProSection) =>
  section.lines.length > 0 && section.lines.every(isBlankLine) && !isOnlyNamed(section)

function collectChordDefinitions(sections: readonly ChordProSection[], start: number) {
  let end = start
  while (sections[end]?.type === 'chordDiagram') end++
  // `end` lies just after the run, and a diagram section without a definition is passed over but
  // adds nothing.
  const definitions = sections.slice(start, end).flatMap(({ chordDefinition }) => chordDefinition ?? [])
  return { definitions, end }
}

/** A diagram in the middle of a line ends the paragraph for the parser; on the screen the line goes on. */
function inlineExtras(sections: readonly ChordProSection[], start: number) {
  const extras: InlineExtra[] = []
  let end = start
  while (true) {
    const section = sections[end]
    // Also ends the loop after the last section, where `section` is undefined.
    if (!section?.continuesLine) break
    if (section.type === 'chordDiagram') {
      const run = collectChordDefinitions(sections, end)
      extras.push({ diagrams: run.definitions })
      end = run.end
    } else if (extras.length > 0 && isLyricSection(section.type) && !isBlankOnlySection(section)) {
      // Text is taken only after a diagram, hence the check on `extras`. `partContinuedLine` has
      // left a single line in such a section, so nothing is lost by taking the first.
      extras.push({ line: section.lines[0]! })
      end++
    } else break
  }
  // The caller goes on at `end`, so that what was drawn into the line does not appear again as an
  // item.
  return { extras, end }
}
