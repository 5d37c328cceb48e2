/*
 * Deletes a song while its editor holds unsaved text, then checks that the stored song has the
 * text, that no dialog is open and that no draft is left.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { withCaretAt } from '../../editor/model/editorValue.ts'

test('a song goes to the trash with what was just written in it, and nobody is asked', async () => {
  const { changePreferences, openNewSong, editor, songActions, core, dialogs } = openTestWindow()
  // With autosave off, the typed text stays a draft until the deletion itself writes it.
  await changePreferences({ autosaveMode: 'off' })
  const song = await openNewSong('La')
  editor.openEditor()
  await once(editor.edit, (edit) => edit?.songId === song.id)
  editor.change('typed', withCaretAt('La la', 5))
  await songActions.deleteSongFromList(song)
  const deleted = await once(mirrorOf(core.songs.song, song.id), (song) => song?.deletedAt !== null)
  expect(deleted?.chordproText).toBe('La la')
  expect([dialogs.shown.value, editor.songEditDrafts.value.size]).toEqual([[], 0])
})
