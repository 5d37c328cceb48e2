/*
 * Declares the preferences of the tuner with their keys, defaults and limits, and its log
 * category. The definitions run when this module is loaded. What is played and how it is shown
 * stands apart from what belongs to one device, its microphone and the place of its window.
 */
import { type TunerMode, tunerModes } from '../../chords/model/tunerSettings.ts'
import { tunerInstruments } from '../../chords/model/tunerTunings.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences, definePreferences } from '../../state/model/definePreferences.ts'
import {
  choice,
  optionalText,
  type PreferenceValues,
  real,
  text,
  within,
} from '../../state/model/preference.ts'
import { firstTunerPlace } from './tunerPlace.ts'

defineLogCategory('media', 'tuner')

const preferences = definePreferences({
  tunerInstrument: choice('tuner.instrument', tunerInstruments, 'guitar'),
  tunerTuningId: text('tuner.tuning_id', 'guitar_standard'),
  tunerMode: choice<TunerMode>('tuner.mode', tunerModes, 'classicNeedle'),
  /** What A4 sounds like, in hertz. */
  tunerReferenceA4: real('tuner.a4_hz', 440, within(415, 466), { sameWithin: 0.05 }),
})

const ofDevice = defineDevicePreferences({
  /** Null takes the microphone of the system. */
  tunerInputDevice: optionalText('tuner.input_device_id'),
  tunerWindowWidth: real('tuner.win_width', firstTunerPlace.width),
  tunerWindowHeight: real('tuner.win_height', firstTunerPlace.height),
  /** Below 0 it stands in the middle. */
  tunerWindowLeft: real('tuner.win_left', firstTunerPlace.left),
  tunerWindowTop: real('tuner.win_top', firstTunerPlace.top),
})

/**
 * Merges both groups into the shared interface, so a preference added above gets its type there by
 * itself. This affects types only; the calls above do the defining.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}
