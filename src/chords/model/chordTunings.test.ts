/*
 * Pins how a tuning is found by its id, with the guitar's standard one as the last resort, which
 * tunings an instrument offers, and at which MIDI pitches the open strings sound.
 */
import { expect, test } from 'vitest'
import { type ChordTuning, chordTuningById, chordTuningsForInstrument } from './chordTunings.ts'
import { stringMidiPitches } from './stringMidiPitches.ts'

const custom: ChordTuning = {
  id: 'custom_1',
  name: 'Mine',
  instrument: 'ukulele',
  openNotes: [7, 0, 4, 10],
  octaveOffset: 0,
}

test.each([
  ['guitar_drop_c', 'Standard Low C (CADGBE)'],
  ['piano', 'Piano'],
  ['custom_1', 'Mine'],
  // A deleted tuning, and one that only the tuner has.
  ['custom_2', 'Standard (EADGBE)'],
  ['banjo5_open_g', 'Standard (EADGBE)'],
  ['', 'Standard (EADGBE)'],
])('the tuning "%s" is %s', (id, name) => {
  expect(chordTuningById(id, [custom]).name).toBe(name)
})

test('custom tunings follow those of their instrument, but never reach the piano', () => {
  expect(chordTuningsForInstrument('ukulele', [custom]).at(-1)).toBe(custom)
  // The ukulele tuning passed along adds nothing to the guitar's 15 built-in ones.
  expect(chordTuningsForInstrument('guitar', [custom])).toHaveLength(15)
  expect(chordTuningsForInstrument('piano', [{ ...custom, instrument: 'piano' }])).toHaveLength(1)
  // A tuning cannot take the place of a built-in one.
  const impostor = { ...custom, id: 'ukulele_low_g' }
  // Built-in ids are looked up first, so a custom tuning with the same id is never reached.
  expect(chordTuningById('ukulele_low_g', [impostor])).not.toBe(impostor)
})

// The first ukulele string is shifted up by an octave, from 43 to 55, and that of the banjo by
// two, from 43 to 67.
test.each([
  ['guitar_standard', [40, 45, 50, 55, 59, 64]],
  ['guitar_drop_b', [35, 42, 47, 52, 56, 61]],
  ['ukulele_standard', [55, 48, 52, 57]],
  ['banjo_open_g', [67, 50, 55, 59, 62]],
])('the strings of %s lie at %j', (id, pitches) => {
  expect(stringMidiPitches(chordTuningById(id))).toEqual(pitches)
})
