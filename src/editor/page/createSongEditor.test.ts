/*
 * Runs the editor in a test window against a core that stores songs, and checks how typing, saving
 * and changes from elsewhere meet. Each case opens a song through openEditor, writes into it, and
 * then waits until a signal or the mirrored song holds the expected value. Dialogs are answered by
 * calling onAnswer of their content. Fixed pauses stand only where nothing may happen, as there is
 * no signal to wait for.
 */
import type { ReactElement } from 'react'
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { withCaretAt } from '../model/editorValue.ts'

/** A window in which somebody writes in a song. */
async function openEditor(text: string, preferences: Partial<UiPreferences> = {}) {
  // Autosave is 'immediate' unless a case says otherwise, so a typed text is saved after a delay
  // of 0 ms.
  const appWindow = openTestWindow()
  const { editor, core, dialogs } = appWindow
  await appWindow.changePreferences({ autosaveMode: 'immediate', ...preferences })
  const { id } = await appWindow.openNewSong(text)
  editor.openEditor()
  // Until the edit holds the new song, editor.change would drop what is typed.
  await once(editor.edit, (edit) => edit?.songId === id)
  return {
    ...appWindow,
    id,
    // The caret ends behind the text, outside of a directive in the header, so that saving may
    // move that directive into its field.
    type: (text: string) => editor.change('typed', withCaretAt(text, text.length)),
    written: () => editor.edit.peek()?.value.text,
    isStored: (songId: string, text: string) =>
      once(mirrorOf(core.songs.song, songId), (song) => song?.chordproText === text),
    /** Another window, or another device, saves a text. */
    writeElsewhere: async (baseText: string, chordproText: string) => {
      await core.editor.keepDraft('other', id, { chordproText, baseText })
      await core.editor.saveDraft('other', id)
    },
    answer: async (choice: unknown) => {
      const shown = await once(dialogs.shown, (shown) => shown.some(({ open }) => open))
      const { props } = shown.at(-1)!.content as ReactElement<{ onAnswer: (choice: unknown) => void }>
      props.onAnswer(choice)
    },
  }
}

test('what is typed while a save runs is saved next, and a moved field leaves the text under the hand', async () => {
  const { id, type, written, isStored, editor } = await openEditor('La')
  type('{capo: 3}\nLa la')
  // The second text must fall into the running save; without this wait both could go out as one.
  await once(editor.songsBeingSaved, (songs) => songs.has(id))
  type('{capo: 3}\nLa la la')
  await isStored(id, 'La la la')
  // The song may hold the text before the editor has taken the result over; the new base shows
  // that it has.
  await once(editor.edit, (edit) => edit?.baseText === 'La la la')
  expect(written()).toBe('La la la')
})

test('a song that opens while the one before is saved keeps its own text', async () => {
  const { id, type, written, isStored, openNewSong, editor } = await openEditor('One')
  type('One more')
  const other = await openNewSong('Two')
  await isStored(id, 'One more')
  await once(editor.edit, (edit) => edit?.songId === other.id)
  expect(written()).toBe('Two')
  await isStored(other.id, 'Two')
})

test('what was written can be taken back without the editor, also after other songs', async () => {
  const { id, type, isStored, openNewSong, songScreen, editor } = await openEditor('One')
  type('One more')
  editor.toggleSongEditor()
  await isStored(id, 'One more')
  await openNewSong('Two')
  songScreen.selectSong(id)
  // The history outlives the change of song: two entries are enough to load the text again
  // although the editor is closed.
  await once(editor.canUndo, Boolean)
  void editor.undoEditor()
  await isStored(id, 'One')
})

test('a key that another window sets comes into the text; its other words are a question, once', async () => {
  const { id, type, written, isStored, writeElsewhere, said, answer, editor } =
    await openEditor('{key: C}\nLa')
  await writeElsewhere('{key: C}\nLa', '{key: D}\nLa')
  await once(editor.edit, (edit) => edit?.value.text === '{key: D}\nLa')

  type('{key: D}\nMine')
  await writeElsewhere('{key: D}\nLa', '{key: D}\nTheirs')
  // Both texts meet the same stored one, so the key of the conflict stays the same and one message
  // is enough.
  type('{key: D}\nMine!')
  type('{key: D}\nMine!!')
  await expect.poll(() => said).toHaveLength(1)
  expect(said[0]).toContain('was changed elsewhere while you were editing')
  expect(written()).toBe('{key: D}\nMine!!')

  // Saved by hand, the conflict opens the dialog instead of a snack bar. The promise is awaited
  // only after the answer, as it may depend on it.
  const saving = editor.saveSongDrafts()
  await answer('keepMine')
  await saving
  await isStored(id, '{key: D}\nMine!!')
})

