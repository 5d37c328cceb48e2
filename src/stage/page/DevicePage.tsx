import type { ReactNode } from 'react'
import css from './DevicePage.module.css'

type Props = {
  title: string
  /** What was heard last, and what came of it. */
  latest: ReactNode
  children: ReactNode
}

/** What a kind of control is mapped to. */
export function DevicePage({ title, latest, children }: Props) {
  return (
    <div className={css.screen}>
      <header className={css.header}>
        <h1 className={css.title}>{title}</h1>
      </header>
      <output className={css.latest}>{latest}</output>
      <div className={css.body}>{children}</div>
    </div>
  )
}
