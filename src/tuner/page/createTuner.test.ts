/*
 * Runs the tuner in a test window without a microphone, from opening it for a banjo song to
 * closing it.
 */
import { expect, test } from 'vitest'
import { openTestWindow } from '../../../tests/openTestWindow.ts'
import { once } from '../../bridge/page/once.ts'

test("the tuner opens with the song's instrument, which is kept only with the next setting", async () => {
  const { tuner, dialogs, uiPreferences, songStyle, openNewSong } = openTestWindow()
  await openNewSong()
  await songStyle.changeSongStyle({ instrument: 'banjo', tuningId: 'banjo_double_c' })
  await once(songStyle.effectiveSongDisplayStyle, ({ instrument }) => instrument === 'banjo')

  const closed = tuner.openTunerForSong()
  // Nothing can be heard here, and it says so.
  expect(await once(tuner.microphoneProblem, (problem) => problem !== null)).toBe('missing')
  const ofSong = { instrument: 'banjo5', tuningId: 'banjo5_double_c' }
  expect(tuner.tunerSettings.peek()).toMatchObject(ofSong)
  // The stored choice is untouched: the song's instrument only lies over it.
  expect(uiPreferences.peek().tunerInstrument).toBe('guitar')

  tuner.setTunerReferencePitch(500)
  // 500 comes back as 466, the highest pitch allowed. The instrument stays because the change
  // stored it along with the pitch.
  expect(tuner.tunerSettings.peek()).toMatchObject({ ...ofSong, referenceA4: 466 })
  expect(uiPreferences.peek()).toMatchObject({ tunerInstrument: 'banjo5', tunerTuningId: 'banjo5_double_c' })
  tuner.setTunerInstrument('allNotes')
  expect(tuner.tunerTuning.peek().id).toBe('chromatic')
  // `openTunerForSong` resolves only when its window closes.
  dialogs.shown.peek()[0]!.dismiss()
  await closed
})
