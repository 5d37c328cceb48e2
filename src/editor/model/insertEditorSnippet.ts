import type { ChordProDirectiveStyle } from '../../song/model/chordProDirectiveStyle.ts'
import { type EditorValue, hasSelection, replaceRange, selectedText, selectionOf } from './editorValue.ts'
import { type ChordPaletteItem, snippetOf } from './insertItems.ts'

/** Writes an item where the caret stands, or puts it around the selected words. */
export function applyPaletteItem(
  value: EditorValue,
  item: ChordPaletteItem,
  style: ChordProDirectiveStyle,
): EditorValue {
  const snippet = snippetOf(item, style)
  if (hasSelection(value) && item.wrapLabel) return wrapSelectionWithPaletteItem(value, item, snippet)
  const chord = item.group === 'chords' ? chordAround(value) : value
  // Its name is selected: whoever types another one replaces it, and whoever does not has lost nothing.
  if (chord !== value) return { text: chord.text, anchor: chord.anchor + 1, head: chord.head - 1 }
  return insertEditorSnippet(value, snippet, item.ownLine, snippetCaretOffset(snippet))
}

/** A chord that the song has already; it takes the place of what is selected, or of the chord around it. */
export const insertChord = (value: EditorValue, chord: string): EditorValue =>
  insertEditorSnippet(chordAround(value), `[${chord}]`, false)

/** The whole chord within which something is selected, or the caret stands. */
function chordAround(value: EditorValue): EditorValue {
  const { from, to } = selectionOf(value)
  const start = /\[[^[\]\n]*$/.exec(value.text.slice(0, from))
  const end = /^[^[\]\n]*\]/.exec(value.text.slice(to))
  const isInside = start && end && !/[[\]\n]/.test(selectedText(value))
  return isInside ? { text: value.text, anchor: start.index, head: to + end[0].length } : value
}

/** What is written in the place of a chord's whole name takes the place of its brackets too. */
export function withBrackets(value: EditorValue): EditorValue {
  const { from, to } = selectionOf(value)
  const isWhole = value.text[from - 1] === '[' && value.text[to] === ']'
  return isWhole ? { text: value.text, anchor: from - 1, head: to + 1 } : value
}

/** A directive that has a line for itself; the musician goes on below it. */
export const insertLine = (value: EditorValue, directive: string): EditorValue =>
  insertEditorSnippet(value, `${directive}\n`, true)

function insertEditorSnippet(
  value: EditorValue,
  snippet: string,
  ownLine: boolean,
  caret?: number,
): EditorValue {
  const range = selectionOf(value)
  const lineBreak = ownLine && !startsLine(value.text, range.from) ? '\n' : ''
  return replaceRange(value.text, range, lineBreak + snippet, lineBreak.length + (caret ?? snippet.length))
}

const startsLine = (text: string, offset: number) => offset === 0 || text[offset - 1] === '\n'

/** Where the musician goes on: between brackets, at the value of a directive, in the empty line of a block. */
function snippetCaretOffset(snippet: string): number | undefined {
  if (snippet.startsWith('[')) return 1
  const blockName = snippet.indexOf(': }')
  if (blockName >= 0) return blockName + 2
  const end = snippet.indexOf('}')
  if (snippet.includes('\n')) return end + 2
  return snippet.includes(':') ? end : undefined
}

function wrapSelectionWithPaletteItem(
  value: EditorValue,
  { group, ownLine }: ChordPaletteItem,
  snippet: string,
): EditorValue {
  const words = selectedText(value)
  if (group === 'chords') return replaceRange(value.text, selectionOf(chordAround(value)), `[${words}]`)
  if (group === 'metadata') {
    const directive = `${snippet.replace('}', '')} ${words}}`
    return insertEditorSnippet(value, directive, ownLine)
  }
  const [start = '', , end = ''] = snippet.split('\n')
  // The name of a custom block is still to be written, and its words would look like a part of it.
  const parting = snippet.includes(': }') ? '\n' : ''
  return replaceRange(value.text, selectionOf(value), start + parting + words + parting + end)
}

/** Takes the selected words to another place; undefined when they are there already. */
export function moveSelectedText(value: EditorValue, target: number): EditorValue | undefined {
  const { from, to } = selectionOf(value)
  if (from === to || (target >= from && target <= to)) return undefined
  const words = selectedText(value)
  const rest = value.text.slice(0, from) + value.text.slice(to)
  const at = target > to ? target - words.length : target
  const { text } = replaceRange(rest, { from: at, to: at }, words)
  return { text, anchor: at, head: at + words.length }
}

/** The chords of a text in the order of their first appearance, as they are written. */
export function chordNamesInText(text: string): readonly string[] {
  const names = new Set<string>()
  for (const [, name = ''] of text.matchAll(/\[([^\]]+)\]/g)) names.add(name.trim())
  names.delete('')
  return [...names]
}
