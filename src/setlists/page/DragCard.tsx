import type { ReactNode } from 'react'
import css from './DragCard.module.css'

/** What hangs under the finger that carries songs. */
export const DragCard = ({ children }: { children: ReactNode }) => <div className={css.card}>{children}</div>
