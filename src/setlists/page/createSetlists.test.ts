/*
 * Plays setlists through a whole test window, from the actions down to the core. `openEvening`
 * builds a setlist from a string in which each letter is the title of a song, and `playing` tells
 * title and place, such as "b 2". The tests cover starting and stepping, turning pages across
 * songs, transposing, and changes with their undoing. Many calls end before the signals have
 * caught up, which is why `once` stands between an act and its check.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'

/** A window with a setlist of songs with these titles, which nobody has opened yet. */
async function openEvening(titles: string) {
  const appWindow = openTestWindow()
  const { core, setlists, songScreen } = appWindow
  const ids = new Map<string, string>()
  // One song for each different letter, but one entry for each letter: "abcb" makes three songs
  // and four entries, two of which share b.
  for (const title of new Set(titles))
    ids.set(title, await core.library.createSongFromText({ title, text: `[C]${title}` }))
  const setlistId = await core.setlists.createSetlist('Evening')
  const entryIds = await core.setlists.addSongsToSetlist(
    setlistId,
    [...titles].map((title) => ids.get(title)!),
  )
  // A computed signal follows its sources only while somebody subscribes. These stay subscribed
  // until the test ends, so that `.value` keeps up with the core.
  for (const shown of [setlists.entries, setlists.currentIndex, songScreen.openSong])
    onTestFinished(shown.subscribe(() => {}))
  return {
    ...appWindow,
    setlistId,
    entryIds,
    songId: (title: string) => ids.get(title)!,
    /** What plays now, and where in the setlist. */
    playing: async () => {
      const id = songScreen.selectedSongId.value
      // The selection changes before the song has been opened, so this waits until both mean the
      // same one. With no song at all, `undefined` meets `undefined`.
      const song = await once(songScreen.openSong, (song) => (song?.id ?? undefined) === id)
      // Places are counted from 1 here; a song outside the setlist has index -1 and reads as 0.
      return `${song?.title} ${setlists.currentIndex.value + 1}`
    },
    titles: () => setlists.entries.value?.map(({ title }) => title).join(''),
  }
}

test('a setlist that was never opened starts at once, and goes around past what is gone', async () => {
  const { core, setlists, setlistId, playing, songId, said, shell, songList } = await openEvening('abcb')
  // The first entry can no longer be played, so the start falls on the second.
  await core.library.moveSong(songId('a'), 'delete')
  await setlists.startSetlistPerformance(setlistId)
  expect([await playing(), shell.activeMainTab.value]).toEqual(['b 2', 'songs'])
  expect(songList.filter.value.setlistId).toBe(setlistId)

  const heard = [await playing()]
  for (let step = 0; step < 3; step++) {
    await setlists.stepSetlistEntry(1)
    heard.push(await playing())
  }
  // The last step goes from place 4 around the end, past a, to place 2. So a is passed over twice,
  // at the start and here, and `said` has two messages.
  expect(heard).toEqual(['b 2', 'c 3', 'b 4', 'b 2'])
  expect(said).toEqual(Array(2).fill('“a” is in the trash and was passed over.'))
})

test('after the last page comes the next song, and one press leads back; nobody is led away from a leader', async () => {
  // The first two entries share a song, so they can be told apart by their entry alone.
  const { setlists, setlistId, playing, theater, transport } = await openEvening('aab')
  const turned: string[] = []
  // `push` returns the new length, which is never below 0. So each command is noted, but only
  // "rewind" counts as done: every song behaves as if it had no further page.
  onTestFinished(theater.showPages((command) => turned.push(command) < 0 || command === 'rewind'))
  await setlists.startSetlistPerformance(setlistId)
  await playing()
  const press = async (page: 'next' | 'previous', times = 1) => {
    for (let time = 0; time < times; time++) theater.requestTheaterPage(page)
    // Rewinds again and again until that is the last command noted. `??` goes on to the check
    // because the request itself returns nothing.
    await vi.waitFor(() => theater.requestTheaterPage('rewind') ?? expect(turned.at(-1)).toBe('rewind'))
    return playing()
  }
  expect(await press('next')).toBe('a 1')
  theater.setTheaterMode(true)
  expect(await press('next', 2)).toBe('a 2')
  // Of the two quick presses only one "next" was noted, and the setlist moved on by one place, not
  // two.
  expect(turned).toEqual(['next', 'rewind', 'next', 'rewind', 'rewind'])
  // At the last song a further press changes nothing: turning pages never goes around, whatever
  // the preference for looping says.
  expect([await press('next', 2), await press('next')]).toEqual(['b 3', 'b 3'])
  expect([await press('previous', 2), await press('previous')]).toEqual(['a 2', 'a 1'])
  transport.transportFollowsLeader.value = true
  expect(await press('next')).toBe('a 1')
})

test('what is played from a setlist is transposed there alone', async () => {
  const { core, setlists, setlistId, songScreen, said, transposition } = await openEvening('ab')
  await setlists.startSetlistPerformance(setlistId)
  await transposition.setSongTransposeSteps(3)
  // The steps went to the entry being played. The song itself keeps 0, and the entry of b has none
  // of its own.
  expect(setlists.entries.value!.map(({ transposeSteps }) => transposeSteps)).toEqual([3, null])
  expect([transposition.effectiveTranspose.value, songScreen.openSong.value?.transposeSteps]).toEqual([3, 0])
  await setlists.stepSetlistEntry(1)
  expect(transposition.effectiveTranspose.value).toBe(0)
  // The song stays on the screen, but there are no entries any more. Stepping therefore ends
  // before it could say that there is nothing to play.
  setlists.stopSetlist()
  await core.songs.setSongTransposeSteps(songScreen.selectedSongId.value!, 1)
  expect(setlists.entries.value).toBeUndefined()
  // A pedal that means the next song has nothing to say outside of a setlist.
  await setlists.stepSetlistEntry(1)
  expect(said).toEqual([])
})

