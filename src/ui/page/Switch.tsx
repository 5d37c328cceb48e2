/*
 * An on/off switch whose state the owner keeps: a press only reports the wanted state. Its name
 * comes from label, from aria-labelledby or from a label element that points to id, and the last
 * two pass straight through to the root.
 */
import { Switch as BaseSwitch } from '@base-ui/react/switch'
import css from './Switch.module.css'

type Props = {
  checked: boolean
  onChange(checked: boolean): void
  disabled?: boolean
  label?: string
  /** For a <label> that names it instead. */
  id?: string
  'aria-labelledby'?: string
  'aria-describedby'?: string | undefined
}

export function Switch({ checked, onChange, disabled, label, ...naming }: Props) {
  return (
    <BaseSwitch.Root
      {...naming}
      className={css.switch}
      checked={checked}
      onCheckedChange={onChange}
      disabled={disabled}
      aria-label={label}
    >
      <span className={css.track}>
        <BaseSwitch.Thumb className={css.thumb} />
      </span>
    </BaseSwitch.Root>
  )
}
