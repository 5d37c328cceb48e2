/*
 * A button whose icon, colour and label tell how the sync stands and which starts one when
 * pressed. The outer component looks only at the account and draws nothing without a user; the
 * inner one reads the sync status. That split keeps the hooks of the inner one in a fixed order,
 * since they run only once somebody is signed in.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import { syncShortcut } from '../model/syncShortcut.ts'
import { isSyncFault, syncStateIcon } from './syncStateIcon.ts'
import { useSync } from './useSync.ts'

/** How the sync stands, for whoever has an account: nobody else's changes are counted. A press syncs now. */
export function SyncStatusButton() {
  const account = useValue(useCore().account.state)
  return account?.user ? <Shown isLocked={account.keyAccess === 'locked'} /> : null
}

function Shown({ isLocked }: { isLocked: boolean }) {
  const t = useMessages()
  const status = useValue(useCore().sync.status)
  const { syncNow } = useSync()
  if (!status) return null

  // A locked account comes before whatever failure the status holds, and icon and colour follow it
  // as well. The label alone puts a running sync first, so during a sync it reads “Syncing…” even
  // while locked.
  const failure = isLocked ? 'locked' : status.failure
  const label = status.phase
    ? t('Syncing…', 'general')
    : isLocked
      ? t('Enter your password to unlock your encrypted cloud data.')
      : failure
        ? describeSyncFailure(t, failure, status.direction)
        : t('Sync now')
  return (
    <IconButton
      icon={syncStateIcon(failure, status)}
      look={isSyncFault(failure) ? 'danger' : 'quiet'}
      busy={status.phase !== null}
      label={label}
      shortcut={syncShortcut}
      onClick={syncNow}
    />
  )
}
