/*
 * Registers the log category and the preferences of setlists as soon as the module is loaded. The
 * preference types are derived from the same definition and merged into `UiPreferences`, so a
 * preference added there is typed without a second declaration.
 */
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { definePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, real, truth, within } from '../../state/model/preference.ts'

defineLogCategory('setlist', 'setlist')

const sameWithin = 0
const synced = true

/**
 * `loopSetlist` is the only one marked `synced`. The split fraction starts at 0.5 and has the
 * bounds 0.1 and 0.9.
 */
const preferences = definePreferences({
  setlistPickerVisible: truth('setlist_picker_visible', true, { sameWithin }),
  setlistSplitFraction: real('setlist_split_fraction', 0.5, within(0.1, 0.9), { sameWithin: 0.001 }),
  startSetlistEntersTheater: truth('start_setlist_enters_theater', false, { sameWithin }),
  /** After the last entry of a setlist comes the first. */
  loopSetlist: truth('loop_setlist', true, { sameWithin, synced }),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}
