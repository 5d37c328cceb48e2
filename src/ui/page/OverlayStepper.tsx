/*
 * Shows one button over the content that opens into a slider between two step buttons. Only
 * whether it is open is kept here: the value comes in through `range` and goes out through
 * `onChange`, so a step shows once the caller passes the new value back. It closes by its own
 * button, by a press outside the bar, or through the callback given to `useLayer`.
 */
import type { LucideIcon } from 'lucide-react'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { IconButton } from './IconButton.tsx'
import css from './OverlayStepper.module.css'
import { Slider } from './Slider.tsx'
import { useLayer } from './useLayer.ts'

type Props = {
  icons: Readonly<Record<'open' | 'less' | 'more', LucideIcon>>
  label: string
  /**
   * Steps stop at the ends: with a maximum of 600 and a step of 10, 595 goes to 600, where the
   * button is disabled.
   */
  range: { readonly value: number; readonly minimum: number; readonly maximum: number; readonly step: number }
  /**
   * Words the step as well as the value, so its result must also read well after a plus or minus
   * sign.
   */
  wording(value: number): string
  onChange(value: number): void
  /** Called for each movement of the thumb: the song changes under the finger. */
  onDrag(value: number): void
  /** What else can be done with the value. */
  action?: ReactNode
}

/** A button over the song that opens into a slider with a smaller and a larger step at its ends. */
export function OverlayStepper({ icons, label, range, wording, onChange, onDrag, action }: Props) {
  const [isOpen, setOpen] = useState(false)
  const bar = useRef<HTMLDivElement>(null)
  const { value, minimum, maximum, step } = range

  useLayer(isOpen, () => setOpen(false))

  useEffect(() => {
    if (!isOpen) return
    const close = ({ target }: PointerEvent) => {
      // The opening button lies inside `bar` too. If its press counted as outside, the bar would
      // close here and the click that follows would open it again.
      if (!bar.current?.contains(target as Node)) setOpen(false)
    }
    // Capturing on the window hears the press even where an element below stops it from bubbling.
    // The removal has to name the same capture setting, or the listener would stay.
    addEventListener('pointerdown', close, { capture: true })
    return () => removeEventListener('pointerdown', close, { capture: true })
  }, [isOpen])

  return (
    <div ref={bar} className={css.stepper} data-open={isOpen || undefined}>
      {isOpen && (
        <>
          <IconButton
            icon={icons.less}
            label={`−${wording(step)}`}
            disabled={value <= minimum}
            onClick={() => onChange(Math.max(minimum, value - step))}
          />
          <Slider label={label} {...range} wording={wording} onDrag={onDrag} onChange={onChange} />
          <IconButton
            icon={icons.more}
            label={`+${wording(step)}`}
            disabled={value >= maximum}
            onClick={() => onChange(Math.min(maximum, value + step))}
          />
          <output className={css.value}>{wording(value)}</output>
          {action && <div className={css.action}>{action}</div>}
        </>
      )}
      <IconButton icon={icons.open} label={label} selected={isOpen} onClick={() => setOpen(!isOpen)} />
    </div>
  )
}
