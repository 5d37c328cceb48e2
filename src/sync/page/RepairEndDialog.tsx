/*
 * Tells the result of a repair: a failure is put into words and nothing else is shown, while a
 * success comes with the list of devices, where she can follow who has taken it over.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import type { CareFailure } from '../model/libraryCare.ts'
import { DeviceList } from './DeviceList.tsx'

/** How a repair has ended, and which devices have taken it over since. */
export function RepairEndDialog({ failure }: { failure: CareFailure | null }) {
  const t = useMessages()
  // Null stands for success, so a caller must pass the failure whenever there was one.
  if (failure)
    return (
      <Dialog title={t('Repair failed')} leaveLabel={t('Close')}>
        {describeSyncFailure(t, failure)}
      </Dialog>
    )
  return (
    <Dialog title={t('Repair complete')} leaveLabel={t('Close')}>
      <p>
        {t(
          'Your other devices ask to take it over when they sync next. A safety copy is under “Backup / restore”.',
        )}
      </p>
      <DeviceList />
    </Dialog>
  )
}
