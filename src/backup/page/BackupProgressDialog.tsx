import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import css from './BackupProgressDialog.module.css'

/** How far a backup or a restore has come. Leaving it ends a backup; a restore is waited for. */
export function BackupProgressDialog({ kind }: { kind: 'backup' | 'restore' }) {
  const t = useMessages()
  const progress = useValue(useCore().backup.progress)
  const isBackup = kind === 'backup'
  const title = isBackup ? t('Creating backup') : t('Restoring backup')
  const { done = 0, total = 0, stage } = progress ?? {}
  const stages = {
    database: t('Saving database…'),
    attachments: t('Copying sheet attachments…'),
    audio: t('Copying audio files…'),
  }
  return (
    <Dialog title={title} dismissible={isBackup && 'escape'} leaveLabel={isBackup ? t('Cancel') : undefined}>
      <div className={css.progress}>
        <progress className={css.bar} aria-label={title} {...(total > 0 && { value: done, max: total })} />
        <div className={css.words}>
          <span>{stage && stages[stage]}</span>
          <span>{total > 0 && `${done} / ${total}`}</span>
        </div>
      </div>
    </Dialog>
  )
}
