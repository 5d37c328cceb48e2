import type { LucideIcon } from 'lucide-react'
import type { ReactNode } from 'react'
import css from './TopBanner.module.css'

type Props = {
  tone: 'plain' | 'accent' | 'warning' | 'danger'
  icon: LucideIcon
  /** Opens what there is to know about it. */
  onPress?(): void
  /** What can be done about it. */
  actions?: ReactNode
  children: ReactNode
}

/** A strip over the whole window, for as long as something holds. */
export function TopBanner({ tone, icon: Icon, onPress, actions, children }: Props) {
  const text = (
    <>
      <Icon />
      <span className={css.text}>{children}</span>
    </>
  )
  return (
    <div className={css.banner} data-tone={tone} role="status">
      {onPress ? (
        <button type="button" className={css.pressable} onClick={onPress}>
          {text}
        </button>
      ) : (
        <div className={css.main}>{text}</div>
      )}
      {actions}
    </div>
  )
}
