import type { ReactNode } from 'react'
import { TitledScreen } from '../../ui/page/TitledScreen.tsx'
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
    <TitledScreen title={title}>
      <output className={css.latest}>{latest}</output>
      <div className={css.body}>{children}</div>
    </TitledScreen>
  )
}