test('words typed in a song that is deleted elsewhere are offered as a new one', async () => {
  // The delay leaves the words waiting in the draft while the song is deleted.
  const { id, type, answer, core, songScreen, editor } = await openEditor('La', { autosaveMode: 'debounced' })
  type('La la')
  await core.library.moveSong(id, 'delete')
  await core.library.purgeSong(id)
  await answer('keep')
  const kept = await once(songScreen.openSong, (song) => song?.chordproText === 'La la')
  expect(kept).toMatchObject({ title: 'Amber Road' })
  await once(editor.songEditDrafts, (drafts) => !drafts.has(id))
})

test('an applied transposition is taken back in the editor, key and capo included, also when it was closed', async () => {
  const { id, answer, songScreen, editor, isStored, core, transposition } = await openEditor('[C]La')
  editor.toggleSongEditor()
  await core.songs.applySongProperties(id, { songKey: 'C', capo: 2, transposeSteps: 2 })
  await once(transposition.effectiveTranspose, (steps) => steps === 2)
  const applying = transposition.applyTransposition()
  await answer({ foldCapo: true })
  await applying
  await isStored(id, '[D]La')

  editor.openEditor()
  await editor.undoEditor()
  await isStored(id, '[C]La')
  // Undoing stores the text first and the properties after it, so the steps have to be waited for
  // separately.
  await once(songScreen.storedSong, (song) => song?.transposeSteps === 2)
  expect(songScreen.storedSong.peek()).toMatchObject({ songKey: 'C', capo: 2 })
})

test('whoever saves by hand is asked before another song opens, and may come back', async () => {
  const { id, type, answer, openNewSong, songScreen, dialogs, editor } = await openEditor('La', {
    autosaveMode: 'off',
  })
  type('La la')
  await openNewSong('Other')
  const shown = await once(dialogs.shown, (shown) => shown.length > 0)
  // Dismissing is no answer: the song comes back with its draft, and the stored text is still
  // 'La'.
  shown.at(-1)!.dismiss()
  await once(songScreen.openSong, (song) => song?.id === id)
  expect(songScreen.openSong.peek()?.chordproText).toBe('La la')

  songScreen.selectSong(undefined)
  await answer('dontSave')
  await once(editor.songEditDrafts, (drafts) => !drafts.has(id))
})

test('a phone that is put away saves what waits, and so does going on stage', async () => {
  const { id, type, isStored, browser, changePreferences, theater } = await openEditor('La', {
    autosaveMode: 'off',
  })
  type('La la')
  browser.isTouched.value = true
  browser.isVisible.value = false
  await isStored(id, 'La la')

  // An hour of delay rules out the timer: only the stage can have caused this save.
  await changePreferences({ autosaveMode: 'debounced', autoSaveSeconds: 3600 })
  type('La la la')
  theater.toggleTheaterMode()
  await isStored(id, 'La la la')
})

test('a directive that becomes a field is left alone until the caret has moved on', async () => {
  const { id, editor, written, isStored, core } = await openEditor('La')
  // Position 8 lies between the 1 and the closing brace. A save now would take the capo as 1 while
  // 12 is being typed.
  editor.change('typed', withCaretAt('{capo: 1}\nLa', 8))
  editor.change('typed', withCaretAt('{capo: 12}\nLa', 9))
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(written()).toBe('{capo: 12}\nLa')
  // The text is the same and only the caret moves, to the start of 'La'. Because a save was put
  // off, this is enough to start it again.
  editor.change('typed', withCaretAt('{capo: 12}\nLa', 11))
  await once(mirrorOf(core.songs.song, id), (song) => song?.capo === 12)
  await isStored(id, 'La')
})

test('a word that an input method composes is saved, but the text around it stays until it is settled', async () => {
  const { id, editor, written, isStored } = await openEditor('La')
  const compose = (text: string, from: number) =>
    editor.change('typed', { ...withCaretAt(text, text.length), composing: { from, to: text.length } })
  compose('La に', 3)
  await isStored(id, 'La に')
  // The composed word starts at 13, after nine characters of directive, the line break and 'La '.
  // Removing the directive would shift it under the input method, so the text has to wait.
  compose('{capo: 1}\nLa に', 13)
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(written()).toBe('{capo: 1}\nLa に')
  editor.change('typed', withCaretAt('{capo: 1}\nLa 日', 14))
  await isStored(id, 'La 日')
})

test('what a songbook writes into the open song comes into the editor, and no older text comes back', async () => {
  const { id, type, written, isStored, printing } = await openEditor('La')
  type('La la')
  await isStored(id, 'La la')
  printing.writeSongText(id, { text: '{new_page}\nLa la', baseText: 'La la' })
  // No wait is needed: the editor subscribes to the drafts and has the text as soon as it is
  // written there.
  expect(written()).toBe('{new_page}\nLa la')
  expect(await printing.saveSongText(id)).toBe(true)
  type(`${written()} la`)
  await isStored(id, '{new_page}\nLa la la')
})
