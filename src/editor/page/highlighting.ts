/*
 * Turns the song's text into CodeMirror decorations, whose classes the text theme colours.
 * Unrecognised directives are looked for in the whole text, but only the visible part and a
 * stretch above it are highlighted. The plugin rebuilds the full set whenever something it depends
 * on changes.
 */
import type { Range } from '@codemirror/state'
import {
  Decoration,
  type DecorationSet,
  type EditorView,
  ViewPlugin,
  type ViewUpdate,
} from '@codemirror/view'
import { cursorLineIndex } from '../model/editorValue.ts'
import { findUnrecognisedDirectives } from '../model/findUnrecognisedDirectives.ts'
import { highlightChordPro } from '../model/highlightChordPro.ts'

const marks = new Map<string, Decoration>()
const markOf = (kind: string) => {
  const mark = marks.get(kind) ?? Decoration.mark({ class: `song-${kind}` })
  marks.set(kind, mark)
  return mark
}

/** A comment may begin above what is seen. */
const lookBack = 2000

function highlight({ state, viewport, hasFocus }: EditorView): DecorationSet {
  const text = state.doc.toString()
  const { anchor, head, from, to } = state.selection.main
  // These offsets count from the start of the whole text, while the highlighter counts from the
  // start of the slice. With a slice starting at 5000, its offset 12 is looked up as 5012.
  const unknown = new Set(
    findUnrecognisedDirectives(text, cursorLineIndex({ text, anchor, head })).map(({ offset }) => offset),
  )
  const start = state.doc.lineAt(Math.max(0, viewport.from - lookBack)).from
  const seen = text.slice(start, viewport.to)
  const ranges: Range<Decoration>[] = highlightChordPro(seen, (offset) => unknown.has(start + offset))
    .filter((range) => range.from < range.to)
    .map((range) => markOf(range.kind).range(start + range.from, start + range.to))
  // A browser shows no selection while another field has the focus, such as that of the search.
  if (!hasFocus && from < to) ranges.push(markOf('selection').range(from, to))
  // The selection is appended last, wherever it lies, so the ranges must be sorted here.
  return Decoration.set(ranges, true)
}

/** Colours chords and directives. */
export const highlighting = ViewPlugin.fromClass(
  class {
    decorations: DecorationSet
    constructor(view: EditorView) {
      this.decorations = highlight(view)
    }
    update({ docChanged, selectionSet, viewportChanged, focusChanged, view }: ViewUpdate) {
      if (docChanged || selectionSet || viewportChanged || focusChanged) this.decorations = highlight(view)
    }
  },
  { decorations: ({ decorations }) => decorations },
)
