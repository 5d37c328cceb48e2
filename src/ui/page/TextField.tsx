import { Field } from '@base-ui/react/field'
import type { ComponentProps, ReactNode } from 'react'
import css from './TextField.module.css'

type Props = Omit<ComponentProps<'input'>, 'className' | 'style' | 'size' | 'value' | 'onChange'> & {
  label: string
  /** The label stands elsewhere, as in a SettingRow, and is only read aloud here. */
  labelHidden?: boolean
  value: string
  onChange(text: string): void
  /** Stands after the text: "px", "BPM". */
  unit?: string
  /** A button at the end of the field. */
  trailing?: ReactNode
  help?: ReactNode
  error?: string | null | undefined
  /** For a few digits: as wide as they are, and in the middle. */
  digits?: number
  /** A text of several lines. */
  multiline?: boolean
}

export function TextField(props: Props) {
  const { label, labelHidden, value, onChange, unit, trailing, help, error, digits, multiline, ...field } =
    props
  const { type = 'text', ...input } = field
  const shape = multiline ? <textarea rows={3} /> : <input type={type} autoComplete="off" />
  return (
    <Field.Root
      className={css.field}
      invalid={Boolean(error || input['aria-invalid'])}
      disabled={input.disabled}
    >
      {!labelHidden && <Field.Label className={css.label}>{label}</Field.Label>}
      <div className={css.frame} data-digits={digits} data-multiline={multiline}>
        <Field.Control
          aria-label={labelHidden ? label : undefined}
          {...input}
          className={css.text}
          style={digits ? { width: `${digits}ch` } : undefined}
          value={value}
          onValueChange={onChange}
          render={shape}
        />
        {unit && <span className={css.unit}>{unit}</span>}
        {trailing}
      </div>
      {help && <Field.Description className={css.help}>{help}</Field.Description>}
      {error && (
        <Field.Error className={css.error} match>
          {error}
        </Field.Error>
      )}
    </Field.Root>
  )
}
