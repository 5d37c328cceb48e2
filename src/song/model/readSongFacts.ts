import { parseWholeNumber } from './numberText.ts'
import { type ParsedSongText, parseStyleDirectives } from './parseStyleDirectives.ts'
import { firstPresentDirectiveValue, readHeaderDirectives } from './readHeaderDirectives.ts'
import { tidyChordProLines } from './tidyChordProLines.ts'

interface SongFacts {
  readonly parsed: ParsedSongText
  readonly cleanedText: string
  readonly title: string | undefined
  /** A subtitle is none: only the song's own row may fall back on it. */
  readonly artist: string | undefined
  readonly album: string | undefined
  readonly tempo: number | null
}

/** Reads a text that has no song row yet. */
export function readSongFacts(text: string, stripRecognized: boolean): SongFacts {
  const parsed = parseStyleDirectives(text, stripRecognized)
  const cleanedText = tidyChordProLines(parsed.text)
  const directives = readHeaderDirectives(cleanedText)
  return {
    parsed,
    cleanedText,
    title: firstPresentDirectiveValue(directives, ['title', 't']),
    artist: firstPresentDirectiveValue(directives, ['artist', 'a', 'composer', 'author']),
    album: firstPresentDirectiveValue(directives, ['album', 'al']),
    tempo: parseWholeNumber(directives.get('tempo') ?? ''),
  }
}
