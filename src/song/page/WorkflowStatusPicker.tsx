import { useMessages } from '../../l10n/page/useMessages.ts'
import { type WorkflowStatus, workflowStatuses } from '../model/workflowStatus.ts'
import { StatusDot } from './StatusDot.tsx'
import css from './WorkflowStatusPicker.module.css'

type Props = {
  status: WorkflowStatus | null
  /** Called with the dot that was pressed, also when it is the chosen one. */
  onChange(status: WorkflowStatus): void
}

/** Three lights. While one is chosen, the others stand back. */
export function WorkflowStatusPicker({ status, onChange }: Props) {
  const t = useMessages()
  return (
    <fieldset className={css.picker} aria-label={t('Set workflow status')}>
      {workflowStatuses.map((choice) => (
        <StatusDot
          key={choice}
          status={choice}
          selected={status === choice}
          onPress={() => onChange(choice)}
        />
      ))}
    </fieldset>
  )
}
