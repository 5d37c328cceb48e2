import { defineLogCategory } from '../../log/model/logCategories.ts'
import { definePreferences } from '../../state/model/definePreferences.ts'
import { type PreferenceValues, truth } from '../../state/model/preference.ts'

defineLogCategory('band', 'band', 'band_member')

const preferences = definePreferences({
  /** Who syncs by hand knows that what she takes out of a band waits for it. */
  bandRemovalReminderOff: truth('suppress_band_remove_sync_warning_v1', false, { sameWithin: 0 }),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}
