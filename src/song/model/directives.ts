import type { ChordProCommentType, ChordProSectionType } from './chordProDocument.ts'

/** What a directive says about the section around it; a heading names the section that begins there. */
interface SectionMarker {
  readonly role: 'start' | 'end' | 'heading'
  readonly section: ChordProSectionType
  /** Only for custom blocks: "solo" for "start_of_solo". */
  readonly name: string
}

/** Written start_of_verse and end_of_verse, or sov and eov: the long names, then the letters of the short one. */
const delimitedSections: [ChordProSectionType, names: string[], letters: string][] = [
  ['verse', ['verse'], 'v'],
  ['chorus', ['chorus'], 'c'],
  ['preChorus', ['pre_chorus', 'prechorus'], 'p'],
  ['bridge', ['bridge'], 'b'],
  ['tab', ['tab'], 't'],
  ['grid', ['grid'], 'g'],
  ['lyrics', ['lyrics'], 'l'],
  ['commentBlock', ['comment'], 'cm'],
]

const headings: [name: string, ChordProSectionType][] = [
  ['verse', 'verse'],
  ['chorus', 'chorus'],
  ['pre_chorus', 'preChorus'],
  ['prechorus', 'preChorus'],
  ['bridge', 'bridge'],
  ['intro', 'intro'],
  ['outro', 'outro'],
]

const sectionMarkers = new Map<string, SectionMarker>([
  ['sobl', { role: 'start', section: 'customBlock', name: 'block' }],
  ['eobl', { role: 'end', section: 'customBlock', name: 'block' }],
])
for (const [name, section] of headings) sectionMarkers.set(name, { role: 'heading', section, name: '' })
for (const [section, names, letters] of delimitedSections) {
  for (const start of [`so${letters}`, ...names.map((name) => `start_of_${name}`)]) {
    sectionMarkers.set(start, { role: 'start', section, name: '' })
  }
  for (const end of [`eo${letters}`, ...names.map((name) => `end_of_${name}`)]) {
    sectionMarkers.set(end, { role: 'end', section, name: '' })
  }
}

/** Names that no custom block may take. A footer is neither a section of the song nor a block. */
const standardSectionNames = new Set([...delimitedSections.flatMap(([, names]) => names), 'footer'])

/** "cb" breaks the column only when it stands alone; with a value it is a boxed comment. */
const breaks = new Map<string, ChordProSectionType>([
  ['new_page', 'newPage'],
  ['np', 'newPage'],
  ['new_physical_page', 'newPage'],
  ['npp', 'newPage'],
  ['column_break', 'columnBreak'],
  ['colb', 'columnBreak'],
  ['cb', 'columnBreak'],
])

const comments = new Map<string, ChordProCommentType>([
  ['comment', 'comment'],
  ['comment_italic', 'commentItalic'],
  ['comment_box', 'commentBox'],
])

const longNames = new Map([
  ['t', 'title'],
  ['st', 'subtitle'],
  ['a', 'artist'],
  ['art', 'artist'],
  ['al', 'album'],
  ['au', 'author'],
  ['y', 'year'],
  ['k', 'key'],
  ['c', 'comment'],
  ['highlight', 'comment'],
  ['gc', 'comment'],
  ['guitar_comment', 'comment'],
  ['comment_bold', 'comment'],
  ['ci', 'comment_italic'],
  ['cb', 'comment_box'],
])

export const commentNames: readonly string[] = [...comments.keys(), ...longNames.keys()].filter((name) =>
  comments.has(longNames.get(name) ?? name),
)

const knownDirectiveNames = new Set(
  (
    'title subtitle artist composer author lyricist arranger copyright album year key time tempo duration ' +
    'capo transpose transpositionlevel playtime meta comment comment_italic comment_box sorttitle sortartist ' +
    'define chord textfont textsize chordfont chordsize columns grid pagetype pagewidth pageheight image ' +
    'footer toc doctype lang verse chorus bridge intro outro prechorus pre_chorus tag tags'
  ).split(' '),
)

// Names are looked up as they are: callers trim and lower-case, except where a function says that it does.

export function sectionMarker(name: string): SectionMarker | undefined {
  return sectionMarkers.get(name) ?? customBlockMarker(name)
}

/** Musicians name sections of their own: start_of_solo, or so_solo. */
function customBlockMarker(directive: string): SectionMarker | undefined {
  const [, prefix, name] = /^(start_of_|so_|end_of_|eo_)([a-z][a-z0-9_]*)$/.exec(directive) ?? []
  if (!prefix || !name || standardSectionNames.has(name)) return undefined
  return { role: prefix.startsWith('s') ? 'start' : 'end', section: 'customBlock', name }
}

export const breakDirectiveKind = (name: string) => breaks.get(name)
export const commentDirectiveKind = (longName: string) => comments.get(longName)

export const canonicalMetaDirectiveName = (name: string) => longNames.get(name) ?? name

/** The long name of a directive, however it was typed. */
export const canonicalDirectiveKey = (name: string) => canonicalMetaDirectiveName(name.trim().toLowerCase())

/** The name in the text between two braces: "soc" for "soc Refrain" and for "SOC : Refrain". */
export function directiveName(body: string): string {
  const colon = body.indexOf(':')
  return (colon < 0 ? body.replace(/ .*/s, '') : body.slice(0, colon)).trim().toLowerCase()
}

/** Sections have their labels with and without a colon. Other letters than these begin remarks: {a little slower}. */
const valueNames = [...knownDirectiveNames, ...commentNames, 't', 'st']
  .filter((name) => !sectionMarkers.has(name))
  .join('|')

const otherSpelling = new RegExp(
  String.raw`\{[ \t]*(?:meta[ \t:]+(${valueNames})[ \t:]+|(${valueNames})[ \t]+)(?=[^\s:}])`,
  'gi',
)

/** Directives as songs have them here: others write {artist Ada} and {meta: artist Ada} for {artist: Ada}. */
export const plainDirectives = (text: string): string => text.replace(otherSpelling, '{$1$2: ')

/** The same for the text between two braces. */
export const plainDirectiveBody = (body: string): string => plainDirectives(`{${body}`).slice(1)

/** Whether the text between two braces is a directive of ours. Empty braces count as one. */
export function isKnownDirectiveBody(body: string): boolean {
  const directive = plainDirectiveBody(body).trim()
  if (directive === '') return true
  const name = directiveName(directive)
  if (sectionMarker(name)) return true
  return directive.includes(':')
    ? knownDirectiveNames.has(canonicalMetaDirectiveName(name))
    : breaks.has(name)
}
