/*
 * Shows a banner about changes that wait on this device, for someone who is signed in. How urgent
 * it is, or whether it shows at all, is decided by syncReminderLevel from the status, the
 * dismissed count and the present time. Dismissing hides nothing directly: it stores a number that
 * the next decision takes into account.
 */
import CloudOff from 'lucide-react/icons/cloud-off'
import TriangleAlert from 'lucide-react/icons/triangle-alert'
import X from 'lucide-react/icons/x'
import { useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { TopBanner } from '../../ui/page/TopBanner.tsx'
import { syncReminderLevel } from '../model/syncReminderLevel.ts'
import { useSync } from './useSync.ts'

/** Reminds whoever syncs by hand of what exists only on this device. */
export function SyncReminder() {
  const t = useMessages()
  const { syncNow } = useSync()
  const core = useCore()
  const status = useValue(core.sync.status)
  const isSignedIn = Boolean(useValue(core.account.state)?.user)
  // Not a time, but the number of changes that waited when she dismissed the banner; null means
  // not dismissed. Kept in this component alone, so it is forgotten when the component unmounts.
  const [silencedAt, setSilencedAt] = useState<number | null>(null)
  if (!status || !isSignedIn) return null
  // Sets state while drawing, which React allows here because the check for null makes it happen
  // once. If 5 was dismissed and a sync brings the count to 0, the 5 is forgotten, and later
  // changes are not measured against it.
  const { waiting, phase } = status
  // What comes after a sync is new.
  if (waiting === 0 && silencedAt !== null) setSilencedAt(null)
  // The clock is read when the component draws; time that passes does not make it draw again by
  // itself.
  const level = syncReminderLevel(status, silencedAt, Date.now())
  if (level === 'hidden') return null
  return (
    <TopBanner
      tone={level === 'strong' ? 'danger' : 'plain'}
      icon={level === 'strong' ? TriangleAlert : CloudOff}
      actions={
        <>
          <Button look="quiet" busy={phase !== null} onClick={syncNow}>
            {t('Sync now')}
          </Button>
          <IconButton icon={X} label={t('Dismiss', 'general')} onClick={() => setSilencedAt(waiting)} />
        </>
      }
    >
      {level === 'stale'
        ? t(
            "It's been a while since your last sync — {count} changes are still only on this device. Sync to back them up.",
            { count: waiting },
          )
        : t('{count} changes are waiting to be synced. They stay on this device only until you sync.', {
            count: waiting,
          })}
    </TopBanner>
  )
}
