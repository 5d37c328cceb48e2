/*
 * Runs the jobs that tidy the library as a whole, with the questions and messages around them. A
 * job that changes songs hands the work to the core library, then passes the returned count and
 * undo to one shared helper, which shows either a plain message or one that can be taken back.
 * Jobs that need a choice or a confirmation wait for the dialog first and change nothing if it is
 * dismissed. The reset of the default layout goes past the helper, because its undo saves a look
 * again instead of calling `takeBack`.
 */
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { showChooseOneDialog } from '../../ui/page/ChooseOneDialog.tsx'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { Done } from '../core/manySongs.ts'
import type { Duplicate } from '../model/duplicateSongs.ts'
import type { InstrumentForSongs } from './AssignInstrumentDialog.tsx'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'dialogs' | 'asActions' | 'offerUndo' | 'snackBars'>

export type Maintenance = ReturnType<typeof createMaintenance>

/** What tidies the whole library. */
export function createMaintenance({ core, messages, dialogs, asActions, snackBars, ...needs }: Needs) {
  const { library } = core
  // A count of 0 means nothing changed, so the message comes without an undo. Otherwise
  // `takenBack` runs only after the library has finished taking the change back; if that fails,
  // the caller is not told that it happened.
  const offerUndo = (message: string, { count, undo }: Done, takenBack = () => {}) => {
    if (count === 0) return snackBars.showAppSnackBar({ area: 'maintenance', message, replace: true })
    needs.offerUndo({
      area: 'maintenance',
      message,
      undo: async () => {
        await library.takeBack(undo)
        takenBack()
      },
    })
  }

  return asActions({
    showDuplicates: async (): Promise<void> => {
      const { DuplicateSongsDialog } = await import('./DuplicateSongsDialog.tsx')
      // It says by itself what it is doing.
      void dialogs.show<void>(() => <DuplicateSongsDialog />)
    },

    scanDuplicateSongs: library.scanDuplicateSongs,

    /** Asks first. Returns how many songs went to the trash; `undefined` when none should. */
    confirmAndDeleteDuplicates: async (
      duplicates: readonly Duplicate[],
      question: { readonly title: string; readonly message: string },
      takenBack: () => void,
    ): Promise<number | undefined> => {
      const t = messages.peek()
      const confirmLabel = t('Delete', 'library')
      // Refusing gives `undefined`, which a caller can tell from 0, the result when the deletion
      // ran but removed nothing.
      if (!(await showConfirmDialog(dialogs, { ...question, confirmLabel, destructive: true })))
        return undefined
      const done = await library.deleteDuplicateSongs(duplicates)
      offerUndo(t('{count} duplicates deleted.', 'maintenance', { count: done.count }), done, takenBack)
      return done.count
    },

    deleteArchivedSongsBulk: async (): Promise<void> =>
      offerUndo(
        messages.peek()('All archived songs have been deleted.'),
        await library.deleteArchivedSongsBulk(),
      ),

    // Needs at least one layout, because the first one is preselected and its id is read without a
    // check.
    applyLayoutToAllSongs: async (
      layouts: readonly { readonly id: string; readonly name: string }[],
    ): Promise<void> => {
      const t = messages.peek()
      const id = await showChooseOneDialog(dialogs, {
        title: t('Apply layout to all songs'),
        description: t('Overwrites per-song display settings so every song uses the selected layout.'),
        options: layouts.map(({ id, name }) => ({ id, label: name })),
        selected: layouts[0]!.id,
        confirmLabel: t('Apply layout'),
      })
      // Only `undefined` means that no layout was chosen, so the id is compared with it and not
      // merely tested for being truthy.
      if (id !== undefined)
        offerUndo(t('Layout applied to all songs.'), await library.applyLayoutToAllSongs(id))
    },

    applyInstrumentBulk: async (): Promise<void> => {
      const t = messages.peek()
      const { AssignInstrumentDialog } = await import('./AssignInstrumentDialog.tsx')
      const wish = await dialogs.show<InstrumentForSongs>((answer) => (
        <AssignInstrumentDialog onAnswer={answer} />
      ))
      if (!wish) return
      // The answer holds both the songs and what to assign to them, so it is passed whole as the
      // second argument.
      const done = await library.applyInstrumentBulk(wish.songIds, wish)
      offerUndo(t('Instrument applied to {count} songs.', 'backup', { count: done.count }), done)
    },

    // `defaultLook` has to be the look from before the reset: the undo writes it back as it was
    // handed in, and nothing here reads the old one.
    resetDefaultLayout: async (defaultLook: string): Promise<void> => {
      await core.displayLayouts.resetDefaultLayout()
      needs.offerUndo({
        area: 'maintenance',
        message: messages.peek()('Default layout reset to factory settings.'),
        undo: () => core.displayLayouts.saveDefaultLayout(defaultLook),
      })
    },

    resetDisplaySettingsBulk: async (): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Reset all per-song settings?'),
        message: t('Every song looks as your default says. Capo, instrument and chosen chord shapes stay.'),
        confirmLabel: t('Reset', 'general'),
        destructive: true,
      })
      if (isSure)
        offerUndo(
          t('Display settings have been reset to default for all songs.'),
          await library.resetDisplaySettingsBulk(),
        )
    },
  })
}
