import { Menu } from '@base-ui/react/menu'
import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import { type Shortcut, shortcutLabel } from '../model/shortcutLabel.ts'
import css from './MenuItem.module.css'

type Props = {
  icon?: LucideIcon
  onSelect(): void
  disabled?: boolean
  /** Deletes, or takes something away. */
  destructive?: boolean
  /** The keys that do the same. */
  shortcut?: Shortcut
  /** Stands below it, such as why it cannot be chosen now. */
  help?: string | undefined
  children: ReactNode
}

export function MenuItem({ icon: Icon, onSelect, disabled, destructive, shortcut, help, children }: Props) {
  return (
    <Menu.Item
      className={css.item}
      onClick={onSelect}
      disabled={disabled}
      data-destructive={destructive || undefined}
    >
      {Icon && <Icon />}
      <span className={css.label}>
        {children}
        {help && <span className={css.help}>{help}</span>}
      </span>
      {shortcut && <kbd className={css.shortcut}>{shortcutLabel(shortcut)}</kbd>}
    </Menu.Item>
  )
}
