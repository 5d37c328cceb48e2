import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { SettingsContext } from '../../shell/page/useSettings.ts'
import { createSettings, type Needs } from './createSettings.tsx'
import { AppMaintenanceContext } from './useAppMaintenance.ts'

/** The preferences dialog. */
export function createSettingsFeature(needs: Needs) {
  const settings = createSettings(needs)
  return {
    ...settings,
    /** None of the settings is needed to begin: they load in a quiet moment. */
    loadSettings: () => import('./SettingsPanel.tsx'),
    parts: [part(SettingsContext, settings), part(AppMaintenanceContext, settings)],
    commands: [
      { name: 'prefs', keys: [{ key: ',', control: true }], run: () => void settings.openSettingsPanel() },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
