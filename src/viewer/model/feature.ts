/*
 * Defines the viewer's log category and preferences as soon as it is imported, and merges the
 * types of their values into UiPreferences. A preference added to either definition is therefore
 * typed there without a second entry.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineLastingPreferences, definePreferences } from '../../state/model/definePreferences.ts'
import {
  choice,
  integer,
  jsonOf,
  optionalText,
  type PreferenceValues,
  texts,
  truth,
} from '../../state/model/preference.ts'
import { stickyNotePinModes } from './stickyNotePinMode.ts'
import { theaterAdvanceModes } from './theaterAdvanceMode.ts'

defineLogCategory('chordproRenderer', 'chordpro_renderer', 'chordpro_plan')

const sameWithin = 0
const synced = true

const preferences = definePreferences({
  activeFormatTabIndex: integer('active_format_tab_index', 0, 0, 2),
  showInlineLineSpacing: truth('show_inline_line_spacing_sliders', false, { sameWithin, synced }),
  formatOpenSection: optionalText('format_open_section'),
  formatLockedSections: texts('format_locked_sections', []),
  keepAwakeDuringTheater: truth('theater_keep_awake', true),
  lockChordsInTheater: truth('theater_lock_chords', true, { sameWithin }),
  theaterSingleTapGestures: truth('theater_single_tap_gestures', false, { sameWithin }),
  theaterAdvanceMode: choice('theater_advance_mode', theaterAdvanceModes, 'autoscroll'),
  useTheaterLayout: truth('theater_use_specific_layout', false),
  theaterLayoutId: optionalText('theater_layout_id'),
  showStickyNotesOutsideTheater: truth('show_sticky_notes_outside_theater', false, { sameWithin }),
  stickyNotePinMode: choice('sticky_note_pin_mode', stickyNotePinModes, 'screen', { sameWithin }),
})

/**
 * `readColors` is used here before its declaration is reached: as a hoisted function that works,
 * while a `const` arrow would throw on import.
 */
const lasting = defineLastingPreferences({
  /** The latest colours that the musician saved, oldest first. */
  fontColorPalette: jsonOf(readColors)('font_color_palette_argb_v1', []),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof lasting> {}
}

/**
 * Gives undefined for the whole list if one entry is not a finite number. `>>> 0` makes each
 * colour an unsigned 32-bit integer, so -1 and 4294967295 count as one. A repeated colour keeps
 * its first place, and of more than 16 the first ones drop out.
 */
function readColors(value: object): readonly number[] | undefined {
  const isColors = Array.isArray(value) && value.every(Number.isFinite)
  return isColors ? [...new Set(value.map((color) => color >>> 0))].slice(-16) : undefined
}
