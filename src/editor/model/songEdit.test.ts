/*
 * Checks the life of a song being edited: typing, undo and redo, what counts as unsaved, merging a
 * newer stored text, and reopening with an earlier history. Every change returns a new SongEdit,
 * so a test can branch from one state several times. Times are passed in as numbers, which lets
 * the tests decide where a pause falls.
 */
import { expect, test } from 'vitest'
import { type EditorValue, withCaretAt } from './editorValue.ts'
import {
  changeText,
  isUnsaved,
  openSongEdit,
  rebaseUnsavedEditOnNewerRow,
  type SongEdit,
  takeRewrittenText,
  undoChange,
} from './songEdit.ts'

/** "a|b" is a text with the caret behind its "a", "a|b|" one with "b" selected. */
function written(marked: string): EditorValue {
  const [before = '', selected = '', after] = marked.split('|')
  if (after === undefined) return withCaretAt(before + selected, before.length)
  return { text: before + selected + after, anchor: before.length, head: before.length + selected.length }
}

/**
 * Prints the anchor first, so this notation suits only selections that run forwards.
 */
const shown = ({ value: { text, anchor, head } }: SongEdit) =>
  anchor === head
    ? `${text.slice(0, head)}|${text.slice(head)}`
    : `${text.slice(0, anchor)}|${text.slice(anchor, head)}|${text.slice(head)}`

const type = (edit: SongEdit, marked: string, now: number) => changeText(edit, 'typed', written(marked), now)
/**
 * Undefined when there is no step left in that direction.
 */
const undo = (edit: SongEdit) => undoChange(edit, -1)?.edit
const redo = (edit: SongEdit) => undoChange(edit, 1)?.edit

test('undo takes back what was typed without a pause, with the caret where it stood, and redo brings all of it', () => {
  // Moves only the caret to the front, so the last undo has to bring it back there.
  let edit = changeText(openSongEdit('song', 'La'), 'typed', written('|La'), 0)
  // Typed at 0, 400 and 800, these three form one step; the change at 5000 comes after a pause and
  // starts another.
  for (const [at, marked] of ['T|La', 'Tr|La', 'Tra|La'].entries()) edit = type(edit, marked, at * 400)
  edit = type(edit, 'Tra |La', 5000)

  const once = undo(edit)!
  expect(shown(once)).toBe('Tra|La')
  const twice = undo(once)!
  expect(shown(twice)).toBe('|La')
  expect(undo(twice)).toBeUndefined()
  expect(shown(redo(redo(twice)!)!)).toBe('Tra |La')

  // Typing after an undo discards the steps that could have been redone.
  const other = type(twice, 'O|La', 5001)
  expect(redo(other)).toBeUndefined()
  expect(shown(undo(other)!)).toBe('|La')
})

test('what differs from the song waits to be saved, blank space around it apart', () => {
  const edit = openSongEdit('song', 'La\n')
  expect(isUnsaved(type(edit, '\nLa \n\n|', 0))).toBe(false)
  const typed = type(edit, 'La la|', 0)
  expect(isUnsaved(typed)).toBe(true)
  // Tidying does not count as saving: "La la" still differs from the base "La", and only a text
  // equal to the base is settled.
  expect(isUnsaved(changeText(typed, 'tidied', written('La la|'), 1))).toBe(true)
  expect(isUnsaved(changeText(typed, 'tidied', written('La|'), 1))).toBe(false)

  const givenUp = changeText(typed, 'givenUp', written('Newer|'), 1)
  expect(isUnsaved(givenUp)).toBe(false)
  // Undo brings back the words that were given up, but the base stays the newer text, so they are
  // compared with that.
  expect(undo(givenUp)).toMatchObject({ baseText: 'Newer', value: { text: 'La la' } })
})

test('a key that is changed elsewhere comes into the text that is being written, and no undo brings the old one back', () => {
  const edit = type(openSongEdit('song', '{key: C}\nLa'), '{key: C}\nLa la|', 0)
  const merged = rebaseUnsavedEditOnNewerRow(edit, '{key: Bb}\nLa', false)!
  expect(shown(merged)).toBe('{key: Bb}\nLa la|')
  // The new key is in the earlier step as well, so undo takes back only the typed words.
  expect(shown(undo(merged)!)).toBe('{key: Bb}\nLa|')

  // Both sides changed the same line, so there is no merge.
  expect(rebaseUnsavedEditOnNewerRow(edit, '{key: C}\nOh', false)).toBeUndefined()
  const unchanged = changeText(openSongEdit('song', 'La\nla'), 'typed', written('La\nl|a'), 0)
  // Nothing was typed here, only the caret moved; it goes from offset 4 to 7, past the three
  // characters added before it.
  expect(shown(rebaseUnsavedEditOnNewerRow(unchanged, 'Oh\nLa\nla', false)!)).toBe('Oh\nLa\nl|a')
})

test('an applied transposition is one step, and only that step carries key and capo', () => {
  const before = { songKey: 'C', capo: 2, transposeSteps: 2 }
  const after = { songKey: 'D', capo: 2, transposeSteps: 0 }
  const opened = type(openSongEdit('song', '[C]La'), '[C]La la|', 0)
  // Tidying to the same text must not add a step, or the undo counts below would be off.
  const saved = changeText(opened, 'tidied', opened.value, 0)
  const edit = type(takeRewrittenText(saved, '[D]La la', { before, after }), '[D]La la la|', 10_000)

  const untyped = undoChange(edit, -1)!
  // The first undo takes back only the later typing; the second one crosses the transposition and
  // returns the old key and capo.
  expect(untyped.properties).toBeUndefined()
  const undone = undoChange(untyped.edit, -1)!
  expect([shown(undone.edit), undone.properties]).toEqual(['[C]La la|', before])
  expect(undoChange(undone.edit, 1)!.properties).toEqual(after)
  expect(undoChange(undone.edit, -1)!.properties).toBeUndefined()
})

test('a song that opens again goes on with its steps, if its text is still one of them', () => {
  const { history } = type(openSongEdit('song', 'La'), 'La la|', 0)
  expect(shown(undo(openSongEdit('song', 'La la', undefined, history))!)).toBe('La|')
  // "Oh" is not among the texts of the history, so the song opens with nothing to undo.
  expect(undo(openSongEdit('song', 'Oh', undefined, history))).toBeUndefined()
})
