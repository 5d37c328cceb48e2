import { type TunerInstrument, type TunerTuning, tunerPresetTunings } from './tunerTunings.ts'

/** How the distance from the note is drawn. */
export const tunerModes = ['classicNeedle', 'ledStripe', 'strobe'] as const
export type TunerMode = (typeof tunerModes)[number]

export type TunerSettings = {
  readonly instrument: TunerInstrument
  readonly tuningId: string
  readonly mode: TunerMode
  /** What A4 sounds like, in hertz. */
  readonly referenceA4: number
}

export const defaultTunerSettings: TunerSettings = {
  instrument: 'guitar',
  tuningId: 'guitar_standard',
  mode: 'classicNeedle',
  referenceA4: 440,
}

/** The chosen tuning when the instrument has it, else the instrument's default. */
export function currentTunerTuning({
  instrument,
  tuningId,
}: Pick<TunerSettings, 'instrument' | 'tuningId'>): TunerTuning {
  const tunings = tunerPresetTunings(instrument)
  return tunings.find((tuning) => tuning.id === tuningId) ?? tunings[0]!
}

export function selectTunerInstrument(
  settings: TunerSettings,
  instrument: TunerInstrument,
  tuningId: string,
): TunerSettings {
  return { ...settings, instrument, tuningId: currentTunerTuning({ instrument, tuningId }).id }
}

// The chord diagrams' "guitar_drop_c" is C A D G B E; the tuner's tuning of that id is C G C F A D.
const tunerTwins: Readonly<Record<string, string>> = {
  guitar_drop_c: 'guitar_standard_low_c',
  banjo_open_g: 'banjo5_open_g',
  banjo_double_c: 'banjo5_double_c',
  banjo_sawmill: 'banjo5_sawmill',
  banjo_d: 'banjo5_open_d',
}

/** The tuner's id for a tuning of the chord diagrams; one without a twin stays as it is. */
export function tunerTuningIdForChordTuning(chordTuningId: string): string {
  return Object.hasOwn(tunerTwins, chordTuningId) ? tunerTwins[chordTuningId]! : chordTuningId
}
