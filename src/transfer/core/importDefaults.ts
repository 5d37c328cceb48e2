import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { decodeImportPreferences, type ImportPreferences } from '../model/importPreferences.ts'

const preferencesKey = 'song_import_preferences_v1'
const skipPlanDialogKey = 'song_import_skip_plan_dialog_v1'

/** What the user wants done with files of each kind, once they said that it shall always be so. */
export function createImportDefaults({
  store,
  log,
}: {
  store: PreferencesStore
  log: Pick<Log, 'logBasic'>
}) {
  return {
    loadImportPreferences: () => {
      const stored = store.get(preferencesKey)
      return {
        preferences: decodeImportPreferences(typeof stored === 'string' ? stored : undefined),
        skipPlanDialog: store.get(skipPlanDialogKey) === true,
      }
    },

    /** The import goes on with the chosen preferences even where they cannot be kept. */
    saveImportPreferences: async (preferences: ImportPreferences): Promise<void> => {
      const saved = [
        store.set(preferencesKey, JSON.stringify(preferences)),
        store.set(skipPlanDialogKey, true),
      ]
      await Promise.all(saved).catch((error) =>
        log.logBasic('import_song', 'prefs_save_err', errorLogFields(error)),
      )
    },

    resetImportDefaults: async (): Promise<void> => {
      await Promise.all([store.set(preferencesKey, undefined), store.set(skipPlanDialogKey, undefined)])
    },
  }
}
