import type { ReactNode } from 'react'
import css from './SettingRow.module.css'

type Props = {
  label: string
  /** One more sentence for those who wonder what it does. */
  help?: ReactNode
  /** The control. It is read aloud by its own label. */
  children: ReactNode
}

/** A label beside its control, or above it where the two don't fit side by side. */
export function SettingRow({ label, help, children }: Props) {
  return (
    <div className={css.row}>
      <span aria-hidden className={css.label}>
        {label}
      </span>
      <div className={css.control}>{children}</div>
      {help && <p className={css.help}>{help}</p>}
    </div>
  )
}
