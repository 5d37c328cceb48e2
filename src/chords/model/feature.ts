/*
 * Runs its registrations on import: a log category, two storage keys that survive a reset, and the
 * preferences of the chords area in two groups, general ones and those of the device. The
 * functions at the end check a stored value or derive a first one from another stored key. The
 * type declaration joins both groups to the shared preferences interface, so a preference added to
 * either group is typed there too.
 */
import { keepOnReset } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences, definePreferences } from '../../state/model/definePreferences.ts'
import {
  choice,
  integer,
  jsonOf,
  optionalColor,
  optionalText,
  type PreferenceValues,
  type StoredValues,
  text,
  truth,
} from '../../state/model/preference.ts'
import { chordNotations } from './chordNotation.ts'
import { chordInstruments, defaultChordTuning } from './chordTunings.ts'

defineLogCategory('songlist', 'chord_seed')
keepOnReset('chord_custom_tunings_v1')
// Kept aside where it could not be read.
keepOnReset('chord_custom_tunings_v1.unreadable')

/**
 * The names of this constant and the next one matter: the shorthand `{ sameWithin, synced }` turns
 * them into option keys.
 */
const sameWithin = 0
const synced = true

/**
 * The call runs before the helper functions below are reached. That works because function
 * declarations are hoisted; as `const` arrows they would throw here.
 */
const preferences = definePreferences({
  chordGridScalesByInstrument: jsonOf(readScales)(
    'chord_grid_scales_by_instrument_json',
    {},
    {
      atFirst: everyInstrument(1),
      former: formerGridScales,
    },
  ),
  chordCapo: integer('chord_capo', 0),
  /** Takes the capo of the open song in place of `chordCapo`. */
  chordCapoFollowsSong: truth('chord_capo_follows_song', true, { former: formerCapoFollowsSong }),
  chordCount: integer('chord_count', 50),
  chordDiagramShowFrame: truth('chord_diagram_show_frame', true, { synced }),
  chordTabShowRootBassDiagramColors: truth('chord_tab_root_bass_diagram_colors', true, { synced }),
  coloredChordDiagramsInSongPreviewAndPdf: truth('colored_chord_diagrams_song_preview_pdf', false, {
    synced,
  }),
  showFingerNumbersInSongPreviewAndPdf: truth('show_finger_numbers_song_preview_pdf', false, { synced }),
  /** With a capo, diagrams show the chord as written and not the shape played under the capo. */
  capoChartsUseWrittenShape: truth('capo_charts_use_written_shape', false, { synced }),
  chordDiagramNameBelow: truth('chord_diagram_name_below', false, { synced }),
  showVoicingSubscripts: truth('show_voicing_subscripts', true, { synced }),
  chordNotation: choice('chord_notation', chordNotations, 'western', { sameWithin, synced }),
  chordColorRootLight: optionalColor('chord_color_root_light'),
  chordColorRootDark: optionalColor('chord_color_root_dark'),
  chordColorBassLight: optionalColor('chord_color_bass_light'),
  chordColorBassDark: optionalColor('chord_color_bass_dark'),
  chordColorDotLight: optionalColor('chord_color_dot_light'),
  chordColorDotDark: optionalColor('chord_color_dot_dark'),
  defaultSongInstrument: text('default_song_instrument', 'guitar'),
  defaultSongTuningId: text('default_song_tuning_id', 'guitar_standard'),
})

/** What the chords area shows. The tuning is kept for each instrument. */
const ofDevice = defineDevicePreferences({
  chordInstrument: choice('chord_instrument', chordInstruments, 'guitar'),
  chordTuningGuitar: text('chord_tuning_guitar', defaultChordTuning('guitar').id),
  chordTuningUkulele: text('chord_tuning_ukulele', defaultChordTuning('ukulele').id),
  chordTuningMandolin: text('chord_tuning_mandolin', defaultChordTuning('mandolin').id),
  chordTuningBanjo: text('chord_tuning_banjo', defaultChordTuning('banjo').id),
  chordSlashBass: optionalText('chord_editor_slash_bass_note'),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}

/**
 * Keyed by any string, so the type does not promise an entry for each instrument: the empty
 * default is valid too.
 */
type GridScales = Readonly<Record<string, number>>

function everyInstrument(scale: number): GridScales {
  return Object.fromEntries(chordInstruments.map((instrument) => [instrument, scale]))
}

/**
 * One bad entry rejects the whole object. `Number.isFinite` converts nothing, so `{ guitar: '1' }`
 * fails as `NaN` does, while an empty object passes.
 */
function readScales(value: object): GridScales | undefined {
  const isScales = !Array.isArray(value) && Object.values(value).every(Number.isFinite)
  return isScales ? (value as GridScales) : undefined
}

/**
 * A single stored scale is spread over the instruments: 1.5 becomes 1.5 for each of them. Without
 * a number there is nothing to carry over.
 */
function formerGridScales(stored: StoredValues): GridScales | undefined {
  const scale = stored('chord_grid_scale')
  return typeof scale === 'number' ? everyInstrument(scale) : undefined
}

/**
 * A stored capo of 3 gives false, so that this capo stays in force instead of the song's. Zero, a
 * fraction such as 0.4 that truncates to zero, or no number at all gives undefined.
 */
function formerCapoFollowsSong(stored: StoredValues) {
  const capo = stored('chord_capo')
  return typeof capo === 'number' && Math.trunc(capo) !== 0 ? false : undefined
}
