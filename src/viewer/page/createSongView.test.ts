/*
 * Opens a fresh test window in each test, acts through the parts of its song view and reads their
 * signals to see what the musician would get. Playback, theater mode, style, transposition and
 * drafts are checked together, because a change in one often arrives through another. Signals that
 * change within the window are read straight after the call, while stored changes are awaited
 * first.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import { createSongView } from './createSongView.tsx'

test('a song that plays moves on by itself; one whose pages are turned by hand begins anew, and stays', async () => {
  const { changePreferences, openNewSong, transport } = openTestWindow()
  await openNewSong()
  // The song opens in real time, but the faked clock must be there before playback: starting it
  // reads `performance.now()` and sets the interval that moves the position.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  transport.applyTransportCommand('playPause')
  vi.advanceTimersByTime(90_000)
  expect(transport.playbackTransport.value.position).toBeCloseTo(0.5)

  // A new mode seeks to 0, and one that begins with `manual` also halts the clock, while the phase
  // stays `playing`.
  void changePreferences({ theaterAdvanceMode: 'manualPageTurn' })
  vi.advanceTimersByTime(9_000)
  expect(transport.playbackTransport.value).toMatchObject({ phase: 'playing', position: 0 })
})

test('a song that gets another play time goes on from where it is', async () => {
  const { songScreen, openNewSong, transport } = openTestWindow()
  const { id } = await openNewSong()
  transport.commandTransport({ type: 'seek', position: 0.25 })
  transport.applyTransportCommand('play')
  // The new settings come back through `openSong`. Its id is the known one, so the transport gets
  // `change` and not `open`.
  await transport.applyPlaybackSettingsChange({ playbackDuration: 600_000 })
  const { settings, phase, position } = transport.playbackTransport.value
  expect([settings.playbackDuration, phase]).toEqual([600_000, 'playing'])
  // Real time passes here, so the position may have moved a little past 0.25.
  expect(position).toBeCloseTo(0.25)
  expect(songScreen.openSong.value).toMatchObject({ id, playtime: 600 })
})

test('a song that plays waits while another area is in its place', async () => {
  const { shell, openNewSong, transport } = openTestWindow()
  await openNewSong()
  transport.applyTransportCommand('play')
  shell.selectHomeTab('chords')
  expect(transport.playbackTransport.value.phase).toBe('paused')
})

test('the screen stays on in theater mode, while somebody sees the window and wants it', () => {
  const { changePreferences, browser, theater } = openTestWindow()
  const isAwake = [browser.isAwake.value]
  const step = (change: () => void) => {
    change()
    // Read without waiting, so each step has to take effect synchronously.
    isAwake.push(browser.isAwake.value)
  }
  step(() => theater.setTheaterMode(true))
  step(() => void changePreferences({ keepAwakeDuringTheater: false }))
  step(() => void changePreferences({ keepAwakeDuringTheater: true }))
  step(() => {
    browser.isVisible.value = false
  })
  step(() => {
    browser.isVisible.value = true
  })
  step(() => theater.setTheaterMode(false))
  // The first value precedes all steps. Theater mode, the preference and visibility must all hold,
  // so losing one gives false and its return gives true.
  expect(isAwake).toEqual([false, true, false, true, false, true, false])
})

test('who saves by hand sees the change at once, and the core gets it with "Save"', async () => {
  const appWindow = openTestWindow()
  const { core, said, songStyle } = appWindow
  const { id } = await appWindow.openNewSong()
  await appWindow.changePreferences({ autosaveMode: 'off' })
  await songStyle.setSongDisplayScale(1.5)
  expect(songStyle.effectiveSongDisplayStyle.value.scale).toBe(1.5)
  expect(appWindow.drafts.songEditDrafts.value.has(id)).toBe(true)

  await appWindow.drafts.saveSongDrafts()
  expect([appWindow.drafts.songEditDrafts.value.size, said]).toEqual([0, ['Saved']])
  // The answer is not used; the round trip gives a late update from the core the chance to undo
  // the scale.
  await core.app.about()
  expect(songStyle.effectiveSongDisplayStyle.value.scale).toBe(1.5)
})

test('a preview has its own song, key and theater mode, and the window keeps its own', async () => {
  const appWindow = openTestWindow()
  const { songScreen, openNewSong, theater, transposition } = appWindow
  const first = await openNewSong()
  const preview = createSongView(appWindow)
  // A listener holds the preview's song for the whole test, as a screen would.
  onTestFinished(preview.songScreen.openSong.subscribe(() => {}))
  const second = await openNewSong('[A]Blue [D]harbour')
  preview.songScreen.selectSong(first.id)
  // Needs the selection above: without a selected song, transposing returns early. The steps go to
  // the first song, so the window's second one stays at 0.
  await preview.transposition.transposeSongBy(2)
  theater.setTheaterMode(true)
  expect([preview.songScreen.openSong.value?.id, songScreen.openSong.value?.id]).toEqual([
    first.id,
    second.id,
  ])
  expect([preview.transposition.effectiveTranspose.value, transposition.effectiveTranspose.value]).toEqual([
    2, 0,
  ])
  expect(preview.theater.theaterMode.value).toBe(false)
})

test('what a finger pulls shows at once, and is stored when it lifts', async () => {
  const { songScreen, drafts, core, openNewSong, songStyle } = openTestWindow()
  const { effectiveSongDisplayStyle, settledSongStyle, previewSongStyle } = songStyle
  // Without an open song there is nothing to preview, and the scale stays 1.
  previewSongStyle({ scale: 3 })
  expect(effectiveSongDisplayStyle.value.scale).toBe(1)

  const first = await openNewSong()
  previewSongStyle({ scale: 2 })
  expect([effectiveSongDisplayStyle.value.scale, settledSongStyle.value.scale]).toEqual([2, 1])
  expect(drafts.songEditDrafts.value.size).toBe(0)
  // Another song drops the unfinished preview.
  await openNewSong()
  expect(effectiveSongDisplayStyle.value.scale).toBe(1)

  songScreen.selectSong(first.id)
  await once(songScreen.openSong, (song) => song?.id === first.id)
  previewSongStyle({ scale: 2 })
  await songStyle.setSongDisplayScale(2)
  await core.app.about()
  expect([songStyle.isPreviewingStyle.value, settledSongStyle.value.scale]).toEqual([false, 2])
})

test('a song that gets a layout keeps its capo and its own layout for the stage', async () => {
  const { songScreen, core, openNewSong, songStyle } = openTestWindow()
  const { id } = await openNewSong()
  await songStyle.changeSongStyle({ instrument: 'ukulele', theaterLayoutId: 'stage', scale: 2 })
  await core.songs.setSongCapo(id, 3)
  // The capo is set through the core, so the window's copy must show it before the layout is
  // applied.
  await once(songScreen.openSong, (song) => song?.capo === 3)
  await songStyle.applyLayoutToSong(null)
  // Only the scale falls back, from 2 to 1.
  const kept = { capo: 3, instrument: 'ukulele', theaterLayoutId: 'stage', scale: 1 }
  expect(songStyle.settledSongStyle.value).toMatchObject(kept)
})
