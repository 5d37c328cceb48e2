import type { ReactNode } from 'react'
import css from './Toolbar.module.css'

type Props = {
  /** A title, or what belongs at the start. */
  start?: ReactNode
  children: ReactNode
}

/** What stands at the start and what stands at the end; on two lines where one is too short. */
export function Toolbar({ start, children }: Props) {
  return (
    <div className={css.bar}>
      {start && <div className={css.start}>{start}</div>}
      <div className={css.end}>{children}</div>
    </div>
  )
}
