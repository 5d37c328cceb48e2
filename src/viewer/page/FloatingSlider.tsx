/*
 * Keeps a slider folded behind a button. The value stays with the parent: dragging, the slider's
 * change and the two step buttons all report through onChange, and only whether the bar is open is
 * held here. While it is open, a listener on the window closes it again.
 */
import type { LucideIcon } from 'lucide-react'
import { useEffect, useRef, useState } from 'react'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import css from './FloatingControls.module.css'

type Props = {
  icons: Readonly<Record<'open' | 'less' | 'more', LucideIcon>>
  label: string
  range: { readonly value: number; readonly minimum: number; readonly maximum: number; readonly step: number }
  /**
   * Words the step as well as the value. With a step of 0.1 and percent wording the end buttons
   * read −10% and +10%.
   */
  wording(value: number): string
  onChange(value: number): void
}

/** A button that opens into a slider with a smaller and a larger step at its ends. */
export function FloatingSlider({ icons, label, range, wording, onChange }: Props) {
  const [isOpen, setOpen] = useState(false)
  const bar = useRef<HTMLDivElement>(null)
  const { value, minimum, maximum, step } = range

  useEffect(() => {
    if (!isOpen) return
    const close = ({ target }: PointerEvent) => {
      // The toggle button lies inside the bar, so a press on it is left to its own click.
      // Otherwise the press would close the bar and the click open it again.
      if (!bar.current?.contains(target as Node)) setOpen(false)
    }
    // Capturing sees the press even if something further down stops its propagation. The removal
    // must name the same flag, or the listener would stay.
    addEventListener('pointerdown', close, { capture: true })
    return () => removeEventListener('pointerdown', close, { capture: true })
  }, [isOpen])

  return (
    <div ref={bar} className={css.control} data-open={isOpen || undefined}>
      {isOpen && (
        <>
          <IconButton
            icon={icons.less}
            label={`−${wording(step)}`}
            disabled={value <= minimum}
            onClick={() => onChange(value - step)}
          />
          <Slider label={label} {...range} wording={wording} onDrag={onChange} onChange={onChange} />
          <IconButton
            icon={icons.more}
            label={`+${wording(step)}`}
            disabled={value >= maximum}
            onClick={() => onChange(value + step)}
          />
          <output className={css.value}>{wording(value)}</output>
        </>
      )}
      <IconButton icon={icons.open} label={label} selected={isOpen} onClick={() => setOpen(!isOpen)} />
    </div>
  )
}
