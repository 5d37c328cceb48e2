/*
 * Holds the preset tunings of the tuner and turns them into objects with parsed strings. The table
 * is written in short form, as an id, a name and a text of note labels; when the module loads,
 * each entry is taken apart once and its labels go through tunerNote. The results lie in a map by
 * instrument, from which tunerPresetTunings reads. The keys of the table also give the
 * TunerInstrument type and the list of instruments, so a new entry in the table reaches all of
 * them.
 */
import { type TunerNote, tunerNote } from './tunerNotes.ts'

/** What the tuner can aim at. `allNotes` is the chromatic tuner, which has no strings. */
export type TunerInstrument = keyof typeof presets

/**
 * One preset as the rest of the tuner sees it. These objects are built once and shared by all
 * callers, hence the readonly fields: a change to one would be seen everywhere.
 */
export type TunerTuning = {
  /**
   * Must be unique across all instruments, not only within one, since the tests look tunings up in
   * one flat list. Settings refer to a tuning by this id; after a renaming, a setting with the old
   * id falls back to the instrument's first tuning.
   */
  readonly id: string
  /** English, taken apart and translated when it is shown. */
  readonly name: string
  /**
   * Repeats the key under which the preset stands in the table, so that a tuning taken from a flat
   * list still tells where it belongs.
   */
  readonly instrument: TunerInstrument
  /** In the order in which the player sees them, which is not always from low to high. */
  readonly strings: readonly TunerNote[]
}

/**
 * The last text holds the note labels, separated by a comma and one space; another separator would
 * leave several notes in one label. The table must satisfy a tuple with at least one Preset per
 * instrument, so an instrument without tunings doesn't compile. The fallback to the first tuning
 * relies on that.
 */
type Preset = readonly [id: string, name: string, strings: string]

