/*
 * Importing this module registers the editor's log category and its stored preferences as a side
 * effect. The type merged into UiPreferences is derived from the same definitions, so a preference
 * added there is typed as well.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { definePreferences } from '../../state/model/definePreferences.ts'
import {
  choice,
  integer,
  type PreferenceValues,
  real,
  type StoredValues,
  truth,
} from '../../state/model/preference.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { autosaveModes } from './autosaveMode.ts'

defineLogCategory('editor', 'editor')

const preferences = definePreferences({
  autosaveMode: choice('autosave_mode', autosaveModes, 'debounced', { former: formerAutosaveMode }),
  autoSaveSeconds: integer('auto_save_seconds', 2),
  chordProInsertSidebarPinned: truth('chordpro_insert_sidebar_pinned', false, { atFirst: true }),
  editorFontScale: real('editor_font_scale', 1, toTenths(0.7, 3), { sameWithin: 1e-9 }),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}

/**
 * A stored delay of 0 or less counts as immediate saving; anything else yields undefined.
 */
function formerAutosaveMode(stored: StoredValues) {
  const seconds = stored('auto_save_seconds')
  return typeof seconds === 'number' && seconds <= 0 ? 'immediate' : undefined
}

/**
 * Clamps first, then rounds to one decimal: 1.26 becomes 1.3, and 5 becomes 3.
 */
function toTenths(minimum: number, maximum: number) {
  return (value: number) => Math.round(clamp(value, minimum, maximum) * 10) / 10
}
