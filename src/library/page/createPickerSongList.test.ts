/*
 * Checks how the picker's list depends on the library's filter, by changing that filter and
 * waiting for the picker to show the expected titles. The steps build on each other: the setlist
 * stays chosen while the search is set, and both still stand when the preference changes.
 */
import { expect, onTestFinished, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import { songsOf } from './createFilteredSongs.ts'
import { createPickerSongList } from './createPickerSongList.ts'

test('songs to pick are filtered as the library is, but never by a setlist; or they are kept apart', async () => {
  const appWindow = openTestWindow()
  const { core, songList, changePreferences } = appWindow
  for (const title of ['Amber', 'Blue']) await core.library.createSongFromText({ title, text: '' })
  const picker = createPickerSongList(appWindow)
  const shows = async (titles: readonly string[]) => {
    const found = await once(
      picker.value.filteredSongs,
      (found) =>
        songsOf(found)
          .map(({ title }) => title)
          .join() === titles.join(),
    )
    return found!.places.length
  }
  onTestFinished(picker.subscribe(() => {}))

  // The setlist has no songs, so a picker that followed it would show none instead of two.
  songList.changeFilter({ setlistId: await core.setlists.createSetlist('Empty') })
  expect(await shows(['Amber', 'Blue'])).toBe(2)
  songList.changeFilter({ search: 'blue' })
  expect(await shows(['Blue'])).toBe(1)
  // The search for "blue" is still set in the library; both titles return because the picker now
  // uses a filter of its own.
  await changePreferences({ separateFiltersPerTab: true })
  expect(await shows(['Amber', 'Blue'])).toBe(2)
})
