import { mergeSongTexts } from '../../song/model/mergeSongTexts.ts'
import { stripStyleDirectivesText } from '../../song/model/parseStyleDirectives.ts'
import type { SongProperties } from '../../song/model/songPropertyChange.ts'
import { type EditorValue, withCaretAt } from './editorValue.ts'
import { withTextKeepingSelection } from './textDifference.ts'
import {
  amendEntry,
  moveInHistory,
  pushEditorHistoryValue,
  rebaseHistory,
  recordTypedEditorValue,
  syncHistoryAfterLoad,
  type UndoHistory,
} from './undoHistory.ts'

/** One song's text while it is written. Each window has its own; the core keeps safe what is not saved yet. */
export interface SongEdit {
  readonly songId: string
  readonly value: EditorValue
  /** The song's text as this edit knows it: what differs from it waits to be saved, and is the draft. */
  readonly baseText: string
  readonly history: UndoHistory
}

interface Consequences {
  /** A step of its own, a part of what is being typed, or a state that is put right. */
  readonly undo: 'step' | 'typing' | 'amended'
  /** The song is saved soon, if the musician wants that. */
  readonly saves: boolean
  /** The song holds this text already, so that no draft is left. */
  readonly isBase: boolean
}

/** All ways in which the text changes, and what follows from each. */
export const textChanges = {
  typed: { undo: 'typing', saves: true, isBase: false },
  /** Snippets, replacements, words that were dragged, chords that were moved over the lyrics. */
  edited: { undo: 'step', saves: true, isBase: false },
  /** What was saved was tidied on the way. */
  tidied: { undo: 'amended', saves: false, isBase: true },
  /** The musician takes the song's newer text in place of this one, and may think better of it. */
  givenUp: { undo: 'step', saves: false, isBase: true },
} as const satisfies Readonly<Record<string, Consequences>>

export type TextChange = keyof typeof textChanges

/** A difference in blank space around the song is none. */
export const isUnsaved = ({ value, baseText }: Pick<SongEdit, 'value' | 'baseText'>): boolean =>
  value.text.trim() !== baseText.trim()

/** `unsavedText` is what was written earlier and never saved. */
export function openSongEdit(
  songId: string,
  storedText: string,
  unsavedText = storedText,
  history?: UndoHistory,
): SongEdit {
  const value = withCaretAt(unsavedText, unsavedText.length)
  return { songId, value, baseText: storedText, history: syncHistoryAfterLoad(history, value) }
}

export function changeText(edit: SongEdit, change: TextChange, value: EditorValue, now: number): SongEdit {
  if (value.text === edit.value.text) return { ...edit, value }
  const { undo, isBase } = textChanges[change]
  const histories = {
    typing: () => recordTypedEditorValue(edit.history, edit.value, value, now),
    step: () => pushEditorHistoryValue(edit.history, edit.value, value),
    amended: () => amendEntry(edit.history, value),
  }
  return { ...edit, value, history: histories[undo](), baseText: isBase ? value.text : edit.baseText }
}

/** Undefined when there is nothing to undo or redo. */
export function undoChange(edit: SongEdit, step: -1 | 1) {
  const moved = moveInHistory(edit.history, step)
  if (!moved) return undefined
  const { history, properties } = moved
  return { edit: { ...edit, value: history.entries[history.index]!.value, history }, properties }
}

/**
 * The song holds another text now. What was changed there and what is written here both stay, also for those who undo;
 * undefined when they contradict each other.
 */
export function rebaseUnsavedEditOnNewerRow(
  edit: SongEdit,
  newer: string,
  stripsFields: boolean,
): SongEdit | undefined {
  const tidy = (text: string) => stripStyleDirectivesText(text, stripsFields)
  if (tidy(newer) === tidy(edit.baseText)) return edit
  if (tidy(newer) === tidy(edit.value.text)) return { ...edit, baseText: edit.value.text }
  return mergeText(edit, newer, stripsFields)
}

/** `sentText` was saved, perhaps while somebody typed on, and the song holds `savedText` for it. */
export function rebaseEditorTextOnSaved(
  edit: SongEdit,
  sentText: string,
  savedText: string,
  stripsFields: boolean,
): SongEdit {
  const saved = { ...edit, baseText: sentText }
  if (savedText === sentText) return saved
  // An empty line at the end may be the one in which the musician goes on.
  const blank = /\s*$/.exec(sentText)![0]
  return mergeText(saved, savedText.trimEnd() + blank, stripsFields) ?? saved
}

function mergeText(edit: SongEdit, newer: string, stripsFields: boolean): SongEdit | undefined {
  const merge = (value: EditorValue) => {
    const { conflict, text } = mergeSongTexts(stripsFields, edit.baseText, value.text, newer)
    return conflict ? undefined : withTextKeepingSelection(value, text)
  }
  const value = isUnsaved(edit) ? merge(edit.value) : withTextKeepingSelection(edit.value, newer)
  return value && { ...edit, value, baseText: newer, history: rebaseHistory(edit.history, value, merge) }
}

/** Every chord was rewritten at the musician's wish, and key and capo with them: one step takes it all back. */
export function takeRewrittenText(
  edit: SongEdit,
  text: string,
  properties: { readonly before: SongProperties; readonly after: SongProperties },
): SongEdit {
  const value = withTextKeepingSelection(edit.value, text)
  return {
    ...edit,
    value,
    baseText: text,
    history: pushEditorHistoryValue(edit.history, edit.value, value, properties),
  }
}
