import type { Dialogs } from '../../ui/page/dialogs.ts'

/** Settings are many screens, and none of them is needed to begin: they come in the first quiet moment. */
export const loadSettings = () => import('../../settings/page/SettingsDialog.tsx')

export async function showSettings(dialogs: Dialogs): Promise<void> {
  const settings = await loadSettings()
  await settings.showSettings(dialogs)
}
