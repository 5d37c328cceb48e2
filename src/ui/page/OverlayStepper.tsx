import type { LucideIcon } from 'lucide-react'
import { clamp } from '../model/wholeNumber.ts'
import { IconButton } from './IconButton.tsx'
import css from './OverlayStepper.module.css'
import { Slider } from './Slider.tsx'

type Props = {
  /** What is changed, for those who hear the page. */
  label: string
  value: number
  minimum: number
  maximum: number
  step: number
  wording(value: number): string
  decreaseIcon: LucideIcon
  increaseIcon: LucideIcon
  decreaseLabel: string
  increaseLabel: string
  /** Called while the thumb moves too: the song changes under the finger. */
  onChange(value: number): void
}

/** A slider with buttons at both ends that floats over the song. */
export function OverlayStepper(props: Props) {
  const { label, value, minimum, maximum, step, wording, onChange } = props
  const set = (next: number) => {
    const rounded = Math.round(next / step) * step
    onChange(clamp(Number(rounded.toFixed(6)), minimum, maximum))
  }
  return (
    <div className={css.stepper}>
      <IconButton
        icon={props.decreaseIcon}
        label={props.decreaseLabel}
        onClick={() => set(value - step)}
        disabled={value <= minimum}
        focusableWhenDisabled
      />
      <Slider
        label={label}
        value={clamp(value, minimum, maximum)}
        minimum={minimum}
        maximum={maximum}
        step={step}
        wording={wording}
        onDrag={set}
        onChange={set}
      />
      <IconButton
        icon={props.increaseIcon}
        label={props.increaseLabel}
        onClick={() => set(value + step)}
        disabled={value >= maximum}
        focusableWhenDisabled
      />
      <output className={css.value}>{wording(value)}</output>
    </div>
  )
}
