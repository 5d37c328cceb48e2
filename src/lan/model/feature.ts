/*
 * Works by being imported: it registers the log category, the two folders and the preferences of
 * the sync as a side effect.
 */
import { defineFolder } from '../../db/model/localData.ts'
import { defineLogCategory } from '../../log/model/logCategories.ts'
import { definePreferences } from '../../state/model/definePreferences.ts'
import { choice, type PreferenceValues, truth } from '../../state/model/preference.ts'
import { lanSyncAutoModes } from './lanSyncAutoMode.ts'

defineLogCategory('wlanSync', 'lan_sync')
defineFolder('documents', 'blob_divergences', 'content')
defineFolder('support', 'lan', 'cache')

const preferences = definePreferences({
  lanSyncEnabled: truth('audio.lan_sync_enabled', true),
  lanSyncAutoMode: choice('audio.lan_sync_auto_mode', lanSyncAutoModes, 'ask'),
})

/**
 * Adds the preferences above to the shared type, with value types derived from their definitions.
 */
declare module '../../state/model/uiPreferences.ts' {
  interface UiPreferences extends PreferenceValues<typeof preferences> {}
}
