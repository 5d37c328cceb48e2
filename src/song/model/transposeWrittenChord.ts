import { isChordWord } from '../../chords/model/chordWord.ts'
import { type SpellingContext, transposeChordSymbol } from '../../chords/model/transposeChord.ts'

/** Between the chords of one bracket, as in [G D/F#] and [Em-C]; the minus of is none. */
const separatorPattern = /(\s+|\/|\s*(?<![-–—,;|>→~])[-–—,;|>→~]+(?=\s*\(?[A-H]))/

/**
 * Moves what stands where chords go in a song, be it one chord or several; [Chorus] and the word in [C/Bass] stay as
 * they are. The first word is a chord unless it is plainly none; those after it must be chords beyond doubt.
 */
export function transposeWrittenChord(text: string, steps: number, context: SpellingContext): string {
  if (isPlainWord(text)) return text
  const parts = text.split(separatorPattern)
  const first = parts.findIndex((part) => part.trim() !== '')
  return parts
    .map((part, index) => {
      const [, opening, chord] = /^(\(*)(.*)$/s.exec(part)!
      const isChord = index === first || isChordWord(chord!.replace(/\)+$/, ''))
      return isChord ? opening + transposeChordSymbol(chord!, steps, context) : part
    })
    .join('')
}

/**
 * Many words begin with the name of a note, and so does "D.S.". What follows the note tells them from chords: letters
 * that are no way to write a quality make a word. "min7" and "7alt", which the app cannot draw, are still qualities.
 */
export function isPlainWord(text: string): boolean {
  if (directionPattern.test(text)) return true
  return /^[\s(]*[A-H]\.?[a-zà-öù-ÿ]/i.test(text) && !qualityPattern.test(text)
}

/** A letter that stands alone is a chord, as in "G riff", except in what musicians call these. */
const directionPattern =
  /^[\s(]*(?:[A-H][ -](?:part|section|teil)|A (?:tempo|capp?ella)|E-(?:bass|git|piano))\b/i

const qualityPattern = new RegExp(
  [
    '^[\\s(]*[A-H]b{0,2}',
    '(?:m|mi|min|minor|moll|ma|maj|major|dur|dom)?',
    '(?:m|maj|dim|aug|sus|add|omit|no(?=\\d)|alt|o|b)?',
    '(?!\\.?(?!b\\d)[a-zà-öù-ÿ])',
  ].join(''),
  'i',
)
