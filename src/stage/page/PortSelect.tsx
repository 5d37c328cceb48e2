import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Select } from '../../ui/page/Select.tsx'
import type { ControlPort } from '../model/oscSettings.ts'
import type { TickedPorts } from './createTickedPorts.ts'

type Props = {
  ports: readonly ControlPort[]
  ticked: TickedPorts
  /** What stands for all of them. */
  any: string
  value: string | undefined
  onChange(id: string | undefined): void
}

/** One of the ports that are in use, or all. The chosen one stays while it is away. */
export function PortSelect({ ports, ticked, any, value, onChange }: Props) {
  const t = useMessages()
  const ids = useValue(ticked.ticked)
  const used = ports.filter(({ id }) => ids.includes(id)).map(({ id, label }) => ({ value: id, label }))
  const isAway = value !== undefined && !used.some((port) => port.value === value)
  return (
    <Select
      label={t('Device')}
      options={[
        { value: '', label: any },
        ...used,
        ...(isAway ? [{ value, label: t('{deviceName} (offline)', { deviceName: value }) }] : []),
      ]}
      value={value ?? ''}
      onChange={(id) => onChange(id || undefined)}
    />
  )
}
