import { expect, test, vi } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'

type Settings = Readonly<Record<string, unknown>>

/** A window over songs whose recordings last four minutes. */
function openWithRecordings() {
  const window = openTestWindow()
  const { core, files, player, transport, recordingPlayer } = window
  // Opening a recording clears the duration before the file is loaded, so the one seen here
  // belongs to this file and not to the song before.
  const isReady = async (name: string): Promise<void> => {
    await expect.poll(() => player.state.file).toContain(name)
    await expect.poll(() => recordingPlayer.recording.value.duration).toBe(240_000)
  }
  return {
    ...window,
    isReady,
    openSongWith: async (name: string, settings: Settings = {}, link: Settings = {}) => {
      await files.support.write(`audio_imports/s/${name}`, 'la')
      const song = await window.openNewSong('[G]La')
      // The folder in front of `audio_imports` does not exist here; the recording has to be found
      // by the rest of its path.
      const mediaLink = { identifier: `/old/phone/audio_imports/s/${name}`, ...link }
      await core.songs.savePlaybackSettings(song.id, JSON.stringify({ ...settings, mediaLink }))
      await isReady(name)
      return song.id
    },
    press: (type: 'playPause' | 'stop') => transport.applyTransportCommand(type),
    phase: () => transport.playbackTransport.value.phase,
  }
}

test('a recording plays, rests and jumps with its song, and goes on after a pause where it was', async () => {
  const { openSongWith, player, press, transport } = openWithRecordings()
  await openSongWith('a.mp3', { playbackDuration: 200 }, { startMarkerMs: 10_000, speed: 0.5 })
  // The playhead keeps the place and speed of its last change and does not move by itself, so
  // exact positions can be compared.
  const playhead = () => player.state.playhead
  press('playPause')
  await expect.poll(() => playhead()).toMatchObject({ position: 10_000, speed: 0.5 })
  transport.commandTransport({ type: 'seek', position: 0.5 })
  // Half of 200 seconds is 100, which at half speed is 50 seconds of the file. After the start
  // marker at 10 that is 60,000 ms.
  await expect.poll(() => playhead()).toMatchObject({ position: 60_000, speed: 0.5 })

  press('playPause')
  await expect.poll(() => playhead()?.speed).toBe(0)
  const rest = playhead()!.position
  press('playPause')
  await expect.poll(() => playhead()).toMatchObject({ position: rest, speed: 0.5 })
  press('stop')
  await expect.poll(() => playhead()).toMatchObject({ position: 10_000, speed: 0 })
})

test('when songs change quickly, only the last one has its recording open', async () => {
  const { openSongWith, songScreen, isReady, player } = openWithRecordings()
  // The songs are opened one after the other, so the second is the open one when the quick changes
  // begin.
  const [first] = [await openSongWith('a.mp3'), await openSongWith('b.mp3')]
  const loaded: string[] = []
  // Taken before the spy replaces it, so that files are still loaded.
  const { load } = player
  vi.spyOn(player, 'load').mockImplementation(async (file, sound) => {
    loaded.push(file)
    return load(file, sound)
  })
  const second = songScreen.openSong.value!.id
  // No waiting in between: a load may be overtaken by the next selection, and which of them begin
  // is left open. Only the last one is checked.
  for (const id of [first, second, first]) songScreen.selectSong(id)
  await once(songScreen.openSong, (song) => song?.id === first)
  await isReady('a.mp3')
  expect(loaded.at(-1)).toContain('a.mp3')
})

test('a song ends with its recording, neither with its text nor with a recording that breaks off', async () => {
  const { openSongWith, player, press, phase, recordingPlayer } = openWithRecordings()
  await openSongWith('a.mp3', { playbackDuration: 1 })
  press('playPause')
  await expect.poll(() => player.state.playhead?.speed).toBe(1)
  // The song's one second passes while the recording has minutes left. The phase is `playing` from
  // the start, so a poll would succeed too early.
  await new Promise((resolve) => setTimeout(resolve, 1200))
  expect(phase()).toBe('playing')
  // Half a second short of 240,000 still counts as the end; 100,000 further down does not.
  player.tell({ type: 'ended', position: 239_500 })
  await expect.poll(() => phase()).toBe('stopped')

  await openSongWith('b.mp3', { playbackDuration: 200 })
  press('playPause')
  await expect.poll(() => player.state.playhead?.speed).toBe(1)
  player.tell({ type: 'ended', position: 100_000 })
  await expect.poll(() => recordingPlayer.isSounding.value).toBe(false)
  expect(phase()).toBe('playing')
})

test('a song goes on when the player breaks down, and the next play sounds', async () => {
  const { openSongWith, player, press, phase } = openWithRecordings()
  await openSongWith('a.mp3')
  press('playPause')
  await expect.poll(() => player.state.playhead?.speed).toBe(1)
  // The player no longer holds the file. The window forgets it too when it hears of the loss, so
  // the next play has to load it again.
  delete player.state.file
  player.tell({ type: 'lost' })
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(phase()).toBe('playing')
  press('stop')
  press('playPause')
  await expect.poll(() => player.state).toMatchObject({ file: /a.mp3/, playhead: { speed: 1 } })
})

test('another window takes the sound, and this one goes on in silence', async () => {
  const { core, openSongWith, press, phase, recordingPlayer } = openWithRecordings()
  await openSongWith('a.mp3')
  press('playPause')
  await expect.poll(() => recordingPlayer.isSounding.value).toBe(true)
  await core.audio.takeSoundTurn('another window')
  await expect.poll(() => recordingPlayer.isSounding.value).toBe(false)
  // Losing the turn sets only the recording to idle; the transport keeps its phase.
  expect(phase()).toBe('playing')
})

test('while a recording plays, the metronome stays off and says why', async () => {
  const { openSongWith, press, metronome, recordingPlayer, said } = openWithRecordings()
  await openSongWith('a.mp3')
  press('playPause')
  await expect.poll(() => recordingPlayer.isSounding.value).toBe(true)
  metronome.toggleMetronome()
  // The refusal comes before anything is switched, so there is nothing to wait for.
  expect(metronome.metronomeOn.value).toBe(false)
  expect(said.at(-1)).toContain('Metronome is unavailable')
})
