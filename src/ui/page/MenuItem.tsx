import { Menu } from '@base-ui/react/menu'
import type { LucideIcon } from 'lucide-react'
import { type ReactNode, useEffect, useRef } from 'react'
import { type Shortcut, shortcutLabel } from '../model/shortcutLabel.ts'
import css from './MenuItem.module.css'

type Props = {
  icon?: LucideIcon
  onSelect(): void
  disabled?: boolean
  /** A long menu opens there. */
  isCurrent?: boolean
  /** Deletes, or takes something away. */
  destructive?: boolean
  /** The keys that do the same. */
  shortcut?: Shortcut
  /** Stands below it, such as why it cannot be chosen now. */
  help?: string | undefined
  children: ReactNode
}

export function MenuItem(props: Props) {
  const { icon: Icon, onSelect, disabled, isCurrent, destructive, shortcut, help, children } = props
  const item = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (!isCurrent) return
    // The menu takes the focus first, and stands at its beginning then.
    const frame = requestAnimationFrame(() => item.current?.scrollIntoView({ block: 'center' }))
    return () => cancelAnimationFrame(frame)
  }, [isCurrent])
  return (
    <Menu.Item
      ref={item}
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
