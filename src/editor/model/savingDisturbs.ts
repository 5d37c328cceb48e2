import { parseStyleDirectives, stripStyleDirectivesText } from '../../song/model/parseStyleDirectives.ts'
import type { EditorValue } from './editorValue.ts'

/**
 * Whether a line that leaves the text when it is saved is still needed there: "{capo: 1}" may become "{capo: 12}", and
 * an input method loses its word when the text changes around it.
 */
export function savingDisturbs({ text, head, composing }: EditorValue, stripsFields: boolean): boolean {
  if (composing) return parseStyleDirectives(text, stripsFields).removedDirectives.size > 0
  const [start] = /\{[^{}\n]*$/.exec(text.slice(0, head)) ?? []
  const [end] = /^[^{}\n]*\}/.exec(text.slice(head)) ?? []
  return Boolean(start && end) && stripStyleDirectivesText(`${start}${end}`, stripsFields) === ''
}
