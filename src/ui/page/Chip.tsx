import { Toggle } from '@base-ui/react/toggle'
import type { LucideIcon } from 'lucide-react'
import Check from 'lucide-react/icons/check'
import Minus from 'lucide-react/icons/minus'
import Plus from 'lucide-react/icons/plus'
import type { ComponentProps } from 'react'
import css from './Chip.module.css'

const marks = {
  include: { Sign: Plus, sign: '+' },
  exclude: { Sign: Minus, sign: '−' },
  all: { Sign: Check, sign: '✓' },
  some: { Sign: Minus, sign: '±' },
} as const

type Props = Omit<
  ComponentProps<typeof Toggle>,
  'className' | 'style' | 'pressed' | 'defaultPressed' | 'onPressedChange'
> & {
  icon?: LucideIcon
  selected: boolean
  /** Not needed where it opens something. */
  onPress?(): void
  /**
   * Green for what must be there or is on all, red for what must not be there, orange for what only some have.
   */
  mark?: keyof typeof marks
}

/** One of several small things that are on or off: a tag, a filter, an order. */
export function Chip({ icon: Icon, selected, onPress, mark, children, ...rest }: Props) {
  const { Sign, sign } = marks[mark ?? 'include']
  return (
    <Toggle
      {...rest}
      className={css.chip}
      pressed={selected}
      onPressedChange={() => onPress?.()}
      data-mark={mark}
    >
      <span className={css.face}>
        {mark && <Sign role="img" aria-label={sign} />}
        {Icon && <Icon />}
        <span className={css.label}>{children}</span>
      </span>
    </Toggle>
  )
}
