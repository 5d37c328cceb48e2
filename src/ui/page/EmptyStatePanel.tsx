import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import css from './EmptyStatePanel.module.css'

type Props = {
  icon?: LucideIcon
  title: string
  message?: ReactNode
  /** What can be done about it: one or two buttons. */
  children?: ReactNode
}

/** Fills the place where content would be, however small that place is. */
export function EmptyStatePanel({ icon: Icon, title, message, children }: Props) {
  return (
    <div className={css.place}>
      <div className={css.state}>
        {Icon && <Icon strokeWidth={1.5} />}
        <p className={css.title}>{title}</p>
        {message && <p className={css.message}>{message}</p>}
        {children && <div className={css.actions}>{children}</div>}
      </div>
    </div>
  )
}
