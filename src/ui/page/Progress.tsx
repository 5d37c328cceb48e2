import type { ReactNode } from 'react'
import css from './Progress.module.css'

type Props = {
  /** What goes on: read aloud, and not shown. */
  label: string
  done: number
  /** 0 while nobody knows it. */
  total: number
  /** Told in place of both numbers. */
  amount?: string
  /** What is being done just now. */
  children: ReactNode
}

/** How far something long has come. */
export function Progress({ label, done, total, amount, children }: Props) {
  return (
    <div className={css.progress}>
      <progress className={css.bar} aria-label={label} {...(total > 0 && { value: done, max: total })} />
      <div className={css.words}>
        <span>{children}</span>
        <span>{total > 0 && (amount ?? `${done} / ${total}`)}</span>
      </div>
    </div>
  )
}
