/*
 * A menu entry that opens a further menu beside itself, drawn with the shared MenuSurface. It
 * opens towards the end of the line, so to the left in right-to-left text, and needs a Base UI
 * menu around it.
 */
import { Menu } from '@base-ui/react/menu'
import type { LucideIcon } from 'lucide-react'
import ChevronRight from 'lucide-react/icons/chevron-right'
import type { ReactNode } from 'react'
import { MenuSurface } from './Menu.tsx'
import css from './MenuItem.module.css'

type Props = { label: string; icon?: LucideIcon; children: ReactNode }

export function Submenu({ label, icon: Icon, children }: Props) {
  return (
    <Menu.SubmenuRoot>
      <Menu.SubmenuTrigger className={css.item}>
        {Icon && <Icon />}
        <span className={css.label}>{label}</span>
        <ChevronRight />
      </Menu.SubmenuTrigger>
      <MenuSurface side="inline-end">{children}</MenuSurface>
    </Menu.SubmenuRoot>
  )
}
