import { type SpellingContext, transposeChordSymbol } from '../../chords/model/transposeChord.ts'

/** Moves what stands where chords go in a song; [Chorus] and the word in [C/Bass] stay as they are. */
export function transposeWrittenChord(text: string, steps: number, context: SpellingContext): string {
  if (isPlainWord(text)) return text
  const slash = text.indexOf('/')
  if (slash >= 0 && isPlainWord(text.slice(slash + 1))) {
    return transposeChordSymbol(text.slice(0, slash), steps, context) + text.slice(slash)
  }
  return transposeChordSymbol(text, steps, context)
}

/**
 * Many words begin with the name of a note, and so does "D.S.". What follows the note tells them from chords: letters
 * that are no way to write a quality make a word. "min7" and "7alt", which the app cannot draw, are still qualities.
 */
export function isPlainWord(text: string): boolean {
  if (directionPattern.test(text)) return true
  return /^[\s(]*[A-G]\.?[a-zà-öù-ÿ]/i.test(text) && !qualityPattern.test(text)
}

/** A letter that stands alone is a chord, as in "G riff", except in what musicians call these. */
const directionPattern = /^[\s(]*(?:[A-G] (?:part|section)|A (?:tempo|capp?ella))\b/i

const qualityPattern = new RegExp(
  [
    '^[\\s(]*[A-G]b{0,2}',
    '(?:m|mi|min|minor|moll|ma|maj|major|dur|dom)?',
    '(?:m|maj|dim|aug|sus|add|omit|no(?=\\d)|alt|o|b)?',
    '(?!\\.?[a-zà-öù-ÿ])',
  ].join(''),
  'i',
)
