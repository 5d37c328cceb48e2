import { Checkbox } from '@base-ui/react/checkbox'
import Check from 'lucide-react/icons/check'
import { type ReactNode, useId } from 'react'
import css from './CheckboxRow.module.css'

type Props = {
  label: ReactNode
  checked: boolean
  onChange(checked: boolean): void
}

/** One of several things that can be ticked. A setting that acts at once is a SwitchRow. */
export function CheckboxRow({ label, checked, onChange }: Props) {
  const id = useId()
  return (
    <label htmlFor={id} className={css.row}>
      <Checkbox.Root id={id} className={css.box} checked={checked} onCheckedChange={onChange}>
        <Checkbox.Indicator className={css.mark}>
          <Check strokeWidth={3} />
        </Checkbox.Indicator>
      </Checkbox.Root>
      <span className={css.label}>{label}</span>
    </label>
  )
}
