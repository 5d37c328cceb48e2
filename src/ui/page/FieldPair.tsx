import type { ReactNode } from 'react'
import css from './FieldPair.module.css'

/** Two fields side by side, or one above the other where the words of their labels do not fit. */
export function FieldPair({ children }: { children: ReactNode }) {
  return <div className={css.pair}>{children}</div>
}
