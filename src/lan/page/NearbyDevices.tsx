/*
 * Puts together what the musician sees of her devices on this Wi-Fi: the button that starts a
 * sync, the state of the run, and rows for differences, devices, received recordings and the
 * server. The run comes from the core, so one that was started elsewhere shows here too. The rows
 * read their own values from the core and get nothing from this component.
 */
import Download from 'lucide-react/icons/download'
import { useRef } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Progress } from '../../ui/page/Progress.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import { describeLanResult } from '../model/describeLanResult.ts'
import { formatMebibytes } from '../model/formatMebibytes.ts'
import type { LanSyncRunState } from '../model/lanSyncRun.ts'
import { DifferencesRow } from './DifferencesRow.tsx'
import { LanPeerRows } from './LanPeerRows.tsx'
import { LanServerRow } from './LanServerRow.tsx'
import css from './NearbyDevices.module.css'
import { SyncedAudioRow } from './SyncedAudioRow.tsx'
import { useLan } from './useLan.ts'

/** One list for all: which devices are near, what is being copied, what waits for a decision, and what came. */
export function NearbyDevices() {
  const t = useMessages()
  const { lanSyncRun, syncedAudioProblem } = useCore().lan
  const run = useValue(lanSyncRun)
  // It locks the button only when there is a problem. While the value has not arrived, the button
  // can be used.
  const problem = useValue(syncedAudioProblem)
  const { syncOverWifi } = useLan()
  const [isSearching, sync] = useRunning(syncOverWifi)
  // Its element is there even when the run is idle and has nothing to show, so the first sync has
  // a place to scroll to.
  const status = useRef<HTMLDivElement>(null)
  // Scrolls first, as the sync may take long and its progress appears up there. The promise is
  // handed back so that useRunning can follow it to its end.
  const startSync = () => {
    status.current?.scrollIntoView({ block: 'nearest' })
    return sync()
  }
  if (!run) return null
  // The first covers the call made by this button, from the search for devices on; the second a
  // run that something else has started.
  const isRunning = isSearching || run.phase === 'running'
  return (
    <Section
      title={t('Your devices on this Wi-Fi')}
      actions={
        <Button
          look="primary"
          icon={Download}
          busy={isRunning}
          disabled={problem != null}
          onClick={startSync}
        >
          {isRunning ? t('Syncing…', 'general') : t('Sync now')}
        </Button>
      }
    >
      <div ref={status} className={css.run}>
        <RunStatus run={run} />
      </div>
      <DifferencesRow />
      <LanPeerRows />
      <SyncedAudioRow />
      <LanServerRow />
    </Section>
  )
}

function RunStatus({ run }: { run: LanSyncRunState }) {
  const t = useMessages()
  if (run.phase === 'running') {
    // Progress is null at the beginning of a run. The empty object then lets the defaults step in:
    // 0 of 0 files, and no current file, which reads as preparing.
    const { copied = 0, total = 0, bytesDone = 0, bytesTotal = 0, currentFile = null } = run.progress ?? {}
    const copiedSize = formatMebibytes(bytesDone)
    const totalSize = formatMebibytes(bytesTotal)
    return (
      <Progress
        label={t('Syncing…', 'general')}
        done={bytesDone}
        total={bytesTotal}
        amount={t('{copied} of {total} files — {copiedSize} / {totalSize}', {
          copied,
          total,
          copiedSize,
          totalSize,
        })}
      >
        {currentFile ?? t('Preparing…')}
      </Progress>
    )
  }
  // Past this line the run is done and has a result. The fault mark follows failure and not
  // failures: with failures 2 and failure null there is none. Undefined leaves the attribute out,
  // where false would be written as text.
  if (run.phase === 'idle') return null
  return (
    <p role="status" className={css.status} data-fault={run.result.failure !== null || undefined}>
      {describeLanResult(t, run.result)}
    </p>
  )
}
