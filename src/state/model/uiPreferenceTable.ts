/*
 * Declares preferences as data: each entry joins a storage key and a fallback with a reader that
 * normalises or rejects a value, and with optional rules. The table is built once, while the
 * module loads. Where loadUiPreferences handles such an entry, a readable stored value wins, then
 * what `former` derives from other stored values, then `atFirst`, then the fallback. The `former`
 * helpers return undefined to pass the choice on, and what they do return still goes through the
 * entry's own reader.
 */
import { chordNotations } from '../../chords/model/chordNotation.ts'
import { chordInstruments } from '../../chords/model/chordTunings.ts'
import { autosaveModes } from '../../editor/model/autosaveMode.ts'
import { chordProDirectiveStyles } from '../../song/model/chordProDirectiveStyle.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { themeModes } from '../../ui/model/colorPalettes.ts'
import { stickyNotePinModes } from '../../viewer/model/stickyNotePinMode.ts'
import { theaterAdvanceModes } from '../../viewer/model/theaterAdvanceMode.ts'
import {
  choice,
  integer,
  jsonOf,
  optionalChoice,
  optionalColor,
  optionalText,
  real,
  type StoredValues,
  text,
  texts,
  truth,
  within,
} from './preference.ts'
import { snapUiScale } from './snapUiScale.ts'
import { tabTypes } from './tabType.ts'

/**
 * Zero differs from leaving the rule out: with it acceptedChange drops an equal value, without it
 * the value is passed on again. Must stand above the table, which reads it while the module loads.
 */
const sameWithin = 0
const synced = true

/** How the app looks and behaves for this musician. Backups carry all of it, in this order. */
export const uiPreferenceTable = {
  sidebarWidth: real('sidebar_width', 260, within(130, 390), { sameWithin: 0.5 }),
  sidebarDividerFraction: real('sidebar_divider_fraction', 0.6),
  setlistPickerVisible: truth('setlist_picker_visible', true, { sameWithin }),
  setlistSplitFraction: real('setlist_split_fraction', 0.5, within(0.1, 0.9), { sameWithin: 0.001 }),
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
  lastSongId: optionalText('last_song_id'),
  activeMainTab: optionalChoice('active_main_tab', tabTypes),
  activeFormatTabIndex: integer('active_format_tab_index', 0, 0, 2),
  themeMode: choice('theme_mode', themeModes, 'system'),
  autosaveMode: choice('autosave_mode', autosaveModes, 'debounced', { former: formerAutosaveMode }),
  chordProDirectiveStyle: choice('chordpro_directive_style', chordProDirectiveStyles, 'short', { synced }),
  autoSaveSeconds: integer('auto_save_seconds', 2),
  /** The language that the musician chose; none follows the system. */
  localeCode: optionalText('locale'),
  chordProInsertSidebarPinned: truth('chordpro_insert_sidebar_pinned', false, { atFirst: true }),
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
  workflowStatusAfterTitle: truth('workflow_status_after_title', false),
  showHashComments: truth('show_hash_comments_render_pdf', false, { synced }),
  showInlineLineSpacing: truth('show_inline_line_spacing_sliders', false, { sameWithin, synced }),
  showMainMenu: truth('show_main_menu_linux_windows', true),
  showVerseLabel: truth('show_verse_label', false, { sameWithin, synced }),
  numberSectionLabels: truth('number_section_labels', false, { sameWithin, synced }),
  /** The spacing of the song follows the empty lines of its text. */
  sourceDrivenSpacing: truth('source_driven_spacing', true, { sameWithin, synced }),
  chordNotation: choice('chord_notation', chordNotations, 'western', { sameWithin, synced }),
  formatOpenSection: optionalText('format_open_section'),
  formatLockedSections: texts('format_locked_sections', []),
  uiScale: real('ui_scale', 1, snapUiScale, { former: formerUiScale }),
  editorFontScale: real('editor_font_scale', 1, toTenths(0.7, 3), { sameWithin: 1e-9 }),
  keepAwakeDuringTheater: truth('theater_keep_awake', true),
  lockChordsInTheater: truth('theater_lock_chords', false, { sameWithin }),
  theaterSingleTapGestures: truth('theater_single_tap_gestures', false, { sameWithin }),
  startSetlistEntersTheater: truth('start_setlist_enters_theater', false, { sameWithin }),
  theaterAdvanceMode: choice('theater_advance_mode', theaterAdvanceModes, 'autoscroll'),
  useTheaterLayout: truth('theater_use_specific_layout', false),
  theaterLayoutId: optionalText('theater_layout_id'),
  autoCheckForUpdates: truth('auto_check_for_updates', true),
  metronomeVolume: real('metronome_volume', 0.8, within(0, 1)),
  metronomeLastBpm: integer('metronome_last_bpm', 120, 30, 300),
  metronomeEnabled: truth('metronome_enabled', false),
  chordColorRootLight: optionalColor('chord_color_root_light'),
  chordColorRootDark: optionalColor('chord_color_root_dark'),
  chordColorBassLight: optionalColor('chord_color_bass_light'),
  chordColorBassDark: optionalColor('chord_color_bass_dark'),
  chordColorDotLight: optionalColor('chord_color_dot_light'),
  chordColorDotDark: optionalColor('chord_color_dot_dark'),
  lightThemeId: text('light_theme_id', 'vellarioLight'),
  darkThemeId: text('dark_theme_id', 'vellarioDark'),
  defaultSongInstrument: text('default_song_instrument', 'guitar'),
  defaultSongTuningId: text('default_song_tuning_id', 'guitar_standard'),
  showStickyNotesOutsideTheater: truth('show_sticky_notes_outside_theater', false, { sameWithin }),
  stickyNotePinMode: choice('sticky_note_pin_mode', stickyNotePinModes, 'screen', { sameWithin }),
  exportArchivedSongs: truth('export_archived_songs', false, { sameWithin }),
  /** After the last entry of a setlist comes the first. */
  loopSetlist: truth('loop_setlist', true, { sameWithin, synced }),
}

