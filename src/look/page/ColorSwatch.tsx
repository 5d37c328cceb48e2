import type { MouseEvent } from 'react'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import { useLongPress } from '../../ui/page/useLongPress.ts'
import css from './ColorSwatch.module.css'

type Props = {
  /** As CSS. */
  color: string
  /** Given with `onPress`. */
  label?: string
  onPress?(event: MouseEvent): void
  onLongPress?(): void
}

/** A patch of colour; one that can be pressed is large enough for a finger. */
export function ColorSwatch({ color, label, onPress, onLongPress }: Props) {
  const longPress = useLongPress(onLongPress)
  const patch = <span className={css.patch} style={{ backgroundColor: color }} />
  if (!onPress) return patch
  return (
    <Tooltip text={label}>
      <button type="button" {...longPress} className={css.button} aria-label={label} onClick={onPress}>
        {patch}
      </button>
    </Tooltip>
  )
}
