/*
 * Takes one song with a recording through the audio dialog three times: left without an answer,
 * applied, and removed with an undo. The dialog is not operated on a screen; the tests take its
 * props from the list of shown dialogs and call them. What counts is read back from the open
 * song's stored settings and from the player.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'
import { copyMediaLinkWith, mediaLinkForFile } from '../../song/model/mediaLink.ts'
import {
  copyPlaybackSettingsWith,
  defaultPlaybackSettings,
  encodePlaybackSettingsJson,
  parsePlaybackSettings,
} from '../../song/model/playbackSettings.ts'
import type { AudioEdit } from './createAudioEdit.ts'

test("what is changed of a recording is the song's when it is applied, and its removal can be undone", async () => {
  const window = openTestWindow()
  const { core, files, songScreen, songAudio, dialogs, player, recordingPlayer } = window
  await files.support.write('audio_imports/s/a.mp3', 'la')
  const song = await window.openNewSong('{tempo: 90}\n[G]La')
  const link = copyMediaLinkWith(mediaLinkForFile('audio_imports/s/a.mp3', 'a.mp3'), {
    sourceDuration: 240_000,
    detectedBpm: 120,
  })
  const settings = copyPlaybackSettingsWith(defaultPlaybackSettings, { mediaLink: link })
  await core.songs.savePlaybackSettings(song.id, encodePlaybackSettingsJson(settings))
  const stored = () => parsePlaybackSettings(songScreen.openSong.value!.playbackSettings)
  // The length comes from the player, so the recording is open before the first edit begins.
  await expect.poll(() => recordingPlayer.recording.value.duration).toBe(240_000)

  /** Opens the dialog, changes the recording and leaves it with an answer. */
  const edit = async (change: (edit: AudioEdit) => unknown, answer?: 'apply' | 'remove') => {
    // Not awaited yet, because it ends only after the answer that is given below.
    const done = songAudio.openSongAudio()
    const { props } = dialogs.shown.value.at(-1)!.content as {
      props: { edit: AudioEdit; onAnswer(answer?: string): void }
    }
    await change(props.edit)
    props.onAnswer(answer)
    await done
  }
  await edit(({ change }) => change({ speed: 0.5 }))
  expect(stored().mediaLink).toMatchObject({ speed: 1 })
  // The edit was heard at half speed; leaving without an answer gives the player the stored link
  // again.
  await expect.poll(() => player.state.sound).toMatchObject({ speed: 1 })

  await edit(({ change, addRegion }) => {
    change({ speed: 0.5, endMarker: 60_000 })
    addRegion()
  }, 'apply')
  // The tempo is written after the settings, so once it is there the rest can be checked. 120
  // detected beats at half speed make 60, and 60 seconds of the file last 120.
  const changed = await once(songScreen.openSong, (song) => song?.tempo === 60)
  expect(changed!.chordproText).toContain('{tempo: 60}')
  expect(stored()).toMatchObject({
    playbackDuration: 120_000,
    mediaLink: { speed: 0.5, regions: [{ start: 0, end: 5000 }] },
  })

  await edit(() => {}, 'remove')
  await once(songScreen.openSong, () => stored().mediaLink === null)
  window.pressUndo()
  await once(songScreen.openSong, () => stored().mediaLink?.speed === 0.5)
})
