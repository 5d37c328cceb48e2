import { type PageFeature, type PageNeeds, part, type SettingsPage } from '../../shell/page/pageFeature.ts'
import { SettingsContext } from '../../shell/page/useSettings.ts'

type Needs = Pick<PageNeeds, 'dialogs' | 'asActions'> & {
  /** Those of the other features; complete when the window is made. */
  readonly settingsPages: readonly SettingsPage[]
}

/** The preferences dialog. */
export function createSettingsFeature({ dialogs, asActions, settingsPages }: Needs) {
  const loadSettings = () => import('./SettingsDialog.tsx')
  const settings = asActions({
    showSettings: async (page?: string): Promise<void> => {
      const { SettingsDialog } = await loadSettings()
      await dialogs.show<void>(() => <SettingsDialog others={settingsPages} firstPage={page} />)
    },
  })
  return {
    ...settings,
    /** None of the settings is needed to begin: they load in a quiet moment. */
    loadSettings,
    parts: [part(SettingsContext, settings)],
    commands: [
      { name: 'prefs', keys: [{ key: ',', control: true }], run: () => void settings.showSettings() },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
