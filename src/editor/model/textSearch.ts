import { type EditorValue, replaceRange, selectionOf, type TextRange, withCaretAt } from './editorValue.ts'

/** What the find bar looks for. */
export interface TextSearch {
  readonly query: string
  readonly replacement: string
  readonly matchCase: boolean
}

/** The text itself is searched, not a copy in lower case: that can be longer, and every place in it wrong. */
const patternOf = ({ query, matchCase }: TextSearch) =>
  new RegExp(RegExp.escape(query), matchCase ? 'gu' : 'giu')

function firstMatch(search: TextSearch, text: string, start: number): TextRange | undefined {
  const pattern = patternOf(search)
  pattern.lastIndex = start
  const match = pattern.exec(text)
  return match ? { from: match.index, to: match.index + match[0].length } : undefined
}

function lastMatch(search: TextSearch, text: string, before: number): TextRange | undefined {
  let last: TextRange | undefined
  for (let match = firstMatch(search, text, 0); match && match.from < before; ) {
    last = match
    // From the middle of a sign such as 🎵, a search begins at that sign again and would never end.
    match = firstMatch(search, text, match.from + (text.codePointAt(match.from)! > 0xffff ? 2 : 1))
  }
  return last
}

/** Whether exactly one match is selected. */
export function isMatchSelected(search: TextSearch, value: EditorValue): boolean {
  const { from, to } = selectionOf(value)
  const match = search.query ? firstMatch(search, value.text, from) : undefined
  return match?.from === from && match.to === to
}

/** The match to select next. Behind the last one comes the first; `startsOver` begins at the song's end. */
export function nextMatch(
  search: TextSearch,
  value: EditorValue,
  direction: 'forward' | 'backward',
  startsOver: boolean,
): TextRange | undefined {
  if (!search.query) return undefined
  const { text } = value
  const { from, to } = selectionOf(value)
  return direction === 'forward'
    ? (firstMatch(search, text, startsOver ? 0 : to) ?? firstMatch(search, text, 0))
    : (lastMatch(search, text, startsOver ? Infinity : from) ?? lastMatch(search, text, Infinity))
}

export const replaceSelectedMatch = ({ replacement }: TextSearch, value: EditorValue): EditorValue =>
  replaceRange(value.text, selectionOf(value), replacement)

export function replaceAllMatches(search: TextSearch, value: EditorValue): EditorValue {
  const text = search.query ? value.text.replace(patternOf(search), () => search.replacement) : value.text
  return text === value.text ? value : withCaretAt(text, selectionOf(value).from)
}
