import { chordTokenText, readChordLine, rewriteChordLine } from './chordLine.ts'
import { directiveValue } from './fieldDirective.ts'
import { isTabString } from './isTabString.ts'
import { mergeChordLineIntoLyrics } from './mergeChordLineIntoLyrics.ts'
import { readSheetHeader } from './sheetHeader.ts'

/** A tab has as many strings as the smallest instrument; single lines of dashes part the text. */
const fewestStrings = 3

/**
 * Whether a text is a sheet for the eye, with chords above the lyrics, names above its parts, or tabs. A text with
 * sections of its own is none.
 */
export function looksLikeChordsOverLyrics(text: string): boolean {
  if (/\{\s*(?:start_of_|so[a-z]{1,3}\b)/i.test(text)) return false
  const lines = text.split('\n')
  if (lines.some((_, at) => isTabAt(lines, at)) || lines.filter((line) => readSheetHeader(line)).length >= 2)
    return true
  if (lines.some(hasInlineChord)) return false
  const chordLines = lines.map(withoutChordBrackets).flatMap((line) => readChordLine(line) ?? [])
  return chordLines.length >= 2 || chordLines.some(({ chordCount }) => chordCount >= 3)
}

/** Whether chords stand in brackets between the words, as they shall. */
const hasInlineChord = (line: string) =>
  chordBrackets(line).length > 0 && line.replace(/\[[^[\]]*\]/g, '').trim() !== ''

const chordBrackets = (line: string) =>
  (line.match(/\[[^[\]]+\]/g) ?? []).filter(
    (bracket) => chordTokenText(bracket.slice(1, -1).trim()) !== undefined,
  )

/** Some sheets have brackets around chords that stand above the lyrics all the same. */
const withoutChordBrackets = (line: string) =>
  chordBrackets(line).length > 0 ? line.replace(/\[([^[\]]*)\]/g, '$1  ').trimEnd() : line

/**
 * Puts the chords of each chord line into the lyrics below it, makes sections of what stands below headers like
 * "Verse 2:" and "[Chorus]", and keeps tabs as they are.
 */
export function convertChordsOverLyrics(text: string): string {
  const sheet = text.replaceAll('\u00a0', ' ').split('\n')
  const hasInlineChords = sheet.some(hasInlineChord)
  const hasPlainChords = !hasInlineChords && sheet.some(readChordLine)
  const lines = hasInlineChords || hasPlainChords ? sheet : sheet.map(withoutChordBrackets)
  const headerOf = (line: string) => readSheetHeader(line, hasPlainChords)
  const written: string[] = []
  let open: string | undefined
  let hasSections = false
  let verses = 0
  let at = 0
  while (at < lines.length) {
    const line = lines[at]!
    const header = headerOf(line)
    if (header) {
      close()
      part()
      const { kind, label, rest } = header
      if (rest) lines[at] = rest
      else at++
      const below = nextWritten(at)
      const isOnlyNamed =
        below === undefined ||
        (!rest && (headerOf(lines[below]!) || (kind === 'chorus' && verseNumberAt(lines, below) > verses)))
      if (isOnlyNamed) write(kind, label)
      else if (isTabAt(lines, below)) at = writeTab(below, label ?? line.trim())
      else {
        begin(kind, label)
        if (rest) at = writeChordsBesideName(at)
      }
    } else if (isTabAt(lines, at)) {
      close()
      at = writeTab(at, null)
    } else {
      const number = verseNumberAt(lines, at)
      // Below another number, or the name of the refrain itself, it is one of the refrain's own.
      const above = written.at(-1) ?? ''
      const isOwn = above.startsWith('{') || verseNumber.test(above)
      if (open === 'chorus' && number > verses && !isOwn) {
        close()
        part()
      }
      if (open !== 'chorus') verses = Math.max(verses, number)
      at = writeLine(at)
    }
  }
  close()
  return written.join('\n')

  // Every writer returns the line at which reading goes on.

  function writeLine(at: number): number {
    const line = lines[at]!
    const next = lines[at + 1]
    const chords = readChordLine(line)
    if (!chords || (hasInlineChords && chords.chordCount < 2))
      written.push((at < factLines && sheetFact(line)) || (line.trim() && line))
    else if (hasInlineChords || !chords.isPure || !next?.trim() || readChordLine(next) || headerOf(next)) {
      // What touches a chord would stand below it.
      written.push(rewriteChordLine(line, chords, (chord) => `[${chord}]`).replace(/\](?=[^\s[])/g, '] '))
    } else {
      written.push(mergeChordLineIntoLyrics(line, next))
      return at + 2
    }
    return at + 1
  }

  /** "Intro: G D" is over with its chords, although the verse below an empty line has no name. */
  function writeChordsBesideName(start: number): number {
    let end = start
    while (lines[end]?.trim()) end++
    if (!lines.slice(start, end).every(readChordLine)) return start
    for (let at = start; at < end; ) at = writeLine(at)
    close()
    return end
  }

  /** Systems that only empty lines part make one tab. */
  function writeTab(start: number, label: string | null): number {
    begin('tab', label)
    let end = start
    for (let system: number | undefined = start; system !== undefined && isTabAt(lines, system); ) {
      written.push(...lines.slice(end, system))
      end = system + 1
      while (end < lines.length && isTabString(lines[end]!)) end++
      written.push(...lines.slice(system, end))
      system = nextWritten(end)
    }
    close()
    return end
  }

  function write(directive: string, label: string | null) {
    written.push(label === null ? `{${directive}}` : `{${directive}: ${label}}`)
  }

  function begin(kind: string, label: string | null) {
    write(`start_of_${kind}`, label)
    open = kind
  }

  /** The empty lines before the next section stay between the two. */
  function close() {
    if (open !== undefined) {
      written.splice(written.findLastIndex((line) => line !== '') + 1, 0, `{end_of_${open}}`)
    }
    open = undefined
  }

  /** On stage the eye finds a section by the gap above it; directives at the top have none below. */
  function part() {
    const last = written.at(-1)
    if (last && (hasSections || !last.startsWith('{'))) written.push('')
    hasSections = true
  }

  function nextWritten(from: number): number | undefined {
    let at = from
    while (at < lines.length && lines[at]!.trim() === '') at++
    return at < lines.length ? at : undefined
  }
}

/** A sheet says what it is in its first lines. Further down, "Song:" may be sung. */
const factLines = 12

const factNames = new Map(
  Object.entries({
    title: 'title',
    song: 'title',
    artist: 'artist',
    band: 'artist',
    album: 'album',
    key: 'key',
  }),
)

/** A line such as "Key: G" as its directive: it moves with the chords. */
function sheetFact(line: string): string | undefined {
  const [, name = '', value = ''] = /^\s*(\w+)\s*:\s*(\S.*)$/.exec(line) ?? []
  const directive = factNames.get(name.toLowerCase())
  return directive && `{${directive}: ${directiveValue(value)}}`
}

/** Its chords may stand before the words already. */
const verseNumber = /^(?:\s|\[[^\]]*\])*(\d\d?)[.)](?:\s|\[[^\]]*\])*\p{L}/u

/** "2. Under the hill": hymns have no other name above their verses. 0 for another line. */
function verseNumberAt(lines: readonly string[], at: number): number {
  const numberOf = (line = '') => Number(verseNumber.exec(line)?.[1] ?? 0)
  const below = numberOf(lines[at + 1])
  return numberOf(lines[at]) || (below && readChordLine(lines[at]!) ? below : 0)
}

/** Whether a tab begins here, be it with the chords above its strings. */
function isTabAt(lines: readonly string[], at: number): boolean {
  const start = isTabString(lines[at]!) ? at : at + 1
  return (
    (start === at || readChordLine(lines[at]!) !== undefined) &&
    lines.slice(start, start + fewestStrings).filter(isTabString).length === fewestStrings
  )
}
