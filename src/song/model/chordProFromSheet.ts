import { convertChordsOverLyrics, looksLikeChordsOverLyrics } from './chordsOverLyrics.ts'
import { readGermanNames } from './readGermanNames.ts'
import { readLatinChords } from './readLatinChords.ts'
import { spellGermanChords } from './spellGermanChords.ts'
import { tidySheet } from './tidySheet.ts'
import { writeKeyChanges } from './writeKeyChanges.ts'

/** Every system ends lines in its own way, and web pages in two more. Songs have one. */
export const plainLineEnds = (text: string): string => text.replace(/\r\n?|[\u2028\u2029\v]/g, '\n')

/**
 * A text from elsewhere as that of a song. Old sheets have their chords over the lyrics whatever their files are
 * called, and below a {title} too.
 */
export function chordProFromSheet(text: string, isSheet = false): string {
  const { text: sheet, isGerman } = readGermanNames(readLatinChords(tidySheet(plainLineEnds(text))))
  const song = isSheet || looksLikeChordsOverLyrics(sheet) ? convertChordsOverLyrics(sheet) : sheet
  return writeKeyChanges(spellGermanChords(song, isGerman))
}

/** What a musician pastes: a sheet that becomes the whole song, or words that stay as they are. */
export function readPastedText(text: string, around: string): string {
  const isWholeSong = around.replace(/\{[^{}\n]*\}/g, '').trim() === ''
  return isWholeSong ? chordProFromSheet(text) : plainLineEnds(text)
}
