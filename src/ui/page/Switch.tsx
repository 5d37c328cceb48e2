import { Switch as BaseSwitch } from '@base-ui/react/switch'
import css from './Switch.module.css'

type Props = {
  checked: boolean
  onChange(checked: boolean): void
  disabled?: boolean
  label?: string
  /** For a <label> that names it instead. */
  id?: string
}

export function Switch({ checked, onChange, disabled, label, id }: Props) {
  return (
    <BaseSwitch.Root
      id={id}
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
