/*
 * Lists the actions the stage offers in a dropdown, adding the current one when it is not among
 * them so that a stored choice still shows. Without an action, a dash with an empty value leads
 * the list, and choosing it reports nothing.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import type { AppAction } from '../model/appAction.ts'
import { actionLabels } from './actionTexts.ts'
import { useStage } from './useStage.ts'

type Props = { value: AppAction | undefined; onChange(action: AppAction): void }

export function ActionSelect({ value, onChange }: Props) {
  const t = useMessages()
  const offered = useStage().offeredActions()
  // One that this build does not do stays what it is.
  const actions = value && !offered.includes(value) ? [...offered, value] : offered
  const options = actions.map((action) => ({ value: action as string, label: actionLabels[action](t) }))
  return (
    <Select
      label={t('Action')}
      options={value ? options : [{ value: '', label: '—' }, ...options]}
      value={value ?? ''}
      onChange={(action) => action && onChange(action as AppAction)}
    />
  )
}
