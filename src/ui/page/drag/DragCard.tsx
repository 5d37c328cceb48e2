import type { ReactNode } from 'react'
import css from './DragCard.module.css'

/** A name that hangs under the finger in place of a copy of its row. */
export const DragCard = ({ children }: { children: ReactNode }) => <div className={css.card}>{children}</div>
