import { isChordWord } from '../../chords/model/chordWord.ts'
import { isRepeatMark, namesNotes, readChordLine } from './chordLine.ts'

/** "Fis7/Cis" is F#7/C#; undefined for a chord that is called so everywhere, and for other words. */
function westernName(word: string): string | undefined {
  const western = word.replace(
    /(^\(?|\/)(?:([CDEFGAH])is|([CDFGH])es|([EA])s)/g,
    (_, before: string, sharp: string, flat: string, short: string) =>
      before + (sharp ? `${sharp}#` : `${flat ?? short}b`),
  )
  const isGerman = western !== word && !isChordWord(word) && isChordWord(western.replace(/^\((.+)\)$/, '$1'))
  return isGerman ? western : undefined
}

/** Spares the other songs the closer look. */
const germanNameAnywhere = /(?:^|[\s[(/|–-])(?:[CDEFGAH]is|[CDFGH]es|[EA]s)/m

/** These are sung too, in German or in French. */
const isAlsoWord = (word: string) => /^(?:[EA]s|[DC]es|Dis)$/.test(word)

/** Bar lines and dashes may touch the chords. */
const words = /[^\s|,;–-]+/g

/**
 * German songs call F# Fis and Eb Es. Written as everywhere else, each chord keeps its column. Their B means another note
 * too: `spellGermanChords` sees to that once it has its bracket.
 */
export function readGermanNames(text: string): { readonly text: string; readonly isGerman: boolean } {
  if (!germanNameAnywhere.test(text)) return { text, isGerman: false }
  const written = text
    .split('\n')
    .map((line) => (isGermanChordLine(line) ? writeWestern(line) : line))
    .join('\n')
    .replace(/\[[^[\]\n]+\]/g, (bracket) => bracket.replace(/[^\s[\]–-]+/g, writeName))
  return { text: written, isGerman: written !== text }
}

const writeName = (word: string) => westernName(word) ?? word
const writeWestern = (line: string) =>
  line.replace(/\S+/g, (chords) => chords.replace(words, writeName).padEnd(chords.length))

function isGermanChordLine(line: string): boolean {
  const names = line.match(words)?.filter(westernName) ?? []
  if (names.length === 0 || namesNotes(line)) return false
  const chords = writeWestern(line.replace(/^\s*\p{L}[^:[\]]{0,30}:/u, ''))
  const found = readChordLine(chords)
  if (!found || !(found.isPure || isRepeatMark(chords.slice(found.end).trim()))) return false
  return found.chordCount > 1 || !names.some(isAlsoWord)
}
