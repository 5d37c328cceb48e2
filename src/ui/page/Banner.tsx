import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import css from './Banner.module.css'
import { Panel } from './Panel.tsx'
import { Spinner } from './Spinner.tsx'

type Props = {
  tone: 'plain' | 'accent' | 'warning' | 'danger'
  icon?: LucideIcon
  /** Something goes on, and the text says what. */
  busy?: boolean
  /** What can be done about it. */
  actions?: ReactNode
  children: ReactNode
}

/** News about the whole screen below it, for as long as it holds. */
export function Banner({ tone, icon: Icon, busy, actions, children }: Props) {
  return (
    <Panel tone={tone}>
      <div className={css.banner}>
        {busy ? <Spinner /> : Icon && <Icon />}
        <div role="status" className={css.text}>
          {children}
        </div>
        {actions}
      </div>
    </Panel>
  )
}
