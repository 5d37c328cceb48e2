import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import css from './ActionCard.module.css'
import { Button } from './Button.tsx'
import { Panel } from './Panel.tsx'

type Props = {
  icon?: LucideIcon
  title: string
  description: ReactNode
  buttonLabel: string
  onPress(): void
  /** Deletes or resets something. Ask first: `showConfirmDialog` in `onPress`. */
  destructive?: boolean
  busy?: boolean
  disabled?: boolean
}

/** An operation that needs a sentence of explanation, with the button that starts it. */
export function ActionCard(props: Props) {
  const { icon: Icon, title, description, buttonLabel, onPress, destructive, busy, disabled } = props
  return (
    <Panel tone={destructive ? 'danger' : 'plain'}>
      <div className={css.card}>
        <div className={css.about}>
          {Icon && <Icon />}
          <div>
            <h3 className={css.title}>{title}</h3>
            <p className={css.description}>{description}</p>
          </div>
        </div>
        <Button look={destructive ? 'danger' : 'plain'} onClick={onPress} busy={busy} disabled={disabled}>
          {buttonLabel}
        </Button>
      </div>
    </Panel>
  )
}
