/*
 * A two-dimensional picker for saturation and brightness at a fixed hue, worked by pointer or
 * keyboard. It keeps no state: both ways of input compute a new position, pass through `move`, and
 * reach the parent through `onChange`, whose new `shade` then places the mark.
 */
import type { CSSProperties, KeyboardEvent, PointerEvent } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { arrowSteps } from '../../ui/model/arrowSteps.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { cssColor } from '../../ui/model/color.ts'
import { colorOfHsv, type Hsv } from '../../ui/model/hsv.ts'
import css from './ColorField.module.css'

/** For a press on an arrow key. */
const keyStep = 0.02

/** All shades of one hue: stronger to the right, darker below. */
export function ColorField({ shade, onChange }: { shade: Hsv; onChange(shade: Hsv): void }) {
  const t = useMessages()
  const { hue, saturation, value } = shade
  // Clamping here covers a drag beyond the edges as well as key steps at the border, so callers
  // may pass numbers outside 0 to 1.
  const move = (saturation: number, value: number) =>
    onChange({ hue, saturation: clamp(saturation, 0, 1), value: clamp(value, 0, 1) })

  const follow = (event: PointerEvent) => {
    const { left, top, width, height } = event.currentTarget.getBoundingClientRect()
    // In a field 200 wide and 100 high, a pointer 150 from the left and 25 from the top gives
    // saturation 0.75 and value 0.75. The vertical share is turned round because screen
    // coordinates grow downwards.
    move((event.clientX - left) / width, 1 - (event.clientY - top) / height)
  }
  const onKeyDown = (event: KeyboardEvent) => {
    const step = arrowSteps[event.key]
    // Keys without an entry keep what the browser does with them, so Tab can still leave the field
    // if it has none.
    if (!step) return
    event.preventDefault()
    move(saturation + step[0] * keyStep, value - step[1] * keyStep)
  }
  return (
    <div
      role="slider"
      tabIndex={0}
      aria-label={t('Shade')}
      aria-valuenow={Math.round(saturation * 100)}
      aria-valuetext={cssColor(colorOfHsv(shade))}
      className={css.field}
      data-pulls-itself=""
      style={{ '--hue-color': cssColor(colorOfHsv({ hue, saturation: 1, value: 1 })) } as CSSProperties}
      onPointerDown={(event) => {
        // With the pointer captured, moves keep arriving after it leaves the field. The capture
        // also marks a drag: moves without it, such as plain hovering, are ignored.
        event.currentTarget.setPointerCapture(event.pointerId)
        follow(event)
      }}
      onPointerMove={(event) => event.currentTarget.hasPointerCapture(event.pointerId) && follow(event)}
      onKeyDown={onKeyDown}
    >
      <span className={css.mark} style={{ left: `${saturation * 100}%`, top: `${(1 - value) * 100}%` }} />
    </div>
  )
}
