import { core } from '../../bridge/page/core.ts'
import type { DatabaseRecoveryNotice } from '../../db/core/recoveryNotice.ts'
import { languageTag } from '../../l10n/model/locales.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { Dialogs } from '../../ui/page/dialogs.ts'

/** Tells once what became of a damaged library. */
export async function showDatabaseRecoveryNotice(dialogs: Dialogs): Promise<void> {
  const notice = await core.app.readRecoveryNotice()
  if (notice)
    await dialogs.showQueuedDialog((answer) => (
      <RecoveryDialog notice={notice} onClose={() => answer(true)} />
    ))
}

function RecoveryDialog({ notice, onClose }: { notice: DatabaseRecoveryNotice; onClose: () => void }) {
  const t = useMessages()
  const { outcome, backupModified, detectedAt } = notice
  const day = new Intl.DateTimeFormat(languageTag(t.locale), { dateStyle: 'long', timeStyle: 'short' })
  return (
    <Dialog
      title={outcome === 'restoredFromBackup' ? t('Library restored from backup') : t('Library was reset')}
      actions={
        <Button look="primary" onClick={onClose}>
          {t('Close')}
        </Button>
      }
    >
      {outcome === 'restoredFromBackup'
        ? t(
            "Versaloom couldn't open your library — the database file was damaged. It has been restored from a backup made on {backupDate}. Any changes made after that backup may be missing.",
            { backupDate: day.format(backupModified ?? detectedAt) },
          )
        : t(
            "Versaloom couldn't open your library — the database file was damaged and no usable backup was found, so it had to be reset. If you have a backup file, use Restore in Preferences → Maintenance.",
          )}
    </Dialog>
  )
}
