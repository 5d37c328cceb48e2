/*
 * Follows the progress value of the core and draws it as a bar with the present stage in words.
 * The kind sets the title and whether the dialog can be left: a restore gets neither the escape
 * key nor a button.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Progress } from '../../ui/page/Progress.tsx'

/** How far a backup or a restore has come. Leaving it ends a backup; a restore is waited for. */
export function BackupProgressDialog({ kind }: { kind: 'backup' | 'restore' }) {
  const t = useMessages()
  const progress = useValue(useCore().backup.progress)
  const isBackup = kind === 'backup'
  const title = isBackup ? t('Creating backup') : t('Restoring backup')
  // Without progress yet, the bar stands at 0 of 0 and has no stage text.
  const { done = 0, total = 0, stage } = progress ?? {}
  const stages = {
    database: t('Saving database…'),
    attachments: t('Copying sheet attachments…'),
    audio: t('Copying audio files…'),
  }
  return (
    <Dialog title={title} dismissible={isBackup && 'escape'} leaveLabel={isBackup ? t('Cancel') : undefined}>
      <Progress label={title} done={done} total={total}>
        {stage && stages[stage]}
      </Progress>
    </Dialog>
  )
}
