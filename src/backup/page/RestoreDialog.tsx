/*
 * Shows what a chosen backup holds and asks how much of it to take over. The content decides which
 * parts appear: a warning for a damaged backup, the two checkboxes, and one of two closing texts
 * depending on whether there is an account. Submitting passes both choices to onAnswer; cancelling
 * does not call it from here.
 */
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CheckboxRow } from '../../ui/page/CheckboxRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { BackupContent, RestoreOptions } from '../core/restore.ts'
import css from './BackupOptionsDialog.module.css'
import { LibrarySummary } from './LibrarySummary.tsx'

type Props = {
  content: BackupContent
  /** What the restore takes away for good. */
  leaving: string | undefined
  /**
   * Called on submit with both choices, also with those whose checkbox was not shown.
   */
  onAnswer(options: RestoreOptions): void
}

/** What a chosen backup holds, and what of it shall come back. */
export function RestoreDialog({ content, leaving, onAnswer }: Props) {
  const t = useMessages()
  // Decides whether the tombstones stay in the restored library. It remains true if the backup has
  // no deleted songs, as there is nothing to ask then.
  const [keepDeletedSongs, setKeepDeletedSongs] = useState(true)
  // Remains true for a backup without preferences too, so the answer alone does not tell that
  // there are any to restore; hasPreferences does.
  const [restorePreferences, setRestorePreferences] = useState(true)
  // saved is an object and its presence alone brings up the warning, even if its number is 0. As
  // examineStaged fills it, the number is what could be salvaged from a damaged database, or,
  // where the database is readable but the backup is not whole, all songs in it: 40 songs and 2
  // sheet songs give 42.
  const { deletedSongCount: count, hasPreferences, hasAccount, saved } = content
  return (
    <Dialog
      title={t('Restore this backup?')}
      leaveLabel={t('Cancel')}
      onSubmit={() => onAnswer({ keepDeletedSongs, restorePreferences })}
      actions={
        <Button look="primary" type="submit">
          {t('Restore')}
        </Button>
      }
    >
      <LibrarySummary heading={t('Backup contains')} counts={content} />
      {saved && (
        <p role="alert" className={css.damage}>
          {t('This backup is damaged. {saved} of its songs could be read.', { saved: saved.saved })}
        </p>
      )}
      {count > 0 && (
        <div className={css.choice}>
          <CheckboxRow
            label={t('Include {count} deleted songs from the backup', { count })}
            checked={keepDeletedSongs}
            onChange={setKeepDeletedSongs}
          />
          <p>
            {t(
              'If the backup file contains songs that were already deleted on the source device, this restore will bring those tombstones along. Uncheck to drop them.',
            )}
          </p>
        </div>
      )}
      {hasPreferences && (
        <div className={css.choice}>
          <CheckboxRow
            label={t('Also restore app preferences')}
            checked={restorePreferences}
            onChange={setRestorePreferences}
          />
          <p>
            {t(
              "Apply the display and behavior settings saved in this backup (for example chord notation, colors, and layout options). Uncheck to keep this device's current settings.",
            )}
          </p>
        </div>
      )}
      <p>
        {hasAccount
          ? t(
              "This device will use the backup as its library. Only this device changes: your songs and setlists in the cloud stay as they are, and your other signed-in devices keep the cloud's version. To make the cloud and your other devices match this backup afterwards, use Repair library across devices in Maintenance. Other band members' shared content is not affected. Continue?",
            )
          : t(
              'This device will use the backup as its library. You can go back to the present one afterwards.',
            )}
        {leaving && ` ${leaving}`}
      </p>
    </Dialog>
  )
}