// The instruments stand in the order in which they are offered; the first tuning of each is its default.
const presets = {
  allNotes: [['chromatic', 'Chromatic', '']],
  guitar: [
    ['guitar_standard', 'Standard (EADGBE)', 'E2, A2, D3, G3, B3, E4'],
    ['guitar_drop_d', 'Drop D (DADGBE)', 'D2, A2, D3, G3, B3, E4'],
    ['guitar_double_drop_d', 'Double Drop D (DADGBD)', 'D2, A2, D3, G3, B3, D4'],
    ['guitar_drop_c', 'Drop C (CGCFAD)', 'C2, G2, C3, F3, A3, D4'],
    ['guitar_standard_low_c', 'Standard Low C (CADGBE)', 'C2, A2, D3, G3, B3, E4'],
    ['guitar_drop_b', 'Drop B (B F# B E G# C#)', 'B1, F#2, B2, E3, G#3, C#4'],
    ['guitar_half_step_down', 'Half Step Down (Eb Ab Db Gb Bb Eb)', 'Eb2, Ab2, Db3, Gb3, Bb3, Eb4'],
    ['guitar_whole_step_down', 'Whole Step Down / D Standard (DGCFAD)', 'D2, G2, C3, F3, A3, D4'],
    ['guitar_dadgad', 'DADGAD', 'D2, A2, D3, G3, A3, D4'],
    ['guitar_open_d', 'Open D (DADF#AD)', 'D2, A2, D3, F#3, A3, D4'],
    ['guitar_open_e', 'Open E (EBEG#BE)', 'E2, B2, E3, G#3, B3, E4'],
    ['guitar_open_g', 'Open G (DGDGBD)', 'D2, G2, D3, G3, B3, D4'],
    ['guitar_open_a', 'Open A (EAC#EAE)', 'E2, A2, C#3, E3, A3, E4'],
    ['guitar_open_c', 'Open C (CGCGCE)', 'C2, G2, C3, G3, C4, E4'],
    ['guitar_new_standard', 'New Standard / NST (CGDAEG)', 'C2, G2, D3, A3, E4, G4'],
  ],
  baritoneGuitar: [
    ['baritone_guitar_b_standard', 'B Standard (BEADF#B, –4th)', 'B1, E2, A2, D3, F#3, B3'],
    ['baritone_guitar_drop_a', 'Drop A (AEADF#B)', 'A1, E2, A2, D3, F#3, B3'],
    ['baritone_guitar_a_standard', 'A Standard (ADGCEA, –5th)', 'A1, D2, G2, C3, E3, A3'],
    ['baritone_guitar_c_standard', 'C Standard (CFBbEbGC, –M3)', 'C2, F2, Bb2, Eb3, G3, C4'],
  ],
  bass4: [
    ['bass4_standard', 'Standard (EADG)', 'E1, A1, D2, G2'],
    ['bass4_drop_d', 'Drop D (DADG)', 'D1, A1, D2, G2'],
    ['bass4_half_step_down', 'Half Step Down (Eb Ab Db Gb)', 'Eb1, Ab1, Db2, Gb2'],
    ['bass4_whole_step_down', 'Whole Step Down (DGCF)', 'D1, G1, C2, F2'],
    ['bass4_tenor', 'Tenor (ADGC)', 'A1, D2, G2, C3'],
  ],
  bass5: [
    ['bass5_standard', 'Standard Low B (BEADG)', 'B0, E1, A1, D2, G2'],
    ['bass5_high_c', 'High C (EADGC)', 'E1, A1, D2, G2, C3'],
    ['bass5_drop_a', 'Drop A (AEADG)', 'A0, E1, A1, D2, G2'],
  ],
  bass6: [
    ['bass6_standard', 'Standard (BEADGC)', 'B0, E1, A1, D2, G2, C3'],
    ['bass6_drop_a', 'Drop A (AEADGC)', 'A0, E1, A1, D2, G2, C3'],
  ],
  ukulele: [
    ['ukulele_standard', 'Standard High G (GCEA)', 'G4, C4, E4, A4'],
    ['ukulele_low_g', 'Low G (gCEA)', 'G3, C4, E4, A4'],
    ['ukulele_baritone', 'Baritone (DGBE)', 'D3, G3, B3, E4'],
    ['ukulele_d6', 'D Tuning (ADF#B)', 'A4, D4, F#4, B4'],
    ['ukulele_slack_key_c', 'Slack-Key C (gCEG)', 'G3, C4, E4, G4'],
  ],
  banjo5: [
    ['banjo5_open_g', 'Open G / Bluegrass (gDGBD)', 'D3, G3, B3, D4, G4 (5th)'],
    ['banjo5_double_c', 'Double C (gCGCD)', 'C3, G3, C4, D4, G4 (5th)'],
    ['banjo5_sawmill', 'Sawmill / G Modal (gDGCD)', 'D3, G3, C4, D4, G4 (5th)'],
    ['banjo5_open_d', 'Open D (f#DF#AD)', 'D3, F#3, A3, D4, F#4 (5th)'],
  ],
  banjo4: [
    ['banjo4_tenor', 'Tenor Standard (CGDA)', 'C3, G3, D4, A4'],
    ['banjo4_irish', 'Irish Tenor (GDAE)', 'G2, D3, A3, E4'],
    ['banjo4_plectrum', 'Plectrum (CGBD)', 'C3, G3, B3, D4'],
  ],
  mandolin: [
    ['mandolin_standard', 'Standard (GDAE)', 'G3, D4, A4, E5'],
    ['mandolin_cross_gdad', 'Cross-Tuning (GDAD)', 'G3, D4, A4, D5'],
  ],
  violin: [
    ['violin_standard', 'Standard (GDAE)', 'G3, D4, A4, E5'],
    ['violin_cross_a', 'Cross-A / Sawmill (AEAE)', 'A3, E4, A4, E5'],
    ['violin_high_bass', 'High Bass (ADAE)', 'A3, D4, A4, E5'],
  ],
  viola: [['viola_standard', 'Standard (CGDA)', 'C3, G3, D4, A4']],
  cello: [['cello_standard', 'Standard (CGDA)', 'C2, G2, D3, A3']],
  doubleBass: [
    ['double_bass_standard', 'Orchestral (EADG)', 'E1, A1, D2, G2'],
    ['double_bass_solo', 'Solo (F#BEA, +1 step)', 'F#1, B1, E2, A2'],
  ],
  dulcimer: [
    ['dulcimer_dad', 'DAD (Mixolydian)', 'D3, A3, D4'],
    ['dulcimer_daa', 'DAA (Ionian)', 'D3, A3, A4'],
    ['dulcimer_dac', 'DAC (Aeolian)', 'D3, A3, C4'],
  ],
  lute: [
    ['lute_renaissance_g', '6-Course G (GCFADG)', 'G2, C3, F3, A3, D4, G4'],
    ['lute_renaissance_e', '6-Course E (EADF#BE)', 'E2, A2, D3, F#3, B3, E4'],
  ],
  bouzouki: [
    ['bouzouki_greek', 'Greek Tetrachordo (CFAD)', 'C3, F3, A3, D4'],
    ['bouzouki_greek_trichordo', 'Greek Trichordo (DAD)', 'D3, A3, D4'],
    ['bouzouki_irish_gdae', 'Irish (GDAE)', 'G2, D3, A3, E4'],
    ['bouzouki_irish_gdad', 'Irish (GDAD)', 'G2, D3, A3, D4'],
  ],
  cavaquinho: [
    ['cavaquinho_brazilian', 'Brazilian (DGBD)', 'D4, G4, B4, D5'],
    ['cavaquinho_portuguese', 'Portuguese (CGAD)', 'C4, G4, A4, D5'],
  ],
  cuatro: [
    ['cuatro_venezuelan', 'Venezuelan (ADF#B)', 'A4, D4, F#4, B4'],
    ['cuatro_puerto_rican', 'Puerto Rican (BEADG)', 'B2, E3, A3, D4, G4'],
  ],
  tres: [['tres_cuban', 'Standard (GCE)', 'G3, C4, E4']],
  oud: [
    ['oud_arabic', 'Arabic (CFADGC)', 'C2, F2, A2, D3, G3, C4'],
    ['oud_turkish', 'Turkish (CEADGC)', 'C2, E2, A2, D3, G3, C4'],
  ],
  charango: [['charango_standard', 'Standard (GCEAE, course 3 octave)', 'G4, C5, E4, A4, E5']],
  saz: [
    ['saz_baglama_duzeni', 'Bağlama Düzeni (ADG)', 'A2, D3, G3'],
    ['saz_bozuk_duzeni', 'Bozuk Düzeni (DGA)', 'D3, G3, A3'],
    ['saz_misket_duzeni', 'Misket Düzeni (ADA)', 'A2, D3, A3'],
  ],
  balalaika: [
    ['balalaika_prima', 'Prima (EEA)', 'E4, E4, A4'],
    ['balalaika_sekunda', 'Sekunda (AAD)', 'A3, A3, D4'],
    ['balalaika_bass', 'Bass (EAD)', 'E2, A2, D3'],
  ],
  domra: [
    ['domra_mala3', 'Mala 3-string (EAD)', 'E4, A4, D5'],
    ['domra_mala4', 'Mala 4-string (GDAE)', 'G3, D4, A4, E5'],
    ['domra_alto', 'Alto (EAD)', 'E3, A3, D4'],
  ],
  shamisen: [
    ['shamisen_honchoshi', 'Honchoshi (DGD)', 'D3, G3, D4'],
    ['shamisen_niagari', 'Niagari (DAD)', 'D3, A3, D4'],
    ['shamisen_sansagari', 'Sansagari (DGC)', 'D3, G3, C4'],
  ],
} as const satisfies Record<string, readonly [Preset, ...Preset[]]>

