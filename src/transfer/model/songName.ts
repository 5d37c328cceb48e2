const sheetWord =
  '(?:lyrics|chords?|tabs?|songtext|akkorde|paroles|accords|letra|acordes|cifra|testo|accordi|tekst|akordy|текст|аккорды)'

/** What sites write behind the name of a song: "lyrics and chords *", "(Chords)". */
const sheetWordsBehind = new RegExp(
  String.raw`[^\p{L}\p{N}]+${sheetWord}(?:[^\p{L}\p{N}]+(?:(?:and|with|und|et|y|e|i|и)\s+)?${sheetWord})*[^\p{L}\p{N}]*$`,
  'iu',
)

/** "Amber Road lyrics and chords *" is Amber Road. */
export function nameOfSong(text: string): string {
  const name = text.trim().replace(sheetWordsBehind, '')
  return name.replace(/^[#*\s]+|[*\s]+$/g, '').replace(/^["“„«](.*)["”“»]$/, '$1')
}

/** The words alone, with a space around each. */
const wordsOf = (text: string) => ` ${(text.toLowerCase().match(/[\p{L}\p{M}\p{N}]+/gu) ?? []).join(' ')} `

export const isSameName = (one: string, other: string): boolean =>
  wordsOf(nameOfSong(one)) === wordsOf(nameOfSong(other))

/** Whether a song, or what stands above it, says these words. */
export const says = (song: string, words: string): boolean =>
  wordsOf(song.replace(/\[[^\]\n]*\]/g, '')).includes(wordsOf(words))

export interface SongName {
  readonly title: string
  /** Empty when nobody is named. */
  readonly artist: string
}

/** Takes "Amber Road by Ada" and "Ada - Amber Road" apart. What is sung, as in "Sit by Me", is one name. */
export function splitSongName(text: string, song: string): SongName {
  const name = nameOfSong(text)
  if (says(song, name)) return { title: name, artist: '' }
  const [, first, second] = /^(.+?)\s+[-–—]+\s+(.+)$/.exec(name) ?? []
  if (first && second) return titleIsSung({ title: second, artist: first }, song)
  const [, title = name, artist = ''] = /^(.+)\s+[Bb][Yy]\s+(\P{Ll}.*)$/u.exec(name) ?? []
  return { title: nameOfSong(title), artist }
}

/** Of two names, the one that the song says is its title. */
export function titleIsSung({ title, artist }: SongName, song: string): SongName {
  const isSwapped = says(song, nameOfSong(artist)) && !says(song, nameOfSong(title))
  return isSwapped ? { title: nameOfSong(artist), artist: title } : { title: nameOfSong(title), artist }
}
