/*
 * A row with a text, a switch and perhaps a sentence of help, all inside one label element tied to
 * the switch by id. That tie is what lets a press on the text or the help toggle it.
 */
import { Switch } from '@base-ui/react/switch'
import { type ReactNode, useId } from 'react'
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
export function SwitchRow({ label, help, checked, onChange, disabled }: Props) {
  const id = useId()
  // The label element holds the help as well, so the switch takes its name from this span alone,
  // and the help is read as a description.
  const labelId = `${id}-label`
  const helpId = `${id}-help`
  return (
    <label htmlFor={id} className={css.row} data-disabled={disabled || undefined}>
      <span id={labelId} className={css.text}>
        {label}
      </span>
      <Switch.Root
        id={id}
        className={css.switch}
        checked={checked}
        onCheckedChange={onChange}
        disabled={disabled}
        aria-labelledby={labelId}
        aria-describedby={help ? helpId : undefined}
      >
        <span className={css.track}>
          <Switch.Thumb className={css.thumb} />
        </span>
      </Switch.Root>
      {help && (
        <span id={helpId} className={css.help}>
          {help}
        </span>
      )}
    </label>
  )
}