/**
 * Object.keys is typed as plain strings, hence the cast. It returns names like these in the order
 * in which they are written, which makes the order of the table the order of the list. A key that
 * looks like a whole number would jump to the front.
 */
export const tunerInstruments = Object.keys(presets) as readonly TunerInstrument[]

/**
 * Filled while the module loads, so it has to stand below the table and the list of instruments:
 * both are constants that can't be read before their own lines have run. Parsing here once also
 * means that a lookup returns the same array each time, not an equal copy.
 */
const tunings = new Map(
  tunerInstruments.map((instrument) => [
    instrument,
    presets[instrument].map(([id, name, strings]): TunerTuning => {
      // Splitting an empty text would give one empty label instead of none, and the chromatic
      // tuner would get a string without a note. Otherwise "E1, A1, D2, G2" becomes four labels in
      // the same order.
      const labels = strings === '' ? [] : strings.split(', ')
      // A label is passed on whole, with additions such as "(5th)" in "G4 (5th)", so tunerNote has
      // to cope with them. Since map also hands over the index and the array, an optional second
      // parameter added to tunerNote would silently receive the index; wrap the call in that case.
      return { id, name, instrument, strings: labels.map(tunerNote) }
    }),
  ]),
)

/**
 * The first element is the default, and there is always one. The array is the shared one from the
 * map: copy it before sorting or changing it.
 */
export function tunerPresetTunings(instrument: TunerInstrument): readonly TunerTuning[] {
  // The assertion holds because the map was filled from the very keys that make up
  // TunerInstrument. A string from elsewhere that was merely cast to this type would get undefined
  // here.
  return tunings.get(instrument)!
}
