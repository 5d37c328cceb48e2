import { isLineEnd } from './lineContinuation.ts'

export interface BraceGroup {
  /** Offset of the closing brace. */
  readonly end: number
  /** Whether a line ends inside the group. A backslash at the end of a line joins it with the next one. */
  readonly multiline: boolean
}

/**
 * Finds the closing brace of every "{", nested ones counted. One pass for all of them: a search from each "{"
 * on its own would take quadratic time on a text full of unclosed braces.
 */
export function braceGroups(text: string): Map<number, BraceGroup> {
  const groups = new Map<number, BraceGroup>()
  const open: { start: number; line: number }[] = []
  let line = 0
  for (let at = 0; at < text.length; at++) {
    const character = text[at]
    if (character === '{') open.push({ start: at, line })
    else if (character === '\n' && isLineEnd(text, at)) line++
    else if (character === '}') {
      const group = open.pop()
      if (group) groups.set(group.start, { end: at, multiline: group.line !== line })
    }
  }
  return groups
}
