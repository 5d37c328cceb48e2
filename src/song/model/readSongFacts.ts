import { parseWholeNumber } from './numberText.ts'
import { type ParsedSongText, parseStyleDirectives } from './parseStyleDirectives.ts'
import { firstPresentDirectiveValue, readHeaderDirectives } from './readHeaderDirectives.ts'
import type { SongDisplayStyle } from './songDisplayStyle.ts'
import { tidyChordProLines } from './tidyChordProLines.ts'

export interface SongFacts {
  readonly parsed: ParsedSongText
  /** The text without the directives that became fields and without unknown ones. */
  readonly cleanedText: string
  /** What the cleaned text still states, by name. */
  readonly directives: ReadonlyMap<string, string>
  readonly title: string | undefined
  /** A subtitle is none: only the song's own row may fall back on it. */
  readonly artist: string | undefined
  readonly album: string | undefined
  readonly tempo: number | null
}

/** Reads what a text says of its song. Its style directives change the given style. */
export function readSongFacts(
  text: string,
  stripRecognized: boolean,
  baseStyle?: SongDisplayStyle,
): SongFacts {
  const parsed = parseStyleDirectives(text, stripRecognized, baseStyle)
  const cleanedText = tidyChordProLines(parsed.text)
  const directives = readHeaderDirectives(cleanedText)
  return {
    parsed,
    cleanedText,
    directives,
    title: firstPresentDirectiveValue(directives, ['title', 't']),
    artist: firstPresentDirectiveValue(directives, ['artist', 'a', 'composer', 'author']),
    album: firstPresentDirectiveValue(directives, ['album', 'al']),
    tempo: parseWholeNumber(directives.get('tempo') ?? ''),
  }
}
