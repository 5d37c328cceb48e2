/*
 * Picks the cloud icon for the state of the sync. The checks run in order of weight: a failure
 * hides the direction, and the direction hides what is waiting.
 */
import type { LucideIcon } from 'lucide-react'
import CloudAlert from 'lucide-react/icons/cloud-alert'
import CloudCheck from 'lucide-react/icons/cloud-check'
import CloudDownload from 'lucide-react/icons/cloud-download'
import CloudOff from 'lucide-react/icons/cloud-off'
import CloudUpload from 'lucide-react/icons/cloud-upload'
import type { SyncFailure, SyncStatus } from '../model/syncStatus.ts'

/** Being offline is no fault. */
export const isSyncFault = (failure: SyncFailure | null): boolean => failure !== null && failure !== 'offline'

export function syncStateIcon(
  failure: SyncFailure | null,
  { waiting, receivesOnly }: Pick<SyncStatus, 'waiting' | 'receivesOnly'>,
): LucideIcon {
  if (isSyncFault(failure)) return CloudAlert
  // Only 'offline' gets this far, as other failures returned above.
  if (failure) return CloudOff
  // Comes before the count, so a receive-only device with 3 waiting changes still shows the
  // download icon.
  if (receivesOnly) return CloudDownload
  return waiting > 0 ? CloudUpload : CloudCheck
}
