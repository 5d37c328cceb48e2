import { Toggle } from '@base-ui/react/toggle'
import type { LucideIcon } from 'lucide-react'
import Minus from 'lucide-react/icons/minus'
import Plus from 'lucide-react/icons/plus'
import type { ReactNode } from 'react'
import css from './Chip.module.css'

type Props = {
  icon?: LucideIcon
  selected: boolean
  onPress(): void
  /** Green and a plus for what must be there, red and a minus for what must not. */
  mark?: 'include' | 'exclude'
  disabled?: boolean
  children: ReactNode
}

/** One of several small things that are on or off: a tag, a filter, an order. */
export function Chip({ icon: Icon, selected, onPress, mark, disabled, children }: Props) {
  const Sign = mark === 'include' ? Plus : Minus
  return (
    <Toggle
      className={css.chip}
      pressed={selected}
      onPressedChange={onPress}
      disabled={disabled}
      data-mark={mark}
    >
      <span className={css.face}>
        {mark && <Sign role="img" aria-label={mark === 'include' ? '+' : '−'} />}
        {Icon && <Icon />}
        <span className={css.label}>{children}</span>
      </span>
    </Toggle>
  )
}
