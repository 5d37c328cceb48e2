/*
 * Drives a whole window through openTestWindow and checks what its features do together. The first
 * two tests call the window's named actions and read the signals they change. The last runs each
 * entry of the module's own actions table against a locked library and expects a notice, a log
 * line and an unchanged song.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { SongListRow } from '../../library/model/songListRow.ts'

type TestWindow = ReturnType<typeof openTestWindow>

/**
 * Waits until the new song stands first in the filtered list, because some actions need its row
 * and not only its id.
 */
async function openSongOfList(appWindow: TestWindow): Promise<SongListRow> {
  const { id } = await appWindow.openNewSong()
  const found = await once(appWindow.songList.filteredSongs, (found) => found?.items.at(0)?.id === id)
  return found!.items.at(0)!
}

/** What a musician asks for that writes into the library. */
const actions: Readonly<Record<string, (appWindow: TestWindow, song: SongListRow) => unknown>> = {
  rate: ({ songActions }, song) => songActions.rateSong(song, 4),
  'set the status': ({ songActions }, { id }) => songActions.writeSongWorkflowStatus(id, 1),
  archive: ({ songActions }, song) => songActions.archiveSong(song),
  delete: ({ songActions }, song) => songActions.deleteSongFromList(song),
  'delete ticked ones': ({ songActions }, { id }) => songActions.moveTickedSongs([id], 'delete'),
  transpose: ({ transposition }) => transposition.transposeSongBy(2),
  enlarge: ({ songStyle }) => songStyle.setSongDisplayScale(1.5),
  'set the capo': ({ transposition }, { id }) => transposition.setSongCapo(id, 3),
  'set the key': ({ transposition }, { id }) => transposition.setSongKey(id, 'A'),
}

test('pedals and remote controls find by name what keys and taps do', async () => {
  const appWindow = openTestWindow()
  const { actions, theater, transposition, transport } = appWindow
  const after = (name: string) => {
    // The result is not awaited: the signals must have changed by the time the call returns.
    actions[name]!()
    const { phase } = transport.playbackTransport.value
    return [theater.theaterMode.value, phase, transposition.effectiveTranspose.value]
  }
  // With no song open, neither action may change anything; the same playPause starts playback once
  // a song is there.
  expect(after('togglePresentation')).toEqual([false, 'stopped', 0])
  expect(after('playPause')).toEqual([false, 'stopped', 0])

  await appWindow.openNewSong()
  expect(after('theaterModeOn')).toEqual([true, 'stopped', 0])
  expect(after('playPause')).toEqual([true, 'playing', 0])
  expect(after('transposeUp')).toEqual([true, 'playing', 1])
  expect(after('stop')).toEqual([true, 'stopped', 1])
})

test('the next and the previous song of the list can be asked for; beyond its ends nothing happens', async () => {
  const appWindow = openTestWindow()
  const { actions, songScreen, songList } = appWindow
  await appWindow.openNewSong()
  await appWindow.openNewSong()
  const found = await once(songList.filteredSongs, (found) => found?.items.length === 2)
  const [first, second] = [0, 1].map((place) => found!.items.at(place)!.id)
  songScreen.selectSong(first)
  // Each step starts where the last one ended. The first previousSong is already at the top and
  // the second nextSong already at the end, so both leave the selection as it is.
  for (const [name, expected] of [
    ['previousSong', first],
    ['nextSong', second],
    ['nextSong', second],
    ['previousSong', first],
  ] as const) {
    actions[name]!()
    expect([name, songScreen.selectedSongId.value]).toEqual([name, expected])
  }
})

test.each(Object.keys(actions))('with a locked library, to %s tells why it did not work', async (name) => {
  const appWindow = openTestWindow()
  const song = await openSongOfList(appWindow)
  const shown = () => {
    const { openSong } = appWindow.songScreen
    const { effectiveSongDisplayStyle } = appWindow.songStyle
    const { effectiveTranspose } = appWindow.transposition
    return [openSong.value as Song, effectiveTranspose.value, effectiveSongDisplayStyle.value]
  }
  // Taken before the lock, so that a change shown early and not taken back, such as a
  // transposition going from 0 to 2, fails the last comparison.
  const before = shown()
  appWindow.lockLibrary()
  await actions[name]!(appWindow, song)
  expect(appWindow.said).toEqual([expect.stringContaining('Your library is in use by another program')])
  expect(appWindow.logged.join()).toContain('action failed action=')
  expect(shown()).toEqual(before)
})
