/*
 * Shows how far the running work on a library has come, as a titled bar with the current step
 * beneath. The title follows from `work` and the step from `phase`, both read from the sync
 * status, so the component keeps no state of its own.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Panel } from '../../ui/page/Panel.tsx'
import { Progress } from '../../ui/page/Progress.tsx'
import type { SyncPhase, SyncStatus, SyncWork } from '../model/syncStatus.ts'

const steps: Readonly<Record<SyncPhase, (t: Messages) => string>> = {
  checking: (t) => t('Verifying server state…'),
  keepingSafe: (t) => t('Saving safety backup…'),
  sending: (t) => t('Uploading your library to the cloud…'),
  receiving: (t) => t('Fetching your library from the server…'),
}

const titles: Readonly<Record<SyncWork, (t: Messages) => string>> = {
  sync: (t) => t('Syncing…', 'general'),
  repair: (t) => t('Repairing your library'),
  catchUp: (t) => t('Updating your library'),
}

/** A library is being replaced. It takes minutes, and she can go on playing. */
export function CareProgress({ status: { work, phase, progress } }: { status: SyncStatus }) {
  const t = useMessages()
  // The status has `null` here while nothing runs; the title is then that of an ordinary sync, and
  // it also stands in for the missing step.
  const title = titles[work ?? 'sync'](t)
  return (
    <Panel tone="accent">
      <Progress label={title} done={progress?.done ?? 0} total={progress?.total ?? 0}>
        {phase ? steps[phase](t) : title}
      </Progress>
    </Panel>
  )
}
