import { frequencyOfMidiNote, nearestChromaticNote, type TunerNote } from '../../chords/model/tunerNotes.ts'
import type { TunerTuning } from '../../chords/model/tunerTunings.ts'
import type { Pitch } from './estimatePitch.ts'

export interface TunerReading {
  /** In hertz; null while nothing is heard. */
  readonly frequency: number | null
  /** The string or the note that is tuned. */
  readonly note: TunerNote | null
  /** How far it is from the note, in hundredths of a semitone; above 0 it is sharp. */
  readonly cents: number
  /** From 0 to 1: how surely something is heard. */
  readonly level: number
  /** How many readings in a row have kept to the same pitch. */
  readonly steady: number
}

export const silentReading: TunerReading = { frequency: null, note: null, cents: 0, level: 0, steady: 0 }

/** What the tuner aims at. */
export interface TunerTarget {
  readonly tuning: TunerTuning
  readonly referenceA4: number
}

const leastConfidence = 0.7
const stableAfter = 3
const farthest = 80

export type Deviation = 'flat' | 'inTune' | 'sharp'

export const deviationOf = (cents: number): Deviation =>
  Math.abs(cents) <= 5 ? 'inTune' : cents < 0 ? 'flat' : 'sharp'

/** A pluck passes by the right pitch on its way: only what stays there is in tune. */
export const isInTune = ({ note, cents, steady }: TunerReading): boolean =>
  note !== null && steady >= stableAfter && deviationOf(cents) === 'inTune'

/** What the tuner shows after it has heard one moment more. */
export function nextReading(
  before: TunerReading,
  heard: Pitch | undefined,
  { tuning, referenceA4 }: TunerTarget,
): TunerReading {
  if (!heard || heard.confidence < leastConfidence) {
    const level = before.level * (1 - 0.18)
    return level < 0.05 ? silentReading : { ...before, steady: 0, level }
  }
  const note =
    tuning.strings.length === 0
      ? nearestChromaticNote(heard.frequency, referenceA4)
      : nearestTuningString(tuning.strings, referenceA4, heard.frequency)
  const target = note && frequencyOfMidiNote(note.midiNumber, referenceA4)
  const measured = target ? foldOctaveToward(heard.frequency, target) : heard.frequency
  const goesOn = before.frequency !== null && note?.midiNumber === before.note?.midiNumber
  const frequency = goesOn ? 0.7 * before.frequency + 0.3 * measured : measured
  const isSteady = goesOn && Math.abs(frequency / before.frequency - 1) < 0.01
  return {
    frequency,
    note,
    cents: target ? centsBetween(target, frequency) : 0,
    level: before.level * 0.3 + 0.7,
    steady: isSteady ? before.steady + 1 : 0,
  }
}

const centsBetween = (from: number, to: number) => 1200 * Math.log2(to / from)

/** An octave of a string counts as the string; among strings that are equally near then, the nearer one is meant. */
export function nearestTuningString(
  strings: readonly TunerNote[],
  referenceA4: number,
  frequency: number,
): TunerNote | null {
  let best: { readonly string: TunerNote; readonly folded: number; readonly raw: number } | undefined
  for (const string of strings) {
    const target = frequencyOfMidiNote(string.midiNumber, referenceA4)
    const folded = Math.abs(centsBetween(target, foldOctaveToward(frequency, target)))
    const raw = Math.abs(centsBetween(target, frequency))
    const isNearer = !best || folded < best.folded - 1 || (folded <= best.folded + 1 && raw < best.raw)
    if (isNearer) best = { string, folded, raw }
  }
  return best && best.folded <= farthest ? best.string : null
}

/** Moves a frequency by up to two octaves. */
export function foldOctaveToward(frequency: number, target: number): number {
  let folded = frequency
  for (let octave = 0; octave < 2; octave++) {
    const cents = centsBetween(target, folded)
    if (Math.abs(cents) <= 600) break
    folded *= cents > 0 ? 0.5 : 2
  }
  return folded
}
