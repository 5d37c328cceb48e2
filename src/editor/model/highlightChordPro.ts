/*
 * Splits song text into coloured ranges in the order of the text, without overlaps. One pattern
 * finds remarks, directives and chords; directives are then divided further, by a set of section
 * names and by the caller's answer on whether the one at that offset is unknown.
 */
import { directiveName } from '../../song/model/directives.ts'
import type { TextRange } from './editorValue.ts'

type HighlightKind = 'remark' | 'section' | 'directive' | 'value' | 'bracket' | 'chord' | 'unknown'

interface Highlight extends TextRange {
  readonly kind: HighlightKind
}

/** A line that begins with "#"; a directive, of which only a comment may run over several lines; a chord. */
const pattern =
  /(^#[^\n]*)|(\{(?:[^}\n\\]|\\\r?\n|\\(?!\r?\n))*\}|\{\s*(?:comment_italic|comment_box|comment|ci|c)\s*:[^}]*\})|(\[[^\]\n]*\])/gim

/**
 * Each pair yields four names: "c" and "chorus" give soc, eoc, start_of_chorus and end_of_chorus.
 */
const blocks: readonly [letter: string, name: string][] = [
  ['v', 'verse'],
  ['c', 'chorus'],
  ['p', 'pre_chorus'],
  ['b', 'bridge'],
  ['t', 'tab'],
  ['g', 'grid'],
  ['l', 'lyrics'],
]

const sectionDirectives = new Set([
  ...blocks.flatMap(([letter, name]) => [`so${letter}`, `eo${letter}`, `start_of_${name}`, `end_of_${name}`]),
  'verse',
  'chorus',
  'prechorus',
  'bridge',
  'intro',
  'outro',
  'new_page',
  'np',
  'new_physical_page',
  'npp',
  'column_break',
  'colb',
  'cb',
])

/** Which parts of a text have a colour. It looks at the text alone, quickly enough for every key. */
export function highlightChordPro(text: string, isUnknown: (offset: number) => boolean): Highlight[] {
  // Exactly one of the three groups matches; when neither remark nor directive is set, it is a
  // chord.
  return [...text.matchAll(pattern)].flatMap(({ index: from, 0: match, 1: remark, 2: directive }) => {
    const to = from + match.length
    if (remark !== undefined) return [{ from, to, kind: 'remark' }]
    if (directive !== undefined) return directiveHighlights(from, directive, isUnknown(from))
    // For "[]" the chord range is empty, but it is still returned between its brackets.
    return [
      { from, to: from + 1, kind: 'bracket' },
      { from: from + 1, to: to - 1, kind: 'chord' },
      { from: to - 1, to, kind: 'bracket' },
    ]
  })
}

function directiveHighlights(from: number, directive: string, isUnknown: boolean): Highlight[] {
  const to = from + directive.length
  // Unknown wins over everything else and colours the value too.
  if (isUnknown) return [{ from, to, kind: 'unknown' }]
  const kind = sectionDirectives.has(directiveName(directive.slice(1, -1))) ? 'section' : 'directive'
  // The value takes the colon and the closing brace: "{title: Song}" splits into 0 to 6 and 6 to
  // 13.
  const colon = directive.indexOf(':')
  if (colon < 0) return [{ from, to, kind }]
  return [
    { from, to: from + colon, kind },
    { from: from + colon, to, kind: 'value' },
  ]
}
