import type { ReactNode } from 'react'
import css from './TitledScreen.module.css'

type Props = {
  title: string
  /** Buttons beside the title. */
  tools?: ReactNode
  children: ReactNode
}

/** What was chosen in a list, under its title. */
export function TitledScreen({ title, tools, children }: Props) {
  return (
    <div className={css.screen}>
      <header className={css.header}>
        <h1 className={css.title}>{title}</h1>
        {tools}
      </header>
      {children}
    </div>
  )
}
