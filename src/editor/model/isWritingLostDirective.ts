import { stripStyleDirectivesText } from '../../song/model/parseStyleDirectives.ts'
import type { EditorValue } from './editorValue.ts'

/** Whether the caret stands in a directive that saving takes out of the text: "{capo: 1}" may become "{capo: 12}". */
export function isWritingLostDirective({ text, head }: EditorValue, stripsFields: boolean): boolean {
  const [start] = /\{[^{}\n]*$/.exec(text.slice(0, head)) ?? []
  const [end] = /^[^{}\n]*\}/.exec(text.slice(head)) ?? []
  return Boolean(start && end) && stripStyleDirectivesText(`${start}${end}`, stripsFields) === ''
}
