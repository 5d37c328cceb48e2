/*
 * Checks the tuner's model through its public functions: the preset tunings, the choice of a
 * tuning for an instrument, and the naming of frequencies. Pitches are compared as MIDI numbers,
 * so a wrongly read note label shows up as a wrong number. The selection tests pass ids through
 * the same lookup with fallback that the settings use.
 */
import { expect, test } from 'vitest'
import { frequencyOfMidiNote, nearestChromaticNote } from './tunerNotes.ts'
import {
  currentTunerTuning,
  defaultTunerSettings,
  selectTunerInstrument,
  tunerTuningIdForChordTuning,
} from './tunerSettings.ts'
import { tunerInstruments, tunerPresetTunings } from './tunerTunings.ts'

/**
 * Searches the presets of all instruments by id. An unknown id gives undefined, not an empty list,
 * so the check for "chromatic" also proves that this tuning exists.
 */
const midiNumbers = (tuningId: string) =>
  tunerInstruments
    .flatMap(tunerPresetTunings)
    .find((tuning) => tuning.id === tuningId)
    ?.strings.map((string) => string.midiNumber)

test('80 tunings with their own ids, and the pitch of every string', () => {
  const tunings = tunerInstruments.flatMap(tunerPresetTunings)
  // The set drops duplicates, so an id used twice would bring the size below 80.
  expect(new Set(tunings.map((tuning) => tuning.id)).size).toBe(80)
  expect(tunerInstruments).toHaveLength(26)

  expect(midiNumbers('chromatic')).toEqual([])
  expect(midiNumbers('guitar_half_step_down')).toEqual([39, 44, 49, 54, 58, 63])
  expect(midiNumbers('bass5_drop_a')).toEqual([21, 28, 33, 38, 43])
  // The fifth string is written "F#4 (5th)" and still has to be read as 66.
  expect(midiNumbers('banjo5_open_d')).toEqual([50, 54, 57, 62, 66])
  // The order of the courses is kept: 64 stands after 72 and isn't sorted to the front.
  expect(midiNumbers('charango_standard')).toEqual([67, 72, 64, 69, 76])
  // The label and the pitch of a saz agree.
  expect(midiNumbers('saz_baglama_duzeni')).toEqual([45, 50, 55])
})

test('an instrument keeps a tuning of its own and takes its default otherwise', () => {
  // 442 differs from the default 440, so a result that lost the given settings would be noticed.
  const select = (...choice: [Parameters<typeof selectTunerInstrument>[1], string]) =>
    selectTunerInstrument({ ...defaultTunerSettings, referenceA4: 442 }, ...choice)

  expect(select('guitar', 'guitar_open_g')).toMatchObject({ tuningId: 'guitar_open_g', referenceA4: 442 })
  expect(select('bass5', 'guitar_drop_d').tuningId).toBe('bass5_standard')
  expect(select('allNotes', 'guitar_standard').tuningId).toBe('chromatic')
  // The tuner has a "guitar_drop_c" too, so without the translation of the id the wrong tuning
  // would be found and no fallback would take place.
  expect(select('guitar', tunerTuningIdForChordTuning('guitar_drop_c')).tuningId).toBe(
    'guitar_standard_low_c',
  )
  // "banjo_c" has no twin and stays as it is; the five-string banjo doesn't know it and takes its
  // first tuning.
  expect(select('banjo5', tunerTuningIdForChordTuning('banjo_c')).tuningId).toBe('banjo5_open_g')
  expect(currentTunerTuning({ instrument: 'ukulele', tuningId: 'unknown' }).id).toBe('ukulele_standard')
})

test('a frequency is named by its nearest note, with sharps, at any reference pitch', () => {
  expect(nearestChromaticNote(440, 440)).toEqual({ name: 'A4', midiNumber: 69 })
  expect(nearestChromaticNote(82.41, 440)).toEqual({ name: 'E2', midiNumber: 40 })
  expect(nearestChromaticNote(466.16, 440)).toEqual({ name: 'A#4', midiNumber: 70 })
  expect(nearestChromaticNote(261.63, 440).name).toBe('C4')
  expect(nearestChromaticNote(27.5, 440)).toEqual({ name: 'A0', midiNumber: 21 })
  expect(frequencyOfMidiNote(40, 442)).toBeCloseTo(82.78, 2)
  // A quarter tone above A4 at 440 Hz is still A4 when the band tunes to 444 Hz.
  expect(nearestChromaticNote(452.9, 440).name).toBe('A#4')
  // 452.9 Hz lies about 0.34 of a semitone above 444 Hz, but slightly more than half a semitone
  // above 440 Hz, where A#4 is nearer.
  expect(nearestChromaticNote(452.9, 444).name).toBe('A4')
})
