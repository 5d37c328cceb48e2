import { Menu } from '@base-ui/react/menu'
import type { ReactNode } from 'react'
import css from './MenuGroup.module.css'

/** Lines that belong together, set apart from the ones above. */
export function MenuGroup({ label, children }: { label?: string; children: ReactNode }) {
  return (
    <Menu.Group className={css.group}>
      {label && <Menu.GroupLabel className={css.label}>{label}</Menu.GroupLabel>}
      {children}
    </Menu.Group>
  )
}
