import { type BraceGroup, braceGroups } from './braceGroups.ts'
import type { ChordProSectionType } from './chordProDocument.ts'
import {
  breakDirectiveKind,
  canonicalDirectiveKey,
  canonicalMetaDirectiveName,
  commentDirectiveKind,
  directiveName,
  plainDirectiveBody,
  sectionMarker,
} from './directives.ts'
import { continuationEnd, isContinuation, joinContinuedLines } from './lineContinuation.ts'
import { sectionDirectiveLabel } from './sectionDirectiveLabel.ts'

type ChordProTokenType =
  | 'text'
  | 'chord'
  | 'newline'
  | 'comment'
  | 'start'
  | 'end'
  | 'heading'
  | 'break'
  | 'diagram'
  | 'metadata'
  | 'end of text'

export interface ChordProToken {
  readonly type: ChordProTokenType
  /** Offsets in the source text. */
  readonly start: number
  readonly end: number
  /** What is sung, played or said; for a marker of a custom block its name. */
  readonly value: string
  /** The section that a marker opens, closes or heads, or the kind of a comment or break. Plain text is a verse. */
  readonly section: ChordProSectionType
  readonly label: string | null
}

interface ChordProTokens {
  /** The last one is always the end of the text. */
  readonly tokens: readonly ChordProToken[]
  readonly metadata: ReadonlyMap<string, string>
  /** The values of all {define} directives. */
  readonly definitions: readonly string[]
}

/**
 * Decides what every brace, bracket and "#" of a song means. Musicians type these texts by hand, on stage too, so
 * nothing is an error: what makes no sense as a directive stays text or is passed over.
 */
export function readChordProTokens(text: string, showHashComments: boolean): ChordProTokens {
  const tokens: ChordProToken[] = []
  const metadata = new Map<string, string>()
  const definitions: string[] = []
  let groups: Map<number, BraceGroup> | undefined

  let at = 0
  while (at < text.length) {
    const character = text[at]
    if (character === '\n') at = emitToken('newline', at, at + 1)
    else if (character === '\r' && text[at + 1] === '\n') at = emitToken('newline', at, at + 2)
    else if (character === '[') at = readChord(at)
    else if (character === '{') at = readDirective(at)
    else if (character === '\\' && isContinuation(text, at)) at = continuationEnd(text, at)
    else if (character === '#' && (at === 0 || text[at - 1] === '\n')) at = readHashComment(at)
    else at = readText(at)
  }
  emitToken('end of text', at, at)
  return { tokens, metadata, definitions }

  // Every reader returns the offset at which reading goes on.

  function emitToken(
    type: ChordProTokenType,
    start: number,
    end: number,
    value = '',
    section: ChordProSectionType = 'verse',
    label: string | null = null,
  ): number {
    tokens.push({ type, start, end, value, section, label })
    return end
  }

  function readText(start: number): number {
    let end = start + 1
    while (end < text.length) {
      const character = text[end]
      if (character === '[' || character === '\n' || character === '{') break
      if (character === '\r' && text[end + 1] === '\n') break
      if (character === '\\' && isContinuation(text, end)) break
      end++
    }
    return emitToken('text', start, end, text.slice(start, end))
  }

  /** A chord that is not closed on its line takes the rest of the line with it. */
  function readChord(start: number): number {
    let end = start + 1
    while (end < text.length && text[end] !== ']' && text[end] !== '\n') end++
    if (text[end] !== ']') return end
    const chord = text.slice(start + 1, end).trim()
    return chord === '' ? end + 1 : emitToken('chord', start, end + 1, chord)
  }

  /** A hidden comment goes with its line break, so that it neither splits a paragraph nor leaves a gap. */
  function readHashComment(start: number): number {
    const end = lineEnd(text, start)
    if (!showHashComments) return end === text.length ? end : text.indexOf('\n', end) + 1
    const comment = text.slice(start + 1, end).trim()
    return comment === '' ? end : emitToken('comment', start, end, comment, 'comment')
  }

  function readDirective(start: number): number {
    const close = closingBrace(start)
    if (close < 0) {
      const end = lineEnd(text, start)
      return emitToken('text', start, end, text.slice(start, end))
    }
    const body = plainDirectiveBody(
      joinContinuedLines(text.slice(start + 1, close))
        .replaceAll('\r\n', '\n')
        .trim(),
    )
    if (body !== '') addDirective(body, start, close + 1)
    return close + 1
  }

  /** -1 when the brace is not closed, or only on a later line: then it is text, unless it may be so long. */
  function closingBrace(start: number): number {
    let depth = 0
    for (let end = start; end < text.length && text[end] !== '\n'; end++) {
      if (text[end] === '{') depth++
      else if (text[end] === '}' && --depth === 0) return end
    }
    groups ??= braceGroups(text)
    const group = groups.get(start)
    return group && (!group.multiline || mayRunOverLines(text, start)) ? group.end : -1
  }

  function addDirective(body: string, start: number, end: number) {
    const colon = body.indexOf(':')
    const name = directiveName(body)
    const marker = sectionMarker(name)
    if (marker) {
      const { role, section } = marker
      emitToken(
        role,
        start,
        end,
        marker.name,
        section,
        role === 'end' ? null : sectionDirectiveLabel(section, name, body),
      )
    } else if (colon > 0) {
      addValue(canonicalMetaDirectiveName(name), body.slice(colon + 1).trim(), start, end)
    } else {
      const kind = breakDirectiveKind(body.toLowerCase())
      if (kind) emitToken('break', start, end, '', kind)
    }
  }

  function addValue(name: string, value: string, start: number, end: number) {
    const comment = commentDirectiveKind(name)
    if (comment) {
      emitToken('comment', start, end, value, comment)
    } else if (name === 'chord' && value !== '') {
      emitToken('diagram', start, end, value)
    } else {
      if (name === 'define') definitions.push(value)
      if (!metadata.has(name)) metadata.set(name, value)
      emitToken('metadata', start, end)
    }
  }
}

function lineEnd(text: string, start: number): number {
  const end = text.indexOf('\n', start)
  if (end < 0) return text.length
  return text[end - 1] === '\r' && end - 1 > start ? end - 1 : end
}

/** Only comments may run over several lines. So may empty braces, which say nothing. */
function mayRunOverLines(text: string, start: number): boolean {
  const pattern = /\{\s*(?:\}|(\w+)\s*[:}])/y
  pattern.lastIndex = start
  const opening = pattern.exec(text)
  const name = opening?.[1]
  if (name === undefined) return opening !== null
  return commentDirectiveKind(canonicalDirectiveKey(name)) !== undefined
}
