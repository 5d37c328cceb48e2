import { defineLogCategory } from '../../log/model/logCategories.ts'
import { defineDevicePreferences } from '../../state/model/definePreferences.ts'
import { optionalText, type PreferenceValues } from '../../state/model/preference.ts'

const preferences = defineDevicePreferences({
  /** The newest version that the musician does not want to hear of. */
  dismissedUpdate: optionalText('dismissed_update_version'),
})

declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}

defineLogCategory('networking', 'info', 'update_check', 'update')
