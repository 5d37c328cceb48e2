import { useMessages } from '../../l10n/page/useMessages.ts'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'

type Props<Value> = {
  label: string
  /** The value that most devices send. */
  usual: Value
  /** Any value counts without one. */
  value: Value | undefined
  onChange(value: Value | undefined): void
}

/** Whether all values start an action, or a certain one alone. */
export function MatchChoice<Value extends string | number>({ label, usual, value, onChange }: Props<Value>) {
  const t = useMessages()
  const values = new Set([usual, value ?? usual])
  return (
    <SegmentedChoice
      label={label}
      options={[
        { value: undefined, label: t('any') },
        ...Array.from(values, (value) => ({ value, label: String(value) })),
      ]}
      value={value}
      onChange={onChange}
    />
  )
}
