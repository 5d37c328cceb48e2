import { joinContinuedLines } from './lineContinuation.ts'
import { isHeaderLine } from './songHeader.ts'
import { transposeChordProText } from './transposeChordProText.ts'

const transposition = /\{\s*transpose\s*:?\s*([+-]?\d{1,2})?[sfk]?\s*\}/i

/**
 * Other programs move the chords that stand below a {transpose}, and an empty one takes the last one back. Here a song
 * is moved as a whole: amid a song, these chords are written as they are played.
 */
export function writeKeyChanges(text: string): string {
  if (!transposition.test(text)) return text
  const song = joinContinuedLines(text)
  const lines = song.split('\n')
  const isSung = (line: string) => !isHeaderLine(line.trim())
  const start = lines.findIndex(isSung)
  const end = lines.findLastIndex(isSung)
  let ofWholeSong = 0
  const stated = [0]
  let played = lines
  return lines
    .flatMap((line, at) => {
      const [directive, steps] = transposition.exec(line) ?? []
      // Our own exports may have it below the song.
      if (!directive || at > end) return played[at]!
      if (steps !== undefined) stated.push(Number(steps))
      else if (stated.length > 1) stated.pop()
      if (at < start) {
        ofWholeSong = stated.at(-1)!
        return line
      }
      played = transposeChordProText(song, stated.at(-1)! - ofWholeSong).split('\n')
      return played[at]!.replace(transposition, '').trimEnd() || []
    })
    .join('\n')
}
