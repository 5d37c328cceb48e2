/*
 * Shows how the sync stands and holds its settings: a status line with a button, interval,
 * direction, and banners for what needs attention. All of it is drawn from one status of the core,
 * and the buttons call the sync actions, whose effect comes back through that status. The banners
 * do not exclude each other, so several can show at once.
 */
import FileWarning from 'lucide-react/icons/file-warning'
import LockKeyhole from 'lucide-react/icons/lock-keyhole'
import RefreshCw from 'lucide-react/icons/refresh-cw'
import Undo2 from 'lucide-react/icons/undo-2'
import { useEffect, useReducer } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Banner } from '../../ui/page/Banner.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { describeSyncFailure } from '../model/describeSyncFailure.ts'
import { formatLastSyncAge } from '../model/formatLastSyncAge.ts'
import type { SyncStatus } from '../model/syncStatus.ts'
import { SyncDirectionRow } from './SyncDirectionRow.tsx'
import { SyncIntervalRow } from './SyncIntervalRow.tsx'
import css from './SyncSection.module.css'
import { isSyncFault, syncStateIcon } from './syncStateIcon.ts'
import { useSync } from './useSync.ts'

/** How the library of an account stands with the server, and how often they meet. */
export function SyncSection() {
  const t = useMessages()
  const status = useValue(useCore().sync.status)
  const { syncNow } = useSync()
  // No status has arrived yet. Past this point the rows and banners can rely on having one.
  if (!status) return null
  return (
    <Section title={t('Sync')}>
      <div className={css.status}>
        <StatusLine status={status} />
        <Button look="primary" icon={RefreshCw} busy={status.phase !== null} onClick={syncNow}>
          {t('Sync now')}
        </Button>
      </div>
      <SyncIntervalRow interval={status.interval} />
      <SyncDirectionRow status={status} />
      {status.receivesOnly && status.waiting > 0 && <TemporaryChanges count={status.waiting} />}
      {status.givenUp > 0 && (
        <Banner tone="warning" icon={FileWarning}>
          {t('{count} changes could not be uploaded.', { count: status.givenUp })}{' '}
          {t('You find them under “Maintenance”, “Devices”.')}
        </Banner>
      )}
      {status.unreadable > 0 && (
        <Banner tone="warning" icon={LockKeyhole}>
          <strong>
            {t('{count} library items cannot be opened on this device', { count: status.unreadable })}
          </strong>
          <br />
          {t(
            'They are encrypted with a key this device does not have, so they do not appear here — not in the library and not in the trash. Nothing has been deleted: they stay on the server as they are. If another of your devices still shows them, open Versaloom there and sync. A device that can read them uploads them again, and they then appear here too.',
          )}
        </Banner>
      )}
    </Section>
  )
}

/** What was changed on a device that only receives. */
function TemporaryChanges({ count }: { count: number }) {
  // Shown only while receive only is in force and something waits. Keeping the changes means
  // switching the direction to both ways, since a device that only receives would never send them.
  const t = useMessages()
  const { takeBackChanges, changeSyncDirection } = useSync()
  return (
    <Banner
      tone="plain"
      icon={Undo2}
      actions={
        <>
          <Button onClick={takeBackChanges}>{t('Take back now')}</Button>
          <Button onClick={() => changeSyncDirection('bidirectional')}>{t('Keep them…')}</Button>
        </>
      }
    >
      {t(
        '{count} changes are on this device only. The next sync takes them back; new songs and changed texts stay here.',
        {
          count,
        },
      )}
    </Banner>
  )
}

/**
 * Picks one sentence in a fixed order: a running sync, then a failure, then “not synced yet”, then
 * the age of the last success. So an old failure is not told while a new try runs. The progress
 * needs a total above 0: with 12 of 40 it reads “Syncing… 12 of 40”, without a total just
 * “Syncing…”.
 */
function StatusLine({ status }: { status: SyncStatus }) {
  const t = useMessages()
  // The age is worked out from the clock while drawing, and no signal changes as time passes.
  // Without this the line would keep saying the same age until the status changes.
  useEvery(10_000)
  const { phase, progress, failure, lastSuccessAt, receivesOnly } = status
  // On a device that only receives, the waiting changes are not going to be sent, and the section
  // tells of them in a banner of its own. Taking 0 here keeps the line from promising otherwise.
  const waiting = receivesOnly ? 0 : status.waiting
  const Icon = syncStateIcon(failure, status)
  // False becomes undefined so that React leaves the attribute out; as data-fault="false" it would
  // still match a style that asks only whether it is there.
  return (
    <div role="status" className={css.line} data-fault={isSyncFault(failure) || undefined}>
      <Icon />
      <div>
        {phase
          ? progress?.total
            ? t('Syncing… {done} of {total}', { done: progress.done, total: progress.total })
            : t('Syncing…', 'general')
          : failure
            ? describeSyncFailure(t, failure, status.direction)
            : lastSuccessAt === null
              ? t('Not synced yet')
              : t('Last sync: {time}', { time: formatLastSyncAge(t, lastSuccessAt, Date.now()) })}
        {waiting > 0 && !phase && (
          <p className={css.waiting}>
            {t('{count} changes are waiting to be synced. They stay on this device only until you sync.', {
              count: waiting,
            })}
          </p>
        )}
      </div>
    </div>
  )
}

/** Draws what tells an age anew while it is seen. */
function useEvery(milliseconds: number): void {
  // The number itself is never read; raising it is what makes the component draw again.
  const [, draw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    // The timer must be cleared on unmount and when the interval changes, or old timers would go
    // on beside the new one. The dispatch function stays the same between draws, so it need not be
    // listed as a dependency.
    const timer = setInterval(draw, milliseconds)
    return () => clearInterval(timer)
  }, [milliseconds])
}
