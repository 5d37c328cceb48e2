/*
 * Checks how pitch estimates become tuner readings, from synthetic sound as well as from hand-made
 * pitches. The broad test plucks a string, cuts the sound into overlapping windows, estimates each
 * one and folds the estimates through nextReading in order, since each reading builds on the one
 * before. The smaller tests feed nextReading and its helpers directly, to fix the octave rule, the
 * steadiness rule and the fading.
 */
import { expect, test } from 'vitest'
import { frequencyOfMidiNote, type TunerNote } from '../../chords/model/tunerNotes.ts'
import { tunerInstruments, tunerPresetTunings } from '../../chords/model/tunerTunings.ts'
import { estimatePitch, tunerSampleRate, windowLength, windowStep } from './estimatePitch.ts'
import {
  foldOctaveToward,
  isInTune,
  nearestTuningString,
  nextReading,
  silentReading,
  type TunerReading,
} from './tunerReading.ts'

const chromatic = tunerPresetTunings('allNotes')[0]!
const guitar = tunerPresetTunings('guitar')[0]!
const pitch = (frequency: number, confidence = 0.9) => ({ frequency, confidence })

/** A string that was plucked: its overtones fade faster than it does, and the room is never silent. */
function pluck(frequency: number, seconds: number): Float32Array {
  // The fixed seed gives the same noise on each run, so a miss can be repeated. The products stay
  // far below 2^53 and are therefore exact.
  let seed = 1
  const noise = () => {
    seed = (seed * 16_807) % 2_147_483_647
    return (seed / 2_147_483_647 - 0.5) * 0.01
  }
  return Float32Array.from({ length: seconds * tunerSampleRate }, (_, index) => {
    const time = index / tunerSampleRate
    const partials = [1, 0.7, 0.4, 0.25, 0.12].map(
      (strength, partial) =>
        strength *
        Math.exp(-time * (1 + partial)) *
        Math.sin(2 * Math.PI * frequency * (partial + 1) * time + partial),
    )
    // The strengths add up to 2.47, so the partials stay within 0.5; the noise adds at most 0.005.
    return 0.2 * partials.reduce((sum, each) => sum + each) + noise()
  })
}

test('every string of every tuning is found at once, and to two cents', () => {
  const missed: string[] = []
  // Tunings share many strings, and an estimate depends only on the sound, so equal frequencies
  // are analysed once. The readings are still built anew, because they depend on the tuning.
  const known = new Map<string, readonly ReturnType<typeof estimatePitch>[]>()
  for (const tuning of tunerInstruments.flatMap(tunerPresetTunings)) {
    for (const string of tuning.strings) {
      // 12 cents flat must not count as in tune, while 0 and 3 lie within the 5 cents that
      // deviationOf allows.
      for (const cents of [-12, 0, 3]) {
        const frequency = frequencyOfMidiNote(string.midiNumber + cents / 100, 440)
        const key = frequency.toFixed(3)
        const heard = known.get(key) ?? listen(pluck(frequency, 0.5))
        known.set(key, heard)
        let reading = silentReading
        const readings = heard.map((each) => {
          reading = nextReading(reading, each, { tuning, referenceA4: 440 })
          return reading
        })
        // There is one reading for every windowStep samples, so a time becomes an index.
        const at = (seconds: number) => readings[Math.floor((seconds * tunerSampleRate) / windowStep) - 1]!
        const isRight = ({ note }: TunerReading) => note?.midiNumber === string.midiNumber
        const isExact = Math.abs(at(0.5).cents - cents) <= 2
        if (!isRight(at(0.2)) || !isExact || isInTune(at(0.35)) !== Math.abs(cents) <= 5)
          missed.push(
            `${tuning.id} ${string.name} ${cents}: ${at(0.2).note?.name} ${at(0.5).cents.toFixed(1)}`,
          )
      }
    }
  }
  expect(missed).toEqual([])
})

/** The silence before the pluck is part of the first window. */
function listen(sound: Float32Array) {
  const samples = new Float32Array(sound.length + windowStep)
  samples.set(sound, windowStep)
  const windows = Math.floor((samples.length - windowLength) / windowStep) + 1
  return Array.from({ length: windows }, (_, index) =>
    estimatePitch(samples.subarray(index * windowStep, index * windowStep + windowLength)),
  )
}

test('an octave of a string counts as the string, and the nearer string is meant', () => {
  const matched = (frequency: number) => nearestTuningString(guitar.strings, 440, frequency)?.name
  // 82.41 Hz folds onto both E strings, and the smaller unfolded distance picks E2. The last one,
  // about 89 Hz, is some 134 cents from the nearest string even after folding, beyond the limit of
  // 80.
  expect([220, 329.63, 82.41, 87.31 * 1.02].map(matched)).toEqual(['A2', 'E4', 'E2', undefined])
  // Two halvings are the limit: 880, 440, 220, though 110 is still an octave away.
  expect(foldOctaveToward(880, 110)).toBe(220)
})

test('only a pitch that stays is in tune, and it fades when nobody plays', () => {
  const target = { tuning: guitar, referenceA4: 440 }
  let reading = silentReading
  // The first pitch starts at steady 0 and the next three raise it to 3, which is enough. A
  // confidence of 0.69 is just under the threshold and sets steady back to 0.
  const shown = [pitch(110), pitch(110), pitch(110), pitch(110), pitch(110, 0.69)].map((heard) => {
    reading = nextReading(reading, heard, target)
    return isInTune(reading)
  })
  expect(shown).toEqual([false, false, false, true, false])
  reading = { ...reading, level: 0.99 }
  // 0.99 * 0.82^15 is about 0.0504, just above the cut at 0.05, so the note survives 15 silent
  // moments and goes with the 16th.
  for (let moment = 0; moment < 15; moment++) reading = nextReading(reading, undefined, target)
  expect([reading.note?.name, nextReading(reading, undefined, target)]).toEqual(['A2', silentReading])
})

test('without strings every note is named', () => {
  const heard = nextReading(silentReading, pitch(452.9), { tuning: chromatic, referenceA4: 444 })
  expect(heard.note satisfies TunerNote | null).toMatchObject({ name: 'A4' })
  expect(heard.cents).toBeCloseTo(34.3, 0)
})
