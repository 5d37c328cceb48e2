import type { ChordProLine, ChordProSection } from '../../song/model/chordProDocument.ts'

export function isBlankLine({ segments }: ChordProLine): boolean {
  return segments.length === 1 && segments[0]!.chord === null && segments[0]!.lyric.trim() === ''
}

/** A line of several empty segments is what directives leave behind: it would show as a gap that nobody typed. */
function isRenderableLine({ segments }: ChordProLine): boolean {
  return segments.length === 1 || segments.some(({ chord, lyric }) => chord !== null || lyric.trim() !== '')
}

export function keepRenderableLines(section: ChordProSection): ChordProSection {
  if (section.lines.every(isRenderableLine)) return section
  return { ...section, lines: section.lines.filter(isRenderableLine), continuesLine: false }
}
