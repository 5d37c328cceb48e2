import { readLatinNote } from '../../chords/model/chordNotation.ts'
import { isChordWord } from '../../chords/model/chordWord.ts'

/** "LAm/SOL" is Am/G; undefined for what is no chord in Latin names. */
function westernName(chord: string): string | undefined {
  const parts = chord.split('/').map((part) => readLatinNote(part)?.replace(/^(.)-/, '$1m'))
  const western = parts.join('/')
  return parts.every(Boolean) && isChordWord(western) ? western : undefined
}

/**
 * Sheets from Italy, Spain and France call their chords Do, Re, Mi. Songs have letters, which the app can show in these
 * names again. Each chord keeps its column.
 */
export function readLatinChords(text: string): string {
  if (!latinChordAnywhere.test(text)) return text
  const lines = text.split('\n')
  const chords = lines.flatMap((line) =>
    isLatinChordLine(line) ? line.match(/\S+/g)! : Array.from(line.matchAll(brackets), ([, chord]) => chord!),
  )
  // "La la la" is sung. Only what no word has, such as the end of LAm or SOL7, tells that these are chords.
  if (!chords.some((chord) => (westernName(chord) ?? '').length > 1)) return text
  return lines
    .map((line) =>
      isLatinChordLine(line)
        ? line.replace(/\S+/g, (word) => westernName(word)!.padEnd(word.length))
        : line.replace(brackets, (bracket, chord: string) => {
            const western = westernName(chord)
            return western ? `[${western}]` : bracket
          }),
    )
    .join('\n')
}

/** Spares the other songs the closer look. */
const latinChordAnywhere =
  /(?:^|[\s[/])(?:do|re|mi|fa|sol|la|si)(?:m|maj|sus|dim|[#b♯♭+\d-])(?:[#b♯♭+\d()-]|maj|sus|add)*(?=[\s\]/]|$)/im

const brackets = /\[([^[\]\n]+)\]/g

function isLatinChordLine(line: string): boolean {
  const words = line.match(/\S+/g) ?? []
  return words.length > 0 && words.every((word) => westernName(word)) && !/^(?:\s*la)+\s*$/i.test(line)
}