test('a song stays in tune in its setlist when its key is put right, and when its text is rewritten', async () => {
  const { core, setlists, setlistId, songScreen, songId, transposition } = await openEvening('ab')
  const [a, b] = [songId('a'), songId('b')]
  for (const id of [a, b]) await core.songs.setSongKey(id, 'C')
  // Added once the keys are known. They stand at places 2 and 3, counted from 0, behind the two
  // entries from `openEvening`.
  const entryIds = await core.setlists.addSongsToSetlist(setlistId, [a, b])
  await core.setlists.setSetlistEntryTranspose(entryIds[1]!, 3)
  setlists.selectSetlist(setlistId)
  const steps = async (place: number) => {
    // Waits for all four entries, or a place could be read from an older list.
    const entries = await once(setlists.entries, (entries) => entries?.length === 4)
    setlists.selectEntry(entries![place]!)
    await once(songScreen.openSong, (song) => song?.id === entries![place]!.songId)
    return transposition.effectiveTranspose.value
  }
  expect([await steps(2), await steps(3)]).toEqual([0, 3])

  await core.songs.setSongKey(a, 'G')
  await core.editor.keepDraft('window', b, { chordproText: '{key: F}\n[C]b', baseText: '[C]b' })
  await core.editor.saveDraft('window', b)
  // Neither a corrected key nor a rewritten text may shift what was set for the setlist.
  expect([await steps(2), await steps(3)]).toEqual([0, 3])

  await core.songs.setSongTransposeSteps(b, 2)
  await core.songs.applyTranspositionToSongText(b, { foldCapo: false })
  // The text of b now stands 2 steps higher, so the entry needs 3 - 2 = 1 to sound as before.
  expect(await steps(3)).toBe(1)
})

test('a setlist starts with its first song, goes on during the evening, and begins anew at the next one', async () => {
  const { setlists, setlistId, playing, songId, songScreen, transport } = await openEvening('abca')
  const start = async () => {
    await setlists.startSetlistPerformance(setlistId)
    return playing()
  }
  // Selected as a song, not as an entry. It is found at place 3, but does not count as played from
  // the setlist, so the start goes to place 1.
  songScreen.selectSong(songId('c'))
  setlists.filterBySetlist(setlistId)
  await once(setlists.entries, (entries) => entries?.length === 4)
  expect(await playing()).toBe('c 3')
  expect(await start()).toBe('a 1')

  setlists.openEntry(setlists.entries.value![3]!)
  // Looking at another song in between does not move the place: the start returns to the fourth
  // entry, not to b and not to the first a.
  songScreen.selectSong(songId('b'))
  expect(await start()).toBe('a 4')

  transport.commandTransport({ type: 'seek', position: 0.9 })
  // Only `Date` is faked, so that timers go on and the waiting still works. Seven hours later the
  // evening is over for `isUnderWay`.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 7 * 60 * 60 * 1000 })
  onTestFinished(() => void vi.useRealTimers())
  expect(await start()).toBe('a 1')
  // The song is a before and after, so opening it alone would not bring it back from 0.9. The
  // player has to send a stop.
  expect(transport.playbackTransport.value.position).toBe(0)
})

test('a removal that fails is not reported as done; one that works can be undone', async () => {
  const appWindow = await openEvening('abc')
  const { setlists, setlistId, entryIds, titles, said, pressUndo, lockLibrary } = appWindow
  setlists.selectSetlist(setlistId)
  await setlists.removeSetlistEntriesWithUndo(setlistId, [entryIds[1]!])
  expect([titles(), said]).toEqual(['ac', ['Removed from setlist']])
  pressUndo()
  await once(setlists.entries, () => titles() === 'abc')

  lockLibrary()
  // Both calls fail, yet neither rejects here: each failure ends up in `said`. The titles show
  // that the move was taken back as well.
  await setlists.removeSetlistEntriesWithUndo(setlistId, [entryIds[1]!])
  await setlists.moveSetlistSong(entryIds[0]!, 2)
  expect(titles()).toBe('abc')
  expect(said.slice(1)).toEqual(Array(2).fill(expect.stringContaining('in use by another program')))
})

test('a moved entry stands at its new place at once', async () => {
  const { setlists, setlistId, entryIds, titles } = await openEvening('abcd')
  setlists.selectSetlist(setlistId)
  await once(setlists.entries, (entries) => entries !== undefined)
  // Not awaited yet, so that the next check sees the order before the core has answered. The index
  // counts without the moved entry: a goes behind b and c.
  const stored = setlists.moveSetlistSong(entryIds[0]!, 2)
  expect(titles()).toBe('bcad')
  await stored
  expect(titles()).toBe('bcad')
})

test('deleting the setlist that is played leaves it, and "Undo" brings it back', async () => {
  const { core, setlists, setlistId, said, pressUndo, songList } = await openEvening('ab')
  await setlists.startSetlistPerformance(setlistId)
  await setlists.deleteSetlist(setlists.currentSetlist.value!)
  expect([setlists.selectedSetlistId.value, songList.filter.value.setlistId]).toEqual([undefined, null])
  expect(said).toEqual(['Evening deleted'])
  pressUndo()
  await once(setlists.selectedSetlistId, (id) => id === setlistId)

  // Another device does it.
  setlists.filterBySetlist(setlistId)
  // Goes past the action, so `stopSetlist` is not called. The effect in the player has to notice
  // that the listed setlist is gone and clear the filter.
  await core.setlists.deleteSetlist(setlistId)
  await once(songList.filter, (filter) => filter.setlistId === null)
})
