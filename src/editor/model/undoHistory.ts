import type { SongProperties } from '../../song/model/songPropertyChange.ts'
import type { EditorValue } from './editorValue.ts'

interface EditorHistoryEntry {
  readonly value: EditorValue
  /** Key, transposition and capo at that time, on both sides of a step that changed them along with the text. */
  readonly properties?: SongProperties
}

/** The states of one song's text between which undo and redo move. */
export interface UndoHistory {
  readonly entries: readonly EditorHistoryEntry[]
  readonly index: number
  /** When the current entry was last typed into; typing that goes on soon belongs to it. */
  readonly typedAt?: number
}

const longestHistory = 80

/** In milliseconds; after a longer pause a new step begins. */
const typingPause = 420

const startHistory = (value: EditorValue): UndoHistory => ({ entries: [{ value }], index: 0 })

/** `before` is the state that the step began with: undo brings its selection back too. */
export function pushEditorHistoryValue(
  { entries, index }: UndoHistory,
  before: EditorValue,
  value: EditorValue,
  properties?: { readonly before: SongProperties; readonly after: SongProperties },
): UndoHistory {
  const left = { ...entries[index], value: before, ...(properties && { properties: properties.before }) }
  const reached = { value, ...(properties && { properties: properties.after }) }
  const kept = [...entries.slice(0, index), left, reached].slice(-longestHistory)
  return { entries: kept, index: kept.length - 1 }
}

export function recordTypedEditorValue(
  history: UndoHistory,
  before: EditorValue,
  value: EditorValue,
  now: number,
): UndoHistory {
  const goesOn = history.typedAt !== undefined && now - history.typedAt < typingPause
  return {
    ...(goesOn ? amendEntry(history, value) : pushEditorHistoryValue(history, before, value)),
    typedAt: now,
  }
}

/** Another value for the current state; it is no step of its own. */
export const amendEntry = ({ entries, index }: UndoHistory, value: EditorValue): UndoHistory => ({
  entries: entries.with(index, { ...entries[index], value }),
  index,
})

/** One step back or forward, and what else of the song it takes back; undefined when there is none. */
export function moveInHistory(
  { entries, index }: UndoHistory,
  step: -1 | 1,
): { readonly history: UndoHistory; readonly properties: SongProperties | undefined } | undefined {
  const entry = entries[index + step]
  return (
    entry && {
      history: { entries, index: index + step },
      properties: entries[index]!.properties && entry.properties,
    }
  )
}

/**
 * After the song was changed elsewhere: each state as it would be with that change in it. One that cannot be is gone.
 * The current one is given.
 */
export function rebaseHistory(
  { entries, index }: UndoHistory,
  current: EditorValue,
  rebase: (value: EditorValue) => EditorValue | undefined,
): UndoHistory {
  const rebaseAll = (part: readonly EditorHistoryEntry[]) =>
    part.flatMap((entry) => {
      const value = rebase(entry.value)
      return value ? { ...entry, value } : []
    })
  const earlier = rebaseAll(entries.slice(0, index))
  return {
    entries: [...earlier, { ...entries[index], value: current }, ...rebaseAll(entries.slice(index + 1))],
    index: earlier.length,
  }
}

/** For a song that opens again: what was done before can still be undone, if its text is among it. */
export function syncHistoryAfterLoad(history: UndoHistory | undefined, value: EditorValue): UndoHistory {
  const index = history?.entries.findIndex((entry) => entry.value.text === value.text) ?? -1
  return history && index >= 0 ? amendEntry({ ...history, index }, value) : startHistory(value)
}
