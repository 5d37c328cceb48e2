import type { ReactNode } from 'react'
import css from './LockedArea.module.css'
import { Tooltip } from './Tooltip.tsx'

type Props = {
  locked: boolean
  /** Why nothing here can be changed now. */
  reason: string
  /** A press anywhere asks for the explanation. */
  onPress(): void
  children: ReactNode
}

/** Controls that can be seen but not changed for now. */
export function LockedArea({ locked, reason, onPress, children }: Props) {
  return (
    <div className={css.area}>
      <div inert={locked} className={css.content}>
        {children}
      </div>
      {locked && (
        <Tooltip text={reason}>
          <button type="button" className={css.cover} aria-label={reason} onClick={onPress} />
        </Tooltip>
      )}
    </div>
  )
}
