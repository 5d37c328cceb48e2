/*
 * Turns song text into sections made of lines and segments, working on tokens that are already
 * cut. One shared cursor runs through the tokens and only moves forward: the nested functions take
 * what belongs to them and leave it on the first token that does not. The main loop alternates
 * between blank lines and sections until the text ends. Segment ids and chord counts are shared as
 * well, so lines must be read in the order of the text.
 */
import { parseChordDefinition } from './chordDefinition.ts'
import type {
  ChordProCommentType,
  ChordProDocument,
  ChordProLine,
  ChordProPassage,
  ChordProSection,
  ChordProSectionType,
  ChordProSegment,
} from './chordProDocument.ts'
import { type ChordProToken, readChordProTokens } from './chordProTokens.ts'
import { joinContinuedLines } from './lineContinuation.ts'
import { customBlockLabel } from './sectionDirectiveLabel.ts'

/** Every text gives a document: what is left open, nested or closed twice is settled by fixed rules. */
export function parseChordProDocument(text: string, showHashComments = false): ChordProDocument {
  const { tokens, metadata, definitions } = readChordProTokens(text, showHashComments)
  const sections: ChordProSection[] = []
  const passages: ChordProPassage[] = []
  const chordCounts = new Map<string, number>()
  let segmentCount = 0
  let cursor = 0

  for (addGaps(); next().type !== 'end of text'; addGaps()) {
    const { start } = next()
    const read = parseSection()
    // A stray end directive, metadata at the start of a line, an empty section without a label or
    // an unreadable diagram gives no section, but its tokens are consumed.
    if (!read) continue
    sections.push(read)
    const { type } = read
    // The range runs from the opening directive to the token after the section, so it takes in a
    // closing directive too.
    if (type === 'grid' || type === 'commentBlock') passages.push({ type, start, end: next().start })
  }
  return {
    metadata,
    definitions: definitions.flatMap((value) => parseChordDefinition(value) ?? []),
    sections,
    passages,
  }

  // The last token must be 'end of text', and no path steps past it; otherwise this would give
  // undefined despite the assertion.
  function next(): ChordProToken {
    return tokens[cursor]!
  }

  function skipNewline() {
    if (next().type === 'newline') cursor++
  }

  function skipEnd(type: ChordProSectionType) {
    if (closes(next(), type)) cursor++
  }

  /** One line break only separates two sections; each further one is a blank line to show. */
  function addGaps() {
    skipNewline()
    for (; next().type === 'newline'; cursor++) sections.push(section('verse', [textLine('')]))
  }

  function parseSection(): ChordProSection | undefined {
    // Read before the cursor moves. A diagram between two words of one line splits it into three
    // sections, and continuesLine on the second and third says that no line break came before
    // them.
    const previous = tokens[cursor - 1]?.type
    const token = next()
    if (token.type === 'text' || token.type === 'chord') {
      return section('verse', parseLines(endsParagraph), { continuesLine: previous === 'diagram' })
    }
    cursor++
    switch (token.type) {
      case 'start':
        return markedSection(token, parseMarkedLines(token.section))
      case 'heading':
        return section(token.section, isFollowedByBlankLine() ? [] : parseLines(isStructural), {
          label: token.label,
          explicit: true,
        })
      case 'comment':
        return section(token.section, [textLine(token.value)])
      case 'break':
        return section(token.section, [])
      case 'diagram': {
        const chordDefinition = parseChordDefinition(token.value)
        const continuesLine = previous === 'text' || previous === 'chord'
        return chordDefinition && section('chordDiagram', [], { chordDefinition, continuesLine })
      }
    }
  }

  function markedSection({ section: type, label, value }: ChordProToken, lines: ChordProLine[]) {
    if (lines.length === 0 && label === null) return undefined
    const name = type === 'customBlock' ? customBlockLabel(value) : null
    return section(type, lines, { label: label ?? name, explicit: true })
  }

  /** Then a heading stands alone: the song repeats what it names, and the next verse is no chorus. */
  function isFollowedByBlankLine(): boolean {
    return next().type === 'newline' && tokens[cursor + 1]!.type === 'newline'
  }

  function parseMarkedLines(type: ChordProSectionType): ChordProLine[] {
    if (type === 'customBlock') return parseCustomBlock([], null)
    return type === 'commentBlock' ? parseCommentBlock() : parseDelimitedSection(type)
  }

  /**
   * Sections do not nest: the markers of others are passed over, and only custom blocks keep their name. But a section
   * that nobody closes ends where the next one begins, or a forgotten {eoc} would make the whole song a chorus.
   */
  function parseDelimitedSection(type: ChordProSectionType): ChordProLine[] {
    const lines: ChordProLine[] = []
    // Looked up before any line is read. In `{soc} la {sov} lo {eoc}` the end is found, so {sov}
    // is passed over and both lines are chorus; without {eoc} the chorus stops at {sov}, which
    // then opens its own section.
    const isClosed = hasEnd(type)
    const isOver = (token: ChordProToken) =>
      endsEverySection(token) || closes(token, type) || (!isClosed && beginsSection(token))
    skipNewline()
    while (!isOver(next())) {
      const token = next()
      if (isStructural(token)) cursor++
      else lines.push(parseLine(null))
      // The start marker is already behind the cursor. The block's lines join the outer section
      // and keep the block's name as their blockLabel.
      if (token.type === 'start' && token.section === 'customBlock') {
        parseCustomBlock(lines, token.label ?? token.value)
      }
    }
    skipEnd(type)
    return lines
  }

  /** Whether the end that comes next belongs to the section that has just begun, not to a later one of its kind. */
  function hasEnd(type: ChordProSectionType): boolean {
    for (let at = cursor; ; at++) {
      const token = tokens[at]!
      if (closes(token, type)) return true
      // An end behind a second start of the same type belongs to that second one. The 'end of
      // text' token also stops this scan.
      if (endsEverySection(token) || (token.type === 'start' && token.section === type)) return false
    }
  }

  function parseCustomBlock(lines: ChordProLine[], blockLabel: string | null): ChordProLine[] {
    parseLines(isStructural, lines, blockLabel)
    skipEnd('customBlock')
    return lines
  }

  /** Comment blocks show their chords and directives as they were typed. */
  function parseCommentBlock(): ChordProLine[] {
    const lines: ChordProLine[] = []
    const isOver = () => next().type === 'end of text' || closes(next(), 'commentBlock')
    skipNewline()
    while (!isOver()) {
      const { start } = next()
      // Stays at start for a blank line, which gives an empty slice. Otherwise it moves to the end
      // of the last token before the line break or the closing directive.
      let end = start
      while (next().type !== 'newline' && !isOver()) end = tokens[cursor++]!.end
      lines.push(textLine(joinContinuedLines(text.slice(start, end)), start))
      skipNewline()
    }
    skipEnd('commentBlock')
    return lines
  }

  // Appends to the given array and returns it. `ends` must be true for each structural token,
  // because parseLine consumes none of them and the loop would go on for ever.
  function parseLines(
    ends: (token: ChordProToken) => boolean,
    lines: ChordProLine[] = [],
    blockLabel: string | null = null,
  ): ChordProLine[] {
    skipNewline()
    while (!ends(next())) lines.push(parseLine(blockLabel))
    return lines
  }

  function parseLine(blockLabel: string | null): ChordProLine {
    const first = next()
    if (first.type === 'comment') {
      cursor++
      skipNewline()
      return { segments: [segment(first.value)], type: first.section as ChordProCommentType, blockLabel }
    }
    const segments: ChordProSegment[] = []
    for (let token = next(); isInline(token); token = next()) {
      cursor++
      if (token.type === 'text') segments.push(segment(token.value, token.start))
      else if (token.type === 'chord') segments.push(parseChordSegment(token))
    }
    skipNewline()
    // A blank line, or one with nothing but metadata, gets an empty segment, so a line has at
    // least one.
    if (segments.length === 0) segments.push(segment(''))
    return { segments, type: 'lyric', blockLabel }
  }

  function parseChordSegment(chord: ChordProToken): ChordProSegment {
    const lyric = next()
    // A chord takes the text right behind it as its lyric: in `[G][C]la` G gets an empty lyric and
    // C gets `la`.
    if (lyric.type !== 'text') return segment('', null, chord)
    cursor++
    return segment(lyric.value, lyric.start, chord)
  }

  function textLine(lyric: string, offset: number | null = null): ChordProLine {
    return { segments: [segment(lyric, offset)], type: 'lyric', blockLabel: null }
  }

  // Uses up an id and, with a chord, one count for it, so it must run once per segment and in
  // reading order. An empty lyric has no place in the text, hence the null offset.
  function segment(lyric: string, offset: number | null = null, chord?: ChordProToken): ChordProSegment {
    return {
      id: segmentCount++,
      chord: chord?.value ?? null,
      lyric,
      chordOccurrence: chord ? countChord(chord.value) : null,
      lyricOffset: lyric === '' ? null : offset,
      chordStart: chord?.start ?? null,
      chordEnd: chord?.end ?? null,
    }
  }

  // Counts from 0 by the chord's exact text: G, C, G give 0, 0, 1.
  function countChord(chord: string): number {
    const earlier = chordCounts.get(chord) ?? 0
    chordCounts.set(chord, earlier + 1)
    return earlier
  }
}

