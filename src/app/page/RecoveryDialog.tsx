/*
 * Tells what became of a library whose file was damaged: read out into a new file, restored from a
 * backup, or reset. `outcome` picks both the title and the body, and `savedSongs` words the count
 * for the first case. The place of the damaged file is added under any outcome, as long as the
 * notice names one.
 */
import type { DatabaseRecoveryNotice } from '../../db/core/recoveryNotice.ts'
import type { SavedSongs } from '../../db/core/salvageLibrary.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import css from './RecoveryDialog.module.css'

export function RecoveryDialog({ notice, onClose }: { notice: DatabaseRecoveryNotice; onClose: () => void }) {
  const t = useMessages()
  const { outcome, backupModified, detectedAt, songs, setAside } = notice
  // Looked up by `outcome`, so a further outcome needs a title here and a body of its own below.
  const titles = {
    saved: t('Library repaired'),
    restoredFromBackup: t('Library restored from backup'),
    resetToEmpty: t('Library was reset'),
  }
  const day = new Intl.DateTimeFormat(languageTag(t.locale), { dateStyle: 'long', timeStyle: 'short' })
  // Where the time of the backup is missing, the time of detection stands in: the formatter would
  // take `undefined` for the present moment and `null` for the start of 1970.
  const backupDate = day.format(backupModified ?? detectedAt)
  return (
    <Dialog
      title={titles[outcome]}
      actions={
        <Button look="primary" onClick={onClose}>
          {t('Close')}
        </Button>
      }
    >
      {outcome === 'saved' && songs && (
        <>
          <p>
            {t('The file of your library was damaged. What could be read is now in a new one.')}{' '}
            <strong>{savedSongs(t, songs)}</strong>
          </p>
          {songs.fromBackup > 0 && (
            <p>
              {t('{count} more came from a backup made on {backupDate}.', {
                count: songs.fromBackup,
                backupDate,
              })}
            </p>
          )}
        </>
      )}
      {outcome === 'restoredFromBackup' &&
        t(
          "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.",
          { backupDate },
        )}
      {outcome === 'resetToEmpty' &&
        t(
          "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.",
        )}
      {setAside && (
        <p>
          {t('The damaged file is kept here:')} <span className={css.place}>{setAside}</span>
        </p>
      )}
    </Dialog>
  )
}

/**
 * The total is named only where it is known and differs. 40 saved of 52 gives "40 of 52 songs were
 * saved."; 52 of 52 gives "52 songs were saved.", and so does 52 without a total.
 */
function savedSongs(t: Messages, { saved, total }: SavedSongs): string {
  return total === undefined || total === saved
    ? t('{count} songs were saved.', { count: saved })
    : t('{count} of {total} songs were saved.', { count: saved, total })
}
