import { Button as BaseButton } from '@base-ui/react/button'
import type { LucideIcon } from 'lucide-react'
import type { ComponentProps } from 'react'
import { appendShortcutHint, type Shortcut } from '../model/shortcutLabel.ts'
import css from './IconButton.module.css'
import { Spinner } from './Spinner.tsx'
import { Tooltip } from './Tooltip.tsx'
import { useKeptFocus } from './useKeptFocus.ts'
import { useLongPress } from './useLongPress.ts'

type Props = Omit<
  ComponentProps<typeof BaseButton>,
  'className' | 'style' | 'children' | 'focusableWhenDisabled'
> & {
  icon: LucideIcon
  /** What it does: read aloud, and shown when the pointer rests on it. */
  label: string
  /** The keys that do the same. */
  shortcut?: Shortcut
  look?: 'quiet' | 'plain' | 'primary' | 'danger'
  /** Given for a button that stays pressed, as one that opens a panel does. */
  selected?: boolean
  busy?: boolean
  /** A second action, for a finger that rests on the button and for the right mouse button. */
  onLongPress?(): void
}

export function IconButton(props: Props) {
  const { label, shortcut, look = 'quiet', selected, busy = false, onLongPress, ...button } = props
  const { icon: Icon, disabled, ...rest } = button
  const longPress = useLongPress(disabled || busy ? undefined : onLongPress)
  return (
    <Tooltip text={appendShortcutHint(label, shortcut)}>
      <BaseButton
        {...rest}
        {...longPress}
        className={css.button}
        data-look={look}
        disabled={disabled || busy}
        {...useKeptFocus(Boolean(disabled || busy))}
        aria-busy={busy || undefined}
        aria-label={label}
        aria-pressed={selected}
      >
        {busy ? <Spinner /> : <Icon />}
      </BaseButton>
    </Tooltip>
  )
}
