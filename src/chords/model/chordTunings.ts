/** Stored by name, in this order offered. The piano has no strings: its chords are voicings. */
export const chordInstruments = ['guitar', 'ukulele', 'mandolin', 'banjo', 'piano'] as const
export type ChordInstrument = (typeof chordInstruments)[number]

export type ChordTuning = {
  /** Songs, settings and stored fingerings refer to it. */
  readonly id: string
  readonly name: string
  readonly instrument: ChordInstrument
  /** The pitch class of each open string, in the order in which a diagram draws them. */
  readonly openNotes: readonly number[]
  /** Octaves that the whole instrument sounds above its written strings. */
  readonly octaveOffset: number
  /** Octaves that single strings sound above their place, as the high first string of a ukulele does. */
  readonly stringOctaveShifts?: readonly number[]
}

export interface TunedInstrument {
  readonly instrument: ChordInstrument
  readonly tuningId: string
}

/** What chords are played on. */
export interface PlayedInstrument extends TunedInstrument {
  readonly capo: number
}

type Octaves = { readonly octaveOffset?: number; readonly stringOctaveShifts?: readonly number[] }
type TuningRow = readonly [id: string, name: string, openNotes: readonly number[], octaves?: Octaves]

function tunings(instrument: ChordInstrument, rows: readonly TuningRow[]): readonly ChordTuning[] {
  return rows.map(([id, name, openNotes, octaves]) => ({
    id,
    name,
    instrument,
    openNotes,
    octaveOffset: 0,
    ...octaves,
  }))
}

const highFirstString = { stringOctaveShifts: [1, 0, 0, 0] }
const banjoFifthString = { stringOctaveShifts: [2, 0, 0, 0, 0] }
const octaveUp = { octaveOffset: 1 }

const builtInTunings: Readonly<Record<ChordInstrument, readonly ChordTuning[]>> = {
  guitar: tunings('guitar', [
    ['guitar_standard', 'Standard (EADGBE)', [4, 9, 2, 7, 11, 4]],
    ['guitar_drop_d', 'Drop D (DADGBE)', [2, 9, 2, 7, 11, 4]],
    // Misleading, but stored in songs: no drop C.
    ['guitar_drop_c', 'Standard Low C (CADGBE)', [0, 9, 2, 7, 11, 4]],
    ['guitar_double_drop_d', 'Double Drop D (DADGBD)', [2, 9, 2, 7, 11, 2]],
    ['guitar_half_step_down', 'Half Step Down (Eb Ab Db Gb Bb Eb)', [3, 8, 1, 6, 10, 3]],
    ['guitar_full_step_down', 'Whole Step Down (DGCFAD)', [2, 7, 0, 5, 9, 2]],
    ['guitar_open_g', 'Open G (DGDGBD)', [2, 7, 2, 7, 11, 2]],
    ['guitar_open_d', 'Open D (DADF#AD)', [2, 9, 2, 6, 9, 2]],
    ['guitar_open_e', 'Open E (EBEG#BE)', [4, 11, 4, 8, 11, 4]],
    ['guitar_open_a', 'Open A (EAEAC#E)', [4, 9, 4, 9, 1, 4]],
    ['guitar_open_c', 'Open C (CGCGCE)', [0, 7, 0, 7, 0, 4]],
    ['guitar_dadgad', 'DADGAD', [2, 9, 2, 7, 9, 2]],
    ['guitar_nashville', 'Nashville (High-strung)', [4, 9, 2, 7, 11, 4]],
    ['guitar_drop_b', 'Drop B (BF#BEG#C#)', [11, 6, 11, 4, 8, 1]],
    ['guitar_open_b', 'Open B (BF#BF#BD#)', [11, 6, 11, 6, 11, 3]],
  ]),
  ukulele: tunings('ukulele', [
    ['ukulele_standard', 'Standard (GCEA)', [7, 0, 4, 9], highFirstString],
    ['ukulele_low_g', 'Low G', [7, 0, 4, 9]],
    ['ukulele_baritone', 'Baritone (DGBE)', [2, 7, 11, 4]],
    ['ukulele_d_tuning', 'D Tuning', [9, 2, 6, 11], highFirstString],
    ['ukulele_open_c', 'Open C', [7, 0, 4, 7], highFirstString],
  ]),
  mandolin: tunings('mandolin', [
    ['mandolin_standard', 'Standard (GDAE)', [7, 2, 9, 4], octaveUp],
    ['mandolin_mandola', 'Mandola (CGDA)', [0, 7, 2, 9], octaveUp],
    ['mandolin_octave', 'Octave Mandolin (GDAE)', [7, 2, 9, 4]],
  ]),
  banjo: tunings('banjo', [
    ['banjo_open_g', 'Open G (gDGBD)', [7, 2, 7, 11, 2], banjoFifthString],
    ['banjo_double_c', 'Double C (gCGCD)', [7, 0, 7, 0, 2], banjoFifthString],
    ['banjo_c', 'C Tuning (gCGBD)', [7, 0, 7, 11, 2], banjoFifthString],
    ['banjo_sawmill', 'Sawmill (gDGCD)', [7, 2, 7, 0, 2], banjoFifthString],
    ['banjo_d', 'Open D (aDF#AD)', [9, 2, 6, 9, 2], banjoFifthString],
  ]),
  piano: tunings('piano', [['piano', 'Piano', []]]),
}

const builtInTuningsById: ReadonlyMap<string, ChordTuning> = new Map(
  Object.values(builtInTunings)
    .flat()
    .map((tuning) => [tuning.id, tuning]),
)

/** Any text that names no instrument means the guitar. */
export function chordInstrumentFromKey(key: string | null | undefined): ChordInstrument {
  return chordInstruments.find((instrument) => instrument === key) ?? 'guitar'
}

export function defaultChordTuning(instrument: ChordInstrument): ChordTuning {
  return builtInTunings[instrument][0]!
}

export const isCustomTuningId = (id: string): boolean => id.startsWith('custom_')

/** Falls back to the guitar's standard tuning, also for a custom tuning that was deleted. */
export function chordTuningById(id: string, customTunings: readonly ChordTuning[] = []): ChordTuning {
  return (
    builtInTuningsById.get(id) ??
    customTunings.find((tuning) => tuning.id === id) ??
    defaultChordTuning('guitar')
  )
}

/** The tuning that a song must name: everybody takes the standard one, unless told otherwise. */
export function unusualTuning(
  song: { readonly instrument: string; readonly tuningId: string },
  customTunings: readonly ChordTuning[],
): ChordTuning | undefined {
  const instrument = chordInstrumentFromKey(song.instrument)
  const tuning = chordTuningById(song.tuningId, customTunings)
  const isUsual = tuning === defaultChordTuning(instrument) || tuning.instrument !== instrument
  return isUsual ? undefined : tuning
}

export function chordTuningsForInstrument(
  instrument: ChordInstrument,
  customTunings: readonly ChordTuning[] = [],
): readonly ChordTuning[] {
  if (instrument === 'piano') return builtInTunings.piano
  const custom = customTunings.filter((tuning) => tuning.instrument === instrument)
  return custom.length === 0 ? builtInTunings[instrument] : [...builtInTunings[instrument], ...custom]
}
