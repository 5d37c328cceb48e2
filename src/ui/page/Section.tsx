import { type ReactNode, useId } from 'react'
import css from './Section.module.css'

type Props = {
  title: string
  /** Buttons at the end of the heading. */
  actions?: ReactNode
  children: ReactNode
}

/** A heading and what belongs to it. One that can be closed is a CollapsibleSection. */
export function Section({ title, actions, children }: Props) {
  const id = useId()
  return (
    <section className={css.section} aria-labelledby={id}>
      <div className={css.heading}>
        <h2 id={id} className={css.title}>
          {title}
        </h2>
        {actions}
      </div>
      {children}
    </section>
  )
}
