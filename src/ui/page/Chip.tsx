import { Toggle } from '@base-ui/react/toggle'
import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import css from './Chip.module.css'

type Props = {
  icon?: LucideIcon
  selected: boolean
  onPress(): void
  /** Green for what must be there, red for what must not. */
  mark?: 'include' | 'exclude'
  disabled?: boolean
  children: ReactNode
}

/** One of several small things that are on or off: a tag, a filter, an order. */
export function Chip({ icon: Icon, selected, onPress, mark, disabled, children }: Props) {
  return (
    <Toggle
      className={css.chip}
      pressed={selected}
      onPressedChange={onPress}
      disabled={disabled}
      data-mark={mark}
    >
      <span className={css.face}>
        {Icon && <Icon />}
        <span className={css.label}>{children}</span>
      </span>
    </Toggle>
  )
}
