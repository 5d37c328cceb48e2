import { Button as BaseButton } from '@base-ui/react/button'
import type { LucideIcon } from 'lucide-react'
import type { ComponentProps } from 'react'
import css from './Button.module.css'
import { Spinner } from './Spinner.tsx'
import { useKeptFocus } from './useKeptFocus.ts'

type Props = Omit<ComponentProps<typeof BaseButton>, 'className' | 'style' | 'focusableWhenDisabled'> & {
  /** `primary` is the one thing to do here; `quiet` stands beside others, as "Cancel" does. */
  look?: 'plain' | 'primary' | 'quiet' | 'danger'
  icon?: LucideIcon
  /** Shows that it works on it, and ignores presses; the focus stays where it is. */
  busy?: boolean
}

export function Button({ look = 'plain', icon: Icon, busy = false, disabled, children, ...rest }: Props) {
  return (
    <BaseButton
      {...rest}
      className={css.button}
      data-look={look}
      disabled={disabled || busy}
      {...useKeptFocus(Boolean(disabled || busy))}
      aria-busy={busy || undefined}
    >
      {busy ? <Spinner /> : Icon && <Icon />}
      <span className={css.label}>{children}</span>
    </BaseButton>
  )
}
