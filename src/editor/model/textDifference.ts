import { clamp } from '../../ui/model/clamp.ts'
import type { EditorValue, TextRange } from './editorValue.ts'

interface TextDifference extends TextRange {
  readonly insert: string
}

/** The one replacement that makes the second text from the first. What both have at their ends stays untouched. */
export function textDifference(before: string, after: string): TextDifference {
  const shorter = Math.min(before.length, after.length)
  let from = 0
  while (from < shorter && before[from] === after[from]) from++
  let end = 0
  while (end < shorter - from && before.at(-1 - end) === after.at(-1 - end)) end++
  return { from, to: before.length - end, insert: after.slice(from, after.length - end) }
}

/** The new text, with the selection at the words where it was. */
export function withTextKeepingSelection({ text, anchor, head }: EditorValue, after: string): EditorValue {
  const { from, to, insert } = textDifference(text, after)
  const moved = (offset: number) => {
    if (offset <= from) return offset
    return offset >= to ? offset + after.length - text.length : clamp(offset, from, from + insert.length)
  }
  return { text: after, anchor: moved(anchor), head: moved(head) }
}
