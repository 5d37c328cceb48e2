import { insertNewline, standardKeymap } from '@codemirror/commands'
import { Annotation, EditorState, Prec } from '@codemirror/state'
import { EditorView, keymap } from '@codemirror/view'
import { effect } from '@preact/signals-core'
import { readPastedText } from '../../song/model/chordProFromSheet.ts'
import { simpleSong } from '../../song/model/simpleSong.ts'
import type { EditorValue } from '../model/editorValue.ts'
import { withBrackets } from '../model/insertEditorSnippet.ts'
import type { SongEdit } from '../model/songEdit.ts'
import { textDifference } from '../model/textDifference.ts'
import { adoptEditorStyles } from './adoptEditorStyles.ts'
import type { SongEditor } from './createSongEditor.ts'
import { dragOfSelection } from './dragOfSelection.ts'
import { highlighting } from './highlighting.ts'
import { textTheme } from './textTheme.ts'

interface Needs {
  readonly parent: HTMLElement
  readonly editor: SongEditor
  /** Read aloud. */
  readonly label: string
  readonly changeFontScale: (steps: 1 | -1) => void
}

const fromOutside = Annotation.define<true>()

/** Where only the name of a chord is selected, its brackets go when others are typed, and once they are empty. */
const bracketHabits = [
  EditorView.inputHandler.of((view, from, to, typed) => {
    if (typed !== '[' || from === to) return false
    const whole = withBrackets({ text: view.state.doc.toString(), anchor: from, head: to })
    if (whole.anchor === from) return false
    view.dispatch({
      changes: { from: whole.anchor, to: whole.head, insert: typed },
      selection: { anchor: from },
    })
    return true
  }),
  // What the insert menu writes is closed already: whoever types the end of it moves on, and writes no second one.
  EditorView.inputHandler.of((view, from, to, typed) => {
    const opening = { ']': '[', '}': '{' }[typed]
    if (!opening || from !== to || view.state.sliceDoc(to, to + 1) !== typed) return false
    const before = view.state.sliceDoc(view.state.doc.lineAt(from).from, from)
    if (before.lastIndexOf(opening) <= before.lastIndexOf(typed)) return false
    view.dispatch({ selection: { anchor: to + 1 } })
    return true
  }),
  keymap.of([
    {
      key: 'Backspace',
      run: (view) => {
        const { head, empty } = view.state.selection.main
        if (!empty || view.state.sliceDoc(head - 1, head + 1) !== '[]') return false
        view.dispatch({ changes: { from: head - 1, to: head + 1 } })
        return true
      },
    },
  ]),
]

/** Draws the text of the open song and takes what is typed. What the text is, and was, is known by the editor. */
export function createTextView({ parent, editor, label, changeFontScale }: Needs): () => void {
  adoptEditorStyles()
  let shown = editor.edit.peek()!
  /** Where the word began that an input method has not settled yet. */
  let composedFrom: number | undefined

  const read = (view: EditorView): EditorValue => {
    const { anchor, head } = view.state.selection.main
    const text = view.state.doc.toString()
    if (view.composing) composedFrom ??= Math.min(anchor, head)
    else composedFrom = undefined
    return composedFrom === undefined
      ? { text, anchor, head }
      : { text, anchor, head, composing: { from: Math.min(composedFrom, head), to: head } }
  }
  const report = (view: EditorView) => {
    const value = read(view)
    shown = { ...shown, value }
    editor.change('typed', value)
  }
  const run = (action: () => unknown) => () => {
    void action()
    return true
  }

  const extensions = [
    // A song's text is kept to the letter, whatever line ends it came with.
    EditorState.lineSeparator.of('\n'),
    EditorView.clipboardInputFilter.of((pasted, { doc, selection: { main } }) =>
      readPastedText(pasted, doc.sliceString(0, main.from) + doc.sliceString(main.to)),
    ),
    bracketHabits,
    EditorView.lineWrapping,
    EditorView.contentAttributes.of({
      ...{ 'aria-label': label, spellcheck: 'true', autocapitalize: 'sentences', autocorrect: 'off' },
    }),
    Prec.high(
      keymap.of([
        { key: 'Mod-z', run: run(editor.undoEditor), shift: run(editor.redoEditor) },
        { key: 'Mod-y', run: run(editor.redoEditor) },
        { key: 'Mod-=', run: run(() => changeFontScale(1)) },
        { key: 'Mod-+', run: run(() => changeFontScale(1)) },
        { key: 'Mod--', run: run(() => changeFontScale(-1)) },
        { key: 'Enter', run: insertNewline },
      ]),
    ),
    keymap.of(standardKeymap),
    EditorView.domEventHandlers({
      paste: ({ clipboardData }, view) => {
        const copied = clipboardData?.getData('text/plain').trim() ?? ''
        if (view.state.doc.toString() !== simpleSong || !copied.includes('\n')) return false
        void editor.writeOverExample(copied)
        return true
      },
      // The undo of an on-screen keyboard or of the browser's own menu.
      beforeinput: ({ inputType }) => {
        if (inputType !== 'historyUndo' && inputType !== 'historyRedo') return false
        void (inputType === 'historyUndo' ? editor.undoEditor() : editor.redoEditor())
        return true
      },
    }),
    EditorView.domEventObservers({
      // Its last letters arrive before or after this, as the browser likes.
      compositionend: (_, view) =>
        void setTimeout(() => !view.composing && composedFrom !== undefined && report(view), 50),
    }),
    EditorView.updateListener.of(({ docChanged, selectionSet, transactions, view }) => {
      if (!docChanged && !selectionSet) return
      if (!transactions.some((transaction) => transaction.annotation(fromOutside))) report(view)
    }),
    dragOfSelection(editor.moveSelection),
    highlighting,
    textTheme,
  ]

  const stateOf = ({ value: { text, anchor, head } }: SongEdit) =>
    EditorState.create({ doc: text, selection: { anchor, head }, extensions })
  // A song that nobody has written in yet has its caret at its end, but is read from its beginning.
  const { value, history } = shown
  const isUntouched = history.entries.length < 2 && value.head === value.text.length
  const view = new EditorView({
    state: stateOf(shown),
    parent,
    scrollTo: EditorView.scrollIntoView(isUntouched ? 0 : value.head, { y: 'center' }),
  })

  const stopFollowing = effect(() => {
    const edit = editor.edit.value
    if (!edit || edit.value === shown.value) return
    const isOtherSong = edit.songId !== shown.songId
    shown = edit
    if (isOtherSong) return view.setState(stateOf(edit))
    const { text, anchor, head } = edit.value
    view.dispatch({
      changes: textDifference(view.state.doc.toString(), text),
      selection: { anchor, head },
      annotations: fromOutside.of(true),
      scrollIntoView: true,
    })
  })
  let focusedNext: EventTarget | null = null
  view.contentDOM.addEventListener('focusout', ({ relatedTarget }) => {
    focusedNext = relatedTarget
  })
  const detach = editor.attachText({
    element: view.contentDOM,
    focus: () => view.focus(),
    hadFocus: () => view.hasFocus || (focusedNext !== null && focusedNext === document.activeElement),
  })

  return () => {
    detach()
    stopFollowing()
    view.destroy()
  }
}
