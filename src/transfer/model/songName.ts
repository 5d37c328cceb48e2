const sheetWord =
  '(?:lyrics|chords?|tabs?|songtext|akkorde|paroles|accords|letra|acordes|cifra|testo|accordi|tekst|akordy|текст|аккорды)'

/** What sites write behind the name of a song: "lyrics and chords *", "(Chords)". */
const sheetWordsBehind = new RegExp(
  String.raw`[^\p{L}\p{N}]+${sheetWord}(?:[^\p{L}\p{N}]+(?:(?:and|with|und|et|y|e|i|и)\s+)?${sheetWord})*[^\p{L}\p{N}]*$`,
  'iu',
)

/** Rows of dashes by the thousand would be looked through once for each of them. */
const longestName = 300

export const isCalledSheet = (text: string): boolean =>
  text.length < longestName && sheetWordsBehind.test(text)

/** "Amber Road lyrics and chords *" is Amber Road. */
export function nameOfSong(text: string): string {
  const name = isCalledSheet(text) ? text.trim().replace(sheetWordsBehind, '') : text.trim()
  return name.replace(/^[#*\s]+|[*\s]+$/g, '').replace(/^["“„«](.*)["”“»]$/, '$1')
}

/** The words alone, with a space around each. */
const wordsOf = (text: string) => ` ${(text.toLowerCase().match(/[\p{L}\p{M}\p{N}]+/gu) ?? []).join(' ')} `

/** Whether a song, or what stands above it, says these words. */
export const says = (song: string, words: string): boolean =>
  wordsOf(song.replace(/\[[^\]\n]*\]/g, '')).includes(wordsOf(words))

export interface SongName {
  readonly title: string
  /** Empty when nobody is named. */
  readonly artist: string
}

/** Takes "Ada - Amber Road" and "Amber Road by Ada" apart. What is sung, as in "Sit by Me", is one name. */
export function splitSongName(text: string, song: string): SongName {
  const name = nameOfSong(text)
  const [first = '', ...others] = name.split(/\s+[-–—]+\s+/)
  // A title may have a dash, and an artist another name behind one.
  if (others[0]) return titleIsSung([first, says(song, first) ? others[0] : others.join(' - ')], song)
  const [, title, artist] = /^(.+)\s+[Bb][Yy]\s+(\P{Ll}.*)$/u.exec(name) ?? []
  return title && artist && !says(song, name)
    ? { title: nameOfSong(title), artist }
    : { title: name, artist: '' }
}

/** Of two names, the one that the song says is its title. When it says both or none, the artist comes first. */
export function titleIsSung([first, second]: readonly [string, string], song: string): SongName {
  const isFirst = says(song, nameOfSong(first)) && !says(song, nameOfSong(second))
  return isFirst ? { title: nameOfSong(first), artist: second } : { title: nameOfSong(second), artist: first }
}

/** What stands below the line that repeats the title; undefined when none does. */
export function linesBelowName(lines: readonly string[], title: string): readonly string[] | undefined {
  const name = wordsOf(nameOfSong(title))
  const named = lines.findLastIndex((line) => wordsOf(nameOfSong(line)) === name)
  return named < 0 ? undefined : lines.slice(named + 1)
}
