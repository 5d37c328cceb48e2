/*
 * Leads the user through backing up and restoring the library: it asks in dialogs, lets the core
 * do the work and reports the result. The three ways to replace the library end in the same swap,
 * which flushes open song drafts first and shows progress. A swap itself reports no success; the
 * outcome is read from the core whenever the connection opens, and is shown then. Making a backup
 * does not replace the library, so its message follows directly once the file is saved.
 */
import { effect } from '@preact/signals-core'
import { isInterrupted } from '../../bridge/page/connection.ts'
import { sendBody } from '../../bridge/page/sendBody.ts'
import type { EarlierLibrary } from '../../db/core/earlierLibraries.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { chooseFile } from '../../transfer/page/chooseFile.ts'
import { saveFile } from '../../transfer/page/saveFile.ts'
import { showConfirmDialog } from '../../ui/page/ConfirmDialog.tsx'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { BackupOptions } from '../core/backupFiles.ts'
import type { RestoreOptions } from '../core/restore.ts'
import type { AutoBackupEntry } from '../model/autoBackupEntry.ts'

type Needs = Pick<
  PageNeeds,
  'core' | 'messages' | 'dialogs' | 'snackBars' | 'asActions' | 'connectionState' | 'onClose'
> & { readonly drafts: Pick<SongDrafts, 'songEditDrafts' | 'flushSongDraft'> }

/**
 * Derived from what the function returns, so a new action below reaches the users of the context
 * without a second declaration.
 */
export type Backups = ReturnType<typeof createBackups>

