import { useMessages } from '../../l10n/page/useMessages.ts'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { WorkflowStatus } from '../model/workflowStatus.ts'
import css from './StatusDot.module.css'

type Props = {
  /** How ready a song is; null while nobody has said. */
  status: WorkflowStatus | null
  /** Without it, the dot only shows. */
  onPress?(): void
  /** Given for a dot that stands among others to choose from. */
  selected?: boolean
}

export function StatusDot({ status, onPress, selected }: Props) {
  const t = useMessages()
  const words = t('Workflow status: {status}', { status: status ?? 'none' })
  const dot = { className: css.dot, 'data-status': status ?? undefined }
  if (!onPress) return <span role="img" aria-label={words} {...dot} />
  return (
    <Tooltip text={selected === undefined ? t('Click to cycle the status colour') : words}>
      <button
        type="button"
        className={css.button}
        aria-label={words}
        aria-pressed={selected}
        onClick={onPress}
      >
        <span {...dot} />
      </button>
    </Tooltip>
  )
}
