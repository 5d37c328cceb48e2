import { Slider as BaseSlider } from '@base-ui/react/slider'
import css from './Slider.module.css'
import { useHeldValue } from './useHeldValue.ts'

type Props<Value extends number | readonly number[]> = {
  label: string
  /** Two numbers give a range with two thumbs. */
  value: Value
  minimum: number
  maximum: number
  step?: number
  /** Says a value in words, for those who hear the page: "120 %". */
  wording?: (value: number) => string
  /** Called once, when the thumb is let go. */
  onChange(value: NoInfer<Value>): void
  /** Called for each movement of the thumb, for those who show it elsewhere. */
  onDrag?(value: NoInfer<Value>): void
  /** Divides the track into equal parts, such as the pages of a song. */
  parts?: number
}

/** The thumb follows the finger, and the owner hears the result. */
export function Slider<Value extends number | readonly number[]>(props: Props<Value>) {
  const { label, value, minimum, maximum, step = 1, wording = String, onChange, onDrag, parts = 1 } = props
  const { shown, hold, letGo } = useHeldValue(value)
  const thumbs = typeof shown === 'number' ? 1 : shown.length
  return (
    <BaseSlider.Root
      className={css.slider}
      data-pulls-itself=""
      value={shown as number | readonly number[]}
      min={minimum}
      max={maximum}
      step={step}
      largeStep={Math.max(step, (maximum - minimum) / 10)}
      thumbAlignment="edge"
      onValueChange={(next) => {
        hold(next as Value)
        onDrag?.(next as Value)
      }}
      onValueCommitted={(next) => {
        letGo(next as Value)
        onChange(next as Value)
      }}
    >
      <BaseSlider.Control className={css.control}>
        <BaseSlider.Track className={css.track}>
          <BaseSlider.Indicator className={css.filled} />
          {parts > 1 && <span className={css.marks} style={{ backgroundSize: `${100 / parts}% 100%` }} />}
          {Array.from({ length: thumbs }, (_, index) => (
            <BaseSlider.Thumb
              key={String(index)}
              index={index}
              className={css.thumb}
              aria-label={label}
              getAriaValueText={(_, value) => wording(value)}
            />
          ))}
        </BaseSlider.Track>
      </BaseSlider.Control>
    </BaseSlider.Root>
  )
}
