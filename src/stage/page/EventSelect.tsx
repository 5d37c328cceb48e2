/*
 * Offers the app events as a labelled choice. While none is set, a dash with an empty value stands
 * first, and choosing it reports nothing, because the handler lets no empty value through.
 */
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import { type AppEvent, appEvents } from '../model/appAction.ts'
import { eventLabels } from './actionTexts.ts'

type Props = { value: AppEvent | undefined; onChange(event: AppEvent): void }

export function EventSelect({ value, onChange }: Props) {
  const t = useMessages()
  const options = appEvents.map((event) => ({ value: event as string, label: eventLabels[event](t) }))
  return (
    <Select
      label={t('Event')}
      options={value ? options : [{ value: '', label: '—' }, ...options]}
      value={value ?? ''}
      onChange={(event) => event && onChange(event as AppEvent)}
    />
  )
}