function section(
  type: ChordProSectionType,
  lines: ChordProLine[],
  {
    label = null,
    explicit = false,
    chordDefinition = null,
    continuesLine = false,
  }: Partial<ChordProSection> = {},
): ChordProSection {
  return { type, lines, label, explicit, chordDefinition, continuesLine }
}

function isInline({ type }: ChordProToken): boolean {
  return type === 'text' || type === 'chord' || type === 'metadata'
}

/** Whether a token ends every open paragraph and custom block. */
function isStructural({ type }: ChordProToken): boolean {
  return (
    type === 'start' ||
    type === 'end' ||
    type === 'heading' ||
    type === 'break' ||
    type === 'diagram' ||
    type === 'end of text'
  )
}

/**
 * Outside marked sections a comment becomes a section of its own; inside them and under headings
 * it stays a line.
 */
function endsParagraph(token: ChordProToken): boolean {
  return token.type === 'comment' || isStructural(token)
}

const beginsSection = ({ type }: ChordProToken) => type === 'start' || type === 'heading'

function endsEverySection({ type }: ChordProToken): boolean {
  return type === 'break' || type === 'diagram' || type === 'end of text'
}

/** Lyrics and comment blocks may be closed with each other's directive. */
function closes(token: ChordProToken, type: ChordProSectionType): boolean {
  return token.type === 'end' && (token.section === type || (isTextBlock(token.section) && isTextBlock(type)))
}

const isTextBlock = (type: ChordProSectionType) => type === 'lyrics' || type === 'commentBlock'
