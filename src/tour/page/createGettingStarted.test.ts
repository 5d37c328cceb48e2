/*
 * Runs the milestones in a whole test window, polling where a tick has to travel through the
 * stored preferences.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'

test('a first step is ticked wherever it was done, and stays so until the list begins anew', async () => {
  const { gettingStarted, core, transposition, openNewSong } = openTestWindow()
  const done = () => [...gettingStarted.milestonesDone.value]
  expect(done()).toEqual([])
  await openNewSong()
  await expect.poll(done).toEqual(['addSong'])
  await transposition.transposeSongBy(2)
  await expect.poll(done).toEqual(['addSong', 'transposeSong'])

  await gettingStarted.dismissChecklist()
  await gettingStarted.showChecklistAgain()
  // Back at no transposition, the recorded tick must stay.
  await transposition.transposeSongBy(-2)
  expect(done()).toEqual(['addSong', 'transposeSong'])
  // Empties the record, yet "addSong" is back at once, because the song is still in the library.
  await gettingStarted.resetGettingStartedChecklist()
  await expect.poll(done).toEqual(['addSong'])

  await core.setlists.createSetlist('Tonight')
  await expect.poll(done).toEqual(['addSong', 'createSetlist'])
})
