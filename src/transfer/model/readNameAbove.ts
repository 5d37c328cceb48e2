import { chordTokenText, readChordLine } from '../../song/model/chordLine.ts'
import { readGermanNames } from '../../song/model/readGermanNames.ts'
import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { readSongCredit } from './readSongCredit.ts'
import { linesBelowName, nameOfSong, type SongName, splitSongName, titleIsSung } from './songName.ts'

export interface NamedSong extends SongName {
  /** The song without the lines that name it. */
  readonly rest: string
}

export const hasChords = (line: string) =>
  readChordLine(line) !== undefined ||
  readGermanNames(line).isGerman ||
  Array.from(line.matchAll(/\[([^[\]]{1,30})\]/g)).some(([, content]) => chordTokenText(content!.trim()))

export const hasDirectives = (text: string) => /^[ \t]*\{[ \t]*[a-z_]+[ \t]*[:}]/im.test(text)

/** "Capo on the 2nd fret" is no song. */
const tellsHowToPlay = /^(?:capo|key|tempo)\b|\b(?:tuning|bpm)\b/i

/** "From the album Roads", "This is how I play it at home." */
const isRemark = /^from\b.*\balbum\b|^(?:\S+\s+){4}.*[.:]$/i

/** A "#" begins a title in notes and e-mails, and hides a line in a song that has directives. */
const mayBeName = (line: string, isChordPro: boolean) =>
  /^\s*[^\s({[][^:{}[\]|]{0,79}$/.test(line) &&
  !(isChordPro && line.startsWith('#')) &&
  !readSheetHeader(line) &&
  !hasChords(line) &&
  !readSongCredit(line) &&
  !tellsHowToPlay.test(line.trim())

/** Old texts have signs below their title in place of larger letters. */
const underline = /^(.*\p{L}.*)\n\s*([=_*~-])\2{2,}[^\S\n]*(?=\n)/u

/**
 * Most sheets begin with the name of the song in a line of its own, and many with its artist below. Without chords
 * they may be sung as well: then no line leaves the song, unless the second says "by" itself, or somebody knows that the
 * first is the title.
 */
export function readNameAbove(text: string, beginsWithTitle = false): NamedSong {
  const unnamed = { title: '', artist: '', rest: text }
  if (/^(?:\{\s*t(?:itle)?|title|song)\s*:/im.test(text)) return unnamed
  const lines = text.trimStart().replace(underline, '$1').split('\n')
  const isChordPro = hasDirectives(text)
  const end = lines.findIndex((line) => !mayBeName(line, isChordPro))
  if (end < 1 || end > 2 || !lines.slice(end).some((line) => line.trim())) return unnamed
  const [first = '', second = ''] = lines.slice(0, end).map((line) => line.trim())
  const [, singer] = /^by\s+(.+)$/i.exec(second) ?? []
  if (!singer && !lines.some(hasChords) && !(beginsWithTitle && lines[end]?.trim() === ''))
    return end === 1 ? { ...unnamed, title: nameOfSong(first) } : unnamed
  if (isRemark.test(first)) return unnamed
  const rest = lines.slice(end).join('\n')
  if (singer) return { title: nameOfSong(first), artist: singer, rest }
  const saysBoth = !second || /\b(?:chords?|lyrics|tabs?) by\b/i.test(first)
  const named = saysBoth ? splitSongName(first, rest) : titleIsSung([second, first], rest)
  return { ...named, rest }
}

/** The lines above a song that repeat a title which is known already are not sung. */
export function withoutNameAbove(text: string, title: string): string {
  const lines = text.split('\n')
  const start = lines.findIndex((line) => hasChords(line) || readSheetHeader(line))
  const above = lines.slice(0, Math.max(start, 0))
  return [...(linesBelowName(above, title) ?? above), ...lines.slice(above.length)].join('\n')
}
