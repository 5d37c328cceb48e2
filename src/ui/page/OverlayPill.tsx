import type { LucideIcon } from 'lucide-react'
import css from './OverlayPill.module.css'

/** The closed form of a stepper that floats over the song. */
export function OverlayPill({
  icon: Icon,
  label,
  onPress,
}: {
  icon: LucideIcon
  label: string
  onPress(): void
}) {
  return (
    <button type="button" className={css.pill} data-tooltip={label} aria-label={label} onClick={onPress}>
      <Icon />
    </button>
  )
}
