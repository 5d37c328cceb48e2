import { joinContinuedLines } from './lineContinuation.ts'
import { isHeaderLine } from './songHeader.ts'
import { transposeChordProText } from './transposeChordProText.ts'

const transposition = /\{\s*transpose\s*(?::\s*([+-]?\d{1,2})?[sfk]?\s*)?\}/i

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
  // Our own exports may have it below the song.
  const end = lines.findLastIndex(isSung)
  const movedBy = new Map([[0, lines]])
  const stated = [0]
  let ofWholeSong = 0
  let played = lines
  const written: string[] = []
  for (const [at, line] of lines.entries()) {
    const [directive, steps] = transposition.exec(line) ?? []
    if (directive && at < end) {
      if (steps !== undefined) stated.push(Number(steps))
      else if (stated.length > 1) stated.pop()
      if (at < start) ofWholeSong = stated.at(-1)!
      const moved = (stated.at(-1)! - ofWholeSong) % 12
      played = movedBy.get(moved) ?? transposeChordProText(song, moved).split('\n')
      movedBy.set(moved, played)
    }
    const isKeyChange = directive && start < at && at < end
    const rest = isKeyChange ? played[at]!.replace(directive, '') : played[at]!
    if (!isKeyChange || rest.trim()) written.push(rest)
  }
  return written.join('\n')
}