/** Takes the library away in one file, and brings one back. */
export function createBackups(needs: Needs) {
  const { core, messages, dialogs, snackBars, asActions, connectionState, drafts, onClose } = needs
  const { backup } = core

  // Asks the core how a restore ended, and stays silent when there is nothing to tell. A restore
  // that failed gets the danger tone and the assurance that the library is unchanged.
  const tellOutcome = async (): Promise<void> => {
    const told = await backup.readOutcome()
    if (!told) return
    const t = messages.peek()
    const restored = (from: string, hasAccount: boolean) => {
      if (from === 'before') return t('The library from before the restore is back.')
      if (from === 'safetyCopy')
        return t('The safety copy is back. With the next sync you decide what your other devices get of it.')
      // Whatever is none of the three known words goes into the message as a version: '41' gives
      // 'Database restored to v41.' The account matters only for 'backup', below.
      if (from !== 'backup') return t('Database restored to v{version}.', { version: from })
      if (!hasAccount) return t('Library restored from backup')
      return t(
        'Local database restored from backup. The cloud was not touched — use Repair library across devices (Maintenance) if you want the server to match this restored library.',
      )
    }
    const isRestored = told.outcome === 'restored'
    if (isRestored && told.missing.length > 0) {
      const { MissingFilesDialog } = await import('./MissingFilesDialog.tsx')
      // Not awaited, so the snack bar below appears without waiting until this dialog is closed.
      void dialogs.showQueuedDialog(() => <MissingFilesDialog names={told.missing} />)
    }
    snackBars.showAppSnackBar({
      area: 'backup_restore',
      message: isRestored
        ? restored(told.from, told.hasAccount)
        : t('The restore could not be finished. Your library is as it was.'),
      milliseconds: 10_000,
      tone: isRestored ? 'plain' : 'danger',
      replace: true,
    })
  }
  // The effect runs at once and again whenever the connection state changes; onClose receives the
  // function that stops it.
  onClose(
    effect(() => {
      // A core that ends at this moment leaves the news to the next one.
      if (connectionState.value === 'open') tellOutcome().catch(() => {})
    }),
  )

  /** Shows how far the core has come. Only a backup can be left in the middle. */
  const showingProgress = async <Result,>(kind: 'backup' | 'restore', work: () => Promise<Result>) => {
    // Loaded before the work starts: if this import fails, the call rejects while nothing has been
    // written or replaced yet.
    const { BackupProgressDialog } = await import('./BackupProgressDialog.tsx')
    let close = () => {}
    const left = dialogs.show<'done'>((answer) => {
      close = () => answer('done')
      return <BackupProgressDialog kind={kind} />
    })
    // When the work ends, even with an error, close answers 'done' and nothing is cancelled. A
    // dialog that the user leaves answers undefined, and only then does ?? reach the cancel call.
    if (kind === 'backup') void left.then((answer) => void (answer ?? backup.cancel()))
    try {
      return await work()
    } finally {
      close()
    }
  }

  /** The core starts anew with the other library, and may be gone before it has answered. */
  const swapLibrary = (restore: () => Promise<unknown>) =>
    showingProgress('restore', async () => {
      // They belong to the library that goes, and come back with it.
      for (const songId of drafts.songEditDrafts.peek().keys())
        await drafts.flushSongDraft(songId, { reason: 'leaving' })
      try {
        await restore()
      } catch (error) {
        // An interruption is expected while the core restarts, and the effect above tells the
        // outcome once the connection is open again. Other errors go on to the caller.
        if (!isInterrupted(error)) throw error
      }
    })

  // Gives undefined when no earlier library has to make room, so that the question can go without
  // this warning.
  const tellLeaving = async (): Promise<string | undefined> => {
    const leaving = await backup.findLeaving()
    const t = messages.peek()
    return (
      leaving &&
      t('To make room, the library from before the restore of {date} is deleted.', {
        date: new Date(leaving.replacedAt).toLocaleString(languageTag(t.locale), {
          dateStyle: 'short',
          timeStyle: 'short',
        }),
      })
    )
  }

  return asActions({
    createBackup: async (): Promise<void> => {
      const content = await backup.readContent()
      const { BackupOptionsDialog } = await import('./BackupOptionsDialog.tsx')
      const options = await dialogs.show<BackupOptions>((answer) => (
        <BackupOptionsDialog content={content} onAnswer={answer} />
      ))
      if (!options) return
      const file = await showingProgress('backup', () => backup.writeBackupArchive(options))
      if (!file) return
      // A file that was not saved is given up in the core, and the success message is skipped.
      if (!(await saveFile(file.name, file.address))) return backup.forgetFile()
      const message = messages.peek()('Backup exported.')
      snackBars.showAppSnackBar({ area: 'backup', message, milliseconds: 10_000, replace: true })
    },

    /** Call it while a press is handled: only then does a browser open its file dialog. */
    restoreBackup: async (): Promise<void> => {
      // Keep this the first step: an await before it could use up the press that the browser asks
      // for.
      const file = await chooseFile('.vlbk,.db')
      if (!file) return
      const content = await backup.open(await sendBody(core, file))
      if (!content) return
      // The dialog's code and the warning do not depend on each other, so they are fetched side by
      // side.
      const [{ RestoreDialog }, leaving] = await Promise.all([import('./RestoreDialog.tsx'), tellLeaving()])
      const options = await dialogs.show<RestoreOptions>((answer) => (
        <RestoreDialog content={content} leaving={leaving} onAnswer={answer} />
      ))
      // A backup that was opened ends in one of two ways: it is restored, or discarded when the
      // dialog is left without an answer.
      if (options) await swapLibrary(() => backup.restoreBackupArchive(options))
      else await backup.discard()
    },

    confirmAutoBackupRestore: async ({ name, date }: AutoBackupEntry): Promise<void> => {
      const t = messages.peek()
      const wayBack = t(
        'Your library will be replaced with its copy from {date}. You can go back to the present one afterwards.',
        { date },
      )
      // The filter drops an undefined warning before the join, so the question has one part or
      // two, without a stray space.
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Restore from auto-backup?'),
        message: [wayBack, await tellLeaving()].filter(Boolean).join(' '),
        confirmLabel: t('Restore'),
      })
      if (isSure) await swapLibrary(() => backup.restoreAutoBackup(name))
    },

    returnToBefore: async ({ number }: EarlierLibrary): Promise<void> => {
      const t = messages.peek()
      const isSure = await showConfirmDialog(dialogs, {
        title: t('Go back to the library from before the restore?'),
        message: t(
          'It takes its old place, with its sheets. The library of now is kept instead, so you can return to it.',
        ),
        confirmLabel: t('Go back'),
      })
      if (isSure) await swapLibrary(() => backup.returnToBefore(number))
    },
  })
}
