import { type ReactNode, useId } from 'react'
import { Switch } from './Switch.tsx'
import css from './SwitchRow.module.css'

type Props = {
  label: ReactNode
  /** One more sentence for those who wonder what it does. */
  help?: ReactNode
  checked: boolean
  onChange(checked: boolean): void
  disabled?: boolean
}

/** A press anywhere on the row counts. */
export function SwitchRow({ label, help, ...state }: Props) {
  const id = useId()
  const labelId = `${id}-label`
  const helpId = `${id}-help`
  return (
    <label htmlFor={id} className={css.row} data-disabled={state.disabled || undefined}>
      <span id={labelId} className={css.text}>
        {label}
      </span>
      <Switch id={id} aria-labelledby={labelId} aria-describedby={help ? helpId : undefined} {...state} />
      {help && (
        <span id={helpId} className={css.help}>
          {help}
        </span>
      )}
    </label>
  )
}
