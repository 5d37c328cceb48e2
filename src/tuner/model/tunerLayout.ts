import type { TunerMode, TunerSettings } from '../../chords/model/tunerSettings.ts'

interface TunerLayout {
  readonly mode: TunerMode
  readonly showsStrings: boolean
  readonly showsHint: boolean
}

/** What there is room for in a tuner of this height, in pixels. A needle needs more of it than the other displays. */
export function tunerLayout(
  height: number,
  { instrument, mode }: Pick<TunerSettings, 'instrument' | 'mode'>,
): TunerLayout {
  const showsStrings = instrument !== 'allNotes' && height >= 300
  const showsHint = height >= 240
  const room = height - 114 - (showsStrings ? 52 : 0) - (showsHint ? 34 : 0)
  return { mode: mode === 'classicNeedle' && room < 130 ? 'ledStripe' : mode, showsStrings, showsHint }
}