/**
 * Instruments may be absent: readScales accepts any keys, and the fallback is an empty object.
 */
type GridScales = Readonly<Record<string, number>>

/**
 * Has to be a function declaration, because the table above calls it during module load, where a
 * const further down would still throw. Each call builds a new object.
 */
function everyInstrument(scale: number): GridScales {
  return Object.fromEntries(chordInstruments.map((instrument) => [instrument, scale]))
}

function readScales(value: object): GridScales | undefined {
  // Arrays are ruled out first, since Object.values would let [1, 2] through. One entry that is
  // not a finite number rejects the whole object, so {"a":1,"b":"2"} gives undefined. An empty
  // object passes, and then neither `former` nor `atFirst` is used.
  const isScales = !Array.isArray(value) && Object.values(value).every(Number.isFinite)
  return isScales ? (value as GridScales) : undefined
}

/**
 * Spreads one number over the instruments, so 1.5 gives each of them 1.5. NaN passes the typeof
 * test here, but readScales then refuses it.
 */
function formerGridScales(stored: StoredValues): GridScales | undefined {
  const scale = stored('chord_grid_scale')
  return typeof scale === 'number' ? everyInstrument(scale) : undefined
}

function formerCapoFollowsSong(stored: StoredValues) {
  // This key still belongs to `chordCapo`; its value is used here only while
  // `chord_capo_follows_song` holds nothing readable.
  const capo = stored('chord_capo')
  // A capo of 3 gives false, which the loader keeps because `??` skips only null and undefined.
  // 0.4 is cut to 0, just as `chordCapo` reads it, and gives undefined, which leaves the fallback
  // true.
  return typeof capo === 'number' && Math.trunc(capo) !== 0 ? false : undefined
}

function formerAutosaveMode(stored: StoredValues) {
  const seconds = stored('auto_save_seconds')
  // Zero or fewer seconds give 'immediate'; 2 gives undefined and so the fallback 'debounced'. The
  // number itself stays in use under `autoSaveSeconds`.
  return typeof seconds === 'number' && seconds <= 0 ? 'immediate' : undefined
}

function formerUiScale(stored: StoredValues): number | undefined {
  // The order of the keys decides: with nothing under compact, 1.25 under medium and 1.5 under
  // expanded, the result is 1.25. The reader of `uiScale` then snaps it to a size that can be
  // chosen.
  return ['ui_scale_compact', 'ui_scale_medium', 'ui_scale_expanded']
    .map(stored)
    .find((scale) => typeof scale === 'number')
}

function toTenths(minimum: number, maximum: number) {
  // 1.26 becomes 12.6, then 13, then 1.3, while 5 is first clamped to 3. Rounding comes last, so
  // the limits must be whole tenths, or the result could leave the range.
  return (value: number) => Math.round(clamp(value, minimum, maximum) * 10) / 10
}
