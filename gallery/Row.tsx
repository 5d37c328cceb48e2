import type { ReactNode } from 'react'
import css from './Row.module.css'

/** Samples side by side. */
export function Row({ children }: { children: ReactNode }) {
  return <div className={css.row}>{children}</div>
}
