import { clamp } from '../../ui/model/clamp.ts'

export interface TextRange {
  readonly from: number
  readonly to: number
}

/** A text that is being written, with the places in it where the musician is. */
export interface EditorValue {
  readonly text: string
  /** Where the selection began; a caret is a selection without length. */
  readonly anchor: number
  /** Where the selection ends and typing goes on. It may lie before the anchor. */
  readonly head: number
  /** What an input method has not settled yet. */
  readonly composing?: TextRange
}

export const selectionOf = ({ anchor, head }: EditorValue): TextRange => ({
  from: Math.min(anchor, head),
  to: Math.max(anchor, head),
})

export const hasSelection = ({ anchor, head }: EditorValue): boolean => anchor !== head

export const selectedText = (value: EditorValue): string => {
  const { from, to } = selectionOf(value)
  return value.text.slice(from, to)
}

export function withCaretAt(text: string, offset: number): EditorValue {
  const caret = clamp(offset, 0, text.length)
  return { text, anchor: caret, head: caret }
}

/** Puts a text in the place of a range. The caret goes behind it, or to an offset inside it. */
export function replaceRange(
  text: string,
  { from, to }: TextRange,
  insert: string,
  caret = insert.length,
): EditorValue {
  return withCaretAt(text.slice(0, from) + insert + text.slice(to), from + caret)
}

/** The number of the line in which a caret stands, from 0; undefined while something is selected. */
export const cursorLineIndex = (value: EditorValue): number | undefined =>
  hasSelection(value) ? undefined : value.text.slice(0, value.head).split('\n').length - 1
