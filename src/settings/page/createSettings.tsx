/*
 * Builds the actions behind the settings dialog, together with those that reset preferences, wipe
 * local data and clear the log. These three share one path: ask for confirmation, leave on a
 * refusal, await the core, then announce the result. A core call that fails rejects before its
 * message is shown, except for a wipe that was merely interrupted.
 */
import type { AccountActions } from '../../account/page/createAccountActions.tsx'
import { isInterrupted } from '../../bridge/page/connection.ts'
import type { PageNeeds, SettingsPage } from '../../shell/page/pageFeature.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'

export type Needs = PageNeeds & {
  /** Those of the other features; complete when the window is made. */
  readonly settingsPages: readonly SettingsPage[]
  readonly songScreen: Pick<SongScreen, 'selectSong'>
  readonly theater: Pick<Theater, 'setTheaterMode'>
  readonly settleUnsavedEdits: AccountActions['settleUnsavedEdits']
}

/** The preferences dialog, and what it does for the whole app. */
export function createSettings(needs: Needs) {
  const { core, dialogs, messages, snackBars, shell, songScreen, theater, asActions, settingsPages } = needs
  const say = (message: string, milliseconds: number) =>
    snackBars.showAppSnackBar({ area: 'maintenance', message, milliseconds, replace: true })
  return asActions({
    openSettingsPanel: async (page?: string): Promise<void> => {
      // Imported on demand, so the panel is not loaded with these actions. loadSettings of the
      // feature imports the same module ahead of time, and opening then finds it there.
      const { SettingsPanel } = await import('./SettingsPanel.tsx')
      await dialogs.show<void>(() => <SettingsPanel others={settingsPages} firstPage={page} />)
    },

    resetAllAppSettings: async (): Promise<void> => {
      // Taken once, so the question and the closing message use the same texts even if the reset
      // changes the language in between.
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Reset all app settings to defaults'),
        message: t(
          'Reset all interface preferences to defaults? Your library and cloud data will not be changed.',
        ),
        confirmLabel: t('Reset', 'general'),
        destructive: true,
      })
      if (!isSure) return
      // Comes before the changes to the window: if it fails, theater mode, the selected song and
      // the tab stay as they are.
      await core.preferences.resetAllUiPreferences()
      theater.setTheaterMode(false)
      songScreen.selectSong(undefined)
      shell.showTab('songs')
      say(t('App settings were reset to defaults.'), 3000)
    },

    wipeLocalData: async (): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Wipe local database'),
        message: t('Deletes ALL local data. Cannot be undone.'),
        confirmLabel: t('Delete all', 'general'),
        destructive: true,
      })
      // The order matters: unsaved edits are settled only after the user has confirmed, and a
      // false answer there stops the wipe before the selection or any data is touched.
      if (!isSure || !(await needs.settleUnsavedEdits())) return
      songScreen.selectSong(undefined)
      try {
        await core.app.wipeLocalData()
      } catch (error) {
        // The core starts anew, and may do so before it has answered.
        if (!isInterrupted(error)) throw error
      }
      // Also reached when the call was interrupted, which counts as done.
      say(t('Local database has been wiped.'), 10_000)
    },

    followLogArea: core.logAreas.follow,
    followAllLogAreas: core.logAreas.followAll,

    clearLog: async (): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Clear log'),
        message: t('This will permanently delete the local diagnostic log on this device. Continue?'),
        confirmLabel: t('Clear log'),
        destructive: true,
      })
      if (!isSure) return
      await core.app.clearLog()
      say(t('Diagnostic log cleared.'), 4000)
    },
  })
}
