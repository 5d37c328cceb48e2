import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import { type Color, cssColor, parseHexColor } from '../model/color.ts'
import css from './ColorSwatchButton.module.css'

type Props = {
  label: string
  color: Color
  /** Called once, when the picker closes with another colour. */
  onChange(color: Color): void
  /** Marks the one that counts now: the dark colour in a dark theme. */
  highlighted?: boolean
  disabled?: boolean
}

/** A swatch that opens the colour picker of the machine. */
export function ColorSwatchButton({ label, color, onChange, highlighted, disabled }: Props) {
  const input = useRef<HTMLInputElement>(null)
  const shown = cssColor(color | 0xff000000)

  const choose = useEffectEvent((picked: string) => onChange(parseHexColor(picked)!))

  // React's onChange hears every movement in the picker; the event of that name comes with the final choice. Until
  // then, drawing the page again must not put the old colour back.
  useLayoutEffect(() => {
    const element = input.current!
    element.value = shown
    const listening = new AbortController()
    element.addEventListener('change', () => choose(element.value), { signal: listening.signal })
    return () => listening.abort()
  }, [shown])

  return (
    <input
      ref={input}
      type="color"
      className={css.swatch}
      aria-label={label}
      title={label}
      data-highlighted={highlighted || undefined}
      disabled={disabled}
    />
  )
}
