import { Radio } from '@base-ui/react/radio'
import { RadioGroup } from '@base-ui/react/radio-group'
import type { LucideIcon } from 'lucide-react'
import css from './SegmentedChoice.module.css'

type Props<Value> = {
  /** What is chosen here: read aloud, and not shown. */
  label: string
  options: readonly { value: Value; label: string; icon?: LucideIcon }[]
  value: Value
  onChange(value: Value): void
}

/** One of a few, all in view. More than four or five belong in a Select. */
export function SegmentedChoice<Value>({ label, options, value, onChange }: Props<Value>) {
  return (
    <RadioGroup
      className={css.choice}
      aria-label={label}
      value={value}
      onValueChange={(next) => onChange(next as Value)}
    >
      {options.map(({ value, label, icon: Icon }) => (
        <Radio.Root key={String(value)} className={css.segment} value={value}>
          {Icon && <Icon />}
          <span className={css.label}>{label}</span>
        </Radio.Root>
      ))}
    </RadioGroup>
  )
}
