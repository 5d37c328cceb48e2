import { readSheetHeader } from '../../song/model/sheetHeader.ts'
import { hasChords } from './readNameAbove.ts'
import { readSongCredit } from './readSongCredit.ts'
import { isCalledSheet, nameOfSong, says } from './songName.ts'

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

/** The name of a song is credited to somebody, sung, or called a chord sheet; -1 when no line above the song is. */
function lineOfName(lines: readonly string[]): number {
  const start = lines.findIndex(
    (line) => (hasChords(line) && !isAlphabet.test(line)) || readSheetHeader(line),
  )
  const above = lines.slice(0, Math.max(0, start))
  const song = lines.slice(start).join('\n')
  const credit = above.findLastIndex(readSongCredit)
  const isCredited = (line: string, at: number) => at < credit && !readSongCredit(line)
  const isSung = (line: string) => says(song, nameOfSong(line))
  return (
    [isCredited, isSung, isCalledSheet]
      .map((isName) => above.findLastIndex((line, at) => line.trim() && isName(line, at)))
      .find((at) => at >= 0) ?? -1
  )
}

const isAlphabet = /\bA\W+B\W+C\W+D\W+E\W+F\W+G\W+H\W+I\b/i
