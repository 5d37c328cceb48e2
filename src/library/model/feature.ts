/*
 * Declares three true-or-false preferences in two groups, each given `false`, and merges the types
 * of both groups into `UiPreferences`, so that a new entry in either group is typed there without
 * further work.
 */
import { defineDevicePreferences, definePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, truth } from '../../state/model/preference.ts'

const sameWithin = 0

const preferences = definePreferences({
  workflowStatusAfterTitle: truth('workflow_status_after_title', false),
})

const ofDevice = defineDevicePreferences({
  separateFiltersPerTab: truth('filters.separate_per_tab', false, { sameWithin }),
  setlistOrderFilter: truth('song_list_setlist_order_filter', false),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences>, PreferenceValues<typeof ofDevice> {}
}
