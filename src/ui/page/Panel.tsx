import type { ReactNode } from 'react'
import css from './Panel.module.css'

type Props = { tone?: 'plain' | 'danger' | 'accent' | 'warning'; children: ReactNode }

/** A surface that holds together what belongs together. */
export function Panel({ tone = 'plain', children }: Props) {
  return (
    <div className={css.panel} data-tone={tone}>
      {children}
    </div>
  )
}
