import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { hasChords } from './readNameAbove.ts'
import { readSongCredit } from './readSongCredit.ts'
import { nameOfSong, says } from './songName.ts'

const fewestEntries = 3

/** Whoever selects all of a web page copies its menu too. What stands above the name of the song is no part of it. */
export function withoutMenu(text: string): string {
  const lines = text.split('\n')
  const name = Math.max(0, lineOfName(lines))
  return isMenu(lines.slice(0, name)) ? lines.slice(name).join('\n') : text
}

/** "Home", "Top 100": what is sung has longer lines. */
function isMenu(lines: readonly string[]): boolean {
  const entries = lines.filter((line) => line.trim())
  const short = entries.filter((line) => line.trim().split(/\s+/).length <= 3)
  return (
    (entries.length >= fewestEntries && short.length > entries.length / 2) ||
    entries.some((line) => line.includes(' | ') || isAlphabet.test(line))
  )
}

/** Empty when no line above the song is surely its name. */
export const nameInPage = (text: string): string => {
  const lines = text.split('\n')
  return lines[lineOfName(lines)] ?? ''
}

/** The name of a song is credited to somebody, called a chord sheet, or sung; -1 when no line above the song is. */
function lineOfName(lines: readonly string[]): number {
  const start = lines.findIndex(
    (line) => (hasChords(line) && !isAlphabet.test(line)) || readSheetHeader(line),
  )
  const above = lines.slice(0, Math.max(0, start))
  const credit = above.findIndex((line) => readSongCredit(line))
  if (credit > 0) return above.findLastIndex((line, at) => at < credit && line.trim())
  const called = above.findLastIndex((line) => nameOfSong(line) !== line.trim())
  const song = lines.slice(start).join('\n')
  return called >= 0 ? called : above.findLastIndex((line) => line.trim() && says(song, line))
}

const isAlphabet = /\bA\W+B\W+C\W+D\W+E\W+F\W+G\W+H\W+I\b/i
