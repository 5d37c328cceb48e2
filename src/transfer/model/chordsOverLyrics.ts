interface LineToken {
  /** In UTF-16 units from the start of the line; a tab counts as one. */
  readonly column: number
  readonly text: string
}

// Each repetition begins with another sign, so that a long run of digits can be read in one way only.
const chordSymbolPattern = /^[A-G][b#]?(?:m|min|maj|aug|dim|sus|add\d|M\d|[b#]\d|\d)*(?:\/[A-G][b#]?)?$/
const repeatMarkPattern = /^\(?(?:\d+\s*(?:x|times)|x\s*\d+)\)?$/i
const sectionHeaderPattern =
  /^(Verse|Chorus|Pre-?Chorus|Bridge|Intro|Outro|Interlude|Coda|Tag|Hook|Refrain)\s*\d*\s*:?$/i

const sectionKinds = new Map([
  ['chorus', 'chorus'],
  ['refrain', 'chorus'],
  ['prechorus', 'pre_chorus'],
  ['bridge', 'bridge'],
])

/** Two lines of chords make a song sheet, unless chords stand in brackets already. */
export function looksLikeChordsOverLyrics(text: string): boolean {
  return (
    !/\[[A-Ga-g]/.test(text) && text.split('\n').filter((line) => leadingChordCount(line) > 0).length >= 2
  )
}

/** Puts the chords of each chord line into the lyrics below it, and makes headers like "Verse 2:" directives. */
export function convertChordsOverLyrics(text: string): string {
  const lines = text.split('\n')
  const written: string[] = []
  for (let at = 0; at < lines.length; at++) {
    const line = lines[at]!
    const next = lines[at + 1]
    const chords = leadingChordCount(line)
    if (chords === 0) written.push(convertPlainLine(line))
    else if (chords < lineTokens(line).length || !next?.trim() || leadingChordCount(next) > 0)
      written.push(chordLineToInlineChords(line, chords))
    else {
      written.push(mergeChordLineIntoLyrics(line, next))
      at++
    }
  }
  return written.join('\n')
}

const lineTokens = (line: string): LineToken[] =>
  Array.from(line.matchAll(/\S+/g), (match) => ({ column: match.index, text: match[0] }))

/** The chord that a word stands for: "(Am)" is Am. */
export function chordTokenText(word: string): string | undefined {
  const chord = /^\(.+\)$/.test(word) ? word.slice(1, -1) : word
  return chordSymbolPattern.test(chord) ? chord : undefined
}

/** How many chords a chord line begins with, 0 for any other line. "G (2x)" is one; "A man" is a lyric. */
function leadingChordCount(line: string): number {
  const words = lineTokens(line).map((token) => token.text)
  const firstOther = words.findIndex((word) => !chordTokenText(word))
  if (firstOther < 0) return words.length
  const isChordLine = firstOther > 1 || (firstOther === 1 && repeatMarkPattern.test(words.slice(1).join(' ')))
  return isChordLine ? firstOther : 0
}

function convertPlainLine(line: string): string {
  const trimmed = line.trim()
  const header = sectionHeaderPattern.exec(trimmed)?.[1]
  if (!header) return trimmed && line
  return `{start_of_${sectionKinds.get(header.toLowerCase().replace('-', '')) ?? 'verse'}}`
}

function chordLineToInlineChords(line: string, count: number): string {
  let written = ''
  let end = 0
  for (const { column, text } of lineTokens(line).slice(0, count)) {
    written += `${line.slice(end, column)}[${chordTokenText(text)}]`
    end = column + text.length
  }
  return written + line.slice(end)
}

function mergeChordLineIntoLyrics(chordLine: string, lyricLine: string): string {
  // A chord beyond the lyrics must not slip behind the carriage return of a Windows line end.
  const lyrics = lyricLine.replace(/\r$/, '')
  let written = ''
  let end = 0
  for (const { column, text } of lineTokens(chordLine)) {
    written += lyrics.slice(end, column)
    end = Math.max(end, Math.min(column, lyrics.length))
    if (column > lyrics.length && /[^ \]]$/.test(written)) written += ' '
    written += `[${chordTokenText(text)}]`
  }
  return written + lyrics.slice(end) + lyricLine.slice(lyrics.length)
}
